/** The twelve signs, the wheel on which they ride, and the pavilion where it turns. */
import { Lottery } from '../../../tables/treasures';
import {
  across,
  circle,
  crop,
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
  slant,
  stroke,
  text,
} from '../../drawing';
import { person } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { polar } from '../../films';
import { deep, shade } from '../../palette';
import { cloud, stars } from '../../scenes';
import { all, twinkle } from '../../shapes';
import { coins } from '../../wares';

/**
 * Shared by the rims of the medallions and of the wheel, so a change recolours both.
 */
const polishedBrass = slant('#fff6c8', '#ffc94d', '#c97d12', '#ffe08a');

/**
 * The order must follow the rows of the `Lottery` table, because `medallion` reads the icon here
 * and the name there with the same `id - 1`. A sign moved in one of them alone would carry
 * another's name.
 */
const animals = [
  'mouse-face',
  'cow-face',
  'tiger-face',
  'rabbit-face',
  'dragon-face',
  'snake',
  'horse-face',
  'ewe',
  'monkey-face',
  'chicken',
  'dog-face',
  'pig-face',
];
/**
 * Fewer tones than signs, so they are dealt in turn: ids 1, 5 and 9 share the first.
 */
const tones = ['#8a5cff', '#f0487a', '#2492ee', '#1fae82'];

/**
 * Ids count from 1; an id of 0 would look up index -1 and find neither tone nor animal. Layers go
 * from back to front: glow or shadow, brass rim, face, sheen, icon, name. The glow's radius of 55
 * fills the 110 canvas and shows 5 beyond the rim, while the shadow of an unlit sign sits 3 lower
 * than the rim.
 */
export function medallion(id: number, isLit: boolean) {
  const tone = tones[(id - 1) % tones.length];
  const face = isLit ? down('#ffffff', '#ffdf7a') : down(shade(tone, 0.45), tone, deep(tone, 0.35));
  return drawing(
    110,
    110,
    (isLit ? circle(55, 55, 55, radial('#fff3b0 88', '#fff3b000')) : circle(55, 58, 50, '#0d062c88')) +
      circle(55, 55, 50, polishedBrass) +
      circle(55, 55, 44, face, outlined(isLit ? '#ff9f1f' : deep(tone, 0.6), 2)) +
      path('M17 46 A39 39 0 0 1 93 46 Q55 30 17 46Z', '#ffffff38') +
      icon(animals[id - 1], 23, 13, 64) +
      text(55, 98, Lottery[id - 1].name, 23, '#ffffff', { rim: deep(tone, 0.6) }),
  );
}

/**
 * Spreads `n` drawings evenly over a full turn, 30 degrees apart for 12. The rotation is about 0
 * 0, so `draw` must place its shape relative to that point and the caller moves the finished ring
 * onto its canvas.
 */
const around = (n: number, draw: (i: number) => string) => all(n, i => group(`rotate(${(360 * i) / n})`, draw(i)));

/** The curl of a lucky cloud. */
const curl = (tone: string) => stroke('M-34 0 H20 q14 0 14 -13 q0 -13 -13 -13 q-11 0 -11 10 q0 7 7 7', tone, 4);

/**
 * The wheel is built around 0 0 for the sake of `around` and moved once, at the end, to the centre
 * of the 660 canvas. The outer radius of 328 leaves a margin of 2.
 */
export function dial() {
  // One slice runs from -105 to -75 degrees, so slice 0 is centred on the top of the wheel. Its
  // divider is turned by 15 degrees and lies on the right-hand edge alone; the neighbour supplies
  // the other one. The two colours alternate without a clash because 12 is even.
  const sector = (i: number) =>
    path(
      `M0 0 L${polar((-7 * Math.PI) / 12, 306)} A306 306 0 0 1 ${polar((-5 * Math.PI) / 12, 306)}Z`,
      i % 2 ? '#e0457f' : '#6a35c9',
    ) +
    group('rotate(15)', stroke('M0 -184 V-306', '#ffd76a', 5) + circle(0, -317, 6, '#fffbe6', outlined('#ffab1f', 2)));
  // The order of layers matters: the slices meet in a point at the centre, and the hub painted
  // after them hides that. The hub's radius of 184 is also where the dividers start, so the two
  // numbers belong together.
  const face =
    circle(0, 0, 328, polishedBrass) +
    circle(0, 0, 308, '#3a1a78', outlined('#8a520c', 3)) +
    around(12, sector) +
    circle(0, 0, 306, radial('#ffffff00 70', '#2a0f5a88')) +
    circle(0, 0, 184, radial('#5a2f9c', '#1c0f52'), outlined('#ffd76a', 7)) +
    circle(0, 0, 171, 'none', outlined('#ffd76a66', 2)) +
    around(6, () => group('translate(0 -142) scale(.62)', curl('#ffd76a55')));
  return drawing(660, 660, group('translate(330 330)', face));
}

/** What glows behind the cat in the middle of the wheel. */
export const halo = () =>
  drawing(
    340,
    340,
    group(
      'translate(170 170)',
      circle(0, 0, 160, radial('#ffd76aaa', '#ffd76a00')) +
        around(16, i =>
          path(i % 2 ? 'M-10 -40 L0 -118 L10 -40Z' : 'M-15 -40 L0 -154 L15 -40Z', down('#fff6c800', '#ffc23dcc')),
        ),
    ),
  );

/**
 * The handle comes first so that the leaf, which reaches from y -158 to -58, covers its upper end
 * at -62.
 */
const fan =
  stroke('M0 30 L-22 -62', '#a8623f', 7) +
  oval(-34, -108, 46, 50, down('#fffaf2', '#ffd0e0'), outlined('#e0457f', 5)) +
  group('translate(-32 -92) scale(.8)', curl('#e0457f')) +
  group('translate(-40 -118) scale(.5)', curl('#ffab1f'));

const keeperLook: Look = {
  hair: 'bun',
  hairColor: '#4a2f5f',
  eye: '#b0508f',
  outfit: 'hanfu',
  main: '#ffd9e6',
  accent: '#e0457f',
  mood: 'smile',
  pose: 'wave',
  extra: 'flower',
  props: { held: fan },
};

/** Counted out, the highest pile to the right. */
export const gold = () =>
  drawing(130, 70, coins(92, 54, 5, 25) + coins(28, 58, 2, 25) + coins(60, 60, 3, 25) + twinkle(98, 12, 9, '#ffffff'));

/** She turns the wheel. */
export const keeper = () =>
  drawing(350, 450, crop(0, 0, 350, 450, group('translate(150 52) scale(.8)', person(keeperLook, false))));

/**
 * `x` and `base` give the foot of the tower; the storeys grow upwards from there with negative y.
 */
const pagoda = (x: number, base: number, scale: number) =>
  group(
    `translate(${x} ${base}) scale(${scale})`,
    all(4, i => {
      // Going up, each storey rises by 52 and loses 8 on either side, so `half` runs 46, 38, 30,
      // 22. A roof ends at `y - 54` and the next body starts at `y - 50`, painted over it, which
      // leaves no gap. The spire begins at -210, the ridge of the fourth roof (-156 - 54), and
      // must move if the storeys change.
      const [y, half] = [-i * 52, 46 - i * 8];
      return (
        rect(-half, y - 34, 2 * half, 36, '#2a1458') +
        all(3, w => rect(-half * 0.62 + (w * half * 1.24) / 2 - 5, y - 24, 10, 16, '#ffce6a', 4)) +
        path(
          `M${-half - 22} ${y - 30} Q${-half} ${y - 38} ${-half + 8} ${y - 54} H${half - 8} Q${half} ${y - 38} ${half + 22} ${y - 30}Z`,
          down('#8a4fc0', '#4a2390'),
        )
      );
    }) + stroke('M0 -210 V-240', '#ffd76a', 5),
  );

/**
 * Paints from the sky forwards. The floor starts at 576 and covers the lower part of the hills,
 * which run down to 620.
 */
export function pavilion() {
  const next = random('zodiac');
  const lights = (y: number, sag: number) =>
    stroke(`M0 ${y} Q360 ${y + 2 * sag} 720 ${y}`, '#2a1458', 3) +
    all(13, i => {
      // Bulbs sit in the middle of 13 equal spans, so none falls on the picture's edge.
      const t = (i + 0.5) / 13;
      // This is the string's own quadratic curve, whose control point lies `2 * sag` down, plus 7
      // so that the bulb hangs below it. For `y` 96 and `sag` 26 the middle bulb has `t` 0.5 and
      // lands at 96 + 26 + 7 = 129.
      const at = y + 4 * sag * t * (1 - t) + 7;
      return circle(720 * t, at, 15, radial('#ffe9a0aa', '#ffe9a000')) + circle(720 * t, at, 4.5, '#fff6d0');
    });
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1b1050', '#4b2496 20', '#a8479a 38', '#ff9a9a 47')) +
      stars(next, 110, 420) +
      circle(462, 336, 330, radial('#fff0c0cc 40', '#ffb0c866 70', '#ffb0c800')) +
      cloud(70, 250, 0.9, '#d98fd0') +
      cloud(660, 180, 0.7, '#c07fe0') +
      path('M0 500 Q120 430 260 510 T520 500 T720 470 V620 H0Z', down('#7a3fa8', '#4a2390')) +
      pagoda(44, 520, 0.9) +
      pagoda(684, 530, 0.72) +
      lights(96, 26) +
      rect(0, 576, 720, 704, down('#31186e', '#1a0c44')) +
      all(10, row =>
        all(6, i => group(`translate(${i * 140 + (row % 2) * 70} ${640 + row * 70}) scale(.9)`, curl('#ffffff0a'))),
      ) +
      oval(360, 1262, 420, 110, radial('#c05cff66', '#c05cff00')),
  );
}

/** The edge of the counter, before the keeper. */
export const counter = () =>
  drawing(
    720,
    60,
    rect(0, 30, 720, 30, down('#0d062c99', '#0d062c00')) +
      rect(0, 4, 720, 26, down('#ff8fb8', '#b8306a')) +
      rect(0, 0, 720, 7, across('#ffab1f', '#fff0b0', '#ffab1f')),
  );

/** The sheet that holds the term's tickets. */
export const parchment = () =>
  drawing(
    160,
    120,
    rect(2, 2, 156, 116, down('#fffaf0', '#ffeec8'), 20, outlined('#e0a030', 4)) +
      rect(9, 9, 142, 102, 'none', 14, outlined('#e8c27a', 1.5)) +
      [20, 140].flatMap(x => [20, 100].map(y => twinkle(x, y, 7, '#e0a030'))).join(''),
  );

/**
 * Both colours are translucent, so whatever lies beneath shows through.
 */
export const socket = () =>
  drawing(62, 62, circle(31, 31, 26, '#0d062c55', outlined('#b79bff55', 2)) + twinkle(31, 31, 11, '#b79bff55'));
