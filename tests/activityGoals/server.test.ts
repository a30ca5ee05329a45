/*
 * Checks the rules of the game server without any screen: BareClient sends requests with ask and
 * reads pushes with heard. The role that enter() returns lives on the server, so role.did acts as
 * if the player had done the deed. Time moves only through setDate and wait, which lets a test
 * cross midnight, a weekend or New Year at will.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { tables } from '../../server/tables';
import { day } from '../../server/time';
import { targets } from '../../tables/goals/sevenDays';
import { BareClient, wait } from '../server/client';

/** On a Thursday. */
function enter() {
  const server = new GameServer();
  server.setDate(new Date(2026, 0, 1, 12).getTime());
  const client = new BareClient(server);
  return { server, client, role: client.enter('newcomer') };
}

test('nothing is pushed before it was asked for, and afterwards only what has changed', () => {
  const { client, role } = enter();
  // Counts pushes by kind, in the order achievements, seven days, party. Reading also empties the
  // record, so a call returns what has come since the last one.
  const pushes = () =>
    (['m_goal_update_toc', 'm_seven_target_update_toc', 'm_party_update_item_toc'] as const).map(
      name => client.heard(name).length,
    );
  role.did('stageFight');
  // On entering it has asked for the achievements alone.
  expect(pushes()).toEqual([1, 0, 0]);
  for (const request of ['m_seven_target_query_tos', 'm_party_list_tos'] as const) client.ask(request);
  role.did('stageFight');
  expect(pushes().map(Boolean)).toEqual([true, true, true]);
  // A thousand fights fill up whatever counts them; the pushes this causes are thrown away by the
  // next line, and one more fight then changes nothing.
  role.did('stageFight', 1000);
  pushes();
  role.did('stageFight');
  expect(pushes()).toEqual([0, 0, 0]);
});

test('each award is given once, and not before its time', () => {
  const { client, role } = enter();
  const twice = (ask: () => { succ: boolean }) => [ask().succ, ask().succ];
  // Kept as functions so the same four requests can be made before and after the deeds.
  const claims = [
    () => client.ask('m_goal_commit_tos', { id: 1501 }),
    () => client.ask('m_seven_target_commit_tos', { id: 106 }),
    () => client.ask('m_seven_target_get_award_tos', { id: 1 }),
    () => client.ask('m_party_get_tos', { id: 101, item_id: 801 }),
  ];
  expect(claims.flatMap(twice)).not.toContain(true);
  role.did('giftSent', 10);
  role.did('stageFight', 10);
  role.did('sevenScore', 300);
  expect(claims.map(twice)).toEqual(claims.map(() => [true, false]));
  // Target 201 belongs to the second day, and the role is on its first; the points it has do not
  // help.
  expect(client.ask('m_seven_target_commit_tos', { id: 201 }).succ).toBe(false);
  // The repeated 2011 is refused as already taken, and 2021 as the present of a day not yet open.
  const presents = [2011, 2011, 2021].map(id => client.ask('m_shop_buy_tos', { shop_id: 20, id, num: 1 }).succ);
  expect(presents).toEqual([true, false, false]);
  // 40801 is an item of party 402, so asking for it under 101 has to fail.
  for (const item_id of [800, 808, 40801]) expect(client.ask('m_party_get_tos', { id: 101, item_id }).succ).toBe(false);
});

test("the day's goals begin anew at midnight, the weekend's points on Monday", () => {
  const { server, client, role } = enter();
  // Looks through the items of all parties by id; one that is not there gives undefined.
  const read = (...ids: number[]) => {
    const items = client.ask('m_party_list_tos').list.flatMap(({ items }) => items);
    return ids.map(id => items.find(item => item.id === id)?.cur);
  };
  role.did('showPlayed', 2);
  expect(client.ask('m_party_get_tos', { id: 402, item_id: 40801 }).succ).toBe(true);
  wait(server, day);
  expect(read(800, 40800, 40810)).toEqual([60, 60, 0]);
  // Thursday plus four days is Monday: the points in 800 run on from 60 to 70, while those in
  // 40800 start again at 10.
  wait(server, 3 * day);
  expect(read(800, 40800)).toEqual([70, 10]);
  role.did('showPlayed', 2);
  // Claimed once on Thursday already, so this success shows that the claim was cleared along with
  // the points.
  expect(client.ask('m_party_get_tos', { id: 402, item_id: 40801 }).succ).toBe(true);
});

test("the week's activities run on over New Year, and keep what the week has brought", () => {
  const server = new GameServer();
  // Months count from 0, so this is 31 December 2026, a Thursday; the day after lies in another
  // year but in the same week.
  server.setDate(new Date(2026, 11, 31, 23).getTime());
  const client = new BareClient(server);
  client.enter('newcomer');
  const before = client.ask('m_party_list_tos').list.map(({ id }) => id);
  wait(server, day);
  const { list } = client.ask('m_party_list_tos');
  expect([before, list.map(({ id }) => id)]).toEqual(Array(2).fill(tables.CommonActivity.map(({ id }) => id)));
  // One day on each side of New Year makes 2, so the count was not reset with the year.
  expect(list.flatMap(({ items }) => items).find(({ id }) => id === 40303)?.cur).toBe(2);
});

test('the last box of the seven days can be reached without a recharge', () => {
  // Rows and targets are matched by index, so both tables must keep the same order.
  const free = tables.task_seven.filter((_, i) => targets[i].deed !== 'recharged');
  // The third value of a row's first award is its points; without recharge targets they must still
  // add up to 1500.
  expect(free.reduce((sum, { awards_boy: [[, , points]] }) => sum + points, 0)).toBeGreaterThanOrEqual(1500);
});
