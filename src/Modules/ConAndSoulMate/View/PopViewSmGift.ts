import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { CustomListBase } from '../../Common/lists/CustomListBase';
import { rowsOf } from '../../Config/rowsOf';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { ListSmGiftItem } from './ListSmGiftItem';

/** All gifts, for the soul mate whose page is open. Nothing leads here yet. */
export class PopViewSmGift extends ui.ConAndSoulMate.PopViewSmGiftUI {
  private readonly gifts = new CustomListBase(this.giftList, ListSmGiftItem);

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    bus().on(ConAndSoulManager.EventSMGiftUpdate, this, this.onGiftUpdate);
  }

  override onShow() {
    this.gifts.ListArray = rowsOf('beauty_gift');
  }

  private onGiftUpdate(giftId: number) {
    const rows = rowsOf('beauty_gift');
    const index = rows.findIndex(({ id }) => id === giftId);
    if (index >= 0) this.giftList.changeItem(index, rows[index]);
  }
}
