import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { config } from '../../Config/ConfigManager';
import type { m_live_give_gift_tos } from '../../Net/Proto';
import { CheckBtn } from '../../Order/View/CheckBtn';
import { GiftSource } from '../enums';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';

function wordsFor({ gift_id, gift_num, gift_from }: m_live_give_gift_tos) {
  const gift = config().GetConfigByIdAync('live_gift', gift_id);
  const [money, price] = gift?.consume[0] ?? [0, 0];
  const cost = gift_from === GiftSource.bag ? '从背包送出' : `${price * gift_num}${CommonEnum.MoneyCnByType(money)}`;
  return `${gift?.name ?? ''}×${gift_num}（${cost}）`;
}

/** Asks whether a gift shall go to a host whose gift box is full, or too small for it. */
export class PanelGiveGiftTips extends ui.WebCast.Panel_GiveGiftTipsUI {
  private tempTos: m_live_give_gift_tos;
  private unasked = new CheckBtn(this.CheckAutoShow);

  /** `space`: what the box can take at most. */
  override onInit(gift: m_live_give_gift_tos, space: number) {
    this.tempTos = gift;
    this.reasonTxt.text = space ? '主播的礼物箱装不下' : '主播的礼物箱已满';
    this.effectTxt.text = `现在送出的礼物，${space ? `最多增加${space}` : '不会再增加'}贡献度，仍要赠送吗？`;
    this.giftTxt.text = wordsFor(gift);
    this.btn_ok.on('click', this, this.clickOk);
    this.btn_cancel.on('click', this, this.close, [true]);
    this.btn_close.on('click', this, this.close, [true]);
    this.CheckAutoShow.on('click', this, this.OnClickCheckBtn);
  }

  private clickOk() {
    if (getInstance(WebCastModel).give(this.tempTos)) this.close();
  }

  /** Holds at once, also when the player then cancels. */
  private OnClickCheckBtn() {
    const { unasked } = this;
    unasked.ChangeSelect(!unasked.isSelect);
    room().setGiftTimeFlag(this.tempTos.role_id, unasked.isSelect);
  }
}
