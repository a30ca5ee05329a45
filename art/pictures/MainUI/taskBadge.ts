/** The medal at the head of the main task's bar. */
import { circle, down, drawing, group, outlined, path, rect, stroke } from '../../drawing';
import { colour, veil } from '../../palette';
import { all, sparkle, warmBrass } from '../../shapes';

/**
 * Nothing clips the face, so it has to be drawn for the violet disk of radius 33.5 about (42, 41).
 * The goal's target, radius 25 about (40, 44), fits. The face comes after the pale gloss, which
 * would otherwise lie over it, and before the sparkle on the rim.
 */
const badge = (face: string) =>
  drawing(
    84,
    84,
    circle(42, 44, 40, veil(colour.night, 0.45)) +
      circle(42, 41, 39.5, warmBrass, outlined('#a8620c', 1.5)) +
      circle(42, 41, 33.5, down('#9a6bff', '#4a22a8'), outlined('#b8740f', 1.5)) +
      path('M11 36 A31.5 31.5 0 0 1 73 36 Q42 24 11 36Z', '#ffffff30') +
      face +
      sparkle(71, 13, 9, '#ffffff'),
  );

/**
 * The given height is the middle of the line, with the box reaching 3.5 to either side. The
 * checklist calls this for 34, 45 and 56 and ticks the first two. The tick rises to 5 above the
 * middle and runs 2 past the box, so it has to be painted after it.
 */
const entry = (y: number, isTicked: boolean) =>
  rect(29, y - 3.5, 7, 7, '#ffffff', 2, outlined('#b9a3e8', 1.3)) +
  stroke(`M41 ${y} H55`, '#9c86d4', 2.8) +
  (isTicked ? stroke(`M29 ${y - 1} l3 3.5 6 -7.5`, colour.rose, 2.8) : '');

/** While the player is new: a clipboard and its pencil. */
export const checklist = () =>
  badge(
    group(
      'rotate(-8 42 42)',
      rect(21, 17, 42, 51, down('#ffb866', '#d9772b'), 6, outlined('#7a3a10', 1.5)) +
        rect(25, 22, 34, 42, down('#ffffff', '#f3e8ff'), 3) +
        rect(32, 13, 20, 11, warmBrass, 4, outlined('#7a3a10', 1.5)) +
        all(3, i => entry(34 + 11 * i, i < 2)),
    ) +
      group(
        'translate(55 64) rotate(36)',
        path('M0 0 L-4.5 -9 V-30 H4.5 V-9Z', '#ffe9c4', outlined('#7a1c48', 1.5)) +
          rect(-4, -29.5, 8, 20, down('#ff9cc6', colour.rose)) +
          path('M0 0 L-2 -4 H2Z', colour.ink),
      ),
  );

/** Later: an arrow in the middle of a target. */
export const goal = () =>
  badge(
    circle(40, 47, 25, veil(colour.night, 0.4)) +
      all(4, i => circle(40, 44, 25 - 6.3 * i, i % 2 ? down('#ff7ab3', '#e02f74') : down('#ffffff', '#eadcff'))) +
      stroke('M40 44 L62 22', '#7a3a10', 5.5) +
      stroke('M40 44 L62 22', '#ffd76a', 3) +
      path('M54 30 V20 L63 11 64 20 73 21 64 30Z', down('#9fe6ff', '#2f9be8'), outlined('#ffffff', 1.5)),
  );
