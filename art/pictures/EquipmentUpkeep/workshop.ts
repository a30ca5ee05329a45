/** The workshop in which devices are maintained: a tool wall, a lamp, a bench with a turntable, and the mechanic. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { deep, gloss, shade, veil } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { type Actor, curve, play, sway } from '../../skeletons/acts';
import { figureSkeleton } from '../../skeletons/figure';
import { deepBrass, screw, steel } from './light';

/** Where the device stands. */
const spot = 410;
/**
 * Height of the bench's back edge on the page. The bench picture is 200 shorter than the page and
 * is meant to hang 200 lower, so its group moves down by 618 - 200 - 20 = 398; the board begins at
 * 20 in it, and 200 + 398 + 20 gives 618 again.
 */
const benchTop = 618;

/**
 * A picture of its own and not loose markup, so that the bench, the arm and the emblem can place
 * it at their own width and tone.
 */
const sprayCan = (tone: string) =>
  drawing(
    44,
    100,
    rect(16, 2, 14, 14, '#fff', 3) +
      rect(11, 5, 7, 6, '#5a4a94', 2) +
      path('M6 30 Q8 14 22 14 Q36 14 38 30Z', steel) +
      rect(4, 28, 36, 70, across(shade(tone, 0.3), tone, deep(tone, 0.35)), 6) +
      rect(4, 48, 36, 30, '#ffffffeb') +
      sparkle(22, 63, 12, tone) +
      rect(9, 32, 4, 60, '#ffffff73', 2),
  );

/**
 * The handle is drawn over the blade and hides its first 8 units: a length of 44 shows 36.
 */
const screwdriver = (x: number, tone: string, length: number) =>
  rect(x - 2.5, 300, 5, length, steel, 2) + rect(x - 8, 262, 16, 46, across(shade(tone, 0.3), deep(tone)), 7);

/**
 * The arc runs the long way round from x - 6 to x + 6, and the path then drops 17 between them,
 * which leaves the jaw open at the top. The shaft starts at 280, inside the jaw, so no gap shows.
 */
const spanner = (x: number) =>
  rect(x - 6, 280, 12, 88, steel, 6) +
  path(`M${x - 6} 252 a18 18 0 1 0 12 0 v17 h-12Z`, steel) +
  circle(x, 358, 3, '#2b4f86');

const cableCoil = (x: number, y: number) =>
  all(3, i => oval(x + i * 3, y + i * 2, 22, 36, 'none', edged(shade('#ff6fa8', i * 0.18), 5))) +
  rect(x - 4, y - 44, 12, 16, deepBrass, 3);

/**
 * The holes fill 17 columns and 16 rows at steps of 24: x runs from 168 to 552 and y from 232 to
 * 592, inside the board. The tools come after them and cover the holes behind.
 */
const toolWall = () =>
  rect(140, 216, 440, 400, '#0d1b4a59', 20) +
  rect(144, 210, 432, 400, down('#3b74b8', '#2b4f94'), 18, edged('#8fc4f5', 4)) +
  all(17 * 16, i => circle(168 + (i % 17) * 24, 232 + Math.floor(i / 17) * 24, 2.6, '#16306699')) +
  screw(160, 226) +
  screw(560, 226) +
  spanner(178) +
  screwdriver(218, gloss.rose[1], 44) +
  screwdriver(244, gloss.gold[1], 32) +
  screwdriver(270, gloss.mint[1], 22) +
  cableCoil(312, 292);

/**
 * The parts are set out from the spot, so lamp and light move with the device. The beam runs down
 * to 660, past the bench top at 618, where the bench in front hides its end. The shade follows the
 * bulb and covers its upper half.
 */
const lamp = () =>
  path(`M${spot - 52} 276 L${spot - 170} 660 H${spot + 170} L${spot + 52} 276Z`, down('#fff3c999', '#fff3c91a')) +
  rect(spot - 3, 180, 6, 54, '#1c1247') +
  halo(spot, 280, 110, '#fff3c9', 0.75) +
  circle(spot, 274, 20, '#fffdf0') +
  path(`M${spot - 62} 276 q6 -48 62 -48 t62 48Z`, down(gloss.rose[0], gloss.rose[2])) +
  rect(spot - 66, 270, 132, 9, deepBrass, 4) +
  stroke(`M${spot - 42} 258 q10 -16 28 -20`, '#ffffffa6', 4);

/**
 * Given in page coordinates; the bench moves them up by 200 to suit its own picture.
 */
const racks = () =>
  [12, 584].map(x => rect(x, 200, 124, 556, down('#1b1550d9', '#221258d9'), 20, edged('#5f86d9', 2.5))).join('');

/**
 * The wall is painted only down to 770, as the cupboard of the bench covers the page from 694 on.
 */
export const workshop = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 770, down('#1f2f7a', '#2f3f9a')) +
      all(16 * 7, i => {
        // Odd rows move left by half a step of 112. The seventh brick is needed for them: it spans
        // 616 to 722 and just reaches the right border.
        const line = Math.floor(i / 7);
        return rect((i % 7) * 112 - (line % 2) * 56, 190 + line * 38, 106, 32, '#ffffff0d', 4);
      }) +
      toolWall() +
      lamp() +
      halo(spot, 490, 220, '#bff0ff', 0.45),
  );

/**
 * The side is drawn before the top plate, which hides its upper edge.
 */
const turntable = () =>
  oval(spot, 62, 124, 24, '#3a1a0a4d') +
  path(`M${spot - 112} 38 v16 a112 24 0 0 0 224 0 v-16Z`, across('#5a4a94', '#d9d0f5', '#5a4a94')) +
  oval(spot, 38, 112, 24, down('#ffffff', '#c9ecff')) +
  oval(spot, 38, 90, 17, 'none', edged('#3fc1ff', 3));

const drawer = (x: number, y: number, width: number) =>
  rect(x, y, width, 44, down('#ff8fb8', '#e2508f'), 8) + rect(x + width / 2 - 20, y + 16, 40, 8, steel, 4);

/** It stands in front of the mechanic, and its cupboard reaches down behind the figures of the page. */
export const bench = () =>
  drawing(
    720,
    1280 - 200,
    group(
      `translate(0 ${benchTop - 200 - 20})`,
      rect(0, 96, 720, 600, down('#3a2585', '#1d1048 50')) +
        path('M60 20 H660 L720 80 H0Z', down('#f0bd86', '#ffdcae')) +
        stroke('M120 36 H260 M520 44 H640 M70 62 H220 M560 68 H680', '#c98a4d4d', 2) +
        rect(0, 78, 720, 22, down('#dd9a5c', '#b06c36')) +
        rect(0, 78, 720, 3, '#fff3dc') +
        drawer(146, 110, 138) +
        turntable() +
        oval(552, 62, 24, 6, '#3a1a0a4d') +
        place(sprayCan(gloss.sky[1]), 534, -18, 36) +
        icon('toolbox', 146, 0, 76) +
        icon('sponge', 232, 30, 46),
    ) + group('translate(0 -200)', racks()),
  );

const overalls: Look = {
  hair: 'twin',
  hairColor: '#ff9a5c',
  eye: '#2fa87d',
  outfit: 'street',
  main: '#ffc94d',
  accent: '#4f7be8',
  mood: 'laugh',
  pose: 'hip',
  extra: 'cap',
};
export const mechanic = () => figureSkeleton(overalls, 520, 1);

/** It reaches in from the tool wall, and turns around its upper right end. */
export const sprayArm = () =>
  drawing(
    130,
    190,
    stroke('M108 22 L112 96 L66 128', '#2a1a5f', 20) +
      stroke('M108 22 L112 96 L66 128', '#ffc94d', 14) +
      stroke('M104 30 L107 88', '#fff6c9', 3) +
      group('rotate(-122 56 132)', place(sprayCan(gloss.mint[1]), 32, 84, 40) + rect(28, 122, 48, 12, '#5a4a94', 5)) +
      screw(108, 22, 16) +
      screw(112, 96, 13),
  );

/**
 * Drawn around the origin, so callers move it into place. Rim and glint are fractions of the
 * radius and keep their proportions at any size.
 */
const bubble = (r: number) =>
  circle(0, 0, r, '#bff0ff33', edged('#dff8ff', r / 9)) +
  stroke(`M${-r * 0.6} ${-r * 0.1} q${r * 0.1} ${-r * 0.45} ${r * 0.5} ${-r * 0.5}`, '#ffffff', r / 6);

/** Bubbles and glints that rise from the turntable. */
export function foam() {
  const ms = 6000;
  // Every third riser, beginning with the first, takes the glint; of the eight, three are glints
  // and five bubbles.
  const pieces = [drawing(40, 40, group('translate(20 20)', bubble(17))), drawing(40, 40, sparkle(20, 20, 17))];
  const riser = (i: number): Actor => {
    // The phase of a riser from 0 to 1, shifted by 0.37 for each one so that they don't rise
    // together. It wraps round, so the end of the loop meets its start.
    const part = (at: number) => (at + i * 0.37) % 1;
    // Sides alternate, and at least 104 is kept from the middle, which leaves the device free:
    // riser 0 is at -104, riser 1 at 117.
    const x = (i % 2 ? 1 : -1) * (104 + ((i * 13) % 34));
    // At the wrap the height jumps from -130 back to 120. The alpha hides this: it is 0 while the
    // phase is below about 0.07 or above 0.93.
    return {
      piece: pieces[i % 3 ? 0 : 1],
      lighter: true,
      scale: 0.45 + ((i * 7) % 5) / 8,
      x: sway(0, ms, 2000 + 300 * i, x - 7, x + 7),
      y: curve(0, ms, at => 120 - 250 * part(at), 40),
      alpha: curve(0, ms, at => Math.max(0, 1.2 * Math.sin(Math.PI * part(at)) - 0.25), 40),
    };
  };
  return play([-150, -150, 300, 300], { idle: { ms, actors: times(8, riser) } });
}

/** For a film: a cloud of foam that swells and bursts. */
export const lather = (t: number, w: number) =>
  all(14, i => {
    // The reach grows with t. For the outermost third of the bubbles it goes from 0.28 to 0.7 of
    // w.
    const far = w * (0.28 + 0.42 * t) * (0.7 + (i % 3) * 0.15);
    // The sine makes a bubble swell and shrink, and the fourfold factor makes some burst sooner:
    // with 1.25 the limit of 1 is reached at t = 0.64. Without that limit the sine would turn
    // negative.
    const size = w * 0.11 * Math.sin(Math.PI * Math.min(1, 0.2 + t * (0.8 + (i % 4) * 0.15)));
    // Nothing is drawn below a radius of 1, so at t = 1 the result is empty. Steps of 2.4 radians
    // scatter the bubbles without forming rows.
    return size < 1
      ? ''
      : group(`translate(${Math.cos(i * 2.4) * far} ${Math.sin(i * 2.4) * far - t * w * 0.15})`, bubble(size));
  });

/**
 * The bubbles stay outside the turned group, so their glints keep the usual angle.
 */
export const emblem = () =>
  drawing(
    96,
    96,
    group('rotate(14 48 48)', place(sprayCan(gloss.mint[1]), 36, 2, 40)) +
      group('translate(20 24)', bubble(13)) +
      group('translate(18 56)', bubble(8)),
  );

/** Gold letters for a moment of success. */
export const verdict = (words: string) =>
  drawing(
    340,
    84,
    path(
      'M0 42 L36 10 H304 L340 42 L304 74 H36Z',
      across(veil('#7a1c9c', 0), '#7a1c9c 25', '#7a1c9c 75', veil('#7a1c9c', 0)),
    ) +
      text(170, 59, words, 48, down('#fffdf0', '#ffd04d'), { rim: '#8a2a00', rimWidth: 9 }) +
      sparkle(48, 26, 16) +
      sparkle(294, 58, 12),
  );
