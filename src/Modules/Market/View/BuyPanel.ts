import { getInstance } from '../../../Common';
import { fadeIn } from '../../../Core/View/motion';
import { set } from '../../../engine';
import { Global } from '../../Common/Global';
import type { p_ex } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { Alert } from '../../TipAlert/Alert';
import { market } from '../MarketManager';
import { MarketModel } from '../MarketModel';
import { endOf } from '../terms';
import { itemOf, showItem, showScore } from './listings';
import type { PanelMarketView } from './PanelMarketView';
import { askPassword } from './PasswordView';

const picked = () => market().SelectGoods;
const canPay = (listing: p_ex) => Global.role_attr.diamond_white >= listing.price;
/** A question may outlast the choice that it was about. */
const isPicked = (listing: p_ex) => picked()?.id === listing.id;

/** The counter below the list: it shows the picked listing, and buys it. */
export class BuyPanel {
  private readonly buyGoodsItem = set(new CommonItem(true, 0.75), { x: 35, y: 15, showSexBan: true });

  constructor(private readonly view: PanelMarketView) {
    view.buyView.addChild(this.buyGoodsItem);
    view.btnBuy.on('click', this, this.OnBtnBuy);
  }

  refresh() {
    const { view } = this;
    const listing = picked();
    const goods = listing && itemOf(listing);
    view.buyView.visible = !!goods;
    view.buyHint.visible = !goods;
    if (!goods) return;
    fadeIn(view.buyView);
    showItem(this.buyGoodsItem, goods, listing.amount);
    showScore(view.labScore, view.upArrow, goods);
    view.buyGoodsName.text = goods.name;
    view.labCost.text = listing.price;
    view.mySellImg.visible = listing.role_id === Global.role_id;
    view.btnBuy.visible = !view.mySellImg.visible && endOf(listing) > Global.GetServerTime();
    this.showPayable();
  }

  showPayable() {
    const listing = picked();
    this.view.btnBuy.gray = !!listing && !canPay(listing);
  }

  private OnBtnBuy() {
    const listing = picked();
    if (!listing) return;
    if (!canPay(listing)) Alert.ShowAlert(`${Global.Money_3}不足无法购买`);
    else Alert.ShowAlert(`是否确认花费${listing.price}${Global.Money_3}购买`, () => this.onOk(listing));
  }

  private onOk(listing: p_ex) {
    if (!isPicked(listing)) return;
    if (listing.pass) askPassword(password => this.onPswSetUp(listing, password));
    else if (getInstance(MarketModel).BuyGoodsTos(listing.id, '')) this.view.pick(null);
  }

  /** The listing stays picked, for another try. */
  private onPswSetUp(listing: p_ex, password: string) {
    if (isPicked(listing)) getInstance(MarketModel).BuyGoodsTos(listing.id, password);
  }
}
