/*
 * Puts training and appointment requests straight to a GameServer through a bare client, with no
 * views in between. It checks the refusal texts, that a refused training changes nothing, and how
 * experience and power are reckoned.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { row } from '../../server/tables';
import { earnedBy } from '../../src/Modules/Train/progress';
import { BareClient, wait } from '../server/client';

function enter() {
  const client = new BareClient(new GameServer());
  return { client, role: client.enter() };
}

/**
 * Answers carry the id of a text; this looks up its wording, or gives null when nothing was
 * refused.
 */
const refusalOf = ({ reason }: { reason: { id: number } | null }) => reason && row('LangTxt', reason.id)?.name;

// The time is kept within the training and the share rounded down: 999 s would make 249.75, so 249
// are earned.
test.each([
  [-1, 0],
  [400, 100],
  [999, 249],
  [5000, 250],
])('%i s into a training of 1000 s and 250 experience, %i are earned', (now, earned) => {
  expect(earnedBy({ stime: 0, etime: 1000 }, 250, now)).toBe(earned);
});

test.each([
  [5, 2003, 1, '这个培训位还没有开放'],
  [1, 2003, 1, '这个培训位已经有人了'],
  [3, 2005, 1, '这位朋友正在培训'],
  [3, 2003, 3, '材料不足'],
  [3, 2003, 9, '条件未达成'],
])('slot %i, card %i, course %i: %s', (index, card_id, type, refusal) => {
  const { client, role } = enter();
  const { gold } = role.attr;
  expect(refusalOf(client.ask('m_card_train_tos', { index, card_id, type }))).toBe(refusal);
  // A refusal may neither take gold nor add to the two trainings that run.
  expect([role.attr.gold, role.trainings.length]).toEqual([gold, 2]);
});

test('a slot that is named twice pays once, and no further than the top level', () => {
  const { client, role } = enter();
  const card = Object.assign(role.cards[3], { mng_lv: 19, mng_exp: 1900 });
  wait(client.server, 3600);
  // Slot 1 is named twice but yields one entry of 500. At level 19 with 1900 that reaches 20,
  // where the surplus is dropped and experience stands at 0.
  expect(client.ask('m_card_train_finish_tos', { finish_list: [1, 1] }).finish_list).toMatchObject([{ value: 500 }]);
  expect(card).toMatchObject({ mng_lv: 20, mng_exp: 0 });
  expect(refusalOf(client.ask('m_card_train_tos', { index: 1, card_id: card.id, type: 1 }))).toBe(
    '该员工管理等级已满级',
  );
});

test.each([
  [1, 2, 2003, '部门等级不足'],
  [3, 3, 2003, '请先任职前置职位'],
  [1, 5, 2002, '这位朋友不擅长这个部门的工作'],
  [1, 9, 2003, '条件未达成'],
])('department %i, post %i, card %i: %s', (unit_id, career_id, card_id, refusal) => {
  expect(refusalOf(enter().client.ask('m_comp_appoint_tos', { unit_id, career_id, card_id }))).toBe(refusal);
});

test('who changes departments leaves her post and her fetter, and frees the one whom she replaces', () => {
  const { client, role } = enter();
  const { power } = role;
  client.ask('m_comp_appoint_tos', { unit_id: 2, career_id: 6, card_id: 2005 });
  // 2005 has left the first department, and the former holder of her new post is in none of the
  // three.
  expect(role.departments.map(({ careers }) => careers.map(({ card_id }) => card_id))).toEqual([[2001], [2005], []]);
  expect(power - role.power).toBe(300 + 40);
});
