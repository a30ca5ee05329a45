import { expect, test } from 'vitest';
import { addListing } from '../../server/areas/market';
import { GameServer } from '../../server/GameServer';
import { allListings, worthOf } from '../../server/market/listings';
import { row, tables } from '../../server/tables';
import { day, minute } from '../../server/time';
import type { m_ex_list_tos, m_ex_sale_tos, p_ex } from '../../src/Modules/Net/Proto';
import { BareClient, wait } from '../server/client';

/** Suggested at 8 each. */
const stone = 1002501;
const anything = { price_asc: -1, col_type: 5, page: 1, sex: -1, color: -1, pass: -1 };
const anyRange = { min_lv: -1, max_lv: -1, min_step: -1, max_step: -1, min_star: -1, max_star: -1 };

function enter(server = new GameServer(), account = 'test') {
  const client = new BareClient(server);
  const role = client.enter(account);
  role.market.listings = [];
  const search = (query: Partial<m_ex_list_tos> = {}) =>
    client.ask('m_ex_list_tos', { ...anything, ...anyRange, ...query });
  return { server, client, role, search };
}

test.each<[string, Partial<m_ex_list_tos>, (listing: p_ex) => boolean]>([
  ['a class', { type_id: 20 }, ({ type_id }) => type_id > 20 && type_id < 30],
  ['a kind', { type_id: 31 }, ({ type_id }) => type_id === 31],
  ['a sex, with what fits both', { type_id: 10, sex: 2 }, ({ sex, type_id }) => sex !== 1 && type_id < 20],
  ['quality and stage', { color: 5, min_step: 2, max_step: 2 }, ({ color, step }) => color === 5 && step === 2],
  ['no star', { min_star: 0, max_star: 0 }, ({ star }) => star === 0],
  ['a password', { pass: 1 }, ({ pass }) => pass],
])('a search for %s finds all of it and nothing else', (_, query, isWanted) => {
  const { search } = enter();
  const pages = (asked = {}) =>
    Array.from(
      { length: Math.ceil(search(asked).count / 20) },
      (_, i) => search({ ...asked, page: i + 1 }).list,
    ).flat();
  expect(pages(query)).not.toEqual([]);
  expect(pages(query)).toEqual(pages().filter(isWanted));
});

test('an order by price goes by the piece, and a page past the end is the last', () => {
  const { search } = enter();
  const prices = search({ type_id: 30, price_asc: 1 }).list.map(({ price, amount }) => price / amount);
  expect(prices).toEqual(prices.toSorted((a, b) => b - a));
  expect(search({ page: 99 }).list).toEqual(search({ page: Math.ceil(search().count / 20) }).list);
});

test.each<[string, Partial<m_ex_sale_tos>]>([
  ['more than there is unbound', { amount: 6 }],
  ['less than one', { amount: -3 }],
  ['a price of 1', { price: 1 }],
  ['a password of letters', { pass: 'abcd' }],
  ['goods that are not traded', { item_id: 1051001 }],
  ['a worn piece', { type_id: 11, item_id: 1 }],
])('a listing of %s is refused, and takes nothing', (_, fields) => {
  const { client, role } = enter();
  role.give([1010, stone, 5], [10, stone, 5]);
  Object.assign(role.equipment[0], { bind: false, pos_id: 1 });
  const before = structuredClone([role.goods, role.equipment]);
  expect(client.ask('m_ex_sale_tos', { type_id: 31, item_id: stone, amount: 1, price: 10, ...fields }).succ).toBe(
    false,
  );
  expect([role.goods, role.equipment]).toEqual(before);
});

test('another player can neither see the password nor touch the listing, and buys it once the market has opened', () => {
  const { server, role: seller } = enter();
  const { client, role: buyer, search } = enter(server, 'buyer');
  const { id } = addListing(seller, stone, 5, 100, '7391');
  seller.base.role_name = '新名字';
  buyer.give([3, 250]);
  const shown = search({ pass: 1, col_asc: 1 }).list.find(listing => listing.id === id);
  expect(shown).toMatchObject({ pass: true, role_name: '新名字' });
  expect(Object.values(shown ?? {})).not.toContain('7391');
  expect([client.ask('m_ex_over_tos', { id }).succ, client.ask('m_ex_resale_tos', { id }).succ]).toEqual([
    false,
    false,
  ]);
  expect(client.ask('m_ex_buy_tos', { id, pass: '7391' }).succ).toBe(false);
  buyer.base.level = 30;
  const tries = ['', '7390', '7391', '7391'].map(pass => client.ask('m_ex_buy_tos', { id, pass }).succ);
  expect(tries).toEqual([false, false, true, false]);
  expect([buyer.count([3]), buyer.count([10, stone])]).toEqual([150, 5]);
  expect(seller.letters.at(-1)?.attachment).toEqual([{ type: 3, param: 0, count: 83 }]);
});

test('nobody buys an own listing, an expired one, or one too dear', () => {
  const { server, client, role } = enter();
  const [expired, ...ofCast] = allListings(role).filter(({ password }) => !password);
  const own = addListing(role, stone, 1, 99);
  wait(server, 60 * minute);
  role.pay([3, 799]);
  const ids = [own.id, expired.id, ofCast.at(-1)?.id];
  expect(ids.map(id => client.ask('m_ex_buy_tos', { id }).succ)).toEqual([false, false, false]);
  expect(role.count([3])).toBe(1);
});

test('the cast buy what is open and fair, and only a client that has asked hears of its stall', () => {
  const { server, client, role } = enter();
  const fair = row('goods', stone)?.marketPrice ?? 0;
  addListing(role, stone, 1, fair);
  const left = [addListing(role, stone, 1, 2 * fair), addListing(role, stone, 1, fair, '1111')];
  wait(server, day);
  expect(role.market.listings).toEqual(left);
  expect(client.heard('m_ex_mine_toc')).toEqual([]);
  addListing(role, stone, 1, fair);
  client.ask('m_ex_mine_tos');
  wait(server, 5 * minute);
  expect(client.heard('m_ex_mine_toc').map(({ list }) => list.length)).toEqual([3, 2]);
});

test('nobody buys from the cast to sell it to them for more', () => {
  const { role } = enter();
  const highestShare = 1 - Math.min(...tables.vip.map(({ rate }) => rate)) / 100;
  const bargains = allListings(role).filter(
    ({ role_id, base_id, amount, price }) =>
      role_id !== role.id && price < 1.2 * highestShare * worthOf(base_id, amount),
  );
  expect(bargains).toEqual([]);
});
