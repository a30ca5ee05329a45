/** The company's tower, cut open, and the offices on its floors. */
import {
  across,
  circle,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { board, books, cityWindow, laptop, mug, officeChair, pendant, plant, roomShell } from '../../furniture';
import { deep, type Gloss, gloss, shade } from '../../palette';
import { cloud, sky, skyline, stars, sun } from '../../scenes';
import { all, gilt, sparkle, standing } from '../../shapes';

/**
 * The floor tops below lie 292 px apart, which is this height plus a gap of 12 px for the slab
 * between two floors. A new height means new floorTops as well.
 */
export const floorSize = { width: 672, height: 280 };
/** Where each floor begins, from the top. */
export const floorTops = [292, 584, 876];
export const planSize = { width: 250, height: 268 };
/** The middles of the desks, and the height of their top. */
export const desks = { seats: [200, 78, 322], top: 196, width: 404 };

/** By department. */
const tones: Gloss[] = ['grey', 'rose', 'sky', 'grape'];
const steel = across('#5a3fc0', '#b9a2ff 30', '#7a5be0 60', '#3d2496');

/**
 * The slab is 14 px thick, with its rivets along the middle at y + 7. They run from x 28 to 691,
 * inside the slab's 6 to 714.
 */
const slab = (y: number) =>
  rect(6, y, 708, 14, down('#f4ecff', '#a98bf5', '#5a3fc0'), 5) +
  all(18, i => circle(28 + i * 39, y + 7, 2.5, '#fff3b0'));

/**
 * Built once, in the coordinates of the whole tower picture. Everything here stands on y 280 or
 * above it, where the walls begin. The posts of the railing are made inside the path string: eight
 * on each side, 26 px apart, from 14 to 196 and from 524 to 706, which are also the ends of the
 * two rails.
 */
const roof =
  stroke('M250 280 V250 M470 280 V250 M250 278 L290 252 M470 278 L430 252', '#8d74e0', 5) +
  rect(204, 190, 312, 72, down('#2a1858', '#1a0f38'), 20, outlined('#ffcf4d', 4)) +
  all(13, i => circle(228 + i * 22, 198, 2.5, '#fff3b0') + circle(228 + i * 22, 254, 2.5, '#ff9cc8')) +
  stroke('M64 280 L78 206 92 280 M69 256 H87 M73 232 H83', '#c9b6ff', 3) +
  circle(78, 202, 18, radial('#ff5fa2b3', '#ff5fa200')) +
  circle(78, 202, 5, '#ffd0e6') +
  plant(140, 280, 0.6) +
  plant(548, 280, 0.55, '#ffd0e6') +
  stroke(
    `M14 262 H196 M524 262 H706${all(8, i => `M${14 + i * 26} 262 v18 M${524 + i * 26} 262 v18`)}`,
    '#e4d7ff99',
    2,
  );

/**
 * Paints the shell without the rooms. The slabs come last to cover the joints: the one for the top
 * at 584 spans 571 to 585, overlapping by 1 px both the floor that ends at 572 and the one that
 * begins at 584. The extra 1168 closes the lowest floor, which ends at 1156. Stars and skyline
 * take their numbers from the same next(), so their order matters to both.
 */
export function tower() {
  const next = random('tower');
  return drawing(
    720,
    1280,
    sky('#2b1a72', '#7a4fe0 12', '#ff9ecb 23', '#6a45c8 45', '#2a1a5f') +
      stars(next, 50, 190) +
      sun(470, 140, 24) +
      cloud(610, 150, 0.7, '#ffd6ec') +
      skyline(next, 330, 130, '#8a62d8', '#ffe9a8', 56) +
      rect(10, 280, 700, 1000, steel) +
      rect(10, 1156, 700, 124, down('#3a2188', '#1f1142')) +
      roof +
      [...floorTops, 1168].map(top => slab(top - 13)).join(''),
    { scale: 1.5 },
  );
}

/**
 * Three tracks of four clips, each track 5 px further right and 9 px lower than the one before.
 * The last clip ends at 141, 76, within the board of 150 by 84 that it is drawn on.
 */
const clips = all(3, row =>
  all(4, i => rect(8 + i * 33 + row * 5, 52 + row * 9, 24, 6, ['#ff7fb5', '#5fc8ff', '#ffcf4d'][row], 2)),
);
/**
 * Two rows of four notes. Three colours over four columns keep a note from having the colour of
 * the one above it.
 */
const notes = all(8, i =>
  rect(10 + (i % 4) * 22, 10 + Math.floor(i / 4) * 24, 17, 17, ['#ffe184', '#ff9cc8', '#8fe0ff'][i % 3], 2),
);
/**
 * The legs spread from y 236 to 258, and the soft glow is painted before the ring so that the ring
 * stays crisp.
 */
const ringLight = (x: number) =>
  stroke(`M${x} 130 V236 l-20 22 M${x} 236 l20 22`, '#4a3a7a', 4) +
  circle(x, 102, 56, radial('#ffffff99', '#ffffff00')) +
  circle(x, 102, 27, 'none', outlined('#fffbe6', 10));

/** What each department has on its wall and in its corner. */
const fittings = [
  '',
  board(
    242,
    26,
    150,
    84,
    '#2a1858',
    '#fff',
    rect(8, 7, 134, 39, across('#ff9ecb', '#9b7bff'), 3) + path('M68 16 l18 10 -18 10z', '#fff') + clips,
  ) +
    icon('clapper-board', 24, 70, 44) +
    ringLight(460) +
    icon('movie-camera', 580, 130, 72),
  board(
    242,
    26,
    150,
    84,
    '#f4fbff',
    '#5fb8f0',
    all(12, i => icon(i % 2 ? 'star' : 'red-heart', 10 + (i % 4) * 35, 6 + Math.floor(i / 4) * 26, 20)),
  ) +
    icon('megaphone', 24, 70, 44) +
    rect(436, 190, 60, 60, down('#ffffff', '#bfe0ff'), 5) +
    icon('trophy', 434, 130, 64),
  board(
    242,
    26,
    150,
    84,
    '#ffffff',
    '#b9a2ff',
    notes + stroke('M12 74 L44 64 70 70 104 52 138 20 m-12 2 l12 -2 -1 12', '#ff5fa2', 3),
  ) +
    icon('light-bulb', 24, 70, 44) +
    stroke('M446 256 L466 130 486 256', '#b9794a', 5) +
    icon('bar-chart', 430, 130, 72),
];

/**
 * The number picks the colours from tones and the furniture from fittings, so both lists must keep
 * the same order. A number outside tones fails when the gloss is unpacked. The chairs take their x
 * from desks.seats, as the laptops of the counter do, which keeps every laptop in line with its
 * chair.
 */
export function office(type: number) {
  const { width, height } = floorSize;
  const [light, main] = gloss[tones[type]];
  return drawing(
    width,
    height,
    roomShell(width, height, 222, shade(light, 0.25), '#e0b48a') +
      cityWindow(424, 26, 226, 160, 3, `office ${type}`) +
      fittings[type] +
      pendant(140, 52, main) +
      desks.seats.map(x => officeChair(x, 246, 1, main)).join('') +
      plant(640, 262, 0.95),
    { scale: 1.5 },
  );
}

/** The long desk before the staff; its dark front bears the department's bonuses. */
export function counter(type: number) {
  // Laptops, mug and books stand at y 58 and are painted first; the desk top from 55 to 65 then
  // covers their feet. The top starts at x -6, so its rounded left end is cut off and the desk
  // seems to run on, while the right end closes at 404, the width of the picture. The front stops
  // at 398, 6 px short of it.
  const [light, main, dark] = gloss[tones[type]];
  return drawing(
    desks.width,
    140,
    desks.seats.map(x => laptop(x, 58, main, 0.8)).join('') +
      mug(138, 58, '#ffcf4d') +
      books(260, 58, 2, 0.7) +
      rect(0, 62, 398, 78, down(deep(dark, 0.75), '#1f1142')) +
      rect(0, 66, 398, 3, across(light, main, light)) +
      rect(-6, 55, 410, 10, down('#ffffff', '#e4d3fb'), 5),
  );
}

/** A board of glass with the plan for the next level, under a head in the department's colour. */
export function plan(type: number) {
  // Measures are taken from planSize, so the head, the sheen and the sparkles follow its width.
  // The head is a path because just its upper corners are round; its lower edge at y 34 is
  // straight. The sheen is a faint triangle that hangs from that edge along the right side.
  const { width, height } = planSize;
  const [light, main, dark] = gloss[tones[type]];
  return drawing(
    width,
    height,
    rect(2, 5, width - 4, height - 6, '#1f114266', 20) +
      rect(2, 2, width - 4, height - 6, down('#43298ceb', '#241252f2 60', '#1a0d40f7'), 20, outlined(light, 3)) +
      path(`M4 34 V20 a16 16 0 0 1 16 -16 H${width - 20} a16 16 0 0 1 16 16 V34Z`, across(dark, main, dark)) +
      path(`M20 8 H${width - 20}`, 'none', 'stroke="#ffffff66" stroke-width="3" stroke-linecap="round"') +
      path(`M${width - 60} 34 L${width - 8} 34 V${height - 60}Z`, '#ffffff0f') +
      [30, width - 30].map(x => sparkle(x, 20, 7, '#fff3b0')).join(''),
  );
}

/**
 * The dark field leans like the right edge of the sign: 13 px over 34 against 18 px over 48. Keep
 * both slopes together when changing one.
 */
export const nameSign = (type: number) => {
  const [light, main, dark] = gloss[tones[type]];
  return drawing(
    222,
    54,
    path('M0 2 H218 L200 50 H0Z', down(main, dark), outlined('#ffffff', 3)) +
      path('M2 5 H213 L207 22 H2Z', `${light}66`) +
      path('M128 9 H208 L195 43 H116Z', '#1f1142d9'),
  );
};

/**
 * Half a wreath around the origin. A leaf lies 76 px below it and is turned clockwise by 24 to 119
 * degrees, so the row climbs from the foot up the left side.
 */
const laurel = all(6, i =>
  standing(0, 0, 1, `<g transform="rotate(${24 + i * 19})">${oval(0, 76, 17, 7, gilt, outlined('#b06a08', 1.5))}</g>`),
);

/**
 * The wreath is moved to the middle of the badge and drawn twice, the second time mirrored by
 * scale(-1 1) for the right side. Its leaves begin about 69 px from the middle, clear of the disc
 * with its radius of 60.
 */
export const topBadge = () =>
  drawing(
    220,
    200,
    circle(110, 98, 98, radial('#fff3b0cc', '#fff3b000')) +
      `<g transform="translate(110 94)">${laurel}<g transform="scale(-1 1)">${laurel}</g></g>` +
      circle(110, 94, 60, down('#7646ff', '#35188f'), outlined('#ffcf4d', 5)) +
      icon('crown', 80, 40, 60) +
      text(110, 128, '已满级', 28, gilt, { rim: '#35188f' }) +
      sparkle(172, 34, 13) +
      sparkle(44, 44, 8),
  );

/** Light that fills a floor for a moment when it has gained a level. */
export function levelShine() {
  // Takes its size from floorSize so that it matches a floor exactly. A sparkle uses three numbers
  // in turn, for x, y and size; one near the border is cut off there.
  const next = random('shine');
  const { width, height } = floorSize;
  return drawing(
    width,
    height,
    rect(0, 0, width, height, radial('#8a6420', '#5a2f24 60', '#3a1440')) +
      all(30, () => sparkle(next() * width, next() * height, 6 + next() * 16)),
    { scale: 1 },
  );
}

/**
 * Four characters of 58 px take 232 of the 260 px, which leaves room for the rim.
 */
export const levelWords = () => drawing(260, 90, text(130, 66, '部门升级', 58, gilt, { rim: '#8a3d00' }));

/** A pavilion on the roof. */
export const roofSchool = () =>
  drawing(
    130,
    130,
    circle(65, 66, 64, radial('#fff3b099', '#fff3b000')) +
      rect(18, 56, 94, 68, down('#fffaff', '#dcc8f7'), 4) +
      all(3, i => path(`M${27 + i * 28} 96 V74 a10 10 0 0 1 20 0 V96Z`, down('#fff3b0', '#ffab1f'))) +
      path('M6 60 L65 24 124 60Z', down('#ff9cc8', '#d42f78'), outlined('#ffffff', 3)) +
      icon('graduation-cap', 39, 0, 52) +
      rect(8, 96, 114, 33, down('#7646ff', '#4f24c9'), 16, outlined('#ffffff', 2.5)) +
      text(65, 121, '培训', 23, '#fff', { rim: '#35188f' }),
  );
