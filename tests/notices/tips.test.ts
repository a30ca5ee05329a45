import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../src/engine';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { begin } from './fixture';

beforeEach(begin);

test('tips rise one after the other, each waiting text once', () => {
  for (const text of ['a', 'a', 'a', 'b#c#d']) Tips.ShowTip(text);
  const seen: any[] = [];
  const look = (after: number) => {
    clock.step(after);
    const { visible, y, alpha, lab_msg, lab_left, lab_right } = Tips.TipGo!;
    const text = lab_msg.visible ? lab_msg.text : `${lab_left.text}|${lab_right.text}`;
    seen.push(visible && [text, Math.round(y), Number(alpha.toFixed(2))]);
  };
  for (const after of [590, 410, 390, 300, 60, 150, 1900, 1700, 210]) look(after);
  expect(seen).toEqual([
    ['a', 500, 1],
    ['a', 300, 1],
    ['a', 105, 1],
    ['a', 105, 0.7],
    ['a', 105, 0.5],
    ['a', 500, 1],
    ['b|c', 500, 1],
    ['b|c', 500, 0.67],
    false,
  ]);
});
