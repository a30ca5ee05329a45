/*
 * Plays the pages of the mid-week and weekend screens and the activity centre, from opening a tab
 * to claiming and closing. Purchases and recharges go through the server, and the open page has to
 * follow by itself, also across midnight and into a new week. The later tests look at the life of
 * the pages: quick switching, closing while loading, and lists that change underneath.
 * ActivityManager links the parts, since it holds the lists, opens the screens and passes updates
 * on.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Debug, getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { midWeek, weekend } from '../../src/dev/activityWeekSteps';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { EnumMidWeekActType, EnumWeekendActType, ItemState } from '../../src/Modules/Activity/enums';
import { ActivityCenterView } from '../../src/Modules/Activity/View/ActivityCenterView';
import type { Panel_WeekendAct } from '../../src/Modules/Activity/View/Panel_WeekendAct';
import { Popview_DailyLimitBuy } from '../../src/Modules/Activity/View/Popview_DailyLimitBuy';
import { Popview_RechargeWelfare } from '../../src/Modules/Activity/View/Popview_RechargeWelfare';
import { Pv_WeekendDailyRecharge } from '../../src/Modules/Activity/View/Pv_WeekendDailyRecharge';
import { Pv_WeekendLoginAward } from '../../src/Modules/Activity/View/Pv_WeekendLoginAward';
import { icons } from '../../src/Modules/Common/links/icons';
import { DustShopModel } from '../../src/Modules/Dust/DustShopModel';
import { p_party_item } from '../../src/Modules/Net/Proto';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { enterAsSample, type Visit } from '../entry';
import { gone, hasRedPoint, pass, see, shown, slip, texts, touch, touchOutside, until } from '../game';

const item = (id: number, state: ItemState) => Object.assign(new p_party_item(), { id, state, cur: 0, cnt: 0 });

/** "goal button" of each row, from the top. */
const rows = ({ ListItems }: Popview_RechargeWelfare | Pv_WeekendLoginAward) =>
  ListItems.cells.filter(cell => cell.visible).map(cell => `${cell.TxtWord.text} ${cell.BtnBuy.label}`);

/**
 * Gives the labels of tabs that bear a red point, found through the visible dot's parent, so a
 * hidden dot does not count.
 */
const dottedTabs = ({ Btns }: Pick<Panel_WeekendAct, 'Btns'>) =>
  shown(Btns).flatMap(node => (node.name === 'ImgRedPoint' ? texts(node.parent ?? node) : []));

/**
 * Waits for the award view to close, so that whatever is read next belongs to the page and not to
 * the view on top.
 */
async function claim(page: Parameters<typeof touch>[1]) {
  await touch('领取', page);
  await see(AwardsView);
  await pass(2);
  await touchOutside();
  await gone(AwardsView);
}

async function passMidnight({ server }: Visit) {
  // From 23:59 the 62 seconds lead just past midnight, so daily resets have happened when this
  // returns.
  server.setTime(23, 59);
  await pass(62);
}

afterEach(() => vi.restoreAllMocks());

test('two quick taps buy an offer once; its limits hold, and midnight fills the open page again', async () => {
  const visit = await enterAsSample();
  const { role } = visit;
  await midWeek('每日限购');
  // Takes the first and the fourth cell; the same two are read again after purchases and after
  // midnight, so the open page has to redraw them.
  const [first, , , soldOut] = (await see(Popview_DailyLimitBuy)).ListItems.cells;
  const face = (cell = first) => [cell.TxtBuyTimes.text, cell.TxtLeftCount.text, cell.BtnBuy.disabled];
  expect([face(), face(soldOut)]).toEqual([
    ['0/2', '164', false],
    ['0/1', '0', true],
  ]);

  await touch(first.BtnBuy);
  // A second tap right behind the first must not buy again: one purchase is recorded and the stock
  // falls by one, from 164 to 163.
  await slip();
  await pass(1);
  expect([role.today('bought:4001'), face()]).toEqual([1, ['1/2', '163', false]]);
  await touch(first.BtnBuy);
  await pass(1);
  expect(face()).toEqual(['2/2', '162', true]);

  // Asks past the disabled button, to show that the server holds to the limit as well.
  getInstance(DustShopModel).ShopBuyTos(40, 4004, 1);
  await see('今天已经卖完了');

  await passMidnight(visit);
  // The player's count and the stock both start anew, and the sold-out offer can be bought again.
  expect([face(), face(soldOut)]).toEqual([
    ['0/2', '200', false],
    ['0/1', '30', false],
  ]);
});

test('a recharge is rewarded in all and for the day, and only the day begins anew', async () => {
  const visit = await enterAsSample();
  const screen = await midWeek('充值福利');
  const page = await see(Popview_RechargeWelfare);
  expect([screen.TxtActivityTime.text, dottedTabs(screen)]).toEqual(['12月29日00:00 - 1月4日23:59', []]);
  visit.role.did('recharged', 60);
  await see('领取', page);
  await claim(page);
  // The claimed row has left the top, and the next goal in the total takes its place.
  expect(rows(page)[0]).toBe('累计充值300钻石 进行中');
  // The dot stays because the same recharge also counts for the day, which has a claim of its own.
  expect(dottedTabs(screen)).toEqual(['充值福利']);

  await touch('每日充值', page);
  await claim(page);
  expect([rows(page).at(-1), dottedTabs(screen)]).toEqual(['当日充值60钻石 已领取', []]);
  await passMidnight(visit);
  expect(rows(page)[0]).toBe('当日充值60钻石 进行中');
  // The claim for the total, 20101, survives midnight, while that for the day has been dropped
  // from the list.
  expect(visit.role.activities.claimed.filter(id => id > 20000 && id < 30000)).toEqual([20101]);
  await touch(screen.BtnClose);
  expect(await hasRedPoint(icons.Icon_WeekMidActivity)).toBe(false);
});

test('the weekend counts yuan and days, and gives the awards that it shows after a level-up too', async () => {
  // The page counts in yuan: 100 diamonds appear as 10 of 30.
  const visit = await enterAsSample(role => role.did('recharged', 100));
  const screen = await weekend('每日充值');
  const recharge = await see(Pv_WeekendDailyRecharge);
  expect(texts(recharge.ListItems.cells[1])).toEqual(expect.arrayContaining(['30元', '10/30', '进行中']));
  await claim(recharge);

  await touch('登录好礼', screen.Btns);
  const login = await see(Pv_WeekendLoginAward);
  // The level changes while the page is open; awards depend on it, so the rows must be renewed
  // before they are compared.
  visit.role.base.level = 61;
  visit.role.reached('level', 61);
  await pass(1);
  const promised = login.ListItems.array[0].awards;
  // Set after the awards were read from the page, so the check compares what was promised with
  // what the server really gives.
  const give = vi.spyOn(visit.role, 'give');
  await claim(login);
  expect(give).toHaveBeenCalledWith(...promised);
  expect(dottedTabs(screen)).toEqual(['本周派对']);

  await passMidnight(visit);
  // Claimable rows come first, unfinished ones next and claimed ones last.
  expect(rows(login)).toEqual(['累计登陆两天 领取', '累计登陆三天 进行中', '累计登陆一天 已领取']);
  expect(dottedTabs(screen)).toContain('登录好礼');
});

test.each([
  ['充值福利', midWeek],
  ['本周派对', weekend],
  ['登录好礼', weekend],
])('%s, when it stays open on Sunday night, bears the dates of the new week', async (tab, open) => {
  const { server } = await enterAsSample();
  // 15:59 UTC is 23:59 at UTC+8, the last minute of Sunday and so of the week; 130 seconds later
  // it is Monday.
  server.setDate(Date.UTC(2026, 0, 4, 15, 59));
  const screen = await open(tab);
  await see('12月29日00:00 - 1月4日23:59', screen);
  await pass(130);
  await see('1月5日00:00 - 1月11日23:59', screen);
});

test('the dates of the new week come with its rows', async () => {
  const { server } = await enterAsSample();
  server.setDate(Date.UTC(2026, 0, 4, 15, 58));
  await weekend('登录好礼');
  const login = await see(Pv_WeekendLoginAward);
  await see('12月29日00:00 - 1月4日23:59', login);
  // A second row in progress marks the new week's list. The dates are read at once, with no wait
  // between, so rows of the new week beside old dates would fail.
  await until(() => rows(login)[1].endsWith('进行中'), 180);
  expect(login.TxtTime.text).toBe('1月5日00:00 - 1月11日23:59');
});

test('the icons light up with a recharge and with a new day, and go out with the last claim', async () => {
  // These claims are entered beforehand so that both icons start dark.
  const visit = await enterAsSample(role => role.activities.claimed.push(40301, 40802));
  const lit = async () => [
    await hasRedPoint(icons.Icon_WeekMidActivity),
    await hasRedPoint(icons.Icon_WeekendActivity),
  ];
  expect(await lit()).toEqual([false, false]);
  visit.role.did('recharged', 60);
  expect(await lit()).toEqual([true, true]);
  const screen = await weekend('每日充值');
  // Claims on the weekend screen alone, so the mid-week icon must stay lit.
  await claim(screen);
  await touch(screen.BtnClose);
  expect(await lit()).toEqual([true, false]);
  await passMidnight(visit);
  expect(await lit()).toEqual([true, true]);
});

test.each<[string, (screen: Panel_WeekendAct) => void]>([
  ['its button', screen => screen.close()],
  ['the end of all pop-ups', () => views().closeAllPopViews()],
])('of tabs switched faster than they load only the last page lives, until %s closes it', async (_, close) => {
  await enterAsSample();
  const screen = await weekend('每日充值');
  // Spying on the prototypes also catches a page that was replaced but still listens.
  const redraws = [Pv_WeekendDailyRecharge, Pv_WeekendLoginAward].map(({ prototype }) =>
    vi.spyOn(prototype, 'UpdateView'),
  );
  const { LoginAwards, WholeCollection, DailyRecharge, WeekendHey } = EnumWeekendActType;
  // Nothing is awaited between the switches, so pages may finish loading after another tab has
  // been chosen.
  for (const tab of [LoginAwards, WholeCollection, DailyRecharge, WeekendHey, LoginAwards])
    activities().ShowWeekendView(true, tab);
  await pass(2);
  expect(screen.Child.children.flatMap(holder => holder.children)).toEqual([await see(Pv_WeekendLoginAward)]);

  // Clears the counts, pushes one item and returns how often the recharge page and the login page
  // were redrawn; the spies stay in place.
  const redrawnByUpdate = () => {
    vi.clearAllMocks();
    activities().OnActivityItemUpdate(403, item(40302, ItemState.claimable));
    return redraws.map(redraw => redraw.mock.calls.length);
  };
  expect(redrawnByUpdate()).toEqual([0, 1]);
  close(screen);
  // After closing, neither page may react to an update, and the manager must have let go of the
  // screen.
  expect([redrawnByUpdate(), activities().weekendView]).toEqual([[0, 0], null]);
});

test('a page that is loading when its screen closes is never built', async () => {
  await enterAsSample();
  await midWeek('幸运巡游');
  activities().ShowWeekMidView(true, EnumMidWeekActType.DailyAct);
  // Closes before the page asked for a line earlier has loaded; two seconds later it must still
  // not exist.
  activities().ShowWeekMidView(false);
  await pass(2);
  expect(Popview_DailyLimitBuy.instance).toBeNull();
});

test('an item without a row is left out, and a page keeps its rows when its activity ends', async () => {
  await enterAsSample();
  vi.spyOn(Debug, 'logWarn').mockImplementation(() => {});
  // No table row belongs to item 1, so the page has to skip it. The warning logger is silenced
  // just before.
  activities().getActivityById(403)?.items.push(item(1, ItemState.claimable));
  await weekend('登录好礼');
  // The empty list ends the activity while its page is open; the three rows remain instead of
  // being cleared.
  activities().SetActivities([]);
  await pass(0.1);
  expect(rows(await see(Pv_WeekendLoginAward))).toHaveLength(3);
});

test('the centre shows the page of the chosen activity, claims, and closes for a link', async () => {
  await enterAsSample(role => role.did('stageWon', 10));
  views().openView(ActivityCenterView);
  const centre = await see(ActivityCenterView);
  expect(centre.actBox0.visible).toBe(false);
  await touch('直播狂欢');
  await see('前往', centre);
  await claim(centre);
  await see('已领取', centre);
  // Following the link takes the player elsewhere, so the centre must close by itself.
  await touch('前往', centre);
  await gone(ActivityCenterView);
});
