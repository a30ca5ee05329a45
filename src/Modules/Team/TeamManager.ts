import { getInstance, sumOf } from '../../Common';
import { clock } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import type { m_team_query_toc, p_team_role } from '../Net/Proto';

/** The player's team of two, as the server told it last. A player alone leads a team of one. */
export class TeamManager extends BaseManager {
  teamInfo: m_team_query_toc | null = null;

  private get members() {
    return this.teamInfo?.member ?? [];
  }

  setTeamInfo(info: m_team_query_toc) {
    this.teamInfo = info;
  }

  getTeamInfo() {
    return this.teamInfo;
  }

  getLeaderInfo(): p_team_role | null {
    return this.teamInfo && this.getMemberInfo(this.teamInfo.leader);
  }

  /** The member who doesn't lead, which may be the player. */
  getTeammateInfo(): p_team_role | null {
    return this.members.find(({ role_id }) => role_id !== this.teamInfo?.leader) ?? null;
  }

  getMemberInfo(roleId: number): p_team_role | null {
    return this.members.find(({ role_id }) => role_id === roleId) ?? null;
  }

  getTeamMemberCount() {
    return this.teamInfo ? this.members.length : 1;
  }

  getIsLeaderById(roleId: number) {
    return this.getLeaderInfo()?.role_id === roleId;
  }

  getTeamTotalPower() {
    return sumOf(this.members, ({ power }) => power);
  }

  updateTeamPowerById(roleId: number, power: number) {
    const member = this.getMemberInfo(roleId);
    if (member) member.power = power;
  }

  override CleanData() {
    // Invitations that wait.
    clock.stopAll(this);
    this.teamInfo = null;
  }
}

export const team = () => getInstance(TeamManager);
