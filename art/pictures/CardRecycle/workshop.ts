/** The recycling workshop and its mechanic. */
import {
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { all, bothSides, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { brassRim, cardTones, deepBrass, fragment, gear, gold, jar, spanner } from './things';

const wood = down('#f7c98a', '#d9924a');

function bricks(width: number, rows: number) {
  const next = random('bricks');
  // The extra column makes up for the odd rows, which start 42 further left. For a width of 720
  // there are 9 + 1 = 10. With 9, an odd row would end at 8 * 84 - 42 + 79 = 709 and leave a gap
  // at the right.
  const across = Math.ceil(width / 84) + 1;
  return all(rows * across, i => {
    const row = Math.floor(i / across);
    const x = (i % across) * 84 - (row % 2) * 42;
    // The bricks are 5 smaller than their grid of 84 × 38, and the wall shows through as mortar.
    // About three in ten are a little brighter.
    return rect(x, row * 38, 79, 33, next() < 0.3 ? '#ffffff1f' : '#ffffff0d', 5);
  });
}

/**
 * Rounds the rows up, so that the last one may hang over but never falls short: a height of 240
 * takes 7 rows, which reach to 266.
 */
const wall = (width: number, height: number) =>
  rect(0, 0, width, height, down('#3f2a96', '#7a4fd0 55', '#c77fd8')) + bricks(width, Math.ceil(height / 38));

/**
 * The seed is fixed, so windows of any size show the same pattern of stars, spread to fit the
 * radius.
 */
function roundWindow(x: number, y: number, radius: number) {
  const next = random('skylight');
  // Picks from the square around the pane, corners included. Some stars therefore land outside the
  // circle, and the clip below has to remove them.
  const within = () => (next() * 2 - 1) * radius;
  const night =
    circle(0, 0, radius, down('#1f1a66', '#5a5fe0 60', '#ffb3d9')) +
    all(22, () => sparkle(within(), within(), 2 + next() * 6)) +
    stroke(`M${-radius} 0 H${radius} M0 ${-radius} V${radius}`, '#f5b23d', 6);
  // Shadow, brass and pane lie one on the other. The brass is 11 wider than the glass, and the
  // shadow is 2 wider again and 5 lower.
  return group(
    `translate(${x} ${y})`,
    circle(0, 5, radius + 13, '#2a1a4f40') +
      circle(0, 0, radius + 11, deepBrass, brassRim) +
      clip(circle(0, 0, radius, '#000'), night),
  );
}

/**
 * Takes the left end of the board's upper edge, on which the jars stand. A jar needs 50, plus 16
 * for the ends: three make a board of 166. The tones must be written as six hex digits, because
 * two more are appended for the glow's opacity.
 */
const shelf = (x: number, y: number, tones: string[]) =>
  tones
    .map(
      (tone, i) =>
        circle(x + 33 + i * 50, y - 20, 40, radial(`${tone}80`, `${tone}00`)) +
        place(jar(tone), x + 11 + i * 50, y - 50, 44),
    )
    .join('') +
  rect(x, y + 8, tones.length * 50 + 16, 9, '#2a1a4f33', 4) +
  rect(x, y, tones.length * 50 + 16, 11, wood, 4);

/**
 * The point given is the middle of the bulb; the cord comes down to it from the top of the
 * picture. The shade is painted last and covers the cord's end and the bulb's upper half, so that
 * only the lower half peeps out.
 */
const lamp = (x: number, y: number) =>
  path(`M${x - 26} ${y} L${x - 130} ${y + 330} H${x + 130} L${x + 26} ${y}Z`, down('#fff1b866', '#fff1b800')) +
  stroke(`M${x} 0 V${y - 24}`, '#2a1a4f', 3) +
  circle(x, y, 12, '#fffbe6') +
  path(`M${x - 32} ${y} a32 28 0 0 1 64 0Z`, down('#8bf0c9', '#25a89a'), outlined('#156f7a', 2));

const signboard = () =>
  stroke('M44 80 V106 M156 80 V106', gold, 3) +
  rect(14, 102, 172, 54, down('#4f2da6', '#2f1a66'), 14, outlined(gold)) +
  text(100, 141, '回收工坊', 33, '#fff6c9', { rim: '#d42f78', rimWidth: 5 });

/**
 * The wall is 570 high but the floor starts at 560, and this overlap leaves no seam. The gear
 * begins at -50 and is partly cut off by the left edge. The pool of light is painted before the
 * floor and so stays on the wall.
 */
export const workshop = () =>
  drawing(
    720,
    1280,
    wall(720, 570) +
      place(gear(70, 12, '#6a48c4'), -50, 330, 170) +
      roundWindow(584, 310, 112) +
      shelf(296, 262, ['#ff7fd0', gold, '#5fd08a']) +
      lamp(330, 132) +
      circle(220, 400, 250, radial('#fff3dc59', '#fff3dc00')) +
      signboard() +
      rect(0, 560, 720, 720, down('#6b43c9', '#4a2a9c')) +
      all(12, i => rect(i * 60 + 28, 560, 4, 720, '#2a1a4f1f')) +
      rect(0, 1156, 720, 124, down('#3d2288', '#2a1a66')) +
      rect(0, 1156, 720, 4, gold),
    { scale: 1.5 },
  );

/**
 * The contents are painted before the front, which hides their lower ends. They use the crate's
 * own coordinates: x from 0 to 112, and a y below 0 to stick out at the top.
 */
const crate = (x: number, y: number, contents: string) =>
  group(
    `translate(${x} ${y})`,
    contents +
      rect(0, 0, 112, 46, wood, 6, outlined('#a8662f', 2.5)) +
      stroke('M4 15 H108 M4 31 H108', '#a8662f80', 2) +
      circle(56, 23, 17, '#fffaff') +
      icon('recycling-symbol', 43, 10, 26),
  );

/**
 * Turns first and moves afterwards, since SVG applies the last transform first. The shape should
 * be drawn around 0, 0, or it will swing away from the spot given. The other order would turn the
 * spot itself.
 */
const tilted = (degrees: number, x: number, y: number, svg: string) =>
  group(`translate(${x} ${y}) rotate(${degrees})`, svg);

/** It stands in front of the mechanic. */
export const workbench = () =>
  drawing(
    720,
    200,
    rect(0, 100, 720, 100, down('#4a2a9c', '#6b43c9 40')) +
      rect(0, 76, 720, 22, down('#ffe3b3', '#f7c98a')) +
      rect(0, 96, 720, 16, down('#d9924a', '#b8702f')) +
      all(9, i => circle(40 + i * 80, 104, 3, '#fff1b8')) +
      oval(652, 90, 64, 5, '#2a1a4f33') +
      crate(
        596,
        44,
        cardTones.map((tone, i) => tilted(i * 14 - 22, 20 + i * 24, -6, place(fragment(tone), -20, -26, 40))).join(''),
      ) +
      tilted(-70, 500, 82, place(fragment(cardTones[1]), -12, -16, 26)) +
      sparkle(536, 84, 7, '#ffffff'),
  );

/** The corner to which old equipment is brought. */
export const scrapCorner = () =>
  drawing(
    640,
    240,
    wall(640, 240) +
      roundWindow(540, 96, 72) +
      shelf(8, 74, ['#ff7fd0', gold]) +
      lamp(410, 40) +
      circle(280, 140, 170, radial('#fff3dc66', '#fff3dc00')),
  );

/** In front of that corner. Its rim rounds the corners off. */
export const scrapBench = () =>
  drawing(
    640,
    240,
    rect(0, 212, 640, 16, down('#ffe3b3', '#f7c98a')) +
      rect(0, 226, 640, 14, down('#d9924a', '#b8702f')) +
      crate(
        22,
        176,
        tilted(-18, 22, -18, icon('studio-microphone', -32, -36, 64)) +
          tilted(16, 90, -12, icon('headphone', -28, -30, 56)) +
          tilted(-6, 58, -10, icon('video-camera', -24, -28, 48)),
      ) +
      rect(-3, -3, 646, 246, 'none', 22, outlined('#2f1a66', 12)) +
      rect(2, 2, 636, 236, 'none', 18, outlined('#a98bf5', 4)),
  );

/**
 * One lens is drawn, at x 31, and mirrored for the other eye. The strap comes first so that the
 * lenses cover its ends' inner stretch.
 */
const goggles =
  stroke('M-88 -44 Q0 -92 88 -44', '#5a3a6f', 15) +
  bothSides(
    circle(31, -70, 27, deepBrass, brassRim) +
      circle(31, -70, 19, down('#d6f7ff', '#3fc1ff')) +
      stroke('M20 -74 Q23 -82 31 -83', '#ffffff', 4),
  );

const tinkerer: Look = {
  hair: 'pony',
  hairColor: '#f0784f',
  eye: '#2fa89a',
  outfit: 'street',
  main: '#ffc24d',
  accent: '#35bfae',
  mood: 'laugh',
  props: { head: goggles },
};

/**
 * The spanner hangs from the raised hand's grip; the 170 equals the height of its drawing.
 */
export const mechanic = () => holdingUp(tinkerer, spanner(), 170);
