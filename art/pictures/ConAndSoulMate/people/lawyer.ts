/** 顾言, with his coffee, and the pigeon that has survived it. */
import { circle, down, outlined, rect, stroke } from '../../../drawing';
import { soulMates } from '../../../people';
import { all, at, bothSides, crescent, shadow } from '../../../shapes';
import { bird } from '../bird';
import type { Costume, Person } from '../figure';
import { rose } from '../plants';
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
  hips,
  legs,
  legWidths,
  longSleeves,
  nape,
  type Stance,
  shirtCollar,
  shod,
  shoes,
  top,
} from '../tailoring';

/**
 * Hair and fringe both take this one list, so the hair behind the head and the locks in front keep
 * the same three colours.
 */
const tones = ['#6b6f94', '#2f3049', '#1f1d36'];
/**
 * Shoes and legs have to be given the same stance, otherwise the trouser ends and the shoes part
 * company. Both costumes reach it through trousers().
 */
const stance: Stance = [
  [-29, -30],
  [32, 40],
];
const [slate, camel, midnight] = ['#525a86', '#d0a070', '#2b2a66'];

/**
 * The cup stands around (0, 0), and the box beside it in the arms must hold all of it, steam
 * included: the higher wisp climbs from -64 by 20 and 18 to -102, just under the box's top at
 * -108.
 */
const coffee =
  stroke('M-6 -64 q-8 -10 0 -20 t0 -18 M8 -62 q-6 -8 0 -16', '#ffffffb3', 3) +
  fabric('M-20 -46 H20 L15 14 H-15Z', '#fffaf2', rect(-22, -32, 44, 24, '#a8683f') + circle(0, -20, 6, '#ffe9c9')) +
  rect(-23, -55, 46, 10, '#4a3a44', 4);

/**
 * The handle is at the origin and the bag hangs below it, down to 116, inside a box that ends at
 * 120. The handle comes first so that the leather covers its ends, which run on to 30 while the
 * bag begins at 26.
 */
const briefcase =
  stroke('M-18 30 V10 Q0 0 18 10 V30', '#4a2a20', 6) +
  fabric('M-58 26 H58 V116 H-58Z', '#8a4f35') +
  fabric('M-58 26 H58 V62 Q0 78 -58 62Z', '#a05f3f') +
  bothSides(rect(26, 58, 12, 18, gilt, 3));

/**
 * Each book is 26 high and sits 27 above the last, so a sliver stays between them. The remainder
 * makes an untidy pile without chance: books 0 to 4 shift by -6, 1, -4, 3 and -2. The fifth one's
 * top is at -108 - 26 = -134, where the pigeon stands.
 */
const book = (tone: string, i: number) =>
  at(
    ((i * 7) % 12) - 6,
    -i * 27,
    fabric('M-54 -26 H54 V0 H-54Z', tone) +
      stroke('M-42 -24 v22 M42 -24 v22', gilt, 2.5) +
      rect(-20, -18, 40, 10, '#fff3dc', 2),
  );

/**
 * Shoes go first so that the hems fall over them. The crease starts 30 out from the middle on the
 * leg's own side, then follows the knee and foot that legs() passes in.
 */
const trousers = (tone: string) =>
  shod(stance, shoes.leather('#3a2630')) +
  hips(true, tone) +
  legs(stance, legWidths.trousers, tone, (knee, foot, side) =>
    fold(`M${side * 30} 560 L${knee} 700 L${foot} 876`, tone),
  );

/**
 * Cut once for both costumes. The pattern belongs to the cloth and the buttons come after it, so
 * stripes never cross them.
 */
const waistcoat = (tone: string, pattern = '') =>
  fabric(
    'M-30 286 L0 384 30 286 52 294 C50 350 56 420 55 508 L16 532 0 514 -16 532 -55 508 C-56 420 -50 350 -52 294Z',
    tone,
    pattern,
  ) + buttons(0, 402, 30, 4);

/**
 * Layers are painted in the order they are joined: shirt, tie, collar, waistcoat, watch chain,
 * then the open coat over them all. The pinstripes run from 280 to 540, past both ends of the
 * waistcoat, so none stops short of an edge.
 */
const own: Costume = {
  behind: fabric('M-70 300 H70 C96 440 112 600 118 750 Q0 776 -110 750 C-106 600 -96 440 -70 300Z', '#9c6f4c'),
  lower:
    trousers(slate) +
    bothSides(
      fabric(
        'M50 470 H72 C90 570 108 660 116 752 L62 760 C58 660 54 570 50 470Z',
        camel,
        fold('M78 560 Q88 660 90 750', camel),
      ),
    ),
  upper:
    fabric(top(true, 512), '#ffffff') +
    fabric(
      'M-7 296 H7 L5 310 12 392 H-12 L-5 310Z',
      '#b8405f',
      stroke('M-10 326 l20 10 M-10 346 l20 10 M-12 366 l24 10', '#ffffff73', 2.5),
    ) +
    shirtCollar('#ffffff') +
    waistcoat(
      slate,
      stroke(
        all(11, i => `M${i * 10 - 50} 280 V540`),
        '#ffffff21',
        1,
      ),
    ) +
    stroke('M0 462 Q20 486 38 458', gilt, 1.8) +
    bothSides(
      fabric('M26 278 C50 284 72 292 80 304 C74 380 68 440 79 510 H51 C46 440 44 360 26 278Z', camel) +
        fabric('M24 270 L44 280 64 322 50 328 62 344 45 424 C42 370 36 320 24 270Z', '#e0b888'),
    ),
  ...longSleeves(camel, '#ffffff'),
};

/**
 * Kept apart rather than spread into the costume, because the fashion adds a glove to the cuff and
 * needs the two parts separately.
 */
const tailSleeves = longSleeves(midnight, '#ffffff');

/**
 * The violet lining is painted over the tailcoat's back and cut a little smaller, so a midnight
 * border is left around it. The rose comes last to lie on the lapel.
 */
const fashion: Costume = {
  behind:
    fabric('M-72 300 H72 C120 460 160 640 186 800 Q90 850 0 826 T-140 810 C-130 640 -110 460 -72 300Z', midnight) +
    fabric(
      'M-62 320 H62 C108 470 146 640 170 794 Q88 836 0 814 T-126 800 C-118 640 -100 470 -62 320Z',
      '#6a4fc9',
      glitter(90, 170, 480, 820) + crescent(108, 720, 22, '#fff0b8'),
    ),
  lower: trousers(midnight),
  upper:
    fabric(top(true, 512), '#ffffff') +
    buttons(0, 330, 20, 3, midnight) +
    waistcoat('#c9c4e8') +
    bothSides(
      fabric(
        'M24 278 C50 284 72 292 79 304 C72 380 60 440 62 560 C40 540 22 500 14 446 C22 390 28 330 24 278Z',
        midnight,
        glitter(30, 70, 300, 540),
      ) +
        fabric('M22 274 L40 284 50 316 42 324 58 326 14 446 C22 390 26 330 22 274Z', '#4a47a0') +
        stroke('M58 326 L14 446', gilt, 1.6),
    ) +
    shirtCollar('#ffffff') +
    bowTie(300, '#b8405f', 0.85) +
    stroke('M46 350 Q50 392 68 366', gilt, 1.8) +
    rose(46, 342, 12, '#f0507a'),
  sleeve: tailSleeves.sleeve,
  cuff: tailSleeves.cuff + glove('#f8f6ff', 88),
};

/**
 * The spectacles are drawn before the fringe, so locks fall over them; their bridge spans -9 to 9,
 * exactly between the lenses. The box beside him runs from -276 for 148, which centres it on the
 * books at -202, and its top at 690 leaves the pigeon 89 above the pile.
 */
export const lawyer: Person = {
  look: soulMates[4],
  eyes: { upper: 9, lower: 11, slant: 4 },
  hairBack: hair(nape, [], tones, [-200, 70]),
  hairFront:
    bothSides(
      rect(9, 6, 46, 32, down('#ffffff33', '#ffffff0d'), 9, outlined('#c9a04c', 2.2)) +
        stroke('M55 14 L68 9', '#c9a04c', 2.2),
    ) +
    stroke('M-9 17 Q0 12 9 17', '#c9a04c', 2.2) +
    fringe(
      [
        [-52, -84, -69, 30, 14, -22],
        [56, -80, 69, 30, 14, 20],
        [-30, -108, -72, -14, 24, -10],
        [-32, -100, 86, -46, 32, 52],
        [-32, -104, 74, -8, 30, 32],
        [-30, -104, 46, -16, 26, 8],
        [-30, -100, 6, -10, 12, -18],
        [-30, -100, -40, -24, 10, -12],
      ],
      tones,
    ),
  lean: [0, -3],
  arms: [
    { pose: [9, -2], holds: [[-62, 0, 124, 120], briefcase] },
    { pose: [16, -132], gesture: [4, 34], holds: [[-26, -108, 52, 126], coffee] },
  ],
  beside: [
    [-276, 690, 148, 238],
    at(
      -202,
      913,
      shadow(0, 0, 72, 11) +
        ['#8a3a4f', '#3f5a9f', '#3f7f6a', '#8a3a4f', '#5a4a8f'].map(book).join('') +
        at(0, -134, bird('#b9bfdc', '#7f86b0')),
    ),
  ],
  own,
  fashion,
};
