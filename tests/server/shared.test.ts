import { expect, test } from 'vitest';
import type { Area } from '../../server/area';
import { Chance } from '../../server/Chance';
import { GameServer } from '../../server/GameServer';
import { guilds, people } from '../../server/people';
import { skillsOf } from '../../server/power';
import { allAreas } from '../../server/Rules';
import { row, tables } from '../../server/tables';
import { day, takePeriods } from '../../server/time';
import { BareClient, wait } from './client';

function start(account = 'test', extra: Area = {}) {
  const log = (error: Error) => expect.soft(error).toBeNull();
  const server = new GameServer({ log, areas: [...allAreas, extra] });
  server.setTime(23, 59);
  const client = new BareClient(server);
  return { server, client, role: client.enter(account) };
}

/** "id cur/need state" of each mission that was pushed. */
const updates = (client: BareClient) =>
  client.heard('m_mission_update_toc').map(({ mission: one }) => `${one?.id} ${one?.cur}/${one?.need} ${one?.state}`);

test('deeds bring main and daily missions on, and what was done early counts on the main line', () => {
  const { client, role } = start('new');
  role.did('stageFight:1002', 4);
  role.did('stageFight', 3);
  role.did('stageFight');
  role.did('stagePassed:1002');
  expect(updates(client)).toEqual(['1102 4/5 1', '1102 5/5 2']);

  expect(client.ask('m_mission_commit_tos', { id: 1001 }).succ).toBe(false);
  role.did('stagePassed:1001');
  expect(client.ask('m_mission_commit_tos', { id: 1001 }).succ).toBe(true);
  expect(updates(client)).toEqual(['1001 1/1 2', '1002 1/1 2']);
});

test('a new level opens its missions, and the command for it tells the experience', () => {
  const { client, role } = start('new');
  role.addExp(50);
  client.ask('m_client_exe_cmd_tos', { cmd: 'level:19' });
  expect(updates(client)).toEqual(['1106 0/1 1', '1107 0/1 1', '1108 0/1 1', '1109 0/1 1', '1111 0/1 1', '1112 0/1 1']);
  expect(client.heard('m_common_add_exp_toc').map(({ now_exp }) => now_exp)).toEqual([50, 0]);
});

test('at the last level the bar of experience fills up, and no more', () => {
  const { client, role } = start('new');
  const last = tables.level.at(-1)!;
  for (const amount of [1e9, 1]) role.addExp(amount);
  expect([role.base.level, role.base.exp]).toEqual([last.level, last.exp]);
  expect(client.heard('m_common_add_exp_toc').at(-1)?.now_exp).toBe(last.exp);
});

test.each([
  ['online at midnight', 60, false],
  ['away for days', 3 * day, true],
])('the day changes once for a role that is %s', (_name, seconds, isAway) => {
  let days = 0;
  const { server, client, role } = start('test', { newDay: () => void days++ });
  const claim = (by: BareClient) => by.ask('m_mission_commit_tos', { id: 1101 }).succ;
  expect([claim(client), claim(client)]).toEqual([true, false]);
  if (isAway) client.leave();
  wait(server, seconds - 1);
  expect(days).toBe(0);
  wait(server, 1);

  const now = isAway ? new BareClient(server) : client;
  if (isAway) now.enter();
  wait(server, 1);
  expect(days).toBe(1);
  expect(role.today('liveness')).toBe(0);
  expect(role.total('liveness')).toBe(70);
  expect(role.total('login')).toBe(5);
  expect(now.heard('m_mission_list_toc')).toHaveLength(isAway ? 0 : 1);
  expect(claim(now)).toBe(true);
});

test('the news of a day that turns while the game opens wait until it listens', () => {
  const { server, client } = start();
  client.leave();
  const next = new BareClient(server);
  const { last_role } = next.ask('m_client_login_tos', { account: 'test', server_id: 1 });
  next.ask('m_client_select_tos', { role_id: last_role });
  wait(server, 61);
  next.ask('m_letter_get_mailbox_tos');
  expect(next.heard('m_mission_list_toc')).toHaveLength(0);
  next.ask('m_goal_list_tos');
  wait(server, 1);
  expect(next.heard('m_mission_list_toc')).toHaveLength(1);
});

test('the fight point is the sum of the areas, and is told when it changes', () => {
  let charm = 500;
  const { server, client, role } = start('test', { attributes: () => [[1, charm]] });
  const told = () => client.heard('m_common_power_change_toc').map(({ power }) => power);
  client.ask('m_mission_list_tos');
  wait(server, 1);
  expect(told()).toEqual([128_000]);
  charm += 70;
  wait(server, 1);
  client.ask('m_client_exe_cmd_tos', { cmd: 'attr_streng:100' });
  expect([...told(), role.total('power')]).toEqual([128_070, 128_670, 128_670]);
});

test('areas have a turn each second while the role is in the game, and time stamps lose nothing', () => {
  const income = { paidUntil: 0 };
  const paid: number[] = [];
  const { server, client } = start('test', {
    begin: role => Object.assign(income, { paidUntil: role.now }),
    tick: role => paid.push(takePeriods(income, 'paidUntil', 10, role.now)),
  });
  for (const seconds of [9, 0, 26, 5, -100, 10]) wait(server, seconds);
  client.leave();
  wait(server, 100);
  expect(paid).toEqual([0, 3, 1, 0, 1]);
});

test('a seed decides all luck, and dice show each of their sides', () => {
  const throws = (chance: Chance) => Array.from({ length: 100 }, () => chance.between(1, 6));
  const [first, again, other] = [7, 7, 8].map(seed => throws(new GameServer({ seed }).chance));
  expect(first).toEqual(again);
  expect(first).not.toEqual(other);
  expect([...new Set(first)].sort()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(new Chance(1).some([1, 2, 3], 5).sort()).toEqual([1, 2, 3]);
});

test('everybody of the cast has a name of their own, and clothes, a VIP level and a guild that exist', () => {
  const isAmiss = ({ name, fashion, vip, guild }: (typeof people)[number]) =>
    people.filter(other => other.name === name).length > 1 ||
    !row('fashion', fashion) ||
    !row('vip', vip, 'level') ||
    (guild && !guilds.some(({ id }) => id === guild));
  expect(people.filter(isAmiss)).toEqual([]);
});

test('percent effects raise their own skill', () => {
  const attributes = [
    [1, 200],
    [2, 200],
    [3, 200],
    [101, 10],
    [111, 5],
    [112, 50],
  ];
  expect(skillsOf(attributes)).toMatchObject({ meili: 230, caiyi: 300, kongchang: 200 });
});
