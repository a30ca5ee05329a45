import { bus, getInstance } from '../../../Common';
import { LayerManager } from '../../../Core/Layer/LayerManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType, ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { FunUtil } from '../../Common/money/FunUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { m_shop_get_toc } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { shops } from '../DustShopManager';
import { DustShopModel } from '../DustShopModel';
import { DustShopItem } from './DustShopItem';

/** The most free refreshes that the screen can tell. */
const mostShown = 9;

/** Goods for dust: a screen of its own, or a page of the recycling screen. */
export class DustShopView extends ui.Dust.Panel_DustUI {
  declare itemList: ListOf<DustShopItem>;

  /** The price of a refresh that isn't free. */
  private readonly bindDiamondNum = shops().dustShopRefreshCost;

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, DustShopItem);
    this.btnRefresh.on('click', this, this.onRefresh);
    this.btnReturn.on('click', this, this.close, [true]);
    bus().on(CommonEnum.EventKey_DustUpdt, this, this.UpdateDust);
  }

  override onShow() {
    // Screen and page can both exist; the news go to the one that showed last.
    shops().DustShopView = this;
    this.showHead();
    this.UpdateDust();
    getInstance(DustShopModel).GetShopInfoTos(ShopType.DustShop);
    this.living.play(0, true);
  }

  override onHide() {
    this.timer.stop(this, this.countDown);
    this.living.stop();
  }

  override onDispose() {
    if (shops().dustShopView === this) shops().DustShopView = null;
  }

  UpdateItemShow(info: m_shop_get_toc) {
    this.UpdateShopItemList(info);
    this.ShowFreshState();
  }

  UpdateShopItemList(info: m_shop_get_toc | null) {
    this.itemList.array = info?.list ?? [];
  }

  UpdateDust() {
    this.textDust.text = Global.role_attr.score;
  }

  ShowFreshState() {
    const free = shops().GetLeftUpdateTimes();
    const isFree = free > 0;
    this.btnRefresh.label = isFree ? '免费刷新' : '刷新';
    this.leftTimesGo.visible = isFree;
    this.updateGold.visible = this.freshTimeGo.visible = !isFree;
    this.timer.stop(this, this.countDown);
    if (isFree) {
      if (free <= mostShown) this.textLeftTimes.text = free;
      return;
    }
    this.textFreshGold.text = this.bindDiamondNum;
    this.showTime(shops().NextFreeUpdateLeftTime());
    this.timer.every(1000, this, this.countDown);
  }

  /** As a page it leaves the title, the way back and the HUD to the screen that holds it. */
  private showHead() {
    const standsAlone = this.parent === LayerManager.UIView;
    this.btnReturn.visible = this.title.visible = standsAlone;
    if (!standsAlone) return;
    const hud = upperPanel();
    hud.ShowBottomSystemBtnUI(false);
    hud.ShowUpMonneyUI(true, TopBarType.showBack);
  }

  /** By the clock, which also runs while the game is in the background. */
  private countDown() {
    if (shops().GetLeftUpdateTimes() <= 0) return this.showTime(shops().NextFreeUpdateLeftTime());
    this.timer.stop(this, this.countDown);
    shops().ChangeFreeUpdateTimes();
  }

  private showTime(seconds: number) {
    this.textRefreshTime.text = TimeUtil.toTime(seconds);
  }

  private onRefresh() {
    // Until the server has told, nobody knows what it would cost.
    if (!this.leftTimesGo.visible && !this.updateGold.visible) return;
    const price = this.bindDiamondNum;
    const refresh = () => getInstance(DustShopModel).ShopRefreshTos(ShopType.DustShop);
    if (shops().GetLeftUpdateTimes() > 0 || price <= 1) refresh();
    else if (Global.IsMoneyEnough(GoodsType.BidDiamond, price)) {
      Alert.ShowAlert(`是否花费${price}${Global.Money_2}刷新？`, refresh);
    } else FunUtil.UseBindDiamond(price, refresh);
  }
}
