/** The rules of the shows for players who come and go. */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import { GoodsType } from '../../src/Modules/Common/enums';
import { LineType, ShowType } from '../../src/Modules/WebCastActivity/enums';
import { BareClient, wait } from '../server/client';

/**
 * Entering again with the same account brings back the same role, so this also serves for a player
 * who returns. The level is set by hand, so that the shows and teams of these tests are open.
 */
function enter(server: GameServer, account = 'test') {
  const client = new BareClient(server);
  const role = client.enter(account);
  role.base.level = 40;
  client.ask('m_team_query_tos');
  return { client, role };
}

/** A team of two on the stage of its show. */
function teamOnStage() {
  const server = new GameServer();
  const [leader, mate] = [enter(server, 'leader'), enter(server, 'mate')];
  // The steps depend on each other: the mate can join once invited, the leader's start asks the
  // team, and the show begins when the mate has agreed.
  leader.client.ask('m_team_invite_tos', { role_id: mate.role.id });
  mate.client.ask('m_team_join_tos', { role_id: leader.role.id });
  leader.client.ask('m_live_type_enter_tos', { type_id: ShowType.hotMoment });
  mate.client.ask('m_live_type_sure_tos', { type_id: ShowType.hotMoment, choice: true });
  wait(server, 1);
  return { server, leader, mate };
}

/**
 * Brings the counts of gold and experience in a fixed order, so two results can be compared
 * whatever else they hold. A kind that is missing gives undefined.
 */
const payOf = (awards: { type: number; count: number }[]) =>
  [GoodsType.Gold, GoodsType.Exp].map(kind => awards.find(({ type }) => type === kind)?.count);

test('a mate who comes back in the middle of the team show has earned what the other has', () => {
  const { server, leader, mate } = teamOnStage();
  wait(server, 6);
  mate.client.leave();
  // The mate is away from second 6 to second 30, and comes back while the show still runs.
  wait(server, 24);
  const { client } = enter(server, 'mate');
  client.ask('m_live_login_tos');
  for (let second = 0; second < 40; second++) wait(server, 1);
  const [[stayed], [returned]] = [leader.client, client].map(one => one.heard('m_live_type_result_toc'));
  expect(payOf(returned.awards)).toEqual(payOf(stayed.awards));
});

test.each<[string, number, 'restarts'?]>([
  ['after the team show', 70],
  ['on the next day, to a server that was started anew', 86_400, 'restarts'],
])('a mate who comes back %s finds a letter with what the other has earned', (_, absence, restarts) => {
  const { leader, mate, ...first } = teamOnStage();
  wait(first.server, 6);
  mate.client.leave();
  // Runs on to second 70, past the end of the show, so that the leader has a result to compare
  // with.
  for (let second = 6; second < 70; second++) wait(first.server, 1);
  const [stayed] = leader.client.heard('m_live_type_result_toc');
  // The rest of the absence: nothing in the first case, 86,330 seconds in the second.
  wait(first.server, absence - 70);
  // The new server knows just what was stored, so the letter can't come from anything left in
  // memory.
  const server = restarts ? restore(new GameServer(), store(first.server)) : first.server;
  const { client, role } = enter(server, 'mate');
  client.ask('m_live_login_tos');
  expect([role.room.show, payOf(role.letters.at(-1)!.attachment)]).toEqual([null, payOf(stayed.awards)]);
});

test.each([
  ['falls silent', false, false],
  ['loses the link', true, false],
  ['loses the link, and answers as soon as it is back', true, true],
])('a host who %s is applauded for the seconds after the last answer', (_, leaves, answers) => {
  const server = new GameServer();
  const { client, role } = enter(server);
  client.ask('m_live_type_enter_tos', { type_id: ShowType.gomoku });
  const show = role.room.show!;
  // No clock reaches this time.
  show.linesTime = Infinity;
  if (leaves) client.leave();
  for (let second = 0; second < 30; second++) wait(server, 1);
  if (leaves) client.comeBack();
  // The line is put in by hand after the silence, so its number is known for the answer.
  show.flying[1] = { type: LineType.good, sent: 0 };
  if (answers) client.ask('m_live_type_chat_tos', { chat_seq: 1 });
  wait(server, 1);
  // An answered line brings 67 and a round of applause about 17. Six rounds make 102, or 169 with
  // the answer; rounding forgives a few points.
  const rounds = (show.score - (answers ? 67 : 0)) / 17;
  expect(Math.round(rounds)).toBe(6);
});
