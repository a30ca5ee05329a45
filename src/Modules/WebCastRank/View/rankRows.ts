/** The rows of the weekly rankings. */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_live_last_rank, p_live_rank_data } from '../../Net/Proto';
import { showProfileOfOther } from '../../RoleInfo/profiles';
import { goodsOfGift, showGiftIcon } from '../../WebCast/View/giftPictures';
import { giftRankings } from '../WebCastRankManager';

type Entry = p_live_rank_data | p_live_last_rank;

/** The first three stand on the podium. */
const firstListed = 4;

export const placeText = (place: number) => (place > 0 ? String(place) : '未上榜');

/** Who has given a host the most. The system stays unnamed. */
export const supporterOf = (entry?: Entry) =>
  entry?.give_id ? { name: entry.give_name, count: String(entry.give_num) } : { name: '--', count: '--' };

/** A ranked host, whose head opens the profile. */
abstract class HostRow<Cell extends Sprite & { nameTxt: Label }> extends BaseItemRender<Cell> {
  private host = 0;

  protected showHost({ recv_id, recv_name, recv_head }: Entry, head: Picture) {
    this.host = recv_id;
    this.nodeItem.nameTxt.text = recv_name;
    loadPicture(head, recv_head);
    head.on('click', this, this.onHead);
  }

  private onHead() {
    showProfileOfOther(this.host);
  }
}

export class GiftRankItemRender extends HostRow<ui.WebCastRank.panel_GiftRankUI.rankList> {
  override SetData(entry: p_live_rank_data, index: number) {
    const cell = this.nodeItem;
    const supporter = supporterOf(entry);
    this.showHost(entry, cell.imgHead);
    cell.rankTxt.text = String(index + firstListed);
    cell.totalTxt.text = `收到：${entry.recv_num}`;
    cell.bestNameTxt.text = `最佳助力：${supporter.name}`;
    cell.bestGiveTxt.text = `赠送：${supporter.count}`;
  }
}

export class GiftRankWeekItemRender extends HostRow<ui.WebCastRank.panel_GiftRankUI.lastWeekList> {
  override SetData(winner: p_live_last_rank) {
    const cell = this.nodeItem;
    const gift = giftRankings().getGiftId(winner.gift_type);
    this.showHost(winner, cell.headImg);
    showGiftIcon(gift, cell.giftIcon);
    cell.giftNameTxt.text = goodsOfGift(gift)?.name ?? '';
    cell.contributionTxt.text = GameStringUtil.GetMoneyFormatZh(winner.recv_num);
    cell.bestNameTxt.text = supporterOf(winner).name;
  }
}
