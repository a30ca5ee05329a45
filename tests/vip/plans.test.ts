/*
 * Checks the investment plans from three sides: through the panel that a player taps, through the
 * client's `investments()` manager, and through a bare server session. Claims are kept as bits in
 * a plan's `state`, so the tests write that field directly to stand at an edge. Plans are replaced
 * between the manager's checks, which makes the order of those lines matter.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { day } from '../../server/time';
import { GoodsType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { p_invest } from '../../src/Modules/Net/Proto';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { investments } from '../../src/Modules/Vip/InvestManager';
import { PanelInvest } from '../../src/Modules/Vip/View/PanelInvest';
import { enterAsSample, leave } from '../entry';
import { answerAlert, pass, see, touch, touchIcon } from '../game';
import { BareClient } from '../server/client';
import { takeAwards } from './steps';

/**
 * Bit n of `state` is set once row n has been claimed, so 0b1011 means that rows 0, 1 and 3 are
 * taken.
 */
const plan = (type: number, state: number, time = 0) => Object.assign(new p_invest(), { type, state, time });

// Both plans start one claim short of the end: bits 0 to 29 are set for the month, and bits 0 to 6
// of eight for the level plan.
test('the last claim of a month frees the plan, and the last of a level plan the next one', async () => {
  const { role } = await enterAsSample(role => {
    role.base.level = 70;
    role.plans = {
      month: { type: 0, boughtAt: role.now - 30 * day, state: 2 ** 30 - 1 },
      diamond: { type: 1, boughtAt: role.now, state: 0x7f },
    };
  });
  await touchIcon(icons.Icon_Invest);
  const { monthBtn, mulBtn, mulTxt } = await see(PanelInvest);
  await touch('领取');
  expect(await takeAwards()).toContain('100');
  expect(monthBtn.label).toBe('投资');
  expect(monthBtn.disabled).toBe(false);
  expect(investments().getMonthRed()).toBe(false);

  await touch('等级投资');
  expect([mulBtn.label, mulTxt.text]).toEqual(['已投资', '500']);
  await touch('领取');
  await takeAwards();
  expect([mulBtn.label, mulTxt.text]).toEqual(['投资', '1000']);
  // With 199 more the purchase is still refused, and a single further diamond is enough, which
  // pins the price check to the exact amount.
  role.give([GoodsType.Diamond, 199]);
  await touch(mulBtn);
  await answerAlert(/钻石不足/, '取消');
  role.give([GoodsType.Diamond, 1]);
  await pass(0.5);
  await touch(mulBtn);
  await takeAwards();
  expect(mulBtn.label).toBe('已投资');
  expect(investments().info.diamond?.type).toBe(4);
  expect(investments().buyDiamondId).toBe(-1);
});

test('the rules at their edges', async () => {
  await enterAsSample();
  investments().info.month = plan(0, 0b1011, 4);
  const keys = investments()
    .getMonthList()
    .map(({ key }) => key);
  // Claimed rows sink to the end, and both parts keep their ascending order.
  expect([keys.slice(0, 3), keys.slice(-3)]).toEqual([
    [2, 4, 5],
    [0, 1, 3],
  ]);

  const groups = [
    [2, 0x7f, 1],
    [2, 0xff, 4],
    [5, 0xff, 4],
  ];
  // A level plan moves on to the next group once all eight bits are set: type 2 starts at 1 with
  // 0x7f and at 4 with 0xff. Type 5 stays at 4 even when full.
  for (const [type, state, first] of groups) {
    investments().info.diamond = plan(type, state);
    expect([investments().getMulStartId(), investments().getMulRed()]).toEqual([first, false]);
  }

  investments().info.diamond = null;
  // With no earlier plan to compare with, a claimed bit brings no awards.
  investments().updateItem(plan(1, 0b1));
  expect([AwardsTip.IsShowing, investments().getMulRed()]).toEqual([false, true]);
  // Bits 1 and 2 are new here and do bring awards; the stray bit 20 must not disturb them.
  investments().updateItem(plan(1, 0b111 | (1 << 20)));
  expect(await takeAwards()).toContain('300');
  investments().updateItem(null);
  expect([investments().info.month, AwardsTip.IsShowing]).toEqual([null, false]);
  leave();
  expect(investments().ShowRedPoint()).toBe(false);
});

test('the server sells one plan of a kind, and pays each row once, when it is due', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  const buy = (type: number) => client.ask('m_invest_buy_tos', { type }).succ;
  const claim = ([type, id]: number[]) => client.ask('m_invest_get_tos', { type, id }).succ;
  expect([0, 4, 9, 2, 1, 1].map(buy)).toEqual([false, false, false, false, true, false]);
  const refused = [
    [0, 1],
    [0, 3],
    [1, 0],
    [1, 5],
    [2, 1],
    [1, 9],
  ];
  // `filter` keeps the claims that succeed, so a failure names the very pairs that were wrongly
  // paid.
  expect(refused.filter(claim)).toEqual([]);
  expect(
    [
      [0, 2],
      [0, 2],
      [1, 4],
    ].map(claim),
  ).toEqual([true, false, true]);
  expect([role.attr.diamond_white, role.attr.diamond]).toEqual([300, 500 + 500 + 100 + 400]);
});
