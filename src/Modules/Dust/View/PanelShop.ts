import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ShopType } from '../../Common/enums';
import { makeSpringy } from '../../Common/lists/springy';
import { selectTab } from '../../Common/tabs/selectTab';
import { payments } from '../../Pay/PayManager';
import { PayModel } from '../../Pay/PayModel';
import { shops } from '../DustShopManager';
import { DustShopModel } from '../DustShopModel';
import { byOrder } from '../entries';
import { ShopItem } from './ShopItem';
import { hostTakesMoney, ShopPayItemRender } from './ShopPayItemRender';

/** What the assistant says on each tab. */
const greetings = [
  '每档首次充值，\n都有绑钻相送！',
  '欢迎光临！\n日常补给都在这里～',
  '都是镇店之宝，\n只收钻石哦！',
  '好设备，\n才配得上好主播！',
];
const noPaymentHere = '想要充值的话，\n请用手机客户端哦～';

/** The mall: diamonds for real money on its first tab, goods on the others. The index of a tab is the id of its shop. */
export class PanelShop extends ui.Dust.Panel_ShopUI {
  /** The tab of the next show. */
  static jumpPage = 0;

  declare itemList: ListOf<ShopItem>;
  declare shopList: ListOf<ShopPayItemRender>;

  curShopId = ShopType.t0;

  static showPage(page = 0) {
    PanelShop.jumpPage = page;
    const { view } = shops();
    if (view?.IsActive()) view.onShow();
    else views().openView(PanelShop);
  }

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, ShopItem);
    BaseItemRender.setListHandler(this.shopList, ShopPayItemRender);
    for (const list of [this.itemList, this.shopList]) makeSpringy(list);
    this.itemList.array = [];
    this.RefreshFirstPay();
    this.tabBar.selectHandler = index => this.OnSwitch(index);
    this.btn_return.on('click', this, this.closePanel);
    shops().view = this;
  }

  override onShow(page?: number) {
    const tab = page ?? PanelShop.jumpPage;
    PanelShop.jumpPage = 0;
    selectTab(this.tabBar, tab);
    getInstance(PayModel).PayShopInfo();
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    if (shops().view === this) shops().view = null;
  }

  closePanel() {
    this.close();
  }

  RefreshPackList() {
    const info = shops().GetShopInfo(this.curShopId);
    const entries = info?.list?.sort(byOrder) ?? [];
    this.itemList.array = entries;
    this.listtip.visible = !!info && !entries.length;
  }

  /** A pack reads differently once it has been bought. */
  RefreshFirstPay() {
    this.shopList.array = payments().GetPayGoods();
  }

  /** Blocks the screen while the host takes the payment. */
  ShowCover(show: boolean) {
    this.coverMask.visible = show;
  }

  private OnSwitch(index: number) {
    if (index >= ShopType.t0 && index <= ShopType.t3) this.curShopId = index;
    const recharges = this.curShopId === ShopType.t0;
    this.shopBox.visible = recharges;
    this.itemList.visible = !recharges;
    this.greeting.text = recharges && !hostTakesMoney() ? noPaymentHere : greetings[this.curShopId];
    // What is known of this tab, never what lay under the last one.
    this.RefreshPackList();
    this.itemList.scrollTo(0);
    if (!recharges) getInstance(DustShopModel).GetShopInfoTos(this.curShopId);
  }
}
