/*
 * Holds the order records and the state that the order screens share, and is the one entry point
 * to the fight. `updateOrder` files a record by type and by id, and then announces it, so that
 * listeners find the new state. Fighting, limited-time orders and the employee roster are left to
 * helper objects that get this manager, and many members here only pass calls on to them. `Init`
 * must run before attacks are worked out or the fight is stepped, because it supplies `settings`
 * and `loop`.
 */
import { Dictionary, eventKey, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { OrderState, ProductOrderType } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { config } from '../Config/ConfigManager';
import { rowsById } from '../Config/rowsById';
import type { order } from '../Config/Tables';
import { CornerAlertType } from '../CornerAlert/CornerAlertType';
import { CornerAlert } from '../CornerAlert/View/CornerAlert';
import { growth } from '../GrowSys/GrowSysManager';
import { mainUi } from '../MainUI/MainUiManager';
import { Tips } from '../TipAlert/Tips';
import { Employees } from './Employees';
import { type EnumCardListUIState, isLimitOrder, LimitOrderId, LimitOrderState } from './enums';
import { EventCapacityUpdate, EventCardRoleChange } from './events';
import { FightLoop } from './FightLoop';
import { FightRecords } from './FightRecords';
import { LimitOrders } from './LimitOrders';
import { closeOrderList, showComplete, showOrderFailure } from './messages';
import { carIdOf, OrderCarController } from './OrderCarController';
import type { OrderCardAtkData } from './OrderCardAtkData';
import { OrderModel } from './OrderModel';
import { ProductOrder } from './ProductOrder';
import { offerRun, warnOfFailure } from './questions';
import type { m_pd_order_finish_toc, m_pd_order_get_toc, p_order } from './records';
import { awardsOf } from './rewards';
import { type OrderSettings, readSettings } from './settings';

/**
 * The player's orders, and the fight in which the employees wear one down. No message brings an order yet, so it
 * listens to nothing and runs no timer: who switches the fight on calls `FrameTimer` each frame.
 */
export class OrderManager extends BaseManager {
  static readonly BOSS_TIME_OUT_TIMES = 1;
  static readonly LimitOrderID = LimitOrderId.Exp;
  static readonly LimitOrderIDCoin = LimitOrderId.Coin;

  static readonly EventCardRoleAutoAtk = eventKey<[damage: number, attack: OrderCardAtkData]>(
    'OrderManager.EventCardRoleAutoAtk',
  );
  static readonly EventClickAttack = eventKey<[damage: number, isCritical: boolean, x: number, y: number]>(
    'OrderManager.EventClickAttack',
  );
  static readonly EventLimitOrderTimer = eventKey<[endTime: number]>('OrderManager.EventLimitOrderTimer');
  static readonly EventLimitOrderStateChange = eventKey('OrderManager.EventLimitOrderStateChange');
  static readonly EventLimitOrderAward = eventKey('OrderManager.EventLimitOrderAward');
  static readonly EventInspireChange = eventKey<[orderId: number]>('OrderManager.EventInspireChange');
  /**
   * The instance methods with the same names as this key and the next are not the events: they
   * write the choice to local storage.
   */
  static readonly EventAutoStageUpChange = eventKey('OrderManager.EventAutoStageUpChange');
  static readonly EventAutoInspireChange = eventKey('OrderManager.EventAutoInspireChange');

  /**
   * This and `loop` are unset until `Init`; GetCardFinalAtkByID, for one, fails before that.
   */
  settings: OrderSettings;
  loop: FightLoop;
  /**
   * The helpers receive a manager that is still being built: the dictionaries declared below don't
   * exist yet, so their constructors must not read them.
   */
  readonly records = new FightRecords(this);
  readonly limit = new LimitOrders(this);
  private readonly employees = new Employees(this);

  readonly orderCfgDic = rowsById('order');
  /**
   * The outer key is the order type, the inner one the order id.
   */
  readonly orderTypeDic = new Dictionary<Dictionary<ProductOrder>>();
  /**
   * Keyed by id alone, so ids must be unique across the types: a second order with the same id
   * would replace the first one's record.
   */
  readonly allOrders = new Dictionary<p_order>();
  /**
   * By the `type_id` string of carIdOf, so an order has at most one truck here.
   */
  readonly orderCarAniDic = new Dictionary<OrderCarController>();
  /** Execution power by card. No message brings it yet. */
  readonly cardExecPowers = new Dictionary<number>();

  autoInspire = false;
  autoStageUp = false;
  /** The company's execution power, and what is left of it beside the employees' attacks. */
  facCapacity = 0;
  compPower = 0;
  /**
   * The share that inspires add to damage in the current fight: 0.3 means 30% more.
   */
  curOrderInspireAdd = 0;
  /** The size that was last asked of the employee list. */
  orderCardUIState: EnumCardListUIState | null = null;
  /** Waits for the complete panel. */
  orderFinishToc: m_pd_order_finish_toc | null = null;
  private readonly newActivationCardIDs: number[] = [];

  /**
   * Colours count from 1: 1 gives the first name, while 0 or 6 gives undefined.
   */
  static getOrderTypeStr(color: number): string | undefined {
    return ['普通订单', '中等订单', '优等订单', '特等订单', '传奇订单'][color - 1];
  }

  /**
   * The state's number is the position in the list, so the texts must stay in the order of the
   * enum.
   */
  static getOrderStateStr(state: OrderState): string | undefined {
    return ['可生产', '生产中', '已完成', '已领取'][state];
  }

  Init() {
    this.settings = readSettings();
    this.loop = new FightLoop(this);
    this.GetLocalData();
  }

  override CleanData() {
    // A truck has a clock call pending for its next leg; dropped without onDispose, it would drive
    // on and report its arrival.
    for (const car of this.orderCarAniDic.values()) car.onDispose();
    this.orderCarAniDic.clear();
    this.orderTypeDic.clear();
    this.employees.clear();
    this.records.dropAnnounced();
    this.limit.exp = this.limit.coin = 0;
    // Only the flags in memory are cleared. The stored choices stay, and GetLocalData reads them
    // again at the next `Init`.
    this.autoInspire = this.autoStageUp = false;
  }

  // What goes by itself

  GetLocalData() {
    // Anything but '1' counts as off, a missing entry included.
    this.autoInspire = Global.GetNativeWithRoleID(CommonEnum.Local_Order_AutoInspire) === '1';
    this.autoStageUp = Global.GetNativeWithRoleID(CommonEnum.Local_Order_AutoStageUp) === '1';
  }

  EventAutoInspireChange() {
    Global.SaveNativeWithRoleID(CommonEnum.Local_Order_AutoInspire, this.autoInspire ? '1' : '0');
  }

  EventAutoStageUpChange() {
    Global.SaveNativeWithRoleID(CommonEnum.Local_Order_AutoStageUp, this.autoStageUp ? '1' : '0');
  }

  stopAutoStageUp() {
    // The flag falls before the event goes out, so that listeners read the new value.
    this.autoStageUp = false;
    tell(OrderManager.EventAutoStageUpChange);
  }

  // Orders

  getOrderDic(type: ProductOrderType): Dictionary<ProductOrder> | null {
    return this.orderTypeDic.get(type);
  }

  /** By rising id. The limited-time orders are held among the daily ones, and listed apart. */
  ordersOf(type: ProductOrderType): ProductOrder[] {
    const { TimeOrder, TodayOrder } = ProductOrderType;
    // Asking for TimeOrder reads the TodayOrder dictionary and keeps the limited-time ids; asking
    // for TodayOrder reads the same one and keeps the rest. Other types come back unfiltered.
    const heldAs = type === TimeOrder ? TodayOrder : type;
    const held = this.getOrderDic(heldAs)?.values() ?? [];
    return heldAs === TodayOrder ? held.filter(({ id }) => isLimitOrder(id) === (type === TimeOrder)) : held;
  }

  /**
   * Takes the type literally, without the detour that ordersOf makes for TimeOrder.
   */
  getOrder(type: ProductOrderType, orderId: number): ProductOrder | null {
    return this.getOrderDic(type)?.get(orderId) ?? null;
  }

  GetP_OrderById(orderId: number): p_order | null {
    return this.allOrders.get(orderId);
  }

  getOrderCfgByTypeId(typeId: number): order | null {
    return this.orderCfgDic.get(typeId);
  }

  /**
   * The first order in production across all types, or undefined when none is. Inside, `orders` is
   * a dictionary and hides the exported function of that name.
   */
  getCurProductOrder(): ProductOrder | undefined {
    const all = this.orderTypeDic.values().flatMap(orders => orders.values());
    return all.find(({ state }) => state === OrderState.Doing);
  }

  updateOrder(record: p_order) {
    const { type, id } = record;
    // Alters the record that was passed in, which is then kept in allOrders. Handing the same
    // object in twice would shift its start twice.
    record.start_time--;
    const held = this.getOrder(type, id);
    // A known order keeps its ProductOrder object and is updated in place, so references to it
    // stay valid. An order seen for the first time skips `change`, and with it the failure notice,
    // the purchase tip and the finish event.
    if (held) this.change(held, record);
    const order = held ?? new ProductOrder(record);
    this.orderTypeDic.set(type, (this.getOrderDic(type) ?? new Dictionary<ProductOrder>()).set(id, order));
    this.allOrders.set(id, record);
    if (isLimitOrder(id)) this.limit.update(order);
    tell(CommonEnum.EventKey_UpdateOrder, [type, id]);
  }

  private change(order: ProductOrder, record: p_order) {
    // Must come before order.updateOrder, which overwrites the old state: falling from Doing back
    // to Normal or lower is what counts as a failure.
    if (order.state === OrderState.Doing && record.state <= OrderState.Normal) showOrderFailure(order.cfg);
    // Remembered for the same reason: the purchase tip needs the count from before the update.
    const bought = order.buy_cnt;
    order.updateOrder(record);
    if (order.buy_cnt > bought) Tips.ShowTip('购买成功');
    if (order.state !== OrderState.Done) return;
    // A limited-time order carries its own awards; for others they are derived from the
    // configuration row.
    const awards = isLimitOrder(order.id) ? order.P_order_awards : awardsOf(order.cfg);
    tell(CommonEnum.EventKey_PdOrderFinish, [{ awards }]);
  }

  removeOrder(type: ProductOrderType, orderId: number) {
    this.getOrderDic(type)?.remove(orderId);
    this.allOrders.remove(orderId);
    tell(CommonEnum.EventKey_RemoveOrder, [type, orderId]);
  }

  buyOrder(type: ProductOrderType, orderId: number) {
    const order = this.getOrder(type, orderId);
    if (order) offerRun(order);
  }

  /**
   * Asks first when a breakthrough order recommends more power than the company has: 800 against
   * 1000 warns, 1000 against 1000 starts at once. An order without a configuration row counts as
   * recommending 0. The warning receives `start` as its callback.
   */
  startOrder(type: ProductOrderType, orderId: number, showProductView = true) {
    const start = () => this.startOrderImme(type, orderId, showProductView);
    const recommended = this.getOrder(type, orderId)?.cfg?.recommendExec ?? 0;
    if (type === ProductOrderType.LimitOrder && this.facCapacity < recommended) warnOfFailure(recommended, start);
    else start();
  }

  startOrderImme(type: ProductOrderType, orderId: number, showProductView = true) {
    const order = this.getOrder(type, orderId);
    if (!order) return;
    closeOrderList();
    // Only an order in the Normal state is requested; for any other the call just closes the list
    // and, if wanted, opens the product view.
    if (order.state === OrderState.Normal) getInstance(OrderModel).setOrderToFactoryTos(type, orderId, 1);
    if (showProductView) mainUi().OnClickIcon(icons.Icon_Product);
  }

  /**
   * Shows a waiting result once: it is cleared together with its corner alert, so a second call
   * does nothing.
   */
  ShowOrderCompleteWin() {
    if (!this.orderFinishToc) return;
    showComplete(this.orderFinishToc);
    this.orderFinishToc = null;
    CornerAlert.removeCornerAlert(CornerAlertType.OrderComplete);
  }

  /** A breakthrough order within the company's power, or a daily one with a run left. */
  isInviting({ type, cfg, left_cnt }: ProductOrder): boolean {
    if (type === ProductOrderType.LimitOrder) return !!cfg && cfg.recommendExec <= this.facCapacity;
    // Limited-time orders are held under TodayOrder, so they are judged here too.
    return type === ProductOrderType.TodayOrder && left_cnt > 0;
  }

  checkOrderRedPointByType(type: ProductOrderType) {
    return this.ordersOf(type).some(order => this.isInviting(order));
  }

  checkOrderRedPoint(): ProductOrderType[] {
    const { TimeOrder, LimitOrder, TodayOrder } = ProductOrderType;
    return [TimeOrder, LimitOrder, TodayOrder].filter(type => this.checkOrderRedPointByType(type));
  }

  comitOrder(record: p_order) {
    const car = new OrderCarController(record);
    // An earlier truck of the same order is stopped first; otherwise its clock would go on and its
    // arrival would remove the new one.
    this.orderCarAniDic.get(car.id)?.onDispose();
    this.orderCarAniDic.set(car.id, car);
    // Comes after the truck is filed: with no loading time and no road to drive, it finishes
    // within this very call, and finishOrderAni must find it to remove it.
    car.start();
  }

  finishOrderAni(order: ProductOrder) {
    this.orderCarAniDic.remove(carIdOf(order));
  }

  // Employees and the company

  /** Newest first. Copy before you sort. */
  get sortCardIds() {
    return this.employees.roster.sortCardIds;
  }

  get cardAtkDatas() {
    return this.employees.roster.cardAtkDatas;
  }

  AllCardDataUpdate() {
    this.EventGetNewCardCB(null);
  }

  /**
   * Null stands for a change that concerns no single card. The employees are outdated before the
   * event, so that listeners don't read them too early.
   */
  EventGetNewCardCB(cardID: number | null) {
    this.employees.outdate();
    tell(EventCardRoleChange, [cardID]);
  }

  CanAutoAtk() {
    return this.cardAtkDatas.length > 0;
  }

  GetCardExecPowerById(cardID: number): number {
    return this.cardExecPowers.get(cardID) ?? 0;
  }

  GetCardFinalAtkByID(cardID: number, isFloor = true) {
    // A power of 105 at a rate of 0.5 gives 52.5, floored to 52 unless `isFloor` is false. A card
    // without a known power gives 0.
    const attack = this.GetCardExecPowerById(cardID) * this.settings.cardRate;
    return isFloor ? Math.floor(attack) : attack;
  }

  /**
   * Renews one employee's damage but leaves compPower alone; UpdateCompPower works that out.
   */
  UpdateCardDataById(cardID: number) {
    this.employees.find(cardID)?.UpdateCardAtkVal();
  }

  SetCardAtkMoveTime(cardID: number, moveTime: number) {
    const attack = this.employees.find(cardID);
    if (attack) attack.atkMoveTime = moveTime;
  }

  AddNewActivationCardID(cardID: number) {
    this.newActivationCardIDs.push(cardID);
  }

  /** Each is handed out once. */
  GetNewActivationCardIDs() {
    // Taking them empties the list, so whoever calls first gets them all. Staff.lineUp does so to
    // welcome a lone newcomer.
    return this.newActivationCardIDs.splice(0);
  }

  UpdateCompPower() {
    // With a capacity of 1000 and attacks of 300 and 250, 450 is left. The result isn't clamped
    // and goes below zero when the attacks exceed the capacity.
    this.compPower = this.cardAtkDatas.reduce((power, { atkVal }) => power - atkVal, this.facCapacity);
  }

  EventKey_UpdateRoleAttrCB() {
    // The capacity must be fresh before compPower is derived from it, and both before the event.
    this.facCapacity = growth().fightPoint;
    this.UpdateCompPower();
    tell(EventCapacityUpdate);
  }

  // The fight

  get MonsterData() {
    return this.records.monster;
  }

  /**
   * Doesn't compare with the clock: it holds as long as the records keep an end time above 0. The
   * same goes for inOrderDieAnim.
   */
  get inOrderShowAnim() {
    return this.records.orderShowAnimEndTime > 0;
  }

  get inOrderDieAnim() {
    return this.records.orderDieAnimEndTime > 0;
  }

  getMonsterHpPercent() {
    return this.MonsterData ? this.MonsterData.Hp / this.MonsterData.MaxHp : 0;
  }

  /** A second. */
  get CoinEfficiency() {
    return this.perSecond('AwardCoin');
  }

  get ExpEfficiency() {
    return this.perSecond('AwardExp');
  }

  private perSecond(award: 'AwardCoin' | 'AwardExp') {
    const monster = this.MonsterData;
    // An award of 60, a capacity of 300 and 1000 hit points give 60 × 300 / 3 / 1000 = 6.
    return monster ? (monster[award] * this.facCapacity) / 3 / monster.MaxHp : 0;
  }

  /** The idle monster in the middle of the queue, or the one before or after it where there is one. */
  GetOrderQueueId(offset = 0) {
    const middle = this.records.orderQueueMidId;
    // Only the sign of the offset counts: from 7, an offset of -3 looks for 6. Without such a row
    // the middle id is returned.
    return config().GetConfigByIdAync('develop', middle + Math.sign(offset), 'id', false)?.id ?? middle;
  }

  PdOrderGetToc(toc: m_pd_order_get_toc, shwoComeView = true) {
    this.records.takeFight(toc, shwoComeView);
  }

  PdOrderFinishToc(toc: m_pd_order_finish_toc) {
    this.records.takeFinish(toc);
  }

  FrameTimer() {
    this.loop.step();
  }

  set SyncMonsterHpStartTime(time: number) {
    this.loop.syncMonsterHpStartTime = time;
  }

  MonsterBeAttack(val: number) {
    this.loop.MonsterBeAttack(val);
  }

  CardRoleAtkData(_cardID: number, val: number) {
    // Employees' hits pass this check first; MonsterBeAttack itself is called without it.
    if (this.loop.canEmployeesHit) this.MonsterBeAttack(val);
  }

  /** Ends a boss fight: its time is up, or the player has stopped it. */
  SendMonsterBossTimeout(isTimeOut: boolean, expireTime = 0) {
    this.loop.endBossFight(isTimeOut, expireTime);
  }

  CanChangeOrderSceneImg() {
    return true;
  }

  // Limited-time orders

  IsLimitOrderFight(orderID: number) {
    return isLimitOrder(orderID);
  }

  HasInLimitOrderFight() {
    return this.allOrders.values().some(({ id, state }) => isLimitOrder(id) && state === OrderState.Doing);
  }

  get limitOrderState() {
    return this.limit.state;
  }

  get LimitOrderEndTimer() {
    return this.limit.endTimer;
  }

  /**
   * Employees rest only during the countdown of a limited-time order, and the company's attack
   * follows the same rule.
   */
  get CanCardAtk() {
    return this.limit.state !== LimitOrderState.Countdown;
  }

  get CanCompAtk() {
    return this.CanCardAtk;
  }

  get Totle_limitOrderExp() {
    return this.limit.exp;
  }

  get Totle_limitOrderCoin() {
    return this.limit.coin;
  }

  AddLimitOrderGetExp(addExp: number) {
    this.limit.add('exp', addExp);
  }

  AddLimitOrderGetCoin(addCoin: number) {
    this.limit.add('coin', addCoin);
  }

  // Inspires

  get inspireMaxTimes() {
    return this.settings.inspireMaxTimes;
  }

  get CardFinalAtkRate() {
    // The factor for the damage of employees, automatic clicks and the company alike; the two
    // getters below return it unchanged.
    return 1 + this.curOrderInspireAdd;
  }

  get AutoClickFinalAtkRate() {
    return this.CardFinalAtkRate;
  }

  get CompFinalAtkRate() {
    return this.CardFinalAtkRate;
  }

  GetOrderInspireTimes(orderID: number) {
    return this.GetP_OrderById(orderID)?.inspire_cnt ?? 0;
  }

  CanOrderInspire(orderID: number) {
    // With a maximum of 5, an order inspired 4 times may go on and one inspired 5 times may not.
    // An unknown order counts as 0 times.
    return this.GetOrderInspireTimes(orderID) < this.inspireMaxTimes;
  }

  SetOrderInspireTimes(orderID: number, times: number) {
    const record = this.GetP_OrderById(orderID);
    if (!record) return;
    record.inspire_cnt = times;
    // The bonus belongs to the order being fought, so a change to any other order must leave it
    // alone.
    if (this.MonsterData?.pdOrder.id === orderID) this.updateInspireAdd(orderID);
    tell(OrderManager.EventInspireChange, [orderID]);
  }

  updateInspireAdd(foughtOrderID: number) {
    // Set anew from the total count, not added up, so repeated calls are harmless: 3 inspires at
    // 0.1 give 0.3.
    this.curOrderInspireAdd = this.settings.inspireAddDamageRate * this.GetOrderInspireTimes(foughtOrderID);
  }

  CheckAndAutoInspire() {
    this.limit.autoInspire();
  }
}

/**
 * Call it inside functions, not while a module loads: OrderCarController and this module import
 * each other, so the class may not exist yet at that point.
 */
export const orders = () => getInstance(OrderManager);
