/*
 * Sends the requests about missions and liveness, and passes the replies on to `MissionManager`
 * without keeping any state of its own. `InitTocHandle` ties each reply to its handler, with the
 * replies to claims registered through `onSuccess`. Claims leave through `sendInTurn`, the other
 * requests through `send`.
 */
import { getInstance } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { missions } from './MissionManager';
import { PanelDailyLive } from './View/PanelDailyLive';

/** Speaks to the server about missions and what a day's liveness brings. */
export class MissionModel extends BaseModel {
  static get Instance() {
    return getInstance(MissionModel);
  }

  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_mission_list_toc, this.onList);
    this.onSuccess(ProtoId.m_mission_commit_toc, this.onCommit);
    this.AddTocHandle(ProtoId.m_mission_update_toc, this.onUpdate);
    this.AddTocHandle(ProtoId.m_liveness_info_toc, this.onLiveness);
    this.onSuccess(ProtoId.m_liveness_get_toc, this.onBox);
  }

  GetMissionListTos() {
    send(new proto.m_mission_list_tos());
  }

  /** Claims the awards of a mission. */
  MissionCommitTos(id: number) {
    // The awards come with the commit reply and are shown by `GetMissionAward`; nothing is marked
    // as claimed before that.
    sendInTurn(new proto.m_mission_commit_tos(), { id });
  }

  GetLivenessInfoTos() {
    send(new proto.m_liveness_info_tos());
  }

  /** Claims a box: of the day with `type` 1, of the week with 2. */
  GetLivenessAwardTos(id: number, type: number, is_mul: boolean) {
    sendInTurn(new proto.m_liveness_get_tos(), { id, type, is_mul });
  }

  MissionStoryTos(story_id: number) {
    send(new proto.m_mission_story_tos(), { story_id });
  }

  private onList({ list }: proto.m_mission_list_toc) {
    missions().SetMissionList(list);
  }

  private onCommit(toc: proto.m_mission_commit_toc) {
    missions().GetMissionAward(toc);
  }

  private onUpdate({ mission }: proto.m_mission_update_toc) {
    // An update without a record is ignored, since `UpdateMission` reads its type straight away.
    if (mission) missions().UpdateMission(mission);
  }

  private onLiveness(toc: proto.m_liveness_info_toc) {
    missions().SetActiveInfo(toc);
  }

  private onBox(toc: proto.m_liveness_get_toc) {
    missions().GetBoxAward(toc);
    // `GetBoxAward` redraws the daily task view and the red points but not this panel.
    PanelDailyLive.updateView();
  }
}
