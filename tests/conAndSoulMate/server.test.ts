import { expect, test } from 'vitest';
import type { Request } from '../../server/area';
import { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { row } from '../../server/tables';
import { day, minute } from '../../server/time';
import { GoodsType } from '../../src/Modules/Common/enums';
import { items } from '../../tables/make';
import { BareClient, wait } from '../server/client';

/** The sample role knows soul mate 1 at level 6, with her first wish done and her fashion at star 0. */
function enter(account?: string) {
  const server = new GameServer();
  const client = new BareClient(server);
  return { server, client, role: client.enter(account) };
}

test('a new role gets its first soul mate by mail, and the others by dating', () => {
  const { server, client, role } = enter('新人');
  while (role.base.level < 15) role.addExp(100);
  client.ask('m_letter_attach_onekey_tos');
  expect(role.count(items(1032004, 1))).toBe(10);
  const power = role.power;
  expect(client.ask('m_beauty_compose_tos', { id: 4 }).beauty).toMatchObject({ id: 4, level: 1, power: 597 });
  expect(role.power).toBe(power + 597);
  for (let days = 0; days < 8; days++) {
    while (client.ask('m_beauty_date_tos', { id: 4 }).succ);
    wait(server, day);
  }
  expect([5, 6].map(id => client.ask('m_beauty_compose_tos', { id }).succ)).toEqual([true, true]);
  expect(role.total('soulMateMet')).toBe(3);
  expect(role.total('soulMateDated')).toBe(80);
  expect(role.total('soulMateLevel')).toBe(10);
});

test('stamina returns a point each half hour, counted from the first date, and is not saved up', () => {
  const { server, client, role } = enter();
  wait(server, day + 20 * minute);
  client.ask('m_beauty_date_tos', { id: 1 });
  const next_time = role.now + 30 * minute - 1;
  expect(client.ask('m_beauty_date_tos', { id: 1 }).date).toMatchObject({ hp: 8, next_time });
  wait(server, 45 * minute);
  expect(client.ask('m_beauty_info_tos').date).toMatchObject({ hp: 9, next_time: next_time + 30 * minute });
});

const her = (changes: object) => (role: Role) => Object.assign(role.soulMates[0], changes);
const excited = (satisfy: number, state: number) => (role: Role) => (role.dolls[1] = { id: 1, satisfy, state });

test.each<[string, Request, object, reason: string, prepare?: (role: Role) => unknown]>([
  ['befriending twice', 'm_beauty_compose_tos', { id: 1 }, '你们已经是知己了'],
  ['one for the other sex', 'm_beauty_compose_tos', { id: 4 }, '条件未达成'],
  ['befriending without tokens', 'm_beauty_compose_tos', { id: 3 }, '材料不足'],
  ['a date with a stranger', 'm_beauty_date_tos', { id: 2 }, '还没有结识这位知己'],
  ['a tired date', 'm_beauty_date_tos', { id: 1 }, '约会的体力不足', role => (role.spirit = 0)],
  [
    'a gift of the other sex',
    'm_beauty_gift_tos',
    { id: 1 },
    '没有可以赠送的礼物',
    role => role.give(items(1031003, 1)),
  ],
  [
    'a gift on her last level',
    'm_beauty_gift_tos',
    { id: 1 },
    '知己好感已满级',
    role => her({ level: 30, exp: 0 })(role) && role.give(items(1031002, 1)),
  ],
  ['a wish again', 'm_beauty_wish_tos', { id: 1, wish_id: 1 }, '条件未达成', role => role.give(items(1032008, 5))],
  ['a wish without its goods', 'm_beauty_wish_tos', { id: 1, wish_id: 2 }, '材料不足'],
  ['the endless wish too early', 'm_beauty_endless_wish_tos', { id: 1 }, '条件未达成'],
  [
    "another's dress",
    'm_beauty_skin_tos',
    { id: 1, skin_id: 21 },
    '条件未达成',
    role => (role.soulMateFashions[21] = 0),
  ],
  [
    'a star too many',
    'm_beauty_skin_upgrade_tos',
    { beauty_id: 1, id: 11 },
    '条件未达成',
    role => (role.soulMateFashions[11] = 3),
  ],
  ['a story too early', 'm_beauty_story_read_tos', { id: 13 }, '好感度不足'],
  ['the award of an unread story', 'm_beauty_story_award_tos', { id: 12 }, '条件未达成'],
  ["a story's award again", 'm_beauty_story_award_tos', { id: 11 }, '条件未达成'],
  ['a catch too early', 'm_beauty_doll_get_tos', { beauty_id: 1 }, '好感度不足', her({ level: 2 })],
  ['a fifth catch', 'm_beauty_doll_get_tos', { beauty_id: 1 }, '次数已用完', role => role.did('dollCaught', 4)],
  [
    'a catch at full excitement',
    'm_beauty_doll_get_tos',
    { beauty_id: 1 },
    '兴奋度已满，请先领取奖励',
    excited(100, 0),
  ],
  ['a tier too early', 'm_beauty_doll_gift_tos', { beauty_id: 1, id: 2 }, '条件未达成', excited(40, 0)],
  ['a tier again', 'm_beauty_doll_gift_tos', { beauty_id: 1, id: 1 }, '条件未达成', excited(40, 2)],
  [
    'a try without bound diamonds',
    'm_beauty_doll_buy_time_tos',
    {},
    '货币不足',
    role => role.pay([GoodsType.BidDiamond, role.count([GoodsType.BidDiamond, 0])]),
  ],
  ['a try too many', 'm_beauty_doll_buy_time_tos', {}, '次数已用完', role => role.did('dollTryBought', 11)],
])('%s is refused, and costs nothing', (_, request, fields, reason, prepare) => {
  const { client, role } = enter();
  prepare?.(role);
  const kept = () => JSON.stringify([role.goods, role.attr, role.soulMates, role.spirit]);
  const before = kept();
  const id = row('LangTxt', reason, 'name')?.id;
  expect(client.ask(request, fields)).toMatchObject({ succ: false, reason: { id } });
  expect(kept()).toBe(before);
});

test('of the gift that brings her to her last level, no favour is left over', () => {
  const { client, role } = enter();
  her({ level: 29, exp: 1445 })(role);
  role.give(items(1031002, 1));
  const { beauty } = client.ask('m_beauty_gift_tos', { id: 1 });
  expect(beauty).toMatchObject({ level: 30, exp: 0, gift_charm: 50 });
});

test('the claw pays wish coins for the wish shop, and begins anew when every tier is claimed', () => {
  const { client, role } = enter();
  excited(60, 0)(role);
  role.attr.wish = 0;
  const { awards, doll } = client.ask('m_beauty_doll_get_tos', { beauty_id: 1, times: 0 });
  expect([awards.length, doll?.satisfy]).toEqual([4, 100]);
  expect(role.count([GoodsType.Wish, 0])).toBe(awards.reduce((sum, { count }) => sum + count, 0));
  expect(client.ask('m_shop_buy_tos', { shop_id: 27, id: 2707, num: 1 }).awards).toMatchObject([{ id: 1031001 }]);
  const claims = [3, 1, 2].map(id => client.ask('m_beauty_doll_gift_tos', { beauty_id: 1, id }).doll);
  expect(claims.map(one => `${one?.satisfy}:${one?.state}`)).toEqual(['100:8', '100:10', '0:0']);
});

test('tries that were bought and not used by midnight are paid back, those that were used are not', () => {
  const boundByLetter = (purchases: number) => {
    const { server, client, role } = enter();
    while (role.today('dollTryBought') < purchases) client.ask('m_beauty_doll_buy_time_tos');
    while (role.today('dollCaught') < 4 + Math.min(1, purchases)) client.ask('m_beauty_doll_get_tos', { beauty_id: 1 });
    client.leave();
    wait(server, 2 * day);
    new BareClient(server).enter();
    return role.letters.at(-1)!.attachment.find(({ type }) => type === GoodsType.BidDiamond)?.count ?? 0;
  };
  const prices = [2, 3].map(purchase => row('buying_times', purchase)!.doll_buyCost[0][1]);
  expect(boundByLetter(3) - boundByLetter(0)).toBe(prices[0] + prices[1]);
});

test('all tries at once stop when her bar is full', () => {
  const { client, role } = enter();
  excited(85, 0)(role);
  expect(client.ask('m_beauty_doll_get_tos', { beauty_id: 1, times: 0 })).toMatchObject({
    awards: { length: 2 },
    doll: { satisfy: 100 },
    times: 2,
  });
});

test('her outings take turns, so that ten dates never show the same one twice in a row', () => {
  const { client } = enter();
  const invitation = () => client.ask('m_beauty_info_tos').list[0].date_id;
  const shown = Array.from({ length: 10 }, () => {
    const before = invitation();
    const { beauty } = client.ask('m_beauty_date_tos', { id: 1 });
    expect(beauty?.date_id).not.toBe(before);
    return row('beauty_date', before)?.consortID;
  });
  expect(new Set(shown).size).toBeGreaterThanOrEqual(4);
});
