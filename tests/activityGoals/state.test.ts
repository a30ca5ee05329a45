/*
 * Feeds activity state directly into the client and checks the index, the red points and the dates
 * that come out of it. ActivityManager is shared and takes either a full list, a party or a single
 * item, and it announces changes on the bus. Hand-made p_party and p_party_item objects stand for
 * the server's messages. Global holds the server's clock and opening time, from which the period
 * helpers find midnight.
 */
import { expect, test } from 'vitest';
import { bus } from '../../src/Common';
import { Box, Label, Picture } from '../../src/engine';
import { ActivityManager, activities } from '../../src/Modules/Activity/ActivityManager';
import { EventPartyViewChange } from '../../src/Modules/Activity/events';
import { periodText } from '../../src/Modules/Activity/period';
import { closingTime } from '../../src/Modules/Activity/sevenDays';
import { SevenDayScoreRender } from '../../src/Modules/Activity/View/SevenDayScoreRender';
import { Global } from '../../src/Modules/Common/Global';
import type { CommonActivity } from '../../src/Modules/Config/Tables';
import { p_party, p_party_item } from '../../src/Modules/Net/Proto';
import { enterAsSample } from '../entry';
import { until } from '../game';

/**
 * In the checks below an item in state 2 lights a red point, and one in state 3 sinks to the end
 * of its list.
 */
const item = (id: number, state: number) => Object.assign(new p_party_item(), { id, state });
const party = (id: number, ...items: p_party_item[]) => Object.assign(new p_party(), { id, items });

test('list, pushes and a new list leave the index, the order and the red points agreeing', async () => {
  await enterAsSample();
  // Both events write into one array, so it also proves their order: 'recharge' stands for the
  // view event, an id for a changed party, undefined for a whole new list.
  const heard: unknown[] = [];
  bus().on(EventPartyViewChange, null, () => heard.push('recharge'));
  bus().on(ActivityManager.EventPartyInfoChange, null, id => heard.push(id));
  const red = () => [activities().ShowRedPoint(), activities().WeekAvtRedPoint(), activities().ChecWeekendRedIco()];

  // Claimable 805 leads, claimed 801 comes last, and items missing from the message are filled in
  // between by id. Item 800 is not among the rows.
  activities().SetActivities([party(101, item(800, 2), item(801, 3), item(802, 0), item(805, 2))]);
  expect(
    activities()
      .getPList1()
      .map(({ id }) => id),
  ).toEqual([805, 802, 803, 804, 806, 801]);
  expect([...red(), activities().CanWeekMidActivity()]).toEqual([true, false, false, false]);

  // With 805 claimed the first red point goes out, though 800 is still in state 2.
  activities().OnActivityItemUpdate(101, item(805, 3));
  // 803 was not in the list received, so this push is announced but lights nothing.
  activities().OnActivityItemUpdate(101, item(803, 2));
  activities().OnActivityUpdate(party(202, item(20201, 2)));
  expect([...red(), activities().CanWeekMidActivity()]).toEqual([false, true, false, true]);

  // A full list replaces the old one: 20201 is gone, and with it the mid-week red point.
  activities().SetActivities([party(403, item(40301, 2))]);
  expect([...red(), activities().getPartyItem(20201)]).toEqual([false, false, true, null]);
  expect(heard).toEqual(['recharge', undefined, 101, 101, 'recharge', 202, 'recharge', undefined]);
});

test('weeks and days end at midnight of the server, wherever the phone is', async () => {
  await enterAsSample();
  // Reads the time as UTC+8 and gives seconds, whatever the zone of the machine that runs the
  // test.
  const at = (time: string) => Date.parse(`2026-01-${time}+08:00`) / 1000;
  Global.SetServerTime(at('05T02:00'));
  const endsAt = (utcOffset: number) => {
    // The opening time is a midnight on the server, so shifting it by the offset tells the client
    // where the server's days begin.
    Global.SetServerOpenTime(Date.UTC(2026, 0, 1) / 1000 - utcOffset * 3600);
    return [periodText({ show_time: [1, 1, 12, 31] } as CommonActivity), closingTime(at('05T02:00'))];
  };
  // The moment is Monday 02:00 at UTC+8 but still Sunday 18:00 at UTC. The first server is
  // therefore in the week from 5 January, the second in the one from 29 December, and its seven
  // days close a calendar day earlier.
  expect([8, 0].map(endsAt)).toEqual([
    ['1月5日00:00 - 1月11日23:59', at('12T00:00') - 1],
    ['12月29日00:00 - 1月4日23:59', at('11T08:00') - 1],
  ]);
});

test('a level on a bound belongs to the band below', async () => {
  await enterAsSample();
  // The lower bound is outside a band and the upper one inside: 30 falls in [0, 30] and 31 in [30,
  // 60], while 0 and 301 match none.
  const bands = [0, 30, 31, 301].map(level => activities().GetActRechargeAwards(40801, level)?.roleLv);
  expect(bands).toEqual([undefined, [0, 30], [30, 60], undefined]);
});

test('an award of the score activity is claimed by a tap on its row', async () => {
  const { role } = await enterAsSample();
  // The row finds its parts by name, so a bare box with children of the right names can replace
  // the real layout.
  const cell = new Box();
  cell.addChild(Object.assign(new Label(), { name: 'txt_score' }));
  for (const name of ['imgGet', 'ImgCanGet', 'imgRedPoint', 'itemBox'])
    cell.addChild(Object.assign(new Picture(), { name }));
  const row = new SevenDayScoreRender(cell);
  row.SetData(item(50102, 2), 1);
  expect([cell.findChild<Label>('txt_score').text, cell.findChild('imgRedPoint').visible]).toEqual(['600积分', true]);
  row.onBtnGet();
  // The tap only sends a request; the claim appears on the server's role some time later.
  await until(() => role.activities.claimed.includes(50102));
  cell.destroy();
});
