import { Dictionary, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { icons } from '../Common/links/icons';
import type { m_goal_commit_toc, p_goal } from '../Net/Proto';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { AchievementData } from './AchievementData';

/** The current goal of each series. The screen shows these very records, and updates change them in place. */
export class AchievementManager extends BaseManager {
  readonly achievementDic = new Dictionary<AchievementData>();

  initAchievement(list: p_goal[] | null) {
    if (!list) return;
    for (const goal of list) this.achievementDic.set(goal.type, new AchievementData(goal));
    tell(CommonEnum.EventKey_AchievementRemoveUpdate);
    this.refreshIcon();
  }

  /** Updates a series that is known; new ones only come with the whole list. */
  updateAchievement1(goal: p_goal | null) {
    const held = goal && this.getAchievementByType(goal.type);
    if (!goal || !held) return;
    held.updateData(goal);
    tell(CommonEnum.EventKey_AchievementUpdate, [goal.type]);
    this.refreshIcon();
  }

  /** A claim brings the next goal, or none at the end of the series. */
  updateAchievement({ goal, type }: m_goal_commit_toc) {
    if (goal) return this.updateAchievement1(goal);
    this.achievementDic.remove(type);
    tell(CommonEnum.EventKey_AchievementRemoveUpdate);
    this.refreshIcon();
  }

  getAchievementByType(type: number): AchievementData | null {
    return this.achievementDic.get(type);
  }

  getAchievementListByKind(kind: number) {
    return this.all.filter(({ cfg }) => cfg?.type === kind);
  }

  getAchievementKV() {
    return this.achievementDic.getEntrys();
  }

  checkRedPoint() {
    return this.all.some(({ isClaimable }) => isClaimable);
  }

  private get all() {
    return this.getAchievementKV().map(({ value }) => value);
  }

  private refreshIcon() {
    upperPanel().UpdateUpBtnRedPoint(icons.Icon_Achievement);
  }

  override CleanData() {
    this.achievementDic.clear();
  }
}

export const achievements = () => getInstance(AchievementManager);
