import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { day } from '../../server/time';
import { tables } from '../../tables';
import { BareClient, wait } from '../server/client';

function visit() {
  const server = new GameServer();
  server.setDate(new Date(2026, 0, 1, 12).getTime());
  const client = new BareClient(server);
  const role = client.enter();
  role.give([1, 10_000], [3, 10_000]);
  const buy = (shop_id: number, id: number, num = 1) => client.ask('m_shop_buy_tos', { shop_id, id, num }).succ;
  return { server, client, role, buy };
}

test('limits begin anew with the day, with Monday, or never', () => {
  const { server, buy } = visit();
  const buyAll = () => [buy(1, 104, 3), buy(1, 108, 5), buy(2, 203)];
  expect([buy(1, 104, 4), buy(2, 104), buy(1, 101, -1)]).toEqual([false, false, false]);
  expect(buyAll()).toEqual([true, true, true]);
  expect(buyAll()).toEqual([false, false, false]);
  wait(server, 3 * day);
  expect(buyAll()).toEqual([true, false, false]);
  wait(server, day);
  expect(buyAll()).toEqual([true, true, false]);
});

test('the dust shop sells only what is on its shelves, and saves up five refreshes', () => {
  const { server, client, role, buy } = visit();
  expect([buy(11, 1116), buy(11, 1101), buy(11, 1101)]).toEqual([false, true, false]);
  wait(server, 2 * day);
  const prices = Array.from({ length: 6 }, () => {
    const before = role.count([1]);
    client.ask('m_shop_refresh_tos', { shop_id: 11 });
    return before - role.count([1]);
  });
  expect(prices).toEqual([0, 0, 0, 0, 0, 20]);
});

test('equipment is sold for the sex of the buyer, and the mystery shop closes at level 90', () => {
  const { role, buy } = visit();
  role.base.sex = 2;
  buy(3, 301);
  expect(role.equipment.at(-1)?.cfg_id).toBe(2210240);
  role.base.level = 90;
  expect(buy(30, 3001)).toBe(false);
});

test('the old price of a bargain is what the mall asks', () => {
  const mall = tables.shop.filter(({ shop_id }) => shop_id <= 3);
  const untrue = tables.shop.filter(({ shop_id, id_boy, amount, price, original_cost }) => {
    const same = mall.filter(offer => offer.id_boy === id_boy);
    const isTrue = same.some(offer => offer.original_cost * amount === original_cost * offer.amount);
    return shop_id > 3 && original_cost > price && same.length && !isTrue;
  });
  expect(untrue.map(({ id }) => id)).toEqual([]);
});

test('no shop asks for several times the diamonds for which the market has the same, nor energy for more than a bottle', () => {
  const worthOf = (goods: number) =>
    tables.goods.find(({ id }) => id === goods)?.marketPrice ?? Number.POSITIVE_INFINITY;
  const dear = tables.shop.filter(
    ({ id_boy, amount, price, price_type }) => [1, 3].includes(price_type) && price > 2 * amount * worthOf(id_boy),
  );
  const bottle = tables.shop.find(({ shop_id, id_boy }) => shop_id === 1 && id_boy === 1001006)!;
  const dearEnergy = tables.buying_times.filter(({ energy_buycost }) => energy_buycost[0][1] > bottle.price);
  expect([...dear, ...dearEnergy]).toEqual([]);
});

test('the wish shop sells tokens of those alone whom the player has yet to meet', () => {
  const { client, role, buy } = visit();
  role.give([25, 100]);
  const tokens = () =>
    client.ask('m_shop_get_tos', { shop_id: 27 }).list.filter(({ type_id }) => [1032002, 1032003].includes(type_id));
  const [offer] = tokens();
  expect(tokens()).toHaveLength(2);
  role.soulMates.push({ ...role.soulMates[0], id: 2 });
  expect([tokens().length, buy(27, offer.id)]).toEqual([1, false]);
});

test('an offer whose limit was lowered after somebody had bought more is sold out for them', () => {
  const { role, buy } = visit();
  const { id } = tables.shop.find(({ shop_id, total_cnt }) => shop_id === 3 && total_cnt === 3)!;
  role.did(`bought:${id}`, 4);
  expect(buy(3, id)).toBe(false);
});
