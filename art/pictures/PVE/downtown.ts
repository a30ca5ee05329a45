/** The second chapter: downtown at dusk, where everyone fights for the brightest sign. */
import { building, buildings } from '../../buildings';
import { car } from '../../cars';
import { circle, down, edged, icon, oval, place, random, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { shade, veil } from '../../palette';
import { opponent, stranger } from '../../people';
import { skyline, stars, sun } from '../../scenes';
import { all, halo, standing } from '../../shapes';
import {
  beam,
  block,
  type Landscape,
  leafyTree,
  nightGlass,
  shopFront,
  signboard,
  streetLamp,
  walker,
  windows,
} from './props';
import { stops, way } from './route';

const [pink, cyan, gold] = ['#ff6fc0', '#5fe8ff', '#ffd76a'];
/**
 * Drawn once and placed several times, so the trees differ only in position and scale.
 */
const tree = leafyTree('#3f9fb0');

/**
 * Painted from far to near. The sky reaches down to 380 while the plaza starts at 352, so the
 * overlap leaves no gap behind the skylines' feet. Each random part has its own seed, so changing
 * the number of stars leaves the roofs as they are.
 */
const horizon = () =>
  rect(0, 0, 720, 380, down('#3d2596', '#9a45c9 45', '#ff7fae 76', '#ffc08a')) +
  stars(random('dusk'), 36, 220) +
  sun(104, 232, 50, '#ffd08a') +
  skyline(random('far'), 340, 130, '#a853bd', null, 40) +
  skyline(random('near'), 362, 92, '#63359f', '#ffe9a8', 54);

/** Paved, with lines that run to the horizon. */
const plaza = () =>
  rect(0, 352, 720, 928, down('#6a3fb0', '#46299a 35', '#2c1a6e')) +
  stroke(
    all(17, i => `M${360 + (i - 8) * 52} 352 L${360 + (i - 8) * 130} 1280`) +
      all(14, i => `M0 ${360 + i * 26 + i * i * 3.4} H720`),
    '#c9a8ff21',
    2,
  ) +
  halo(70, 800, 190, '#ff8f5a', 0.4) +
  halo(650, 660, 190, cyan, 0.32) +
  halo(70, 520, 170, gold, 0.32) +
  halo(640, 910, 170, pink, 0.4);

/**
 * One path stroked four times, widest and faintest first: the two veils make the glow, and the
 * road of 57 over the line of 64 leaves a bright edge of 3.5 on either side. The stops come last
 * to cover the road where it passes through them.
 */
const avenue = () =>
  stroke(way, veil(pink, 0.14), 96) +
  stroke(way, veil(pink, 0.25), 76) +
  stroke(way, shade(pink, 0.4), 64) +
  stroke(way, '#241556', 57) +
  stops.map(([x, y]) => oval(x, y, 96, 48, veil(cyan, 0.2)) + oval(x, y, 85, 40, '#241556', edged(cyan, 3.5))).join('');

/**
 * The text stands on its baseline, so the halo is raised by a third of the size to sit behind the
 * middle of the signs. Its radius grows with the words: three characters at size 20 give 48.
 */
const neon = (y: number, words: string, tone: string, size = 20) =>
  halo(0, y - size / 3, size * words.length * 0.8, tone, 0.55) +
  text(0, y, words, size, '#fff', { rim: tone, rimWidth: 4 });

/**
 * The origin is the middle of the foot, and up is negative. Rows of windows follow from the
 * height, at 21 for each: a tower of 150 gets floor(134 / 21) = 6. A height under 37 would get
 * none.
 */
const tower = (width: number, height: number, wall: string, tone: string) =>
  block(width, height, wall) +
  windows(width, 12 - height, Math.floor((height - 16) / 21), nightGlass, 10) +
  stroke(`M${-width / 2} ${-height} h${width} l20 -13`, tone, 3);

/**
 * The beams come first so that they shine from behind the screen. The performer comes last, raised
 * by 26 to stand on the platform instead of in front of it.
 */
const showStage = () =>
  standing(-44, -20, 1, beam(-12, gold, 190)) +
  standing(48, -20, 1, beam(14, pink, 190)) +
  block(116, 22, '#c2408f', '#ff9cc8') +
  rect(-46, -112, 112, 80, down('#2a1a5f', '#7a2f9a'), 6) +
  stroke('M-50 -28 V-116 H70 V-32', '#cfc0f5', 6) +
  all(6, i => halo(-40 + i * 20, -116, 12, gold, 0.9) + circle(-40 + i * 20, -116, 3.5, '#fff')) +
  standing(10, 0, 1, neon(-130, '新人赛', '#ff7a3f')) +
  standing(10, -26, 1, walker({ ...opponent(2001), pose: 'cheer' }, 80));

const lostAndFound = () =>
  block(104, 104, '#7a4fc9') +
  shopFront(98, pink) +
  icon('microphone', -40, -100, 48) +
  standing(22, 0, 1, neon(-60, '？', pink, 36));

/**
 * The frame is drawn a second time without a fill, after the rival's bust, so that its bright line
 * runs over the picture's edge.
 */
const duelScreen = () =>
  tower(104, 150, '#4a4fb8', cyan) +
  rect(-60, -136, 120, 84, down('#2a1a6f', '#d8469f'), 8) +
  place(bust(opponent(2003), 116, 80, 290), -58, -134, 116) +
  rect(-60, -136, 120, 84, 'none', 8, edged(cyan, 4)) +
  signboard(-58, 'LIVE', '#ff3f6f', 14);

/**
 * The shark is 66 high from -212, so it ends at -146, just above the roof at -140, with the halo
 * behind it.
 */
const sharkTower = () =>
  tower(92, 140, '#b9823f', gold) +
  halo(8, -176, 62, gold) +
  icon('shark', -26, -212, 66) +
  signboard(-46, '金鲨传媒', '#3d2288', 17);

/**
 * The building is drawn at 260 by 330 and then shrunk to a width of 164, which makes it about 208
 * high; from -202 that brings its foot to about 6, near the origin. The beams come first, to rise
 * behind it.
 */
const guildHall = () =>
  standing(-60, 0, 1, beam(-20, cyan, 260)) +
  standing(60, 0, 1, beam(20, pink, 260)) +
  place(building({ ...buildings[27], width: 260, height: 330 }), -82, -202, 164);

/**
 * Half of the width of 88 is taken off, so the car is centred on its place.
 */
const parked = (id: number) => place(car(id), -44, -38, 88);
const shop = (words: string, wall: string, tone: string) =>
  block(78, 74, wall) + shopFront(72, tone) + neon(-50, words, tone, 18);

/**
 * Each thing has the x and y of its foot, its drawing and at times a scale. The moving layer in
 * life.ts repeats some of these places as plain numbers: the tea shop's sign at 684 - 50 * 0.85 is
 * about 642, where a light flickers. Move a sign, the hall or the screen, and its light, beams or
 * hearts must move too. The last four towers stand below the lower edge at 1280, so just their
 * upper parts show.
 */
export const downtown = (): Landscape => ({
  ground: horizon() + plaza() + avenue(),
  things: [
    [430, 368, guildHall()],
    [270, 392, tower(52, 96, '#7a4fc9', pink)],
    [190, 400, tower(56, 70, '#5a4ab8', cyan)],
    [600, 356, tower(52, 110, '#7a4fc9', cyan), 0.85],
    [60, 548, sharkTower()],
    [126, 584, walker(opponent(2004))],
    [418, 548, streetLamp(cyan)],
    [500, 540, shop('电玩', '#5a4ab8', '#22aef5'), 0.9],
    [590, 500, tree, 0.8],
    [678, 490, tower(56, 80, '#7a4fc9', pink)],
    [648, 696, duelScreen()],
    [610, 748, walker(stranger('fan', false, { pose: 'cheer' }), 66)],
    [690, 758, streetLamp(gold)],
    [170, 684, shop('奶茶', '#a84fb0', pink), 0.85],
    [268, 670, tree, 0.8],
    [34, 640, streetLamp(pink)],
    [62, 822, showStage()],
    [36, 896, walker(stranger('crowd', true, { pose: 'cheer' }), 66)],
    [86, 906, walker(stranger('crowd 2', false, { pose: 'wave' }), 66)],
    [420, 800, streetLamp(gold)],
    [490, 786, parked(3)],
    [646, 930, lostAndFound()],
    [200, 960, shop('夜市', '#6a4fc9', '#ff8f3f')],
    [306, 952, streetLamp(pink)],
    [90, 990, tree],
    [580, 1000, parked(11)],
    [50, 1290, tower(110, 220, '#3d2a8f', pink)],
    [170, 1300, tower(84, 110, '#4a35a0', cyan)],
    [470, 1300, tower(96, 100, '#4a35a0', gold)],
    [630, 1300, tower(130, 190, '#3d2a8f', cyan)],
  ],
});
