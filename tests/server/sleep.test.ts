import { expect, test } from 'vitest';
import type { Request } from '../../server/area';
import { handOver } from '../../server/areas/slots';
import { slotHeldBy } from '../../server/contests/slots';
import { GameServer } from '../../server/GameServer';
import { guildOf } from '../../server/guild/world';
import { people } from '../../server/people';
import { row } from '../../server/tables';
import { Debug } from '../../src/Common';
import { clock } from '../../src/engine';
import { MealState } from '../../src/Modules/Weal/enums';
import { GiftSource, PartyType } from '../../src/Modules/WebCast/enums';
import { BareClient, wait } from './client';

// Texts come in, and the game that would word them isn't running.
Debug.IsShowLog = false;

const minute = 60;

function enter(server = new GameServer()) {
  const client = new BareClient(server);
  const role = client.enter();
  client.ask('m_team_query_tos');
  client.ask('m_match_query_tos');
  return { server, client, role };
}

/** The phone is locked: it keeps its link, and asks for no sign of life. */
function sleep({ server, client }: ReturnType<typeof enter>, seconds: number) {
  client.ping();
  // Until then it counts as awake.
  clock.step(15_000, false);
  client.inbox = [];
  for (let second = 0; second < seconds; second++) wait(server, 1);
}

test.each<[string, Request, object]>([
  ['the own room', 'm_live_give_rank_tos', {}],
  ['the room of another host', 'm_live_enter_tos', { role_id: 10002 }],
  ['the own party', 'm_live_party_start_tos', { type: PartyType.barrage }],
])('whoever wakes up in %s finds it as it is, not an hour of it', (_, request, fields) => {
  const visit = enter();
  const { server, client } = visit;
  client.ask(request, fields);
  sleep(visit, 60 * minute);
  expect([...client.heard('m_live_skill_use_notify_toc'), ...client.heard('m_live_chat_toc')]).toEqual([]);
  expect(client.inbox.length).toBeLessThan(150);

  client.ping();
  for (let second = 0; second < 30; second++) wait(server, 1);
  expect(client.heard('m_live_chat_toc')).not.toEqual([]);
});

test.each<[string, Request, object, string, boolean]>([
  ['the chests of a party', 'm_live_party_start_tos', { type: PartyType.firePower }, '火力全开的宝箱', true],
  ['a contest that was lost', 'm_match_enter_tos', { match_id: 107 }, '这次没能赢下{0}', false],
])('whoever never comes back to a hidden page finds in a letter %s', (_, request, fields, title, pays) => {
  const visit = enter();
  const { server, client, role } = visit;
  server.setTime(20);
  client.ask(request, fields);
  Object.assign(role.contest ?? {}, { heat: -1e6 });
  const { goods } = structuredClone({ goods: role.goods });
  sleep(visit, 10 * minute);
  expect([role.contest, role.room.party, role.goods]).toEqual([null, null, goods]);

  const letters = enter(server).client.ask('m_letter_get_mailbox_tos').recv_letters;
  const found = letters.filter(letter => letter.title?.id === row('LangTxt', title, 'name')?.id);
  expect(found.map(({ attachment }) => attachment.length > 0)).toEqual([pays]);
});

test.each([
  ['comes back to a hidden page', true],
  ['never comes back, and logs in anew', false],
])('whoever %s still learns how a battle has ended', (_, comesBack) => {
  const visit = enter();
  const { server, client, role } = visit;
  server.setTime(20);
  const [target] = client.ask('m_guild_challenge_query_tos').info?.target ?? [];
  client.ask('m_guild_challenge_challenge_tos', { role_id: target.role_id });
  Object.assign(role.battle ?? {}, { isWon: true });
  const wins = () => guildOf(role)?.member(role.id)?.challenge_win_times;
  expect(wins()).toBe(0);
  sleep(visit, 5 * minute);
  // The guild has heard of it.
  expect(wins()).toBe(1);
  const next = comesBack ? client : enter(server).client;
  next.ping();
  for (let second = 0; second < 5; second++) wait(server, 1);
  expect(next.heard('m_guild_challenge_challenge_toc')).toMatchObject([{ target_id: target.role_id }]);
  expect(wins()).toBe(1);
});

test('whoever wakes up knows of the energy and the meal at once, lest a quick tap be offered them for diamonds', () => {
  const visit = enter();
  const { server, client, role } = visit;
  server.setTime(16);
  wait(server, 1);
  client.ask('m_common_daily_energy_info_tos');
  role.energy = 0;
  sleep(visit, 70 * minute);
  expect(client.heard('m_common_update_energy_toc').at(-1)?.energy).toBe(23);
  const [, supper] = client.heard('m_common_daily_energy_info_toc').at(-1)?.states ?? [];
  expect(supper.value).toBe(MealState.Served);
});

test('a gift that was asked for while the line was silent is seen as soon as the link is back', () => {
  const visit = enter();
  const { client } = visit;
  client.ask('m_live_enter_tos', { role_id: 10002 });
  sleep(visit, 3);
  client.leave();
  client.comeBack();
  client.ask('m_live_give_gift_tos', { role_id: 10002, gift_id: 3002, gift_num: 1, gift_from: GiftSource.bag });
  expect(client.heard('m_live_chat_toc')).toHaveLength(1);
});

test('whose slot was taken while the link was lost hears of it on the return', () => {
  const { client, role } = enter();
  client.leave();
  handOver(role, slotHeldBy(role, role.id)!, people[0]);
  client.inbox = [];
  client.comeBack();
  expect(client.heard('m_occupy_list_toc')).toHaveLength(1);
});

test('a client that is still coming in is told of no slot, as it would not know what to do with it', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const { last_role } = client.ask('m_client_login_tos', { account: 'test', server_id: 1 });
  client.ask('m_client_select_tos', { role_id: last_role });
  const role = server.roleOf('test');
  handOver(role, slotHeldBy(role, role.id)!, people[0]);
  expect(client.heard('m_occupy_list_toc')).toEqual([]);
});
