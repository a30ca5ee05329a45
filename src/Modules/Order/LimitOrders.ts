/*
 * Tracks the limited-time order through three states: none, countdown, fighting. `update` sets the
 * state from an order's record, `checkCountdown` moves it on once the frame clock passes the end,
 * and `add` raises the running totals until the next `update` that calls `begin` replaces them.
 * Events go out after the fields are set, so a listener can read the new values. `autoInspire`
 * does not depend on this state: it works from the record of the fought order and the flag on the
 * order manager.
 */
import { getInstance, tell } from '../../Common';
import { EnumExpAddItemID, GoodsType, OrderState } from '../Common/enums';
import { Global } from '../Common/Global';
import { links } from '../Common/links/NavigateManager';
import { growth } from '../GrowSys/GrowSysManager';
import { bag } from '../Package/PackageManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { isLimitOrder, LimitOrderId, LimitOrderState } from './enums';
import { OrderManager } from './OrderManager';
import { OrderModel } from './OrderModel';
import type { ProductOrder } from './ProductOrder';

const bindDiamondShop = 50;

/** The two limited-time orders: their opening countdown, what they have paid, and inspiring by itself. */
export class LimitOrders {
  state = LimitOrderState.None;
  /** The end of the countdown on the frame clock. */
  endTimer = 0;
  exp = 0;
  coin = 0;

  constructor(private readonly orders: OrderManager) {}

  update(order: ProductOrder) {
    if (order.state !== OrderState.Doing) {
      // An order that is not being worked on clears the state only if no limited order is in the
      // fight. Otherwise the running state and totals stay.
      if (!this.orders.HasInLimitOrderFight()) this.begin(LimitOrderState.None);
      return;
    }
    const countdown = this.orders.settings.limitOrderStartTimeOut;
    // `prod_stime` is in seconds, the setting in ms. With a start 2 s ago and a setting of 5000,
    // 2000 < 5000 still counts down, and the end passed on below lies 3000 ms ahead.
    if (Global.GetServerTimeMs() - order.prod_stime * 1000 < countdown) {
      this.begin(LimitOrderState.Countdown);
      this.orders.records.hasShowLimitOrderCome = false;
      return this.StartLimitOrderTimer(Global.ServerTimeToFrameTime(order.prod_stime) + countdown, order.id);
    }
    // Sums the awards of one type, 0 if there are none. The sums replace what `add` has gathered,
    // so nothing counts twice.
    const won = (goods: GoodsType) =>
      order.P_order_awards.reduce((sum, { type, count }) => (type === goods ? sum + count : sum), 0);
    this.begin(LimitOrderState.Fighting, won(GoodsType.Exp), won(GoodsType.Gold));
    tell(OrderManager.EventLimitOrderStateChange);
  }

  checkCountdown(now: number) {
    if (this.state === LimitOrderState.Countdown && this.endTimer < now) this.EndLimitOrderTimer();
  }

  add(total: 'exp' | 'coin', amount: number) {
    this[total] += amount;
    tell(OrderManager.EventLimitOrderAward);
  }

  /** All inspires that are left, or none. */
  autoInspire() {
    const { orders } = this;
    const id = orders.MonsterData?.pdOrder.id ?? 0;
    const record = orders.autoInspire && isLimitOrder(id) && orders.GetP_OrderById(id);
    const left = record ? orders.inspireMaxTimes - record.inspire_cnt : 0;
    if (left <= 0) return;
    const { type, price } = orders.settings.inspireCost;
    // All or nothing: with 3 inspires left at a price of 10, less than 30 sends none and switches
    // the automatic off.
    if (Global.IsMoneyEnough(type, price * left)) {
      for (let i = 0; i < left && orders.CanOrderInspire(id); i++) getInstance(OrderModel).m_order_inspire_tos(id);
      return;
    }
    orders.autoInspire = false;
    tell(OrderManager.EventAutoInspireChange);
    Tips.ShowTip('【绑钻不足】');
  }

  private begin(state: LimitOrderState, exp = 0, coin = 0) {
    this.state = state;
    this.exp = exp;
    this.coin = coin;
  }

  private StartLimitOrderTimer(endTime: number, order_id: number) {
    this.endTimer = endTime;
    if (order_id === LimitOrderId.Exp) offerPotion();
    upperPanel().Unflex(true);
    tell(OrderManager.EventLimitOrderTimer, [endTime]);
  }

  private EndLimitOrderTimer() {
    // Set directly, because `begin` would put `exp` and `coin` back to 0.
    this.state = LimitOrderState.Fighting;
    this.endTimer = 0;
    tell(OrderManager.EventLimitOrderStateChange);
  }
}

/** Before the order that pays experience: a stronger potion from the bag, or the shop for who has none at all. */
function offerPotion() {
  const [stronger] = bag().GetPackGoodsByTypeId(growth().MoreExpAddItemInBag());
  if (stronger) Alert.ShowAlert('背包中有更强的经验药, 是否使用?', () => bag().UsePgood(stronger), '是', null, '否');
  if (growth().GetCurCommonExp()[0] > 0) return;
  // One potion of any kind in this range is enough to skip the shop.
  for (let id = EnumExpAddItemID.Max; id >= EnumExpAddItemID.Min; id--) {
    if (bag().GetPackGoodsByTypeId(id).length) return;
  }
  const goShopping = () => links().OnLink(bindDiamondShop);
  Alert.ShowAlert('是否前往绑钻商场购买更强力的经验药水 ?', goShopping, '前往商城', null, '取消前往');
}
