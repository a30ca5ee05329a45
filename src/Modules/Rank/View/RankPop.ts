/*
 * Pops up a ranking's first page with the player's own place above or beside it. `showRankId`
 * stores the wanted ranking in a static field before the view opens, `onShow` copies it and sends
 * the request, and `SetRankListData` takes the reply. The static field is also what the rows read
 * while they are drawn.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { makeSpringy } from '../../Common/lists/springy';
import type { m_rank_list_toc, p_rank_row } from '../../Net/Proto';
import { RankId } from '../enums';
import { rankRow } from '../RankManager';
import { RankModel } from '../RankModel';
import { placeText, showHead, showPlace } from './rankLists';

class RankPopItem extends BaseItemRender<ui.Rank.RankActivityPopUI.rankList> {
  override SetData(player: p_rank_row) {
    const { row, name, elements } = player;
    const { imgRank, labIndex, labName, labLev, imgHead } = this.nodeItem;
    showPlace(row, imgRank, labIndex);
    showHead(imgHead, player);
    labName.text = name;
    // Amounts of wealth are masked; other rankings show their first element, or 0 when it is
    // missing.
    labLev.text = RankPop.RankId === RankId.Wealth ? '***' : String(elements[0] ?? 0);
  }
}

/** The first page of any ranking, for the features that have one of their own. */
export class RankPop extends ui.Rank.RankActivityPopUI {
  static RankId: number = RankId.Level;
  static Instance: RankPop | null = null;

  declare rankList: ListOf<RankPopItem>;
  private curRankId = 0;

  static showRankId(rankId: number) {
    RankPop.RankId = rankId;
    views().popView(RankPop);
  }

  override onInit() {
    RankPop.Instance = this;
    this.btnReturn.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.rankList, RankPopItem);
    makeSpringy(this.rankList);
  }

  override onShow() {
    // The copy tells which ranking this view has asked for, so that a reply can be compared with
    // it.
    this.curRankId = RankPop.RankId;
    this.rankList.array = [];
    this.valName.text = rankRow(this.curRankId)?.valName ?? '';
    this.title.text = `${this.valName.text}榜`;
    getInstance(RankModel).rankListTos(this.curRankId, 1);
  }

  override onDispose() {
    // A newer view may have put itself here already, and must not be cleared by an older one that
    // goes.
    if (RankPop.Instance === this) RankPop.Instance = null;
  }

  SetRankListData({ rank_id, page_num, rows, self }: m_rank_list_toc) {
    this.myRank.text = placeText(self?.row ?? 0);
    if (rank_id !== this.curRankId) this.rankList.array = [];
    // It asks for no other page; the first comes twice when it is closed and opened again before the reply.
    else if (page_num === 1) this.rankList.array = rows;
    // Read after the list has been settled, so the tip shows exactly when there are no rows.
    this.labTip.visible = !this.rankList.array.length;
  }
}
