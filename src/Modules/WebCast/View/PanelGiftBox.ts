import { EventDispatcher, getInstance } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum, EnumSoundType } from '../../Common/CommonEnum';
import type { p_live_gift } from '../../Net/Proto';
import { SoundManager } from '../../Sound/SoundManager';
import { WebCastManager } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { goodsOfGift, showGiftIcon } from './giftPictures';

type Cell = ui.WebCast.Panel_GiftBoxUI.giftList;

/** The gifts that the own room has received, until they are collected as contribution. */
export class PanelGiftBox extends ui.WebCast.Panel_GiftBoxUI {
  declare giftList: List<p_live_gift, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, giftItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.getGiftBtn.on('click', this, this.clickGetGift);
  }

  override onShow() {
    this.updateView();
    getInstance(EventDispatcher).on(CommonEnum.EventKey_WebCastUp, this, this.updateView);
  }

  private updateView() {
    const { giftBox, storage, boxCapacity, boxFill } = getInstance(WebCastManager);
    const isEmpty = !giftBox.length;
    this.showChest(isEmpty, this.giftList.array.length > 0);
    this.giftNumTxt.text = `贡献度容量：${storage}/${boxCapacity}`;
    this.storageBar.setValue(boxFill);
    this.giftList.array = [...giftBox];
    this.noGiftImg.visible = this.getGiftBtn.gray = this.getGiftBtn.disabled = isEmpty;
  }

  /** Gifts that were there a moment ago fly out of it. */
  private showChest(isEmpty: boolean, hadGifts: boolean) {
    const isCollected = isEmpty && hadGifts;
    if (isCollected) getInstance(SoundManager).PlaySound(EnumSoundType.ReceiveButton);
    this.chest.play(isCollected ? 'collect' : isEmpty ? 'empty' : 'full', !isEmpty);
  }

  private clickGetGift() {
    getInstance(WebCastModel).m_live_pick_gift_tos();
  }
}

function giftItemRender(cell: Cell, { gift_id, gift_num }: p_live_gift) {
  showGiftIcon(gift_id, cell.iconImg);
  cell.nameTxt.text = goodsOfGift(gift_id)?.name ?? '';
  cell.numTxt.text = `拥有数量：${gift_num}`;
}
