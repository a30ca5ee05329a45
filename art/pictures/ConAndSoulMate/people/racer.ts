/** 白露, with a hand on her hip and her helmet under the other arm. */
import { circle, clip, down, outlined, oval, path, rect, stroke } from '../../../drawing';
import { skinTone } from '../../../figures/face';
import { soulMates } from '../../../people';
import { all, at, bothSides, shadow, star } from '../../../shapes';
import type { Costume, Person } from '../figure';
import {
  fabric,
  fold,
  fringe,
  gilt,
  glove,
  hair,
  hips,
  legs,
  legWidths,
  longSleeves,
  nape,
  neckline,
  type Stance,
  shod,
  shoes,
  top,
} from '../tailoring';

/**
 * Taken out of the figure below because the skin colour depends on it too: neck and waist are
 * painted in the costumes and have to match her face.
 */
const look = soulMates[3];
const skin = skinTone(look);
const tones = ['#ffffff', '#d5dcf2', '#93a0d0'];
/**
 * Legs and boots of both costumes share these numbers, and the piping down the legs is worked out
 * from them, so it bends wherever a knee is moved.
 */
const stance: Stance = [
  [-44, -66],
  [32, 36],
];
const [red, coal, cyan] = ['#f0405f', '#35304f', '#3fd0f0'];

const shell = 'M-54 8 C-58 -66 58 -66 56 4 C56 30 50 46 30 52 L-40 44 C-50 36 -54 24 -54 8Z';
/**
 * The shift moves the helmet so that the hand's point lies low within it. Her arm's box is
 * measured after that shift: the shell spans -54 to 56, which becomes -52 to 58, inside the box's
 * -58 to 66. The red stripe at the foot is wider than the shell so that it reaches both edges.
 */
const helmet = at(
  2,
  -34,
  fabric(shell, '#ffffff', stroke('M-50 -20 C-30 -50 10 -54 40 -40', red, 14) + rect(-60, 34, 120, 22, red)) +
    path('M-14 -16 Q24 -24 56 -12 L55 18 Q20 28 -10 14Z', down('#2a2a6a', '#3fa0e0'), outlined(coal, 3)) +
    stroke('M8 -10 L0 8 M22 -12 L12 14', '#ffffff99', 3) +
    star(-33, 8, 14, coal),
);

/**
 * The point given is at the tyre's foot, and its upper face lies 40 higher. Stacked 42 apart and
 * painted from the ground up, each tyre covers the face of the one below. The third stands at -84,
 * so the cup is set at -84 - 40 = -124.
 */
const tyre = (x: number, y: number) =>
  fabric(
    `M${x - 62} ${y - 40} q-8 20 0 40 q62 16 124 0 q8 -20 0 -40Z`,
    coal,
    stroke(
      all(9, i => `M${x - 56 + i * 14} ${y - 30} l5 16 -5 18`),
      '#1c1830',
      2.5,
    ),
  ) +
  oval(x, y - 40, 62, 11, '#4d4770') +
  oval(x, y - 40, 34, 5, '#1c1830');
/**
 * The handles go first, letting the bowl hide where they join it. The base ends at 1, so placing
 * the cup at a height stands it there.
 */
const cup =
  bothSides(stroke('M24 -84 C54 -90 48 -52 16 -46', gilt, 5)) +
  fabric('M-30 -96 H30 C30 -56 18 -42 5 -36 V-20 L18 -14 H-18 L-5 -20 V-36 C-18 -42 -30 -56 -30 -96Z', gilt) +
  star(0, -70, 12, '#fffbe0') +
  rect(-24, -15, 48, 16, '#6b3a2a', 3);

/**
 * Two rows over a white ground, with only the dark squares drawn. Five columns make a strip 35 by
 * 14: columns 0, 2 and 4 are dark above, 1 and 3 dark below.
 */
const chequers = (x: number, y: number, count: number) =>
  rect(x, y, count * 7, 14, '#ffffff') + all(count, i => rect(x + i * 7, y + (i % 2) * 7, 7, 7, coal));

/**
 * The top ends at 418 and skin is painted from 420 to 446, where the tilted belt takes over; a new
 * hem must move the patch with it. The open jacket is painted after the top and lets it show down
 * the middle.
 */
const own: Costume = {
  lower:
    hips(false, coal) +
    legs(
      stance,
      legWidths.slim,
      coal,
      (knee, foot, side) =>
        stroke(`M${side * 52} 510 L${knee + side * 14} 695 L${foot + side * 9} 870`, red, 4) +
        stroke(`M${knee - 11} 682 h22 M${knee - 11} 692 h22 M${knee - 11} 702 h22`, '#6b6494', 2),
    ) +
    shod(stance, shoes.boot('#f4f2fa', 72, red)),
  upper:
    fabric(top(false, 418), '#ffffff') +
    neckline(skin, 20, 26) +
    path('M-36 420 H36 L38 446 H-38Z', skin) +
    path('M4 346 L-9 372 H0 L-4 394 10 366 H1Z', gilt) +
    at(
      0,
      448,
      fabric('M-41 -7 H41 L45 8 H-45Z', '#8a5a3f') + rect(-9, -8, 18, 17, 'none', 3, outlined('#e4e8f5', 3.5)),
      1,
      4,
    ) +
    bothSides(
      fabric(
        'M18 278 C40 286 54 292 59 304 C56 350 48 380 48 414 L24 418 C26 370 26 330 18 278Z',
        red,
        chequers(20, 398, 5),
      ) +
        fabric('M17 272 L34 280 48 318 36 318 42 338 24 362Z', '#c22a4d') +
        circle(39, 311, 2, '#ffffff'),
    ) +
    stroke('M-13 268 Q0 276 13 268', coal, 5),
  ...longSleeves(red, coal, 0, '#ffffff'),
};

/**
 * One side of a pair; the suit mirrors it. Each feather's tip comes 6 further in and 13 lower than
 * the last, from (46, 326) to (28, 365), and lies over the one before. Colours alternate,
 * beginning with cyan.
 */
const wing = all(4, i =>
  path(
    `M6 ${358 + i * 3} Q24 ${340 + i * 9} ${46 - i * 6} ${326 + i * 13} Q30 ${354 + i * 7} 6 ${364 + i * 3}Z`,
    i % 2 ? '#ffffff' : cyan,
  ),
);
const silver = '#e2e8f8';
/**
 * The suit needs the parts one by one, since a glove is painted over the cuff.
 */
const suitSleeves = longSleeves(silver, cyan, 0, '#4f5fd0');

/**
 * The star at 362 covers the gap where the two wings meet. Twelve columns of chequers make 84,
 * wider than the belt's 78, so the clip trims 3 from each end and rounds the corners. The goggles'
 * strap is painted before the lenses, which hide its middle.
 */
const fashion: Costume = {
  lower:
    hips(false, silver) +
    legs(
      stance,
      legWidths.slim,
      silver,
      (knee, foot, side) =>
        stroke(`M${side * 54} 510 L${knee + side * 15} 695 L${foot + side * 10} 870`, '#4f5fd0', 15) +
        stroke(`M${side * 42} 510 L${knee + side * 4} 660`, cyan, 3) +
        fabric(`M${knee - 13} 676 h26 v26 l-13 14 -13 -14Z`, '#ffffff'),
    ) +
    bothSides(path('M37 436 C44 460 56 480 57 512 L46 515 Q42 470 28 436Z', '#4f5fd0')) +
    shod(stance, shoes.boot('#4f5fd0', 84, cyan)),
  upper:
    fabric(
      top(false, 446, 1),
      silver,
      path('M-60 280 H60 V350 L0 386 -60 350Z', '#3a45a8') +
        bothSides(path('M50 370 Q30 400 28 450 H60Z', '#4f5fd0') + wing) +
        fold('M0 290 V446', silver),
    ) +
    star(0, 362, 9, gilt) +
    fabric('M-17 260 Q0 268 17 260 L20 290 Q0 298 -20 290Z', silver) +
    stroke('M-17 276 Q0 284 17 276', cyan, 3) +
    clip(rect(-39, 432, 78, 14, '#000', 3), chequers(-42, 432, 12)),
  sleeve: suitSleeves.sleeve,
  cuff: suitSleeves.cuff + glove('#3a45a8', 86),
  hat:
    stroke('M-74 -52 Q0 -96 74 -52', coal, 9) +
    bothSides(
      at(
        30,
        -76,
        rect(-27, -17, 54, 34, down('#b8f4ff', '#3f8fe8'), 15, outlined('#ffffff', 5)) +
          stroke('M-10 6 L0 -8', '#ffffffcc', 4),
        1,
        12,
      ),
    ),
};

/**
 * The red band follows the hair behind her head because it has to lie on the tail it ties, and the
 * red streak follows the fringe for the same reason. The box beside her is centred on -208 like
 * the tyres; the cup's rim, at 908 - 124 - 96 = 688, leaves 12 to spare at its top.
 */
export const racer: Person = {
  look,
  eyes: { upper: 12, lower: 15, slant: 7 },
  marks: at(
    -44,
    54,
    rect(-11, -4.5, 22, 9, '#fff0d9', 3, outlined('#e8b996', 1)) + rect(-4, -4, 8, 8, '#f5cfae'),
    1,
    18,
  ),
  hairBack:
    hair(
      nape,
      [
        [40, -116, 122, 230, 44, 96],
        [44, -120, 160, 130, 30, 84],
        [40, -110, 84, 270, 30, 92],
        [24, -104, 128, -60, 34, 60],
      ],
      tones,
      [-160, 280],
    ) + at(54, -104, rect(-9, -17, 18, 34, red, 7), 1, -40),
  hairFront:
    fringe(
      [
        [-56, -76, -62, 104, 15, -28],
        [58, -70, 70, 60, 12, 20],
        [-24, -108, -70, 4, 24, -10],
        [-26, -108, 68, 8, 30, 34],
        [-28, -108, 42, 6, 28, 10],
        [-28, -108, 10, 4, 22, -8],
        [-28, -106, -36, -20, 14, -8],
      ],
      tones,
    ) +
    path('M-20 -98 Q34 -62 54 2 Q22 -50 -20 -98Z', red) +
    bothSides(circle(75, 40, 6, 'none', outlined(gilt, 2.2))),
  lean: [-3, 6],
  arms: [
    { pose: [24, -26], holds: [[-58, -92, 124, 116], helmet] },
    { pose: [44, -92], gesture: [6, 206] },
  ],
  beside: [
    [-286, 676, 156, 254],
    at(-208, 908, shadow(0, 6, 76, 13) + tyre(0, 0) + tyre(4, -42) + tyre(-2, -84) + at(-2, -124, cup)),
  ],
  own,
  fashion,
};
