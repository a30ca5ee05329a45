/*
 * Sends car requests straight to a new game server, with no game client in between, and checks
 * that each is refused and leaves the role's car and goods as they were.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { items } from '../../tables/make';
import { BareClient } from '../server/client';

test.each([
  ['m_car_component_tos', { pos: 2, num: 4 }],
  ['m_car_component_tos', { pos: 2, num: -1 }],
  ['m_car_component_tos', { pos: 3, num: 1 }],
  ['m_car_component_tos', { pos: 9, num: 1 }],
  ['m_car_active_tos', { id: 11 }],
  ['m_car_active_tos', { id: 3 }],
  ['m_car_active_tos', { id: 13 }],
  ['m_car_star_tos', { id: 11 }],
  ['m_car_star_tos', { id: 12 }],
  ['m_car_show_tos', { id: 3 }],
  ['m_car_show_tos', { id: 12 }],
] as const)('%s with %o is refused, and costs nothing', (request, fields) => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  role.give(items(1060021, 2));
  // A deep copy, since a plain reference would equal itself even after the server had changed
  // these objects in place.
  const before = structuredClone([role.car, role.goods]);
  expect(client.ask(request, fields).succ).toBe(false);
  expect([role.car, role.goods]).toEqual(before);
});
