/*
 * Shows the goals of one kind under tabs and keeps the red points on the tabs current. Tabs count
 * from 0 and kinds from 1, so tab 2 stands for kind 3. When goals change, the screen either
 * redraws the list it has or selects another tab, whose handler then fills the list.
 */
import { bus } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { claimOrder } from '../../Activity/items';
import { CommonEnum } from '../../Common/CommonEnum';
import { TabExComponet } from '../../Common/tabs/TabExComponet';
import type { AchievementData } from '../AchievementData';
import { achievements } from '../AchievementManager';
import { AchievementItem } from './AchievementItem';

const kinds = ['角色', '养成', '设备', '挑战'];

const goalsOf = (kind: number) => achievements().getAchievementListByKind(kind);

/** The player's goals by their kind. It turns by itself to the first kind that has something to claim. */
export class PanelAchievementView extends ui.Achievement.Panel_AchievementUI {
  declare achievementList: ListOf<AchievementItem>;
  topNav: TabExComponet;
  /** From 1. */
  curKind = 1;

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.topNav = new TabExComponet(this.tabExNode, 130, 160, 3);
    this.topNav.labels = kinds;
    this.topNav.selectHandler = index => this.onNavSelectChange(index);
    BaseItemRender.setListHandler(this.achievementList, AchievementItem);
    bus().on(CommonEnum.EventKey_AchievementUpdate, this, this.onAchievementUpdate);
    bus().on(CommonEnum.EventKey_AchievementRemoveUpdate, this, this.onAchievementRemoveUpdate);
  }

  override onShow() {
    const tab = Math.max(0, this.refreshRedPoint());
    // The handler is called directly here, so that filling the list doesn't depend on the tabs
    // reporting an index they already have.
    if (tab === this.topNav.selectedIndex) this.onNavSelectChange(tab);
    else this.topNav.selectedIndex = tab;
  }

  onNavSelectChange(index: number) {
    this.curKind = index + 1;
    this.showGoals();
    this.achievementList.scrollTo(0);
  }

  onAchievementUpdate() {
    const tab = this.refreshRedPoint();
    // With nothing to claim, or something in the present tab, the list is redrawn without
    // scrolling.
    if (tab < 0 || tab + 1 === this.curKind) this.showGoals();
    else this.topNav.selectedIndex = tab;
  }

  onAchievementRemoveUpdate() {
    // Records may have been replaced or dropped, so the present kind is filled anew before another
    // tab is considered.
    this.onNavSelectChange(this.curKind - 1);
    this.onAchievementUpdate();
  }

  /** Returns the first tab with something to claim, or -1. */
  refreshRedPoint(): number {
    const waiting = kinds.map((_, tab) => goalsOf(tab + 1).some(goal => goal.isClaimable));
    for (const [tab, isWaiting] of waiting.entries()) this.topNav.showRedPoint(tab, isWaiting);
    return waiting.indexOf(true);
  }

  sortFunc(a: AchievementData, b: AchievementData) {
    return claimOrder(a.pData) - claimOrder(b.pData) || a.id - b.id;
  }

  private showGoals() {
    // The manager's filter returns a new array, so sorting in place doesn't disturb its records.
    const goals = goalsOf(this.curKind).sort(this.sortFunc);
    this.achievementList.array = goals;
    this.allDone.visible = !goals.length;
  }
}
