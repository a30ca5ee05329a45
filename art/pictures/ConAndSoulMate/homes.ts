/** Where each soul mate is at home. Her feet stand at (360, 1024). */
import { circle, clip, down, outlined, oval, path, random, rect, stroke, text } from '../../drawing';
import { band, boards, curtain, garland, hungBulb } from '../../furniture';
import { veil } from '../../palette';
import { cloud, skyline, stars, sun } from '../../scenes';
import { all, at, glow, heart, mirrored, shadow, sparkle, star } from '../../shapes';
import { bigLeaf, leaf } from './plants';
import { flowerBed, foliage, gull, hills, lightPool, ray, strewn, water } from './scenery';

/**
 * The radius is half the width at each inset, so the top is a true half circle centred on x 360.
 * An inset of 8 gives radius 222 across 444 units with its crown at y 108, and -8 gives 238 across
 * 476. The foot stays at y 790 whatever the inset.
 */
const arch = (inset: number) =>
  `M${130 + inset} 790 V330 a${230 - inset} ${230 - inset} 0 0 1 ${460 - 2 * inset} 0 V790Z`;

/**
 * Sits on y 0, with its tail hanging to y 56. On the sill at y 786, at a scale of 0.9, the tail
 * ends near y 836, below the sill's edge at 806, so the cat has to be painted after the sill.
 */
const cat =
  stroke('M22 -6 C60 0 54 40 40 56', '#f5b06a', 10) +
  oval(0, -26, 30, 28, down('#ffd29a', '#f5a85c')) +
  path('M-30 -66 L-32 -94 -12 -80 4 -80 22 -94 20 -66Z', '#f5a85c') +
  oval(-5, -64, 27, 21, '#ffd29a') +
  stroke('M-21 -65 q5 5 10 0 M1 -65 q5 5 10 0 M-8 -56 h6', '#7a4420', 2.4);

function musicRoom() {
  const next = random('music room');
  // Larger than the inner arch on the sides and at the top, so no gap shows along the clipped
  // edge. The bars come last to cross moon and houses: the uprights cut the 460 units of width in
  // thirds, and the lower crossbar at 560 lies midway between 330 and 790.
  const view =
    rect(130, 100, 460, 700, down('#5a58c9', '#a892f0 55', '#ffc9e0')) +
    stars(next, 70, 520) +
    sun(400, 290, 128, '#fff3d6') +
    cloud(200, 440, 0.9, '#e4d8ff') +
    skyline(next, 790, 190, '#8a78d8', '#fff0b8', 46) +
    stroke('M283 100 V790 M437 100 V790 M130 330 H590 M130 560 H590', '#f4eeff', 6);
  // Painted from back to front. The pale outer arch goes under the clipped view, and the 16 units
  // between the two outlines remain as the window frame. The black in the clip gives a shape, not
  // a colour. The sill hides the foot of both arches.
  return (
    band(0, 860, '#4a3f9a', '#8070c9') +
    rect(0, 690, 720, 170, '#6a5ab5') +
    path(arch(-8), '#f4eeff') +
    clip(path(arch(8), '#000'), view) +
    rect(104, 786, 512, 20, down('#ffffff', '#cfc2f0'), 6) +
    at(530, 786, cat, 0.9) +
    boards(860, '#a8749f', '#5f3a78') +
    path('M170 860 H550 L700 1130 H20Z', down('#fff0ff59', '#fff0ff00')) +
    oval(360, 1024, 310, 70, '#4a4aa0', outlined('#f7c95c', 4)) +
    oval(360, 1024, 280, 58, 'none', outlined('#b9b0f5', 2)) +
    lightPool('#d9d0ff') +
    mirrored(360, curtain('#8a4fb8', 900)) +
    garland(96, 96, 44, 13, hungBulb)
  );
}

/**
 * Leaves alternate between the two sides of the pot and drop 8 units a step, with up to 5 units of
 * jitter from the remainder. For a pot at (60, 360), leaf 3 is on the right: 60 + 30 + 10 - 5
 * gives x 95, at y 384.
 */
const hangingPot = (x: number, y: number) =>
  stroke(`M${x} 0 V${y - 70} L${x - 30} ${y} M${x} ${y - 70} L${x + 30} ${y}`, '#b98a5c', 2) +
  path(`M${x - 34} ${y} h68 q-4 44 -34 44 t-34 -44Z`, down('#f5b08a', '#d9805c')) +
  all(16, i => leaf(x + (i % 2 ? 30 : -30) + ((i * 7) % 11) - 5, y + i * 8, i % 4 < 2 ? 50 : 130, 0.85)) +
  flowerBed(x, y - 10, 40);

/**
 * Takes y before x, unlike the hanging pot. Each flower bed is centred on its pot, since 14 plus
 * half of 52 is 40. A fourth pot would need a fourth colour and a board longer than 220. The
 * board's top is at y, where the pots stand.
 */
const flowerShelf = (y: number, x: number) =>
  all(
    3,
    i =>
      path(`M${x + 14 + i * 70} ${y - 44} h52 l-7 44 h-38Z`, ['#f0a47f', '#9fd8f0', '#fff3dc'][i]) +
      flowerBed(x + 40 + i * 70, y - 62, 38),
  ) + rect(x, y, 220, 14, down('#e8bc88', '#b9854f'), 4);

/**
 * Sky, sun and foliage come before the white frame, so they seem to lie outside the glass. The
 * seven ribs rise 120 units apart and bend to one point at (360, 40). The tile joints of the
 * middle row are shifted by 30, half a tile. The two big leaves come last and so stand in front of
 * everything.
 */
const greenhouse = () =>
  band(0, 860, '#9fdcff', '#e4faf0 60', '#fff9d9') +
  sun(190, 210, 60) +
  cloud(560, 330, 1.1) +
  foliage(90, 690, 220, ['#b5e8c4', '#9fdcb8']) +
  foliage(640, 680, 220, ['#b5e8c4', '#ffd9e8', '#9fdcb8']) +
  stroke(
    `M0 400 H720 M0 620 H720 M20 270 Q360 180 700 270${all(7, i => `M${i * 120} 860 V400 Q${i * 120} 170 360 40`)}`,
    '#ffffff',
    8,
  ) +
  rect(0, 770, 720, 90, '#f0bc9c') +
  stroke(
    `M0 800 H720 M0 830 H720${all(13, i => `M${i * 60} 770 v30 M${i * 60 + 30} 800 v30 M${i * 60} 830 v30`)}`,
    '#fff3e4',
    2.5,
  ) +
  boards(860, '#ffeccf', '#e0b088') +
  [-10, 510]
    .map(
      x => stroke(`M${x + 20} 560 V890 M${x + 200} 560 V890`, '#b9854f', 9) + flowerShelf(600, x) + flowerShelf(740, x),
    )
    .join('') +
  flowerBed(50, 880, 100) +
  flowerBed(660, 890, 110) +
  hangingPot(60, 360) +
  hangingPot(548, 220) +
  ray(120, 60, -20, '#fffbd0', 170) +
  lightPool('#ffffff') +
  bigLeaf(10, 1290, 30, 2.2) +
  bigLeaf(720, 1300, -30, 2.2);

/**
 * The centre lies 34 above the ground and the radius is 36, so the tyre dips 2 units below y 0 and
 * shows no gap above the shadow.
 */
const wheel = (x: number) =>
  circle(x, -34, 36, '#2a2444') + circle(x, -34, 20, '#d9dcf0') + star(x, -34, 18, '#6b6494');

/**
 * The origin is on the ground under the middle of the car. The wing is painted before the body,
 * which covers the feet of its struts, and the wheels last, over the lower edge of the body.
 */
const raceCar =
  shadow(0, 0, 310, 22) +
  path('M-280 -140 h84 l-6 14 h-30 l8 30 h-16 l-12 -30 h-28Z', '#35304f') +
  path(
    'M-270 -26 L-276 -92 Q-180 -104 -130 -112 Q-40 -176 60 -138 L130 -102 Q250 -92 284 -52 L286 -24Z',
    down('#ff7a8a', '#e02f55 55', '#a81f48'),
  ) +
  path('M-100 -110 Q-30 -158 50 -128 L96 -102Z', down('#3a3a8a', '#9fdcff')) +
  path('M-274 -78 L270 -64 280 -54 -273 -64Z', '#ffffff') +
  path('M226 -82 Q262 -76 274 -62 L232 -66Z', '#fff6c9') +
  wheel(-178) +
  wheel(186);

/**
 * Odd ones are red triangles, even ones chequered squares hanging from y 0. Doubling n picks cells
 * 0, 2, 4, 6 and 8 of a grid of three by three: n = 2 gives cell 4, column 1 and row 1, the
 * centre.
 */
const pennant = (i: number) =>
  i % 2
    ? path('M-20 0 H20 L0 46Z', '#f0405f')
    : rect(-18, 0, 36, 36, '#ffffff') +
      all(5, n => rect(((n * 2) % 3) * 12 - 18, Math.floor((n * 2) / 3) * 12, 12, 12, '#35304f'));

/**
 * The 36 pale blocks on the road form two rows of 18, the second 14 lower and shifted by 22, which
 * makes a chequered line. The side wall is drawn once at the left and mirrored about x 360. The
 * roof slats cover the wall tops and end at y 154, just above the pennants at 156.
 */
const pitLane = () =>
  band(0, 720, '#5f4fc9', '#f07fa8 55', '#ffd08a') +
  sun(250, 560, 84, '#ffe9a8') +
  cloud(540, 380, 1.2, '#ffc9d9') +
  cloud(130, 330, 0.8, '#ffc9d9') +
  hills(690, 110, '#b86fb8') +
  hills(700, 60, '#8a55a8', 120) +
  rect(0, 690, 720, 30, '#ffffff') +
  all(9, i => rect(i * 84, 690, 42, 30, '#f0405f')) +
  band(720, 1280, '#8a6fa8', '#3a3060') +
  all(36, i => rect((i % 18) * 44 - 30 + (i < 18 ? 0 : 22), i < 18 ? 930 : 944, 22, 14, '#ffffff8c')) +
  stroke('M130 880 L-30 1200 M590 880 L750 1200', '#ffd24a', 9) +
  at(380, 868, raceCar) +
  mirrored(
    360,
    rect(0, 0, 40, 880, '#3f3768') +
      rect(32, 0, 8, 880, '#ffb88a80') +
      all(5, i => path(`M0 ${730 + i * 32} l40 -20 v14 l-40 20Z`, '#ffd24a')),
  ) +
  all(6, i => rect(0, i * 26, 720, 24, down('#6b6494', '#3f3768'))) +
  garland(156, 156, 34, 13, pennant) +
  lightPool('#ffc9a8');

/**
 * The bookcase counts modulo 6, so a change in the number of colours must be made there too.
 */
const spines = ['#a8455f', '#4f6bb8', '#e0b060', '#4f9a84', '#7a5ab8', '#e8dcc8'];

/**
 * Six niches, 110 high and 128 apart, leave 18 units of frame between them as shelves. The niches
 * are 120 wide in a frame of 132, which leaves an upright at the right.
 */
const bookcase =
  rect(0, 90, 132, 790, '#5a3440') +
  all(6, row => {
    // The board on which this row stands: 214 for the first, 854 for the last.
    const y = 214 + row * 128;
    const book = (i: number) => {
      // Heights vary without a random generator and stay below 98, so they fit the niche of 110.
      // Book 5 of row 0 is 72 + 145 % 26 = 87 high. Stepping the colour by 5 modulo 6 gives the
      // six books of a row six different spines.
      const high = 72 + (((i + row) * 29) % 26);
      return (
        rect(4 + i * 19, y - high, 17, high, spines[(i * 5 + row * 2) % 6], 2) +
        rect(4 + i * 19, y - high + 12, 17, 4, '#ffe9a8b3')
      );
    };
    // The dark niche has to precede its books, or it would cover them.
    return rect(0, y - 110, 120, 110, '#38202f') + all(6, book);
  });

/**
 * The glow comes first, so that lamp and desk stand before it. The lowest sheet of paper ends at y
 * 732, the top of the desk, and each further one lies 7 higher, shifted by 5 in turn.
 */
const desk =
  glow(560, 640, 150, '#ffe0a0', 0.7) +
  rect(420, 750, 290, 150, down('#7a4a3f', '#55303a')) +
  rect(440, 774, 250, 100, 'none', 4, outlined('#a8704f', 3)) +
  rect(404, 732, 316, 20, down('#c98f62', '#8a553f'), 5) +
  stroke('M560 730 V660 M536 730 h48', '#f7c95c', 6) +
  path('M512 664 Q516 626 560 626 T608 664Z', down('#5fd0a0', '#24876a')) +
  all(4, i => rect(452 + (i % 2) * 5, 726 - i * 7, 60, 6, '#fffaf2', 1));

function lawOffice() {
  // One generator serves the stars and then both skylines, so a new call that draws from it in
  // between can change the houses that follow.
  const next = random('law office');
  // The paler, farther skyline precedes the nearer one. The ceiling band covers the upper ends of
  // the window bars, and the floor, starting at 856, covers their feet at 860.
  return (
    band(0, 860, '#5a5ac9', '#c99ae8 50', '#ffd0b0') +
    stars(next, 40, 300) +
    cloud(500, 300, 1, '#e8d0ff') +
    skyline(next, 740, 300, '#a88ad9', '#fff3d6', 54) +
    skyline(next, 860, 270, '#7560b8', '#ffe9a0', 66) +
    stroke('M270 0 V860 M450 0 V860 M630 0 V860 M0 180 H720 M0 850 H720', '#3f3468', 9) +
    path('M300 180 h70 L150 850 h-70Z', '#ffffff1a') +
    band(0, 110, '#2f2654', '#3f3468') +
    boards(856, '#a8745f', '#55303f') +
    bookcase +
    desk +
    path('M90 950 H630 L720 1120 H0Z', '#39407a', outlined('#d9b060', 4)) +
    lightPool('#ffe0c0')
  );
}

/**
 * `y` is the top edge. Two boxes of 150 at 590 and 744 leave a slit of 4 between them, and the
 * lower one ends 14 below the edge of the floor.
 */
const loudspeaker = (y: number) =>
  rect(6, y, 116, 150, down('#3f3468', '#241c45'), 8) +
  circle(64, y + 92, 42, down('#140e2c', '#4d4380'), outlined('#7a6ab8', 3)) +
  circle(64, y + 92, 13, '#7a6ab8') +
  circle(64, y + 26, 13, '#140e2c');

/**
 * `x` is the middle and `y` the height of the drumhead, which is painted last to cover the square
 * upper edge of the shell.
 */
const drum = (x: number, y: number, r: number) =>
  rect(x - r, y, 2 * r, r * 1.1, down('#ff6fb8', '#a82f8a'), 6) + oval(x, y, r, r * 0.24, '#f4eeff');

/**
 * One outline is stroked three times, from wide and faint to thin and white, to look like a lit
 * tube. In the reverse order the wide strokes would cover the white core. It has no fill, so the
 * wall and the other star show through.
 */
const neonStar = (r: number, tone: string) =>
  [outlined(veil(tone, 0.2), 26), outlined(tone, 9), outlined('#ffffff', 2.5)]
    .map(tube => star(360, 470, r, 'none', tube))
    .join('');

/**
 * Twenty rows of 44 fill the wall exactly down to the floor at 880, with the joints of odd rows
 * shifted by half a brick. The four lamps hang 180 apart and turn by -21, -7, 7 and 21 degrees, so
 * the beams are symmetrical.
 */
const liveHouse = () =>
  band(0, 880, '#1f1450', '#5a2a9a') +
  stroke(
    all(20, row => `M0 ${row * 44} H720${all(9, i => `M${i * 90 + (row % 2) * 45} ${row * 44} v44`)}`),
    '#ffffff0f',
    3,
  ) +
  glow(360, 440, 380, '#ff4fb8', 0.5) +
  neonStar(280, '#4ff0e8') +
  neonStar(224, '#ff6fc8') +
  boards(880, '#6a3aa8', '#241450') +
  mirrored(360, loudspeaker(590) + loudspeaker(744)) +
  stroke('M500 890 V700 M470 704 l64 -10', '#f7c95c', 5) +
  drum(540, 750, 34) +
  circle(540, 846, 56, '#f4eeff', outlined('#ff6fb8', 9)) +
  text(540, 858, '星野', 32, '#7a3fe0') +
  ['#4ff0e8', '#ffe9a8', '#ffe9a8', '#ff6fc8']
    .map(
      (tone, i) =>
        ray(90 + i * 180, 130, i * 14 - 21, tone) +
        glow(90 + i * 180, 136, 50, tone, 1) +
        circle(90 + i * 180, 134, 15, '#ffffff'),
    )
    .join('') +
  stroke(`M0 90 H720 M0 118 H720 M0 118${all(18, i => `L${i * 40 + 20} 90 L${i * 40 + 40} 118`)}`, '#8a84b8', 4) +
  strewn('confetti', 40, [0, 150, 720, 700], (x, y, i) =>
    at(x, y, rect(0, 0, 9, 4, ['#4ff0e8', '#ffe27a', '#ff8fd0'][i % 3]), 1, i * 40),
  ) +
  lightPool('#ffc9f0');

/**
 * The origin is at the waterline. The red bands narrow with the tower: at y -60 its half width is
 * about 27, the same as the band's. The roof and gallery come last, over the lantern.
 */
const lighthouse =
  glow(0, -206, 90, '#fff3c4', 0.9) +
  path('M-110 14 Q-70 -30 -20 -20 Q50 -44 110 14Z', '#7a6fb0') +
  path('M-30 -20 L-18 -190 H18 L30 -20Z', '#fffaf5') +
  path('M-27 -60 L-25 -94 H25 L27 -60Z M-22 -128 L-20 -160 H20 L22 -128Z', '#f0584f') +
  rect(-14, -220, 28, 28, '#fff0a8') +
  path('M-26 -186 v-8 h52 v8Z M-22 -218 L0 -240 22 -218Z', '#39407a');

/**
 * The foam is painted over the foot of the tail to hide its flat lower edge.
 */
const fluke =
  path(
    'M-18 0 C-12 -40 -14 -60 -20 -72 C-60 -76 -88 -100 -92 -132 C-60 -116 -22 -130 0 -100 C22 -130 60 -116 92 -132 C88 -100 60 -76 20 -72 C14 -56 18 -30 30 0Z',
    down('#5f7fd0', '#35488f'),
  ) +
  oval(4, 2, 62, 9, '#ffffffcc') +
  all(9, i => circle(i * 20 - 80, -50 + ((i * 31) % 44), 3, '#ffffffcc'));

/**
 * The water runs to 900, ten units under the boards, so no gap opens between them. The rope passes
 * (50, 790) and (670, 790), the middles of the two posts, which are painted over it and then get
 * their own windings.
 */
const pier = () =>
  band(0, 600, '#6fb0f5', '#d0d8ff 55', '#ffe0c9') +
  sun(230, 560, 60, '#fff0c4') +
  cloud(560, 250, 1.3) +
  cloud(110, 360, 1) +
  water(600, 900, ['#9fd8f5', '#3f94d8'], 230, '#fff6d9') +
  at(96, 600, lighthouse, 0.95) +
  at(548, 690, fluke, 0.85, 8) +
  gull(500, 400, 1.2) +
  gull(560, 440, 0.8) +
  gull(210, 320, 0.9) +
  boards(890, '#e8c49c', '#a8744f') +
  stroke('M-20 800 Q20 830 50 790 Q200 880 360 800 Q520 880 670 790 Q700 830 740 800', '#f7e4bc', 7) +
  mirrored(
    360,
    rect(32, 766, 36, 140, down('#c9966a', '#8a5a3f'), 8) + stroke('M32 792 h36 M32 802 h36', '#f7e4bc', 7),
  ) +
  lightPool('#fff6e4');

/** By the ids of the soul mates. */
export const homes: Record<number, () => string> = {
  1: musicRoom,
  2: greenhouse,
  3: pitLane,
  4: lawOffice,
  5: liveHouse,
  6: pier,
};

/**
 * The origin is the middle of the floor, shared with the couple, whose bench legs end at -10 on
 * the upper step. The two inner columns stand 88 apart to leave room for them. The beam hides the
 * column tops and the lower edge of the roof.
 */
const pavilion =
  glow(0, -110, 190, '#ffe0b0', 0.8) +
  [-104, -44, 44, 104].map(x => rect(x - 6, -170, 12, 164, down('#ffffff', '#e0c9f5'))).join('') +
  path('M-124 -176 C-116 -250 -30 -250 0 -284 C30 -250 116 -250 124 -176Z', down('#ffd9ec', '#e87fc0')) +
  stroke('M0 -282 Q-56 -230 -62 -178 M0 -282 Q56 -230 62 -178 M0 -282 V-178', '#ffffff99', 2.5) +
  rect(-130, -180, 260, 14, '#ffffff', 6) +
  heart(0, -292, 12, '#ffe184') +
  all(9, i => at(i * 26 - 104, -168, hungBulb(), 0.7)) +
  rect(-126, -10, 252, 12, '#fff3fa', 4) +
  rect(-146, 2, 292, 12, '#e0c9f5', 4);

/** Two who lean towards each other on a bench, seen from behind. */
const couple =
  path('M-38 -20 Q-40 -66 -16 -68 Q4 -66 4 -20Z M2 -20 Q0 -58 18 -60 Q38 -56 36 -20Z', '#6a3a9a') +
  circle(-14, -82, 15, '#55308a') +
  path('M-2 -72 a14 14 0 0 1 28 -2 q8 24 2 36 q-22 4 -26 -10Z', '#55308a') +
  stroke('M-52 -36 H52 M-52 -24 H52 M-44 -36 V-10 M44 -36 V-10', '#fff3fa', 5) +
  heart(4, -118, 11, '#ff5fa2');

/** Behind the roster: a garden at dusk, whose lower half lies in shade. */
export function roseGarden() {
  const next = random('rose garden');
  const dusk = ['#5f55b0', '#7565c4', '#4f4a9f'];
  // The ground starts at 450, 20 units above the end of the sky, so no seam shows. The pavilion
  // follows it in order to stand on it. Hearts and sparkles alternate below y 560 and are mostly
  // transparent, which keeps this half quiet behind the roster.
  return (
    band(0, 470, '#4a35a8', '#c979d8 60', '#ffc9c9') +
    stars(next, 60, 300) +
    sun(520, 220, 44, '#fff3d6') +
    skyline(next, 450, 130, '#b583dc', '#fff0c9', 44) +
    band(450, 1280, '#8a55c0', '#4a2a8f 25', '#2f1c66') +
    at(360, 452, pavilion + couple) +
    mirrored(360, flowerBed(150, 462, 74, dusk) + flowerBed(30, 430, 104, dusk)) +
    strewn('fireflies', 26, [0, 560, 720, 720], (x, y, i) =>
      i % 2 ? sparkle(x, y, 6, '#ffd9ec80') : heart(x, y, 12, '#ff8fc426'),
    )
  );
}
