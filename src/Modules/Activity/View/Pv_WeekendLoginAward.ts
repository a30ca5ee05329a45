import { AddEventDispatch, getInstance, RemoveEventDispatch } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/GameStringUtil';
import { ActivityManager } from '../ActivityManager';
import { EnumWeekendActType } from '../enums';
import { periodText } from '../period';
import { type Reward, rewardsOf, weekendActivity } from '../rewards';
import { leafOf, showReward } from './RewardItem';

type Cell = ui.Activity.Pv_WeekendLoginAwardUI.ListItems;

function drawRow(cell: Cell, reward: Reward) {
  const { need } = reward;
  cell.TxtWord.text = `累计登陆${need === 2 ? '两' : GameStringUtil.ToChinaString(need)}天`;
  showReward(cell, reward, leafOf(reward));
}

/** Awards for the days of the weekend on which the player comes. */
export class Pv_WeekendLoginAward extends ui.Activity.Pv_WeekendLoginAwardUI {
  /** The level whose awards show: the one that the server has recorded. */
  static RoleLv = 0;

  declare ListItems: List<Reward, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, drawRow);
    this.ListItems.array = [];
    this.living.play(0, true);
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
    const running = weekendActivity(EnumWeekendActType.LoginAwards, '登录奖励');
    if (!running) return;
    const { activity, row } = running;
    Pv_WeekendLoginAward.RoleLv = activity.level;
    this.TxtTime.text = periodText(row);
    this.ListItems.array = rewardsOf(activity, activity.level);
  }
}
