import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import type { Request } from '../../server/area';
import { addListing } from '../../server/areas/market';
import { trayOf } from '../../server/areas/redEnvelopes';
import { slotsOf, tenure } from '../../server/contests/slots';
import { GameServer } from '../../server/GameServer';
import { guildOf } from '../../server/guild/world';
import { SaveFile } from '../../server/keeping/SaveFile';
import { restore, store } from '../../server/keeping/state';
import { loopback } from '../../server/loopback';
import { row, tables } from '../../server/tables';
import { day } from '../../server/time';
import { Debug } from '../../src/Common';
import { clock } from '../../src/engine';
import { resetClock, testDate } from '../../src/engine/testing';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { SkillType } from '../../src/Modules/WebCast/enums';
import { claimFile } from '../../tools/claimFile';
import { Player } from '../road/Player';
import { BareClient, wait } from './client';

// Much is refused, and the game that would word the refusals isn't running.
Debug.IsShowLog = false;

const strict = { log: (error: Error) => expect.soft(error).toBeNull() };
const restarted = (server: GameServer) => restore(new GameServer({ ...strict, seed: 99 }), store(server));

/** All that the server says to an account which enters, and then sends each request that names nothing. */
function visit(server: GameServer, account: string) {
  const client = new BareClient(server);
  client.enter(account);
  for (const name of Object.keys(server.rules.handlers) as Request[]) {
    if (!Object.keys(ProtoId.GetTosById(ProtoId[name])).length) client.ask(name);
  }
  for (let minute = 0; minute < 20; minute++) wait(server, 60);
  client.leave();
  return client.inbox;
}

test('nobody can tell a server that was restarted every night from one that ran on', () => {
  const [steady, interrupted] = [(server: GameServer) => server, restarted].map(night => {
    const player = new Player(1);
    const heard = [visit(player.server, 'test')];
    for (const day of [2, 3, 4]) {
      player.play(30);
      player.client.leave();
      player.server = night(player.server);
      player.returnAt(day, 20);
      heard.push(player.client.inbox, visit(player.server, 'test'));
    }
    expect(player.guild).toBeDefined();
    return { heard, diary: player.diary, state: JSON.parse(store(player.server)) };
  });
  expect(interrupted).toEqual(steady);
});

test('the days for which it was down count', () => {
  const server = new GameServer(strict);
  const before = new BareClient(server).enter();
  const text = store(server);
  clock.step(3 * day * 1000, false);
  const role = new BareClient(restore(new GameServer(strict), text)).enter();
  expect([role.today('liveness'), role.total('login') - before.total('login')]).toEqual([0, 1]);
  expect([role.timeAway, role.server.opened]).toEqual([8 * 3600, server.opened]);
});

test('what an older file lacks begins fresh, and nothing is given a second time', () => {
  const server = new GameServer(strict);
  const before = new BareClient(server).enter();
  delete before.fashions[before.skin];
  const older = JSON.parse(store(server));
  const [[, fields]] = older.roles;
  const [guild] = older.shared.guilds[1];
  delete fields.car;
  delete fields.welfare.codes;
  delete fields.deeds.today.level;
  delete guild.applications;
  delete guild.tray.lastId;
  delete older.shared.slots;

  const role = restore(new GameServer(strict), JSON.stringify(older)).roleOf('test');
  const ownGuild = guildOf(role) ?? expect.unreachable();
  expect(role.car.level).toBe(1);
  expect(role.welfare).toEqual(before.welfare);
  expect(role.today('level')).toBe(0);
  expect([role.letters, role.goods, role.fashions]).toEqual([before.letters, before.goods, before.fashions]);
  expect([ownGuild.applications, trayOf(ownGuild).lastId]).toEqual([[], 0]);
  expect(slotsOf(role)).toHaveLength(tables.billboard.length);
  visit(role.server, 'test');
});

test.each([
  [new Set([1]), 'a Set'],
  [new Date(), 'a Date'],
  [() => 1, 'a function'],
  [Number.NaN, 'NaN'],
  [tables.goods[0], 'a row of the tables'],
])('%o would not come back, and is an error', (value, what) => {
  const server = new GameServer(strict);
  Object.assign(server.roleOf('test').car, { extras: [value] });
  expect(() => store(server)).toThrow(`car/extras/0 is ${what}`);
});

function inFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'roles-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const path = join(folder, 'server.json');
  const log: string[] = [];
  const open = (commands = true) => new SaveFile(path, trouble => log.push(String(trouble)), commands);
  return { path, log, open, files: () => readdirSync(folder).map(name => readFileSync(join(folder, name), 'utf8')) };
}

test('the file holds no token and no password, and a listing stays locked', () => {
  const { open, files, log } = inFolder();
  const first = open();
  new BareClient(first.server).ask('m_client_login_tos', { account: 'test', server_id: 1, token: 'opens-all' });
  const { id } = addListing(first.server.roleOf('test'), 1060002, 1, 10, '7391');
  first.save();
  expect(files()).toEqual([expect.not.stringMatching(/opens-all|"7391"/)]);

  const buyer = new BareClient(open().server);
  const role = buyer.enter('buyer');
  role.base.level = 50;
  role.give([3, 10]);
  const { password: lock } = role.server.roleOf('test').market.listings[2];
  const tries = ['', '7390', lock, '7391'].map(pass => buyer.ask('m_ex_buy_tos', { id, pass }).succ);
  expect([tries, log]).toEqual([[false, false, false, true], []]);
});

test('while the game goes on, what changes is saved, also of a player who is away; nothing when nobody plays', async () => {
  const { path, open, log } = inFolder();
  const file = open();
  const { server } = file;
  const { id } = addListing(server.roleOf('test'), 1060002, 1, 10);
  const buyer = new BareClient(server);
  const role = buyer.enter('buyer');
  role.base.level = 50;
  role.give([3, 10]);
  await file.saveAside();
  expect(buyer.ask('m_ex_buy_tos', { id }).succ).toBe(true);
  await file.saveAside();
  expect(readFileSync(path, 'utf8')).toBe(store(server));

  buyer.leave();
  rmSync(path);
  wait(server, 60);
  await file.saveAside();
  expect([existsSync(path), log]).toEqual([false, []]);
});

test.each<[string, (text: string) => string]>([
  ['cut off', text => text.slice(0, 5000)],
  ['of something else', () => '{}'],
  ['with a list that is none', text => text.replace('"blocked":[]', '"blocked":7')],
  ['with an unknown class', text => text.replace('"Guild"', '"Club"')],
])('a file %s is set aside, and the server begins anew', (_name, damage) => {
  const { path, open, files, log } = inFolder();
  const sound = new GameServer(strict);
  sound.roleOf('test');
  const damaged = damage(store(sound));
  writeFileSync(path, damaged);
  const file = open();
  file.save();
  expect([file.server.roles.size, log]).toEqual([0, [expect.stringContaining('set aside as')]]);
  expect(files()).toEqual([store(file.server), damaged]);
});

test('a file that may not be read stays as it is, and stops the server', () => {
  const { path, open, log } = inFolder();
  // Not even root reads a folder as a file.
  mkdirSync(path);
  expect(() => open()).toThrow('EISDIR');
  expect([existsSync(path), log]).toEqual([true, []]);
});

test('a date that a developer has set is forgotten at the next start, and commands can be off', () => {
  const { open } = inFolder();
  const first = open();
  const time = (server: GameServer) => {
    const client = new BareClient(server);
    client.enter();
    return client.ask('m_client_exe_cmd_tos', { cmd: 'time:2027,1,1' }).exeok;
  };
  expect([time(first.server), new Date(first.server.now * 1000).getFullYear()]).toEqual([true, 2027]);
  first.save();
  const { server } = open(false);
  expect([time(server), server.now * 1000]).toEqual([false, clock.now]);
});

const thursday = testDate;
const monday = testDate + 4 * day * 1000;

test.each([
  ['at another date', thursday, '2027,1,9,20', ['m_guild_sign_tos', 'm_vip_get_tos', 'm_live_skill_use_tos']],
  ['a week later on a Monday', monday, '2026,1,12,20', ['m_guild_sign_tos', 'm_vip_get_tos', 'm_live_skill_use_tos']],
  ['on the same day', thursday, '2026,1,1,20', ['m_live_skill_use_tos']],
] as const)(
  'what was done under a date %s, which has been forgotten since, is in nobody’s way',
  (_, today, date, deeds) => {
    resetClock(today);
    const { open, log } = inFolder();
    const first = open();
    const enter = (server: GameServer) => {
      const client = new BareClient(server);
      const role = client.enter();
      return { role, client, act: () => deeds.map(deed => client.ask(deed, { id: 1, type: SkillType.barrage }).succ) };
    };
    const before = enter(first.server);
    before.client.ask('m_client_exe_cmd_tos', { cmd: `time:${date}` });
    wait(first.server, 200);
    before.role.room.gifts = { 10002: { 1001: 500 } };
    expect(before.act()).toEqual(deeds.map(() => true));
    wait(first.server, 600);
    first.save();

    const { server } = open();
    const { role, client, act } = enter(server);
    expect(act()).toEqual(deeds.map(() => true));
    expect([role.room.gifts, role.base.create_time]).toEqual([before.role.room.gifts, before.role.base.create_time]);
    client.heard('m_chat_msg_toc');
    for (let i = 0; i < 60; i++) wait(server, 10);
    expect(client.heard('m_chat_msg_toc').length).toBeGreaterThan(5);
    expect(log).toEqual([]);
  },
);

test.each([
  ['on the same day', ['2026,2,9,18']],
  // The milliseconds by which the server is ahead are as many as the seconds of its date.
  ['to another day', ['2026,1,22,0,10']],
  ['twice in a second', ['2026,2,5,20', '2026,2,5,17']],
])('what runs has as long to go when the clock is turned back %s', (_, dates) => {
  resetClock(testDate);
  const server = new GameServer(strict);
  const [client, other] = [new BareClient(server), new BareClient(server)];
  const role = client.enter();
  const away = other.enter('other');
  const setDate = (date: string) => client.ask('m_client_exe_cmd_tos', { cmd: `time:${date}` });
  setDate('2026,2,9,20');
  wait(server, 1);
  other.leave();
  client.ask('m_match_query_tos');
  client.ask('m_match_enter_tos', { match_id: 107 });
  for (let second = 0; second < 10; second++) wait(server, 1);
  Object.assign(role, { drinks: { 20: server.now + 3600 }, boosts: { 5001: server.now + 60 } });
  const slot = Object.assign(slotsOf(role)[0], tenure(role.id, server.now - 60));
  const state = () => {
    const { start = 0, end = 0, closes = 0, countedTo = 0 } = role.contest ?? {};
    const times = [start, end, countedTo, role.drinks[20], role.boosts[5001], slot.capture, slot.protect];
    return [closes > end, ...times.map(time => time - server.now)];
  };
  const before = state();
  dates.forEach(setDate);
  expect(state()).toEqual(before);
  wait(server, 1);
  expect(role.contest?.heat).toBeLessThan(row('match', 107)!.need_heat / 2);
  expect(away.lastSeen).toBeLessThanOrEqual(server.now);
});

test('a date that was set back before the stop leaves nothing in the way either', () => {
  resetClock(testDate);
  const { open } = inFolder();
  const first = open();
  const client = new BareClient(first.server);
  client.enter();
  for (const date of ['2027,1,9,20', '2026,1,1,11']) {
    client.ask('m_client_exe_cmd_tos', { cmd: `time:${date}` });
    wait(first.server, 1);
    if (date.startsWith('2027')) expect(client.ask('m_guild_sign_tos', { id: 1 }).succ).toBe(true);
  }
  first.save();
  const again = new BareClient(open().server);
  again.enter();
  expect(again.ask('m_guild_sign_tos', { id: 1 }).succ).toBe(true);
});

test('on a machine that has lost its date, roles stay as they are', () => {
  resetClock(testDate);
  onTestFinished(() => resetClock(testDate));
  const { open } = inFolder();
  const first = open();
  const before = new BareClient(first.server).enter();
  first.save();
  resetClock(day * 1000);
  const { id, goods, base } = open().server.roleOf('test');
  expect({ id, goods, base }).toEqual({ id: before.id, goods: before.goods, base: before.base });
});

test.each(['Asia/Shanghai', 'CST-8'])(
  'a server of the time zone %s that is started in another one goes on by its own',
  zone => {
    resetClock(testDate);
    const { TZ = '' } = process.env;
    onTestFinished(() => void Object.assign(process.env, { TZ }));
    process.env.TZ = zone;
    const { open } = inFolder();
    const first = open();
    const before = new BareClient(first.server).enter();
    before.room.gifts = { 10002: { 1001: 500 } };
    first.save();

    process.env.TZ = 'America/New_York';
    const { server } = open();
    const role = new BareClient(server).enter();
    wait(server, 1);
    expect([role.room.gifts, role.total('login')]).toEqual([before.room.gifts, before.total('login')]);
    expect(new Date(server.now * 1000).getHours()).toBe(12);
  },
);

test('state that cannot be stored is told once, and the last good file stays', () => {
  const { open, files, log } = inFolder();
  const file = open();
  const role = file.server.roleOf('test');
  file.save();
  const good = store(file.server);
  role.energy = Number.NaN;
  file.save();
  file.save();
  expect([files(), log]).toEqual([[good], [expect.stringMatching(/NOT being saved.*energy is NaN/)]]);
});

test('a second server gets the file only when the first has died', async () => {
  const { path } = inFolder();
  const first = createServer().listen(0, loopback);
  await once(first, 'listening');
  const { port } = first.address() as AddressInfo;
  expect(await claimFile(path, port)).not.toBeNull();
  expect(await claimFile(path, port + 1)).toBeNull();
  await once(first.close(), 'close');
  expect(await claimFile(path, port + 1)).not.toBeNull();
});

test('a port that another program has taken since a crash claims nothing, and nor does a folder without rights', async () => {
  const { path } = inFolder();
  const foreign = createServer().listen(0, loopback);
  await once(foreign, 'listening');
  onTestFinished(() => void foreign.close());
  const { port } = foreign.address() as AddressInfo;
  const { pid } = spawnSync(process.execPath, ['--version']);
  writeFileSync(`${path}.port`, `${port} ${pid}`);
  expect(await claimFile(path, port + 1)).not.toBeNull();
  // Nothing can be written below a file.
  expect(await claimFile(`${path}.port/server.json`, port)).not.toBeNull();
});
