import { callFeature, findClass } from '../../Common';
import { isClosed } from '../../Core/Loader/ScreenLoads';
import { Global } from '../Common/Global';

/** For a tap on somebody's head. */
export function showProfile(roleId: number) {
  if (!isClosed(findClass('RoleInfoManager'))) callFeature('RoleInfoManager', 'ShowRoleInfo', roleId);
}

/** The same, where the player's own head does nothing. */
export function showProfileOfOther(roleId: number) {
  if (roleId !== Global.role_id) showProfile(roleId);
}
