/** Bodies as the yard is seen: from above and across a corner. */
import { type Spot, slope, spot } from '../../../src/Modules/Products/yardPlan';
import { across, circle, down, drawing, edged, group, oval, path, radial, rect } from '../../drawing';
import { deep, mix, shade } from '../../palette';
import { halo } from '../../shapes';
import type { Frame } from './sizes';

/**
 * Turns places in the yard, given as u, v and a height, into SVG on the screen. `spot` does the
 * projection, and `line`, `face` and `atCorner` pass their corners through it; `onLeft`, `onRight`
 * and `onTop` instead slant a flat drawing so that it lies on a wall or a floor. The solids are
 * built from these two ways together, so both must keep to the same `slope`. Within a solid the
 * nearer faces are painted later.
 */
export type Corner = [u: number, v: number, h?: number];

export const lit = down('#fffbe0', '#ffcf7a');
export const steel = '#8d86c4';

export const framed = ({ x, y, width, height }: Frame, svg: string, scale = 2) =>
  drawing(width, height, group(`translate(${-x} ${-y})`, svg), { scale });

/**
 * Rounds to two decimals; the unary plus turns the text back into a number and so drops trailing
 * zeros, which keeps the paths short.
 */
const pair = ({ x, y }: Spot) => `${+x.toFixed(2)} ${+y.toFixed(2)}`;
export const line = (...corners: Corner[]) => `M${corners.map(corner => pair(spot(...corner))).join('L')}`;
export const face = (fill: string, ...corners: Corner[]) => path(`${line(...corners)}Z`, fill);

export const atCorner = (corner: Corner, svg: string) => group(`translate(${pair(spot(...corner))})`, svg);
/**
 * Takes a spot that is already on the screen, so unlike `atCorner` it must not project it again.
 */
export const inLot = (lot: Spot, svg: string) => group(`translate(${pair(lot)})`, svg);

/** Paints flat things on a wall that looks to the lower left, on one that looks to the lower right, or on a floor. */
export const onLeft = (corner: Corner, svg: string) => atCorner(corner, group(`matrix(1 ${slope} 0 1 0 0)`, svg));
export const onRight = (corner: Corner, svg: string) => atCorner(corner, group(`matrix(1 ${-slope} 0 1 0 0)`, svg));
/**
 * Takes a drawing in u and v directly: u = 10, v = 4 lands at x = 6 and y = 14 * `slope` - `h`.
 * What lies on a solid therefore needs the solid's own u and v in its measures.
 */
export const onTop = (svg: string, h = 0) => group(`matrix(1 ${slope} -1 ${slope} 0 ${-h})`, svg);

/** From its hindmost lower corner. The evening warms its left side. */
export function block(
  [u, v, h = 0]: Corner,
  long: number,
  wide: number,
  high: number,
  tone: string,
  top = shade(tone, 0.38),
) {
  // The corner nearest to the viewer is [right, front]. The right face is painted first and
  // reaches half a unit past that edge; the left face then covers the surplus, so no seam shows
  // between the two.
  const [right, front, up] = [u + long, v + wide, h + high];
  return (
    face(
      down(deep(tone, 0.2), deep(tone, 0.36)),
      [right, v, h],
      [right, front, h],
      [right - 0.5, front, h],
      [right - 0.5, front, up],
      [right, v, up],
    ) +
    face(
      down(shade(tone, 0.1), mix(tone, '#ff9f9a', 0.16)),
      [u, front, h],
      [right, front, h],
      [right, front, up],
      [u, front, up],
    ) +
    face(top, [u, v, up], [right, v, up], [right, front, up], [u, front, up]) +
    path(line([u, front, up], [right, front, up], [right, v, up]), 'none', edged('#ffffff70', 0.9))
  );
}

const round = (tone: string) => across(shade(tone, 0.1), `${shade(tone, 0.35)} 25`, deep(tone, 0.38));

/** From the middle of its foot. */
export const cylinder = (foot: Corner, r: number, high: number, tone: string, top = shade(tone, 0.45)) =>
  atCorner(
    foot,
    path(`M${-r} ${-high} V0 A${r} ${r * slope} 0 0 0 ${r} 0 V${-high}Z`, round(tone)) +
      oval(0, -high, r, r * slope, top),
  );

/**
 * The upper arc is a half circle, the lower one is flattened by `slope`, so the dome meets the
 * floor in the same ellipse as a cylinder's foot.
 */
export const dome = (foot: Corner, r: number, tone: string) =>
  atCorner(
    foot,
    path(`M${-r} 0 A${r} ${r} 0 0 1 ${r} 0 A${r} ${r * slope} 0 0 1 ${-r} 0Z`, round(tone)) +
      oval(-r * 0.36, -r * 0.55, r * 0.22, r * 0.14, '#ffffffa0'),
  );

/** A soft shadow on the floor. */
export const shadow = (u: number, v: number, long: number, wide: number) =>
  onTop([5, 2.5, 0].map(by => rect(u - by, v - by, long + 2 * by, wide + 2 * by, '#2a1a4f1c', by + 3)).join(''));

/**
 * The pale frame reaches one unit beyond the given measures on every side, so panes set side by
 * side need room for it.
 */
export const pane = (x: number, y: number, width: number, height: number, isLit = true) =>
  rect(x - 1, y - 1, width + 2, height + 2, '#ffffffb0', 3) +
  rect(x, y, width, height, isLit ? lit : down('#4a3c96', '#6f5cc0'), 2.5);

/**
 * The ball's middle is only 0.6 of its radius above the foot, so it sinks into its shadow and
 * doesn't seem to float.
 */
export const bush = (foot: Corner, r: number, tone = '#58b592') =>
  atCorner(
    foot,
    oval(1, 1, r * 1.2, r * 0.5, '#2a1a4f30') +
      circle(0, -r * 0.6, r, down(shade(tone, 0.3), deep(tone, 0.15))) +
      circle(-r * 0.3, -r, r * 0.3, '#ffffff40'),
  );

/**
 * The tape runs over the top and on down the left wall. Both strips start at 0.38 of the side, so
 * they meet at the edge: for a side of 16 that is from 6.08 to 9.92. Walls are drawn from their
 * upper edge downwards, hence the corner at `h + high`.
 */
export function carton([u, v, h = 0]: Corner, side: number, tone = '#e8a860') {
  const high = side * 0.9;
  return (
    block([u, v, h], side, side, high, tone) +
    onTop(rect(u + side * 0.38, v, side * 0.24, side, '#fff3d6'), h + high) +
    onLeft([u, v + side, h + high], rect(side * 0.38, 0, side * 0.24, high * 0.4, '#ffe9c0')) +
    onRight([u + side, v + side, h + high], rect(side * 0.2, high * 0.45, side * 0.45, high * 0.3, '#ffffffb0', 1))
  );
}

/**
 * Both visible walls have the same size, so one `rim` does for the two. Height is 0.9 of the side,
 * as with a carton, which lets stacks use one step for either.
 */
export function crate([u, v, h = 0]: Corner, side: number, tone = '#5fc4f0') {
  const high = side * 0.9;
  const rim = rect(1.5, 1.5, side - 3, high - 3, 'none', 1, edged('#ffffffa0', 1.2));
  return (
    block([u, v, h], side, side, high, tone) +
    onTop(rect(u + 3, v + 3, side - 6, side - 6, '#ffffff70', 1.5), h + high) +
    onLeft([u, v + side, h + high], rim + circle(side / 2, high / 2, side * 0.17, '#fff3a6')) +
    onRight([u + side, v + side, h + high], rim)
  );
}

/**
 * The pool of light goes in first, under the post. Bulb and halo share a middle 4 above the post's
 * top, so they follow when `high` changes.
 */
export const streetLamp = (foot: Corner, high = 58) =>
  atCorner(
    foot,
    oval(0, 4, 74, 44, radial('#ffe08a70', '#ffd98a00')) +
      oval(0, 0, 5, 3, '#43337a') +
      rect(-1.6, -high, 3.2, high, '#43337a', 1.6) +
      halo(0, -high - 4, 26, '#ffe9a8', 0.85) +
      circle(0, -high - 4, 6.5, '#fffbe6'),
  );
