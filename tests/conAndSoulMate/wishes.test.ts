/*
 * Plays the soul-mate screens from the player's side: wishes, fashions, the claw machine, its
 * shop, gifts and the roster. A test enters with a sample role, which a callback may change first,
 * opens a page through a step helper, then taps buttons or words and waits for the views that
 * follow. Expectations compare what the screen says with what the role's own record holds. Several
 * tests hold replies back through door.delay or let the clock run in between, so that a tap, a
 * reply and a closing view meet in a chosen order.
 */
import { expect, test } from 'vitest';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { openClawMachine, openWardrobe, openWish, visit } from '../../src/dev/conAndSoulMateSteps';
import { clock, type Sprite } from '../../src/engine';
import { CatchDollView } from '../../src/Modules/CatchDoll/View/CatchDollView';
import { ConAndSoulModel } from '../../src/Modules/ConAndSoulMate/ConAndSoulModel';
import { PopViewActivateFashion } from '../../src/Modules/ConAndSoulMate/View/PopViewActivateFashion';
import { PopViewFashionUpgrade } from '../../src/Modules/ConAndSoulMate/View/PopViewFashionUpgrade';
import { PopViewGiftBatchUse } from '../../src/Modules/ConAndSoulMate/View/PopViewGiftBatchUse';
import { PopViewSmFashion } from '../../src/Modules/ConAndSoulMate/View/PopViewSmFashion';
import { PopViewSmGift } from '../../src/Modules/ConAndSoulMate/View/PopViewSmGift';
import { PopViewSmWish } from '../../src/Modules/ConAndSoulMate/View/PopViewSmWish';
import { PopViewSmWishComplete } from '../../src/Modules/ConAndSoulMate/View/PopViewSmWishComplete';
import { SoulMateListView } from '../../src/Modules/ConAndSoulMate/View/SoulMateListView';
import { SoulMateRoleView } from '../../src/Modules/ConAndSoulMate/View/SoulMateRoleView';
import { WishShopView } from '../../src/Modules/ConAndSoulMate/View/WishShopView';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { tables } from '../../tables';
import { items } from '../../tables/make';
import { enterAsSample, leave } from '../entry';
import { gone, pass, see, slip, texts, touch, touchOutside, until } from '../game';

/**
 * Takes the class and not an instance, because the pop-up may not have opened yet when this is
 * called. It returns once the view is gone, so the caller's next tap does not race with the
 * closing.
 */
async function tapAway(popUp: new () => Sprite) {
  await see(popUp);
  await pass(2);
  await touchOutside();
  await gone(popUp);
}

test('a wish comes true, she changes her fashion, and a doll pays for a ticket', async () => {
  const { role } = await enterAsSample(role => role.give(items(1032008, 5), items(1032012, 1)));
  const wish = await openWish();
  await touch(wish.BtnFulfilWish);
  await see('默契合拍', await see(PopViewSmWishComplete));
  await tapAway(PopViewSmWishComplete);
  await see('吃一口生日蛋糕', wish);
  await touch(wish.BtnFulfilWish);
  // What the role holds covers the first wish but not the second, so this tap ends in the refusal
  // and the wish view stays open until it is closed by its button.
  await see('道具不足');
  await touch(wish.BtnClose);

  const page = await see(SoulMateRoleView);
  await touch(page.BtnFashion);
  const wardrobe = await see(PopViewSmFashion);
  await touch('卸下');
  await touch('穿戴');
  await see('穿戴成功');
  await touch('升星');
  await tapAway(PopViewFashionUpgrade);
  await touch(wardrobe.btnClose);
  // Skin 11 was taken off and put on again, and the one upgrade has raised its entry to 1; a
  // fashion that has just been activated stands at 0.
  expect([role.soulMates[0].skin, role.soulMateFashions[11]]).toEqual([11, 1]);

  await touch(page.BtnCatchDoll);
  const machine = await see(CatchDollView);
  await touch(machine.btnCatch);
  await until(() => machine.iconOnClaw.visible);
  // Which doll is caught is not fixed, so its row is found by the picture on the claw. If no row
  // matched, doll?.wish would be undefined and the comparison below would fail.
  const doll = tables.CatchDoll_Doll.find(({ img }) => img === machine.iconOnClaw.skin);
  // The role is credited while the claw still carries the doll, but the page goes on showing 4
  // tries. It counts down to 3 only by the time the awards are closed, as the next expectation
  // shows.
  expect([role.attr.wish - 300, machine.textRestTimes.text]).toEqual([doll?.wish, '4']);
  await tapAway(AwardsView);
  await see('兴奋度+10');
  expect([machine.textRestTimes.text, machine.textProgress.text]).toEqual(['3', '10/100']);

  // Read after the catch, so the price check below does not depend on how much the doll brought.
  const coins = role.attr.wish;
  await touch(machine.btnWishShop);
  const shop = await see(WishShopView);
  // The tap is limited to the parent of the ticket's name, so that it hits the button of this row
  // and not the same word in another.
  await touch('兑换', (await see('电影票', shop)).parent);
  await touch((await see(ShopBuyView)).b1);
  const ticket = tables.shop.find(({ shop_id }) => shop_id === 27);
  await see(String(coins - ticket!.price), shop);
});

test('the last wish leads to the endless one, also after a roster', async () => {
  await enterAsSample(role => {
    role.soulMates[0].wish = 15;
    role.give(items(1032011, 5), items(1033004, 1));
  });
  await openWish();
  // Asks for the roster again while the wish is open, and leaves time for the reply. The wish must
  // still be usable afterwards, so the next taps go by words and not by a view kept from before.
  getInstance(ConAndSoulModel).BeautyInfoTos(false);
  await pass(0.3);
  await touch('满足心愿');
  await tapAway(PopViewSmWishComplete);
  await see('永恒心愿', await see(PopViewSmWish));
  await touch('满足心愿');
  await see('+60');
});

test("the claw's tiers bring the fragments of her second fashion", async () => {
  // With a full meter and state 0 all three tiers can be claimed at once, without a catch.
  const { role } = await enterAsSample(role => (role.dolls[1] = { id: 1, satisfy: 100, state: 0 }));
  const machine = await openClawMachine();
  for (const tier of ['20', '50', '100']) {
    await touch(tier, machine.awardList);
    await tapAway(AwardsView);
  }
  await touch(machine.btnReturn);
  await touch((await see(SoulMateRoleView)).BtnFashion);
  await touch('可激活');
  await see('6/6');
  await touch('激活');
  await see('绯红圆舞曲', await see(PopViewActivateFashion));
  // Nothing was tapped to wear the new fashion: activating it has also changed her skin to 12.
  expect(role.soulMates[0].skin).toBe(12);
});

test('a double tap activates a fashion once, and she puts it on', async () => {
  const { role } = await enterAsSample(role => {
    // Without this the sample role would already own and wear fashion 11, and there would be
    // nothing to activate.
    role.soulMateFashions = {};
    role.soulMates[0].skin = 0;
    role.give(items(1032012, 2));
  });
  const { btnActivate } = await openWardrobe();
  await touch(btnActivate);
  // The second tap comes before the reaction to the first has been waited for.
  await slip();
  await tapAway(PopViewActivateFashion);
  await see('卸下');
  expect(role.soulMateFashions).toEqual({ 11: 0 });
});

test('the claw leads back to her page after a roster, and to the roster by a link', async () => {
  await enterAsSample();
  const { btnReturn } = await openClawMachine();
  getInstance(ConAndSoulModel).BeautyInfoTos(false);
  await pass(0.3);
  await touch(btnReturn);
  await touch((await see(SoulMateRoleView)).BtnCatchDoll);
  // Nothing has been caught, so the tier cannot be claimed and the tap leads to its reward
  // instead, from where two more taps follow the link to the roster.
  await touch('20', (await see(CatchDollView)).awardList);
  await touch('获取');
  await touch('前往');
  await touch((await see(SoulMateListView)).BtnClose);
  // The way back depends on how the claw was reached. Opened from her page it returned there; now
  // that the roster has led back to it, it returns to the roster.
  await touch((await see(CatchDollView)).btnReturn);
  await touch((await see(SoulMateListView)).BtnClose);
  await gone(SoulMateListView);
});

test('whoever leaves the claw early is told what it has caught, also by a late reply, but not at the login', async () => {
  const { door, role } = await enterAsSample();
  // Expects the claw machine to be open and ends on the page behind it. The return tap follows 0.3
  // seconds after the catch, before the claw is done: with no delay the reply is already in by
  // then, with 1000 it arrives after the machine has closed.
  const leaveEarly = async (delay: number) => {
    door.delay = delay;
    const { btnCatch, btnReturn } = await see(CatchDollView);
    await touch(btnCatch);
    await pass(0.3);
    await touch(btnReturn);
    await see(AwardsView);
    await pass(0.5);
    await touchOutside();
    await gone(AwardsView);
  };
  await openClawMachine();
  await leaveEarly(0);
  await touch((await see(SoulMateRoleView)).BtnCatchDoll);
  await leaveEarly(1000);
  door.delay = 0;
  await pass(1);
  await touch((await see(SoulMateRoleView)).BtnCatchDoll);
  await touch((await see(CatchDollView)).btnCatch);
  await pass(0.3);
  leave();
  await pass(1);
  // All three catches count for the role, but the last one, cut off by leaving, must not open an
  // awards tip.
  expect([role.today('dollCaught'), AwardsTip.IsShowing]).toEqual([3, false]);
});

test('a refused catch frees the button, and the claw goes up again', async () => {
  const { role, door } = await enterAsSample();
  const { btnCatch, claw } = await openClawMachine();
  // Set only after the page has opened, so the page still believes in four free tries and sends
  // the catch. That way the refusal comes from the reply and not from the page's own check.
  role.did('dollCaught', 4);
  door.delay = 500;
  await touch(btnCatch);
  expect(btnCatch.gray).toBe(true);
  await see('次数已用完');
  await pass(1);
  expect([btnCatch.gray, claw.y]).toEqual([false, -341]);
});

test('the claw gives up after ten seconds, and still shows the catch that comes later', async () => {
  const { door } = await enterAsSample();
  const { btnCatch, textRestTimes } = await openClawMachine();
  door.delay = 6000;
  await touch(btnCatch);
  await pass(9.5);
  // The limit is checked from both sides: at 9.5 seconds the button is still blocked, at 10.5 it
  // is free although the awards have not come.
  expect(btnCatch.gray).toBe(true);
  await pass(1);
  expect(btnCatch.gray).toBe(false);
  await pass(2);
  await see(AwardsView);
  expect([btnCatch.gray, textRestTimes.text]).toEqual([false, '3']);
});

test('the claw waits above the dolls for a slow reply, and then grips as always', async () => {
  const { role, door } = await enterAsSample();
  const { btnCatch, claw, clawLeft, iconOnClaw } = await openClawMachine();
  door.delay = 2000;
  await touch(btnCatch);
  await pass(1);
  // Taps again while the first catch waits for its reply; the count of 1 at the end shows that
  // this started no second catch.
  await touch(btnCatch);
  const poses: number[][] = [];
  // push returns the new length, which is never 0, so the condition rests on iconOnClaw.visible
  // alone while a pose is recorded at each check.
  await until(() => poses.push([claw.y, clawLeft.rotation]) && iconOnClaw.visible);
  expect(poses.filter(([, opening]) => opening < 0 || opening > 25)).toEqual([]);
  // y grows downwards, so the maximum is the deepest point. The precision of -1 accepts a
  // difference below 5: for a picture 80 high the claw must turn at about 44, between 39 and 49.
  expect(Math.max(...poses.map(([y]) => y))).toBeCloseTo(12 + 112 - iconOnClaw.height, -1);
  await see(AwardsView);
  expect([btnCatch.gray, role.today('dollCaught')]).toEqual([false, 1]);
});

test('the claw is as quick on a slow phone', async () => {
  await enterAsSample();
  const { btnCatch } = await openClawMachine();
  const times: number[] = [];
  for (const frame of [33, 250]) {
    await touch(btnCatch);
    const start = clock.now;
    // The limit of a minute ends the loop if the button never comes free, so the test fails
    // instead of hanging.
    while (btnCatch.gray && clock.now < start + 60_000) clock.step(frame);
    times.push((clock.now - start) / 1000);
    await tapAway(AwardsView);
  }
  // A precision of 0 accepts a ratio between 0.5 and 1.5. Movement counted in frames instead of
  // time would take about 7.5 times as long at 250 ms as at 33.
  expect(times[1] / times[0]).toBeCloseTo(1, 0);
});

test('VIP 4 catches with all tries at once; then tries are on sale, and the tiers are claimed', async () => {
  const { role } = await enterAsSample(role => (role.vip.exp = 300_000));
  const machine = await openClawMachine();
  await touch(machine.imgCatchMode);
  await touch(machine.btnCatch);
  await tapAway(AwardsView);
  // One catch brings 10, so four tries at once bring 40, which is enough for the first tier below.
  await see('兴奋度+40');
  await touch(machine.btnBuyTimes);
  const offer = await see(AlertVipView);
  // Each round taps twice but must buy once: the offer goes from 5 to 4 and skips no number.
  for (const left of ['每日可购买5/6次', '每日可购买4/6次']) {
    await touch('确定', offer);
    await slip();
    await see(left);
    await pass(1);
  }
  await touch('取消', offer);
  await touch('20', machine.awardList);
  await see(AwardsView);
  expect([machine.textRestTimes.text, role.dolls[1].state]).toEqual(['2', 2]);
});

test('whoever taps on after the last free try buys no other', async () => {
  const { role } = await enterAsSample(role => role.did('dollCaught', 3));
  await touch((await openClawMachine()).btnCatch);
  // Three of the four free tries are used. The taps go on through the last catch and whatever
  // opens after it, and none may land on a purchase.
  for (let taps = 0; taps < 16; taps++) await slip(700);
  expect([role.today('dollCaught'), role.today('dollTryBought')]).toEqual([4, 0]);
});

test('a try that is paid after its offer was closed brings no other offer', async () => {
  const { role, door } = await enterAsSample(role => role.did('dollCaught', 4));
  const machine = await openClawMachine();
  await touch(machine.btnBuyTimes);
  const offer = await see(AlertVipView);
  door.delay = 800;
  await touch('确定', offer);
  // Closes the offer while the delayed purchase is still under way, so the reply finds no offer to
  // refresh and must not open a new one.
  await touch('取消', offer);
  await see('购买成功');
  await pass(1);
  expect([views().getView(AlertVipView), machine.textRestTimes.text, role.today('dollTryBought')]).toEqual([
    null,
    '1',
    1,
  ]);
});

test.each([
  ['imgCatchMode', 'VIP4开启一键抓取'],
  ['btnCatch', '兴奋度已满，请先领取奖励'],
] as const)('%s only says "%s"', async (button, tip) => {
  // One role serves both rows: it is below VIP 4, and its meter is full. The tuples are const so
  // that machine[button] is checked against real members of the view.
  await enterAsSample(role => (role.dolls[1] = { id: 1, satisfy: 100, state: 0 }));
  const machine = await openClawMachine();
  await touch(machine[button]);
  await see(tip);
  expect([machine.btnCatch.gray, machine.imgCatchAll.visible]).toEqual([false, false]);
});

test('the count of gifts stays within what the bag holds, and nothing is no count', async () => {
  await enterAsSample(role => role.give(items(1031001, 5)));
  await visit();
  views().popView(PopViewSmGift);
  await touch('赠送', await see(PopViewSmGift));
  const chooser = await see(PopViewGiftBatchUse);
  await touch(chooser.btn_add10);
  // Ten more are asked for, but the bag limits the count to 5, which makes +50 at 10 for each
  // gift. Taking ten away then stops at 0, and 0 is refused.
  expect(texts(chooser)).toContain('+50');
  await touch(chooser.btn_sub10);
  await touch(chooser.btn_ok);
  await see('请输入正确的数量');
});

test("a soul mate's claw machine is hers, also when links lead there from another's", async () => {
  const { role } = await enterAsSample(role => role.soulMates.push({ ...role.soulMates[0], id: 2, skin: 0 }));
  await touch('20', (await openClawMachine()).awardList);
  await touch('获取');
  await touch('前往');
  await touch('夏知微', await see(SoulMateListView));
  await touch((await see(SoulMateRoleView)).BtnCatchDoll);
  const machine = await see(CatchDollView);
  await touch(machine.btnCatch);
  await tapAway(AwardsView);
  // toMatchObject also compares the length of an array, so this proves that the first soul mate
  // has gained no entry of her own.
  expect(Object.values(role.dolls)).toMatchObject([{ id: 2, satisfy: 10 }]);
  expect(machine.textProgress.text).toBe('10/100');
});
