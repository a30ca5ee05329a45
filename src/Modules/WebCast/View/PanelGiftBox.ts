import { bus, getInstance } from '../../../Common';
import { type List, set, Tween } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import type { p_live_gift } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { goodsOfGift, showGiftIcon } from './giftPictures';

type Cell = ui.WebCast.Panel_GiftBoxUI.giftList;

/** The gifts that the own room has received, until they are collected as contribution. */
export class PanelGiftBox extends ui.WebCast.Panel_GiftBoxUI {
  declare giftList: List<p_live_gift, Cell>;

  private shownStorage = 0;

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, giftItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.getGiftBtn.on('click', this, this.clickGetGift);
  }

  override onShow() {
    this.updateView();
    bus().on(CommonEnum.EventKey_WebCastUp, this, this.updateView);
  }

  private updateView() {
    const { giftBox, storage, boxCapacity, boxFill } = room();
    const isEmpty = !giftBox.length;
    if (isEmpty && this.giftList.array.length) this.celebrate();
    else this.chest.play(isEmpty ? 'empty' : 'full', !isEmpty);
    this.shownStorage = storage;
    this.giftNumTxt.text = `贡献度容量：${storage}/${boxCapacity}`;
    this.storageBar.setValue(boxFill);
    this.giftList.array = [...giftBox];
    this.niches.visible = !isEmpty;
    this.noGiftImg.visible = this.getGiftBtn.gray = this.getGiftBtn.disabled = isEmpty;
  }

  /** The gifts fly out of the chest, and what they were worth stays for a moment. */
  private celebrate() {
    const { gainTxt, noGiftImg } = this;
    this.chest.play('collect', false);
    sounds().PlaySound(EnumSoundType.ReceiveButton);
    gainTxt.text = `贡献 +${this.shownStorage}`;
    set(gainTxt, { alpha: 1, scaleX: 0.2, scaleY: 0.2 });
    Tween.to(gainTxt, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut', replace: true });
    Tween.to(gainTxt, { alpha: 0 }, 400, { delay: 1600 });
    noGiftImg.alpha = 0;
    Tween.to(noGiftImg, { alpha: 1 }, 400, { delay: 1900, replace: true });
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
