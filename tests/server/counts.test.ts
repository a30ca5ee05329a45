import { expect, test } from 'vitest';
import type { Request } from '../../server/area';
import { GameServer } from '../../server/GameServer';
import { people } from '../../server/people';
import { MarketType, ShopType } from '../../src/Modules/Common/enums';
import { GiftSource } from '../../src/Modules/WebCast/enums';
import { BareClient } from './client';

const [{ role_id }] = people;
const surprises = 1002010;

/** The requests that say how many, each with all else that it needs. */
test.each<[Request, (count: number, stackOf: (goods: number) => number) => object]>([
  ['m_item_use_tos', (use_num, stackOf) => ({ goods_id: stackOf(surprises), use_num })],
  ['m_item_compound_tos', times => ({ meta_id: 1000004, times })],
  ['m_card_upgrade_tos', cnt => ({ id: 2003, cnt })],
  ['m_car_component_tos', num => ({ pos: 2, num })],
  ['m_dungeon_sweep_tos', times => ({ dungeon_id: 1002, times })],
  ['m_shop_buy_tos', num => ({ shop_id: ShopType.t1, id: 101, num })],
  ['m_ex_sale_tos', amount => ({ type_id: MarketType.GOODS, item_id: 1060002, amount, price: 100 })],
  ['m_live_give_gift_tos', gift_num => ({ role_id, gift_id: 3002, gift_num, gift_from: GiftSource.bag })],
])('%s moves goods or money for one, not for none or fewer', (name, fields) => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  client.ask('m_live_enter_tos', { role_id });
  const stackOf = (goods: number) => role.goods.find(({ type_id }) => type_id === goods)!.id;
  const moves = [0, -3, 1].map(count => {
    const before = JSON.stringify([role.attr, role.goods]);
    client.ask(name, fields(count, stackOf));
    return JSON.stringify([role.attr, role.goods]) !== before;
  });
  expect(moves).toEqual([false, false, true]);
});

test('two prices of one kind are paid together or not at all', () => {
  const role = new BareClient(new GameServer()).enter();
  const gold = role.count([2]);
  const most = gold - 100;
  expect([role.pay([2, most], [2, 101]), role.count([2])]).toEqual([false, gold]);
  expect([role.pay([2, most], [2, 100]), role.count([2])]).toEqual([true, 0]);
});
