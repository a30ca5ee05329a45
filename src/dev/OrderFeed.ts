/** Plays the server for the order scene, which has no messages. Previews and tests share it. */
import { random } from '../../art/drawing';
import { bus, getInstance } from '../Common';
import { clock, type Sprite, set } from '../engine';
import { BaseManager } from '../Manager/BaseManager';
import { CardManager, cards } from '../Modules/Card/CardManager';
import { CommonEnum } from '../Modules/Common/CommonEnum';
import { GoodsType, OrderState, ProductOrderType } from '../Modules/Common/enums';
import { Global } from '../Modules/Common/Global';
import { rowsById } from '../Modules/Config/rowsById';
import { growth } from '../Modules/GrowSys/GrowSysManager';
import { bossIdBase, isLimitOrder } from '../Modules/Order/enums';
import { EventCardRoleChange, EventStartStageUp } from '../Modules/Order/events';
import { orders } from '../Modules/Order/OrderManager';
import { OrderModel } from '../Modules/Order/OrderModel';
import type { OrderAward, p_order, p_pd_order } from '../Modules/Order/records';
import { awardsOf } from '../Modules/Order/rewards';
import { forgetFight } from './orderForgetFight';

const { TaskOrder, TodayOrder, LimitOrder } = ProductOrderType;

/** What the role holds, with the runs that are left. */
const held: [type: ProductOrderType, id: number, left: number][] = [
  [TaskOrder, 101, 1],
  [TodayOrder, 2001, 2],
  [TodayOrder, 2002, 0],
  [TodayOrder, 2007, 1],
  [TodayOrder, 2008, 1],
  [LimitOrder, 3001, 1],
  [LimitOrder, 3002, 1],
  [LimitOrder, 3003, 1],
];

/** Hit points, as multiples of the company's power. The employees deal that power in about two and a half seconds. */
const toughness = { idle: 1.6, order: 4, beaten: 4, timesOut: 40 };
/** Milliseconds until an answer. */
const lag = 100;
/** Seconds for which a limited-time order is fought after its countdown. */
const limitTime = 60;

export const orderRecord = (type: ProductOrderType, id: number, more: Partial<p_order> = {}): p_order => ({
  id,
  type_id: id,
  type,
  state: OrderState.Normal,
  start_time: 0,
  prod_stime: 0,
  prod_etime: 0,
  buy_cnt: 0,
  refresh_cnt: 1,
  inspire_cnt: 0,
  awards: [],
  need_list: [],
  ...more,
});

/** Without more, the idle monster of the third stage. */
export const fightRecord = (more: Partial<p_pd_order> = {}) => ({
  data: { type: 0, id: 0, idle_id: 3, type_id: 3, hp: 12_000, hp_max: 12_000, nth: 1, expire: 0, ...more },
});

/** Gives the role its orders and its employees their power, and answers its requests from now on. */
export const feedOrders = () => new OrderFeed().switchOn();

class OrderFeed extends BaseManager {
  /** The stage, and the number of the next fight with its idle monster. From the 21st on, its boss may be called. */
  stage = 3;
  nth = 18;
  /** How the boss of the next stage-up fares. */
  bossFate: 'beaten' | 'timesOut' = 'beaten';
  private chance = random('orders');
  private powerOfLevel = 0;
  private owner: Sprite | null = null;

  switchOn() {
    forgetFight();
    const levels = this.cards.reduce((sum, { level }) => sum + level, 0);
    this.powerOfLevel = (0.6 * this.power) / Math.max(1, levels);
    bus().on(EventCardRoleChange, this, this.weigh);
    this.employ(null);
    orders().EventKey_UpdateRoleAttrCB();
    for (const [type, id, refresh_cnt] of held) orders().updateOrder(orderRecord(type, id, { refresh_cnt }));
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, this.onPower);
    bus().on(CardManager.EventGetNewCard, this, this.employ);
    bus().on(CardManager.EventCardUpdate, this, this.weigh);
    bus().on(EventStartStageUp, this, this.stageUp);
    set(getInstance(OrderModel), this.answers);
    return this;
  }

  /** Runs the fight until its screen ends, if one is given. Idle monsters come and fall. */
  play(owner: Sprite | null = null) {
    this.owner = owner;
    clock.everyFrames(1, this, this.tick);
    orders().FrameTimer();
    this.sendIdle();
    return this;
  }

  /** The boss of the stage takes the place of its monster. */
  boss(fate = this.bossFate) {
    const type_id = this.stage + bossIdBase;
    const expire = Global.GetServerTime() + rowsById('develop').get(type_id)!.time_limit;
    this.send({ type_id, expire }, toughness[fate]);
  }

  /** Begins one of the held orders: 101 main line, 2001 daily, 2007 and 2008 limited-time, 3001 breakthrough. */
  start(id: number) {
    const prod_stime = Global.GetServerTime();
    const prod_etime =
      prod_stime + limitTime + (isLimitOrder(id) ? orders().settings.limitOrderStartTimeOut / 1000 : 0);
    const { type } = this.change(id, ({ refresh_cnt }) => ({
      state: OrderState.Doing,
      prod_stime,
      prod_etime,
      inspire_cnt: 0,
      awards: [],
      refresh_cnt: Math.max(0, refresh_cnt - 1),
    }));
    const isTooHard = type === LimitOrder && orders().getOrderCfgByTypeId(id)!.recommendExec > this.power;
    this.send(
      { type, id, type_id: id, nth: 1 },
      toughness[isTooHard ? 'timesOut' : isLimitOrder(id) ? 'idle' : 'order'],
    );
  }

  stop() {
    clock.stopAll(this);
    this.owner = null;
  }

  override CleanData() {
    this.stop();
    bus().offCallers(new Set([this]));
    for (const request of Object.keys(this.answers)) Reflect.deleteProperty(getInstance(OrderModel), request);
  }

  private readonly answers: Partial<OrderModel> = {
    PdOrderSyncTos: (_, hp) => hp > 0 || orders().inOrderDieAnim || clock.after(lag, this, this.fall),
    setOrderToFactoryTos: (_, id) => this.soon(() => this.start(id)),
    m_order_inspire_tos: id =>
      this.soon(() => orders().SetOrderInspireTimes(id, orders().GetOrderInspireTimes(id) + 1)),
    buyOrderCntTos: id =>
      this.soon(() => this.change(id, was => ({ buy_cnt: was.buy_cnt + 1, refresh_cnt: was.refresh_cnt + 1 }))),
  };

  private get cards() {
    return cards().GetCardList();
  }

  private get power() {
    return Math.max(100, growth().fightPoint);
  }

  private soon(answer: () => void) {
    clock.another(lag, this, answer);
  }

  private onPower() {
    orders().EventKey_UpdateRoleAttrCB();
  }

  private weigh() {
    for (const { id, level } of this.cards) orders().cardExecPowers.set(id, Math.round(level * this.powerOfLevel));
  }

  private employ(newCard: number | null) {
    orders().EventGetNewCardCB(newCard);
  }

  private stageUp() {
    this.soon(() => this.boss());
  }

  private change(id: number, fields: (was: p_order) => Partial<p_order>) {
    const was = orders().GetP_OrderById(id)!;
    const record = { ...was, ...fields(was) };
    orders().updateOrder(record);
    return record;
  }

  private send(fight: Partial<p_pd_order>, tough: number) {
    const hp = Math.round(this.power * tough * (0.9 + 0.2 * this.chance()));
    orders().PdOrderGetToc(fightRecord({ idle_id: this.stage, nth: this.nth, hp, hp_max: hp, ...fight }));
  }

  private sendIdle() {
    this.send({ type_id: this.stage }, toughness.idle);
  }

  /** When its time is up, a boss leaves, an order fails, and a limited-time order is done. */
  private tick() {
    if (this.owner?.destroyed) return this.stop();
    orders().FrameTimer();
    const monster = orders().MonsterData;
    if (!monster || orders().records.isAnimating) return;
    if (monster.IsMonsterBoss && monster.CheckBossTimeOut()) return this.sendIdle();
    const record = orders().GetP_OrderById(monster.pdOrder.id);
    if (record?.state !== OrderState.Doing || record.prod_etime > Global.GetServerTime()) return;
    if (isLimitOrder(record.id)) return this.complete(record.id, record.awards ?? []);
    this.change(record.id, () => ({ state: OrderState.Normal }));
    this.sendIdle();
  }

  private fall() {
    const monster = orders().MonsterData!;
    const { id, type_id, nth } = monster.pdOrder;
    if (monster.Hp > 0) return;
    if (!monster.IsMonster && !isLimitOrder(id)) return this.complete(id, awardsOf(orders().getOrderCfgByTypeId(id)));
    const awards = [award(GoodsType.Gold, monster.AwardCoin), award(GoodsType.Exp, monster.AwardExp)];
    if (isLimitOrder(id)) {
      orders().PdOrderFinishToc({ awards });
      this.change(id, was => ({ awards: awards.map(won => award(won.id, won.count + countOf(won.id, was.awards))) }));
      return this.send({ type: TodayOrder, id, type_id, nth: nth + 1 }, toughness.idle);
    }
    orders().PdOrderFinishToc({ type_id, awards });
    this.nth = monster.IsMonsterBoss ? 1 : nth + 1;
    if (monster.IsMonsterBoss) this.stage++;
    this.sendIdle();
  }

  /** A daily order can be run again; the others are gone. */
  private complete(id: number, awards: OrderAward[]) {
    const { type } = this.change(id, () => ({ state: OrderState.Done }));
    if (type === TodayOrder) this.change(id, () => ({ state: OrderState.Normal }));
    else orders().removeOrder(type, id);
    orders().orderFinishToc = { type_id: id, awards };
    orders().ShowOrderCompleteWin();
    this.sendIdle();
  }
}

const award = (goods: number, count: number): OrderAward => ({ type: goods, id: goods, count });
const countOf = (goods: number, awards?: OrderAward[] | null) => awards?.find(({ id }) => id === goods)?.count ?? 0;
