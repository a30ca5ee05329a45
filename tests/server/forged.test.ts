/** What one player with a changed client can't do to the others. */
import { expect, test } from 'vitest';
import { addListing } from '../../server/areas/market';
import { GameServer } from '../../server/GameServer';
import { guildOf } from '../../server/guild/world';
import { hashedLocks } from '../../server/keeping/hashedLocks';
import { store } from '../../server/keeping/state';
import { Debug } from '../../src/Common';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { FriendList } from '../../src/Modules/Friend/enums';
import { GuildText } from '../../src/Modules/Guild/enums';
import { invitationTime } from '../../src/Modules/Team/rules';
import { BareClient, wait } from './client';

// Texts come in, and the game that would word them isn't running.
Debug.IsShowLog = false;

function enter() {
  const server = new GameServer();
  const [client, forger] = [new BareClient(server), new BareClient(server)];
  const role = client.enter();
  client.ask('m_team_query_tos');
  return { server, client, role, forger };
}

/** One link can play as many accounts as it likes. */
const playAs = (forger: BareClient, account: string) => forger.enter(account.padEnd(20, '长'));

test('however many apply, a guild and a list of friends can be opened', () => {
  const { client, role, forger } = enter();
  const { id } = playAs(forger, '甲');
  role.applicants = Array(1000).fill(id);
  guildOf(role)!.applications = Array(1000).fill({ role_id: id, ctime: role.now });
  expect(client.ask('m_guild_info_tos')?.info?.president).toBe(role.id);
  expect(client.ask('m_friend_list_tos', { index: FriendList.Applicants })?.list.length).toBeGreaterThan(0);
});

test('of strangers only one question at a time covers the screen, and friends still come through', () => {
  const { server, client, role, forger } = enter();
  const invite = (account: string) => {
    const { id } = playAs(forger, account);
    if (account === '友') role.friends.push(id);
    forger.ask('m_team_invite_tos', { role_id: role.id });
  };
  const heard = () => client.heard('m_team_invite_toc').map(({ name }) => name[0]);
  for (const account of ['甲', '乙', '丙', '友']) invite(account);
  expect(heard()).toEqual(['甲', '友']);
  wait(server, invitationTime);
  invite('丁');
  expect(heard()).toEqual(['丁']);
});

test("a listing's password can't be found by trying", () => {
  const { role, forger } = enter();
  const thief = forger.enter('thief');
  thief.base.level = 60;
  thief.attr.diamond_white = 1000;
  const { id } = addListing(role, 1032008, 12, 2, '0300');
  for (let guess = 0; guess < 400; guess++) forger.ask('m_ex_buy_tos', { id, pass: String(guess).padStart(4, '0') });
  expect(thief.attr.diamond_white).toBe(1000);
});

test('a password is soon checked, as nobody else is served meanwhile, and older locks still open', () => {
  const opened = (lock: string) => {
    const began = performance.now();
    const secrets = ['7391', '7392', '7393', '7394'].filter(secret => hashedLocks.opens(lock, secret));
    return { secrets, time: performance.now() - began };
  };
  const [lock, older] = [hashedLocks.lock('7391'), 'c2FsdHNhbHRzYWx0:MEnnckDGNHd3wcv2rMOD0A=='].map(opened);
  expect([lock.secrets, older.secrets]).toEqual([['7391'], ['7391']]);
  expect(lock.time).toBeLessThan(older.time / 4);
});

test('nobody floods the others with lines, which would freeze their phones', () => {
  const { server, client, role, forger } = enter();
  playAs(forger, '甲');
  const say = () => forger.ask('m_chat_msg_tos', { channel_id: ChatMsgType.World, body: '！', is_auto_send: true });
  const heard = () => client.heard('m_chat_msg_toc').filter(({ data }) => data?.role_id !== role.id).length;
  for (let i = 0; i < 500; i++) say();
  const atOnce = heard();
  wait(server, 5);
  say();
  expect([atOnce, heard()]).toEqual([10, 1]);
});

test('who is blocked by a stranger hears nothing of it, however often', () => {
  const { client, role, forger } = enter();
  const stranger = playAs(forger, '甲');
  client.heard('m_friend_list_toc');
  forger.ask('m_friend_set_black_tos', { target_id: role.id });
  expect([stranger.blocked, client.heard('m_friend_list_toc')]).toEqual([[role.id], []]);
});

test('line breaks in what others read become blanks', () => {
  const { role, client } = enter();
  client.ask('m_guild_update_ad_tos', { type: GuildText.Declaration, str: `官方${'\n'.repeat(50)}通知` });
  client.ask('m_live_enter_tos', { role_id: 10002 });
  client.ask('m_live_chat_tos', { body: '甲\n\n\n乙' });
  const said = role.otherRooms[10002].lines.at(-1)?.chat_body;
  expect([guildOf(role)?.declaration, said]).toEqual(['官方 通知', '甲 乙']);
});

const beginner = { role_name: '小新', sex: 2, hero_id: 20001, skin: 1002 };

test.each<[string, object, object]>([
  ['a fashion that has its price', {}, { skin: 12 }],
  ['a fashion that there is not', {}, { skin: 999 }],
  ['the portrait of one of the cast', {}, { hero_id: 20102 }],
  ['a place in a full realm', { server_id: 4 }, {}],
])('nobody begins with %s', (_, login, looks) => {
  const { forger } = enter();
  const create = (at: object, wanted: object) => {
    forger.ask('m_client_login_tos', { account: 'new', server_id: 1, ...at });
    return forger.ask('m_client_create_role_tos', { ...beginner, ...wanted });
  };
  expect([create(login, looks).succ, create({}, {}).succ]).toEqual([false, true]);
});

test.each<[string, object]>([
  ['a made-up realm', { server_id: 77 }],
  ['no realm', { server_id: 0 }],
  ['an endless account', { account: 'new'.padEnd(20_000, '长') }],
])('nothing is kept of a login with %s, which bars nobody from a role', (_, login) => {
  const log: Error[] = [];
  const server = new GameServer({ log: error => log.push(error) });
  const forger = new BareClient(server);
  const logIn = (more: object) => forger.ask('m_client_login_tos', { account: 'new', server_id: 1, ...more }).succ;
  expect([logIn(login), server.roles.size, log.length]).toEqual([false, 0, 1]);
  expect([logIn({}), forger.ask('m_client_create_role_tos', beginner).succ]).toEqual([true, true]);
});

test("what a client sends, stores here or doesn't take notice of can't fill the memory", () => {
  const { server, client, role, forger } = enter();
  const long = '长'.repeat(20_000);
  forger.ask('m_client_login_tos', { account: 'new', server_id: 1 });
  forger.ask('m_client_create_role_tos', { ...beginner, inviter: long });
  expect(store(server)).not.toContain(long.slice(0, 101));
  for (let key = 0; key < 6000; key++) client.ask('m_guide_store_tos', { key: 10_000 + key, value: 1 });
  expect(Object.keys(role.stored)).toHaveLength(5000);
  client.leave();
  for (let i = 0; i < 150; i++) role.push('m_client_exe_cmd_toc', { result: long });
  expect(client.comeBack()).toBe(false);
});
