import { Global } from '../Common/Global';
import { profiles } from './RoleInfoManager';

/** For a tap on somebody's head. */
export function showProfile(roleId: number) {
  profiles().ShowRoleInfo(roleId);
}

/** The same, where the player's own head does nothing. */
export function showProfileOfOther(roleId: number) {
  if (roleId !== Global.role_id) showProfile(roleId);
}
