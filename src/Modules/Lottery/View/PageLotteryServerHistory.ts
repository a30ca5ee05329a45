/*
 * Runs the tab with the two rankings, of which one is selected at a time. Opening the tab or
 * choosing the other ranking starts over: the labels are redrawn, the pages cleared and the next
 * page asked for. Answers come back through `SetRankListData`, and `Instance` tells whether a page
 * is there to receive them.
 */
import type { Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import type { m_rank_list_toc } from '../../Net/Proto';
import { RankId } from '../../Rank/enums';
import { RankPages } from '../../Rank/View/RankPages';
import { LotteryRankItem, showOwnRow } from './LotteryRankItem';
import type { PanelLotteryHistoryView } from './PanelLotteryHistoryView';

/** The rankings of gains and losses, which grow page by page while the player scrolls. */
export class PageLotteryServerHistory {
  /**
   * The position is the type a label's click passes on, so the order must match that of the
   * `txt_rank` labels.
   */
  static readonly rankTypeId = [RankId.LotteryGains, RankId.LotteryLosses];
  /** While it shows. */
  static Instance: PageLotteryServerHistory | null = null;

  private readonly rankBtnList: Label[];
  private readonly pages: RankPages;
  private selectedType = 0;

  constructor(private readonly view: PanelLotteryHistoryView) {
    this.rankBtnList = numberedChildren<Label>(view.box_rankType, 'txt_rank');
    for (const [type, label] of this.rankBtnList.entries()) label.on('click', this, this.onTypeBtnClick, [type]);
    BaseItemRender.setListHandler(view.rankList, LotteryRankItem);
    // Given as a function, so that `RankPages` can read the ranking selected at the moment and not
    // the one at construction.
    this.pages = new RankPages(view.rankList, () => this.curRankId);
  }

  get curRankId() {
    return PageLotteryServerHistory.rankTypeId[this.selectedType];
  }

  show() {
    // A repeated call while the tab shows keeps the pages already loaded.
    if (this.view.allInfo.visible) return;
    this.view.allInfo.visible = true;
    PageLotteryServerHistory.Instance = this;
    this.startOver();
  }

  hide() {
    this.view.allInfo.visible = false;
    // Clears the reference only if it is its own, so that a newer page stays registered.
    if (PageLotteryServerHistory.Instance === this) PageLotteryServerHistory.Instance = null;
  }

  onTypeBtnClick(type: number) {
    if (type === this.selectedType) return;
    this.selectedType = type;
    this.startOver();
  }

  refreshTypeBtn() {
    for (const [type, label] of this.rankBtnList.entries())
      label.color = type === this.selectedType ? '#42c7ff' : '#c2e2e9';
    this.view.typeMark.x = this.rankBtnList[this.selectedType].x;
    this.view.txt_valueName.text = this.curRankId === RankId.LotteryLosses ? '亏损' : '收益';
  }

  SetRankListData(toc: m_rank_list_toc) {
    showOwnRow(this.view, toc.self);
    // An answer for the ranking just left may still arrive; its rows must not mix with the
    // selected one.
    if (toc.succ && toc.rank_id === this.curRankId) this.pages.take(toc);
  }

  private startOver() {
    this.refreshTypeBtn();
    this.pages.clear();
    this.pages.askNext();
  }
}
