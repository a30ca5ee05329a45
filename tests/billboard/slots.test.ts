import { expect, test } from 'vitest';
import { slotOf } from '../../server/contests/slots';
import { GameServer } from '../../server/GameServer';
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

test('a contest keeps others off; who stays away beyond it wins nothing from the next holder', () => {
  const first = enter();
  const { server } = first;
  const second = enter(server, 'other');
  second.role.base.level = 20;
  expect([first.contest(303), second.contest(303)]).toEqual([true, false]);
  first.client.leave();
  wait(server, 2 * minute);
  expect(second.contest(303)).toBe(true);
  Object.assign(second.role.battle ?? {}, { isWon: true });
  wait(server, 2 * minute);
  const { client } = enter(server);
  wait(server, minute);
  expect([client.heard('m_occupy_result_toc')[0].type, slotOf(server, 303)?.holder]).toEqual([false, second.role.id]);
});
