/*
 * Runs the table checker on the real tables, which must pass, and on a damaged copy, whose faults
 * must all be named.
 */
import { expect, test } from 'vitest';
import { tables } from '../../tables';
import { checkTables } from '../../tools/check/tables';

test('the tables fit together', () => {
  expect(checkTables(tables)).toEqual([]);
});

test('a broken table is reported', () => {
  const [badge] = tables.goods_compound;
  const [stage] = tables.checkpoint;
  // The copied stage causes two faults, a repeated id and a bad path; each other change causes
  // one. Spreading leaves the shared tables untouched.
  const broken = {
    ...tables,
    goods_compound: [{ ...badge, item_id: 7, needs: [[8888, 1]] as [number, number][] }],
    checkpoint: [...tables.checkpoint, { ...stage, headIcon: 'star.png' }],
    vip: tables.vip.slice(1),
    fashion: [...tables.fashion, { ...tables.fashion[0], id: 40000 }],
  };
  expect(checkTables(broken).sort()).toEqual([
    'checkpoint 1001, headIcon: "star.png" is no path',
    'checkpoint has two rows 1001',
    'fashion 40000: above 32767',
    `goods_compound ${badge.meta_id}, needs: goods has no row 8888`,
    'vip has a gap in its keys',
  ]);
});
