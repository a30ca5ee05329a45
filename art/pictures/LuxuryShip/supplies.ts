/** What yachts are activated and modified with, as goods. */
import { circle, down, drawing, group, outlined, path, place, radial, rect, stroke } from '../../drawing';
import { all, twinkle } from '../../shapes';
import { yacht } from '../../yachts';

const orangeBrass = down('#fff3b0', '#f0a020');
const edge = outlined('#6b3a1a', 2.5);
/**
 * Repeats one drawing about 50 50, the middle of the 100 canvas; `svg` has to be drawn relative to
 * 0 0.
 */
const around = (n: number, svg: string) => all(n, i => group(`translate(50 50) rotate(${(i * 360) / n})`, svg));

/**
 * A bare string without a canvas, so the name board can embed it and `components` can wrap it. The
 * rim is a dark stroke of 13 under a light one of 8, leaving a border of 2.5 on both sides, as
 * wide as `edge`.
 */
export const helm =
  around(8, rect(-4, -47, 8, 47, '#e0a565', 4, edge)) +
  circle(50, 50, 29, 'none', outlined('#6b3a1a', 13)) +
  circle(50, 50, 29, 'none', outlined('#e8ac66', 8)) +
  around(8, circle(0, -29, 2.2, '#fff3b0')) +
  circle(50, 50, 11, orangeBrass, edge);

const propeller =
  around(
    3,
    path('M-4 0 Q-30 -30 -6 -45 Q26 -48 20 -24 Q16 -10 4 0Z', orangeBrass, edge) +
      stroke('M-6 -34 q6 -6 14 -4', '#ffffff', 3),
  ) + circle(50, 50, 11, radial('#ffffff', '#d98a1a'), edge);

const shank = 'M50 26 V88 M32 38 H68 M16 60 Q22 88 50 88 Q78 88 84 60 M10 68 L16 58 L27 64 M90 68 L84 58 L73 64';
/**
 * The same lines are stroked twice, dark at 12 and then light at 7, which gives an open line an
 * outline of 2.5. The dark pass has to stay first.
 */
const anchor = [outlined('#3a4678', 12), outlined('#eef3ff', 7)]
  .map(line => path(shank, 'none', `${line} stroke-linecap="round"`) + circle(50, 17, 9, 'none', line))
  .join('');

const compass =
  circle(50, 50, 43, orangeBrass, edge) +
  circle(50, 50, 34, radial('#3f6fd8', '#14205a'), edge) +
  around(12, rect(-1, -32, 2, 5, '#ffffff')) +
  twinkle(50, 50, 28, '#ffe08a') +
  group('translate(50 50) rotate(40)', path('M-6 0 L0 -28 L6 0Z', '#ff5470') + path('M-6 0 L0 28 L6 0Z', '#ffffff'));

/**
 * The order is fixed by the table, whose id less one is the index here. Each entry is wrapped as a
 * function so that it can be entered as a picture directly.
 */
export const components = [helm, propeller, anchor, compass].map(svg => () => drawing(100, 100, svg));

/**
 * The two arcs of radius 8 bite a notch into either short side, from y 42 to 58. The stops at 74
 * and 76 lie so close that sky and sea meet in a sharp line near y 63, behind the yacht.
 */
export const ticket = (ship: number) =>
  drawing(
    100,
    100,
    group(
      'rotate(-10 50 50)',
      path('M6 18 H94 V42 a8 8 0 0 0 0 16 V82 H6 V58 a8 8 0 0 0 0 -16Z', orangeBrass, edge) +
        rect(16, 24, 68, 52, down('#6cc4ff', '#dff4ff 74', '#25aee6 76', '#146cc8'), 5) +
        place(yacht(ship), 15, 31, 70),
    ),
  );
