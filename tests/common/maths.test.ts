/*
 * Pins down the geometry, bit, rounding and random helpers by small inputs with known results,
 * chiefly at their borders. The cases are independent and share no state. Several helpers are
 * called detached from their class, so they must work without it as their this value.
 */
import { expect, test } from 'vitest';
import { Point, Rect } from '../../src/engine';
import { EnumActionDir } from '../../src/Modules/Common/enums';
import { MathUtil } from '../../src/Modules/Common/MathUtil';

const { Right, RightUp, Up, RightDown } = EnumActionDir;

test('angles run anticlockwise, from right to right', () => {
  const way = (x: number, y: number) => MathUtil.PosToDegree(x, y);
  // The y axis points down the screen, so (0, -1) is up and gives 90. Straight right is 360 and
  // not 0, and a zero vector has no angle.
  expect([way(1, 0), way(0, -1), way(-1, 0), way(0, 1)]).toEqual([360, 90, 180, 270]);
  expect([way(1, 1), way(-1, -1), way(0, 0)]).toEqual([315, 135, Number.NaN]);
  // Each direction covers 45 degrees around its axis, so the border between Right and RightUp is
  // 22.5, which already belongs to RightUp. Angles outside a turn are brought back: -45 counts as
  // 315 and 450 as 90.
  const degrees = [22.4, 22.5, 337.5, 360, -45, 450, -400, Number.NaN];
  expect(degrees.map(MathUtil.GetDirByDegree)).toEqual([Right, RightUp, Right, Right, RightDown, Up, Right, Right]);
});

test('all 32 flags of a word count, whatever its sign', () => {
  // Bit 31 is the sign bit of a 32-bit integer, so setting it makes the word negative.
  const word = MathUtil.setState(31, 1);
  expect(word).toBeLessThan(0);
  expect([0, 1, 31].map(index => MathUtil.getState(index, word))).toEqual([true, false, true]);
  // The result lists the places of the bits that differ: 5 is 101 and 7 is 111, which leaves place
  // 1.
  expect([MathUtil.getXOR(5, 7), MathUtil.getXOR(0, word), MathUtil.getXOR(word, word)]).toEqual([[1], [0, 31], []]);
});

// Halves round upwards, also below zero: 0.75 gives 0.8, but -1.25 gives -1.2. Rounding may carry
// into a new digit, as 99.999 does.
test.each([
  [3.146, 2, '3.15'],
  [2.5, 2, '2.50'],
  [5, 2, '5.00'],
  [99.999, 2, '100.00'],
  [0.75, 1, '0.8'],
  [7, 1, '7.0'],
  [-1.25, 1, '-1.2'],
  [0, 2, '0.0'],
  [16.1, 2, '16.1'],
])('%d with %i decimals is %s', (value, count, text) => {
  expect(MathUtil.AccurateDecimalStr(value, count)).toBe(text);
});

test('random numbers keep their bounds', () => {
  const throws = Array.from({ length: 200 }, () => [MathUtil.rangeRandom(1, 3), MathUtil.rangle(3)]);
  // The first helper includes both bounds, the second leaves out its upper one. With 200 throws,
  // missing one of three values is practically impossible.
  expect([0, 1].map(kind => [...new Set(throws.map(pair => pair[kind]))].sort())).toEqual([
    [1, 2, 3],
    [0, 1, 2],
  ]);
});

test('shapes that only touch', () => {
  const rect = new Rect(0, 0, 10, 10);
  const beside = new Rect(10, 0, 5, 5);
  expect([true, false].map(touch => MathUtil.CheckPointInRect(10, 5, rect, touch))).toEqual([true, false]);
  expect([true, false].map(touch => MathUtil.CheckRectCross(rect, beside, touch))).toEqual([true, false]);
  const corners = [new Point(0, 0), new Point(10, 0), new Point(10, 10), new Point(0, 10)];
  // Both orders of the corners are tried, as the answer must not depend on the way round. A point
  // on the edge at 10 is inside.
  for (const [a, b, c, d] of [corners, corners.toReversed()]) {
    expect([10, 11].map(x => MathUtil.IsPointInQuad(new Point(x, 5), a, b, c, d))).toEqual([true, false]);
  }
});

test('lines that cross, touch and miss', () => {
  const { CheckLineCross, CheckLineRectCross, calLineCrossPoint } = MathUtil;
  expect(CheckLineCross(0, 0, 10, 10, 0, 10, 10, 0)).toBe(true);
  // The second line stops at (4, 6), just before the diagonal it would meet at (5, 5).
  expect(CheckLineCross(0, 0, 10, 10, 0, 10, 4, 6)).toBe(false);
  expect(CheckLineCross(0, 0, 1, 0, 5, 0, 6, 0)).toBe(true);
  const rect = new Rect(0, 0, 10, 10);
  const meetsRect = (...line: [number, number, number, number]) => CheckLineRectCross(...line, rect);
  expect([meetsRect(1, 1, 9, 9), meetsRect(-5, 5, 15, 5), meetsRect(-5, 20, 15, 20), meetsRect(20, 0, 30, 0)]).toEqual([
    false,
    true,
    false,
    false,
  ]);
  expect(calLineCrossPoint(0, 0, 10, 10, 0, 10, 10, 0)).toEqual(new Point(5, 5));
  expect(calLineCrossPoint(0, 0, 5, 0, 5, 0, 5, 5)).toEqual(new Point(5, 0));
  expect(calLineCrossPoint(0, 0, 5, 0, 0, 1, 5, 1)).toBeNull();
  // The lines would meet at (6, 0), but the first one ends at 5, so there is no common point.
  expect(calLineCrossPoint(0, 0, 5, 0, 6, -1, 6, 1)).toBeNull();
});

test('curves begin and end at their points', () => {
  const [start, lift, end] = [new Point(0, 0), new Point(50, 100), new Point(100, 0)];
  // Halfway, the three points weigh 0.25, 0.5 and 0.25, so x is 25 + 25 and y is 0.5 * 100.
  const along = [0, 0.5, 1].map(rate => MathUtil.BezierCurve([start, lift, end], rate));
  expect(along).toEqual([start, new Point(50, 50), end]);
  const kept = new Point(7, 7);
  // The weights [1, 1] are the binomials for two points. The result is written into the point
  // passed in, and that same object is returned.
  expect(MathUtil.BezierCurveWtihComArgs([start, end], 0.25, [1, 1], kept)).toBe(kept);
  expect(kept).toEqual(new Point(25, 0));
  expect([MathUtil.CombinationCnm(5, 2), MathUtil.CombinationCnm(5, 7), MathUtil.CombinationCnm(5, 0)]).toEqual([
    10, 1, 1,
  ]);
});
