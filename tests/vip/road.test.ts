/*
 * Follows payments from the GM command to what the player gets: VIP level and pack, month plan,
 * bound diamonds and daily packs. The panel tests change the server's role or clock and then wait
 * for the screen to follow, while the purchase table is checked on the server alone. Taps are
 * doubled and replies delayed on purpose, to show that one purchase is made and paid once.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { tables } from '../../server/tables';
import { AwardState, GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { sdk } from '../../src/Modules/GameSDK/SDKManager';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { dailyPacks } from '../../src/Modules/Vip/DailyPayManager';
import { PanelDailyPay } from '../../src/Modules/Vip/View/PanelDailyPay';
import { PanelInvest } from '../../src/Modules/Vip/View/PanelInvest';
import { PanelVip } from '../../src/Modules/Vip/View/PanelVip';
import { vips } from '../../src/Modules/Vip/VipManager';
import { enterAsSample, leave } from '../entry';
import { hasRedPoint, pass, see, texts, touch, touchIcon, until } from '../game';
import { BareClient } from '../server/client';
import { doubleTap, takeAwards } from './steps';

test('a first payment brings VIP 1 and its pack, a second one a plan that pays on the next day', async () => {
  // Plans, VIP progress and both balances are emptied, so the later sums come from this test's own
  // payments.
  const { role, server, door } = await enterAsSample(role => {
    role.plans = {};
    Object.assign(role.vip, { exp: 0, card: 0 });
    Object.assign(role.attr, { diamond: 0, diamond_white: 0 });
  });
  const money = () => [GoodsType.Diamond, GoodsType.BidDiamond].map(type => role.count([type]));
  PanelGMView.excute('pay:6');
  await see('V1');

  await touchIcon(icons.Icon_Vip);
  const lounge = await see(PanelVip);
  await see('0/240');
  expect(lounge.vipBtnItemRed.visible).toBe(true);
  // The slow reply lets the second tap and the turn of the page happen before the first purchase
  // is answered.
  door.delay = 800;
  await doubleTap(lounge.vipBtnItem);
  await touch(lounge.vipbtnR);
  await takeAwards();
  door.delay = 0;
  // Bit 1 of `buy_state` marks the pack as bought, and 100 bound diamonds show that the two taps
  // paid once.
  expect([vips().info.vip?.buy_state, money()]).toEqual([0b10, [0, 100]]);
  await touch(lounge.vipbtnL);
  await see('已购买');
  expect(lounge.vipBtnItemRed.visible).toBe(false);
  await touch(lounge.closeBtn);

  PanelGMView.excute('pay:30');
  await touchIcon(icons.Icon_Invest);
  const bank = await see(PanelInvest);
  await doubleTap(bank.monthBtn);
  expect(await takeAwards()).toContain('300');
  expect(bank.monthBtn.label).toBe('已投资');
  expect(money()).toEqual([0, 400]);
  expect(texts(bank)).not.toContain('领取');

  // The panel stays open over midnight, so the claim button has to appear without a reopening. The
  // bound balance then runs 100, 400, 500: 300 came with the purchase and 100 with this first
  // daily row.
  server.setTime(24, 0);
  await see('领取');
  await touch(bank.closeBtn);
  expect(await hasRedPoint(icons.Icon_Invest)).toBe(true);
  await touchIcon(icons.Icon_Invest);
  await doubleTap(await see('领取'));
  expect(await takeAwards()).toContain('100');
  await touch(bank.closeBtn);
  expect([await hasRedPoint(icons.Icon_Invest), money()]).toEqual([false, [0, 500]]);
});

test('each purchase of diamonds brings the bound ones that its words promise', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter('新人');
  const { charge } = client.server.rules.commands;
  for (const { id, type, description, firstDesc } of tables.pay) {
    // A pack is bought three times: the first purchase must match `firstDesc`, the later two
    // `description`. The first number in the words is the expected gain, and words without a
    // number promise 0.
    for (const words of type === 1 ? [firstDesc, description, description] : []) {
      const before = role.attr.diamond;
      charge(role, id);
      // A soft expectation lets the loop go on, so one run reports all rows that differ.
      expect.soft([words, role.attr.diamond - before]).toEqual([words, Number(words.match(/\d+/) ?? 0)]);
    }
  }
});

test('a daily pack is sold out once it is paid, until the next day or the next role', async () => {
  const { server } = await enterAsSample(role => role.server.setTime(23, 58));
  await touchIcon(icons.Icon_DailyPay);
  const stall = await see(PanelDailyPay);
  const soldOut = () => stall.listItem.cells.map(cell => cell.gotImg.visible);
  // The payment request goes nowhere; the test completes the order itself with the `charge`
  // command.
  const orders = vi.spyOn(sdk(), 'RequestPayment').mockImplementation(() => {});
  Global.IsIosNative = true;
  // The flag is global, so it is put back even when an expectation fails.
  onTestFinished(() => {
    Global.IsIosNative = false;
  });
  const buy = async () => {
    await doubleTap(await see('6元抢购'));
    // `splice(0)` empties the record, so the second `buy` sees its own order alone. `more` must be
    // empty: a double tap may place one order.
    const [[order], ...more] = orders.mock.calls.splice(0);
    expect(more).toEqual([]);
    PanelGMView.excute(`charge:${order.split('_').at(-1)}`);
    await until(() => soldOut()[1]);
  };
  await buy();
  expect([soldOut(), texts(stall).filter(text => text === '每日限购1次').length]).toEqual([[false, true, false], 2]);
  // From 23:58, 240 seconds lead to about 00:02 on the 2nd.
  await pass(240);
  expect([soldOut(), new Date(server.now * 1000).getDate()]).toEqual([[false, false, false], 2]);

  // The pack is sold out again before leaving, so the state read afterwards proves that leaving
  // cleared it.
  await buy();
  leave();
  expect(dailyPacks().getState(1)).toBe(AwardState.canGet);
});
