/*
 * Passes the server's goal messages on to the achievement manager, and sends the requests for the
 * list and for a claim. No state is kept here: a claim changes no record until its answer has come
 * back through commitAchievementToc.
 */
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { player } from '../Player/PlayerManager';
import { achievements } from './AchievementManager';

/** Speaks to the server about achievements, which it calls goals. */
export class AchievementModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_goal_list_toc, this.getAchievementListToc);
    this.AddTocHandle(ProtoId.m_goal_update_toc, this.updateAchievementToc);
    this.onSuccess(ProtoId.m_goal_commit_toc, this.commitAchievementToc);
  }

  getAchievementListTos() {
    send(new proto.m_goal_list_tos());
  }

  commitAchievementTos(id: number) {
    sendInTurn(new proto.m_goal_commit_tos(), { id });
  }

  /**
   * A null list leaves the manager's records as they are, but the login check of the player still
   * runs.
   */
  private getAchievementListToc({ list }: proto.m_goal_list_toc) {
    achievements().initAchievement(list);
    player().checkActivityLoginPop();
  }

  private updateAchievementToc({ goal }: proto.m_goal_update_toc) {
    achievements().updateAchievement1(goal);
  }

  private commitAchievementToc(toc: proto.m_goal_commit_toc) {
    player().ShowAwardsTip(toc.awards);
    achievements().updateAchievement(toc);
  }
}
