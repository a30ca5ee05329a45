/*
 * Lets the player choose one sign not yet bought and sends it to the model. `selected` holds the
 * choice until a lottery event arrives; `resetInit` then drops it and redraws hint, price and
 * marks from the manager.
 */
import { bus, getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { rowsOf } from '../../Config/rowsOf';
import { Tips } from '../../TipAlert/Tips';
import { LotteryEvent } from '../LotteryEvent';
import { lottery } from '../LotteryManager';
import { LotteryModel } from '../LotteryModel';
import { ClickGuard, checkOnSale, signSkin, signsOn } from './tickets';

/** The player picks a sign on the dial, and buys its ticket. */
export class PanelLotteryBuyView extends ui.Lottery.Panel_LotteryBuyUI {
  private readonly signs = signsOn(this.box_items);
  private readonly buyGuard = new ClickGuard();
  private selected: number | null = null;

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_buy.on('click', this, this.onBuyClick);
    for (const { id, image } of this.signs) image.on('click', this, this.onImgClick, [id]);
    for (const event of Object.values(LotteryEvent)) bus().on(event, this, this.resetInit);
    this.resetInit();
  }

  resetInit() {
    this.selected = null;
    this.refresh();
  }

  refresh() {
    const { secret, curBuy } = lottery();
    const hint = rowsOf('Lottery').find(({ id }) => id === secret);
    // The price depends on how many tickets the player has: with two bought, row 3 is the cost of
    // the next. Without a row the old text stays.
    const price = rowsOf('LotteryCost').find(({ id }) => id === curBuy.length + 1);
    if (hint) this.txt_tip.text = hint.tip;
    if (price) this.txt_cost.text = String(price.cost);
    // One ticket for each sign is the limit; once it is reached, the buying box gives way to the
    // notice.
    this.txt_max.visible = curBuy.length >= rowsOf('Lottery').length;
    this.box_buy.visible = !this.txt_max.visible;
    this.refreshImg();
  }

  refreshImg() {
    for (const { id, image, mark } of this.signs) {
      image.skin = signSkin(id, id === this.selected);
      mark.visible = lottery().curBuy.includes(id);
    }
  }

  onImgClick(id: number) {
    // A sign already bought can't be selected, and the earlier choice stays.
    if (lottery().curBuy.includes(id)) return;
    this.selected = id;
    this.refreshImg();
  }

  onBuyClick() {
    if (!checkOnSale() || !this.buyGuard.passes) return;
    if (this.selected === null) {
      Tips.ShowTip('请选中想要购买的生肖');
      return;
    }
    getInstance(LotteryModel).buyLotteryTos(this.selected);
    // Accepted only after a purchase went to the model, so a click without a selection doesn't
    // count for the guard.
    this.buyGuard.accept();
  }
}
