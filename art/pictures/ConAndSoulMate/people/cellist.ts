/** 沈清歌, with one hand on her cello. */
import { across, circle, down, group, outlined, oval, path, radial, rect, stroke } from '../../../drawing';
import { skinTone } from '../../../figures/face';
import { soulMates } from '../../../people';
import { all, at, bothSides, crescent, shadow, sparkle, star } from '../../../shapes';
import type { Costume, Person } from '../figure';
import {
  bowTie,
  buttons,
  fabric,
  fold,
  fringe,
  gilt,
  glitter,
  glove,
  hair,
  legs,
  legWidths,
  longSleeves,
  type Stance,
  shod,
  shoes,
  skirt,
  top,
} from '../tailoring';

const look = soulMates[1];
/**
 * The figure derives the skin of face, chest and arms from the same look, so legs and shoes
 * coloured with this match them.
 */
const skin = skinTone(look);
const tones = ['#6a5f9c', '#352c55', '#241c42'];
/**
 * Passed to both the legs and the shoes, which therefore move together when it changes.
 */
const stance: Stance = [
  [-20, -15],
  [16, 20],
];

/**
 * The right half of the outline, left open. It begins and ends at x 0, so closing it draws the
 * straight middle line on which the mirrored half meets it.
 */
const body =
  'M0 -380 C44 -380 70 -356 68 -316 C66 -290 54 -280 58 -266 C36 -256 36 -204 64 -196 C64 -176 88 -160 88 -116 C88 -60 46 -42 0 -42';
/**
 * The origin is the tip of the spike. Both halves are first painted with a thick dark outline, and
 * the fills then cover its inner part, leaving a rim outside. The thin outline on the left half
 * closes the seam in the middle. The strings start 3 apart at the top, spread to 7 at the bridge
 * and narrow to 5 below it.
 */
const cello =
  shadow(0, 0, 60, 9) +
  rect(-2, -46, 4, 46, '#b9b4c7') +
  bothSides(path(`${body}Z`, '#6b2f1c', outlined('#6b2f1c', 7))) +
  path(`${body}Z`, across('#e08a3c', '#a8481f')) +
  group('scale(-1 1)', path(`${body}Z`, across('#e08a3c', '#c2622a'), outlined('#e08a3c', 0.6))) +
  oval(-30, -130, 40, 66, radial('#ffd9a080', '#ffd9a000')) +
  bothSides(stroke('M22 -252 c-10 -4 -6 14 2 34 s14 40 4 40', '#4a1f14', 3.5)) +
  rect(-9, -640, 18, 270, '#a8521f', 4) +
  path('M-7 -590 H7 L12 -262 H-12Z', '#2a2036') +
  path('M-14 -160 H14 L5 -62 H-5Z', '#2a2036') +
  rect(-19, -206, 38, 7, '#f7dcae', 2) +
  stroke(
    all(4, i => `M${i * 3 - 4.5} -600 L${i * 7 - 10.5} -204 L${i * 5 - 7.5} -158`),
    '#fff3dc',
    0.9,
  ) +
  all(4, i => oval(i % 2 ? 17 : -17, -628 + i * 9, 8, 4.5, '#2a2036')) +
  circle(0, -648, 14, '#c2622a', outlined('#6b2f1c', 2)) +
  stroke('M0 -648 a3 3 0 1 1 5 3 a8 8 0 1 1 -2 -12', '#6b2f1c', 1.8);

const note = (x: number, y: number) =>
  oval(x, y, 6, 4.5, '#fffaf0') + stroke(`M${x + 5} ${y} v-22 q8 4 8 12`, '#fffaf0', 1.8);
/**
 * Five staff lines, 8 apart, follow one curve. The notes step 38 to the right, and the remainder
 * scatters their heights: notes 0, 1 and 2 lie at y 786, 769 and 780.
 */
const melody =
  stroke(
    all(5, i => `M-140 ${742 + i * 8} C-60 ${800 + i * 8} 50 ${730 + i * 8} 150 ${752 + i * 8}`),
    '#ffffff8c',
    1.2,
  ) + all(6, i => note(-84 + i * 38, 786 - ((i * 17) % 28)));

/**
 * Skirts are given from the longest to the shortest, so 18 units of the white one show under the
 * blue. `lower` and `upper` use the heights of the whole figure, but `hat` is placed with the head
 * like the hair, hence its small and negative numbers.
 */
const own: Costume = {
  lower:
    legs(stance, legWidths.bare, skin) +
    shod(stance, shoes.pump('#39407a', skin)) +
    skirt(836, 112, '#ffffff', '', 12, 13) +
    skirt(818, 114, '#6f8fd6', melody, 12),
  upper:
    fabric(
      top(false, 440, 1),
      '#fffaf2',
      fold('M-16 310 V420 M16 310 V420 M-34 372 q8 8 14 6 M34 372 q-8 8 -14 6', '#e8d8d0'),
    ) +
    bothSides(all(5, i => fabric(`M${34 - i * 3} ${296 + i * 20} q16 10 -3 22Z`, '#ffffff'))) +
    fabric('M-16 264 Q0 272 16 264 L19 290 Q0 298 -19 290Z', '#ffffff') +
    buttons(0, 346, 22, 3, '#dfe6ff') +
    bowTie(298, '#39407a', 0.9, 52) +
    circle(0, 298, 5.5, '#9fe0ff', outlined(gilt, 2)) +
    fabric('M-39 410 Q0 418 39 410 L38 446 Q0 456 -38 446Z', '#39407a') +
    bothSides(buttons(15, 426, 15, 2)),
  ...longSleeves('#fffaf2', '#6f8fd6', 4),
  hat:
    crescent(56, -48, 15, gilt) +
    stroke('M62 -36 V-8 M70 -40 V-20', gilt, 1.4) +
    circle(62, -6, 4, '#ffffff') +
    circle(70, -18, 3, '#ffffff'),
};

const night = '#3d3a9e';
/**
 * Only the right half is drawn, starting at x 4, so the two halves leave a narrow opening that
 * widens downwards. The bodice belongs to a later layer and covers the upper edge at 436 with its
 * point at 458.
 */
const drape = bothSides(
  fabric('M4 436 H38 C96 470 134 560 146 680 C96 650 30 580 4 436Z', '#7a6fe0', glitter(40, 150, 440, 680)) +
    stroke('M146 680 C96 650 30 580 4 440', gilt, 2.5) +
    fold('M22 446 Q60 560 128 640 M32 444 Q92 510 132 610', '#7a6fe0'),
);

/**
 * There are no legs or shoes, as the underskirt reaches 908, almost to the feet. The squared
 * distance from the middle bends both rows of ornaments: the beads rise from y 300 to about 282 at
 * the ends, and the stars sink from -113 to -95.
 */
const fashion: Costume = {
  lower:
    skirt(908, 178, '#b9b0f5', '', 6, 13) +
    skirt(
      884,
      172,
      night,
      rect(-190, 640, 380, 270, down('#9f6fe800', '#9f6fe8b3')) +
        glitter(150, 180, 480, 890) +
        crescent(56, 770, 30, '#fff0b8'),
      6,
      9,
    ) +
    drape,
  upper:
    fabric(
      'M-48 336 C-30 322 -10 328 0 342 C10 328 30 322 48 336 C48 380 36 404 37 440 L0 458 L-37 440 C-36 404 -48 380 -48 336Z',
      night,
      glitter(26, 44, 350, 440),
    ) +
    bothSides(
      fabric('M0 342 C16 320 44 322 58 318 L60 344 C36 352 16 352 0 348Z', '#b9b0f5') +
        stroke('M24 356 Q14 400 14 448', gilt, 1.4),
    ) +
    star(0, 346, 11, gilt) +
    stroke('M-37 438 L0 456 37 438', gilt, 4) +
    all(9, i => circle((i - 4) * 4.6, 300 - (i - 4) ** 2 * 1.1, 2.8, '#ffffff', outlined('#c9b8e8', 0.7))) +
    path('M0 302 l5 8 -5 8 -5 -8Z', '#7fd0ff'),
  sleeve: fabric('M-15 8 Q2 16 16 4 C26 20 24 36 16 42 Q0 48 -15 40Z', '#b9b0f5'),
  cuff: glove('#f4f0ff', 20),
  hat:
    stroke('M-56 -88 Q0 -122 56 -88', gilt, 3.5) +
    all(7, i => star((i - 3) * 17, -113 + (i - 3) ** 2 * 2, i === 3 ? 15 : 7, i % 2 ? '#fff0b8' : '#ffffff')) +
    sparkle(66, -70, 9),
};

/**
 * The arm on the left has no `gesture`, so it stays at the cello while she talks; the other adds 4
 * and 26 degrees to its pose. The hand is turned back by the sum of both angles, which keeps the
 * bow's own tilt of -22. The boxes of bow and cello must grow with their drawings. The lean adds
 * up to -5, so the hair turns back by 3.5 degrees.
 */
export const cellist: Person = {
  look,
  eyes: { upper: 11, lower: 17, slant: -1 },
  marks: circle(45, 45, 1.7, '#6b4a5a'),
  hairBack: hair(
    'M-82 0 C-96 -70 -60 -116 0 -116 C60 -116 96 -70 82 0 C88 90 112 180 106 280 H-92 C-104 180 -88 90 -82 0Z',
    [
      [-70, 20, -84, 372, 36, -34],
      [-50, 60, -48, 384, 40, -20],
      [50, 60, 70, 392, 44, 26],
      [68, 20, 112, 376, 36, 22],
      [78, 40, 148, 318, 16, -16],
    ],
    ['#352c55', '#2a2148', '#5a4a9f'],
    [-120, 400],
  ),
  hairFront: fringe(
    [
      [-62, -60, -62, 186, 17, -24],
      [62, -60, 66, 196, 17, 22],
      [-50, -84, -60, 76, 17, -26],
      [50, -84, 60, 76, 17, 26],
      [-14, -108, -50, 6, 26, -16],
      [14, -108, 52, 4, 26, 16],
      [-6, -110, -26, -2, 24, -12],
      [8, -110, 24, -4, 24, 14],
      [0, -110, -2, 10, 22, -4],
    ],
    tones,
  ),
  lean: [-1, -4],
  arms: [
    { pose: [26, 124] },
    {
      pose: [13, 4],
      gesture: [4, 26],
      holds: [
        [-20, -36, 140, 290],
        at(0, 0, rect(-2.5, -28, 5, 296, '#7a3a1f', 2) + stroke('M-2 -10 h-7 V262 l7 5', '#fff3dc', 2.5), 1, -22),
      ],
    },
  ],
  steadies: [[-266, 236, 210, 694], at(-168, 915, cello, 1, 1)],
  own,
  fashion,
};
