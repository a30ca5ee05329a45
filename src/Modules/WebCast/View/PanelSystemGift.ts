import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GiftSource } from '../enums';
import { room } from '../WebCastManager';
import { GiftShelf } from './GiftShelf';
import { WebCastDetailGiftItem } from './giftCells';

/** The gifts that the own room can receive, to look at. */
export class PanelSystemGift extends ui.WebCast.Panel_SystemGiftUI {
  declare giftList: ListOf<WebCastDetailGiftItem>;

  private shelf = new GiftShelf(this.giftList, this.pagePointView, GiftSource.system);

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, WebCastDetailGiftItem);
    this.closeBg.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.shelf.fill(room().getGiftList());
    this.rise.play();
  }
}
