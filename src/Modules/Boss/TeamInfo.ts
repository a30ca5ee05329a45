import { Global } from '../Common/Global';
import type { BanquetRole, TeamRecord } from './records';

/** The player's team at a banquet. */
export class TeamInfo {
  /** The captain's role id. */
  readonly teamId: number;
  /** All but the player. */
  readonly teammate: BanquetRole[] = [];

  constructor({ team_id, team_roles }: TeamRecord) {
    this.teamId = team_id;
    for (const role of team_roles) this.addRole(role);
  }

  addRole(role: BanquetRole) {
    if (role.role_id !== Global.role_id) this.teammate.push(role);
  }

  removeRole(roleId: number) {
    const index = this.teammate.findIndex(({ role_id }) => role_id === roleId);
    if (index >= 0) this.teammate.splice(index, 1);
  }
}
