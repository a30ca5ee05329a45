/*
 * Covers the rules of the welfare centre: sign-in, seven-day and level gifts, meals and recharge
 * tiers. Panel tests enter as the sample role and move the server's clock, while tests with
 * `BareClient` ask the server directly and need no screen. Several tests set a reply delay to make
 * taps overlap, and others write the client's data and then announce the change, as a reply would.
 * Limits are tried on both sides, such as the minute before and after a meal.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { day } from '../../server/time';
import { tell } from '../../src/Common';
import { leapTo, openWelfare, turnTo } from '../../src/dev/wealSteps';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { icons } from '../../src/Modules/Common/links/icons';
import { links } from '../../src/Modules/Common/links/NavigateManager';
import { net } from '../../src/Modules/Net/NetManager';
import { m_gift_signin_tos } from '../../src/Modules/Net/Proto';
import { TipsNotice } from '../../src/Modules/TipAlert/TipsNotice';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { PanelCharge } from '../../src/Modules/Vip/View/PanelCharge';
import { PanelWeal } from '../../src/Modules/Weal/View/PanelWeal';
import { weal } from '../../src/Modules/Weal/WealManager';
import { enterAsSample, leave } from '../entry';
import { hasRedPoint, pass, see, texts, touch, touchIcon, touchOutside } from '../game';
import { BareClient, wait } from '../server/client';
import { dots, takeAwards } from './steps';

// Spies sit on objects that outlive a test, so without this their replacements would reach into
// the next one.
afterEach(() => vi.restoreAllMocks());

// VIP experience doubles the gift of day 6 from 20 to 40, but leaves day 31 at 20.
test.each([
  { day: 31, exp: 6000, count: 20 },
  { day: 6, exp: 0, count: 20 },
  { day: 6, exp: 6000, count: 40 },
])('day $day with $exp VIP experience: two taps sign in once, and what shows is given', async ({ day, exp, count }) => {
  const { role, server, door } = await enterAsSample(role => Object.assign(role.vip, { exp }));
  await leapTo(server, day, 9);
  const { listSign1 } = await openWelfare();
  // The spy adds to this same array later on, so taking it before the taps is enough.
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  const { diamond } = role.attr;
  const today = listSign1.cells[day - 1];
  // The reply is still on its way at the second tap, so the client must hold that tap back by
  // itself.
  door.delay = 200;
  await touch(today);
  await touch(today);
  expect(await takeAwards()).toContain(String(count));
  // Other requests may be sent meanwhile; one sign-in is what counts.
  expect(calls.filter(([tos]) => tos instanceof m_gift_signin_tos)).toHaveLength(1);
  expect(role.attr.diamond).toBe(diamond + count);
  // Cells without the mark yield an empty list, which `flatMap` drops, leaving the numbers of the
  // signed days.
  expect(listSign1.cells.flatMap(cell => (cell.img2.visible ? cell.day.text : []))).toEqual([String(day)]);
});

test('a prize for three sign-ins waits from the third, and the next month begins empty', async () => {
  // Two days are signed already, so the sign-in on the 31st is the third and makes the prize due.
  const { server } = await enterAsSample(role => role.welfare.signed.push(1, 2));
  await leapTo(server, 31, 9);
  const centre = await openWelfare();
  const [prize] = centre.listSign2.cells;
  expect(prize.dot.visible).toBe(false);
  await touch(centre.listSign1.cells[30]);
  await takeAwards();
  expect(dots(centre)).toContain('签到');
  await touch(prize);
  await takeAwards();
  expect([prize.img1.visible, dots(centre).includes('签到')]).toEqual([true, false]);

  // Day 32 counted from 1 January is 1 February, so the count falls to 0 and today's sign-in waits
  // again.
  await leapTo(server, 32, 0);
  expect(texts(centre)).toContain('2026年2月');
  expect(prize.img1.visible).toBe(false);
  expect(weal().getSignNum()).toBe(0);
  expect(weal().getRedSign1()).toBe(1);
});

test('what two quick taps have brought shows one after the other', async () => {
  // Three sign-ins make the prize claimable at once, so both taps are valid requests.
  const { server, door } = await enterAsSample(role => role.welfare.signed.push(1, 2, 3));
  await leapTo(server, 31, 9);
  const centre = await openWelfare();
  door.delay = 200;
  await touch(centre.listSign1.cells[30]);
  await touch(centre.listSign2.cells[0]);
  const awards = await see(AwardsView);
  await pass(1.5);
  const read = [texts(awards)];
  await touchOutside();
  await pass(1.5);
  // The same view is read twice: after the first touch outside, it shows the second awards.
  read.push(texts(awards));
  await takeAwards();
  expect(read).toEqual([expect.arrayContaining(['20']), expect.arrayContaining(['3'])]);
});

test('the seven days open on the first gift that waits, keep a chosen day, and move on after a claim', async () => {
  // Days 1 to 4 are reached and gifts 1 and 3 taken, so 2 and 4 wait. After the claim of 2 the
  // choice skips 3 and lands on 4.
  await enterAsSample(role => Object.assign(role.welfare, { loginDays: 4, loginGifts: [1, 3] }));
  const centre = await openWelfare('七天登录');
  const shows = () => [centre.d7ChooseId, centre.d7b1.label];
  expect(shows()).toEqual([2, '领取']);
  // Day 5 is not reached yet, but a choice made by hand must survive a change of tabs.
  await touch('5', centre.list71);
  await turnTo('签到');
  await turnTo('七天登录');
  expect(shows()).toEqual([5, '天数不足']);
  await touch('2', centre.list71);
  await touch(centre.d7b1);
  await takeAwards();
  expect(shows()).toEqual([4, '领取']);
});

test('a newcomer who returns after the seven days finds what was earned in the mail, once', () => {
  const server = new GameServer({ seed: 1 });
  const client = new BareClient(server);
  const role = client.enter('新人');
  client.leave();
  wait(server, 8 * day);
  const again = new BareClient(server);
  again.enter('新人');
  // Another day passes after the return, to show that the letter is not sent a second time.
  wait(server, day);
  expect(role.letters.filter(({ text }) => String(text.args?.[0]).includes('七天登录'))).toHaveLength(1);
  again.ask('m_letter_attach_onekey_tos');
  expect(role.cards.map(({ id }) => id)).toContain(2003);
});

test('a level gift whose stock was lowered after more had taken it is sold out', () => {
  const server = new GameServer();
  // These 51 roles hold gift 6 without having claimed it through the server, which puts the number
  // of takers above the stock. What is left must then count as nothing, not as a negative amount.
  for (let i = 0; i < 51; i++) new BareClient(server).enter(`早起${i}`).welfare.levelGifts = [6];
  const client = new BareClient(server);
  const role = client.enter('晚到');
  role.base.level = 60;
  client.ask('m_gift_level_tos', { id: 6 });
  expect(role.welfare.levelGifts).toEqual([]);
});

test('what is paid in the running week counts until its end, however old the server is', () => {
  const server = new GameServer({ seed: 1 });
  const client = new BareClient(server);
  // `now` is copied at entry and does not move with the clock, so the 30 days are added by hand
  // below.
  const { now } = client.enter('新人');
  wait(server, 30 * day);
  const week = client.ask('m_pay_get_info_tos').data?.last_open_week ?? 0;
  // The week's number times seven days gives its end. For a role that entered at the opening, day
  // 30 lies in week 5, which ends on day 35 and leaves 5 days. A missing reply counts as week 0
  // and fails the check.
  const left = server.opened + week * 7 * day - (now + 30 * day);
  expect(left).toBeGreaterThan(0);
  expect(left).toBeLessThanOrEqual(7 * day);
});

// The seven-day tab is there at an age of 6 days and gone at 7. The meals need level 5 at an age
// of 6 days, yet show at level 4 once the role is 7 days old.
test.each([
  { age: 6, level: 4, tabs: '签到 等级礼包 七天登录 累计充值 礼包兑换' },
  { age: 6, level: 5, tabs: '签到 等级礼包 七天登录 累计充值 在线体力 礼包兑换' },
  { age: 7, level: 4, tabs: '签到 等级礼包 累计充值 在线体力 礼包兑换' },
])('the tabs of a role of $age days and level $level, opened by a link', async ({ age, level, tabs }) => {
  await enterAsSample(role => Object.assign(role.base, { level, create_time: role.now - age * 86_400 }));
  PanelWeal.openPage(['累计充值']);
  const { tabNax } = await see(PanelWeal);
  expect(tabNax.labels.join(' ')).toBe(tabs);
  expect(tabNax.labels[tabNax.selectedIndex]).toBe('累计充值');
});

test('a link to another of its pages turns the open centre to it', async () => {
  await enterAsSample();
  const centre = await openWelfare();
  // The text is looked for in the centre that was already open, so the link must turn its page in
  // place.
  links().OnLink(38);
  await pass(0.1);
  expect(texts(centre)).toContain('午餐');
});

test('a level gift sinks when it is taken; one that is sold out has no button and no red point', async () => {
  await enterAsSample(role => Object.assign(role.welfare, { levelGifts: [2, 3] }));
  const centre = await openWelfare('等级礼包');
  // Gifts 2 and 3 are taken, so the first cell is gift 1. Once claimed it sinks too, above them,
  // because the taken ones are sorted by id.
  await touch(centre.listLev.cells[0].btn1);
  await takeAwards();
  expect(centre.listLev.array.map(({ id }) => id)).toEqual([4, 5, 6, 1, 2, 3]);
  // The second cell now holds gift 5, which asks for a higher level.
  await touch(centre.listLev.cells[1].btn1);
  await see('等级不足');

  // Emptying the list in place leaves no stock for the gifts. The view must then be told to
  // redraw, as no reply from the server does it here.
  weal().level?.left.splice(0);
  weal().updateView();
  await pass(0.1);
  expect(texts(centre.listLev.cells[0])).not.toContain('领 取');
  expect(dots(centre)).not.toContain('等级礼包');
});

// Lunch is free from 12:00 up to and including 14:00; from 14:01 it can be made up for 10
// diamonds.
test.each([
  [11, 59, []],
  [12, 0, ['领取']],
  [14, 0, ['领取']],
  [14, 1, ['补领', '10']],
])('lunch at %i:%i by the server, with a device clock that is hours off', async (hour, minute, offer) => {
  const { server } = await enterAsSample();
  // The server last spoke in the morning: only the clock tells.
  await leapTo(server, 2, 9);
  await leapTo(server, 2, hour, minute);
  // The flag is 1 for a paid offer as well as for a free one.
  expect(weal().GetEnetgyGlag()).toBe(Number(offer.length > 0));
  const centre = await openWelfare('在线体力');
  expect(texts(centre.item5.findChild('Energy1/btnGet'))).toEqual(offer);
});

test('a meal that ends while the table shows is not paid unasked, and then once', async () => {
  const { role, server, door } = await enterAsSample();
  const centre = await openWelfare('在线体力');
  const { diamond } = role.attr;
  // On a slow line the table still shows it as free.
  door.delay = 1500;
  await leapTo(server, 1, 16, 59);
  // This asks for a free meal that is over by now. The server has to refuse it with a hint and
  // take no diamonds, since the player never agreed to pay.
  await touch('领取');
  const late = await see('补领');
  await see('用餐时间已过，可以补领');
  expect(role.attr.diamond).toBe(diamond);

  // A server may tell of tea in the same reply: it must not be taken for the meal that was eaten.
  role.toldMeals = null;
  door.delay = 200;
  await leapTo(server, 1, 17);
  // Both taps fall within the delay, yet the meal may cost its 10 diamonds once.
  await touch(late);
  await touch(late);
  await pass(3);
  // With an extension of four characters such as ".png", `at(-5)` is the last character of the
  // picture's name, as in "4" of "x4.png".
  const cards = centre.energyView?.energyItemArry.map(({ imgStatus }) => imgStatus.visible && imgStatus.skin?.at(-5));
  expect(cards).toEqual(['4', '2', '3']);
  expect(role.attr.diamond).toBe(diamond - 10);
});

test('a notice calls to tea, and the icon gets its red point', async () => {
  const { server } = await enterAsSample(role => {
    // What could light the icon earlier is marked as done, so the red point after 17:00 comes from
    // tea.
    Object.assign(role.welfare, { signed: [1], loginGifts: [1, 2, 3, 4], levelGifts: [1, 2, 3, 4] });
    role.did('mealEaten:1');
  });
  const notices = vi.spyOn(TipsNotice, 'showMsg');
  await leapTo(server, 1, 16, 59);
  expect(await hasRedPoint(icons.Icon_Weal)).toBe(false);
  // From 16:59 this runs a good minute past the start of tea, long enough to reveal a second
  // notice.
  await pass(130);
  expect(await hasRedPoint(icons.Icon_Weal)).toBe(true);
  expect(notices.mock.calls.filter(([{ data }]) => data?.msg.includes('下午茶'))).toHaveLength(1);
});

test('the next role finds nothing of this one', async () => {
  await enterAsSample();
  // Opening a page first fills the manager, so the nulls below show that leaving emptied it.
  await openWelfare('累计充值');
  leave();
  expect(weal()).toMatchObject({ info: null, level: null, rechargeData: null, view: null });
});

// With 500 diamonds paid that day the tiers of 60 and 300 are reached and 980 is not. The flags
// name the claimed tiers from 1, while `page` counts from 0, so page 2 is the tier of 980.
test.each<[string, number[], page: number | undefined, diamonds: string, button: string]>([
  ['the first tier that waits', [1], undefined, '300', '领取奖励'],
  ['the first, when none waits', [1, 2], undefined, '60', '已领取'],
  ['the tier of a link', [], 2, '980', '未达成'],
  ['the first, for a link to no tier', [1], 9, '60', '已领取'],
])('the tiers of a day open on %s', async (_, acc1day_reward_flags, page, diamonds, button) => {
  await enterAsSample();
  Object.assign(weal().rechargeData ?? {}, { last_day_diamond: 500, acc1day_reward_flags });
  // The data was written behind the client's back, so the event has to tell the icon to look
  // again.
  tell(CommonEnum.EventKey_RechargeAwardUpdate);
  // Two tiers are reached, so the point stays lit while fewer than two are claimed.
  expect(await hasRedPoint(icons.Icon_Charge)).toBe(acc1day_reward_flags.length < 2);
  PanelCharge.showPage(page);
  const { mt1, btnGet, btnPay } = await see(PanelCharge);
  expect([mt1.text, ...texts(btnGet), ...texts(btnPay)]).toEqual([diamonds, button]);
});

test('each day that was paid for opens the tier at its place', async () => {
  await enterAsSample();
  // One entry stands for each paid day, and its value tells whether the tier was claimed: the
  // first is taken, the second waits, and the third day is still to be paid.
  Object.assign(weal().rechargeData ?? {}, { acc3day_reward_flags: [{ value: 1 }, { value: 0 }] });
  await touchIcon(icons.Icon_Charge);
  const { listItem } = await see(PanelCharge);
  await see('累计3天充值300钻石（2/3）');
  expect(listItem.cells.map(({ btn1 }) => texts(btn1))).toEqual([[], ['领取'], ['未达成']]);
});

test('the server counts a day once however it is paid, and begins the next at nothing', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  const pay = (yuan: number) => role.server.rules.commands.pay(role, yuan);
  // Earlier letters are dropped, so the three counted below come from these payments.
  role.letters = [];
  expect(client.ask('m_pay_first_pay_tos').succ).toBe(false);
  // Three payments of 20 on one day make 600 diamonds in total but count as a single paid day.
  for (const yuan of [20, 20, 20]) pay(yuan);
  expect(role.letters).toHaveLength(3);
  wait(role.server, 86_400);
  // The new day's figures are read from what the server sent unasked: the total stays at 600, the
  // day's sum is 0.
  expect(client.heard('m_pay_get_info_toc').at(-1)?.data).toMatchObject({ diamond: 600, last_day_diamond: 0 });
  pay(30);
  // Four payments on two days give two entries.
  expect(client.ask('m_pay_get_info_tos').data?.acc3day_reward_flags).toHaveLength(2);
  // Tier 1 is paid once, its repeat is refused, and so is tier 4, which is not due.
  expect([1, 1, 4].map(pos => client.ask('m_pay_gain_pay_tos', { pos }).succ)).toEqual([true, false, false]);
});
