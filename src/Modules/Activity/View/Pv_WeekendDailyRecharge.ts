import { AddEventDispatch, getInstance, RemoveEventDispatch } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ActivityManager } from '../ActivityManager';
import { EnumWeekendActType } from '../enums';
import { periodText } from '../period';
import { type Reward, rewardsOf, weekendActivity } from '../rewards';
import { follow, hoardOf, showReward } from './RewardItem';

type Cell = ui.Activity.Pv_WeekendDailyRechargeUI.ListItems;

function drawRow(cell: Cell, reward: Reward) {
  const { item, need } = reward;
  const { TxtWord, TxtVal, TxtWord2, TxtCond } = cell;
  TxtVal.text = `${need}元`;
  TxtCond.text = `${item.cur}/${need}`;
  follow(TxtVal, TxtWord);
  follow(TxtWord2, TxtVal);
  follow(TxtCond, TxtWord2, 16);
  showReward(cell, reward, hoardOf(reward));
}

/** Awards for what is recharged on a day of the weekend. */
export class Pv_WeekendDailyRecharge extends ui.Activity.Pv_WeekendDailyRechargeUI {
  /** The level whose awards show: the one that the server has recorded. */
  static RoleLv = 0;

  declare ListItems: List<Reward, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, drawRow);
    this.ListItems.array = [];
    const { weekendView } = getInstance(ActivityManager);
    if (weekendView) weekendView.ChildView = this;
  }

  override onShow() {
    AddEventDispatch(ActivityManager.EventPartyInfoChange, this, this.UpdateView);
    this.UpdateView();
  }

  override onHide() {
    RemoveEventDispatch(ActivityManager.EventPartyInfoChange, this, this.UpdateView);
  }

  /** When its activity has ended, the page keeps what it showed. */
  UpdateView() {
    const running = weekendActivity(EnumWeekendActType.DailyRecharge, '每日充值');
    if (!running) return;
    const { activity, row } = running;
    Pv_WeekendDailyRecharge.RoleLv = activity.level;
    this.TxtActivityTime.text = periodText(row);
    this.ListItems.array = rewardsOf(activity, activity.level);
  }
}
