/*
 * Asks for the first page of the ranking when it opens and shows the answer once `SetRankListData`
 * is called. `Instance` is there for the time between, as the answer arrives later than the
 * request.
 */
import { getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { m_rank_list_toc } from '../../Net/Proto';
import { RankId } from '../../Rank/enums';
import { RankModel } from '../../Rank/RankModel';
import { LotteryRankItem, showOwnRow } from './LotteryRankItem';

/** The first page of the lottery's winners. */
export class PanelLotteryRankView extends ui.Lottery.Panel_LotteryRankUI {
  static Instance: PanelLotteryRankView | null = null;

  declare rankList: ListOf<LotteryRankItem>;

  override onInit() {
    PanelLotteryRankView.Instance = this;
    this.btn_close.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.rankList, LotteryRankItem);
    this.rankList.array = [];
    getInstance(RankModel).rankListTos(RankId.Lottery, 1);
  }

  override onDispose() {
    // If a newer panel has registered itself meanwhile, its reference must survive this one's
    // disposal.
    if (PanelLotteryRankView.Instance === this) PanelLotteryRankView.Instance = null;
  }

  SetRankListData({ succ, self, rows }: m_rank_list_toc) {
    showOwnRow(this, self);
    // A failed answer leaves the rows as they are.
    if (succ) this.rankList.array = rows;
  }
}
