import { Point, Rect } from '../../engine';
import { Vec2 } from '../CardFight/CommonUse/Vec2';
import { EnumActionDir } from './enums';

interface Place {
  x: number;
  y: number;
}

/** Eight sectors of 45 degrees, from the right anticlockwise. */
const directions = [
  EnumActionDir.Right,
  EnumActionDir.RightUp,
  EnumActionDir.Up,
  EnumActionDir.LeftUp,
  EnumActionDir.Left,
  EnumActionDir.LeftDown,
  EnumActionDir.Down,
  EnumActionDir.RightDown,
];

/** Chance, angles, flag words, rounding, shapes and curves. */
export class MathUtil {
  /** A whole number from `min` to `max`, both included. */
  static rangeRandom(min: number, max: number): number {
    return Math.floor(Math.random() * (max - min + 1) + min);
  }

  /** A whole number from `min` up to, but not including, `max`. */
  static rangle(max: number, min = 0): number {
    return Math.floor(min + Math.random() * (max - min));
  }

  /** Any number from `m` up to, but not including, `n`. */
  static Random(m: number, n: number): number {
    return m + Math.random() * (n - m);
  }

  // Angles: degrees anticlockwise, right 360, up 90. Nodes turn the other way round.

  /** The angle of a direction on the screen; not a number for none. */
  static PosToDegree(x: number, y: number): number {
    if (!x && !y) return Number.NaN;
    const degree = (-Math.atan2(y, x) * 180) / Math.PI;
    return degree > 0 ? degree : degree + 360;
  }

  static GetDirByDegree(degree: number): EnumActionDir {
    if (degree > 360) degree %= 360;
    if (degree < 0) degree += 360;
    return directions[Math.floor((degree + 22.5) / 45)] ?? EnumActionDir.Right;
  }

  // Flag words: 32 bits, in which the server says what is taken or done.

  static setState(index: number, state: number): number {
    return state | (1 << index);
  }

  static getState(index: number, state: number): boolean {
    return ((state >>> index) & 1) === 1;
  }

  /** The flags that `s2` has and `s1` hasn't. */
  static getXOR(s1: number, s2: number): number[] {
    return Array.from({ length: 32 }, (_, index) => index).filter(index => MathUtil.getState(index, s2 & ~s1));
  }

  // Numbers

  static FloatEqual(a: number, b: number, delta = 0.0000001): boolean {
    return Math.abs(a - b) < delta;
  }

  static AccurateDecimal(value: number, digitalCount: number): number {
    return Math.round(value * 10 ** digitalCount) * 0.1 ** digitalCount;
  }

  /** "3.14", "7.0" */
  static AccurateDecimalStr(value: number, digitalCount: number): string {
    const text = String(MathUtil.AccurateDecimal(value, digitalCount));
    const [whole, decimals = '0'] = text.split('.');
    return `${whole}.${decimals.slice(0, digitalCount)}`;
  }

  static Factorial(n: number): number {
    let product = 1;
    for (let i = 2; i <= n; i++) product *= i;
    return product;
  }

  /** In how many ways `m` of `n` can be chosen. */
  static CombinationCnm(n: number, m: number): number {
    if (m <= 0) return 1;
    const chosen = Math.min(m, n);
    return MathUtil.Factorial(n) / MathUtil.Factorial(chosen) / MathUtil.Factorial(n - chosen);
  }

  // Shapes

  static Cross(x1: number, y1: number, x2: number, y2: number): number {
    return x1 * y2 - x2 * y1;
  }

  /** The length of a way through all points. */
  static getPointsAllDistance(pointList: Place[] | null): number {
    return (pointList ?? []).reduce(
      (sum, { x, y }, i, list) => sum + (i ? Math.hypot(x - list[i - 1].x, y - list[i - 1].y) : 0),
      0,
    );
  }

  static IsPointInQuad(point: Place, Quad1: Place, Quad2: Place, Quad3: Place, Quad4: Place): boolean {
    const corners = [Quad1, Quad2, Quad3, Quad4];
    const sides = corners.map((a, i) => {
      const b = corners[(i + 1) % 4];
      return MathUtil.Cross(b.x - a.x, b.y - a.y, point.x - a.x, point.y - a.y);
    });
    return sides.every(side => side >= 0) || sides.every(side => side <= 0);
  }

  static CheckPointInRect(x: number, y: number, rect: Rect, canCoincide = true): boolean {
    return canCoincide
      ? x >= rect.x && x <= rect.right && y >= rect.y && y <= rect.bottom
      : x > rect.x && x < rect.right && y > rect.y && y < rect.bottom;
  }

  static CheckRectCross(rect1: Rect, rect2: Rect, canCoincide = true): boolean {
    const width = Math.min(rect1.right, rect2.right) - Math.max(rect1.x, rect2.x);
    const height = Math.min(rect1.bottom, rect2.bottom) - Math.max(rect1.y, rect2.y);
    return canCoincide ? width >= 0 && height >= 0 : width > 0 && height > 0;
  }

  /** Whether two lines meet. Two that lie on one straight line count as meeting. */
  static CheckLineCross(
    x1: number,
    y1: number,
    x2: number,
    y2: number,
    x3: number,
    y3: number,
    x4: number,
    y4: number,
  ): boolean {
    return apart(x1, y1, x2, y2, x3, y3, x4, y4) && apart(x3, y3, x4, y4, x1, y1, x2, y2);
  }

  /** Whether a line meets an edge of a rectangle; one that lies within doesn't. */
  static CheckLineRectCross(x1: number, y1: number, x2: number, y2: number, rect: Rect): boolean {
    const box = new Rect(Math.min(x1, x2), Math.min(y1, y2), Math.abs(x1 - x2), Math.abs(y1 - y2));
    if (!MathUtil.CheckRectCross(box, rect)) return false;
    const { x, y, right, bottom } = rect;
    const edges = [
      [x, y, right, y],
      [right, y, right, bottom],
      [right, bottom, x, bottom],
      [x, bottom, x, y],
    ];
    return edges.some(([x3, y3, x4, y4]) => MathUtil.CheckLineCross(x1, y1, x2, y2, x3, y3, x4, y4));
  }

  /** Where two lines meet; null for none, also when they run side by side. */
  static calLineCrossPoint(
    x1: number,
    y1: number,
    x2: number,
    y2: number,
    x3: number,
    y3: number,
    x4: number,
    y4: number,
  ): Point | null {
    const [dx, dy] = [x2 - x1, y2 - y1];
    const slant = MathUtil.Cross(dx, dy, x4 - x3, y4 - y3);
    if (!slant) return null;
    const along = MathUtil.Cross(x4 - x3, y4 - y3, x1 - x3, y1 - y3) / slant;
    const alongOther = MathUtil.Cross(dx, dy, x1 - x3, y1 - y3) / slant;
    const meet = along >= 0 && along <= 1 && alongOther >= 0 && alongOther <= 1;
    return meet ? new Point(x1 + along * dx, y1 + along * dy) : null;
  }

  // Curves

  /** The place on a Bezier curve: `rate` 0 is its first point, 1 its last. With `vec`, writes into it. */
  static BezierCurve<P extends Place = Vec2>(poses: Place[], rate: number, vec?: P): P {
    const factors = poses.map((_, i) => MathUtil.CombinationCnm(poses.length - 1, i));
    return MathUtil.BezierCurveWtihComArgs(poses, rate, factors, vec);
  }

  /** For curves that are followed frame by frame: `comArgs` holds `CombinationCnm(poses.length - 1, i)`. */
  static BezierCurveWtihComArgs<P extends Place = Vec2>(poses: Place[], rate: number, comArgs: number[], vec?: P): P {
    const place = vec ?? (new Vec2() as Place as P);
    const last = poses.length - 1;
    place.x = place.y = 0;
    for (let i = 0; i <= last; i++) {
      const weight = comArgs[i] * (1 - rate) ** (last - i) * rate ** i;
      place.x += weight * poses[i].x;
      place.y += weight * poses[i].y;
    }
    return place;
  }
}

/** Whether the ends of the first line lie on different sides of the second, or on it. */
function apart(x1: number, y1: number, x2: number, y2: number, x3: number, y3: number, x4: number, y4: number) {
  const side = (x: number, y: number) => MathUtil.Cross(x - x3, y - y3, x4 - x3, y4 - y3);
  return side(x1, y1) * side(x2, y2) <= 0;
}
