/*
 * Shows an amount of gold worked out from the player's level and order capacity. While it is
 * there, the panel is registered as `giftView` with the share manager.
 */
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import { commonValue } from '../../Config/commonValue';
import { orders } from '../../Order/OrderManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { shares } from '../ShareManager';

/** The row of `Common` with the factor for levels that have none. */
const usualFactor = 72;

/** A random gift of gold. */
export class PanelGift extends ui.Share.PanelGiftUI {
  override onInit() {
    this.b1.on('click', this, tellClosed);
    this.b2.on('click', this, tellClosed);
    this.bg.on('click', this, this.close, [true]);
    shares().giftView = this;
  }

  override onShow() {
    const level = config().GetConfigByIdAync('level', Global.level, 'level');
    // The fallback serves a level without a row as well as a row without a factor; a factor of 0
    // would be kept.
    const factor = level?.factor_award ?? Number(commonValue(usualFactor));
    // A capacity of 200 and a factor of 3 make 600, which is then formatted.
    const amount = GameStringUtil.GetMoneyFormatZh(orders().facCapacity * factor);
    this.html.innerHTML = `恭喜获得<img src='${CommonEnum.MoneyImgByType(GoodsType.Gold)}'></img>${amount}`;
    this.turning.play(0, true);
  }

  override onDispose() {
    // Clears the entry only if it is still this panel's own.
    if (shares().giftView === this) shares().giftView = null;
  }
}
