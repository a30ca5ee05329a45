import { getInstance } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { PlayerManager } from '../Player/PlayerManager';
import { AchievementManager } from './AchievementManager';

const achievements = () => getInstance(AchievementManager);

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

  private getAchievementListToc({ list }: proto.m_goal_list_toc) {
    achievements().initAchievement(list);
    getInstance(PlayerManager).checkActivityLoginPop();
  }

  private updateAchievementToc({ goal }: proto.m_goal_update_toc) {
    achievements().updateAchievement1(goal);
  }

  private commitAchievementToc(toc: proto.m_goal_commit_toc) {
    getInstance(PlayerManager).ShowAwardsTip(toc.awards);
    achievements().updateAchievement(toc);
  }
}
