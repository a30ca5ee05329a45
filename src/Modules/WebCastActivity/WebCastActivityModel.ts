import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actOnSight, send, sendEachTap } from '../Net/send';
import { otherBusiness } from '../Player/otherBusiness';
import { room } from '../WebCast/WebCastManager';
import type { ShowType } from './enums';
import { closeShowScreen, isShowWatched } from './showScreens';
import { shows } from './WebCastActivityManager';

/** Speaks to the server about the shows of the live room. */
export class WebCastActivityModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_live_type_times_toc, toc => shows().updateTypeData(toc));
    this.AddTocHandle(ProtoId.m_live_type_sync_times_toc, toc => shows().updateAllTypeData(toc));
    this.AddTocHandle(ProtoId.m_live_type_check_toc, toc => shows().showTeamInfo(toc));
    this.AddTocHandle(ProtoId.m_live_type_sure_toc, toc => shows().liveSureInfo(toc));
    this.AddTocHandle(ProtoId.m_live_type_enter_toc, toc => shows().reallyEnterLive(toc));
    this.AddTocHandle(ProtoId.m_live_type_score_toc, toc => shows().updateLiveScore(toc));
    this.AddTocHandle(ProtoId.m_live_type_result_toc, toc => shows().showResult(toc));
    this.AddTocHandle(ProtoId.m_live_type_close_toc, this.onClose);
  }

  /** Called to make the model, which listens from then on. */
  init() {}

  /** Buys a run. */
  m_live_type_times_tos(type_id: ShowType) {
    actOnSight(new proto.m_live_type_times_tos(), { type_id });
  }

  m_live_type_sync_times_tos() {
    send(new proto.m_live_type_sync_times_tos());
  }

  m_live_type_enter_tos(type_id: ShowType) {
    return act(new proto.m_live_type_enter_tos(), { type_id });
  }

  /** Answers the ready check of a team. */
  m_live_type_sure_tos(type_id: ShowType, leader: number, choice: boolean) {
    return act(new proto.m_live_type_sure_tos(), { type_id, leader, choice });
  }

  /** A line was tapped, or has got through. */
  m_live_type_chat_tos(chat_seq: number) {
    sendEachTap(new proto.m_live_type_chat_tos(), { chat_seq });
  }

  /**
   * The show is over, and has no result for the player. Whoever has gone elsewhere isn't called back, and finds the room
   * in place of the stage later.
   */
  private onClose() {
    const isWatched = isShowWatched();
    shows().activityComplete();
    if (!isWatched) return;
    if (otherBusiness()) closeShowScreen();
    else room().enterWebCastMain();
  }
}
