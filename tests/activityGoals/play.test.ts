/*
 * Plays the achievement, seven-day and party screens by taps in a running game, and checks what
 * they show against the role on the server. A test enters with enterAsSample, whose callback
 * shapes the role beforehand; later deeds go in through role.did or role.reached and travel to the
 * client while time passes. The helpers pass, see and gone drive the game's clock, so the order of
 * taps and waits matters. Red points are checked twice over, on the main icon and inside the
 * screen, because claims, deeds and midnight must move both.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { day, midnight } from '../../server/time';
import { getInstance } from '../../src/Common';
import type { Picture, Sprite } from '../../src/engine';
import { PanelAchievementView } from '../../src/Modules/Achievement/View/PanelAchievementView';
import { ActivityManager, activities } from '../../src/Modules/Activity/ActivityManager';
import { ActivityModel } from '../../src/Modules/Activity/ActivityModel';
import { Panel_SevenDay } from '../../src/Modules/Activity/View/Panel_SevenDay';
import { PanelParty } from '../../src/Modules/Activity/View/PanelParty';
import { ShopType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { shops } from '../../src/Modules/Dust/DustShopManager';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { MainUiManager } from '../../src/Modules/MainUI/MainUiManager';
import { net } from '../../src/Modules/Net/NetManager';
import { tables } from '../../tables';
import { series } from '../../tables/goals/achievements';
import { targets } from '../../tables/goals/sevenDays';
import { enterAsNewcomer, enterAsSample, type Visit } from '../entry';
import { gone, hasRedPoint, pass, see, texts, touch, touchIcon, touchOutside } from '../game';

// The party test spies on SendTos of net(); restoring here keeps that spy out of the test that
// follows it.
afterEach(() => vi.restoreAllMocks());

/**
 * Asks the player to tap anywhere to go on; claim() takes its coming and going as the sign that an
 * award was shown and dismissed.
 */
const awardsHint = '点击任意位置继续';

/**
 * Returns only when the hint is gone, so a second claim straight after cannot mistake the first
 * hint for its own. Passing a screen as within keeps the search for a label inside that screen.
 */
async function claim(target: Sprite | string, within?: Sprite) {
  await touch(target, within);
  await see(awardsHint);
  await pass(1);
  await touchOutside();
  await gone(awardsHint);
}

/** The last minutes go by in short frames, in which the game sets its clock right again. */
async function passMidnight({ role }: Visit) {
  // Entered at 23:00, this passes 3600 - 120 = 3480 seconds and stops at 23:58; the next 190
  // seconds end at 00:01:10, well into the new day.
  await pass(midnight(role.now, 1) - role.now - 120);
  await pass(190);
}

test('achievements: the screen leads from claim to claim, and the red point goes with the last', async () => {
  const { role } = await enterAsSample(role => {
    // The spread comes first so that 15 and 45 override their 9. The other series stand at 9 and
    // stay quiet, which leaves these two to react to the deeds below.
    role.achieved = { ...Object.fromEntries(series.map(({ type }) => [type, 9])), 15: 1, 45: 1 };
  });
  expect(await hasRedPoint(icons.Icon_Achievement)).toBe(false);
  role.did('dollCaught', 50);
  await pass(1);
  expect(await hasRedPoint(icons.Icon_Achievement)).toBe(true);

  await touchIcon(icons.Icon_Achievement);
  const screen = await see(PanelAchievementView);
  await see('娃娃收藏家');
  // Done while the screen is open, so the new claim must reach a list that is already drawn.
  role.reached('giftSent', 112);
  await see('大方的老板');
  // The two claimable series sit under different tabs, the first and the last.
  expect(screen.topNav.redPointState).toEqual([true, false, false, true]);

  const diamonds = role.attr.diamond;
  await claim('领取奖励', screen);
  // No tab is tapped between the two claims: the second button is found because the screen has
  // moved on to the other tab by itself.
  await claim('领取奖励', screen);
  await see('这一类成就已全部达成！');
  expect(role.attr.diamond).toBe(diamonds + 40 + 40);
  // Back on the first tab by hand. The next step reads 112/1000, so progress is a running total
  // that a claim does not use up.
  screen.topNav.selectedIndex = 0;
  await see('累计送出1000份礼物 (112/1000)');
  await touch(screen.btn_close);
  expect(await hasRedPoint(icons.Icon_Achievement)).toBe(false);
});

test('seven days: a target fills the bar, a box opens, the present is taken, and midnight opens a day', async () => {
  const visit = await enterAsSample(role => {
    // Everything with an id below 500 is claimed except 401, which leaves one open target on day
    // 4.
    role.sevenDays.targets = targets.filter(({ id }) => id < 500 && id !== 401).map(({ id }) => id);
    role.sevenDays.boxes = [1, 2];
    // did() adds to the total, so the difference brings the score to exactly 880 whatever the
    // sample role had before.
    role.did('sevenScore', 880 - role.total('sevenScore'));
    // The presents of days 1 to 3 are taken; that of day 4, 2041, stays open for the claim further
    // down.
    for (const present of [2011, 2021, 2031]) role.did(`bought:${present}`);
  });
  expect(await hasRedPoint(icons.Icon_SevenDayGoal)).toBe(true);
  await touchIcon(icons.Icon_SevenDayGoal);
  const screen = await see(Panel_SevenDay);
  // Gives day numbers counted from 1, not indexes: a red point on the fourth button yields [4].
  const dots = () => screen.btnDayList.flatMap((button, i) => (button.findChild('btnRedPoint').visible ? i + 1 : []));
  const box = screen.giftBox3.findChild('clickArea');
  expect(dots()).toEqual([4]);
  await touch('第5天');
  await see('未达到开放天数');
  // With 880 points the box is still out of reach, so a tap shows what it holds instead of opening
  // it.
  await touch(box);
  await see('900积分奖励');
  await touch(screen.giftBox4.findChild('clickArea'));
  await see('1200积分奖励');
  await touchOutside();

  // This target is worth 20 points: 880 + 20 = 900, just the bound of the third box. The claimed
  // row stays in the list.
  await claim('领 取', screen);
  expect(screen.targetList.array).toEqual([401, 402, 403]);
  expect(screen.labScore.text).toBe('900');
  expect(screen.Progress.width).toBe(378);
  // The same click area that gave a preview at 880 points now claims.
  await claim(box);
  expect(box.parent.findChild<Picture>('giftImg').skin).toBe('Guild/lw_k_3.png');
  await touch('福利礼包');
  // The label is the price of the free present. It was the last thing open on day 4, so the dots
  // vanish afterwards.
  await claim('  0', screen);
  expect(dots()).toEqual([]);
  await touch(screen.btnReturn);
  await pass(1);
  expect(await hasRedPoint(icons.Icon_SevenDayGoal)).toBe(false);

  await touchIcon(icons.Icon_SevenDayGoal);
  // The screen stays open over midnight, so it has to unlock the next day without being opened
  // again.
  await passMidnight(visit);
  // Index 5 is the first grey button, that is day 6; days 1 to 5 are open.
  expect([dots(), screen.btnDayList.map(({ gray }) => gray).indexOf(true)]).toEqual([[5], 5]);
  await touch('第5天');
  await touch('香车宝马');
  await claim('领 取', screen);
  await touch('福利领取');
  await pass(0.1);
  await claim('领 取', screen);
  // The second row's link leads to a shop, and following it must also take the seven-day screen
  // out of play.
  await touch('前 往', screen.targetList.$cells[1]);
  await see(PanelShop);
  expect(screen.IsActive()).toBe(false);
});

test('the shop of the seven days keeps its order while the player buys, and puts what is sold out last the next time', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_SevenDayGoal);
  const screen = await see(Panel_SevenDay);
  await touch('福利礼包');
  await pass(0.1);
  const price = '  80';
  // A copy, since comparing the list with itself would hide a sort done in place.
  const offers = [...(screen.targetList.array ?? [])];
  await claim(price, screen);
  await claim(price, screen);
  // Both taps hit the same offer: had the list been sorted again after the first purchase, the
  // second could have landed on another one.
  expect(role.total('bought:2042')).toBe(2);
  expect(screen.targetList.array).toEqual(offers);
  // Leaving the tab and coming back builds the list anew, and now the sold-out 2042 moves to the
  // end.
  await touch('福利领取');
  await touch('福利礼包');
  expect(screen.targetList.array).toEqual([2043, 2041, 2042]);
});

// The second column turns an offer's limit into the number already bought: a limit of 3 gives 0 in
// the first case and 2 in the second.
test.each([
  ['has bought nothing', () => 0],
  ['has left one of each bargain', (limit: number) => limit - 1],
])('the free offer of each day lies last for who %s, so that no slip pays', async (_, bought) => {
  const bargains = tables.shop.filter(({ shop_id, price }) => shop_id === ShopType.sevenShop && price > 0);
  await enterAsSample(role => {
    // Six days after its creation the role is on day 7, so every day button can be opened.
    role.base.create_time = role.now - 6 * day;
    for (const { id, total_cnt = 0 } of bargains) role.did(`bought:${id}`, bought(total_cnt));
  });
  await touchIcon(icons.Icon_SevenDayGoal);
  const screen = await see(Panel_SevenDay);
  const last: (number | undefined)[] = [];
  for (const button of screen.btnDayList) {
    await touch(button);
    await touch('福利礼包');
    last.push(screen.targetList.array.at(-1));
  }
  // The first shop_id of a day's row is its free offer, which must close the list where a hasty
  // tap is least likely to pay.
  expect(last).toEqual(tables.target_seven.map(({ shop_id }) => shop_id[0]));
});

test('a new day lights the icon of the seven days, and their last second takes it away', async () => {
  const visit = await enterAsSample(role => {
    // Five days back puts the role on day 6, so the midnight below opens the seventh and last day.
    role.base.create_time = role.now - 5 * day;
    role.sevenDays.targets = targets.filter(({ day }) => day < 7).map(({ id }) => id);
    role.sevenDays.boxes = [1, 2];
    // In this loop day is a number from 1 to 6 that hides the imported length of a day; the ids
    // run from 2011 to 2061.
    for (let day = 1; day < 7; day++) role.did(`bought:${2001 + 10 * day}`);
  });
  expect(await hasRedPoint(icons.Icon_SevenDayGoal)).toBe(false);
  await passMidnight(visit);
  expect(await hasRedPoint(icons.Icon_SevenDayGoal)).toBe(true);

  await touchIcon(icons.Icon_SevenDayGoal);
  const screen = await see(Panel_SevenDay);
  // The end is the last second that still counts, one before the coming midnight.
  expect(activities().sevenGoalEndTime).toBe(midnight(visit.role.now, 1) - 1);
  await passMidnight(visit);
  expect(screen.labDay.text).toBe('已结束');
  // The button is still there after the end, but a tap brings a refusal instead of an award.
  await touch('领 取', screen);
  await see('活动已经结束了');
  expect(MainUiManager.isOpen(null, icons.Icon_SevenDayGoal)).toBe(false);
});

test("a present alone lights the icon of the seven days, though its shop's reply is late", async () => {
  const { door } = await enterAsSample(role => {
    role.sevenDays.targets = targets.map(({ id }) => id);
    role.sevenDays.boxes = [1, 2];
  });
  // Dropping the loaded shop data means the red point cannot rest on what came at entry; with
  // targets and boxes claimed, it has to come from the delayed offers.
  shops().CleanData();
  door.delay = 1500;
  getInstance(ActivityModel).m_seven_target_query();
  await pass(8);
  expect(await hasRedPoint(icons.Icon_SevenDayGoal)).toBe(true);
});

test('the party: points come by deeds, a double tap claims once, and the new day keeps the points', async () => {
  const visit = await enterAsSample();
  const { role, door } = visit;
  expect(await hasRedPoint(icons.Icon_Party)).toBe(true);
  await touchIcon(icons.Icon_Party);
  const screen = await see(PanelParty);
  const points = () => texts(screen.numList).join('');
  // The remainder is the item's place within its party: 803 gives 3.
  const order = () => screen.listItem.array?.map(({ id }) => id % 100);
  expect([points(), order()]).toEqual(['160', [2, 3, 4, 5, 6, 1]]);

  // The spy still sends the messages, and calls is a live array that also holds what is sent
  // later.
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  // Holding the reply back lets the second tap land before the first has been answered, yet one
  // request may go out.
  door.delay = 300;
  await touch('领 取', screen);
  await claim('领 取', screen);
  expect(calls.filter(([tos]) => tos.constructor.name === 'm_party_get_tos')).toHaveLength(1);
  // Item 2 has been claimed and drops from the front to the end.
  expect(order()).toEqual([3, 4, 5, 6, 1, 2]);
  door.delay = 0;

  role.did('stageFight', 5);
  await see('还差10嗨点');
  expect([points(), screen.list.array?.at(-1)?.title]).toEqual(['190', '挑战关卡']);
  await touch(screen.closeBtn);
  await pass(1);
  expect(await hasRedPoint(icons.Icon_Party)).toBe(false);

  await touchIcon(icons.Icon_Party);
  await passMidnight(visit);
  await see('0/5', screen.list);
  // Yesterday's 190 points stay and the new day adds 10, while the daily count starts again at
  // 0/5.
  expect([points(), order()?.[0]]).toEqual(['200', 3]);

  // setDate takes milliseconds and role.now is in seconds. The jump ends the party, which must
  // close the open panel and take its icon along.
  role.server.setDate((role.now + 20 * day) * 1000);
  await gone(PanelParty);
  await pass(1);
  expect(MainUiManager.isOpen(null, icons.Icon_Party)).toBe(false);
  expect(texts()).not.toContain('派对');
});

test('the next role has nothing of the last one', async () => {
  await enterAsSample();
  await enterAsNewcomer();
  // Fetched after the second entry, so it shows what the newcomer sees, not what the sample role
  // left behind.
  const activity = activities();
  expect(activity).toMatchObject({ newSevenScore: 0, newSevenGotAward: [] });
  expect(activity.ShowRedPoint()).toBe(false);
  // Part of the first day is already gone, so the time left is a little under seven days and is
  // rounded up.
  expect(Math.ceil(activity.SevenGoalLeftTime() / day)).toBe(7);
  expect(activity.getPartyItem(ActivityManager.hiId)?.cur).toBe(10);
});
