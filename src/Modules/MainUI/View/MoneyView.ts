/*
 * Shows three amounts from the role's attributes and refreshes them whenever the bus reports a
 * change. The listener lives from constructor to onDispose, so both entry points check the view's
 * state before they touch it.
 */
import { bus } from '../../../Common';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';

const shorten = (amount: number) => GameStringUtil.GetDoubleFormatMoney(amount);

/** A strip of money that screens take into their own layout. */
export class MoneyView extends ui.MainUI.Money_viewUI {
  /** Where the diamonds stand in style 1. */
  LinePos = [
    { x: 315, y: -41 },
    { x: 328, y: -41 },
  ];
  private style = 0;
  private hasShown = false;

  constructor() {
    super();
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, this.UpdtMoneyView);
  }

  override onShow() {
    this.hasShown = true;
    this.SetStyleType(this.style);
    this.UpdtMoneyView();
  }

  /** 1: the diamonds stand above the gold. */
  SetStyleType(type = 0) {
    // Kept even before the first showing, when nothing is moved yet; onShow then applies it.
    this.style = type;
    if (!this.hasShown) return;
    const origin = { x: 0, y: 0 };
    const [diamond, boundDiamond] = type === 1 ? this.LinePos : [origin, origin];
    set(this.goldBox, origin);
    set(this.diamondBox, diamond);
    set(this.bidDiamondBox, boundDiamond);
  }

  UpdtMoneyView() {
    // The event also arrives while the strip is hidden. Such a change is not lost, because onShow
    // reads the amounts again.
    if (this.destroyed || !this.displayed) return;
    const { gold, diamond_white, diamond } = Global.role_attr;
    this.lab_gold.text = shorten(gold);
    // The names cross over: diamond_white goes to lab_diamond, and diamond to lab_biddiamond.
    this.lab_diamond.text = shorten(diamond_white);
    this.lab_biddiamond.text = shorten(diamond);
  }

  override onDispose() {
    super.onDispose();
    bus().off(CommonEnum.EventKey_MoneyUpdt, this, this.UpdtMoneyView);
  }
}
