/*
 * Plays the order screen from the player's side: tests open it, touch its buttons and wait until
 * texts or other views appear. `feedOrders` stands in for the source of orders, and its `bossFate`
 * decides how a boss fight ends. The later tests cover the employee list, whose three sizes are
 * described by the position tables `closed`, `normal` and `maximised` and read back through
 * `placesOf`. Screens are reopened within a test where it matters what is remembered and what is
 * not.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GetChildGlobalPos, tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { feedOrders, fightRecord } from '../../src/dev/OrderFeed';
import { gone, pass, see, shown, texts, touch, touchOutside, until } from '../../src/dev/play';
import { FrameAnimation, type Label, type List, Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { cards } from '../../src/Modules/Card/CardManager';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { company } from '../../src/Modules/JobAppointment/JobAppointManager';
import { orders } from '../../src/Modules/Order/OrderManager';
import { CardStarView, type EmployeeRow } from '../../src/Modules/Order/View/ListCardRoleItem';
import { MsgOrderTip } from '../../src/Modules/Order/View/MsgOrderTip';
import { MsgUI_StageUp } from '../../src/Modules/Order/View/MsgUI_StageUp';
import { MsgUI_StageUpFail } from '../../src/Modules/Order/View/MsgUI_StageUpFail';
import { MsgUI_StageUpSucc } from '../../src/Modules/Order/View/MsgUI_StageUpSucc';
import { PanelNewOrderView } from '../../src/Modules/Order/View/PanelNewOrderView';
import { PanelOrderComplete } from '../../src/Modules/Order/View/PanelOrderComplete';
import { PanelOrderProduct } from '../../src/Modules/Order/View/PanelOrderProduct';
import { TipInspire } from '../../src/Modules/Order/View/TipInspire';
import { ShareManager, shares } from '../../src/Modules/Share/ShareManager';
import { GroupSharePanel } from '../../src/Modules/Share/View/GroupSharePanel';
import { PanelGift } from '../../src/Modules/Share/View/PanelGift';
import { PanelLevelBox } from '../../src/Modules/Share/View/PanelLevelBox';
import { expBetween } from '../../tables/player';
import { enterAsNewcomer, enterAsSample } from '../entry';

const listOf = (screen: PanelOrderProduct) => screen.findChild<List<EmployeeRow>>('RolesUI/ListRole');
const resize = (screen: PanelOrderProduct) => touch(screen.findChild('RolesUI/Btn1'));

function open() {
  views().openView(PanelOrderProduct);
  return see(PanelOrderProduct);
}

/**
 * The task bar rides 86 above the list: 1074 - 988 here, and 865 - 779 at normal size. At full
 * size it is hidden, which null stands for.
 */
const closed = { scene: 996, list: 1074, rows: 0, taskBar: 988 };
const normal = { scene: 836, list: 865, rows: 209, taskBar: 779 };
const maximised = { scene: 836, list: 333, rows: 739, taskBar: null };
const placesOf = (screen: PanelOrderProduct) => ({
  scene: screen.SceneAnimNode.y,
  list: screen.RolesUI.y,
  rows: listOf(screen).visible ? listOf(screen).height : 0,
  taskBar: screen.m_mainTaskBar.visible ? screen.m_mainTaskBar.y : null,
});

afterEach(() => {
  vi.restoreAllMocks();
  // This state lives on the manager rather than on the screen, so it could outlast a test and
  // change how the next screen opens.
  orders().orderCardUIState = null;
});

test('a day in the office', async () => {
  await enterAsSample();
  const feed = Object.assign(feedOrders(), { nth: 20, bossFate: 'timesOut' }).play();
  const screen = await open();
  await see('猫咪抱枕', screen);
  await see('19/20', screen);
  expect(screen.BtnStageUp.visible).toBe(false);

  // Covers the whole way to the boss: wait for the button, confirm in the message, and see the
  // boss's product. The button must be gone during the fight.
  const callBoss = async () => {
    await until(() => screen.BtnStageUp.visible);
    await touch(screen.BtnStageUp);
    await touch((await see(MsgUI_StageUp)).BtnStageUp);
    await see('典藏版猫咪抱枕', screen);
    expect(screen.BtnStageUp.visible).toBe(false);
  };
  const dismiss = async (message: typeof MsgUI_StageUpFail | typeof MsgUI_StageUpSucc) => {
    await see<Sprite>(message);
    await pass(2);
    await touchOutside();
    await gone(message);
  };
  await callBoss();
  const left = Number(screen.TextOrderLeftTimer.text);
  await pass(10);
  // With 0 digits, toBeCloseTo allows a difference of less than half a second.
  expect(left - Number(screen.TextOrderLeftTimer.text)).toBeCloseTo(10, 0);
  await dismiss(MsgUI_StageUpFail);
  expect(screen.SliderOrderLeftTimer.visible).toBe(false);
  // Changed on the running feed, so the same steps as before now end in the success message.
  feed.bossFate = 'beaten';
  await callBoss();
  await dismiss(MsgUI_StageUpSucc);
  await see('猫耳耳机', screen);

  await resize(screen);
  await pass(0.2);
  // `id` is the first field of the first data row, and `row` the cell that draws it, so both
  // belong to the same employee.
  const [[id], [row]] = [listOf(screen).array[0], listOf(screen).cells];
  // Noted before the touch, because the check afterwards needs the old level.
  const { level } = cards().GetCardInfo(id)!;
  await touch(row.findChild('BtnLvUp1/Btn'));
  await see(`Lv.${level + 1}`, row);
  expect(row.findChild<Label>('TxtGain').text).toMatch(/^\+[1-9]/);

  views().openView(PanelNewOrderView);
  await see(PanelNewOrderView);
  await touch('限时\n订单');
  await pass(0.2);
  await touch('开始生产');
  await see('招财金猪', screen);
  // The countdown comes first, and the panel with the time left must wait for it. Further down the
  // two have changed places.
  expect([screen._panel_Timer.visible, screen._limitOrderTimerUI.visible]).toEqual([true, false]);
  await touch(screen.BtnInspire);
  const inspire = await see(TipInspire);
  await touch(inspire.btn_single);
  await touch(inspire.btn_close);
  const panel = screen._limitOrderTimerUI;
  await pass(40);
  await see('00:30', panel);
  expect(screen._panel_Timer.visible).toBe(false);
  // The 10% comes from the inspiration bought above.
  expect(panel.TxtCardAtkAdd.text).toBe('10%');
  expect(panel.Bg.height).toBe(149);
  expect(panel.TxtCoin.text).not.toBe('0');
  await pass(20);
  await see(PanelOrderComplete);
  // The panel and the button may go a little after the completion message, so they are waited for.
  await until(() => !panel.visible && !screen.BtnInspire.visible);
});

test('what came before the screen shows on it, and nothing runs once it is closed', async () => {
  await enterAsSample();
  const feed = feedOrders().play();
  // The order has been running for 35 seconds before the screen exists, so the screen must pick up
  // its state instead of being told of the start.
  feed.start(2008);
  await pass(35);
  // Taken while the order runs and before the screen opens, so timers that belong to the feed are
  // not blamed on the screen.
  const before = new Set(timerCallers());
  // A result that arrived earlier: the screen must bring up its message on opening.
  orders().orderFinishToc = { type_id: 2001, awards: [] };
  const screen = await open();
  (await see(PanelOrderComplete)).close();
  expect(texts(screen)).toEqual(expect.arrayContaining(['招财金猪', expect.stringMatching(/^00:5\d$/)]));
  screen.OnClickTip();
  await see(MsgOrderTip);
  tell(PanelOrderProduct.EventGetCoinFx, [600]);
  await see('+100', screen);

  // Collected before closing, to know afterwards which timers and animations belonged to the
  // screen.
  const nodes = shown(screen);
  screen.close();
  await pass(3);
  await gone(MsgOrderTip);
  // A sprite that was not among the screen's nodes belongs to what lies outside it, and may go on.
  // Callers that are not sprites still count against the screen.
  const ofCity = (caller: unknown) => caller instanceof Sprite && !nodes.includes(caller);
  const running = [...timerCallers()].filter(caller => !before.has(caller) && !ofCity(caller));
  // Names instead of objects, so that a failure says what is still running.
  expect(running.map(caller => Object(caller).constructor.name)).toEqual([]);
  expect(nodes.filter(node => node instanceof FrameAnimation && node.isPlaying).length).toBe(0);

  await open();
  // The time went on while the screen was closed, so it may have dropped below 50 seconds, but it
  // must not start over.
  expect(screen._limitOrderTimerUI.TxtTime.text).toMatch(/^00:(4|5)\d$/);
});

test('with its box ticked the boss comes by itself, and a time-out takes the tick away', async () => {
  await enterAsSample();
  Object.assign(feedOrders(), { nth: 21, bossFate: 'timesOut' }).play();
  const screen = await open();
  await touch(screen.CheckAutoStageUp);
  expect(screen.IsAutoStageUp).toBe(true);
  // Nobody touches the button here: the tick alone has to bring the boss. During the fight both
  // the button and the box are hidden.
  await see('典藏版猫咪抱枕', screen);
  expect([screen.BtnStageUp.visible, screen.CheckAutoStageUp.visible]).toEqual([false, false]);
  await pass(20);
  await see(MsgUI_StageUpFail);
  await until(() => screen.CheckAutoStageUp.visible);
  // The box returns, but without its tick, so the next boss does not come by itself after a
  // defeat.
  expect(screen.IsAutoStageUp).toBe(false);
});

test('the tip opens once until it is confirmed, and each present opens its pop-up', async () => {
  await enterAsSample();
  const screen = await open();
  // The second round shows that confirming the tip allows it to open again.
  for (let round = 0; round < 2; round++) {
    screen.OnClickTip();
    const tip = await see(MsgOrderTip);
    // A call while the tip is open must not open another: one press on its button has to leave
    // none.
    screen.OnClickTip();
    await touch(tip.btnOk);
    await pass(0.5);
    await gone(MsgOrderTip);
  }

  // With a single box to collect, only the first of the two places may be filled.
  vi.spyOn(growth(), 'getLevelBoxList').mockReturnValue([10]);
  tell(CommonEnum.EventKey_RefreshLevelBox);
  shares().showOrderShareBtn(true);
  ShareManager.showBtn = false;
  expect(screen.levelBox2.visible).toBe(false);
  await touch(screen.levelBox1);
  (await see(PanelLevelBox)).close();
  await touch(screen.shareBtn);
  await see(PanelGift);
});

test('points of light fly from the product to the end of the proficiency bar', async () => {
  await enterAsSample();
  feedOrders().play();
  const screen = await open();
  await pass(0.2);
  screen.ShowProficientAnim(true);
  await pass(1.5);
  // The newest child of the effects layer is the flight just started, and any one of its points
  // will do.
  const [point] = screen._nodeFx.children.at(-1)!.children;
  // The point and the bar sit under different parents, so they are compared in global coordinates.
  const [at, end] = [GetChildGlobalPos(point), screen._cardRoleView.SliderProficiencyPos];
  expect(Math.hypot(at.x - end.x, at.y - end.y)).toBeLessThan(60);
});

test('hit points are short, and an order without its record shows no time', async () => {
  await enterAsSample();
  feedOrders().play().boss('timesOut');
  const screen = await open();
  await see(/^\d\d\.\d$/, screen);
  // Removed first and then sent again under the same type and id, so the screen meets an order
  // whose time it has no record of.
  orders().removeOrder(2, 2001);
  orders().PdOrderGetToc(fightRecord({ type: 2, id: 2001, type_id: 2001, hp: 8000 }), false);
  await see('联名奶茶', screen);
  expect([screen.TextOrderLeftTimer.visible, screen.BtnStopOrder.visible]).toEqual([false, true]);
  // 万 means ten thousand, so 1.2万 is a total of 12,000, while the figure in front of the slash is
  // still written out in digits.
  await see(/^\d+\/1\.2万$/, screen);
  await until(() => screen.Bg.skin === 'res/Image/Order/beijing04a.png');
});

test('the level brings the rows; a list closed on the way stays closed', async () => {
  const { role } = await enterAsNewcomer();
  const screen = await open();
  expect(placesOf(screen)).toEqual(closed);
  expect(screen.findChild('RolesUI/Btn2').visible).toBe(false);
  vi.spyOn(cards(), 'HasCardCount').mockReturnValue(1);
  role.addExp(expBetween(1, 5));
  // Stops while the list is moving. The next line makes sure that it has left 1074 but has not yet
  // reached 865.
  await until(() => screen.RolesUI.y < closed.list);
  expect(screen.RolesUI.y).toBeGreaterThan(normal.list);
  screen._cardRoleView.OnBtnViewCloseCB();
  await pass(1);
  // A slide that went on after the close would have ended at the normal places within this second.
  expect(placesOf(screen)).toEqual(closed);
  screen.close();
  await open();
  expect(placesOf(screen)).toEqual(closed);
  screen._cardRoleView.OnClickChangeSizeCB();
  // Checked without any waiting, so the change of size must take effect at once.
  expect(placesOf(screen)).toEqual(normal);
});

test('from its level on every opening closes the list, which then goes through its sizes', async () => {
  await enterAsSample();
  const screen = await open();
  expect(placesOf(screen)).toEqual(closed);
  // From closed the first press gives the normal size; after that the button goes to and fro
  // between normal and maximised.
  for (const size of [normal, maximised, normal, maximised]) {
    await resize(screen);
    expect(placesOf(screen)).toEqual(size);
  }
  await pass(0.2);
  await touch(listOf(screen).cells[1].findChild('CardUI/Bg'));
  (await see(PanelCardView)).close();
  // Visiting a card and coming back must not change the size of the list.
  expect(placesOf(screen)).toEqual(maximised);
  screen.close();
  await open();
  // It was maximised when the screen closed, and that size is not carried over.
  expect(placesOf(screen)).toEqual(closed);
});

test('below that level an opener may ask for the large list', async () => {
  // The level is lowered before entry, so the screen never sees the sample's own level.
  await enterAsSample(role => Object.assign(role.base, { level: 20 }));
  const screen = await open();
  expect(placesOf(screen)).toEqual(normal);
  await touch(screen.findChild('RolesUI/Btn2'));
  screen.close();
  // Set before opening, because it decides the size in which the list appears.
  PanelOrderProduct.ViewShowParam = [1];
  await open();
  expect(placesOf(screen)).toEqual(maximised);
  await resize(screen);
  expect(placesOf(screen)).toEqual(normal);
});

test('rows go by department, then by age; a press without the gold offers sharing, once', async () => {
  await enterAsSample();
  const [a, b, c, d] = cards().GetCardList();
  // 0 means no post: `post` then returns null.
  const departments = { [a.id]: 0, [b.id]: 2, [c.id]: 1, [d.id]: 1 };
  const post = (id: number) => (departments[id] ? { DepartType: departments[id], Cfg: { name: '场务' } } : null);
  vi.spyOn(company(), 'GetCardPostData').mockImplementation(id => post(id) as never);
  cards().SetCardList([a, b, c, d].map((card, i) => Object.assign(card, { ctime: [9, 8, 1, 2][i] })));
  const screen = await open();
  // c and d share department 1, where the larger ctime goes first, 2 before 1. Next comes b in
  // department 2, and a is last for want of a post, although its ctime of 9 is the largest.
  expect(listOf(screen).array.map(([id]) => id)).toEqual([d.id, c.id, b.id, a.id]);

  for (let i = 0; i < 3; i++) await resize(screen).then(() => pass(0.1));
  vi.spyOn(shares(), 'checkShareOpenById').mockReturnValue(true);
  // Does nothing but record the call, so no gold is spent and the amounts set below stay exact.
  const upgrade = vi.spyOn(cards(), 'TryUpgradeCard').mockImplementation(() => {});
  const button = listOf(screen).cells[0].findChild('BtnLvUp10/Btn');
  // Exactly the price is enough for the upgrade. One coin less, after the next press, must offer
  // sharing and add no upgrade call.
  Global.role_attr.gold = cards().GetCardLvUp10CoinDelta(d.id, d);
  await touch(button);
  Global.role_attr.gold--;
  await touch(button);
  await see(GroupSharePanel);
  expect(upgrade.mock.calls).toEqual([[d.id, 10]]);
});

test('stars are laid out around the middle, and spare ones hide', () => {
  const stars = new CardStarView(new Sprite());
  const rows = { 5: [-26, -13, 0, 13, 26], 4: [-13, 0, 13, 26], 2: [-6.5, 6.5] };
  // The counts go down on one and the same view, so stars left over from the larger count have to
  // be hidden.
  for (const count of [5, 4, 2] as const) {
    stars.SetStarCount(count);
    expect(stars.RootNode.children.filter(star => star.visible).map(star => star.x)).toEqual(rows[count]);
  }
});
