/** The first chapter: a spring morning in the old town, from the company's first door up to the platform's tower. */
import { circle, down, oval, path, random, rect, stroke } from '../../drawing';
import { opponent, stranger, streamer } from '../../people';
import { cloud, skyline, sun } from '../../scenes';
import { all, sparkle, standing } from '../../shapes';
import {
  block,
  bunting,
  cottage,
  dayGlass,
  groundShadow,
  type Landscape,
  leafyTree,
  shopFront,
  signboard,
  strewn,
  walker,
  windows,
} from './props';
import { stepsOfWay, stops, way } from './route';

/**
 * Both trees are drawn once and reused; the list below varies them by place and scale.
 */
const blossom = leafyTree('#ff9cc8');
const green = leafyTree('#3fb886');
/**
 * Shared by the bunting, the flowers and the goods on the stall. The flowers count through all
 * four by i % 4, the stall just the first three, so a shorter list would need those numbers
 * changed.
 */
const flagTones = ['#ff6fa8', '#ffd76a', '#6cc4f5', '#ffffff'];

/**
 * Back to front: sky, sun, clouds, far roofs, hills. The hills reach down to 400, below the
 * meadow's upper edge, so no sky shows between them.
 */
const horizon = () =>
  rect(0, 0, 720, 380, down('#6f9df5', '#a9cdff 42', '#ffdfe9 78', '#fff0d6')) +
  sun(120, 236, 38) +
  cloud(250, 214, 0.55) +
  cloud(640, 208, 0.7) +
  skyline(random('far town'), 330, 104, '#b9b4f2', null, 44) +
  path('M0 322 Q110 270 240 312 T500 306 T720 290 V400 H0Z', down('#93d9b8', '#74cba4'));

/**
 * The two wide bands, one pale and one dark, give the flat green its gentle slopes. Grass and
 * flowers are strewn after them, or the bands would tint them.
 */
const meadow = () =>
  path('M0 356 Q170 316 360 344 T720 330 V1280 H0Z', down('#7fd39a', '#58bd8a 45', '#37a080')) +
  path('M0 560 Q200 610 400 540 T720 520 V570 Q520 560 380 600 T0 620Z', '#ffffff17') +
  path('M0 830 Q160 890 380 800 T720 770 V830 Q520 820 380 870 T0 900Z', '#1a6a6a17') +
  strewn('grass', 130, 370, 1280, () => stroke('M-4 0 l-2 -6 M0 0 v-8 M4 0 l2 -6', '#2c8f7066', 1.6)) +
  strewn('flowers', 110, 380, 1280, i => circle(0, 0, 3.2, flagTones[i % 4]) + circle(0, 0, 1.2, '#ffb02e'));

/**
 * Begins at x = -30 and ends at 750, outside the map of 720, so the river's ends aren't seen.
 */
const course = 'M-30 930 C110 930 150 1010 300 1030 S560 1010 750 1090';
/**
 * One course stroked from wide to narrow, so each layer leaves a rim of the one before: 86 under
 * 72 leaves 7 of sand on either bank. The dashes make broken glints, and their pattern repeats
 * after 18 + 46 + 6 + 30 = 100.
 */
const river = () =>
  stroke(course, '#2f9678', 96) +
  stroke(course, '#f5e6c4', 86) +
  stroke(course, '#4fb2ee', 72) +
  stroke(course, '#7fd3fa', 44) +
  stroke(course, '#ffffffa6', 3, 'stroke-dasharray="18 46 6 30"');

/**
 * The shadow is the same path moved down by 6, then comes the darker edge of 64 and the surface of
 * 54. The paving stones look scattered but follow from their index: the third moves by 26 % 22 = 4
 * and 14 % 28 = 14, so it lies at x - 12, y - 3. The remainders keep a stone within about 17 of
 * the path's middle. The stops cover the stones beneath them.
 */
const lane = () =>
  standing(0, 6, 1, stroke(way, '#2a7f6a59', 66)) +
  stroke(way, '#e0b98a', 64) +
  stroke(way, '#fdebc8', 54) +
  stepsOfWay(19)
    .map(([x, y], i) => rect(x - 16 + ((i * 13) % 22), y - 17 + ((i * 7) % 28), 11, 6, '#e8c99c', 3))
    .join('') +
  stops.map(([x, y]) => oval(x, y + 4, 88, 44, '#e0b98a') + oval(x, y, 83, 39, '#fdebc8')).join('');

/**
 * Each of the eight planks lies 13 higher and 3.7 further right than the one before, which follows
 * the slant of the deck. The railings come last and stand over the planks' ends.
 */
const bridge = () =>
  path('M-52 58 L-22 -50 H74 L48 58Z', down('#d99a68', '#b9764c')) +
  stroke(
    all(8, i => `M${-50 + i * 3.7} ${48 - i * 13} h97`),
    '#8a523880',
    2,
  ) +
  [-52, 48].map(x => stroke(`M${x} 60 v-20 q8 -70 28 -108 v20 M${x + 10} 16 v-22`, '#e2556f', 7)).join('');

const studio = () =>
  cottage(104, 84, '#f3e2ff', '#8a5cf0') + shopFront(96, '#ff5fa2') + signboard(-73, '星光直播', '#7646ff', 17);

/**
 * Stacked from the ground up, with each part covering the back of the one below. The falling drops
 * in life.ts are placed 48 above this foot, so the two must move together.
 */
const fountain = () =>
  oval(0, 0, 62, 27, '#cdb9f0') +
  oval(0, -7, 60, 25, '#fff') +
  oval(0, -7, 50, 19, down('#4fb2ee', '#9fe4ff')) +
  rect(-6, -42, 12, 36, '#efe6ff', 4) +
  oval(0, -42, 24, 8, '#fff') +
  stroke('M0 -46 q-22 -46 -38 30 M0 -46 q22 -46 38 30 M0 -46 v-30', '#e6f9ffd9', 3.5) +
  sparkle(16, -76, 7);

/**
 * Windows, bunting, door and sign are laid over the cottage's wall, so it has to come first.
 */
const flats = () =>
  cottage(100, 128, '#ffc59e', '#e2556f') +
  windows(100, -116, 3, dayGlass) +
  standing(-50, -72, 1, bunting(100, flagTones)) +
  rect(-13, -30, 26, 30, '#9a4f5c', 5) +
  standing(28, 0, 1, signboard(-36, '租', '#e2556f', 15));

const netCafe = () =>
  block(96, 96, '#6f8fe8') +
  windows(96, -66, 1, dayGlass) +
  shopFront(92, '#22aef5') +
  signboard(-104, '网吧', '#25c48d', 19);

/**
 * The left wing is drawn before the main block and 4 higher, so it seems to stand behind; the
 * right wing comes after and 4 lower, so it stands in front.
 */
const platformTower = () =>
  standing(-70, -4, 1, block(56, 96, '#a9b8f8') + windows(56, -88, 3, dayGlass)) +
  block(92, 168, '#8f7bf0') +
  windows(92, -126, 5, dayGlass) +
  signboard(-161, '直播平台', '#ff5fa2', 16) +
  standing(74, 4, 1, block(52, 116, '#a9b8f8') + windows(52, -108, 4, dayGlass));

/**
 * The window, 34 wide about -14, ends at 3 and the door starts at 8, so the two fit side by side
 * on a wall of 66.
 */
const home = (wall: string, roof: string) =>
  cottage(66, 48, wall, roof) + standing(-14, 0, 1, windows(34, -34, 1, dayGlass)) + rect(8, -28, 16, 28, '#9a5f5c', 4);

/**
 * The counter is drawn over the posts and the goods over its upper edge. The awning comes last to
 * hide the tops of the posts.
 */
const stall = () =>
  groundShadow(60) +
  stroke('M-28 0 V-52 M28 0 V-52', '#a8704c', 4) +
  rect(-32, -22, 64, 22, '#d99a68', 3) +
  all(5, i => circle(-22 + i * 11, -25, 6, flagTones[i % 3])) +
  path('M-38 -48 L-28 -66 H28 L38 -48Z', down('#ffd76a', '#ff9f3d'));

/**
 * The bridge comes after the river and the lane, since it carries the one over the other. Things
 * have the x and y of their foot and at times a scale, which gives the depth: homes near the
 * horizon have 0.75 and 0.7, those at the lower edge 1.3. A foot at 1290 lies below the map's
 * edge, so the nearest trees are cut off there on purpose of their place.
 */
export const oldTown = (): Landscape => ({
  ground: horizon() + meadow() + river() + lane() + standing(432, 1030, 1, bridge()),
  things: [
    [430, 358, platformTower()],
    [60, 378, home('#fff1d6', '#5f8bea'), 0.75],
    [190, 384, home('#ffe0ea', '#e2556f'), 0.7],
    [130, 396, blossom, 0.7],
    [262, 380, green, 0.7],
    [610, 350, blossom, 0.7],
    [680, 336, green, 0.6],
    [62, 540, netCafe()],
    [24, 610, green],
    [128, 570, walker(opponent(1004))],
    [420, 540, green, 0.85],
    [500, 520, home('#e0f4ff', '#ff8f5a'), 0.9],
    [590, 492, blossom, 0.9],
    [676, 470, home('#fff1d6', '#8a5cf0'), 0.8],
    [644, 680, flats()],
    [604, 722, walker(opponent(1003))],
    [700, 744, green],
    [100, 680, blossom],
    [180, 676, stall(), 0.85],
    [268, 668, blossom, 0.8],
    [66, 806, fountain()],
    [108, 866, walker(opponent(1002))],
    [34, 878, walker(stranger('dancer', false, { pose: 'cheer' }), 66)],
    [430, 796, blossom, 0.85],
    [500, 790, green, 0.7],
    [646, 896, studio()],
    [606, 958, walker({ ...streamer(2005), pose: 'wave' }, 80)],
    [694, 980, blossom],
    [236, 944, blossom],
    [310, 950, green, 0.8],
    [40, 1120, green, 1.3],
    [130, 1230, home('#ffe0ea', '#8a5cf0'), 1.3],
    [30, 1290, blossom, 1.6],
    [470, 1240, blossom, 1.3],
    [590, 1262, home('#fff1d6', '#e2556f'), 1.3],
    [700, 1290, green, 1.5],
  ],
});
