import { getInstance } from '../../../../Common';
import type { Box } from '../../../../engine';
import { stopCountDown } from '../../../Common/time/countDown';
import { MarketModel } from '../../MarketModel';
import { type ListedItem, showGoodsName, showTimeLeft, unitPriceText } from '../listings';
import { StallDialog } from './StallDialog';

/** One of the player's listings, to take down or to give another day. */
export class UnsaleTipView {
  private dialog: StallDialog;
  private _bvo: ListedItem;

  InitView(viewBox: Box) {
    this.dialog = new StallDialog(viewBox, 'unsaleItem');
    this.dialog.onTaps({
      btnReturn: () => this.onReturn(),
      btnUnsale: () => this.onUnsale(),
      btnResale: () => this.onResale(),
    });
  }

  OnShow(bvo: ListedItem) {
    this._bvo = bvo;
    const { amount, price } = bvo.p_ex;
    this.dialog.open(bvo, amount);
    showGoodsName(this.dialog.node('labGoodName'), bvo);
    this.dialog.node('labTotalPrice').text = price;
    this.dialog.node('labUnitPrice').text = unitPriceText(price, amount);
    showTimeLeft(this.dialog.node('labTime'), bvo.p_ex);
  }

  onReturn() {
    stopCountDown(this.dialog.node('labTime'));
    this.dialog.close();
  }

  private onUnsale() {
    if (getInstance(MarketModel).UnSaleGoodsTos(this._bvo.p_ex.id)) this.onReturn();
  }

  private onResale() {
    if (getInstance(MarketModel).ExResaleTos(this._bvo.p_ex.id)) this.onReturn();
  }
}
