/** 江临, with his camera and a gull for company. */
import { circle, down, outlined, oval, path, radial, rect, stroke } from '../../../drawing';
import { soulMates } from '../../../people';
import { all, at, bothSides, shadow, star } from '../../../shapes';
import { bird } from '../bird';
import type { Costume, Person } from '../figure';
import {
  buttons,
  fabric,
  fold,
  fringe,
  gilt,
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

const tones = ['#a8805f', '#65432f', '#452a26'];
/**
 * One stance serves both costumes, so boots and shoes stand under the same legs. Change it here
 * and trousers, folds and gold stripes follow, since they are drawn from the knee and foot handed
 * back by legs().
 */
const stance: Stance = [
  [-36, -48],
  [32, 34],
];
const [navy, yellow, wool, white] = ['#2f4478', '#ffc63f', '#fff6e4', '#fbfcff'];

/**
 * Painted from back to front: strap, viewfinder, body, then the lens as ever smaller circles. The
 * lens reaches from -48 to 4 and its rim a little further, which just fits the body's -52 to 6. A
 * longer strap would need a taller box in his arms, which ends at 58.
 */
const camera =
  stroke('M-40 -20 C-70 40 -10 80 30 10', '#b8503f', 5) +
  rect(-16, -62, 32, 16, '#4d4770', 5) +
  rect(-44, -52, 88, 58, down('#4d4770', '#241f3a'), 9) +
  rect(-44, -52, 88, 15, '#d9dcf0', 7) +
  circle(0, -22, 26, '#1c1830', outlined('#d9dcf0', 3)) +
  circle(0, -22, 16, radial('#7fe0ff', '#2a3a9f')) +
  circle(-6, -28, 4.5, '#ffffffd9') +
  circle(32, -44, 3, '#ff3355');

/**
 * The ring is white with red dashes over it. Its length is 2π × 50, about 314, and dashes and gaps
 * of 39.3 go into that eight times, giving four red bands and four white. The offset of -20, about
 * half a dash, centres the red on the diagonals. A new radius needs a new dash and offset. The
 * gull stands on the post's top at -210.
 */
const mooring =
  shadow(0, 0, 76, 11) +
  fabric('M-28 -210 H28 V0 H-28Z', '#a8744f', fold('M-12 -200 V-10 M10 -190 V-20', '#a8744f')) +
  oval(0, -210, 28, 7, '#d9a878') +
  stroke(
    all(3, i => `M-29 ${-184 + i * 9} q29 10 58 0`),
    '#f7e4bc',
    7,
  ) +
  circle(0, -72, 50, 'none', outlined(white, 28)) +
  circle(0, -72, 50, 'none', 'stroke="#f0584f" stroke-width="28" stroke-dasharray="39.3" stroke-dashoffset="-20"') +
  circle(0, -72, 66, 'none', outlined('#f7e4bc', 2.5)) +
  at(0, -210, bird(white, '#a8b4d0'));

/**
 * A twist is 18 high and the rows are 18 apart, so each begins where the last one ended. The
 * eleventh ends at 312 + 180 + 18 = 510, just above the ribbing that starts at 512.
 */
const cables = all(3, column =>
  all(11, i =>
    fold(`M${column * 20 - 26} ${312 + i * 18} q12 6 12 18 M${column * 20 - 14} ${312 + i * 18} l-4 6`, wool, 1.8),
  ),
);

/**
 * Here the boots follow the legs and cover the trouser ends, the reverse of the uniform, where the
 * shoes go first and the hems fall over them. The hood is painted before the jumper, so only what
 * rises behind the neck is seen.
 */
const own: Costume = {
  behind: fabric('M-62 420 H62 L84 640 H-84Z', '#c98a22'),
  lower:
    hips(true, navy) +
    legs(stance, [29, 28, 22, 20, 12], navy, knee => fold(`M${knee - 14} 700 q14 8 26 -2`, navy)) +
    shod(stance, at(0, -4, shoes.boot('#7a5236', 44, '#f7e4bc'), 1.12)),
  upper:
    bothSides(fabric('M10 262 C50 244 76 272 70 300 H10Z', '#e8a82a')) +
    fabric(top(true, 528, 2), wool, cables + rect(-60, 512, 120, 24, '#e8d8bc')) +
    fabric('M-21 258 Q0 268 21 258 L25 294 Q0 306 -25 294Z', wool, fold('M-12 264 v36 M0 266 v36 M12 264 v36', wool)) +
    bothSides(
      fabric(
        'M26 280 C50 282 72 290 80 304 C74 400 74 500 88 634 L44 638 C40 500 42 380 26 280Z',
        yellow,
        fold('M52 530 l26 -2 v34 l-24 2Z', yellow),
      ) + stroke('M32 300 Q30 340 34 366', white, 3),
    ) +
    buttons(-48, 400, 48, 3, navy),
  ...longSleeves(yellow, wool, 2),
};

/**
 * Drawn around the origin so that it can be scaled for both the belt and the cap. Its ring makes
 * it taller above than below, about 13.5 against 10.7, hence the 1 by which both places lower it.
 */
const anchor = stroke('M0 -9 V9 M-5 -4 H5 M-9 3 Q0 16 9 3', gilt, 2.4) + circle(0, -11, 2.5, gilt);
/**
 * Held in a constant because the uniform adds gold to the sleeve and to the cuff, each after the
 * plain cloth so that it lies on top.
 */
const uniformSleeves = longSleeves(white, navy);

/**
 * The fringe on the shoulder starts at -10 and the board covers down to -8, which hides the upper
 * ends of the threads. The three ribbons are 9 wide and 9 apart, so they touch, from 34 to 61, and
 * the star hangs under their middle at 47. On the cap the peak comes after the band, and the cord
 * after the peak.
 */
const fashion: Costume = {
  behind: fabric(
    'M-72 300 H72 C110 440 130 580 150 720 Q0 770 -122 730 C-116 580 -104 440 -72 300Z',
    navy,
    stroke('M150 706 Q0 756 -122 716', gilt, 4),
  ),
  lower:
    shod(stance, shoes.leather('#242a4a')) +
    hips(true, white) +
    legs(stance, legWidths.trousers, white, (knee, foot, side) =>
      stroke(`M${side * 54} 520 L${knee + side * 19} 695 L${foot + side * 15} 880`, gilt, 4),
    ),
  upper:
    fabric(top(true, 556, 5), white, fold('M22 380 V560', white)) +
    path('M-24 282 L0 372 24 282Z', '#cfe4ff') +
    fabric('M-6 296 H6 L9 350 0 372 -9 350Z', navy) +
    shirtCollar(white) +
    bothSides(
      fabric('M24 278 L40 286 48 318 38 322 46 334 0 388 V372Z', navy) +
        buttons(18, 404, 34, 2) +
        buttons(18, 506, 28, 2),
    ) +
    fabric('M-58 464 H58 V482 H-58Z', navy) +
    at(0, 474, circle(0, 0, 14, navy, outlined(gilt, 2.5)) + at(0, 1, anchor, 0.8)) +
    stroke('M-66 306 C-66 380 -30 400 -18 404 M-62 306 C-56 360 -30 372 -14 372', gilt, 3) +
    ['#f0584f', '#3fc1ff', gilt].map((tone, i) => rect(34 + i * 9, 352, 9, 8, tone)).join('') +
    star(47, 372, 8, gilt),
  sleeve:
    uniformSleeves.sleeve +
    stroke(
      all(6, i => `M${i * 6 - 13} -10 v18`),
      gilt,
      3.5,
    ) +
    rect(-18, -21, 38, 13, navy, 6, outlined(gilt, 2)),
  cuff: uniformSleeves.cuff + stroke('M-11 60 h22 M-11 68 h22 M-10 76 h20', gilt, 3),
  hat: at(
    0,
    -66,
    fabric('M-76 -8 C-126 -44 -70 -80 0 -82 C70 -80 126 -44 76 -8Z', white) +
      fabric('M-78 -18 Q0 -38 78 -18 V6 H-78Z', navy) +
      path('M-80 4 Q0 -14 80 4 C60 36 -60 36 -80 4Z', down('#3a4470', '#161a36')) +
      stroke('M-74 0 Q0 -14 74 0', gilt, 4) +
      at(0, -44, circle(0, 0, 19, navy, outlined(gilt, 3)) + at(0, 1, anchor, 1.1)),
    1,
    -4,
  ),
};

/**
 * The number that picks his look is also his id in the list of people, so the two must change
 * together. The box beside him is centred on -202, where the post stands, and begins at 620, well
 * above the gull's perch at 913 - 210 = 703.
 */
export const photographer: Person = {
  look: soulMates[6],
  eyes: { upper: 11, lower: 12, slant: -3 },
  hairBack: hair(
    nape,
    [
      [-58, -50, -88, 30, 26, 4],
      [58, -50, 90, 26, 26, -4],
    ],
    tones,
    [-220, 120],
  ),
  hairFront: fringe(
    [
      [-40, -96, -98, -6, 24, 4],
      [40, -96, 98, -10, 24, -2],
      [-54, -76, -68, 30, 15, -22],
      [54, -76, 68, 30, 15, 22],
      [6, -112, -66, 4, 30, -30],
      [10, -112, 66, 2, 28, 30],
      [8, -106, -36, -6, 22, -30],
      [12, -106, 40, -10, 18, 24],
      [10, -96, -6, 4, 9, -26],
    ],
    tones,
  ),
  lean: [-1, 3],
  arms: [
    { pose: [20, -140], holds: [[-60, -66, 110, 124], camera] },
    { pose: [20, -36], gesture: [22, 160] },
  ],
  beside: [[-282, 620, 160, 308], at(-202, 913, mooring)],
  own,
  fashion,
};
