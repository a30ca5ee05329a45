import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import type { Role } from '../../server/Role';
import { row, textId } from '../../server/tables';
import { clock, set } from '../../src/engine';
import { BuyWay, Finish } from '../../src/Modules/Match/enums';
import { checkTime } from '../../src/Modules/Team/rules';
import { SkillType } from '../../src/Modules/WebCast/enums';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { BareClient, wait } from '../server/client';

const vipTicket = [10, 1002422, 1];

function enter(server: GameServer, account = 'test') {
  const client = new BareClient(server);
  const role = client.enter(account);
  role.base.level = 40;
  client.ask('m_match_query_tos', { type: 1 });
  client.ask('m_team_query_tos');
  return { client, role };
}

function twoPlayers() {
  const server = new GameServer();
  server.setTime(12);
  const [leader, mate] = [enter(server), enter(server, 'mate')];
  leader.client.ask('m_team_invite_tos', { role_id: mate.role.id });
  mate.client.ask('m_team_join_tos', { role_id: leader.role.id });
  return { server, leader, mate };
}

test('nobody joins a team uninvited', () => {
  const server = new GameServer();
  const [{ role }, { client }] = [enter(server), enter(server, 'mate')];
  expect([client.ask('m_team_join_tos', { role_id: role.id }).succ, role.team]).toEqual([false, [role.id]]);
});

test('whoever is invited three times is asked once, and again when that has run out', () => {
  const server = new GameServer();
  const [{ client, role }, mate] = [enter(server), enter(server, 'mate')];
  const invite = () => client.ask('m_team_invite_tos', { role_id: mate.role.id });
  const questions = () => mate.client.heard('m_team_invite_toc').map(({ role_id }) => role_id);
  for (let i = 0; i < 3; i++) invite();
  expect(questions()).toEqual([role.id]);
  wait(server, 30);
  invite();
  expect(questions()).toEqual([role.id]);
});

test('a player hears when the mate loses the link, comes back and rises', () => {
  const { server, leader, mate } = twoPlayers();
  const news = () => {
    wait(server, 2);
    return leader.client.heard('m_team_query_toc').map(({ member }) => [member[1].online, member[1].level]);
  };
  leader.client.heard('m_team_query_toc');
  expect(news()).toEqual([]);
  mate.client.leave();
  expect(news()).toEqual([[false, 40]]);
  mate.client = new BareClient(server);
  mate.client.enter('mate');
  expect(news()).toEqual([[true, 40]]);
  mate.role.base.level = 41;
  expect(news()).toEqual([[true, 41]]);
});

test("the leader can't confirm for the mate, and a check that runs out costs nothing", () => {
  const { server, leader } = twoPlayers();
  leader.client.ask('m_match_enter_tos', { match_id: 107 });
  leader.client.ask('m_match_sure_tos', { match_id: 107, choice: true });
  wait(server, 1);
  wait(server, 15);
  expect(leader.client.heard('m_match_check_toc').map(({ succ }) => succ)).toEqual([true, false]);
  expect([leader.role.contest, leader.role.today('entryUsed')]).toEqual([null, 0]);
});

test('a mate to whom the question comes late has all the seconds that it counts down', () => {
  const { server, leader, mate } = twoPlayers();
  leader.client.ask('m_match_enter_tos', { match_id: 107 });
  const late = 4;
  wait(server, late + checkTime);
  mate.client.ask('m_match_sure_tos', { match_id: 107, choice: true });
  wait(server, 1);
  expect(leader.role.contest).toMatchObject({ id: 107 });
});

test.each<[string, 'm_match_enter_tos' | 'm_live_type_enter_tos', (mate: Role) => unknown]>([
  ['队友等级不符合参赛要求', 'm_match_enter_tos', mate => set(mate.base, { level: 31 })],
  [
    '队友已完成该赛事',
    'm_match_enter_tos',
    mate => set(mate.contestWins, { 105: { roles: [], seconds: 40, until: Infinity } }),
  ],
  ['队友次数已用完', 'm_match_enter_tos', mate => mate.did('entryUsed:1', 3)],
  ['队友VIP等级不足', 'm_match_enter_tos', mate => mate.pay(vipTicket)],
  ['队友正在比赛中', 'm_match_enter_tos', mate => set(mate, { contest: {} as Role['contest'] })],
  ['队友等级不足', 'm_live_type_enter_tos', mate => set(mate.base, { level: 1 })],
])('the leader reads "%s" before the mate is asked', (words, request, prepare) => {
  const { leader, mate } = twoPlayers();
  mate.role.give(vipTicket);
  prepare(mate.role);
  const reply = leader.client.ask(request, { match_id: 105, type_id: 4 });
  expect(reply).toMatchObject({ succ: false, reason: { id: textId(words) } });
  expect(mate.role.teamCheck).toBeNull();
});

test.each([
  ['a clear loss', 203, Finish.failed],
  ['a near miss', 202, Finish.timedOut],
])('%s, alone', (_, match_id, finish) => {
  const server = new GameServer();
  server.setTime(12);
  const { client } = enter(server);
  client.ask('m_match_enter_tos', { match_id });
  for (let second = 0; second < 91; second++) wait(server, 1);
  expect(client.heard('m_match_result_toc').map(toc => toc.finish)).toEqual([finish]);
});

test.each([0, 30])('applause that was called for wins a contest, also with the link down for %i seconds', absence => {
  const server = new GameServer();
  server.setTime(12);
  const first = enter(server);
  first.client.ask('m_match_enter_tos', { match_id: 202 });
  for (const type of [SkillType.matchBarrage, SkillType.matchGift]) first.client.ask('m_live_skill_use_tos', { type });
  first.client.leave();
  wait(server, absence);
  const { client } = enter(server);
  for (let second = absence; second < 91; second++) wait(server, 1);
  expect(client.heard('m_match_result_toc').map(toc => toc.finish)).toEqual([Finish.won]);
});

test('two real players win together, stand once in the ranking, and claim once each', () => {
  const { server, leader, mate } = twoPlayers();
  leader.client.ask('m_match_enter_tos', { match_id: 107 });
  mate.client.ask('m_match_sure_tos', { match_id: 107, choice: true });
  for (let second = 0; second < 91; second++) wait(server, 1);
  for (const { client } of [leader, mate]) {
    expect(client.heard('m_match_result_toc').map(({ finish }) => finish)).toEqual([1]);
    const { self, data } = client.ask('m_match_rank_tos', { match_id: 107 });
    expect(data.filter(({ member }) => member.includes('mate'))).toEqual([data[self - 1]]);
    const claim = () => client.ask('m_match_award_tos', { match_id: 107 }).succ;
    expect([claim(), claim()]).toEqual([true, false]);
    expect(client.ask('m_match_enter_tos', { match_id: 107 }).succ).toBe(false);
  }
});

test.each<[string, string[], number, 'restarts'?]>([
  ['both there', [], 0],
  ['the mate away for a while', ['mate'], 12],
  ['the leader away until it is over', ['test'], 60],
  ['the mate gone for good', ['mate'], Infinity],
  ['both away for a while', ['test', 'mate'], 12],
  ['both away until the next day', ['test', 'mate'], 86_400],
  ['a server that was started anew', ['test', 'mate'], 12, 'restarts'],
])('two equals win in 48 seconds: %s', (_, away, absence, restarts) => {
  const { leader, mate, ...first } = twoPlayers();
  Object.assign(mate.role, { talent: leader.role.attributes });
  leader.client.ask('m_match_enter_tos', { match_id: 107 });
  mate.client.ask('m_match_sure_tos', { match_id: 107, choice: true });
  wait(first.server, 20);
  for (const { client, role } of [leader, mate]) if (away.includes(role.account)) client.leave();
  const server = restarts ? restore(new GameServer(), store(first.server)) : first.server;
  if (absence < Infinity) {
    wait(server, absence);
    for (const account of away) enter(server, account);
  }
  wait(server, 70);
  for (const { contest, contestWins, contestAwards } of server.players) {
    expect([contest, contestAwards.at(-1)?.id]).toEqual([null, 107]);
    expect(Math.abs(contestWins[107]?.seconds - 48)).toBeLessThan(3);
  }
});

const paidLater = [
  ['a contest that the mate wins', 'm_match_enter_tos', 'm_match_sure_tos', { match_id: 107 }, '你的队伍赢下了{0}'],
  ['a show that the mate breaks off', 'm_live_type_enter_tos', 'm_live_type_sure_tos', { type_id: 4 }, '《{0}》的收益'],
] as const;

test.each(
  ['has left', 'never comes back to a hidden page'].flatMap(absence =>
    paidLater.map(one => [absence, ...one] as const),
  ),
)('whoever %s finds in a letter what %s pays', (absence, _, call, confirm, what, title) => {
  const { server, leader, mate } = twoPlayers();
  mate.client.ping();
  if (absence !== 'has left') clock.step(61_000, false);
  leader.client.ask(call, what);
  mate.client.ask(confirm, { ...what, choice: true });
  wait(server, 1);
  if (absence === 'has left') mate.client.leave();
  const { gold } = mate.role.attr;
  Object.assign(leader.role.contest ?? {}, { heat: 1e6 });
  wait(server, 40);
  leader.client.ask('m_team_leave_tos');
  expect([mate.role.contest, mate.role.room.show, mate.role.attr.gold]).toEqual([null, null, gold]);

  const letters = enter(server, 'mate').client.ask('m_letter_get_mailbox_tos').recv_letters;
  const found = letters.filter(letter => letter.title?.id === row('LangTxt', title, 'name')?.id);
  expect(found.map(({ attachment }) => attachment.length > 0)).toEqual([true]);
  expect(mate.role.parcels).toEqual([]);
});

test('a rank award is that of the moment at which the contest was won, however late its winner comes back', () => {
  const rankOf = (others: string[]) => {
    const server = new GameServer();
    server.setTime(12);
    const { client, role } = enter(server);
    client.ask('m_match_enter_tos', { match_id: 107 });
    wait(server, 5);
    client.leave();
    wait(server, 90);
    for (const account of others) {
      const rival = enter(server, account);
      rival.client.ask('m_match_enter_tos', { match_id: 107 });
      Object.assign(rival.role.contest!, { heat: 1e6 });
      wait(server, 2);
    }
    enter(server);
    wait(server, 1);
    return role.contestAwards.at(-1);
  };
  const alone = rankOf([]);
  expect(alone?.id).toBe(107);
  expect(rankOf(['晚风', '小雨', '月半'])).toEqual(alone);
});

test("a win just before midnight leaves the next day's rank award alone", () => {
  const server = new GameServer();
  const { client, role } = enter(server);
  role.contestAwards = [];
  const win = () => {
    client.ask('m_match_enter_tos', { match_id: 303 });
    Object.assign(role.contest!, { heat: 1e6 });
    wait(server, 2);
  };
  server.setTime(23, 59);
  win();
  win();
  expect(role.contestAwards).toHaveLength(1);
  wait(server, 600);
  win();
  expect(role.contestAwards).toHaveLength(2);
});

test('entries and runs that were bought hold until they are used, after the free ones of each day', () => {
  const server = new GameServer();
  server.setTime(12);
  const { client, role } = enter(server);
  const left = () => [
    client.ask('m_match_query_tos', { type: 1 }).usable,
    client.ask('m_live_type_sync_times_tos').datas.find(({ id }) => id === ShowType.car)?.have,
  ];
  const use = (match_id: number) => {
    client.ask('m_match_enter_tos', { match_id });
    client.ask('m_match_exit_tos');
    client.ask('m_live_type_enter_tos', { type_id: ShowType.car });
    role.room.show = null;
  };
  for (const way of [BuyWay.item, BuyWay.diamonds]) client.ask('m_match_times_tos', { type: 1, way });
  for (let i = 0; i < 2; i++) client.ask('m_live_type_times_tos', { type_id: ShowType.car });
  use(107);
  expect(left()).toEqual([4, 3]);
  wait(server, 86_400);
  expect(left()).toEqual([5, 4]);
  for (let i = 0; i < 4; i++) use(107);
  expect(left()).toEqual([1, 0]);
  wait(server, 86_400);
  expect(left()).toEqual([4, 2]);
});

test.each([
  ['m_match_enter_tos', 'm_match_sure_tos', 'm_match_check_toc', 'entryUsed:1'],
  ['m_live_type_enter_tos', 'm_live_type_sure_tos', 'm_live_type_check_toc', 'showStarted:4'],
] as const)('%s: what keeps only the mate away once both are ready is told as such', (call, confirm, check, used) => {
  const { server, leader, mate } = twoPlayers();
  const what = { match_id: 107, type_id: ShowType.hotMoment };
  leader.client.ask(call, what);
  mate.role.did(used, 3);
  mate.client.ask(confirm, { ...what, choice: true });
  wait(server, 1);
  const read = [leader, mate].map(({ client }) => client.heard(check).at(-1)?.reason?.id);
  expect(read).toEqual([textId('队友次数已用完'), textId('次数已用完')]);
});
