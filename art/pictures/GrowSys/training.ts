/** The coach's studio, and the night sky of the talents. */
import {
  across,
  circle,
  down,
  drawing,
  group,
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
import { laurel } from '../../honours';
import { gloss } from '../../palette';
import { cloud, skyline, stars } from '../../scenes';
import { all, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { star } from './renown';

/** The board on which the grade is pinned. */
const scoreboard = () =>
  rect(30, 116, 352, 330, '#2a1a4f33', 18) +
  rect(26, 106, 352, 330, '#fffaff', 18, outlined('#b993f2', 8)) +
  stroke('M52 300 L96 262 132 284 268 196 300 216 352 146 M330 148 L352 146 354 168', '#ffd0e4', 8) +
  group('translate(202 222) scale(2.1)', laurel()) +
  circle(202, 220, 74, brass, outlined('#e09a20', 3)) +
  circle(202, 220, 62, down('#ff9f3d', '#ffcf5a')) +
  text(88, 146, '综合评分', 22, '#7b5cb8') +
  stroke('M54 375 H350', '#dcc8f7', 2);

/**
 * The scene fills only the upper part; the plain ground comes last and covers whatever would reach
 * below 470. The board with its shadow ends at 446, and the windows begin at 404, to the right of
 * it.
 */
export const studio = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 480, down('#a88ff0', '#ffd0e8')) +
      all(3, i => rect(404 + i * 104, 112, 96, 330, down('#e6f4ff', '#d9c6ff'), 10, outlined('#ffffff', 4))) +
      stroke('M420 220 L480 130 M424 270 L490 170 M630 230 L696 136', '#ffffffb3', 8) +
      rect(390, 350, 330, 12, down('#ffd9a0', '#e09a4a'), 6) +
      circle(540, 280, 200, radial('#fff3dc80', '#fff3dc00')) +
      scoreboard() +
      rect(0, 470, 720, 810, down('#7a4fd6', '#40258f')),
  );

const sportswear: Look = {
  hair: 'pony',
  hairColor: '#5a3040',
  eye: '#c9862b',
  outfit: 'street',
  main: '#2fcf9a',
  accent: '#ffffff',
  mood: 'laugh',
  extra: 'headphones',
};

/**
 * The pink sector starts at the top and ends at (82, 82), which is 34 from the middle, as its arc
 * demands. The longer hand points along that same edge, so the sector looks like the time already
 * run. Move both together.
 */
const stopwatch = () =>
  rect(42, 2, 20, 22, gloss.rose[1], 5) +
  circle(52, 66, 46, brass, outlined('#c9862b')) +
  circle(52, 66, 36, '#fffaff') +
  path('M52 66 V32 A34 34 0 0 1 82 82Z', '#ffc2dd') +
  stroke('M52 66 L78 80 M52 66 V40', '#4a2c6d', 4);

/**
 * The watch is turned by half a circle about the middle of its 104 by 116 sheet, so `holdingUp`
 * receives it upside down, though still within its sheet.
 */
export const coach = () => holdingUp(sportswear, drawing(104, 116, group('rotate(180 52 58)', stopwatch())), 158);

export const row = () =>
  drawing(648, 112, rect(2, 2, 644, 108, across('#5a36b8', '#35207a'), 20, outlined('#8a68dd', 2)));

/** The branches of a tree of light, on which the talents hang. */
function starTree() {
  // The tree has a generator of its own, so changes to its leaves do not disturb the stars and
  // houses of `sky`.
  const next = random('starTree');
  const bough = (i: number) => {
    // Boughs come in pairs: the lowest bit of i picks the side, the rest the level. 0 and 1 belong
    // to y = 190, 8 and 9 to y = 790.
    const [side, y] = [i % 2 ? 1 : -1, 190 + (i >> 1) * 150];
    // The tip of the bough, 40 above its level. Each level down is 14 shorter: the top pair ends
    // at x = 60 and 660, the fifth at 116 and 604.
    const [x, reach] = [360 + side * (300 - (i >> 1) * 14), y - 40];
    // Leaves are strewn from the tip back towards the trunk, up to 250 along, between 40 above the
    // tip and 70 below it.
    const leaves = times(6, () =>
      sparkle(x - side * next() * 250, reach + next() * 110 - 40, 4 + next() * 8, '#ffe9a8a6'),
    );
    return stroke(`M360 ${y + 220} Q${360 + side * 10} ${y + 30} ${x} ${reach}`, '#b79bff30', 9) + leaves.join('');
  };
  return path('M356 130 Q350 900 300 1190 H420 Q370 900 364 130Z', '#b79bff30') + all(10, bough);
}

export function sky() {
  // The stars draw from this generator first and the skyline after them, so their order and the
  // number of stars shape the town too.
  const next = random('talents');
  // The ground begins at 1180, a little above the skyline's base line of 1190, and is painted
  // after it, so the houses show no lower edge.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1c1150', '#3d2290 55', '#8a4fc9 88', '#e58ae0')) +
      oval(140, 420, 300, 260, radial('#3fc1ff40', '#3fc1ff00')) +
      oval(600, 760, 300, 280, radial('#ff5fa240', '#ff5fa200')) +
      stars(next, 150, 1100) +
      starTree() +
      cloud(90, 1060, 1.1, '#9a68dd') +
      cloud(640, 1030, 0.9, '#9a68dd') +
      skyline(next, 1190, 110, '#4a2a9c', '#ffe9a0', 56) +
      rect(0, 1180, 720, 100, down('#3d2288', '#2a1866')) +
      rect(0, 1180, 720, 4, '#ffd76a'),
  );
}

/**
 * Eight spikes, one every 45 degrees around (75.5, 66). Their bases lie at y = 20 and the disc
 * reaches up to 12, so the disc must be painted after them to hide the bases.
 */
export const setting = () =>
  drawing(
    151,
    140,
    circle(75.5, 66, 70, radial('#ffe9a8 60', '#ffe9a800')) +
      all(8, i => group(`rotate(${i * 45} 75.5 66)`, path('M75.5 1 L88 20 H63Z', brass))) +
      circle(75.5, 66, 54, brass, outlined('#c9862b', 2)),
  );

export const plate = () =>
  drawing(
    151,
    70,
    rect(2, 31, 147, 37, down('#5a36b8', '#35207a'), 18, outlined('#ffd76a', 2)) +
      rect(42, 1, 67, 30, '#21124f', 15, outlined('#ffd76a', 2)),
  );

/**
 * The star is drawn around 0, 0, so the group has to bring it to the middle of the disc.
 */
export const point = () =>
  drawing(
    60,
    60,
    circle(30, 30, 27, down(gloss.sky[0], gloss.grape[1]), outlined('#ffffff', 2)) +
      group('translate(30 31)', star(20, brass)),
  );
