import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { challengeOf } from '../../server/guild/Challenge';
import { storeOf } from '../../server/guild/Store';
import { admit, allGuilds, expel, leave } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { day, minute } from '../../server/time';
import { Debug } from '../../src/Common';
import { EnumGuildJob, GoodsType } from '../../src/Modules/Common/enums';
import { StoreAct } from '../../src/Modules/Guild/enums';
import { equipId } from '../../tables/equipment';
import { BareClient, wait } from '../server/client';

// The game that words the letters isn't running.
Debug.IsShowLog = false;

function enter() {
  const server = new GameServer();
  server.setDate(new Date(2026, 0, 1, 12).getTime());
  const client = new BareClient(server);
  const role = client.enter();
  const [guild] = allGuilds(role);
  const spare = role.equipment.filter(({ bind, pos_id }) => !bind && !pos_id).map(({ id }) => id);
  return { server, client, role, guild, spare, store: storeOf(guild) };
}

test('the store refuses what would make or lose pieces or score', () => {
  const { server, client, role, guild, spare, store } = enter();
  const worn = role.equipment.filter(({ pos_id }) => pos_id).map(({ id }) => id);
  const stored = store.pieces.map(({ id }) => id);
  const junior = new BareClient(server);
  admit(guild, junior.enter('小新').id);
  const replies = [
    ...[[], [spare[0], spare[0]], [spare[0], worn[0]], [999]].map(equip_list =>
      client.ask('m_guild_store_sell_tos', { equip_list }),
    ),
    ...[[], [stored[0], stored[0]], stored].map(equip_list => client.ask('m_guild_store_buy_tos', { equip_list })),
    junior.ask('m_guild_store_destory_tos', { equip_list: stored }),
  ];
  expect(replies.filter(({ succ }) => succ)).toEqual([]);
  expect([role.storeScore, store.pieces.length]).toEqual([150, stored.length]);
});

test('a full store takes a donation only if it may destroy its cheapest piece', () => {
  const { client, role, spare, store } = enter();
  const [cheap, dear] = [equipId(1, 1, 1, 4, 0), equipId(1, 1, 3, 5, 3)];
  store.pieces = [];
  store.add(
    role.id,
    Array.from({ length: 100 }, (_, i) => ({ cfg_id: i === 50 ? cheap : dear })),
  );
  const donate = () => client.ask('m_guild_store_sell_tos', { equip_list: [spare[0]] }).succ;
  expect(donate()).toBe(false);
  client.ask('m_guild_store_cond_tos', { cond_state: 1 });
  expect(donate()).toBe(true);
  expect([store.pieces.length, store.pieces.some(({ cfg_id }) => cfg_id === cheap)]).toEqual([100, false]);
});

test('every member hears that the store destroys by itself from now on', () => {
  const { server, client, guild } = enter();
  const other = new BareClient(server);
  admit(guild, other.enter('小新').id);
  client.ask('m_guild_store_cond_tos', { cond_state: 1 });
  expect(other.heard('m_guild_store_cond_toc').map(({ cond_state }) => cond_state)).toEqual([1]);
});

test('as time passes the cast donates, takes and wins', () => {
  const { server, client } = enter();
  client.heard('m_guild_challenge_notify_toc');
  for (let turn = 0; turn < 3; turn++) wait(server, 2 * minute);
  const acts = client.heard('m_guild_store_update_toc').map(({ log_list }) => log_list[0].act);
  expect(acts.sort()).toEqual([StoreAct.Donate, StoreAct.Donate, StoreAct.Exchange]);
  expect(client.heard('m_guild_challenge_notify_toc').map(toc => toc.challenge_progress)).toEqual([24]);
});

/** The guild's second player is there while the first is away. */
function enterWithMate() {
  const game = enter();
  const mate = new BareClient(game.server);
  admit(game.guild, mate.enter('小新').id);
  return { ...game, mate, mateRole: game.server.roleOf('小新') };
}

const kickLetters = ({ letters }: Role) => letters.filter(({ text }) => String(text.args).includes('公会踢馆'));

test.each([
  ['has left the guild', ({ client }: ReturnType<typeof enter>) => void client.ask('m_guild_exit_tos'), 1],
  ['was put out while away', ({ role, guild }: ReturnType<typeof enter>) => expel(guild, role.id, guild.id), 1],
  ['comes back after a week', () => {}, 9],
])('chests that were ready come by letter to who %s', (_, depart, days) => {
  const game = enterWithMate();
  const { server, client, role, guild } = game;
  challengeOf(guild).progress = 10;
  depart(game);
  client.leave();
  for (let i = 0; i < days; i++) wait(server, day);
  new BareClient(server).enter();
  expect(kickLetters(role)).toHaveLength(1);
});

test('a fight that its player left counts for its own day', () => {
  const { server, client, role, guild, mateRole } = enterWithMate();
  challengeOf(guild).progress = 8;
  const [target] = client.ask('m_guild_challenge_query_tos').info?.target ?? [];
  client.ask('m_guild_challenge_challenge_tos', { role_id: target.role_id });
  role.battle!.isWon = true;
  client.leave();
  wait(server, day);
  expect(kickLetters(mateRole)).toHaveLength(1);
  new BareClient(server).enter();
  wait(server, 10);
  expect([kickLetters(role).length, role.battle, challengeOf(guild).progress]).toEqual([1, null, 0]);
  expect(role.today('guildChallenge')).toBe(0);
});

test('a defender is as strong as the list says until a refresh, which brings other strengths', () => {
  const { server, guild } = enter();
  const client = new BareClient(server);
  const role = client.enter('小新');
  admit(guild, role.id);
  role.give([GoodsType.BidDiamond, 100]);
  const strengths = () => client.ask('m_guild_challenge_query_tos').info?.target.map(({ power }) => power) ?? [];
  const before = strengths();
  client.ask('m_guild_challenge_refresh_tos');
  const listed = strengths();
  expect(listed).not.toEqual(before);
  guild.addExp(50_000);
  expect(strengths()).toEqual(listed);
  client.ask('m_guild_challenge_challenge_tos', { role_id: role.kick.targets[0].id });
  expect(role.battle?.rival.power).toBe(listed[0]);
});

test('no defender is fought twice and no chest claimed twice, not even from another guild', () => {
  const { server, client, role, guild } = enter();
  const role_id = client.ask('m_guild_challenge_query_tos').info?.target[0].role_id ?? 0;
  const fight = (role_id: number) => client.ask('m_guild_challenge_challenge_tos', { role_id }).succ;
  const claim = (progress: number) => client.ask('m_guild_challenge_get_award_tos', { progress }).succ;
  const refresh = () => client.ask('m_guild_challenge_refresh_tos').succ;
  expect([fight(10002), fight(role_id), refresh()]).toEqual([false, true, false]);
  wait(server, 2 * minute);
  expect([fight(role_id), refresh()]).toEqual([false, false]);
  expect([claim(5), claim(30), claim(10), claim(10)]).toEqual([false, false, true, false]);

  leave(guild, role.id);
  admit(allGuilds(role)[1], role.id);
  // What was ready there has been kept for the role.
  expect(client.ask('m_guild_challenge_query_tos').info?.got_reward).toEqual([10, 20]);
  expect(fight(role_id)).toBe(false);
});

test("the leader's part of a chest is there once a day, however often the guild is handed on", () => {
  const { client, guild, mate, mateRole } = enterWithMate();
  challengeOf(guild).progress = 10;
  const claim = (player: BareClient, progress: number) =>
    player.ask('m_guild_challenge_get_award_tos', { progress }).award.map(({ count }) => count);
  const first = claim(client, 10);
  client.ask('m_guild_set_job_tos', { target_id: mateRole.id, job: EnumGuildJob.Leader });
  expect([guild.leader?.role_id, claim(mate, 10)]).toEqual([mateRole.id, first.slice(0, 1)]);
  challengeOf(guild).progress = 20;
  expect([claim(client, 20), claim(mate, 20)].map(({ length }) => length)).toEqual([1, 2]);
});

test('a newcomer in an old guild can beat the first defender, and not the last', () => {
  const { server, guild } = enter();
  const client = new BareClient(server);
  const role = client.enter('小新');
  admit(guild, role.id);
  const targets = client.ask('m_guild_challenge_query_tos').info?.target ?? [];
  for (const { role_id } of [targets[0], targets[3]]) {
    client.ask('m_guild_challenge_challenge_tos', { role_id });
    wait(server, 2 * minute);
  }
  expect([role.today('guildChallenge'), guild.member(role.id)?.challenge_win_times]).toEqual([2, 1]);
});

test('a paid refresh brings somebody new, and can bring more whom the player can beat, not only fewer', () => {
  const idsOf = ({ kick }: Role) => kick.targets.map(({ id }) => id).sort();
  const beatable = ({ kick, power }: Role) => kick.targets.filter(target => target.power! < power).length;
  const gains = Array.from({ length: 20 }, (_, i) => {
    const { server } = enter();
    const client = new BareClient(server);
    const role = client.enter('小新');
    role.extraSkill = 5000 * i;
    admit(allGuilds(role)[i % 5], role.id);
    role.give([GoodsType.BidDiamond, 100]);
    client.ask('m_guild_challenge_query_tos');
    const before = { ids: idsOf(role), beatable: beatable(role) };
    client.ask('m_guild_challenge_refresh_tos');
    expect(idsOf(role)).not.toEqual(before.ids);
    return beatable(role) - before.beatable;
  });
  expect(Math.max(...gains)).toBeGreaterThan(0);
});

test('who refreshes has no fewer to fight when the rival has no others', () => {
  const { client, role, guild } = enter();
  client.ask('m_guild_challenge_query_tos');
  const rival = challengeOf(guild).rival ?? expect.unreachable();
  const drawn = role.kick.targets.map(({ id }) => id);
  for (const { role_id } of rival.members) if (!drawn.includes(role_id)) leave(rival, role_id);
  expect(client.ask('m_guild_challenge_refresh_tos').info?.target).toHaveLength(4);
});

test('who leaves the guild and comes back has no new targets for nothing', () => {
  const { server } = enter();
  const client = new BareClient(server);
  const role = client.enter('小新');
  const [, home, other] = allGuilds(role);
  const targetsIn = (guild: typeof home) => {
    admit(guild, role.id);
    const targets = client.ask('m_guild_challenge_query_tos').info?.target.map(({ role_id }) => role_id);
    leave(guild, role.id);
    wait(server, minute);
    return targets;
  };
  const [before, elsewhere, after] = [home, other, home].map(targetsIn);
  expect(elsewhere).not.toEqual(before);
  expect(after).toEqual(before);
});
