import { expect, test } from 'vitest';
import { extrasOf } from '../../server/areas/equipment';
import { addListing } from '../../server/areas/market';
import { GameServer } from '../../server/GameServer';
import { row, tables } from '../../server/tables';
import { equipId } from '../../tables/equipment';
import { items, range } from '../../tables/make';
import { BareClient } from '../server/client';

const orange = (part: number, stage = 1) => equipId(1, part, stage, 4, 0);
const red = equipId(1, 1, 1, 5, 1);

/** Pieces 1 to 3 would make `red`; 4 is worn on another part, 5 of another stage, 6 is software at its top. */
function enter() {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  const pieces = [[orange(1)], [orange(1)], [orange(3)], [orange(2), 2], [orange(1, 2)], [equipId(0, 7, 12, 5, 3), 7]];
  role.equipment = pieces.map(([cfg_id, pos_id = 0], i) => ({
    id: i + 1,
    cfg_id,
    pos_id,
    ext_attrs: extrasOf(cfg_id),
  }));
  role.parts[1].fresh = { vals: [5000] };
  role.give(...[1002424, ...range(1002501, 1002504)].map(id => items(id, 999)));
  return { client, role };
}

test.each<[string, ...Parameters<BareClient['ask']>]>([
  ['one piece named thrice', 'm_equip_compound_tos', { cfg_id: red, meta_ids: [1, 1, 1] }],
  ['a piece worn on another part', 'm_equip_compound_tos', { cfg_id: red, meta_ids: [1, 2, 4] }],
  ['a piece of another stage', 'm_equip_compound_tos', { cfg_id: red, meta_ids: [1, 2, 5] }],
  ['a star skipped', 'm_equip_compound_tos', { cfg_id: red + 1, meta_ids: [1, 2, 3] }],
  ['a target that is not red', 'm_equip_compound_tos', { cfg_id: orange(4), meta_ids: [1, 2, 3] }],
  ['a stage for hardware', 'm_equip_upstep_tos', { pos_id: 2 }],
  ['a stage beyond the last', 'm_equip_upstep_tos', { pos_id: 7 }],
  ['a star beyond the last', 'm_equip_upstar_tos', { pos_id: 7 }],
  ['refreshing with every line locked', 'm_equip_fresh_tos', { pos_id: 2, locks: [1] }],
  ['refreshing what lies in the bag', 'm_equip_fresh_tos', { pos_id: 0 }],
  ['forging an empty part', 'm_equip_suit_tos', { pos_id: 3 }],
])('%s is refused, and costs nothing', (_, request, fields) => {
  const { client, role } = enter();
  const state = () => JSON.stringify([role.equipment, role.parts, role.goods, role.attr]);
  const before = state();
  expect(client.ask(request, fields)).toMatchObject({ succ: false });
  expect(state()).toBe(before);
});

test('what can still be sold is spent last, goods as well as pieces', () => {
  const { client, role } = enter();
  const [stone, software] = [1002503, equipId(0, 7, 1, 5, 1)];
  role.goods = [];
  role.give([1010, stone, 5], [10, stone, 7]);
  role.equipment = [
    { id: 1, cfg_id: software, pos_id: 7 },
    { id: 2, cfg_id: software, pos_id: 0, bind: false },
    { id: 3, cfg_id: software, pos_id: 0, bind: true },
  ];
  expect(client.ask('m_equip_upstar_tos', { pos_id: 7 })).toMatchObject({ succ: true });
  expect(role.equipment.map(({ id }) => id)).toEqual([1, 2]);
  expect(role.goods.map(({ bind, current_num }) => [bind, current_num])).toEqual([
    [false, 5],
    [true, 2],
  ]);
});

test.each<[string, patch: boolean, licence: boolean, copy: boolean, sellable: boolean[]]>([
  ['goods and copy that could be sold', false, false, false, [true, true]],
  ['bound patches', true, false, false, [false, false]],
  ['bound licences', false, true, false, [true, false]],
  ['a bound copy', false, false, true, [true, false]],
])('software that was raised by %s, a stage and then a star', (_, patch, licence, copy, sellable) => {
  const { client, role } = enter();
  const type = (isBound: boolean) => 10 + (isBound ? 0 : 1000);
  const software = equipId(0, 7, 1, 5, 1);
  role.goods = [];
  role.give([type(patch), 1002502, 5], [type(licence), 1002503, 5]);
  role.equipment = [
    { id: 1, cfg_id: software, pos_id: 7, bind: false },
    { id: 2, cfg_id: software, pos_id: 0, bind: copy },
  ];
  const raised = (['m_equip_upstep_tos', 'm_equip_upstar_tos'] as const).map(request => {
    expect(client.ask(request, { pos_id: 7 }).succ).toBe(true);
    return client.ask('m_equip_list_tos').list.map(({ bind }) => !bind)[0];
  });
  expect(raised).toEqual(sellable);
});

test('a part is forged for each of the three suits, and keeps what the lower ones brought', () => {
  const { client, role } = enter();
  const gains = range(1, 4).map(() => {
    const before = role.power;
    return client.ask('m_equip_suit_tos', { pos_id: 2 }).succ && role.power - before;
  });
  expect(gains).toEqual([400, 400, 400, false]);
});

test('software keeps what it is forged for, whatever its stage, and no stage makes weaker', () => {
  const { client, role } = enter();
  role.equipment = [7, 8].map(pos_id => ({ id: pos_id, cfg_id: equipId(0, pos_id, 1, 5, 1), pos_id }));
  role.base.level = 300;
  const forge = (pos_id: number) => client.ask('m_equip_suit_tos', { pos_id }).succ;
  const brought = () => {
    const { parts } = role;
    role.parts = parts.map(part => ({ ...part, suit_lv: 0 }));
    const bare = role.power;
    role.parts = parts;
    return role.power - bare;
  };
  forge(7);
  forge(8);
  const worth = [brought()];
  for (let stage = 2; stage <= 12; stage++) {
    for (const pos_id of [7, 8]) {
      role.give(items(1002502, 999));
      expect(client.ask('m_equip_upstep_tos', { pos_id }).succ).toBe(true);
      worth.push(brought());
    }
  }
  expect(worth).toEqual([...new Set(worth)].sort((a, b) => a - b));
  expect([forge(7), forge(7), forge(7)]).toEqual([true, true, false]);
});

test('however many pieces come, their list still fits into a message, and the others wait in the mailbox', () => {
  const { client, role } = enter();
  const before = role.equipment.map(({ id }) => id);
  role.give([21, red, 500 - before.length - 1]);
  expect(role.give([1021, red, 3])).toEqual([{ type: 1021, id: red, count: 1 }]);
  const { list } = client.ask('m_equip_list_tos');
  expect(list).toHaveLength(500);
  expect(list.map(({ id }) => id)).toEqual(expect.arrayContaining(before));

  const claim = () => client.ask('m_letter_get_attach_tos', { seq: role.lastLetter }).succ;
  expect(claim()).toBe(false);
  client.ask('m_letter_attach_onekey_tos');
  expect(claim()).toBe(false);
  const spares = role.equipment.filter(({ pos_id }) => !pos_id).slice(0, 2);
  client.ask('m_equip_recyc_tos', { ids: spares.map(({ id }) => id) });
  expect([claim(), claim(), role.equipment.length]).toEqual([true, false, 500]);
  expect(role.equipment.slice(-2)).toMatchObject(Array(2).fill({ cfg_id: red, bind: false }));

  const crate = 1002020;
  role.give(items(crate, 10));
  role.equipment = role.equipment.slice(0, 495);
  const { id: goods_id } = role.goods.find(({ type_id }) => type_id === crate)!;
  const open = (use_num: number) => client.ask('m_item_use_tos', { goods_id, use_num }).awards.length;
  expect([open(6), open(5), role.count(items(crate, 0)), role.equipment.length]).toEqual([0, 5, 5, 500]);
});

test('what a full bag has no room for is neither sold nor paid', () => {
  const { client, role } = enter();
  const piece = equipId(1, 1, 1, 4, 0);
  const seller = new BareClient(role.server).enter('seller');
  const onSale = addListing(seller, piece, 1, 10);
  const own = addListing(role, piece, 1, 10);
  const [{ id: donated }] = client.ask('m_guild_store_tos').list;
  const offer = tables.shop.find(({ type }) => type === 21)!;
  Object.assign(role, { storeScore: 1e6 });
  role.base.level = 100;
  role.give([1, 1e6], [3, 1e6], [offer.price_type, 1e6]);
  role.give([21, red, 500 - role.equipment.length]);
  const purchases = [
    () => client.ask('m_shop_buy_tos', { shop_id: offer.shop_id, id: offer.id, num: 1 }),
    () => client.ask('m_ex_buy_tos', { id: onSale.id }),
    () => client.ask('m_ex_over_tos', { id: own.id }),
    () => client.ask('m_guild_store_buy_tos', { equip_list: [donated] }),
  ];
  const state = () => structuredClone([role.attr, role.storeScore, role.equipment, role.letters, role.market]);
  const before = state();
  const text = row('LangTxt', '设备太多了，请先回收一些', 'name')?.id;
  expect(purchases.map(buy => buy().reason?.id)).toEqual(purchases.map(() => text));
  expect(state()).toEqual(before);

  role.equipment = role.equipment.slice(0, -purchases.length);
  expect(purchases.map(buy => buy().succ)).toEqual(purchases.map(() => true));
  expect(role.equipment).toHaveLength(500);
});
