/** The rules of the shows for players who come and go. */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import { GoodsType } from '../../src/Modules/Common/enums';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { BareClient, wait } from '../server/client';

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
  const [leader, mate] = [enter(server), enter(server, 'mate')];
  leader.client.ask('m_team_invite_tos', { role_id: mate.role.id });
  mate.client.ask('m_team_join_tos', { role_id: leader.role.id });
  leader.client.ask('m_live_type_enter_tos', { type_id: ShowType.hotMoment });
  mate.client.ask('m_live_type_sure_tos', { type_id: ShowType.hotMoment, choice: true });
  wait(server, 1);
  return { server, leader, mate };
}

const payOf = (awards: { type: number; count: number }[]) =>
  [GoodsType.Gold, GoodsType.Exp].map(kind => awards.find(({ type }) => type === kind)?.count);

test.each<[string, number, 'restarts'?]>([
  ['in the middle of it', 30],
  ['after its end', 70],
  ['on the next day, to a server that was started anew', 86_400, 'restarts'],
])('a mate who leaves the team show and comes back %s has earned what the other has', (_, absence, restarts) => {
  const { leader, mate, ...first } = teamOnStage();
  mate.role.room.level = leader.role.room.level;
  wait(first.server, 6);
  mate.client.leave();
  for (let second = 6; second < 70; second++) {
    wait(first.server, 1);
    if (second === absence) mate.client = enter(first.server, 'mate').client;
    if (second === absence) mate.client.ask('m_live_login_tos');
  }
  const [stayed] = leader.client.heard('m_live_type_result_toc').map(({ awards }) => payOf(awards));
  const [returned] = mate.client.heard('m_live_type_result_toc').map(({ awards }) => payOf(awards));
  if (returned) return expect(returned).toEqual(stayed);

  wait(first.server, absence - 70);
  const server = restarts ? restore(new GameServer(), store(first.server)) : first.server;
  const { client, role } = enter(server, 'mate');
  client.ask('m_live_login_tos');
  expect([role.room.show, payOf(role.letters.at(-1)!.attachment)]).toEqual([null, stayed]);
});
