import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actOnSight, send, sendInTurn } from '../Net/send';
import type { BuyWay, MatchType } from './enums';
import { matches } from './MatchManager';

/** Speaks to the server about contests. */
export class MatchModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_match_query_toc, toc => matches().analysisMatchInfo(toc));
    this.onSuccess(ProtoId.m_match_times_toc, toc => matches().updateMatchTime(toc));
    this.AddTocHandle(ProtoId.m_match_focus_toc, toc => matches().updateFocusInfo(toc));
    this.onSuccess(ProtoId.m_match_enter_toc, toc => matches().startMatchToc(toc));
    this.onSuccess(ProtoId.m_match_exit_toc, toc => matches().exitMatchBattle(toc));
    this.AddTocHandle(ProtoId.m_match_score_toc, toc => matches().updateScore(toc));
    this.onSuccess(ProtoId.m_match_result_toc, toc => matches().showMatchResult(toc));
    this.AddTocHandle(ProtoId.m_match_rank_toc, toc => matches().updateRankInfo(toc));
    this.onSuccess(ProtoId.m_match_award_toc, toc => matches().updateRewardInfo(toc));
    this.AddTocHandle(ProtoId.m_match_check_toc, toc => matches().showCheckInfo(toc));
    this.AddTocHandle(ProtoId.m_match_sure_toc, () => matches().matchSureInfo());
    this.onSuccess(ProtoId.m_match_finish_toc, toc => matches().updateMatchFinish(toc));
  }

  m_match_query_tos(type: MatchType) {
    send(new proto.m_match_query_tos(), { type });
  }

  m_match_times_tos(type: MatchType, way: BuyWay) {
    return actOnSight(new proto.m_match_times_tos(), { type, way });
  }

  /** `operate`: to follow the contest, or no longer. */
  m_match_focus_tos(match_id: number, operate: boolean) {
    send(new proto.m_match_focus_tos(), { match_id, operate });
  }

  m_match_enter_tos(match_id: number) {
    return act(new proto.m_match_enter_tos(), { match_id });
  }

  m_match_exit_tos() {
    send(new proto.m_match_exit_tos());
  }

  m_match_rank_tos(match_id: number) {
    send(new proto.m_match_rank_tos(), { match_id });
  }

  m_match_award_tos(match_id: number) {
    sendInTurn(new proto.m_match_award_tos(), { match_id });
  }

  m_match_sure_tos(match_id: number, leader: number, choice: boolean) {
    return act(new proto.m_match_sure_tos(), { match_id, leader, choice });
  }
}
