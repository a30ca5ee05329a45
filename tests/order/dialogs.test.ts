import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { feedOrders, fightRecord, orderRecord } from '../../src/dev/OrderFeed';
import { answerAlert, gone, pass, see, shown, slip, texts, touch, touchOutside, until } from '../../src/dev/play';
import { OrderState, ProductOrderType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { orders } from '../../src/Modules/Order/OrderManager';
import { MsgUI_OrderFail } from '../../src/Modules/Order/View/MsgUI_OrderFail';
import { MsgUI_StageUp } from '../../src/Modules/Order/View/MsgUI_StageUp';
import { MsgUI_StageUpFail } from '../../src/Modules/Order/View/MsgUI_StageUpFail';
import { MsgUI_StageUpSucc } from '../../src/Modules/Order/View/MsgUI_StageUpSucc';
import { PanelNewOrderView } from '../../src/Modules/Order/View/PanelNewOrderView';
import { PanelOrderComplete } from '../../src/Modules/Order/View/PanelOrderComplete';
import { PopViewOrderCome } from '../../src/Modules/Order/View/PopViewOrderCome';
import { TipInspire } from '../../src/Modules/Order/View/TipInspire';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { enterAsNewcomer, enterAsSample } from '../entry';

const { TodayOrder, LimitOrder } = ProductOrderType;
const fighting = (row: number, seconds?: number) => until(() => orders().MonsterData?.MonsterID === row, seconds);

let feed: ReturnType<typeof feedOrders>;

beforeEach(async () => {
  await enterAsSample();
  feed = feedOrders();
});

afterEach(() => vi.restoreAllMocks());

test('a run is bought, begun from the list, announced, worn down and paid', async () => {
  feed.play();
  views().openView(PanelNewOrderView);
  const list = await see(PanelNewOrderView);
  await touch('每日\n订单');
  await touch('购买次数');
  const offer = await see(AlertVipView);
  await touch('确定', offer);
  await see('购买成功');
  await see('每日可购买3/4次', offer);
  await touch('取消', offer);

  await see('剩余1次', list);
  await touch('开始生产');
  await see('周年蛋糕', await see(PopViewOrderCome));
  expect([list.IsActive(), orders().MonsterData?.IsMonster]).toEqual([false, true]);
  await fighting(2002);
  mainUi().OnClickIcon(icons.Icon_Order);
  await see('有订单正在进行中，请先完成当前订单');

  const panel = await see(PanelOrderComplete);
  expect(texts(panel)).toEqual(expect.arrayContaining(['周年蛋糕', '2.376万', '继续生产']));
  await touchOutside();
  await slip(50);
  expect(panel.IsActive()).toBe(true);
  await pass(0.25);
  expect(panel.destroyed).toBe(true);
});

test('after a breakthrough the next begins by itself; one beyond the company waits, warns and fails', async () => {
  feed.play().start(3001);
  await see('继续挑战(9s)');
  await fighting(3002);
  const panel = await see(PanelOrderComplete);
  await pass(11);
  await touch('继续挑战', panel);
  await answerAlert(/可能会失败/);
  await fighting(3003);
  await pass(60);
  await see('年度奖杯', await see(MsgUI_OrderFail));
});

test('the prompt calls the boss; a time-out closes the message of the last success, and waits before it goes', async () => {
  feed.play();
  views().showMessageUI(MsgUI_StageUp, [3]);
  await touch('开始研发');
  expect(MsgUI_StageUp.StageUpView).toBeNull();
  const success = await see(MsgUI_StageUpSucc);
  expect(texts(success)).toEqual(expect.arrayContaining(['猫咪抱枕', '900', '猫耳耳机', '540']));
  orders().PdOrderFinishToc({ type_id: 1001, awards: [] });
  await see('签名马克杯', success);
  expect(shown().filter(node => node instanceof MsgUI_StageUpSucc)).toEqual([success]);

  feed.stage = 6;
  feed.boss('timesOut');
  await pass(25);
  const failure = await see(MsgUI_StageUpFail);
  expect([success.destroyed, texts(failure)[0]]).toEqual([true, '典藏版机器人手办']);
  await pass(0.8);
  await touchOutside();
  expect(failure.destroyed).toBe(false);
  await pass(0.25);
  await touchOutside();
  expect(failure.destroyed).toBe(true);
});

test('inspires count up by hand and then by themselves, until the button is grey', async () => {
  feed.play().start(2008);
  await fighting(2008);
  views().popView(TipInspire, [2008]);
  const tip = await see(TipInspire);
  await touch('鼓舞');
  await see('1/5');
  await touch('自动鼓舞');
  await see('5/5');
  expect(tip.btn_single.disabled).toBe(true);
  expect(tip.txt_max.visible).toBe(true);
  expect(orders().CardFinalAtkRate).toBe(1.5);
});

test('the order that pays experience offers the shop, or a potion from the bag', async () => {
  const { role } = await enterAsNewcomer();
  const begin = () => {
    const prod_stime = Global.GetServerTime();
    orders().updateOrder(orderRecord(TodayOrder, 2007, { state: OrderState.Doing, prod_stime }));
  };
  begin();
  await answerAlert(/更强力的经验药水/, '取消前往');
  role.give([10, 1051002, 1]);
  await pass(0.5);
  begin();
  await see('背包中有更强的经验药, 是否使用?');
});

test.for([
  ['has no row', 999, () => {}],
  ['is cut short', 3001, () => see(PopViewOrderCome).then(() => views().closeAllPopViews())],
] as const)('an order whose announcement %s is taken all the same', async ([, type_id, disturb]) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  orders().PdOrderGetToc(fightRecord({ type: LimitOrder, id: type_id, type_id }));
  await disturb();
  await fighting(type_id, 1);
  await gone(PopViewOrderCome);
});

test('the list leaves out an order without a row, and follows changes while it shows', async () => {
  orders().updateOrder(orderRecord(TodayOrder, 2003));
  views().openView(PanelNewOrderView, [1]);
  const list = await see(PanelNewOrderView);
  expect(list.orderList.array?.map(({ id }) => id)).toEqual([2001, 2002]);
  orders().updateOrder(orderRecord(TodayOrder, 2001, { state: OrderState.Doing }));
  await see('生产中', list);
  for (const id of [2001, 2002, 2003]) orders().removeOrder(TodayOrder, id);
  expect([list.empty.visible, list.redPointArr.map(point => point.visible)]).toEqual([true, [true, false, true]]);
});
