/*
 * Drives purchase offers from the tap to the balance on the server's role, with prices that move
 * while an offer is open and with bound diamonds that run short. The callback of enterAsSample
 * prepares the role before play, the tests then open an offer on the screen, and both the shown
 * price and role.attr are compared. In role.attr, diamond holds the bound diamonds and
 * diamond_white the ones that make up for them.
 */
import { expect, test } from 'vitest';
import type { Deed } from '../../server/deeds';
import { middleOf } from '../../src/Common';
import { midWeek } from '../../src/dev/activityWeekSteps';
import { openClawMachine } from '../../src/dev/conAndSoulMateSteps';
import { openKickChallenge } from '../../src/dev/guildSteps';
import { openContests } from '../../src/dev/matchSteps';
import { openProgramme } from '../../src/dev/webCastActivitySteps';
import { pointer, type Sprite } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { MatchAlertVipView } from '../../src/Modules/Match/View/MatchAlertVipView';
import { offerEnergy } from '../../src/Modules/PVE/energyPurchase';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { offerRun } from '../../src/Modules/WebCastActivity/runPurchase';
import { tables } from '../../tables';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, touchIcon, until } from '../game';

// Two purchases cost 5 and then 10. The first leaves 3 of the 8 bound diamonds; the second takes
// those 3 and, after the yes, 7 of the 100 others, which gives 0 and 93.
test('energy is offered at its true price wherever the player is, and diamonds are spent only after asking', async () => {
  const { role } = await enterAsSample(role => {
    role.energy = 0;
    role.attr.diamond = 8;
    role.attr.diamond_white = 100;
  });
  offerEnergy();
  const offer = await see(AlertVipView);
  await touch(offer.btn_confirm);
  await see(/10购买/, offer);
  await pass(0.2);
  await touch(offer.btn_confirm);
  await answerAlert(/是否花费钻石代替绑钻/);
  await see(/15购买/, offer);
  expect([role.attr.diamond, role.attr.diamond_white]).toEqual([0, 93]);
});

test('a tap takes nothing when the price has changed since the finger came down, or since the question', async () => {
  const { role } = await enterAsSample(role => {
    role.energy = 0;
    role.attr.diamond = 6;
  });
  // Counts one more purchase on the server and tells the client, which raises the price without
  // giving energy or taking diamonds.
  const raisePrice = () => {
    role.did('energyBought');
    role.push('m_common_update_energy_toc', { energy: role.energy, times: role.today('energyBought') });
    return pass(0.2);
  };
  offerEnergy();
  const offer = await see(AlertVipView);
  const { x, y } = middleOf(offer.btn_confirm);
  // The finger comes down on a price of 5 and lifts on one of 10. The 6 bound diamonds would cover
  // the first, so a purchase at the old price would show in the balance at the end.
  pointer.down(x, y);
  await raisePrice();
  pointer.up(x, y);
  await see(/10购买/, offer);

  await touch(offer.btn_confirm);
  // At 10 the 6 bound diamonds fall short, hence the question. It stays open while the price goes
  // on to 15, and a yes that was meant for 10 must buy nothing.
  const question = await see(/是否花费钻石代替绑钻/);
  await raisePrice();
  expect(question.visible).toBe(true);
  await answerAlert(/是否花费钻石代替绑钻/);
  await see(/15购买/, offer);
  expect([role.energy, role.attr.diamond]).toEqual([0, 6]);
});

test("the map leaves another feature's offer as it is", async () => {
  const { role } = await enterAsSample(role => (role.energy = 0));
  await touchIcon(icons.Icon_Stage);
  const map = await see(PVEStageView);
  offerRun(tables.live_type[0]);
  const offer = await see(AlertVipView);
  // The map redraws itself on this message while the open AlertVipView belongs to offerRun, so the
  // text about runs must still be there afterwards.
  role.push('m_common_update_energy_toc', { energy: 7, times: 0 });
  await see('7/120', map);
  await see('购买次数', offer);
});

test('an entry that arrives late ends the offer of its price, and no other offer', async () => {
  const { role, door } = await enterAsSample(role => role.did('entryUsed:1', 3));
  const screen = await openContests();
  const before = role.count([1]);
  // The delay leaves the first purchase unanswered while the button is touched again. The second
  // offer therefore still shows 30, and has to close when the entry arrives.
  door.delay = 500;
  await touch(screen.addTimeBtn);
  await touch('确定');
  await gone(MatchAlertVipView);
  await touch(screen.addTimeBtn);
  await see(/30购买/, await see(MatchAlertVipView));
  await see('购买成功');
  await gone(MatchAlertVipView);

  await touch(screen.addTimeBtn);
  await pass(0.5);
  await touch('确定', await see(MatchAlertVipView));
  // Opened while the second entry is still on its way, so that its arrival finds an offer of
  // another kind.
  offerEnergy();
  const other = await see(AlertVipView);
  await pass(2);
  await see('购买体力', other);
  // The first entry cost 30 and the second 40.
  expect(before - role.count([1])).toBe(70);
});

test.each<[Deed, () => Promise<unknown>, RegExp, RegExp]>([
  ['dollTryBought', async () => touch((await openClawMachine()).btnBuyTimes), /20购买/, /10购买/],
  ['showRunBought:1', async () => touch((await openProgramme()).liveList.cells[0].addLiveNum), /40购买/, /20购买/],
  ['entryBought:1', async () => touch((await openContests()).addTimeBtn), /50购买/, /30购买/],
])('midnight brings an open offer back to its first price: %s', async (deed, open, late, early) => {
  // Two purchases are booked at 23:58, so the late price shows first. The 240 seconds lead to
  // 00:02, where the count of the day starts again and the same view, not a new one, must show the
  // early price.
  await enterAsSample(role => {
    role.server.setTime(23, 58);
    role.did(deed, 2);
  });
  await open();
  const offer = await see(late);
  await pass(240);
  await see(early);
  expect(offer.destroyed).toBe(false);
});

const topUp = /是否花费钻石代替绑钻/;
const note = () => texts().filter(text => /差额将用钻石支付/.test(text));

/** Buttons that pay at once, bound diamonds that are enough for one purchase, and such that pay only a part. */
const places: [string, button: () => Promise<Sprite>, enough: number, part: number][] = [
  ['七日目标', findSevenDaysOffer, 100, 40],
  ['每日限购', async () => see('50', await midWeek('每日限购')), 100, 30],
  ['踢馆', async () => (await openKickChallenge()).btn_ref, 20, 12],
];

async function findSevenDaysOffer() {
  await touchIcon(icons.Icon_SevenDayGoal);
  await touch('福利礼包');
  return see('  60');
}

test.each(places)('a note tells when diamonds will make up for bound ones: %s', async (_, find, enough) => {
  // The bound diamonds cover the first purchase in full, so there is no note yet. Once it has
  // lowered them, the next purchase would need the other kind and the note appears.
  const { role } = await enterAsSample(role => (role.attr.diamond = enough));
  await touch(await find());
  expect(note()).toEqual([]);
  await until(() => role.attr.diamond < enough && note().length > 0);
  // Nothing is taken from whoever has too few of either kind.
  role.pay([3, role.attr.diamond_white]);
  await until(() => !note().length);
});

test.each(places)('diamonds make up for bound ones only after a yes: %s', async (_, find) => {
  const { role } = await enterAsSample(role => (role.attr.diamond = 0));
  const before = role.attr.diamond_white;
  await touch(await find());
  await answerAlert(topUp, '取消');
  // Leaves time for a payment that went out in spite of the cancel to show in the balance.
  await pass(1);
  expect(role.attr.diamond_white).toBe(before);
});

test.each(places)('what only both kinds can pay takes diamonds with a note, or none: %s', async (_, find, __, part) => {
  const { role } = await enterAsSample(role => Object.assign(role.attr, { diamond: part, diamond_white: part }));
  const button = await find();
  // Read before the tap, because the note decides the rest: with it a question must be answered
  // and diamond_white must drop, without it the two kinds together do not suffice and
  // diamond_white must stay as it was.
  const isNoted = note().length > 0;
  await touch(button);
  if (isNoted) await answerAlert(topUp);
  await pass(1);
  expect(role.attr.diamond_white < part).toBe(isNoted);
});
