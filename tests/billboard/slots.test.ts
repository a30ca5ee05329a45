import { expect, test } from 'vitest';
import { handOver } from '../../server/areas/slots';
import { slotOf, tenure } from '../../server/contests/slots';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import { people } from '../../server/people';
import { hour, minute } from '../../server/time';
import { SlotAward } from '../../src/Modules/Billboard/enums';
import { BareClient, wait } from '../server/client';

function enter(server = new GameServer(), account = 'test') {
  const client = new BareClient(server);
  const role = client.enter(account);
  const contest = (area_id: number) => {
    client.ask('m_occupy_info_tos', { area_id });
    return client.ask('m_occupy_start_tos', { area_id }).succ;
  };
  return { server, client, role, contest };
}

test.each([
  ['protected', 102, 5],
  ["one's own", 203, 5],
  ['unknown', 999, 5],
  ['without a card', 103, 0],
])('no contest for a slot: %s', (_, area, slotCards) => {
  const { role, contest } = enter();
  role.slotCards = slotCards;
  expect(contest(area)).toBe(false);
  expect(role).toMatchObject({ slotCards, battle: null });
});

test('after some hours a stronger one takes the slot, and four fifths of its yield wait to be claimed once', () => {
  const { server, client, role } = enter();
  wait(server, 9 * hour);
  const [award] = client.ask('m_occupy_award_tos').data;
  expect(award).toMatchObject({ type: SlotAward.lost, area_id: 203 });
  expect(award.item[0].count).toBe(64_000);
  expect(role.slotCards).toBe(10);
  const pick = (type: number) => client.ask('m_occupy_pick_tos', { type, index: award.index }).succ;
  const { held, left, lost } = SlotAward;
  expect([held, left, lost, lost].map(pick)).toEqual([false, false, true, false]);
});

test.each<[string, string[], 'restarts'?]>([
  ['both there', []],
  ['its holder away', ['owner']],
  ['the robber away', ['test']],
  ['both away, and the holder back first', ['owner', 'test']],
  ['both away, and the robber back first', ['test', 'owner']],
  ['a server that was started anew', ['test'], 'restarts'],
])('a contest keeps others off, and ends at its own time: %s', (_, away, restarts) => {
  const robber = enter();
  const [owner, other] = ['owner', 'other'].map(account => enter(robber.server, account));
  other.role.base.level = 20;
  const slot = slotOf(robber.role, 303) ?? expect.unreachable();
  Object.assign(slot, tenure(owner.role.id, robber.role.now - hour));
  expect([robber.contest(303), other.contest(303)]).toEqual([true, false]);
  const { ends } = robber.role.battle ?? expect.unreachable();
  const clients = new Map([robber, owner].map(({ client, role }) => [role.account, client]));
  for (const account of [...away, 'other']) (clients.get(account) ?? other.client).leave();

  const server = restarts ? restore(new GameServer(), store(robber.server)) : robber.server;
  wait(server, 2 * hour);
  if (server.listening.length) expect(slotOf(server.roleOf('test'), 303)?.holder).toBe(robber.role.id);
  for (const account of away) {
    clients.set(account, enter(server, account).client);
    wait(server, minute);
  }
  const [result] = clients.get('test')?.heard('m_occupy_result_toc') ?? [];
  expect([result.type, result.award[0].count], 'a fifth of 60 minutes, and one more').toEqual([true, 12 * 60 + 60]);
  expect(slotOf(server.roleOf('test'), 303)).toMatchObject({ holder: robber.role.id, capture: ends });
  const [loss] = server.roleOf('owner').slotAwards;
  expect([loss.type, loss.time, loss.awards[0]]).toEqual([SlotAward.lost, ends, [2, 48 * 60]]);
});

test.each([
  ['a third player', 'other'],
  ['the one whose contest ended last', 'owner'],
])(
  'contests that end while nobody is there are settled in the order of their ends: %s comes back first',
  (_, first) => {
    const owner = enter(undefined, 'owner');
    const robber = enter(owner.server);
    Object.assign(owner.role, { talent: robber.role.attributes });
    owner.role.base.level = 20;
    const { server, role } = owner;
    Object.assign(slotOf(role, 303)!, tenure(role.id, role.now - hour));
    expect(robber.contest(303)).toBe(true);
    wait(server, 5);
    expect(owner.contest(103)).toBe(true);
    for (const { client } of [owner, robber]) client.leave();
    wait(server, hour);
    enter(server, first);
    wait(server, 1);
    const { client } = enter(server);
    wait(server, 10);
    const [{ award }] = client.heard('m_occupy_result_toc');
    expect([award[0].count, slotOf(role, 103)?.holder]).toEqual([12 * 60 + 60, role.id]);
  },
);

test('however many yields wait, they can be seen, and all are claimed at once', () => {
  const { client, role } = enter();
  const slot = slotOf(role, 301)!;
  for (let i = 0; i < 1200; i++) {
    Object.assign(slot, tenure(role.id, role.now - 4 * hour));
    handOver(role, slot, people[0]);
  }
  expect(client.ask('m_occupy_award_tos').data).not.toEqual([]);
  client.ask('m_occupy_pick_tos', { type: SlotAward.allPast, index: 0 });
  expect(role.slotAwards).toEqual([]);
});
