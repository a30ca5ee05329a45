/** The post office and its clerk. */
import {
  circle,
  clip,
  down,
  drawing,
  edged,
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
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { colour, deep, gloss, shade, veil } from '../../palette';
import { all, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { cream, envelope } from './stationery';

/**
 * Used under the wall of pigeonholes and under the parcels, so their shadows match.
 */
const shadow = veil(colour.night, 0.2);
const tones = ['#ffffff', '#ffc9e0', '#bfe9ff', '#ffe9a8'];

/**
 * The ribbon starts at 0.42 and is 0.16 wide, which centres it at half the width. The label is
 * measured from the bottom with fixed numbers, so a parcel lower than 20 would push it out over
 * the top.
 */
const parcel = (x: number, y: number, width: number, height: number, paper: string, ribbon: string) =>
  rect(x, y, width, height, down(shade(paper, 0.2), deep(paper, 0.12)), 6) +
  rect(x + width * 0.42, y, width * 0.16, height, ribbon) +
  rect(x + 6, y + height - 20, width * 0.26, 13, '#ffffffd9', 2);

/** A wall of pigeonholes, most of them with letters in. */
function pigeonholes() {
  // One source serves the whole wall, and its draws are used up in painting order. One more call
  // inside a hole would change the letters in those that follow.
  const next = random('pigeonholes');
  const hole = (i: number) => {
    // Five holes to a row: number 7 is column 2 of row 1 and lies at 158 200.
    const [x, y] = [10 + (i % 5) * 74, 124 + Math.floor(i / 5) * 76];
    // Tilts a letter by up to 12 degrees about a point on the hole's middle line. Further letters
    // sit 4 to the right and 9 lower, so the one behind still peeps out.
    const letter = (n: number) =>
      group(
        `rotate(${Math.round(next() * 24 - 12)} ${x + 33} ${y + 50})`,
        place(envelope(tones[Math.floor(next() * tones.length)]), x + 7 + n * 4, y + 20 + n * 9, 48),
      );
    // The count is 0 for a draw below 0.1, 1 below 0.6 and otherwise 2, so about one hole in ten
    // stays empty. The ledge with its brass plate is painted after the letters and hides their
    // lower ends.
    return (
      rect(x, y, 66, 66, down('#55309f', '#8459d6'), 8) +
      all(Math.floor(0.8 + next() * 2), letter) +
      rect(x - 4, y + 58, 74, 14, '#b993f2') +
      rect(x + 21, y + 61, 24, 7, brass, 3)
    );
  };
  return (
    rect(-10, 116, 408, 330, shadow, 14) + rect(-10, 108, 400, 330, down('#c9a8fa', '#a67ceb'), 14) + all(20, hole)
  );
}

/** The city at dusk, behind the clerk. */
function archedWindow() {
  const next = random('window');
  // Radius and width shrink together, so the half circle still spans the opening: an inset of 12
  // gives a radius of 126 over a width of 252.
  const arch = (inset: number) =>
    `M${412 + inset} 440 V244 a${138 - inset} ${138 - inset} 0 0 1 ${276 - 2 * inset} 0 V440Z`;
  const tower = (i: number) => {
    // Towers are 36 wide at steps of 39. Their tops lie between 280 and 360, and with a height of
    // 160 even the tallest reaches the sill at 440.
    const [x, top] = [416 + i * 39, 280 + Math.round(next() * 80)];
    // Two columns and four rows: `n % 2` picks the column, `n >> 1` the row. A window stays dark
    // in about four cases out of ten and then adds an empty string.
    const lights = times(8, n =>
      next() < 0.6 ? rect(x + 7 + (n % 2) * 14, top + 12 + (n >> 1) * 20, 8, 10, '#ffe9a0', 2) : '',
    );
    return rect(x, top, 36, 160, down('#9a6be0', '#7448c9'), 4) + lights.join('');
  };
  // The glazing bars come last, over the towers; the upright one at 550 is the middle of the arch
  // (412 + 138).
  const view =
    rect(412, 100, 276, 340, down('#7d5be8', '#e58ae0 55', '#ffd0a8')) +
    all(9, () => sparkle(430 + next() * 240, 130 + next() * 140, 4 + next() * 6)) +
    all(7, tower) +
    stroke('M550 110 V440 M412 262 H688', '#fff6fb', 6);
  // The full arch is filled as the frame, and the view is clipped to a smaller one inside it,
  // which leaves a border of 12.
  return path(arch(0), '#fff6fb') + clip(path(arch(12), '#000'), view);
}

/**
 * The lower half begins at 450 and overlaps the wall, which ends at 460, so no seam shows. The
 * glow follows the window in order to spread over the frame and the wall beside it.
 */
export const postOffice = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 460, down('#e9b8f5', '#ffd6e6')) +
      all(15, i => rect(i * 48 + 8, 0, 22, 460, '#ffffff2e')) +
      pigeonholes() +
      archedWindow() +
      circle(520, 300, 230, radial('#fff3dc80', '#fff3dc00')) +
      rect(0, 450, 720, 830, down('#8a5be6', '#5a34b8')) +
      all(12, i => rect(i * 60 + 28, 450, 4, 830, '#2a1a4f1f')) +
      rect(0, 1156, 720, 124, down('#4a2a9c', '#38207d')) +
      rect(0, 1156, 720, 4, '#ffd76a'),
  );

/**
 * Placed in the counter's own coordinates. Its foot ends at 184, within the ledge that spans 172
 * to 194; the larger parcels end at 182 and so stand level with it.
 */
const postBox = () =>
  rect(30, 166, 124, 18, gloss.rose[2], 7) +
  rect(40, 56, 104, 114, down(gloss.rose[0], `${gloss.rose[1]} 45`, gloss.rose[2]), 6) +
  path('M36 56 C36 0 148 0 148 56Z', down('#ffc2dd', gloss.rose[1])) +
  rect(30, 50, 124, 14, brass, 7) +
  sparkle(92, 33, 13, '#fff6c9') +
  rect(58, 78, 68, 14, '#7a1c52', 7) +
  group('rotate(-8 92 90)', place(envelope(), 68, 84, 48)) +
  rect(60, 130, 64, 26, cream, 6) +
  text(92, 150, '邮局', 19, gloss.rose[2]) +
  rect(47, 70, 6, 88, '#ffffff59', 3);

/** It stands in front of the clerk, with a plate for the number of letters. */
export const counter = () =>
  drawing(
    720,
    250,
    rect(0, 196, 720, 54, down('#6b43c9', '#8457e2')) +
      rect(0, 172, 720, 22, down('#fff3f9', '#ffd3e8')) +
      rect(0, 190, 720, 12, down('#f2a3cb', '#d977ad')) +
      postBox() +
      oval(232, 183, 72, 6, shadow) +
      parcel(170, 128, 84, 54, '#ffd98a', gloss.rose[1]) +
      parcel(184, 92, 56, 36, '#9fe0ff', '#ffffff') +
      parcel(258, 146, 48, 36, '#d2b8ff', '#ffe184') +
      icon('bellhop-bell', 350, 134, 54) +
      icon('potted-plant', 636, 102, 84) +
      rect(262, 198, 196, 42, down('#4f2da6', '#3d2288'), 21, edged('#ffd76a', 3)) +
      place(envelope(), 286, 206, 38),
  );

/**
 * The root lies at 0 0 and the tip points left, so mirroring it makes the right wing.
 */
const wing = path(
  'M0 0 C-10 -24 -30 -28 -44 -24 C-42 -16 -38 -14 -33 -12 C-36 -6 -29 -2 -23 -3 C-22 4 -10 7 0 6Z',
  '#fff',
  edged('#c9b0f0', 2),
);
/**
 * The wings are set at 46 and 98, evenly about the middle of the canvas at 72. The envelope covers
 * x 36 to 108 and is painted last to hide both roots.
 */
export const flier = () =>
  drawing(
    144,
    90,
    group('translate(46 40)', wing) + group('translate(98 40) scale(-1 1)', wing) + place(envelope(), 36, 26, 72),
  );

const uniform: Look = {
  hair: 'braid',
  hairColor: '#b9703f',
  eye: '#3f8fd6',
  outfit: 'smart',
  main: '#4f9be8',
  accent: '#ff6fa8',
  mood: 'laugh',
  extra: 'cap',
};

/** She holds up a letter, and waves it a little. */
export const clerk = () =>
  holdingUp(uniform, drawing(126, 88, group('rotate(180 63 44)', place(envelope(), 0, 0, 126))), 158);

/** With no letters to guard, the office cat sleeps in the tray. */
export const emptyTray = () =>
  drawing(
    320,
    220,
    circle(160, 120, 100, radial('#b79bff66', '#b79bff00')) +
      rect(44, 132, 232, 60, '#a8662f', 12) +
      stroke('M232 150 C290 140 284 84 252 96', '#f5a04d', 18) +
      oval(182, 132, 74, 44, down('#ffc27a', '#f5a04d')) +
      stroke('M176 92 q6 12 2 24 M200 94 q6 12 2 22 M222 102 q5 10 2 18', '#e0832f', 6) +
      path('M70 104 L68 62 102 82Z M150 104 L152 62 118 82Z', '#f5a04d', outlined('#f5a04d', 8)) +
      oval(110, 118, 50, 40, down('#ffd29a', '#ffb866')) +
      stroke('M82 116 q9 9 18 0 M120 116 q9 9 18 0 M102 132 q4 6 8 0 q4 6 8 0', '#7a4420', 3.5) +
      oval(80, 130, 8, 5, '#ff9cb0') +
      oval(140, 130, 8, 5, '#ff9cb0') +
      rect(30, 150, 260, 58, down('#f2bd7a', '#d9924a'), 14) +
      place(envelope(), 134, 161, 52) +
      icon('zzz', 160, 10, 60),
  );
