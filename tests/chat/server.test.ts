import { expect, test } from 'vitest';
import { say } from '../../server/chat/lines';
import { GameServer } from '../../server/GameServer';
import { admit, guildOf } from '../../server/guild/world';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { BareClient, wait } from '../server/client';

const { World, Family, Private, System, Notice } = ChatMsgType;

function enter(server: GameServer, account: string) {
  const client = new BareClient(server);
  const role = client.enter(account);
  const say = (channel_id: ChatMsgType, body: string, target_id = 0) =>
    client.ask('m_chat_msg_tos', { channel_id, body, target_id });
  return { client, role, say, heard: () => client.heard('m_chat_msg_toc').map(({ data }) => data?.body) };
}

test('each line reaches those it is meant for, and nobody speaks where they may not', () => {
  const server = new GameServer();
  const [one, two, three] = ['test', 'two', 'three'].map(account => enter(server, account));
  two.role.friends.push(one.role.id);
  one.say(World, 'world');
  one.say(Family, 'guild');
  one.say(Private, 'whisper', two.role.id);

  one.say(Private, 'no friend', three.role.id);
  three.role.friends.push(one.role.id);
  three.role.blocked.push(one.role.id);
  one.say(Private, 'blocked', three.role.id);
  one.say(Private, 'to nobody', 424242);
  one.say(System, 'forged');
  one.say(Notice, 'forged');
  two.say(World, 'too low');
  two.say(Family, 'no guild');
  expect([one, two, three].map(({ heard }) => heard())).toEqual([
    ['world', 'guild', 'whisper'],
    ['world', 'whisper'],
    ['world'],
  ]);
});

test('a whisper waits for somebody who is away, and is still there the next time', () => {
  const server = new GameServer();
  const [one, two] = ['test', 'two'].map(account => enter(server, account));
  two.role.friends.push(one.role.id);
  two.client.leave();
  one.say(Private, 'later', two.role.id);
  const waiting = () =>
    enter(server, 'two')
      .client.heard('m_chat_history_toc')[0]
      .list.filter(line => line.channel_id === Private).length;
  expect([waiting(), waiting()]).toEqual([1, 1]);
});

test('a talkative friend pushes out only lines of their own, and those that they got', () => {
  const server = new GameServer({ log: error => expect.soft(error).toBeNull() });
  const [two, ...friends] = ['two', 'quiet', 'loud', 'louder', 'loudest'].map(account => enter(server, account));
  two.role.friends = friends.map(({ role }) => role.id);
  for (const { role } of friends) role.friends.push(two.role.id);
  two.client.leave();
  const [quiet, ...loud] = friends;
  quiet.say(Private, '只说一句', two.role.id);
  for (let i = 0; i < 40; i++) {
    wait(server, 1);
    for (const { say } of loud) say(Private, `${i}${'😀'.repeat(118)}`, two.role.id);
  }
  const lists = enter(server, 'two').client.heard('m_chat_history_toc');
  const whispers = lists.flatMap(({ list }) => list.filter(line => line.channel_id === Private));
  const heardFrom = friends.map(({ role }) => whispers.filter(({ role_id }) => role_id === role.id).length);
  expect(heardFrom).toEqual([1, 30, 30, 30]);
  expect(whispers.map(({ ctime }) => ctime)).toEqual(whispers.map(({ ctime }) => ctime).sort((a, b) => a - b));
});

test('the history has room for long lines of emoji in every channel', () => {
  const server = new GameServer({ log: error => expect.soft(error).toBeNull() });
  const [one, two] = ['test', '二'.repeat(20)].map(account => enter(server, account));
  one.role.friends.push(two.role.id);
  admit(guildOf(one.role) ?? expect.unreachable(), two.role.id);
  one.client.leave();
  for (const channel of [World, Family, Private]) {
    const speech = { channel_id: channel, role_id: two.role.id, target_id: one.role.id, body: '😀'.repeat(120) };
    for (let i = 0; i < 50; i++) say(two.role, speech);
  }
  const lists = enter(server, 'test').client.heard('m_chat_history_toc');
  const lines = lists.flatMap(({ list }) => list.filter(({ role_id }) => role_id === two.role.id));
  expect(lines).toHaveLength(90);
});

test('the cast are quiet at first, then talk about ever new things, and the system announces', () => {
  const server = new GameServer();
  const { client, heard } = enter(server, 'test');
  wait(server, 100);
  expect(heard()).toEqual([]);
  for (let i = 0; i < 120; i++) wait(server, 5);
  const lines = heard();
  expect(lines.length).toBeGreaterThan(10);
  expect(client.heard('m_chat_notice_sys_toc')).toHaveLength(1);
  for (let i = 0; i < 720; i++) wait(server, 5);
  lines.push(...heard());
  expect(lines.filter((line, i) => lines.slice(i + 1, i + 5).includes(line))).toEqual([]);
});

test('however many listen, there is one conversation in the world, and one in each guild', () => {
  const server = new GameServer();
  const players = ['test', ...'abcdefgh'].map(account => enter(server, account));
  const guild = guildOf(players[0].role) ?? expect.unreachable();
  for (const { role } of players.slice(1, 5)) admit(guild, role.id);
  for (const { heard } of players) heard();
  for (let i = 0; i < 240; i++) wait(server, 5);
  const [host, ...others] = players.map(({ heard }) => heard());
  expect(host.length).toBeLessThan(60);
  expect(others.slice(0, 4)).toEqual(Array(4).fill(host));
  expect(others.slice(4)).toEqual(Array(4).fill(others[4]));
});
