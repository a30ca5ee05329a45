/*
 * Joins the club messages to the manager: each answer with content goes straight to one of its
 * methods, which stores it or passes it on as an event. Requests go the other way and carry at
 * most the club's id.
 */
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send } from '../Net/send';
import { tellClosed } from '../TipAlert/tellClosed';
import { clubs } from './TalentFightManager';

/** Speaks to the server about the clubs. */
export class TalentFightModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_club_query_toc, toc => clubs().initTalentInfo(toc));
    this.AddTocHandle(ProtoId.m_club_score_toc, toc => clubs().updateTitleInfo(toc));
    this.AddTocHandle(ProtoId.m_club_skill_toc, toc => clubs().updateSkillInfo(toc));
    this.AddTocHandle(ProtoId.m_club_buff_toc, toc => clubs().updateBuffInfo(toc));
    this.AddTocHandle(ProtoId.m_club_result_toc, toc => clubs().showResult(toc));
    // These only bring refusals, which the session shows.
    this.AddTocHandle(ProtoId.m_club_start_toc, () => {});
    this.AddTocHandle(ProtoId.m_club_exit_toc, () => {});
  }

  m_club_query_tos() {
    send(new proto.m_club_query_tos());
  }

  m_club_start_tos() {
    // The club is no parameter: whatever nowFightId holds at this moment is sent, so a caller has
    // to see that it is set beforehand.
    act(new proto.m_club_start_tos(), { club_id: clubs().nowFightId });
  }

  m_club_exit_tos() {
    send(new proto.m_club_exit_tos());
  }

  /** The server has no request for these banquets. */
  enterTalentTos(_banquetId: number, _bossId?: number, _smId?: number, _carId?: number, _shipId?: number) {
    tellClosed();
  }
}
