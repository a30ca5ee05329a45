/** What stands in the sea: the bosses' islands and the restaurants. */
import { across, circle, down, drawing, group, icon, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { polar } from '../../films';
import { deep, shade } from '../../palette';
import { cloud } from '../../scenes';
import { bush, festive, flagLine, lampGlow, lights, palm, parasol, rock } from '../../seaside';
import { all, standing } from '../../shapes';
import { coast, coral, hill, type Isle, isles } from '../BossBanquet/islands';

/** The frame of an island, and its anchor in it. */
export const islandFrame = { width: 600, height: 410, pivotX: 300, pivotY: 260 };

/**
 * Shared by the tent's flag, the wheel, the towers and, further down, the sign and the boss card.
 */
const brassTone = '#ffd45a';

/**
 * The origin is the middle of the tent's foot, so `x` and `y` say where it stands. The scalloped
 * hem must bring the pen back to where the roof began: eight arcs of 13 make 104, the width from
 * 52 to -52. The stripes start at -44 and step by 25.3, so the fourth ends at 43.9, just inside
 * the wall's edge at 44.
 */
const tent = (x: number, y: number, s: number, tone: string) =>
  standing(
    x,
    y,
    s,
    rect(-44, -44, 88, 44, across('#ffffff', '#e0d4f5')) +
      all(4, i => rect(-44 + i * 25.3, -44, 12, 44, tone)) +
      path('M-13 0 Q-6 -24 0 -36 Q6 -24 13 0Z', '#4a2c6d') +
      path(
        `M-52 -44 Q-16 -60 0 -94 Q16 -60 52 -44 ${'a6.5 6 0 0 1 -13 0 '.repeat(8)}Z`,
        across(shade(tone, 0.3), deep(tone, 0.2)),
      ) +
      path('M-14 -40 L0 -94 L14 -40Z', '#ffffffd9') +
      path('M0 -92 v-20 l20 6 l-18 7Z', brassTone),
  );

/**
 * Spokes and cabins use the same ten angles, 0.628 apart, a tenth of a full turn in radians.
 * Change the count and the step together, in both places. The legs reach 146 below the hub, to y
 * 302 in the island's frame.
 */
const bigWheel = group(
  'translate(300 156)',
  all(10, i => stroke(`M0 0 L${polar(i * 0.628, 104).join(' ')}`, '#ffffff', 3)) +
    circle(0, 0, 104, 'none', outlined('#ff7fb0', 7)) +
    circle(0, 0, 66, 'none', outlined(brassTone, 4)) +
    stroke('M-52 146 L0 0 L52 146 M-30 84 H30', '#7646ff', 10) +
    circle(0, 0, 17, radial('#fffbe0', '#ffab1f')) +
    all(10, i => {
      // The rim point where a spoke ends. The cabin's box starts 4 above it and is 28 high, so it
      // hangs from the rim, and it stays upright because it is moved there and not rotated. Five
      // colours go round twice.
      const [x, y] = polar(i * 0.628, 104);
      return (
        rect(x - 14, y - 4, 28, 28, festive[i % 5], 10, outlined('#4a2c6d55', 2)) +
        rect(x - 9, y + 2, 18, 9, '#3f4f9f', 3)
      );
    }),
);

/**
 * Drawn from back to front. `beach` comes in from `land` as a finished picture so that it can lie
 * over the feet of the coaster and the wheel and still be under the tents and the palm. The seven
 * post heights trace the rail by hand: the third post, at x 448, tops out at 160 beside the crest
 * at 452 158. Reshape the rail and the heights must follow.
 */
const funfair = (beach: string) =>
  hill('M90 304 Q150 220 260 250 Q420 210 560 304Z', '#5fd08a') +
  all(7, i => stroke(`M${404 + i * 22} ${[232, 186, 160, 172, 214, 236, 262][i]} V300`, '#ffffffd0', 4)) +
  stroke('M380 270 C410 230 420 156 452 158 C486 160 484 240 552 270', '#22aef5', 9) +
  all(2, i => rect(430 + i * 25, 140 + i * 2, 22, 15, festive[i], 5)) +
  bigWheel +
  beach +
  palm(104, 318, 0.9, -1) +
  tent(182, 322, 1.1, '#ff5470') +
  tent(440, 330, 0.95, '#22aef5') +
  flagLine(232, 286, 396, 294, 8, 6) +
  bush(520, 322, 0.8) +
  icon('joystick', 286, 312, 58) +
  icon('balloon', 496, 262, 44);

/**
 * `top` is the crown of the roof: the curve starts and ends 30 below it and is pulled to 30 above,
 * so its middle lands on `top`. The number of window rows follows from the height. With `top` 140
 * it is 120 / 22, rounded down to 5, and the last row starts at 264; with 52 there are 9 rows and
 * the last starts at 264 too.
 */
const tower = (x: number, top: number, half: number) =>
  path(
    `M${x - half} 300 V${top + 30} Q${x} ${top - 30} ${x + half} ${top + 30} V300Z`,
    across('#fffaf0', '#ffe9b8 50', '#d9a860'),
  ) +
  all(Math.floor((260 - top) / 22), i =>
    rect(x - half + 8, top + 36 + i * 22, 2 * half - 16, 11, across('#9fe6ff', '#2a6fc0'), 3),
  ) +
  stroke(`M${x} ${top + 2} v-22`, brassTone, 4) +
  circle(x, top - 22, 6, brassTone);

/**
 * The two side towers come before the middle one, which stands in front, and the clouds cross them
 * before the beach and the arcade cover their feet. Nine arches from x 200 in steps of 28 end at
 * 440, inside the front wall that ends at 454.
 */
const resort = (beach: string) =>
  hill('M84 304 Q130 236 220 246 H430 Q520 236 566 304Z', '#3fb8a0') +
  lampGlow(320, 120, 120) +
  tower(236, 140, 34) +
  tower(404, 120, 34) +
  tower(320, 52, 46) +
  cloud(222, 196, 0.55) +
  cloud(424, 166, 0.6) +
  beach +
  rect(186, 268, 268, 44, across('#ffffff', '#f0dcc0'), 4) +
  rect(178, 262, 284, 10, down('#ffe9a8', '#d9941f'), 4) +
  all(9, i => path(`M${200 + i * 28} 312 v-22 a8 8 0 0 1 16 0 v22Z`, down('#fff0a8', '#c9813a'))) +
  oval(320, 350, 86, 24, '#ffffff') +
  oval(320, 349, 77, 18, down('#4fd4e8', '#c9f8ff')) +
  stroke('M320 348 V316 M320 322 q-14 -14 -24 20 M320 322 q14 -14 24 20', '#ffffffe0', 4) +
  palm(140, 322, 1, -1) +
  palm(500, 322, 1) +
  [196, 446].map(x => parasol(x, 358, 0.8, '#ffb82e')).join('');

/** In the order of the clubs. */
const lands: Isle[] = [
  isles.palm,
  { scenery: funfair, sand: '#ffe2a8' },
  isles.volcano,
  isles.coral,
  { scenery: resort, sand: '#fff0cc' },
  isles.moon,
];

/**
 * Two outlines to choose from by odd or even number, so that neighbours in the order differ.
 */
const shores = [
  'M34 312 Q30 232 170 214 Q320 186 470 214 Q612 236 608 318 Q612 384 500 398 Q430 396 380 416 Q270 436 190 404 Q40 396 34 312Z',
  'M32 322 Q44 236 170 218 Q320 190 480 216 Q604 240 610 312 Q600 404 450 414 Q360 424 300 404 Q240 394 170 408 Q30 400 32 322Z',
];

/** From 1. */
export function land(n: number) {
  // `n` must be from 1 to the length of `lands`; beyond that there is nothing to take apart and
  // this line throws. `water` has to be a six-digit colour, since two digits of opacity are
  // appended to it below.
  const { scenery, sand, water = '#8ff5e6' } = lands[n - 1];
  // Even numbers take the first outline and odd ones the second.
  const shore = shores[n % 2];
  // The strokes are centred on the shore, so half of each shows outside the sand: 33 of the faint
  // one and 21 of the stronger one, which makes the water brighten in two steps. The darker copy,
  // 5 lower, gives the sand a thickness.
  const ground =
    stroke(shore, `${water}50`, 66) +
    stroke(shore, `${water}90`, 42) +
    group('translate(0 5)', path(shore, deep(sand, 0.18), outlined('#ffffffe0', 14)) + path(shore, deep(sand, 0.16))) +
    path(shore, down(shade(sand, 0.5), `${shade(sand, 0.3)} 60`, sand)) +
    hill('M70 296 Q70 236 190 226 Q320 200 460 226 Q574 240 576 298Z', '#6fd890');
  // Small differences by number: the shell moves 6 to the right with each island, and the crab or
  // coral and the side of the rock alternate.
  const things =
    icon('spiral-shell', 120 + n * 6, 362, 22) +
    (n % 2 ? icon('crab', 300, 384, 30) : coral(92, 372, 0.45, '#ff8f6f')) +
    rock(n % 2 ? 62 : 596, 376, 0.55);
  // The shrinking leaves room for the shallows: the outline's right end near 614 plus 33 of water
  // lands at about 578 of 600. The frame's anchor, 300 260, is therefore about 320 299 in the
  // coordinates used above.
  const { width, height } = islandFrame;
  const whole = ground + scenery(path(coast, shade(sand, 0.34))) + things;
  return drawing(width, height, group('translate(28 6) scale(.85)', whole));
}

/**
 * `x` and `y` are the foot of the table's leg. The dish is 28 high from y - 44, so it ends just
 * below the middle of the top and looks set down on it.
 */
const table = (x: number, y: number, dish: string) =>
  stroke(`M${x} ${y} v-16`, '#7a4220', 4) + oval(x, y - 18, 22, 8, '#ffffff') + icon(dish, x - 14, y - 44, 28);

/** A raft with a kitchen on the left; the picture's middle is the mooring. The name goes on the sign at the top left. */
export const restaurant = () =>
  drawing(
    600,
    260,
    oval(
      310,
      140,
      104,
      52,
      radial('#fff3b000 55', '#fff3b050'),
      `${outlined('#ffffffc0', 3)} stroke-dasharray="12 10"`,
    ) +
      all(5, i => {
        // Five buoys at -1.8 to 1.8 radians, which leaves about 2.7 radians of the ring open.
        // Halving `y` fits them to the ring, 104 wide and 52 high from its middle.
        const [x, y] = polar(i * 0.9 - 1.8, 104);
        return circle(310 + x, 138 + y / 2, 7, down('#ffffff 35', '#ff5470 36'));
      }) +
      oval(112, 196, 110, 50, '#ffffff70') +
      oval(112, 192, 102, 43, '#7a4220') +
      oval(112, 182, 102, 43, down('#d9a066', '#f0c890')) +
      all(5, i =>
        stroke(`M${30 + Math.abs(i - 1.5) * 12} ${166 + i * 11} H${194 - Math.abs(i - 1.5) * 12}`, '#8a523044', 1.5),
      ) +
      rect(48, 86, 124, 84, across('#fffaf0', '#f0d4b0'), 4) +
      rect(58, 108, 104, 36, down('#ffb84a', '#fff6c9'), 5) +
      icon('cook', 92, 110, 36) +
      rect(52, 142, 116, 8, '#a8642f', 3) +
      all(7, i => path(`M${54 + i * 16} 58 h16 L${54 + i * 22} 98 a11 9 0 0 1 -22 0Z`, i % 2 ? '#ffffff' : '#ff5470')) +
      stroke('M18 176 V92 M206 176 V92 M70 58 V34 M150 58 V34', '#8a5230', 4) +
      lights(18, 94, 206, 94, 12, 8) +
      rect(46, 0, 128, 36, down('#2f6fc8', '#1c3f8a'), 14, outlined(brassTone, 2.5)) +
      table(62, 204, 'lobster') +
      table(160, 206, 'tropical-drink'),
  );

/** The card over an island, with a tip that points down at it. */
export const bossCard = () =>
  drawing(
    420,
    164,
    path(
      'M28 4 H392 Q416 4 416 28 V122 Q416 146 392 146 H226 L210 161 L194 146 H28 Q4 146 4 122 V28 Q4 4 28 4Z',
      down('#4a2fa8f2', '#251566f2'),
      outlined(brassTone, 3),
    ) +
      path('M28 8 H392 Q412 8 412 28 V50 H8 V28 Q8 8 28 8Z', '#ffffff18') +
      circle(62, 60, 47, down('#fff3b0', '#e09a1f')),
  );
