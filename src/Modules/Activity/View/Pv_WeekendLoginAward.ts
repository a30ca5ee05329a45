/*
 * Fills the weekend page that rewards a number of login days. onInit ties the list to drawRow and
 * creates the WeekendRewards, which registers the page and empties its list; showing and hiding
 * only switch its listening on and off, and UpdateView refills the rows.
 */
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { EnumWeekendActType } from '../enums';
import type { Reward } from '../rewards';
import { leafOf, showReward } from './RewardItem';
import { WeekendRewards } from './WeekendRewards';

type Cell = ui.Activity.Pv_WeekendLoginAwardUI.ListItems;

function drawRow(cell: Cell, reward: Reward) {
  const { need } = reward;
  // Before a counter such as 天, Chinese says 两 and not 二, so a need of 2 bypasses the number
  // converter.
  cell.TxtWord.text = `累计登陆${need === 2 ? '两' : GameStringUtil.ToChinaString(need)}天`;
  showReward(cell, reward, leafOf(reward));
}

/** Awards for the days of the weekend on which the player comes. */
export class Pv_WeekendLoginAward extends ui.Activity.Pv_WeekendLoginAwardUI {
  /** The level whose awards show: the one that the server has recorded. */
  static RoleLv = 0;

  declare ListItems: List<Reward, Cell>;
  private rewards: WeekendRewards;

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, drawRow);
    this.rewards = new WeekendRewards(this, this.TxtTime, EnumWeekendActType.LoginAwards, '登录奖励');
    this.living.play(0, true);
  }

  override onShow() {
    this.rewards.show();
  }

  override onHide() {
    this.rewards.hide();
  }

  UpdateView() {
    // A null from `fill` keeps the former level, while a level of 0 would be stored.
    Pv_WeekendLoginAward.RoleLv = this.rewards.fill() ?? Pv_WeekendLoginAward.RoleLv;
  }
}
