import { expect, test } from 'vitest';
import type { Card } from '../../server/areas/cards';
import { GameServer } from '../../server/GameServer';
import { row, tables } from '../../server/tables';
import type { p_msg } from '../../src/Modules/Net/Proto';
import { BareClient } from '../server/client';

const id = 2001;
const [fragment, universal, badge] = [1010009, 1010001, 1000004];

/** A new role; with `card`, 小雨 has joined it. */
function newcomer(card?: Partial<Card>) {
  const client = new BareClient(new GameServer());
  const role = client.enter('newcomer');
  if (card) {
    role.give([15, id, 1]);
    Object.assign(role.cards[0], card);
  }
  return { client, role, held: (goods: number) => role.count([10, goods]) };
}

const outcome = ({ succ, reason }: { succ: boolean; reason: p_msg | null }) => succ || row('LangTxt', reason?.id)?.name;

test('whoever has recycled the fragments of a streamer can have them again', () => {
  const dropped = tables.checkpoint.flatMap(({ awardList }) => awardList.map(([, goods]) => goods));
  const sold = tables.shop.filter(({ total_cnt }) => !total_cnt).map(({ id_girl }) => id_girl);
  const lost = tables.card.filter(({ need_list: [[, goods]] }) => ![...dropped, ...sold].includes(goods));
  expect(lost.map(({ name }) => name)).toEqual([]);
});

test('fragments recruit once, and a streamer who comes again comes as fragments', () => {
  const { client, role, held } = newcomer();
  const recruit = () => outcome(client.ask('m_card_buy_tos', { id }));
  role.give([10, fragment, 29]);
  expect(recruit()).toBe('碎片不足');
  role.give([10, fragment, 31]);
  const power = role.power;
  expect([recruit(), recruit()]).toEqual([true, '这位朋友已经加入了']);
  expect(held(fragment)).toBe(30);
  const [{ card_id, new_card }] = client.heard('m_card_add_toc');
  const { meili = 0, caiyi = 0, jiaoji = 0 } = new_card?.attr ?? {};
  expect([card_id, new_card?.stage]).toEqual([0, 1]);
  expect(role.power - power).toBe(meili + caiyi + jiaoji);
  role.give([15, id, 1]);
  expect(role.cards).toHaveLength(1);
  expect(held(fragment)).toBe(60);
  expect(client.heard('m_card_add_toc')[0].succ).toBe(false);
});

test.each([
  ['one level', { level: 2 }, 1, 1000, { level: 3, exp: 0, gold: 900, counted: 1 }],
  ['what was paid before counts', { level: 2, exp: 70 }, 1, 1000, { level: 3, exp: 0, gold: 970, counted: 1 }],
  ['ten end at the cap', { level: 18 }, 10, 5000, { level: 20, exp: 0, gold: 3150, counted: 2 }],
  ['ten end with the gold', { level: 1 }, 10, 200, { level: 3, exp: 50, gold: 0, counted: 2 }],
  ['too little for one', { level: 2, exp: 10 }, 1, 1, { level: 2, exp: 11, gold: 0, counted: 0 }],
  ['nothing at the cap', { level: 20 }, 1, 5000, { level: 20, exp: 0, gold: 5000, counted: 0 }],
  ['nothing for a count below one', { level: 2 }, -5, 500, { level: 2, exp: 0, gold: 500, counted: 0 }],
])('levels: %s', (_, card, cnt, gold, expected) => {
  const { client, role } = newcomer(card);
  role.attr.gold = gold;
  client.ask('m_card_upgrade_tos', { id, cnt });
  const [{ level, exp }] = role.cards;
  expect({ level, exp, gold: role.attr.gold, counted: role.total('cardLevelUp') }).toEqual(expected);
});

test.each([
  [{ level: 20 }, 5, true, 0],
  [{ level: 19 }, 5, '等级不足', 5],
  [{ level: 20 }, 4, '材料不足', 4],
  [{ level: 100, stage: 5 }, 5, '已经突破到最高阶了', 5],
])('a stage for %o with %i badges: %s', (card, badges, answer, left) => {
  const { client, role, held } = newcomer(card);
  role.give([10, badge, badges]);
  const power = role.power;
  expect([outcome(client.ask('m_card_upstage_tos', { id })), held(badge)]).toEqual([answer, left]);
  expect(role.power > power).toBe(answer === true);
});

test.each([
  [1, [12, 5], true, true, [2, 5]],
  [1, [7, 5], true, true, [0, 2]],
  [1, [7, 5], false, '碎片不足', [7, 5]],
  [1, [4, 5], true, '碎片不足', [4, 5]],
  [5, [99, 5], true, '已经是最高星级了', [99, 5]],
])('a star above %i for fragments %j, universal ones allowed %s: %s', (star, [own, any], flag, answer, left) => {
  const { client, role, held } = newcomer({ star });
  role.give([10, fragment, own], [10, universal, any]);
  expect(outcome(client.ask('m_card_upstar_tos', { id, flag }))).toBe(answer);
  expect([held(fragment), held(universal)]).toEqual(left);
  expect(role.cards[0].star).toBe(answer === true ? star + 1 : star);
});
