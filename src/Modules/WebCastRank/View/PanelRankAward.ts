import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { rowsOf } from '../../Config/rowsOf';
import type { live_gift_rank } from '../../Config/Tables';
import { giftRankings } from '../WebCastRankManager';
import { placeText } from './rankRows';

type Cell = ui.WebCastRank.Panel_RankAwardUI.awardList;

/** What the places of the weekly ranking win. */
export class PanelRankAward extends ui.WebCastRank.Panel_RankAwardUI {
  declare awardList: List<live_gift_rank, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.awardList, RankAwardItemRender);
    this.closeBtn.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.awardList.array = rowsOf('live_gift_rank');
    this.rankTxt.text = placeText(giftRankings().myRank);
  }
}

function RankAwardItemRender(cell: Cell, { rank_interval: [first, last], reward }: live_gift_rank, index: number) {
  cell.titleTxt.text = first === 1 ? `第 ${first} 名` : `第 ${first}-${last} 名`;
  cell.trophyImg.skin = `WebCastRank/trophy_${Math.min(index + 1, 4)}.png`;
  cell.itemList.show(reward);
}
