/*
 * Tests the rules for fights, sweeps, boxes and energy on the server alone, by bare requests and
 * without a screen. Each test that needs a role calls start for a server of its own, sends
 * requests through the client, and lets time run with wait, in seconds. Results are read from the
 * replies, from the messages the client has heard, and from the role itself.
 */
import { expect, test } from 'vitest';
import { Chance } from '../../server/Chance';
import { decideFight } from '../../server/contests/fight';
import { GameServer } from '../../server/GameServer';
import { hour, minute } from '../../server/time';
import { checkpoint } from '../../tables/stages';
import { BareClient, wait } from '../server/client';

function start(account = 'test') {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter(account);
  // Entering only prepares the fight. The report of a finished load is what sets it going, so both
  // requests are needed in this order.
  const begin = (dungeon_id: number) => {
    client.ask('m_dungeon_enter_tos', { type: 1, dungeon_id });
    client.ask('m_fight_load_tos', { process: 200 });
  };
  const outcomes = () => client.heard('m_fight_dungeon_end_toc');
  return { server, client, role, begin, outcomes };
}

test.each([
  [0.001, 0],
  [0.65, 0],
  [0.8, 1],
  [1, 2],
  [1.4, 3],
  [1000, 3],
])('%f times the recommended power wins %i stars, and only the last blow fells a side', (share, stars) => {
  for (const stage of checkpoint.filter(({ hp }) => hp)) {
    // Chance gets the stage's id, so a stage meets the same conditions at each run, and rounding
    // up keeps even a tiny share above zero.
    const fight = decideFight(stage, Math.ceil(share * stage.recommendExec), new Chance(stage.id));
    const left = fight.attacks.flatMap(({ value }) => Object.values(value));
    // `left` lists the health after each blow in order. If its first 0 is also its last entry,
    // nobody fell earlier and the fight stopped there.
    expect([fight.stars, left.indexOf(0)]).toEqual([stars, left.length - 1]);
    expect(fight.attacks.at(-1)?.type).toBe(stars ? 21 : 22);
    expect(left.at(-2)).toBe(stars ? fight.roleHpLeft : fight.bossHpLeft);
  }
});

test('a fight is sent once, ends by itself, and pays once however often it is skipped', () => {
  const { server, client, role, begin, outcomes } = start();
  const { gold } = role.attr;
  begin(2004);
  // Repeats the report that begin has already sent. One message with five frames shows that the
  // repetition sends nothing more.
  client.ask('m_fight_load_tos', { process: 200 });
  expect(client.heard('m_fight_frame_toc').map(({ voList }) => voList?.length)).toEqual([5]);
  wait(server, 5);
  expect([outcomes(), role.energy]).toEqual([[], 80]);

  // The live room pays every ten seconds.
  role.incomeTime = role.now;
  // With the 5 seconds before, the fight has ended by itself, so the skip comes too late and only
  // brings the same outcome again. Moving incomeTime keeps the room's pay out of these 8 seconds,
  // and the gold gained is the fight's alone.
  wait(server, 8);
  client.ask('m_fight_skip_tos');
  const [outcome, again] = outcomes();
  expect(again).toEqual(outcome);
  expect(outcome.items?.filter(({ type }) => type === 2)).toMatchObject([{ count: role.attr.gold - gold }]);
  expect(client.heard('m_dungeon_update_toc')).toMatchObject([
    { dungeon: { dungeon_id: 2004, star: 3, fight_times: 1 } },
  ]);
  expect(role.energy).toBe(74);
});

test('a fight that is left costs nothing, and one that is lost leaves no record', () => {
  const { server, client, role, begin, outcomes } = start();
  begin(2004);
  client.ask('m_fight_leave_tos');
  wait(server, minute);
  expect([outcomes(), role.energy]).toEqual([[], 80]);

  // Pulls the power down so far that the fight is lost. Unlike leaving, losing still costs the 6
  // energy, from 80 to 74.
  role.extraSkill = -20_000;
  begin(2004);
  wait(server, minute);
  expect(outcomes()).toMatchObject([{ win: false, star: 0, rem_hp: 0 }]);
  expect([client.heard('m_dungeon_update_toc'), role.energy]).toEqual([[], 74]);
});

test('what is locked, too much or had already is refused, and costs nothing', () => {
  const { client, role } = start();
  const enter = (dungeon_id: number) => client.ask('m_dungeon_enter_tos', { dungeon_id }).error;
  const sweep = (dungeon_id: number, times: number) => client.ask('m_dungeon_sweep_tos', { dungeon_id, times }).error;
  const open = (star: number) => client.ask('m_dungeon_get_chapter_award_tos', { chapter_id: 1, star }).error;
  const refused = [enter(2005), enter(9), sweep(1003, 1), sweep(1001, 1), sweep(1002, -1), sweep(1002, 11)];
  // An error of 0 means success, as the accepted requests below show.
  for (const error of [...refused, open(4), open(5), open(12)]) expect(error).toBeGreaterThan(1);
  expect([sweep(1002, 10), open(8)]).toEqual([0, 0]);
  expect(role.energy).toBe(20);
  // Each fails for its own reason: the ten sweeps of 1002 are used up, four of 1004 would cost 24
  // with 20 left, and the box for 8 is open.
  expect([sweep(1002, 1), sweep(1004, 4), open(8)]).not.toContain(0);
});

test('energy returns up to the cap, also while the role is away, and bound diamonds pay first', () => {
  const { server, client, role } = start();
  wait(server, 7 * minute);
  // A point returns every three minutes, so seven minutes bring two, from 80 to 82. Five hours
  // would bring a hundred, but stop at 120.
  expect(client.heard('m_common_update_energy_toc').at(-1)?.energy).toBe(82);
  client.leave();
  wait(server, 5 * hour);
  const back = new BareClient(server);
  back.enter();
  back.ask('m_common_check_energy_tos');
  expect([role.energy, back.ask('m_common_buy_energy_tos').succ]).toEqual([120, false]);

  // A purchase is refused at the cap, so one sweep first brings the energy to 114. The 60 bought
  // then may exceed the cap: 174.
  back.ask('m_dungeon_sweep_tos', { dungeon_id: 1002, times: 1 });
  wait(server, 1);
  role.attr.diamond = 2;
  expect(back.ask('m_common_buy_energy_tos').energy).toBe(60);
  expect(role.energy).toBe(174);
  expect(role.attr).toMatchObject({ diamond: 0, diamond_white: 797 });
});

test('a newcomer who skips the tasks loses to the first boss, and wins with 小雨 once she is raised', () => {
  const { client, role, begin, outcomes } = start('new');
  const fight = (id: number) => {
    begin(id);
    client.ask('m_fight_skip_tos');
    // Entry 0 must belong to the fight just skipped, or the four results below would repeat the
    // first.
    return outcomes()[0].star;
  };
  const raise = () => client.ask('m_card_upgrade_tos', { id: 2001, cnt: 10 });

  client.ask('m_dungeon_enter_tos', { dungeon_id: 1001 });
  expect([1002, 1003, 1004, 1005].map(fight)).toEqual([3, 3, 2, 0]);
  expect(client.ask('m_card_buy_tos', { id: 2001 }).succ).toBe(true);
  expect(fight(1005)).toBe(0);
  raise();
  expect(fight(1005)).toBe(2);
  raise();
  // The boss's task would have brought this level.
  role.base.level = 8;
  expect(fight(2001)).toBeGreaterThan(0);

  const [crate] = role.goods.filter(({ type_id }) => type_id === 1002020);
  client.ask('m_item_use_tos', { goods_id: crate.id, use_num: 1 });
  // Comparing with a list of one also checks that the crate held exactly one piece of equipment.
  expect(role.equipment.map(({ id }) => client.ask('m_equip_wear_tos', { id }).succ)).toEqual([true]);
  expect(client.ask('m_common_buy_energy_tos').succ).toBe(true);
});
