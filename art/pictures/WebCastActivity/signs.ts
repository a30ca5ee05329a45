/** What lies over the stages: lines, the score, grades and seats. */
import type { Key } from '../../../src/engine';
import {
  across,
  circle,
  type Drawing,
  down,
  drawing,
  outlined,
  oval,
  path,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { colour, deep, type Gloss, gloss, veil } from '../../palette';
import { all, at, brass, flatCloud, glow, heart, mirrored, sparkle, star } from '../../shapes';
import { assemble, both, clip, hidden, light, ring } from '../../skeletons/things';

/**
 * The corner radius of 25.5 is half the height of 51, which makes the ends full half circles. With
 * the line's edge they take up 27 at the left and right, inside the 30 that `grid` keeps
 * unstretched there, so the ground can be widened without spoiling its ends.
 */
export const lineGround = (from: string, to: string, edge: string) =>
  drawing(
    90,
    54,
    rect(1.5, 1.5, 87, 51, down(from, to), 25.5, outlined(edge, 3)) + rect(16, 6, 58, 12, '#ffffff38', 6),
    {
      grid: '5,30,5,30',
    },
  );

export const heartSign = () =>
  drawing(
    64,
    64,
    heart(32, 33, 26, down('#ff9cc8', '#ff2f7f'), outlined('#ffffff', 1.5)) +
      at(20, 20, oval(0, 0, 7, 4, '#ffffffcc'), 1, -35) +
      sparkle(54, 11, 10, '#fff3a6'),
  );

/**
 * Fuse and neck are painted first so that the ball covers their lower ends. One eye is drawn and
 * mirrored about 29, the ball's middle.
 */
export const bombSign = () =>
  drawing(
    64,
    64,
    stroke('M42 18 q4 -10 12 -8', '#ffe9c4', 3) +
      at(41, 19, rect(-7, -5, 14, 10, '#8f88b0', 2, outlined('#ffffff', 2)), 1, 38) +
      circle(29, 37, 23, slant('#6a6488', '#15102b 75'), outlined('#ffffff', 3)) +
      mirrored(29, path('M14 30 L26 36 Q22 42 16 39Z', '#ff5470')) +
      stroke('M22 50 q7 -6 14 0', '#ffffff', 2.5) +
      star(55, 9, 9, '#ffb82e') +
      circle(55, 9, 3, '#ffffff'),
  );

export const glint = () => drawing(64, 64, glow(32, 32, 26, '#bfeaff') + sparkle(32, 32, 31));

/**
 * The dial ends at x 54; the bar to the right of it stays empty for the time.
 */
export const clock = () =>
  drawing(
    188,
    56,
    rect(20, 6, 166, 44, down('#ff6f9c', '#d4235f'), 22, outlined('#ffffff', 2.5)) +
      rect(23, 0, 12, 8, brass, 2) +
      circle(29, 30, 25, brass, outlined('#b36a00', 1.5)) +
      circle(29, 30, 19, '#fffaff') +
      path('M29 30 V13 A17 17 0 0 1 45 36Z', '#ffc2dd') +
      stroke('M29 17 V30 L38 34', colour.ink, 3),
  );

/**
 * The track is 369 by 30, and `scoreFill`, at 365 by 26, fits into it with 2 to spare on each
 * side, at 68 15. There the hearts coincide: 68 + 34 = 102 and 15 + 13 = 28, with the same step of
 * 37. Size, step or start must change in both together.
 */
export const scoreBoard = () =>
  drawing(
    512,
    56,
    rect(2, 4, 508, 48, veil(colour.night, 0.88), 24, outlined('#b79bff', 2.5)) +
      text(37, 36, '人气', 22, '#ffe27a') +
      rect(66, 13, 369, 30, '#120a2e', 15, outlined('#6a4fc0', 1.5)) +
      all(9, i => heart(102 + i * 37, 28, 7, '#ffffff24')),
  );

export const scoreFill = () =>
  drawing(
    365,
    26,
    rect(0, 0, 365, 26, across('#ff4f97', '#ff8a5c', '#ffd94d'), 13) +
      rect(8, 3, 349, 7, '#ffffff66', 3.5) +
      all(9, i => heart(34 + i * 37, 13, 7, '#ffffffb3')),
  );

export const namePlate = (tone: Gloss) =>
  drawing(
    240,
    52,
    rect(2, 2, 236, 48, down(gloss[tone][1], gloss[tone][2]), 24, outlined('#ffffff', 3)) +
      mirrored(120, star(24, 26, 11, brass)),
  );

/**
 * The order is that of the grade numbers, from 1: `grade` reads entry `number - 1`, and a number
 * outside 1 to 3 finds no entry and throws.
 */
const grades: [letter: string, tone: Gloss][] = [
  ['B', 'sky'],
  ['A', 'rose'],
  ['S', 'gold'],
];

/** A medal between laurels, with a star for each grade. */
export function grade(number: number) {
  const [letter, tone] = grades[number - 1];
  const [pale, main, dark] = gloss[tone];
  // A pair of leaves is drawn at 0 0, moved 128 down from the middle of the wreath and then turned
  // about that middle by 24 to 104 degrees. Turning is clockwise, so the six pairs climb the left
  // side; mirroring about 200 adds the right.
  const leaf = (i: number) =>
    at(
      200,
      166,
      at(
        0,
        128,
        at(0, 0, path('M0 0 Q-16 -22 -48 -12 Q-28 12 0 0Z', brass, outlined('#c27a14', 1.5)), 1, -24) +
          at(0, 0, path('M0 0 Q-16 22 -48 12 Q-28 -12 0 0Z', brass, outlined('#c27a14', 1.5)), 0.9, 6),
      ),
      1,
      24 + i * 16,
    );
  // The middle star is larger and higher than its neighbours. As many stars are lit as the grade's
  // number, from the left: grade 2 lights the first two.
  const place = (i: number) =>
    star(
      140 + i * 60,
      i === 1 ? 32 : 46,
      i === 1 ? 31 : 25,
      i < number ? brass : '#4a3a7a',
      outlined(i < number ? '#ffffff' : '#8f7fd0', 3),
    );
  // The 20 beads sit at a distance of 94, 18 degrees apart. The brass disc of 97 painted over them
  // hides their inner parts, and what sticks out makes the scalloped rim.
  return drawing(
    400,
    300,
    mirrored(200, all(6, leaf)) +
      all(20, i => at(200, 172, circle(0, -94, 17, brass, outlined('#c27a14', 1.5)), 1, i * 18)) +
      circle(200, 172, 97, brass) +
      circle(200, 172, 86, down(pale, main, dark), outlined('#ffffff', 4)) +
      oval(200, 126, 60, 32, '#ffffff40') +
      text(200, 222, letter, 140, down('#ffffff', '#fff3c9'), { rim: deep(dark, 0.3), rimWidth: 16 }) +
      all(3, place) +
      sparkle(262, 112, 20),
    { scale: 1.5 },
  );
}

/**
 * `outlined` returns attributes as text, so the dashes can simply be appended to it.
 */
export const emptySeat = () =>
  drawing(
    140,
    140,
    circle(70, 70, 64, '#ffffff1f', `${outlined('#c9b0ff', 3)} stroke-dasharray="12 8"`) +
      stroke('M70 48 V92 M48 70 H92', '#c9b0ff', 9),
  );

export const captain = () =>
  drawing(
    76,
    56,
    path('M18 30 L14 6 28 16 38 2 48 16 62 6 58 30Z', brass, outlined('#b36a00', 2)) +
      rect(4, 26, 68, 28, down('#ff6f9c', '#d4235f'), 14, outlined('#ffffff', 2)) +
      text(38, 47, '队长', 20, colour.white),
  );

export const offline = () =>
  drawing(72, 32, rect(1, 1, 70, 30, '#5f5878', 15, outlined('#dcd8e6', 2)) + text(36, 23, '离线', 20, colour.white));

/** The same shape all around a middle, as it flies apart. */
const shower = (shape: (i: number) => string): Drawing =>
  drawing(
    260,
    260,
    all(10, i => at(130, 130, at(0, i % 2 ? -104 : -70, shape(i), i % 2 ? 0.8 : 1.1, -i * 36), 1, i * 36)),
    { scale: 1.25 },
  );

/** Hearts for a good line, a puff for a bad one that is stopped, and a blast for one that gets through. */
export function bursts() {
  const ms = 600;
  // A star of 24 corners, 15 degrees apart, around 130 130. Odd corners lie at 62 and even ones at
  // 124, 96 or 110 in turn, which makes the blast ragged. Each corner is a pair of numbers that
  // `join` writes as `x,y`, and in SVG the pairs that follow the first after M are taken as lines.
  const spikes = `M${times(24, i => [Math.sin, Math.cos].map(wave => 130 + wave((i * Math.PI) / 12) * (i % 2 ? 62 : 124 - (i % 3) * 14))).join(' ')}Z`;
  // The names are what the clips refer to. The small yellow blast is moved by 52 because 52 + 0.6
  // * 130 = 130, which keeps both shapes on one middle.
  const pieces = [
    { name: 'light', drawing: light('#ffd76a'), lighter: true },
    { name: 'ring', drawing: ring('#ffffff') },
    {
      name: 'hearts',
      drawing: shower(i => (i % 3 ? heart(0, 0, 19, '#ff5fa2', outlined('#ffffff', 1.4)) : star(0, 0, 19, brass))),
    },
    { name: 'puff', drawing: shower(i => (i % 2 ? sparkle(0, 0, 20, '#9fe6ff') : flatCloud(0, 0, 0.6))) },
    {
      name: 'blast',
      drawing: drawing(
        260,
        260,
        path(spikes, '#ff3355', outlined('#5c0a2e', 5)) + at(52, 52, path(spikes, '#ffd94d'), 0.6),
        { scale: 1.25 },
      ),
    },
  ];
  const grow = both([
    [0, 0.2, 'quintOut'],
    [ms, 1.3],
  ]);
  // Fully visible until 270, then gone at 600, while `grow` is still spreading the pieces.
  const fade: Key[] = [
    [0, 1],
    [ms * 0.45, 1],
    [ms, 0],
  ];
  // One row for each clip, in the order of their numbers: `play1` for a good line, `play2` for a
  // stopped one and `play3` for one that gets through.
  const shown = [
    ['light', 'ring', 'hearts'],
    ['ring', 'puff'],
    ['light', 'blast'],
  ];
  // Only the pieces of a clip's own row grow, but the second object names every piece, since those
  // left out must be hidden: in `play2` ring and puff fade, while light, hearts and blast are
  // `hidden`. A new piece is therefore kept out of the other clips by itself.
  const clips = shown.map((names, i) =>
    clip(
      `play${i + 1}`,
      ms,
      Object.fromEntries(names.map(name => [name, grow])),
      Object.fromEntries(pieces.map(({ name }) => [name, names.includes(name) ? { alpha: fade } : hidden])),
    ),
  );
  return assemble([-130, -130, 260, 260], pieces, clips);
}
