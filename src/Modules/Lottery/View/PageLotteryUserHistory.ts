/*
 * Shows the player's own lottery record, a row for each prize level and the totals above them.
 * Counts come from the manager and awards from the `LotteryAward` table; nothing is stored here,
 * so `show` reads them afresh.
 */
import { sumOf } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { rowsOf } from '../../Config/rowsOf';
import { prizeLevels } from '../enums';
import { lottery } from '../LotteryManager';
import type { PanelLotteryHistoryView } from './PanelLotteryHistoryView';
import { prizeName } from './tickets';

const wins = (level: number) => lottery().getHisByLevel(level);
/**
 * Three wins at a level with an award of 500 make 1500. A level without a row in the table counts
 * as 0.
 */
const winnings = (level: number) => wins(level) * (rowsOf('LotteryAward').find(({ id }) => id === level)?.award ?? 0);
/**
 * Takes the measure as a function, so wins and winnings are summed over the same levels.
 */
const total = (of: (level: number) => number) => sumOf(prizeLevels, of);

export class UserHistoryItem extends BaseItemRender<ui.Lottery.Panel_LotteryHistoryUI.recordList> {
  override SetData(level: number) {
    const { img_prize, txt_rank, txt_num, txt_value } = this.nodeItem;
    img_prize.skin = `Lottery/prize_${level}.png`;
    txt_rank.text = prizeName(level);
    txt_num.text = String(wins(level));
    txt_value.text = String(winnings(level));
  }
}

/** What the player has won at each prize level. */
export class PageLotteryUserHistory {
  constructor(private readonly view: PanelLotteryHistoryView) {
    BaseItemRender.setListHandler(view.recordList, UserHistoryItem);
  }

  show() {
    const { personInfo, txt_allNum, txt_allValue, recordList } = this.view;
    personInfo.visible = true;
    txt_allNum.text = String(total(wins));
    txt_allValue.text = String(total(winnings));
    // A copy, so that the list doesn't hold the shared `prizeLevels` itself.
    recordList.array = [...prizeLevels];
  }

  hide() {
    this.view.personInfo.visible = false;
  }
}
