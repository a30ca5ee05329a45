import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bus, type EventKey, getInstance } from '../../src/Common';
import { feedOrders, fightRecord, orderRecord } from '../../src/dev/OrderFeed';
import { forgetFight } from '../../src/dev/orderForgetFight';
import { answerAlert, pass, see, until } from '../../src/dev/play';
import { clock } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { cards } from '../../src/Modules/Card/CardManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { OrderState, ProductOrderType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { guide } from '../../src/Modules/Guide/GuideManager';
import { p_card } from '../../src/Modules/Net/Proto';
import { LimitOrderState } from '../../src/Modules/Order/enums';
import { EventShowFloatTxt, EventStartStageUp } from '../../src/Modules/Order/events';
import { MonsterInfo } from '../../src/Modules/Order/MonsterInfo';
import { OrderCarState } from '../../src/Modules/Order/OrderCarController';
import { OrderManager, orders } from '../../src/Modules/Order/OrderManager';
import { OrderModel } from '../../src/Modules/Order/OrderModel';
import { yard } from '../../src/Modules/Products/ProductManager';
import { Setting } from '../../src/Modules/Products/settings';
import { enterAsSample } from '../entry';

const { TimeOrder, TodayOrder, LimitOrder } = ProductOrderType;
const listener = {};

/** What the events bring from now on. */
function heard(...keys: EventKey<any>[]) {
  const all: unknown[][] = [];
  for (const key of keys) bus().on(key, listener, (...values: unknown[]) => all.push(values));
  return all;
}

/** Steps of the fight, so many milliseconds after each other. */
function frames(...gaps: number[]) {
  for (const gap of gaps) {
    clock.step(gap, false);
    orders().FrameTimer();
  }
}

const setRow = (id: number, Value: string) => Object.assign(config().GetConfigByIdAync('Common', id)!, { Value });

/** One employee who deals 50 each second from now on, against a monster that has entered. */
function oneEmployee() {
  const [card] = cards().GetCardList();
  orders().cardExecPowers.set(card.id, 101);
  cards().SetCardList([card]);
  Object.assign(orders().cardAtkDatas[0], { atkFreq: 1000, preAtkTime: clock.now + 510 });
  orders().PdOrderGetToc(fightRecord());
  frames(510);
}

beforeEach(async () => {
  await enterAsSample();
  forgetFight();
});

afterEach(() => {
  bus().offCallers(new Set([listener]));
  vi.restoreAllMocks();
});

test('in the live game it runs nothing, and broken rows or an unknown card do no harm', () => {
  const complaints = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')].map(spy =>
    spy.mockImplementation(() => {}),
  );
  expect(timerCallers().filter(caller => caller === orders() || caller === orders().loop)).toEqual([]);
  expect(orders().MonsterData).toBeNull();
  expect(orders().facCapacity).toBe(0);
  expect(orders().checkOrderRedPoint()).toEqual([]);

  setRow(54, '[oops');
  setRow(161, '7');
  orders().Init();
  const [a, b, c] = cards().GetCardList();
  const unknown = Object.assign(new p_card(), { id: 987_654, ctime: 9 });
  const owned = [unknown, ...[a, b, c].map((card, i) => Object.assign(card, { ctime: [5, 5, 7][i] }))];
  vi.spyOn(cards(), 'GetCardList').mockReturnValue(owned);
  orders().cardExecPowers.set(a.id, 100);
  orders().AllCardDataUpdate();

  expect(orders().sortCardIds.map(({ cardID }) => cardID)).toEqual([c.id, a.id, b.id]);
  expect(orders().cardAtkDatas.map(({ atkVal }) => atkVal)).toEqual([0, 0, 0]);
  expect(orders().CanOrderInspire(2007)).toBe(false);
  expect(complaints.some(spy => spy.mock.calls.length)).toBe(true);
});

test('an employee keeps her beat after a long frame, and her hit lands when the bullet does', () => {
  oneEmployee();
  const attacks = heard(OrderManager.EventCardRoleAutoAtk);
  const texts = heard(EventShowFloatTxt);
  frames(3500, 499);
  expect([attacks.length, texts]).toEqual([1, []]);
  frames(1, 99);
  expect([attacks.length, texts]).toEqual([2, []]);
  frames(1);
  expect([texts, orders().MonsterData?.Hp]).toEqual([[[-50]], 11_950]);

  orders().PdOrderFinishToc({ awards: [] });
  frames(500);
  expect([texts.length, orders().MonsterData?.Hp]).toEqual([1, 11_950]);
});

test('the company strikes three times a period for its share, more with inspires, and reports the death once', () => {
  const sync = vi.spyOn(getInstance(OrderModel), 'PdOrderSyncTos');
  cards().SetCardList([]);
  orders().facCapacity = 100;
  orders().UpdateCompPower();
  orders().updateOrder(orderRecord(TodayOrder, 2001));
  orders().PdOrderGetToc(fightRecord({ type: TodayOrder, id: 2001, type_id: 2001, hp: 70 }), false);
  const texts = heard(EventShowFloatTxt);
  frames(1000, 999);
  orders().SetOrderInspireTimes(2001, 3);
  frames(1);
  expect(texts.map(([text]) => text)).toEqual(['-33', '-43']);
  expect(sync).toHaveBeenLastCalledWith(1, 0);

  sync.mockClear();
  orders().MonsterBeAttack(5);
  expect([orders().MonsterData?.Hp, sync.mock.calls]).toEqual([0, []]);
  frames(1000, 1, 1, 1);
  expect(sync.mock.calls).toEqual([[1, 0]]);
});

test('records wait for the animations: a finish goes before a fight, and none is left behind', () => {
  const taken = heard(CommonEnum.EventKey_PdOrderGet, CommonEnum.EventKey_PdOrderFinish);
  const finish = { type_id: 3, awards: [] };
  orders().PdOrderGetToc(fightRecord());
  orders().PdOrderGetToc(fightRecord({ nth: 2 }));
  orders().PdOrderFinishToc(finish);
  const countsAfter = (...gaps: number[]) =>
    gaps.map(gap => {
      frames(gap);
      return taken.length;
    });
  expect(countsAfter(509, 1, 1199, 1, 510)).toEqual([1, 2, 2, 3, 3]);
  expect(taken).toEqual([[false], [finish], [true]]);

  orders().PdOrderFinishToc(finish);
  orders().PdOrderFinishToc(finish);
  expect(countsAfter(1199, 1)).toEqual([4, 5]);
});

test.for([
  ['an idle monster', {}],
  ['an order that is announced too', { type: TodayOrder, id: 2008, type_id: 2008 }],
] as const)('an order whose announcement is still loading is neither lost nor taken after %s', async ([, later]) => {
  const fought: unknown[] = [];
  bus().on(CommonEnum.EventKey_PdOrderGet, listener, () => fought.push(orders().MonsterData?.MonsterID));
  const records = [fightRecord({ type: TodayOrder, id: 2001, type_id: 2001 }), fightRecord(later)];
  for (const record of records) {
    orders().PdOrderGetToc(record);
    orders().updateOrder(
      orderRecord(TodayOrder, 2008, { state: OrderState.Doing, prod_stime: Global.GetServerTime() }),
    );
  }
  clock.everyFrames(1, listener, () => orders().FrameTimer());
  await pass(4);
  clock.stopAll(listener);
  expect(fought).toEqual(records.map(({ data }) => data.type_id));
});

test('a monster tells what it pays and what its stage-up lacks, and the automatic stage-up follows', () => {
  Global.level = 30;
  const starts = heard(EventStartStageUp);
  const cases: [type_id: number, nth: number, codes: number[], staysOn: boolean][] = [
    [3, 20, [0], true],
    [3, 21, [-1], true],
    [5, 1, [1, 0], false],
    [6, 1, [1, 2], false],
  ];
  for (const [type_id, nth, codes, staysOn] of cases) {
    orders().autoStageUp = true;
    orders().PdOrderGetToc(fightRecord({ type_id, nth }));
    frames(510);
    expect([orders().MonsterData?.StageUpState(), orders().autoStageUp]).toEqual([codes, staysOn]);
  }
  expect(starts.length).toBe(1);

  const monster = (type_id: number, nth: number) => new MonsterInfo(fightRecord({ type_id, nth }).data);
  expect([monster(3, 1), monster(3, 50), monster(6, 9)].map(({ KillRate }) => KillRate)).toEqual([0, 19, 0]);
  expect(monster(3, 3).AwardCoin / monster(3, 1).AwardCoin).toBeCloseTo(1.05 ** 2, 2);
});

test('only the first fresh time-out of a boss calls the tutorial; each ends the automatic stage-up', () => {
  const lesson = vi.spyOn(guide(), 'onSpecial');
  const lessonsAfter = (late: number) => {
    orders().PdOrderGetToc(fightRecord({ type_id: 1003, expire: Global.GetServerTime() - late }));
    orders().autoStageUp = true;
    frames(1, 510);
    expect(orders().autoStageUp).toBe(false);
    return lesson.mock.calls.length;
  };
  expect([3, 0, 0].map(lessonsAfter)).toEqual([0, 1, 1]);
});

test('a limited-time order holds the attacks during its countdown, and later counts what it has paid', () => {
  oneEmployee();
  const attacks = heard(OrderManager.EventCardRoleAutoAtk);
  const doing = (id: number, ago: number, more = {}) =>
    orders().updateOrder(
      orderRecord(TodayOrder, id, { state: OrderState.Doing, prod_stime: Global.GetServerTime() - ago, ...more }),
    );
  doing(2008, 10);
  const left = orders().LimitOrderEndTimer - clock.now;
  expect(Math.ceil(left / 1000)).toBe(20);
  frames(left);
  expect([orders().limitOrderState, attacks]).toEqual([LimitOrderState.Countdown, []]);
  frames(1, 1);
  expect([orders().limitOrderState, attacks.length]).toEqual([LimitOrderState.Fighting, 1]);

  doing(2007, 30, { awards: [8, 2, 8].map(type => ({ type, id: type, count: 5 })) });
  orders().updateOrder(orderRecord(TodayOrder, 2008, { state: OrderState.Done }));
  expect(orders().limitOrderState).toBe(LimitOrderState.Fighting);
  expect(orders().Totle_limitOrderExp).toBe(10);
  expect(orders().Totle_limitOrderCoin).toBe(5);
  orders().updateOrder(orderRecord(TodayOrder, 2007, { state: OrderState.Done }));
  expect([orders().limitOrderState, orders().Totle_limitOrderExp]).toEqual([LimitOrderState.None, 0]);
});

test.for([
  [30, 3],
  [29, 0],
])('with %i diamonds it asks for %i inspires by itself: all that are left, or none', ([diamond, requests]) => {
  const inspire = vi.spyOn(getInstance(OrderModel), 'm_order_inspire_tos');
  Global.role_attr.diamond = diamond;
  orders().autoInspire = true;
  orders().updateOrder(orderRecord(TodayOrder, 2008, { inspire_cnt: 2 }));
  orders().PdOrderGetToc(fightRecord({ type: TodayOrder, id: 2008, type_id: 2008 }), false);
  expect([inspire.mock.calls.length, orders().autoInspire]).toEqual([requests, requests > 0]);
});

test('red points tell limited-time, breakthrough and daily orders apart', () => {
  orders().updateOrder(orderRecord(TodayOrder, 2001, { refresh_cnt: 0 }));
  orders().updateOrder(orderRecord(TodayOrder, 2008));
  orders().updateOrder(orderRecord(LimitOrder, 3001));
  orders().facCapacity = 4999;
  expect(orders().checkOrderRedPoint()).toEqual([TimeOrder]);
  orders().facCapacity = 5000;
  orders().updateOrder(orderRecord(TodayOrder, 2001));
  orders().removeOrder(TodayOrder, 2008);
  expect(orders().checkOrderRedPoint()).toEqual([LimitOrder, TodayOrder]);
});

test('an order above the company is begun only after a warning, and without a server the player is told', async () => {
  orders().updateOrder(orderRecord(LimitOrder, 3003));
  orders().startOrder(LimitOrder, 3003, false);
  await answerAlert(/推荐实力为:2000000/);
  await see('功能暂未开放');
});

test('a car loads, drives its road leg by leg and leaves the list', async () => {
  const road = [0, 100, 300].map(x => ({ x, y: 0 }));
  vi.spyOn(yard(), 'getSettingCfgValue2Numer').mockImplementation(id => (id === Setting.OrderCarLoad ? 500 : 100));
  vi.spyOn(yard(), 'getPathNode').mockImplementation(index => road[index] ?? null);
  const done = heard(CommonEnum.EventKey_OrderCarDone);
  orders().comitOrder(orderRecord(TodayOrder, 2007));
  const car = orders().orderCarAniDic.get('2_2007')!;
  expect(car.getCurState()).toBe(OrderCarState.Load);
  for (const ms of [500, 1000, 500]) clock.step(ms, false);
  expect([car.getStartPos().x, car.getEndPos().x]).toEqual([100, 300]);
  expect(car.getCurPercent()).toBe(0.25);
  await pass(1.6);
  expect([done, orders().orderCarAniDic.getCount()]).toEqual([[['2_2007']], 0]);
});

test('fed, monsters come and fall until the boss may be called, and beating it opens the next stage', async () => {
  const feed = feedOrders().play();
  await until(() => orders().MonsterData?.pdOrder.nth === 21);
  feed.boss('beaten');
  await until(() => orders().MonsterData?.MonsterID === 4);
});
