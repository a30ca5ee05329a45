/** 夏知微, with an armful of flowers. */
import { circle, down, outlined, oval, path, rect, stroke } from '../../../drawing';
import { skinTone } from '../../../figures/face';
import { soulMates } from '../../../people';
import { all, at, bothSides, heart, shadow } from '../../../shapes';
import type { Costume, Person } from '../figure';
import { bigLeaf, daisy, leaf, rose } from '../plants';
import {
  bowTie,
  fabric,
  fold,
  fringe,
  hair,
  legs,
  legWidths,
  nape,
  neckline,
  puffSleeve,
  type Stance,
  shod,
  shoes,
  skirt,
  top,
} from '../tailoring';

/**
 * Serves the skin tone here and the face in the finished person, so both come from one entry.
 */
const look = soulMates[2];
const skin = skinTone(look);
const tones = ['#f5c088', '#c9793f', '#a3542f'];
/**
 * Given to `legs` and to `shod` alike, so that the shoes stay at the ends of the legs.
 */
const stance: Stance = [
  [-22, -24],
  [14, 46],
];

/**
 * `side` is -1 or 1 and mirrors the position. Seven links follow at steps of 21 while each is up
 * to 38 high, so every link overlaps the one above. They zigzag by 7 units and tilt by 28 degrees
 * in turn. The tuft and its bow come last and cover the end.
 */
const braid = (side: number) =>
  all(7, i =>
    at(
      side * (70 - i * 1.5 + (i % 2) * 7),
      58 + i * 21,
      oval(0, 0, 15 - i * 0.6, 19, down('#dd9455', '#b0602f'), outlined('#8f4526', 1.2)),
      1,
      i % 2 ? 28 : -28,
    ),
  ) +
  at(
    side * 63,
    204,
    path('M0 0 C-20 16 -14 40 2 56 C2 40 22 22 0 0Z', down('#c9793f', '#a3542f')) + bowTie(0, '#ff8f7a', 0.6),
  );

/**
 * The origin is near the hand. The back paper, the flowers and then the two crossing front sheets
 * are painted in this order, so that the stems vanish in the wrapping. The arm that holds it is
 * mirrored at the shoulder, so the tilt of 30 to the right appears as a tilt to the left in the
 * picture, away from her.
 */
const bouquet = at(
  0,
  10,
  fabric('M-58 -84 L-20 -122 30 -118 60 -80 8 34 H-8Z', '#4fae9a') +
    all(7, i => leaf(0, -80, -180 + i * 30, 2.3)) +
    rose(-28, -104, 21) +
    rose(24, -110, 19, '#ffb35c') +
    daisy(-2, -128, 17) +
    daisy(42, -84, 16) +
    daisy(-46, -78, 14) +
    rose(0, -84, 22, '#ff9cc0') +
    fabric('M-56 -70 Q-10 -60 10 34 H-10Z', '#bdeee0') +
    fabric('M58 -68 Q6 -58 -10 34 H10Z', '#8fd8c8') +
    bowTie(-14, '#ff6f91', 0.8, 34),
  0.92,
  30,
);

/**
 * The top of the handle lies at about y 0, where the hand is. The body is painted over the lower
 * ends of handle and spout.
 */
const wateringCan =
  stroke('M-24 34 C-28 -12 28 -12 24 34', '#5aa8c9', 6) +
  stroke('M30 84 L72 44', '#7fc8e0', 10) +
  at(76, 40, oval(0, 0, 7, 15, '#ffe08a'), 1, -42) +
  fabric('M-32 30 H32 L37 100 Q0 108 -37 100Z', '#8fd4ea', rect(-40, 88, 80, 5, '#ffffff99')) +
  daisy(0, 62, 15);

/**
 * Stands on y 0. The stems start at -70, behind the rim, which reaches from -88 to -68 and also
 * hides the upper edge of the pot.
 */
const pot =
  shadow(0, 0, 66, 10) +
  stroke('M0 -70 Q-10 -140 -34 -190 M0 -70 Q4 -170 10 -250 M0 -70 Q18 -110 34 -140', '#3f9a6a', 5) +
  bigLeaf(10, -240, 6, 1) +
  bigLeaf(-28, -176, -34, 0.85) +
  bigLeaf(28, -130, 40, 0.75) +
  fabric('M-44 -74 H44 L33 0 H-33Z', '#e8906a') +
  fabric('M-50 -88 H50 V-68 H-50Z', '#f0a47f') +
  heart(0, -34, 13, '#fff3dc');

/**
 * Both sets of stripes are about 28 percent white, so the crossings come out lighter, near 48
 * percent, as in woven cloth. The stripes reach beyond the skirt's 106 units on either side.
 */
const gingham =
  all(12, i => rect(-120 + i * 21, 420, 10, 330, '#ffffff47')) +
  all(14, i => rect(-130, 440 + i * 21, 260, 10, '#ffffff47'));
const green = '#5fb889';

/**
 * Apron and bib meet under the waistband, which lies in the later `upper` layer and covers both
 * edges between 424 and 442. The coral stick is painted before the pocket so that its lower end
 * disappears in it. On the hat the brim follows the ribbon, and the flowers come last.
 */
const own: Costume = {
  lower:
    legs(stance, legWidths.bare, skin) +
    shod(stance, rect(-13, -44, 26, 30, '#ffffff', 6) + shoes.boot('#b9773f', 22, '#ffe9c9')) +
    skirt(712, 106, '#ffd36a', gingham, -6) +
    fabric(
      'M-34 432 H34 C58 500 70 580 72 650 Q0 690 -76 650 C-72 580 -58 500 -34 432Z',
      green,
      stroke('M-74 638 Q0 676 72 638', '#ffffff', 2, 'stroke-dasharray="7 6"'),
    ) +
    daisy(12, 528, 12) +
    stroke('M-14 548 L-20 514', '#ff8f7a', 7) +
    fabric('M-30 542 H30 V580 Q0 606 -30 580Z', '#8fd8b0'),
  upper:
    fabric(top(false, 440, 1), '#ffd36a') +
    neckline(skin, 17, 14) +
    bothSides(
      fabric('M0 298 L18 278 C40 284 38 312 20 316 Q6 314 0 298Z', '#ffffff') + stroke('M24 346 L38 296', green, 8),
    ) +
    fabric('M-29 342 H29 L35 436 H-35Z', green) +
    bothSides(circle(22, 351, 4, '#fff3c4')) +
    fabric('M-38 424 H38 V442 H-38Z', '#47a074'),
  sleeve: puffSleeve('#ffd36a', '#ffffff'),
  hat: at(
    4,
    -84,
    fabric(
      'M-66 -6 C-66 -78 66 -78 66 -6Z',
      '#f7dc9c',
      fold('M-60 -34 Q0 -52 60 -34 M-44 -50 Q0 -64 44 -50', '#f7dc9c'),
    ) +
      fabric('M-66 -22 Q0 -40 66 -22 L68 -2 H-68Z', '#ff8f7a') +
      fabric('M-128 26 C-110 -28 110 -28 128 26 C100 36 70 2 0 2 S-100 36 -128 26Z', '#ffe9b0') +
      leaf(54, -18, -10, 1.2) +
      daisy(48, -20, 18) +
      daisy(22, -24, 11),
    1,
    7,
  ),
};

/**
 * The remainder scatters the blossoms between y 741 and 850 the same way on each run: i = 1 gives
 * 797 and i = 3 gives 801. The stems start at 900, below the hem at 880, so their lower ends don't
 * show as a row above it.
 */
const meadow = all(26, i => {
  const [x, y] = [-140 + i * 11.5, 850 - ((i * 53) % 110)];
  return (
    stroke(`M${x} 900 Q${x - 8} ${y + 30} ${x} ${y}`, '#5fb889', 2) +
    (i % 3 ? daisy(x, y, 9) : rose(x, y, 9, '#ff9cc0'))
  );
});

/**
 * Three tiers with hems at 880, 716 and 580, the longest first, so that each shorter one lies on
 * top. The daisies on the last follow a curve, from y 556 in the middle to about 534 at the sides.
 * The sleeves are those of the other dress, 22 lower and a little smaller.
 */
const fashion: Costume = {
  lower:
    shod(stance, shoes.pump('#ffb0c9', skin)) +
    skirt(880, 150, '#b5e8b0', meadow, -12, 11) +
    skirt(716, 122, '#e4f7d0', '', -8, 9) +
    skirt(
      580,
      92,
      '#fffdf2',
      all(9, i => daisy(-72 + i * 18, 556 - (i - 4) ** 2 * 1.4, 7, '#ffd0e2')),
      -3,
    ),
  upper:
    bothSides(stroke('M30 334 L36 294', '#8fd08a', 4) + daisy(36, 296, 8)) +
    fabric('M-49 332 Q0 346 49 332 C48 380 36 404 37 440 H-37 C-36 404 -48 380 -49 332Z', '#fffdf2') +
    all(7, i => circle(-42 + i * 14, 342 - (i - 3) ** 2 * 0.7, 9, '#ffffff', outlined('#cfe0c0', 1))) +
    stroke('M-11 362 L11 378 -11 394 11 410 M11 362 L-11 378 11 394 -11 410', '#8fd08a', 2) +
    fabric('M-38 418 H38 V442 H-38Z', '#8fd08a') +
    bowTie(432, '#ffb0c9', 1.1, 80),
  sleeve: at(0, 22, puffSleeve('#fffdf2', '#8fd08a'), 0.92),
  cuff: all(3, i => daisy(-8 + i * 8, 84, 6, '#ffd0e2')),
  hat: all(9, i => {
    // The square of the distance from the middle makes an arch over the head: y -92 at i = 4,
    // about -50 at both ends.
    const [x, y] = [(i - 4) * 19, -92 + (i - 4) ** 2 * 2.6];
    // The leaf goes under its blossom. Daisies fall on even places, and the roses between them
    // alternate in colour, pink at 1 and 5.
    return (
      leaf(x, y, i * 70 - 120, 0.9) + (i % 2 ? rose(x, y, 14, i % 4 === 1 ? '#ff9cc0' : '#ffc97a') : daisy(x, y, 13))
    );
  }),
};

/**
 * The elbow on the left bends inwards by 104 degrees, and without a `gesture` that arm keeps the
 * flowers still while she talks. The other adds 10 and 34 degrees to its pose. The pot is
 * `beside`, not `steadies`, and is dropped with the rest below the hips when she isn't shown
 * whole. The lean of 2 and 5 turns the loose hair back by 4.9 degrees.
 */
export const florist: Person = {
  look,
  eyes: { upper: 18, lower: 20, slant: 0 },
  marks: bothSides(circle(34, 50, 1.2, '#cf8a66') + circle(42, 54, 1.2, '#cf8a66') + circle(48, 48, 1.2, '#cf8a66')),
  hairBack: hair(
    nape,
    [
      [-66, -30, -100, 62, 22, 8],
      [66, -30, 100, 62, 22, -8],
    ],
    tones,
    [-200, 80],
  ),
  hairFront:
    braid(-1) +
    braid(1) +
    fringe(
      [
        [-56, -76, -58, 70, 18, -32],
        [56, -76, 58, 70, 18, 32],
        [10, -110, -62, 0, 30, -22],
        [14, -110, -32, -6, 26, -4],
        [16, -110, -4, -10, 20, 12],
        [22, -108, 62, -2, 26, 4],
        [20, -108, 34, -18, 16, 10],
      ],
      tones,
    ),
  lean: [2, 5],
  arms: [
    { pose: [16, -104], holds: [[-40, -140, 170, 196], bouquet] },
    { pose: [18, 10], gesture: [10, 34], holds: [[-44, -12, 140, 122], wateringCan] },
  ],
  beside: [[-296, 560, 220, 368], at(-186, 913, pot)],
  own,
  fashion,
};
