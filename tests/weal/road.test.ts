/*
 * Walks the welfare centre as a player would: a first day with its claims, a midnight spent on the
 * calendar, and a payment with the rewards that follow. Each test compares the screen with the
 * server's role, which both sides reach through the same running game. Claims clear the red dots
 * step by step, and leaps of the server's clock bring them back.
 */
import { expect, test } from 'vitest';
import { midnight } from '../../server/time';
import { leapTo, openWelfare, turnTo } from '../../src/dev/wealSteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { PanelFirstRechargeView } from '../../src/Modules/Weal/View/PanelFirstRechargeView';
import { enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, see, seeIcon, texts, touch, touchIcon } from '../game';
import { dots, takeAwards } from './steps';

test('a first day: signing in, the first gift, lunch and a code; after midnight all waits again', async () => {
  const { role, server } = await enterAsSample(role => {
    // A role created now is on its first day. The level gifts are marked as taken, so their tab
    // stays out of the list of dots.
    role.base.create_time = role.now;
    Object.assign(role.welfare, { loginDays: 1, loginGifts: [], levelGifts: [1, 2, 3, 4] });
  });
  expect(await hasRedPoint(icons.Icon_Weal)).toBe(true);
  const centre = await openWelfare();
  expect(dots(centre)).toEqual(['签到', '七天登录', '在线体力']);

  await touch(centre.listSign1.cells[0]);
  await takeAwards();
  await see(/本月累计签到\s1\s天/);

  await turnTo('七天登录');
  await touch('领取');
  expect(await takeAwards()).toContain('1万');
  expect(centre.d7b1.label).toBe('已领取');

  await turnTo('在线体力');
  // The number is copied before the claim, so the gain of 50 can be measured against it.
  const { energy } = role;
  await touch('领取');
  await see('获得50点体力');
  expect(role.energy).toBe(energy + 50);

  await turnTo('礼包兑换');
  await touch('兑换');
  await see('请输入兑换码');
  // The leading space is deliberate: a code must be accepted with blanks around its start.
  centre.inputCdKey.text = ' star666';
  await touch('兑换');
  expect(await takeAwards()).toContain('66');
  await touch('兑换');
  await see('这个兑换码已经用过了');
  expect(dots(centre)).toEqual([]);
  await touch(centre.closeBtn);
  expect(await hasRedPoint(icons.Icon_Weal)).toBe(false);

  await openWelfare('签到');
  // At midnight the open centre lights sign-in and the seven days again, but not the meals, since
  // lunch is offered from 12:00.
  await leapTo(server, 2, 0);
  expect(dots(centre)).toEqual(['签到', '七天登录']);
  // Cells count from 0, so index 1 is the 2nd day.
  expect(centre.listSign1.cells.findIndex(cell => cell.lit.visible)).toBe(1);
  await leapTo(server, 2, 12);
  await turnTo('在线体力');
  await see('领取');
});

test('whoever stays on the calendar over midnight signs in for the new day at once', async () => {
  const { server } = await enterAsSample(({ server }) => server.setTime(23, 58));
  // The server tells its time in whole seconds, and so the game is a little late.
  await pass(0.5);
  // Moves the clock 0.6 seconds into the current second, a part that whole seconds cannot tell.
  server.setDate(server.now * 1000 + 600);
  const { listSign1, signHint } = await openWelfare();
  await touch(listSign1.cells[0]);
  await takeAwards();
  expect(signHint.text).toContain('今天已签到');
  // Waits for the seconds left until midnight and 3 more, to outlast that lag: from 23:58:00 this
  // is 123 seconds.
  await pass(midnight(server.now, 1) - server.now + 3);
  expect(signHint.text).toContain('领取今天的礼物');
  await touch(listSign1.cells[1]);
  await takeAwards();
});

test('a test payment brings the first recharge, a tier of all time, and the tiers of the day by letter', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_FirstPay);
  await touch('前往充值');
  (await see(PanelShop)).close();
  expect(await hasRedPoint(icons.Icon_FirstPay)).toBe(false);

  const letters = role.letters.length;
  await touchIcon(icons.Icon_GM);
  const orders = await see(PanelGMView);
  orders.ipt_gm.text = 'pay:30';
  await touch(orders.btn_excu);
  await touch(orders.btn_close);
  expect(await hasRedPoint(icons.Icon_FirstPay)).toBe(true);
  // One payment of 30 brings three letters at once.
  expect(role.letters.length).toBe(letters + 3);

  await touchIcon(icons.Icon_FirstPay);
  await touch('领取奖励');
  await gone(PanelFirstRechargeView);
  expect(await takeAwards()).toContain('5万');
  // Once the reward is taken the icon itself disappears, so looking for it has to fail.
  await expect(seeIcon(icons.Icon_FirstPay)).rejects.toThrow();

  const centre = await openWelfare('累计充值');
  // Read after the payment and the first-recharge gift, so the difference holds this claim alone.
  const { diamond } = role.attr;
  await touch('领取奖励');
  await takeAwards();
  expect(role.attr.diamond).toBe(diamond + 30);
  // The claimed tier 1 sinks below the tiers that are still open.
  expect(centre.totalPayList.array?.map(({ pos }) => pos)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 1]);
  expect(dots(centre)).not.toContain('累计充值');
  expect(texts(centre)).not.toContain('剩余时间');

  await turnTo('七天登录');
  // Two hours are accepted because the countdown runs on while the test plays.
  await see(/^3天1[12]:/, centre);
});
