import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { needsTopUp } from '../../Common/money/needsTopUp';
import type { p_shop_goods } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { shops } from '../DustShopManager';
import { DustShopModel } from '../DustShopModel';
import { isWishShop } from '../entries';
import { purchaseCount } from '../purchaseCount';

/** Asks how often an entry shall be bought. It stays until the server has agreed. */
export class ShopBuyView extends ui.Dust.ShopBuyUI {
  /** What the next dialog is about. */
  static vo: p_shop_goods;
  static shopType = ShopType.t1;

  readonly entry = ShopBuyView.vo;
  readonly shopId = ShopBuyView.shopType;
  private readonly item = this.box1.addChild(new CommonItem());

  static open(entry: p_shop_goods, shopType: number) {
    ShopBuyView.vo = entry;
    ShopBuyView.shopType = shopType;
    views().popView(ShopBuyView);
  }

  override onInit() {
    this.b1.on('click', this, this.confirm);
    this.b2.on('click', this, this.close, [true]);
    this.b11.on('click', this, this.step, [-1]);
    this.b12.on('click', this, this.step, [-10]);
    this.b21.on('click', this, this.step, [1]);
    this.b22.on('click', this, this.step, [10]);
    this.t1.on('input', this, this.onInput);
    this.t1.on('focus', this, this.emptyField);
    bus().on(CommonEnum.EventKey_AllMoneyUpdt, this, this.showSum);
    shops().buyView = this;
  }

  override onShow() {
    const { type_id, amount, price_type } = this.entry;
    this.item.setDataByTypeId(type_id, amount, true);
    this.logo.skin = CommonEnum.getSkinByPriceType(price_type);
    this.t1.text = 1;
    this.showSum();
  }

  override onDispose() {
    if (shops().buyView === this) shops().buyView = null;
  }

  /** 0 while the field is empty. */
  private get count() {
    return Number.parseInt(this.t1.text, 10) || 0;
  }

  private emptyField() {
    this.t1.text = '';
    this.showSum();
  }

  private onInput() {
    if (this.t1.text) this.step(0);
    else this.showSum();
  }

  private step(by: number) {
    const { count, reasons } = purchaseCount(this.entry, this.count + by);
    for (const reason of reasons) Tips.ShowTip(reason);
    this.t1.text = count;
    this.showSum();
  }

  private showSum() {
    this.price.text = this.sum;
    this.topUpNote.visible = needsTopUp(this.entry.price_type, this.sum);
    this.b1.gray = this.count < 1 || !this.isPayable;
  }

  private get sum() {
    return this.entry.price * this.count;
  }

  private get isPayable() {
    const { price_type } = this.entry;
    if (isWishShop(this.shopId)) return this.sum <= Global.role_attr.wish;
    return this.sum <= Global.MoneyByType(price_type) || needsTopUp(price_type, this.sum);
  }

  private confirm() {
    const { count, entry, shopId } = this;
    if (count < 1) Tips.ShowTip('最低需购买1个');
    else if (isWishShop(shopId) && !this.isPayable) Tips.ShowTip('心愿币不足');
    else getInstance(DustShopModel).ShopBuyTos(shopId, entry.id, count);
  }
}
