/** The slots of the parts: empty, chosen, and with a level. */
import { blur, circle, down, drawing, edged, outlined, path, rect, stroke } from '../../drawing';
import { colour, deep, veil } from '../../palette';
import { all } from '../../shapes';
import { wire } from './light';

/**
 * The outer edge is 3 wide around a rect set in by 2, so it reaches 0.5 from the border and is not
 * cut off.
 */
export const socket = () =>
  drawing(
    100,
    100,
    rect(2, 2, 96, 96, down('#1c0f45e6', '#3a2280e6'), 20, edged('#9c7df0', 3)) +
      rect(10, 10, 80, 80, 'none', 14, 'stroke="#b79bff59" stroke-width="2" stroke-dasharray="7 6"'),
  );

/**
 * Three rings on the same rect, widest first, since a later one covers the earlier: a blurred glow
 * 10 wide, gold 7 wide and a pale core 3 wide. The glow ends 9 from the border, which leaves the
 * blur room to fade out.
 */
export function chosen() {
  const ring = (tone: string, width: number) => rect(14, 14, 104, 104, 'none', 23, edged(tone, width));
  return drawing(132, 132, blur(4, ring('#ffd76a', 10)) + ring('#ffb82e', 7) + ring('#fffbe6', 3));
}

export const levelPlate = () =>
  drawing(68, 28, rect(1, 1, 66, 26, down('#452a94', colour.night), 13, edged('#ffd76a', 2)));

const line = '#bba4f7';
/**
 * Fill and edge come from the one tone, so a part keeps a single colour.
 */
const box = (x: number, y: number, width: number, height: number, r: number) =>
  rect(x, y, width, height, veil(line, 0.22), r, edged(line, 3.5));
const ring = (x: number, y: number, r: number) => circle(x, y, r, veil(line, 0.22), edged(line, 3.5));
/**
 * An M inside the path starts a new mark, so one call can draw several separate lines.
 */
const lines = (d: string) => stroke(d, line, 3.5);

/** Microphone, sound card, fill light, camera, headphones, speaker, voice changer, smart software. */
const outlines = [
  box(25, 6, 22, 38, 11) + lines('M16 32 a20 20 0 0 0 40 0 M36 53 V65 M24 66 H48 M26 20 h8 M26 28 h8'),
  box(6, 16, 60, 42, 8) + ring(23, 37, 8) + lines('M23 37 l4 -5 M43 26 V48 M55 26 V48 M39 41 h8 M51 32 h8'),
  ring(36, 26, 21) + ring(36, 26, 11) + lines('M36 48 V57 L23 68 M36 57 L49 68'),
  ring(36, 30, 23) + ring(36, 30, 10) + lines('M29 54 L22 66 H50 L43 54'),
  lines('M11 42 V34 a25 25 0 0 1 50 0 V42') + box(9, 39, 15, 24, 6) + box(48, 39, 15, 24, 6),
  box(16, 5, 40, 62, 8) + ring(36, 46, 11) + ring(36, 20, 5),
  box(7, 11, 58, 50, 9) + lines('M18 33 v6 M27 26 v20 M36 21 v30 M45 29 v14 M54 33 v6'),
  box(11, 21, 50, 40, 11) + ring(36, 9, 4) + lines('M36 14 v7 M26 35 v5 M46 35 v5 M29 50 q7 5 14 0'),
];
/**
 * Parts count from 1: part 1 is the microphone at index 0, part 8 the last entry. The order of the
 * list is therefore fixed by the part numbers.
 */
export const outline = (part: number) => drawing(72, 72, outlines[part - 1]);
export const noPart = () => drawing(72, 72, lines('M24 25 a12 12 0 1 1 18 11 q-6 3 -6 10') + circle(36, 57, 3, line));

export const namePlate = () =>
  drawing(
    200,
    48,
    path('M14 2 H186 L198 24 L186 46 H14 L2 24Z', down('#4a2a9c', '#1f1147'), outlined('#ffd76a')) +
      circle(18, 24, 3.5, '#ffd76a') +
      circle(182, 24, 3.5, '#ffd76a'),
  );

/**
 * The second wire is the first one turned half round the middle: 3,36 becomes 117,84. The wires
 * end 36 from the corner, inside the grid margins of 44, so the corners keep their shape when the
 * pane is stretched.
 */
export const pane = (tone: string, back: string) =>
  drawing(
    120,
    120,
    rect(2, 2, 116, 116, down(back, deep(back, 0.5)), 22, edged(veil(tone, 0.7), 2.5)) +
      rect(8, 8, 104, 104, 'none', 17, edged(veil(tone, 0.16), 2)) +
      wire('M3 36 V24 A21 21 0 0 1 24 3 H36 M117 84 V96 A21 21 0 0 1 96 117 H84', tone, 4),
    { grid: '44,44,44,44' },
  );

/** From what is to what will be. */
export const chevrons = () =>
  drawing(
    96,
    56,
    all(3, i => path(`M${8 + i * 27} 6 h14 l18 22 -18 22 h-14 l18 -22Z`, veil('#ffe184', 0.4 + i * 0.3))),
  );
