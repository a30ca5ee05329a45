import { expect, test } from 'vitest';
import type { match } from '../../src/Modules/Config/Tables';
import { openingAt } from '../../src/Modules/Match/timeSlots';

const slots = {
  two: [
    [12, 0, 14, 0],
    [19, 0, 21, 0],
  ],
  overMidnight: [[22, 0, 2, 0]],
  withinAnHour: [[12, 0, 12, 30]],
  none: [],
} satisfies Record<string, match['time_slot']>;

test.each([
  ['two', '12:00:00', true, 7200],
  ['two', '13:59:59', true, 1],
  ['two', '14:00:00', false, 18_000],
  ['two', '22:00:00', false, 50_400],
  ['two', '08:00:00', false, 14_400],
  ['overMidnight', '21:59:59', false, 1],
  ['overMidnight', '23:00:00', true, 10_800],
  ['overMidnight', '01:30:00', true, 1800],
  ['overMidnight', '02:00:00', false, 72_000],
  ['withinAnHour', '12:45:00', false, 83_700],
  ['withinAnHour', '11:00:00', false, 3600],
  ['none', '12:00:00', false, 0],
] as const)('slots "%s" at %s: open %s, for %i s', (name, clock, isOpen, seconds) => {
  const time = new Date(`2026-01-01T${clock}`).getTime() / 1000;
  expect(openingAt({ type: 1, time_slot: slots[name] }, time)).toEqual([isOpen, seconds]);
});
