import { Dictionary, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { activities } from '../Activity/ActivityManager';
import { EnumSoundType, ShopType } from '../Common/enums';
import { featureEvents } from '../Common/featureEvents';
import { Global } from '../Common/Global';
import { ConAndSoulManager } from '../ConAndSoulMate/ConAndSoulManager';
import { commonNumber } from '../Config/commonValue';
import { rowsById } from '../Config/rowsById';
import type { shop } from '../Config/Tables';
import { HuntTreasureManager, hunts } from '../HuntTreasure/HuntTreasureManager';
import type { m_shop_buy_toc, m_shop_get_toc, p_shop_goods } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { sounds } from '../Sound/SoundManager';
import { Tips } from '../TipAlert/Tips';
import { DustShopModel } from './DustShopModel';
import { isWishShop, limits } from './entries';
import type { DustShopView } from './View/DustShopView';
import { PanelSecretShop } from './View/PanelSecretShop';
import type { PanelShop } from './View/PanelShop';
import type { ShopBuyView } from './View/ShopBuyView';

/** What every shop of the game has on sale. Screens show these very entries, and purchases change them in place. */
export class DustShopManager extends BaseManager {
  static readonly EventShopInfoUpdate = featureEvents.EventShopInfoUpdate;

  readonly shopInfo = new Dictionary<m_shop_get_toc>();
  readonly cfgDic = rowsById('shop');

  /** Seconds in which the dust shop earns a free refresh. */
  readonly freshDeltaTime = commonNumber(8);
  /** How many of them it saves up. */
  readonly freshFreeTimes = commonNumber(9);
  /** In bound diamonds. */
  readonly dustShopRefreshCost = commonNumber(10);
  shopDustInfo: m_shop_get_toc | null = null;
  /** The server time from which the free refreshes are counted. */
  firstFreshTime = 0;

  /** The screens enter themselves here for as long as they exist. This one is the mall. */
  view: PanelShop | null = null;
  dustShopView: DustShopView | null = null;
  secretView: PanelSecretShop | null = null;
  buyView: ShopBuyView | null = null;

  set DustShopView(view: DustShopView | null) {
    this.dustShopView = view;
  }

  /** Something is left of one of its limits, or it has none. */
  static canBuy(entry: p_shop_goods): boolean {
    return limits.some(limit => entry[limit] > 0) || limits.every(limit => entry[limit] < 0);
  }

  GetShopInfo(shop_id: number = ShopType.DustShop): m_shop_get_toc | null {
    return this.shopInfo.get(shop_id);
  }

  /** `goods_Id` is the id of the entry. */
  GetShopGoodsByTypeAndId(shop_id: number, goods_Id: number): p_shop_goods | null {
    return this.GetShopInfo(shop_id)?.list?.find(({ id }) => id === goods_Id) ?? null;
  }

  getCfg(id: number): shop | null {
    return this.cfgDic.get(id);
  }

  checksecretInfo() {
    getInstance(DustShopModel).m_shop_secret_tos();
  }

  /** Whether the mystery shop has a button of its own, beside its icon. */
  secretShopOpen() {
    return false;
  }

  // What the server says

  setShopInfo(info: m_shop_get_toc) {
    const { shop_id } = info;
    this.shopInfo.set(shop_id, info);
    if (shop_id === ShopType.Integration) hunts().m_shop_get_toc(info);
    else if (this.view?.visible) this.view.RefreshPackList();
    if (shop_id === ShopType.DustShop) this.SetDustShopInfo(info);
    PanelSecretShop.tryUpdate();
    tell(DustShopManager.EventShopInfoUpdate, [shop_id]);
  }

  SetDustShopInfo(info: m_shop_get_toc) {
    this.shopDustInfo = info;
    this.firstFreshTime = info.refresh_time;
    this.openDustShop?.UpdateItemShow(info);
    this.openDustShop?.UpdateDust();
  }

  ShopBuyOk({ shop_id, id, num, awards }: m_shop_buy_toc) {
    Tips.ShowTip('购买成功');
    sounds().PlaySound(EnumSoundType.ReceiveButton);
    for (const entry of this.GetShopInfo(shop_id)?.list ?? []) {
      if (entry.id === id) for (const limit of limits) entry[limit] -= num;
    }
    this.redraw(shop_id);
    if (shop_id !== ShopType.sevenShop) return;
    const goals = activities().sevenDayView;
    if (!goals) return;
    goals.UpdtData();
    player().ShowAwardsTip(awards);
  }

  private redraw(shopId: number) {
    if (shopId === ShopType.DustShop) this.dustShopView?.UpdateShopItemList(this.shopDustInfo);
    else if (shopId === ShopType.Integration) tell(HuntTreasureManager.EventIntegShopUpdate);
    else this.view?.RefreshPackList();
    if (isWishShop(shopId)) tell(ConAndSoulManager.EventSMBuyPresent);
    // Not sorted anew: another entry would slip under the finger.
    if (shopId === ShopType.secretShop) this.secretView?.itemList.refresh();
  }

  // The free refreshes of the dust shop

  GetLeftUpdateTimes(): number {
    return Math.min(this.freshFreeTimes, Math.floor(this.savedSeconds / this.freshDeltaTime));
  }

  /** One second more, so that the refresh is there when a countdown of this length ends. */
  NextFreeUpdateLeftTime(): number {
    return this.freshDeltaTime - (this.savedSeconds % this.freshDeltaTime) + 1;
  }

  ChangeFreeUpdateTimes() {
    this.openDustShop?.ShowFreshState();
  }

  private get savedSeconds() {
    return Global.GetServerTime() - this.firstFreshTime;
  }

  private get openDustShop() {
    return this.dustShopView?.IsActive() ? this.dustShopView : null;
  }

  override CleanData() {
    this.shopInfo.clear();
    this.shopDustInfo = null;
    this.firstFreshTime = 0;
  }
}

export const shops = () => getInstance(DustShopManager);
