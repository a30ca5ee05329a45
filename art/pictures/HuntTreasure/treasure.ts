/** The three chests in their pieces, and what lies in them. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  times,
} from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, twinkle } from '../../shapes';

/**
 * Draws the chests in separate pieces, each shaped once and coloured by the style passed in. Body,
 * lid and lining are all 340 wide with their middle at x 170, so they fit together when placed at
 * one width. The metal helpers, gems and heaps are exported because the vaults are built from them
 * too. Coins and sparks are scattered by a seeded generator, and the order in which numbers are
 * taken from it decides the picture.
 */
export interface Style {
  name: string;
  /** Light, main and dark. */
  metal: [string, string, string];
  /**
   * Besides colouring the stones it seeds their tints in `masonry`, so a new colour also changes
   * the pattern.
   */
  wall: string;
  light: string;
  /**
   * Tints the dais and the nameplate of the vault as well as the chest.
   */
  wood: string;
  jewel: string;
  /** Icons of the set, on top of the hoard. */
  things: [string, string, string];
}

/**
 * The order is relied on elsewhere: the styles are unpacked by position, and the first belongs to
 * vault 1. A new one needs matching furnishings at the same index.
 */
export const styles: Style[] = [
  {
    name: '青铜宝库',
    metal: ['#ffe2b8', '#e09a55', '#8f4f24'],
    wall: '#12608a',
    light: '#7ff3ff',
    wood: '#1fa3b4',
    jewel: '#3fe0ff',
    things: ['headphone', 'studio-microphone', 'camera'],
  },
  {
    name: '白银宝库',
    metal: ['#ffffff', '#cfd3f2', '#7a76b8'],
    wall: '#7a2a9a',
    light: '#ffb8ea',
    wood: '#e8559f',
    jewel: '#b06bff',
    things: ['ring', 'gem-stone', 'lipstick'],
  },
  {
    name: '黄金宝库',
    metal: ['#fff8cf', '#ffc53d', '#b86e0c'],
    wall: '#9a2a30',
    light: '#ffe27a',
    wood: '#d8283f',
    jewel: '#2fdc9a',
    things: ['trophy', 'crown', 'glowing-star'],
  },
];

/**
 * Shades from top to bottom, whereas `band` shades from side to side, so that upright straps look
 * rounded.
 */
export const polished = ({ metal: [light, main, dark] }: Style) => down(light, `${main} 45`, dark);
export const edged = ({ metal }: Style, width = 2.5) => outlined(deep(metal[2], 0.45), width);
const band = ({ metal: [light, main, dark] }: Style) => across(dark, `${light} 35`, `${main} 65`, dark);
/**
 * The darker disc is slightly larger and 1 lower, which leaves a thin shadow below the head.
 */
export const rivet = (x: number, y: number, { metal }: Style, r = 4.5) =>
  circle(x, y + 1, r, deep(metal[2], 0.4)) + circle(x, y, r - 0.6, down(metal[0], metal[1]));

/**
 * Drawn 40 wide and scaled by size / 20, so `size` is half the width: a gem of 23 is 46 wide. The
 * outline scales with it. Pale facets on top and a dark one on the right suggest light from the
 * left.
 */
export const gem = (x: number, y: number, size: number, tone: string, turn = 0) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size / 20})`,
    path('M-11 -14 H11 L20 -3 L0 19 L-20 -3Z', tone, outlined(deep(tone, 0.5), 1.6)) +
      path('M-11 -14 L-7 -3 H-20Z M0 -14 L7 -3 H-7Z', shade(tone, 0.65)) +
      path('M-7 -3 H7 L0 19Z', shade(tone, 0.3)) +
      path('M7 -3 H20 L0 19Z', deep(tone, 0.3)),
  );

/**
 * The height is 0.62 of the width, as for a coin seen at a slant, and the dark oval beneath gives
 * it thickness. Rounding the numbers keeps the markup short, since a heap may hold over a hundred
 * coins.
 */
const coin = (x: number, y: number, r: number, turn: number) =>
  group(
    `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})`,
    oval(0, r * 0.22, r, r * 0.62, '#b86e0c') +
      oval(0, 0, r, r * 0.62, down('#fff6bd', '#ffc02e')) +
      oval(0, 0, r * 0.62, r * 0.36, 'none', outlined('#e0941a', 1.3)),
  );

/** A hill of coins that stands on (x, y). */
export function heap(x: number, y: number, reach: number, height: number, r = 12) {
  // The place is the seed, so heaps at different spots differ: (110, 196) gives 3606 and (310,
  // 196) gives 9806.
  const next = random(Math.round(x * 31 + y));
  // The count follows the area divided by the size of a coin. For reach 134, height 54 and r 12 it
  // is 15919.2 / 144, rounded to 111. Smaller coins therefore raise it steeply.
  const spots = times(Math.round((reach * height * 2.2) / r ** 2), () => {
    // Runs from -1 at the left foot to 1 at the right. The greatest height is that of the parabola
    // 1 - side², so halfway out a coin lies at no more than three quarters of the full height.
    const side = next() * 2 - 1;
    return [x + side * reach, y - next() * height * (1 - side * side)];
  });
  // The control point lies at twice the height because the curve reaches half of it, which gives
  // the same parabola as the spots. Sorting by y paints lower coins later, so they overlap those
  // behind them.
  return (
    path(`M${x - reach} ${y} Q${x} ${y - 2 * height} ${x + reach} ${y}Z`, down('#ffd24d', '#c97d12')) +
    spots
      .sort((a, b) => a[1] - b[1])
      .map(([cx, cy]) => coin(cx, cy, r, next() * 60 - 30))
      .join('')
  );
}

const curl = (style: Style) =>
  stroke('M0 0 C14 -22 40 -16 38 0 C36 12 20 12 21 2 M0 4 C10 26 30 28 42 20', veil(style.metal[0], 0.75), 3);
/**
 * The right copy is drawn as given and the left is flipped, so in the source x grows outwards from
 * the middle. With x 170 and gap 44 the copies start at 214 and 126.
 */
const twins = (x: number, y: number, gap: number, svg: string) =>
  [1, -1].map(side => group(`translate(${x + side * gap} ${y}) scale(${side} 1)`, svg)).join('');

/**
 * The feet come first so that the lower metal strip covers their tops, and the lock comes after
 * the upper strip because it overlaps it. The rivets move 1 inwards per step, as the straps lean
 * with the tapering sides.
 */
export function chestBody(style: Style) {
  const { wood, jewel } = style;
  const foot = path('M0 0 H52 L46 20 Q26 28 6 20Z', polished(style), edged(style));
  return drawing(
    340,
    180,
    oval(170, 164, 168, 16, radial('#0d0426cc', '#0d042600')) +
      twins(170, 146, 94, foot) +
      path(
        'M18 14 H322 L310 148 H30Z',
        down(deep(wood, 0.45), `${wood} 30`, deep(wood, 0.5)),
        outlined(deep(wood, 0.7)),
      ) +
      stroke('M24 62 H316 M28 102 H312', veil(deep(wood, 0.7), 0.45), 2) +
      twins(170, 84, 44, curl(style)) +
      twins(
        170,
        0,
        100,
        path('M0 14 H34 L28 148 H-3Z', band(style), edged(style, 2)) + all(3, i => rivet(16 - i, 48 + 34 * i, style)),
      ) +
      rect(22, 134, 296, 19, polished(style), 7, edged(style)) +
      rect(8, 4, 324, 25, polished(style), 9, edged(style)) +
      rect(22, 8, 296, 4, '#ffffff99', 2) +
      path('M132 4 H208 V62 Q208 92 170 110 Q132 92 132 62Z', polished(style), edged(style, 3)) +
      path('M141 13 H199 V60 Q199 84 170 99 Q141 84 141 60Z', down(deep(wood, 0.7), deep(wood, 0.35))) +
      circle(170, 50, 30, radial(veil(jewel, 0.9), veil(jewel, 0))) +
      gem(170, 48, 23, jewel) +
      twinkle(156, 33, 9),
  );
}

/**
 * The straps sit 100 from the middle, as on the body, so they run on when the two are joined. The
 * lower half of the lock plate belongs to the body.
 */
export function chestLid(style: Style) {
  const { wood } = style;
  const strap = path('M0 100 C0 50 -4 24 -16 7 H16 C30 24 34 50 34 100Z', band(style), edged(style, 2));
  return drawing(
    340,
    120,
    path(
      'M14 104 C12 40 34 8 78 8 H262 C306 8 328 40 326 104Z',
      down(shade(wood, 0.45), `${wood} 45`, deep(wood, 0.4)),
      outlined(deep(wood, 0.7)),
    ) +
      stroke('M28 42 H312 M17 72 H323', veil(deep(wood, 0.7), 0.35), 2) +
      stroke('M104 23 H236', '#ffffff88', 7) +
      twins(170, 0, 100, strap + rivet(12, 40, style) + rivet(17, 74, style)) +
      rect(8, 96, 324, 22, polished(style), 9, edged(style)) +
      path('M140 118 V92 Q140 68 170 64 Q200 68 200 92 V118Z', polished(style), edged(style, 3)) +
      gem(170, 92, 13, style.jewel),
  );
}

/** The open lid, seen from within. */
export function chestLining(style: Style) {
  const { wood, light } = style;
  // Three rows of six, 40 apart across and 36 down. The stitches reach 20 and 18 from a button,
  // exactly halfway to its neighbours, so the crosses join into a quilt of diamonds.
  const buttons = times(18, i => [70 + 40 * (i % 6), 48 + 36 * Math.floor(i / 6)]);
  // The glow is laid over the quilting, which fades towards the bottom, where the hoard would
  // shine.
  return drawing(
    340,
    170,
    path('M34 168 L8 44 Q4 6 48 6 H292 Q336 6 332 44 L306 168Z', polished(style), edged(style, 3)) +
      path(
        'M50 168 L27 48 Q24 23 54 23 H286 Q316 23 313 48 L290 168Z',
        down(deep(wood, 0.65), `${wood} 55`, light),
        edged(style, 2),
      ) +
      buttons
        .map(
          ([x, y]) =>
            stroke(`M${x - 20} ${y - 18} l40 36 m0 -36 l-40 36`, '#ffffff2a', 1.5) + circle(x, y, 3, style.metal[0]),
        )
        .join('') +
      oval(170, 150, 135, 90, radial('#fffbe6ee', veil(light, 0))) +
      all(7, i => rivet(56 + 38 * i, 14, style, 3.6)),
  );
}

/**
 * The outer icons lean away from the middle one, and the heap is painted over the feet of all
 * three. Only the second gem takes the colour of the style; the other two are the same in every
 * chest.
 */
export function chestHoard({ things: [left, middle, right], jewel }: Style) {
  return drawing(
    300,
    170,
    group('rotate(-16 70 110)', icon(left, 30, 62, 78)) +
      group('rotate(16 230 110)', icon(right, 192, 62, 78)) +
      icon(middle, 94, 6, 112) +
      heap(150, 162, 134, 54) +
      gem(62, 146, 15, '#ff5470', -20) +
      gem(118, 130, 14, jewel, 14) +
      gem(206, 136, 16, '#4fb2ff', 24) +
      twinkle(88, 40, 14) +
      twinkle(222, 44, 11),
  );
}

/** What leaves an open chest upwards. */
export const shaft = () =>
  drawing(
    400,
    320,
    path('M70 320 L0 0 H400 L330 320Z', down('#fff3b000 10', '#fff3b066')) +
      all(5, i =>
        path(`M${96 + 48 * i} 320 L${30 + 76 * i} 0 h36 L${112 + 48 * i} 320Z`, down('#ffffff00 5', '#ffffff77')),
      ),
    { scale: 0.75 },
  );

export function sparks(seed: string) {
  // Each spark takes three numbers in turn: x, y and size. The ranges keep the centres at least 20
  // from the edges of the 380 by 300 canvas.
  const next = random(seed);
  return drawing(
    380,
    300,
    all(14, i => twinkle(20 + next() * 340, 20 + next() * 260, 5 + next() * 11, i % 2 ? '#ffffff' : '#ffe9a8')),
    { scale: 1 },
  );
}
