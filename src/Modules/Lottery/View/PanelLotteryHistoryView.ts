/*
 * Switches between two page objects that both draw into this panel's nodes. The pages hold no
 * nodes of their own; they get the panel at construction and show or hide their part of it.
 */
import type { ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { LotteryRankItem } from './LotteryRankItem';
import { PageLotteryServerHistory } from './PageLotteryServerHistory';
import { PageLotteryUserHistory, type UserHistoryItem } from './PageLotteryUserHistory';

/** The player's own wins on one tab, everybody's gains and losses on the other. */
export class PanelLotteryHistoryView extends ui.Lottery.Panel_LotteryHistoryUI {
  declare recordList: ListOf<UserHistoryItem>;
  declare rankList: ListOf<LotteryRankItem>;
  readonly userPage: PageLotteryUserHistory = new PageLotteryUserHistory(this);
  readonly serverPage: PageLotteryServerHistory = new PageLotteryServerHistory(this);

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    // Set before the index, so that the handler is in place when the first tab is selected.
    this.nav_type.selectHandler = index => this.onNavChange(index);
    this.nav_type.selectedIndex = 0;
  }

  override onDispose() {
    // Without this, the static `Instance` would keep pointing to a page whose panel is gone.
    this.serverPage.hide();
  }

  onNavChange(index: number) {
    const [shown, hidden] = index === 0 ? [this.userPage, this.serverPage] : [this.serverPage, this.userPage];
    hidden.hide();
    shown.show();
  }
}
