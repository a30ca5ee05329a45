import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { DustShopManager, shops } from '../../Dust/DustShopManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { ShopItemRender } from './ShopItemRender';

/** Where wish coins are spent. */
export class WishShopView extends ui.ConAndSoulMate.WishShopUI {
  /** One for each tab. */
  static readonly SHOP_TYPES = [ShopType.Wish2];

  declare shopList: ListOf<ShopItemRender>;
  private tab = 0;

  override onInit() {
    BaseItemRender.setListHandler(this.shopList, ShopItemRender);
    this.tabBar.selectHandler = tab => this.onChangeTab(tab);
    this.btnClose.on('click', this, this.close, [true]);
    bus().on(CommonEnum.EventKey_WishUpdt, this, this.updateView);
    bus().on(DustShopManager.EventShopInfoUpdate, this, this.onShopInfoUpdate);
    for (const shopType of WishShopView.SHOP_TYPES) getInstance(DustShopModel).GetShopInfoTos(shopType);
  }

  override onShow() {
    this.updateView();
  }

  private get shopType() {
    return WishShopView.SHOP_TYPES[this.tab];
  }

  private onShopInfoUpdate(shopType: number) {
    if (shopType === this.shopType) this.updateView();
  }

  private onChangeTab(newTab: number) {
    this.tab = newTab;
    this.updateView();
  }

  private updateView() {
    const { shopType } = this;
    const goods = shops().GetShopInfo(shopType)?.list ?? [];
    this.textWishNum.text = Global.role_attr.wish;
    this.shopList.array = goods.map(vo => ({ vo, shopType }));
  }
}
