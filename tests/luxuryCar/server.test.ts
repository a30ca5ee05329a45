import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { levelRow } from '../../server/live/rooms';
import { items } from '../../tables/make';
import { BareClient, wait } from '../server/client';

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
  const before = structuredClone([role.car, role.goods]);
  expect(client.ask(request, fields).succ).toBe(false);
  expect([role.car, role.goods]).toEqual(before);
});

test('the skills and a drink raise the income of the room, and the client hears of a new skill', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter('newcomer');
  role.isOnAir = true;
  role.base.level = 50;
  const { cd, rewards } = levelRow(role.room);
  const base = Object.fromEntries(rewards);
  const [gold, exp] = [2, 8];
  function percentsPaid() {
    const before = [role.count([gold]), role.base.exp];
    // In two steps: a longer leap would count as an absence.
    for (let half = 0; half < 2; half++) wait(client.server, 5 * cd);
    // Fractions aren't paid.
    const percent = (paid: number, usual: number) => 10 * Math.round(paid / usual);
    return [percent(role.count([gold]) - before[0], base[gold]), percent(role.base.exp - before[1], base[exp])];
  }
  expect(percentsPaid()).toEqual([100, 100]);
  // Ten levels behind the world's.
  role.base.level = 40;
  expect(percentsPaid()).toEqual([120, 150]);
  role.base.level = 50;

  Object.assign(role.car, { level: 4, exp: 399 });
  role.give(items(1060001, 1));
  client.ask('m_car_gift_tos');
  expect(client.heard('m_common_effect_toc').at(-1)?.effect_list[0]).toMatchObject({ key: 5001, value: 1000 });
  expect(percentsPaid()).toEqual([110, 100]);

  role.car.level = 15;
  role.drinks[50] = role.now + 3600;
  expect(percentsPaid()).toEqual([110, 160]);
});
