/** The guild hall, its banners and its people. */
import {
  across,
  circle,
  clip,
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
  text,
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { gloss } from '../../palette';
import { all, bothSides, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';

export const gold = down('#fff4c2', '#ffcb4d 50', '#e8961c');
/**
 * The height at which wall meets floor. Columns, tiles and carpet are reckoned from it, but the
 * window sills at 380 and the skirting from 384 to 430 are plain numbers and would not follow a
 * change.
 */
const floorAt = 430;

/** Draws the right half, from the middle of the hall, and its mirror image. */
const aroundMiddle = (half: string, middle = 360) => group(`translate(${middle} 0)`, bothSides(half));

function nightWindow(x: number, width: number) {
  // The seed contains x, so the windows at 36 and 544 each have a sequence of their own and need
  // not show the same town.
  const next = random(`hall window ${x}`);
  // The inset narrows the sides and the radius alike while the curve keeps its centre height. With
  // width 140, inset 0 has radius 70 and its top at 112; inset 7 has radius 63 and its top at 119.
  // Both end at 380, so the gold frame is 7 wide except at the sill, where there is none.
  const arch = (inset: number) => {
    const r = width / 2 - inset;
    return `M${x + inset} 380 V${112 + width / 2} a${r} ${r} 0 0 1 ${2 * r} 0 V380Z`;
  };
  // Tops fall between 250 and 320, and with a height of 140 even the highest tower ends at 390,
  // below the sill. The sixth runs to x + 160, past a window 140 wide; the clip cuts it off.
  const tower = (i: number) => {
    const [left, top] = [x + i * 27, 250 + Math.round(next() * 70)];
    // Two columns of four: n = 5 lands in column 1, row 2, at left + 15 and top + 39. Each place
    // takes one number whether lit or not, so the threshold can change without disturbing the
    // towers that follow.
    const lights = times(8, n =>
      next() < 0.6 ? rect(left + 5 + (n % 2) * 10, top + 9 + (n >> 1) * 15, 5, 8, '#ffe9a0', 1) : '',
    );
    return rect(left, top, 25, 140, down('#6a45c4', '#4a2a9c'), 3) + lights.join('');
  };
  // Multiplying by 47 and wrapping at 90 scatters the stars without using `next`: their offsets
  // run 0, 47, 4, 51, 8, 55, 12. The window bars come last, in front of the towers.
  const view =
    rect(x, 100, width, 280, down('#35208f', '#8a55e0 55', '#ff9fcf')) +
    all(7, i => sparkle(x + 18 + i * 18, 150 + ((i * 47) % 90), 3 + (i % 3) * 1.5)) +
    all(6, tower) +
    stroke(`M${x + width / 2} 110 V380 M${x} ${112 + width / 2} h${width}`, '#ffe2a8', 4);
  return path(arch(0), gold) + clip(path(arch(7), '#000'), view);
}

/**
 * Here x is measured from the middle of the hall. Column 126 stands at 486 and, mirrored, ends at
 * 234; column 338 begins at 698, so the picture's edge cuts it. The foot reaches 4 below the floor
 * line.
 */
const column = (x: number) =>
  rect(x, 84, 44, floorAt - 84, across('#cfa9f0', '#fff3fd 35', '#b488e6')) +
  stroke(`M${x + 11} 130 V400 M${x + 22} 130 V400 M${x + 33} 130 V400`, '#a87ddb66', 2) +
  rect(x - 7, 104, 58, 18, gold, 6) +
  rect(x - 7, floorAt - 22, 58, 26, gold, 6);

const bunting = () =>
  stroke('M130 96 Q250 160 370 100', '#fff1c9', 2.5) +
  all(7, i => {
    // The 0.7 and 7.6 keep the flags off both ends of the string: t runs from about 0.09 to 0.88.
    const t = (i + 0.7) / 7.6;
    // This is the string's own curve worked out at t, so the flags hang exactly on it; the two
    // must change together. For i = 3, t is about 0.487 and the flag sits near (246.8, 128.9). The
    // turn below goes from about 21 to -20 degrees, following the slope.
    const [x, y] = [130 + 240 * t, 96 + 124 * t * (1 - t) + 4 * t];
    const tone = [gloss.rose, gloss.gold, gloss.sky, gloss.mint][i % 4];
    return group(`translate(${x} ${y}) rotate(${26 - 52 * t})`, path('M-12 0 H12 L0 28Z', down(tone[0], tone[1])));
  });

/**
 * Covers the right half only. Every line ends five times as far from the middle as it starts, so
 * all of them point to one vanishing point. The cross lines lie 18, 47, 106 and so on below the
 * wall, with gaps that widen by 30 towards the viewer.
 */
const tiles = () =>
  stroke(
    times(7, i => `M${40 + i * 70} ${floorAt} L${200 + i * 350} 1280`).join(' ') +
      times(8, i => `M0 ${floorAt + 18 + i * i * 15 + i * 14} H360`).join(' '),
    '#ffffff24',
    2,
  );

/**
 * The inset counts fourfold at the bottom, to match the perspective. Inset 7 runs from 257 to 463
 * at the wall and from -152 to 872 at the front, so the gold border grows from 7 to 28.
 */
const carpet = (inset: number) =>
  `M${250 + inset} ${floorAt} H${470 - inset} L${900 - 4 * inset} 1280 H${4 * inset - 180}Z`;

/**
 * Painted from the wall forwards. The windows are placed singly, at mirrored positions, because
 * each has its own towers; what is truly symmetrical goes through `aroundMiddle`. The last
 * rectangle darkens the floor from 520 down and so has to cover the carpet and the light.
 */
export const hall = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, floorAt, down('#9a6fe8', '#d9a6f2 60', '#f7c4ea')) +
      rect(0, 384, 720, 46, down('#a674e0', '#8a58d0')) +
      rect(0, 382, 720, 4, '#ffe2a8') +
      rect(226, 84, 268, floorAt - 84, down('#3d2290', '#6b3fc9')) +
      circle(360, 270, 190, radial('#ffe9b0b3', '#ffe9b000')) +
      rect(0, floorAt, 720, 1280 - floorAt, down('#b98cf0', '#7448d0 18', '#40238f')) +
      aroundMiddle(tiles()) +
      path(carpet(0), down('#ffd76a', '#a8703f')) +
      path(carpet(7), down('#ff5f9e', '#b02a78 25', '#551c70')) +
      nightWindow(36, 140) +
      nightWindow(544, 140) +
      aroundMiddle(column(126) + column(338) + bunting() + oval(230, 500, 130, 34, radial('#fff3dc80', '#fff3dc00'))) +
      aroundMiddle(path('M330 84 L150 520 H350 L360 84Z', down('#fff6d94d', '#fff6d900'))) +
      rect(0, 520, 720, 760, down('#4a2a9c00', '#4a2a9c 14', '#38207d')),
  );

/**
 * The sides move in by the whole inset, the lower corners rise by half of it and the point by 1.2
 * times. Inset 9 gives sides at 31 and 209 and a point at 301.2. Shadow, cloth, folds and both
 * seams share this outline.
 */
const cloth = (inset: number) =>
  `M${22 + inset} ${14 + inset} H${218 - inset} V${262 - inset / 2} L120 ${312 - inset * 1.2} L${22 + inset} ${262 - inset / 2}Z`;

/**
 * Hangs 18 below y. The one at the banner's point starts at 311 and ends at 329, just inside the
 * height of 330.
 */
const tassel = (x: number, y: number) => circle(x, y, 6, gold) + path(`M${x} ${y} l7 18 h-14Z`, gold);

/** It hangs from a golden rod. */
const banner = ([light, main, dark]: readonly string[], emblem: string) =>
  drawing(
    240,
    330,
    group('translate(4 8)', path(cloth(0), '#2a1a4f4d')) +
      path(cloth(0), across(dark, `${main} 18`, `${light} 34`, `${main} 52`, `${main} 78`, dark)) +
      path(cloth(0), down('#3a146659', '#3a146600 20', '#3a146600 60', '#3a146659')) +
      path(cloth(9), 'none', outlined('#ffe184', 4)) +
      path(cloth(17), 'none', `${outlined('#ffe184b3', 1.5)} stroke-dasharray="5 5"`) +
      emblem +
      rect(6, 6, 228, 13, gold, 6) +
      aroundMiddle(
        circle(110, 12, 10, gold) + stroke('M110 20 V70', '#ffd76a', 3) + tassel(110, 72) + tassel(98, 264),
        120,
      ) +
      tassel(120, 311),
  );

/**
 * `banner` reads the three colours as light, main and dark, in that order, and shades the cloth
 * with dark at both sides.
 */
export const ownBanner = () =>
  banner(
    ['#ff77ae', '#ee3f8a', '#b81f68'],
    circle(120, 122, 92, radial('#fff3c9b3', '#fff3c900')) + sparkle(120, 278, 10, '#ffe184'),
  );

/** For those who have no guild yet. */
export const welcomeBanner = () =>
  banner(
    ['#5cc4ff', '#2f8fec', '#2a5cc4'],
    icon('handshake', 78, 36, 84) +
      ['招贤', '纳士']
        .map((words, i) => text(120, 174 + i * 66, words, 60, gold, { rim: '#23409c', rimWidth: 9 }))
        .join('') +
      sparkle(120, 274, 10, '#ffe184'),
  );

/**
 * The ribbon ends come first so that the plate hides their inner parts: the right one runs from
 * 360 to 418 and shows only beyond 380.
 */
export const namePlate = () =>
  drawing(
    420,
    84,
    aroundMiddle(path('M150 24 H208 L190 51 L208 78 H150Z', down('#6a3fe0', '#40209c'), outlined('#ffd76a', 2)), 210) +
      rect(40, 6, 340, 64, gold, 18) +
      rect(45, 11, 330, 54, down('#9a72ff', '#5a2fd0'), 14) +
      rect(54, 15, 312, 18, '#ffffff2e', 9) +
      aroundMiddle(sparkle(170, 38, 13, '#fff4c2'), 210),
  );

const regulars: Look[] = [
  {
    man: true,
    hair: 'wolf',
    hairColor: '#5d6480',
    eye: '#3fa08a',
    outfit: 'street',
    main: '#ffb35c',
    accent: '#ffffff',
    mood: 'smile',
    pose: 'pocket',
    extra: 'headphones',
  },
  {
    hair: 'wavy',
    hairColor: '#ffcf7a',
    eye: '#2fa0d8',
    outfit: 'smart',
    main: '#4fc3b0',
    accent: '#ffe08a',
    mood: 'smile',
    pose: 'hip',
    extra: 'earrings',
  },
  {
    hair: 'twin',
    hairColor: '#ff9cc4',
    eye: '#d8437f',
    outfit: 'party',
    main: '#8fc8ff',
    accent: '#ffe08a',
    mood: 'laugh',
    pose: 'wave',
    extra: 'ribbon',
  },
];

/**
 * Counts from 1, so regular(1) is the one with headphones. Outside 1 to 3 the look would be
 * undefined.
 */
export const regular = (n: number) => figureSkeleton(regulars[n - 1], 330);

/** A wall of the hall, behind whatever a pop-up is about. */
export const showcase = () => {
  // Each sparkle takes its x, y and size from this one sequence, so another draw in between would
  // move all the later ones.
  const next = random('showcase');
  const wall =
    rect(0, 0, 640, 280, down('#35208a', '#5a34b8')) +
    all(16, i => rect(i * 40, 0, 20, 280, '#ffffff0a')) +
    oval(160, 170, 190, 150, radial('#ff8fd066', '#ff8fd000')) +
    oval(520, 60, 200, 140, radial('#6fc4ff33', '#6fc4ff00')) +
    all(16, () => sparkle(next() * 640, next() * 250, 2 + next() * 4, '#ffffff66')) +
    rect(0, 262, 640, 18, gold);
  // The clip rounds the corners of the whole wall, the gold strip at its foot included.
  return drawing(640, 280, clip(rect(0, 0, 640, 280, '#000', 20), wall));
};
