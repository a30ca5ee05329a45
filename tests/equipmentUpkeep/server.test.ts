/*
 * Puts equipment requests to a server in memory and checks what they cost and change. `enter`
 * gives each case a new server and a role with an empty bag. The test then edits that role
 * directly, sends a request through the client and reads the same role again. Requests count
 * places from 1 and `role.parts` from 0, so `pos_id: 1` means `parts[0]`.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { tables } from '../../server/tables';
import { BareClient } from '../server/client';

const charm = (level: number) => 2400100 + level;

function enter() {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  role.goods = [];
  return { client, role };
}

/**
 * A deep copy, since the role is changed in place: a plain reference would change along with it
 * and hide a payment.
 */
const owned = ({ attr, goods, parts }: Role) => structuredClone({ attr, goods, parts });

// A chip of level 1 is worth 20, and each level three times the one before.
test.each([
  { name: 'two of its level, and the lower ones stay', level: 2, bag: [4, 2], left: [4, 0], money: [500, 800] },
  { name: 'lower chips by their worth, and no more', level: 2, bag: [4, 1], left: [1, 0], money: [500, 800] },
  { name: 'money for the one that is missing', level: 2, bag: [5, 0], left: [0, 0], money: [480, 800] },
  { name: 'no higher chip', level: 1, bag: [0, 3], left: [0, 3], money: [460, 800] },
  { name: 'diamonds for lacking bound ones', level: 5, bag: [0, 0, 0, 1, 1], left: [0, 0, 0, 0, 0], money: [0, 220] },
])('raising a chip takes $name', ({ level, bag, left, money }) => {
  // The bag must make up the difference in worth to the next level. From 2 to 3 that is 180 - 60 =
  // 120: one chip of level 2 gives 60 and three of level 1 the rest, so one of the four stays.
  // From 5 to 6 it is 4860 - 1620 = 3240: the bag covers 2160, `diamond` its whole 500, and
  // `diamond_white` the last 580 of its 800.
  const { client, role } = enter();
  role.parts[0].holes = [{ hole_id: 1, gem_id: charm(level) }];
  role.give(...bag.flatMap((count, i) => (count ? [[10, charm(i + 1), count]] : [])));
  const { power } = role;

  expect(client.ask('m_equip_gem_uplev_tos', { pos_id: 1, hole_id: 1 }).succ).toBe(true);
  expect(role.parts[0].holes[0].gem_id).toBe(charm(level + 1));
  expect(bag.map((_, i) => role.count([10, charm(i + 1)]))).toEqual(left);
  expect([role.attr.diamond, role.attr.diamond_white]).toEqual(money);
  expect(role.power).toBe(power + 50);
});

type Ask = Parameters<BareClient['ask']>;
const maintain: Ask = ['m_equip_strong_tos', { pos_id: 1 }];
const refine: Ask = ['m_equip_refine_tos', { pos_id: 1 }];
const raise: Ask = ['m_equip_gem_uplev_tos', { pos_id: 1, hole_id: 1 }];
const inlay = (hole_id: number, gem_id: number): Ask => ['m_equip_gem_inlay_tos', { pos_id: 1, hole_id, gem_id }];
const holding = (level: number) => ({ holes: [{ hole_id: 1, gem_id: charm(level) }] });

// In the last case the difference is 1620 - 540 = 1080, and the small chip in the bag covers 20.
// The other 1060 exceed the 500 of `diamond`, so it is refused although both purses hold 1300
// together.
test.each<[string, Ask, Partial<Role['parts'][number]>]>([
  ['该部位未穿戴设备', ['m_equip_strong_tos', { pos_id: 9 }], {}],
  ['保养等级已达上限', maintain, { strong: 40 }],
  ['保养喷剂不足', maintain, { strong: 30 }],
  ['材料不足', refine, {}],
  ['设备阶数不足', refine, { refine: 4 }],
  ['精炼等级已达上限', refine, { refine: 10 }],
  ['芯片槽位尚未解锁', inlay(5, charm(1)), {}],
  ['该芯片不能镶嵌在这个部位', inlay(1, 2400201), {}],
  ['材料不足', inlay(1, charm(2)), holding(1)],
  ['这个槽位没有芯片', raise, {}],
  ['芯片等级已达上限', raise, holding(6)],
  // The player has diamonds enough, but isn't told of them at this level.
  ['货币不足', raise, holding(4)],
])('refused with "%s", nothing is paid (%j)', (text, request, part) => {
  const { client, role } = enter();
  role.give([10, charm(1), 1], [10, 2400201, 1]);
  role.attr.assets = 3000;
  Object.assign(role.parts[0], part);
  const before = owned(role);

  const reply = client.ask(...request) as { succ: boolean; reason: { id: number } };
  expect(reply.succ).toBe(false);
  expect(tables.LangTxt.find(({ id }) => id === reply.reason.id)?.name).toBe(text);
  expect(owned(role)).toEqual(before);
});

test('maintaining all raises the lowest worn parts as far as the spray goes, and a tier adds its bonus', () => {
  const { client, role } = enter();
  role.equipment = role.equipment.filter(({ pos_id }) => pos_id !== 2);
  [20, 0, 5, 6, 7, 7, 7, 6].forEach((strong, i) => {
    role.parts[i].strong = strong;
  });
  // Two steps cost 1300 together, and the 50 left don't pay for a third, so the eighth part stays
  // at 6. The second part stays at 0, though lowest, because nothing is worn there.
  role.attr.assets = 1350;
  const { power } = role;

  client.ask('m_equip_strong_tos', { pos_id: 0 });
  expect(role.parts.map(part => part.strong)).toEqual([20, 0, 6, 7, 7, 7, 7, 6]);
  expect(role.attr.assets).toBe(50);
  expect(role.power).toBe(power + 2 * 100 + 3 * 300);
  expect(role.total('maintained')).toBe(2);
});
