/*
 * Turns the server's team messages into stored state, events and notices, and sends the team's
 * requests. A query answer replaces the team in the manager and then refreshes what shows it. An
 * invitation waits until the player is free and becomes an alert whose "yes" sends the join
 * request. Both paths share the map of invitations: a newer one from the same player replaces the
 * older, and a full team withdraws them all.
 */
import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { actInTurn, send } from '../Net/send';
import { whenFree } from '../Player/otherBusiness';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { invitationTime, teamSize } from './rules';
import { team } from './TeamManager';
import { TeamBarView } from './View/TeamBarView';

/** Speaks to the server about the team. After the first query, every change comes unasked. */
export class TeamModel extends BaseModel {
  /** What "yes" does in the last invitation of each player, which takes the place of earlier ones. */
  private invitations = new Map<number, () => void>();

  override InitTocHandle() {
    this.onSuccess(ProtoId.m_team_query_toc, toc => this.takeTeam(toc));
    // Only a notice. The stored team changes when a query message arrives.
    this.onSuccess(ProtoId.m_team_leave_toc, ({ name }) => announce(`${name}离开了队伍，队伍解散`));
    this.onSuccess(ProtoId.m_team_kick_toc, () => Tips.ShowTip('您已被踢出队伍'));
    this.onSuccess(ProtoId.m_team_invite_toc, toc => this.showInvitation(toc));
    this.onSuccess(ProtoId.m_team_join_toc, ({ name }) => announce(`${name}成功加入队伍`));
  }

  m_team_query_tos() {
    send(new proto.m_team_query_tos());
  }

  m_team_leave_tos() {
    send(new proto.m_team_leave_tos());
  }

  m_team_kick_tos(role_id: number) {
    send(new proto.m_team_kick_tos(), { role_id });
  }

  m_team_invite_tos(role_id: number): boolean {
    return actInTurn(new proto.m_team_invite_tos(), { role_id });
  }

  /** `role_id`: who has invited. */
  m_team_join_tos(role_id: number) {
    send(new proto.m_team_join_tos(), { role_id });
  }

  private takeTeam(toc: proto.m_team_query_toc) {
    // Stored first, because the bar and the pop-up read the team from the manager when they
    // redraw.
    team().setTeamInfo(toc);
    tell(CommonEnum.EventKey_MatchTeamUpdate);
    tell(CommonEnum.EventKey_ActivityTeamUpdate);
    if (toc.member.length >= teamSize) this.forgetInvitations();
    TeamBarView.Instance?.updateTeamView();
  }

  private forgetInvitations() {
    // An alert is withdrawn by its "yes" function, so the map has to hold the very function that
    // ShowAlert was given.
    for (const join of this.invitations.values()) Alert.Withdraw(join);
    // This also silences invitations that still wait: they no longer find their own function in
    // the map.
    this.invitations.clear();
  }

  /** It waits, as news does. */
  private showInvitation({ name, role_id }: proto.m_team_invite_toc) {
    // A new function for each invitation, so that its identity tells this one from an earlier one
    // by the same player.
    const join = () => this.m_team_join_tos(role_id);
    const question = GameStringUtil.asWritten(`${name}邀请你加入队伍，是否加入?`);
    const last = this.invitations.get(role_id);
    if (last) Alert.Withdraw(last);
    this.invitations.set(role_id, join);
    // The wait belongs to the manager, whose CleanData ends it.
    whenFree(team(), () => {
      // Things may have changed during the wait. If player 7 invites twice meanwhile, the first
      // finds the second's function under 7 and shows nothing.
      const isLast = this.invitations.get(role_id) === join;
      if (isLast) Alert.ShowAlert(question, join, '确定', null, null, invitationTime);
    });
  }
}

const announce = (text: string) => Tips.ShowTip(text, true, [text]);
