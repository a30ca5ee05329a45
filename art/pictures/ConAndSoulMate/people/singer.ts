/** 陆星野, at his guitar. */
import { circle, down, outlined, oval, path, rect, stroke } from '../../../drawing';
import { skinTone } from '../../../figures/face';
import { soulMates } from '../../../people';
import { all, at, bothSides, shadow, star } from '../../../shapes';
import type { Costume, Person } from '../figure';
import {
  fabric,
  fold,
  fringe,
  glitter,
  hair,
  hips,
  legs,
  longSleeves,
  nape,
  neckline,
  type Stance,
  shod,
  shoes,
  top,
} from '../tailoring';

/**
 * Shared by the figure and by the skin colour, which paints his neck in both costumes and the
 * knees that show through his torn jeans.
 */
const look = soulMates[5];
const skin = skinTone(look);
const tones = ['#fff3b8', '#f5bd55', '#d9812f'];
/**
 * Wider than a plain stand, with the feet further out than the knees. Both costumes use it for
 * legs and footwear alike, so neither slips off the other.
 */
const stance: Stance = [
  [-48, -72],
  [46, 66],
];
const [denim, coal, pink, cyan] = ['#5f94dc', '#35304f', '#ff4fb8', '#4ff0e8'];

/** It stands upright, with its bridge near (0, 0). */
const guitar =
  fabric(
    'M0 62 C-78 62 -74 0 -50 -26 C-38 -44 -62 -70 -42 -112 C-34 -84 -18 -78 -10 -80 H10 C22 -72 32 -76 40 -96 C58 -66 38 -44 50 -26 C74 0 78 62 0 62Z',
    '#f0405f',
  ) +
  path('M-14 -72 H16 C34 -60 26 -40 38 -14 C48 16 24 24 14 4 H-20 C-32 -20 -20 -44 -14 -72Z', '#fffaf2') +
  rect(-9, -286, 18, 226, '#6b3f2a') +
  stroke(
    all(12, i => `M-9 ${-276 + i * 18} h18`),
    '#e8d8c0',
    1.2,
  ) +
  fabric('M-10 -284 L-16 -336 Q6 -350 18 -326 L10 -284Z', '#f7dcae') +
  all(4, i => circle(-19 + i * 1.4, -330 + i * 12, 3.5, '#d9dcf0')) +
  all(3, i => rect(-15, -48 + i * 26, 30, 9, i === 2 ? '#d9dcf0' : coal, 3)) +
  stroke(
    all(4, i => `M${i * 4 - 6} -320 V8`),
    '#ffffffcc',
    0.7,
  ) +
  star(-38, 24, 13, '#ffe27a') +
  circle(34, 34, 5, '#ffe27a');

/**
 * Origin on the floor, in the middle. The five knobs stand 18 apart from -42 to 30, and the red
 * lamp takes the next step, 48. The handle rises about 12 over the cabinet's -150, so from 913 it
 * tops out near 751, inside the box that starts at 746.
 */
const amplifier =
  shadow(0, 0, 84, 12) +
  stroke('M-22 -150 q22 -18 44 0', '#1c1830', 6) +
  rect(-68, -150, 136, 148, down('#4d4770', coal), 10) +
  rect(-58, -140, 116, 24, '#f7dcae', 4) +
  all(5, i => circle(-42 + i * 18, -128, 5, coal)) +
  circle(48, -128, 3.5, '#ff3355') +
  rect(-58, -108, 116, 96, '#241f3a', 6) +
  circle(0, -60, 40, down('#1c1830', '#5a5480'), outlined('#8a84b0', 3)) +
  circle(0, -60, 13, '#8a84b0') +
  star(48, -22, 15, pink);

/**
 * All lines of both directions form a single stroke. The colour is see-through, and separate
 * strokes would darken wherever two of them cross.
 */
const plaid = stroke(
  all(9, i => `M${i * 22 - 90} 490 V700 M-100 ${510 + i * 22} H100`),
  '#2a1a4f4d',
  8,
);
/**
 * Only the right half, from the open front to the arm; both costumes mirror it. Anything in the
 * pattern is therefore mirrored too, and a badge meant for one side has to be added afterwards.
 */
const jacket = (tone: string, pattern: string) =>
  fabric('M22 278 C50 282 72 290 80 304 C74 380 64 430 66 492 L32 496 C36 430 38 350 22 278Z', tone, pattern);

/**
 * At each knee a patch of skin is laid on the jeans with pale threads across it. Only the sleeve
 * of the denim pair is taken, since his cuffs are turned up and drawn here with a wristband
 * further down. The round badge stands outside the mirrored part and so appears once.
 */
const own: Costume = {
  behind: fabric('M-56 500 H56 L88 664 Q0 690 -88 664Z', '#e0504f', plaid),
  lower:
    hips(true, coal) +
    legs(
      stance,
      [29, 27, 20, 19, 14],
      coal,
      knee => oval(knee, 692, 13, 8, skin) + stroke(`M${knee - 14} 689 h28 M${knee - 13} 696 h26`, '#e4e0f5', 1.5),
    ) +
    shod(stance, shoes.sneaker('#f0405f')),
  upper:
    fabric(top(true, 524, 2), '#ffffff') +
    neckline(skin, 22, 22) +
    stroke('M-18 286 L0 336 18 286', '#8a84b0', 1.6) +
    path('M-7 334 H7 L0 350Z', '#ffb82e') +
    bothSides(
      jacket(denim, fold('M40 340 h26 v26 l-13 6 -13 -6Z M34 478 h32', denim)) +
        fabric('M20 272 L40 278 52 312 30 318Z', '#fff3dc'),
    ) +
    circle(-52, 384, 7, '#ffe27a'),
  sleeve: longSleeves(denim, denim).sleeve,
  cuff:
    fabric('M-14 0 C-14 -16 14 -16 14 0 V26 H-14Z', denim) +
    fabric('M-15 22 H15 V38 H-15Z', '#b8d4f7') +
    rect(-9, 76, 18, 10, coal, 3),
};

/**
 * Glow, tube and white core follow the same line, 9, 3.5 and 1 wide. The tone must be a plain
 * six-digit colour, because 59 is added as its opacity, about a third: #ff4fb8 becomes #ff4fb859.
 * A gradient or a colour with its own opacity would not survive that.
 */
const neon = (line: string, tone: string) =>
  stroke(line, `${tone}59`, 9) + stroke(line, tone, 3.5) + stroke(line, '#ffffff', 1);

/**
 * The bars on his shirt grow upwards from one base: whatever the remainder adds to the height is
 * also taken from the top, so all end at 414. For the first four it is 0, 23, 2 and 25, uneven yet
 * the same at every drawing. The light is pink on the leg with a negative side and cyan on the
 * other.
 */
const fashion: Costume = {
  lower:
    hips(true, '#f4f0ff') +
    legs(stance, [29, 27, 20, 19, 14], '#f4f0ff', (knee, foot, side) =>
      neon(`M${side * 50} 520 L${knee + side * 12} 695 L${foot + side * 8} 860`, side < 0 ? pink : cyan),
    ) +
    shod(stance, shoes.boot('#3a2a7a', 56, cyan)),
  upper:
    fabric(
      top(true, 520, 1),
      '#1f1840',
      all(7, i => rect(-24 + i * 7, 400 - ((i * 23) % 44), 5, 14 + ((i * 23) % 44), i % 2 ? pink : cyan, 2)),
    ) +
    neckline(skin, 21, 16) +
    stroke('M-17 270 Q0 280 17 270', '#1f1840', 6) +
    bothSides(
      jacket('#7a3fe0', rect(20, 380, 70, 120, down('#ff4fb800', pink)) + glitter(30, 80, 300, 490)) +
        neon('M24 284 C38 350 36 430 33 492 H64 M42 330 l18 14 -12 10 16 16', cyan) +
        fabric('M20 280 L26 250 48 268 50 292Z', pink),
    ),
  ...longSleeves('#7a3fe0', pink, 3, cyan),
  hat: at(0, -72, bothSides(star(27, 0, 28, down(pink, '#7a3fe0'), outlined('#ffffff', 3.5))), 1, -6),
};

/**
 * The guitar is carried rather than held, with its box in the figure's own measure, not a hand's.
 * Turned by 61, its head at (0, -336) lands near (258, 353), so the box has to reach 276 on the
 * right. The strap goes first, to pass behind the body. His one earring precedes the fringe, which
 * may cover it.
 */
export const singer: Person = {
  look,
  eyes: { upper: 15, lower: 14, slant: 2 },
  marks: star(46, 48, 5, '#ff8f5a'),
  hairBack: hair(
    nape,
    [
      [-56, -50, -106, 30, 26, 10],
      [56, -50, 108, 24, 26, -10],
      [-54, -10, -78, 88, 24, 8],
      [54, -10, 80, 86, 24, -8],
    ],
    tones,
    [-220, 90],
  ),
  hairFront:
    circle(-76, 36, 5, 'none', outlined('#d9dcf0', 2.2)) +
    fringe(
      [
        [0, -100, 30, -142, 14, 14],
        [10, -100, -90, -80, 30, -30],
        [-10, -100, 92, -74, 30, 32],
        [-30, -96, -98, -28, 28, -16],
        [30, -96, 98, -24, 28, 16],
        [-50, -80, -70, 36, 16, -18],
        [50, -80, 70, 36, 16, 18],
        [0, -110, -58, 0, 28, -14],
        [8, -110, 56, -4, 28, 18],
        [4, -110, -26, -8, 24, 6],
        [6, -110, 26, -12, 22, 16],
        [4, -110, -2, 12, 18, 14],
      ],
      tones,
    ),
  lean: [3, -7],
  arms: [{ pose: [24, -66], gesture: [0, -12] }, { pose: [12, 96] }],
  carries: [[-124, 282, 400, 320], stroke('M58 296 L40 460', '#4a2f3a', 12) + at(-36, 516, guitar, 1, 61)],
  beside: [[-290, 746, 176, 182], at(-202, 913, amplifier)],
  own,
  fashion,
};
