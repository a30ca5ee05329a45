import { expect, test } from 'vitest';
import type { Area } from '../../server/area';
import account from '../../server/areas/account';
import bag from '../../server/areas/bag';
import { say } from '../../server/chat/lines';
import { GameServer } from '../../server/GameServer';
import { allAreas } from '../../server/Rules';
import { textId } from '../../server/tables';
import { clock } from '../../src/engine';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { serveSite } from '../../tools/serveSite';
import { BareClient, wait } from './client';

const noGoals: Area = { m_goal_list_tos: () => ({}) };

function start(extra: Area = {}) {
  const log: string[] = [];
  const server = new GameServer({ log: error => log.push(error.message), areas: [extra, account, bag, noGoals] });
  return { log, server, client: new BareClient(server) };
}

function fail(): never {
  throw new Error('broken');
}

const tooLong = { result: '长'.repeat(30_000) };
const troubled = { succ: false, reason: { id: textId('服务器开小差了，请稍后再试') } };

test.each<[string, Area, string, object]>([
  ['no handler', {}, 'no area has a handler', troubled],
  [
    'a misspelt field of a reply',
    { m_guide_finish_tos: () => ({ reasons: null }) },
    'm_guide_finish_toc has no field "reasons"',
    troubled,
  ],
  ['a handler that throws', { m_guide_finish_tos: fail }, 'broken', troubled],
  [
    'a step after the reply that throws',
    { m_guide_finish_tos: role => role.afterReply(fail) },
    'broken',
    { succ: true },
  ],
  [
    'an oversized reply',
    { m_guide_finish_tos: () => ({ reason: { id: 1, args: [tooLong.result] } }) },
    'do not fit',
    troubled,
  ],
  [
    'an oversized push',
    { m_guide_finish_tos: role => role.push('m_client_exe_cmd_toc', tooLong) },
    'do not fit',
    { succ: true },
  ],
])('%s is logged, and the link serves on', (_name, area, logged, reply) => {
  const { log, client } = start(area);
  client.enter();
  expect(client.ask('m_guide_finish_tos')).toMatchObject(reply);
  expect(log).toEqual([expect.stringContaining(logged)]);
  expect(client.ask('m_bag_get_bag_info_tos').goods_list).not.toEqual([]);
});

test('a list that failed is not sent as an empty one', () => {
  const { client } = start({ m_mission_list_tos: fail });
  client.enter();
  expect(client.ask('m_mission_list_tos')).toBeUndefined();
});

test.each([[[3]], [[3, 0, 0xca]], [[3, 0x7f, 0xff]]])('the unreadable request %j ends its own link only', body => {
  const { log, server, client } = start();
  const other = new BareClient(server);
  other.enter();
  client.frame(body);
  expect([client.isClosed, log.length]).toEqual([true, 1]);
  expect(other.ask('m_bag_get_bag_info_tos').succ).toBe(true);
});

test('before there is a role, requests are refused', () => {
  const { client, server, log } = start();
  expect(client.ask('m_bag_get_bag_info_tos').succ).toBe(false);
  client.ask('m_client_login_tos', { account: 'new', server_id: 1 });
  expect(client.ask('m_bag_get_bag_info_tos').succ).toBe(false);
  expect(client.ask('m_client_select_tos', { role_id: server.roleOf('new').id }).succ).toBe(false);
  expect(log).toHaveLength(2);
});

test('an area that fails costs the others nothing', () => {
  const { client, server, log } = start({ begin: fail, enter: fail, tick: fail });
  const role = client.enter();
  wait(server, 1);
  expect([role.goods.length > 0, log.length]).toEqual([true, 3]);
});

test.each<Area>([{ m_client_login_tos: fail }, { commands: { level: fail } }, { uses: { 1002012: fail } }])(
  'what two areas claim is an error',
  area => expect(() => new GameServer({ areas: [...allAreas, area] })).toThrow('Two areas'),
);

const badCommands = ['__proto__', 'constructor', 'level:', 'level:abc', ''];
const badNumbers = [
  'coin:2,-5',
  'coin:2,1.5',
  'coin:2,1e309',
  'buy:2600111,2000000000',
  'time:1969,1,1',
  'time:2039,1,1',
];
test.each([...badCommands, ...badNumbers])('the command "%s" is not carried out', cmd => {
  const client = new BareClient(new GameServer({ log: fail }));
  client.enter();
  expect(client.ask('m_client_exe_cmd_tos', { cmd }).exeok).toBe(false);
});

test.each(['', ' ', '长'.repeat(5000), '星梦', '甲#乙', '</img>'])('nobody can be called "%.9s"', name => {
  const client = new BareClient(new GameServer({ log: fail }));
  client.ask('m_client_login_tos', { account: 'new', server_id: 1 });
  const create = (role_name: string, sex = 2) =>
    client.ask('m_client_create_role_tos', { role_name, sex, hero_id: 20001 }).succ;
  expect([create(name), create('小新', 0), create('小新')]).toEqual([false, false, true]);

  const [card] = client.server.roleOf('new').give([10, 1002012, 1]);
  const [{ id }] = client.ask('m_bag_get_bag_info_tos').goods_list.filter(({ type_id }) => type_id === card.id);
  const rename = (to: string) => client.ask('m_item_use_tos', { goods_id: id, use_num: 1, use_args: [to] }).succ;
  expect([rename(name), rename('小雨')]).toEqual([false, true]);
});

test('the site is served, and nothing beside it', async () => {
  const address = await serveSite('tests');
  const paths = ['game.ts', '..%2fpackage.json', '%2e%2e/package.json', 'server', '%', '%00'];
  const statuses = await Promise.all(paths.map(async path => (await fetch(address + path)).status));
  expect(statuses).toEqual([200, 404, 404, 404, 404, 404]);
});

test('a lost link can be taken up again for an hour, however much was said meanwhile', () => {
  const server = new GameServer();
  const [lost, other] = [new BareClient(server), new BareClient(server)];
  lost.enter();
  const role = other.enter('other');
  const speak = (body: string) => say(role, { channel_id: ChatMsgType.World, role_id: role.id, body });
  lost.heard('m_chat_msg_toc');
  lost.leave();
  const lines = Array.from({ length: 900 }, (_, i) => String(i));
  for (const body of lines) {
    if (body.endsWith('99')) clock.step(380_000, false);
    speak(body);
  }
  expect(lost.comeBack()).toBe(true);
  const said = lost.heard('m_chat_msg_toc').map(({ data }) => data?.body);
  expect(said.filter(body => lines.includes(body ?? ''))).toEqual(lines);

  // A phone wakes up, asks for a sign of life, and finds that its link has long been dead.
  lost.ping();
  lost.isDeaf = true;
  for (const body of ['asleep', 'fast asleep']) {
    speak(body);
    clock.step(25 * 60_000, false);
  }
  lost.ping();
  lost.leave();
  lost.isDeaf = false;
  expect(lost.comeBack()).toBe(true);
  expect(lost.heard('m_chat_msg_toc').map(({ data }) => data?.body)).toContain('asleep');

  lost.leave();
  for (const body of ['early', 'late']) {
    speak(body);
    clock.step(3_660_000, false);
  }
  expect(lost.comeBack()).toBe(false);
});
