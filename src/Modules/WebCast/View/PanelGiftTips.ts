import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { heldOf } from '../../Package/heldOf';
import type { GiftSource } from '../enums';
import { goodsOfGift, showGiftIcon } from './giftPictures';

/** Tells about a gift while its cell is held down. */
export class PanelGiftTips extends ui.WebCast.Panel_GiftTipsUI {
  override onInit() {
    this.closeBg.on('click', this, this.close, [true]);
  }

  override onShow(id: number, _source: GiftSource) {
    bus().on(CommonEnum.EventKey_CloseGiftTips, this, this.close, [true]);
    const { shopGiftNameTxt: name, shopNumTxt: owned } = this;
    const goods = goodsOfGift(id);
    showGiftIcon(id, this.shopGiftImg);
    name.text = goods?.name ?? '';
    owned.text = ` (拥有数量：${heldOf(id)})`;
    owned.x = name.x + name.width;
    this.shopGiftDescTxt.text = goods?.desc ?? '';
  }
}
