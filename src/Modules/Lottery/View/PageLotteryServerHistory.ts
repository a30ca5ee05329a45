import { getInstance } from '../../../Common';
import type { Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { numberedChildren } from '../../Common/numberedChildren';
import type { m_rank_list_toc } from '../../Net/Proto';
import { RankId } from '../../Rank/enums';
import { RankModel } from '../../Rank/RankModel';
import { LotteryRankItem, showOwnRow } from './LotteryRankItem';
import type { PanelLotteryHistoryView } from './PanelLotteryHistoryView';

/** The next page is asked for when less than this many heights of the list are left. */
const readAhead = 1.1;

/** The rankings of gains and losses, which grow page by page while the player scrolls. */
export class PageLotteryServerHistory {
  static readonly rankTypeId = [RankId.LotteryGains, RankId.LotteryLosses];
  /** While it shows. */
  static Instance: PageLotteryServerHistory | null = null;

  private readonly rankBtnList: Label[];
  private selectedType = 0;
  private pageCnt = 0;
  private total = 0;
  /** The farthest that the list has been scrolled. */
  private scrollBarVal = 0;

  constructor(private readonly view: PanelLotteryHistoryView) {
    this.rankBtnList = numberedChildren(view.box_rankType, 'txt_rank') as Label[];
    for (const [type, label] of this.rankBtnList.entries()) label.on('click', this, this.onTypeBtnClick, [type]);
    BaseItemRender.setListHandler(view.rankList, LotteryRankItem);
    view.rankList.vScrollBar.changeHandler = position => this.onChange(position);
  }

  get curRankId() {
    return PageLotteryServerHistory.rankTypeId[this.selectedType];
  }

  show() {
    if (this.view.allInfo.visible) return;
    this.view.allInfo.visible = true;
    PageLotteryServerHistory.Instance = this;
    this.startOver();
  }

  hide() {
    this.view.allInfo.visible = false;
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
    this.view.txt_valueName.text = this.curRankId === RankId.LotteryLosses ? '亏损' : '收益';
  }

  clearRank() {
    this.scrollBarVal = this.pageCnt = this.total = 0;
    this.view.rankList.vScrollBar.stopScroll();
    this.view.rankList.array = [];
  }

  SetRankListData({ succ, rank_id, page_num, total, rows, self }: m_rank_list_toc) {
    const { rankList } = this.view;
    showOwnRow(this.view, self);
    if (!succ || rank_id !== this.curRankId) return;
    this.total = total;
    if (page_num !== this.pageCnt + 1) return;
    this.pageCnt = page_num;
    rankList.array = [...rankList.array, ...rows];
  }

  onChange(position: number) {
    const { array: rows, height } = this.view.rankList;
    if (position <= this.scrollBarVal || rows.length >= this.total) return;
    this.scrollBarVal = position;
    if (rows.length * this.view.myRow.height - position < readAhead * height) this.askNextPage();
  }

  private startOver() {
    this.refreshTypeBtn();
    this.clearRank();
    this.askNextPage();
  }

  private askNextPage() {
    getInstance(RankModel).rankListTos(this.curRankId, this.pageCnt + 1);
  }
}
