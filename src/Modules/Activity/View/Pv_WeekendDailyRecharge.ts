/*
 * Fills the weekend page whose rows each ask for a sum recharged in one day. WeekendRewards
 * listens for activity changes while the page is shown and calls back UpdateView, which has it
 * refill the list; drawRow then writes each reward into its cell.
 */
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumWeekendActType } from '../enums';
import type { Reward } from '../rewards';
import { follow, hoardOf, showReward } from './RewardItem';
import { WeekendRewards } from './WeekendRewards';

type Cell = ui.Activity.Pv_WeekendDailyRechargeUI.ListItems;

function drawRow(cell: Cell, reward: Reward) {
  const { item, need } = reward;
  const { TxtWord, TxtVal, TxtWord2, TxtCond } = cell;
  TxtWord.text = '今日达到';
  TxtVal.text = `${need}元`;
  TxtCond.text = `${item.cur}/${need}`;
  // `follow` reads `textWidth`, so the texts are set first, and the chain runs left to right
  // because each label starts from the x just given to the one before.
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
  private rewards: WeekendRewards;

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, drawRow);
    this.rewards = new WeekendRewards(this, this.TxtActivityTime, EnumWeekendActType.DailyRecharge, '每日充值');
  }

  override onShow() {
    this.rewards.show();
  }

  override onHide() {
    this.rewards.hide();
  }

  UpdateView() {
    // `fill` returns null when the activity is not running; the level shown last then stays.
    Pv_WeekendDailyRecharge.RoleLv = this.rewards.fill() ?? Pv_WeekendDailyRecharge.RoleLv;
  }
}
