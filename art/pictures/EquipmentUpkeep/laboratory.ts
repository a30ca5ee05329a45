/** The clean room in which chips are set: a board with six sockets, the chips, and the engineer. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { chipTones, deep, shade, veil } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { deepBrass, screw, steel, wire } from './light';

/** The board's size, and the middles of the device and of the sockets on it. */
export const board = {
  width: 440,
  height: 716,
  middle: [220, 346],
  sockets: [
    [220, 84],
    [362, 212],
    [362, 442],
    [220, 572],
    [78, 442],
    [78, 212],
  ],
};

const cyan = '#5ff0e0';

export const laboratory = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#14245e', '#1b3f7d 60', '#1a1a55')) +
      all(12, i => rect(i * 64 + 10, 0, 2, 1280, '#7fe0ff14')) +
      all(20, i => rect(0, i * 64, 720, 2, '#7fe0ff14')) +
      halo(490, 560, 420, cyan, 0.3) +
      halo(620, 1060, 200, '#ff8fd0', 0.35) +
      stroke('M330 900 q-6 70 20 200 M362 900 q20 90 -10 200', '#0c1440', 9) +
      stroke('M330 900 q-6 70 20 200', '#ff6fa8', 5) +
      stroke('M362 900 q20 90 -10 200', '#ffd76a', 5),
  );

/** From the device to a socket, with one bend. */
function lead(index: number) {
  const [[cx, cy], [x, y]] = [board.middle, board.sockets[index]];
  // Sockets 0 and 3 sit in the device's own column and get a plain upright line.
  if (x === cx) return `M${cx} ${cy} V${y}`;
  const side = Math.sign(x - cx);
  // The line starts 40 off the middle, under the device, and leaves the upright 30 before the
  // socket's height. Socket 1, at 362 212, gets M260 346 V242 L290 212 H362; sockets on the left
  // mirror this through side.
  return `M${cx + side * 40} ${cy} V${y + Math.sign(cy - y) * 30} L${cx + side * 70} ${y} H${x}`;
}

function fineTraces() {
  const next = random('traces');
  const trace = (i: number) => {
    // Even traces start at the left edge and run right, odd ones the other way, two to a row: i =
    // 7 starts at 422 96 and goes left.
    const [x, y, side] = [i % 2 ? 422 : 18, 30 + Math.floor(i / 2) * 22, i % 2 ? -1 : 1];
    const [run, bend] = [24 + Math.round(next() * 70), next() < 0.5 ? -12 : 12];
    return (
      stroke(`M${x} ${y} h${side * run} l${side * 12} ${bend}`, '#2fc4b82e', 2) +
      circle(x + side * (run + 14), y + bend, 3, '#2fc4b847')
    );
  };
  return all(60, trace);
}

const capacitor = (x: number, y: number) =>
  circle(x + 2, y + 3, 15, '#00000059') +
  circle(x, y, 15, '#6a45e0') +
  circle(x, y, 11, steel) +
  stroke(`M${x - 6} ${y} h12 M${x} ${y - 6} v12`, '#7d6cb5', 1.5);

const memory = (x: number, y: number) =>
  all(6, i => rect(x + 5 + i * 11, y - 5, 5, 44, deepBrass, 1)) +
  rect(x, y, 70, 34, down('#3a3560', '#1c1838'), 4) +
  circle(x + 9, y + 9, 3, '#ffffff59');

export function circuitBoard() {
  const {
    width,
    height,
    middle: [x, y],
  } = board;
  // Nine strips each way run right through under the device: 160 long beneath a square of 144,
  // they stick out 8 on all four sides. They must be painted before the device, which hides their
  // crossing.
  const pins = times(
    9,
    i => rect(x - 68 + i * 16, y - 80, 8, 160, deepBrass, 2) + rect(x - 80, y - 68 + i * 16, 160, 8, deepBrass, 2),
  );
  return drawing(
    width,
    height,
    rect(3, 3, width - 6, height - 6, down('#0a2238', '#07182e'), 26, edged('#39d0c4', 4)) +
      fineTraces() +
      halo(x, y, 190, cyan, 0.3) +
      all(6, i => stroke(lead(i), '#b98a3a', 6) + stroke(lead(i), '#4a3414', 2)) +
      pins.join('') +
      rect(x - 72, y - 72, 144, 144, down('#2c2860', '#15123a'), 18, edged('#8fe0ff', 2.5)) +
      capacitor(58, 76) +
      capacitor(96, 58) +
      capacitor(100, 102) +
      memory(40, 612) +
      memory(330, 612) +
      all(18, i => rect(80 + i * 16, height - 24, 10, 18, deepBrass, 2)) +
      screw(24, 24, 8) +
      screw(24, height - 24, 8) +
      screw(width - 24, height - 24, 8),
  );
}

/** The lead of a socket that holds a chip; as large as the board, so that it needs no placing. */
export const litLead = (index: number) => {
  const [[cx, cy], [x, y]] = [board.middle, board.sockets[index]];
  // Two outlines, the whole board and a square of 160 around the device, run in opposite
  // directions. Under SVG's default nonzero rule they cancel inside the square, which leaves a
  // hole, so the glowing wire stops at the pins instead of crossing the device. Turning the inner
  // one round would close the hole, and 440 and 716 must follow the board's size.
  const reach = `M${cx - 220} 0 h440 V716 h-440Z M${cx - 80} ${cy - 80} v160 h160 v-160Z`;
  return drawing(
    board.width,
    board.height,
    `<clipPath id="outside"><path d="${reach}"/></clipPath><g clip-path="url(#outside)">${wire(lead(index), '#2fffe6', 8)}</g>` +
      halo(x, y, 78, cyan, 0.9),
    { scale: 0.6 },
  );
};

/**
 * Strips 122 long run under a body of 108 and show 7 at either end. The contacts fill a 5 by 5
 * grid: number 7 is in column 2, row 1, at 62 46.
 */
export const socket = () =>
  drawing(
    124,
    124,
    all(6, i => rect(24 + i * 14, 1, 7, 122, deepBrass, 2) + rect(1, 24 + i * 14, 122, 7, deepBrass, 2)) +
      rect(8, 8, 108, 108, down('#4a5a94', '#232a5c'), 16) +
      rect(14, 14, 96, 96, down('#04091c', '#0d1838'), 12) +
      all(25, i => circle(30 + (i % 5) * 16, 30 + Math.floor(i / 5) * 16, 1.8, '#ffd76a40')),
  );

export const plus = () =>
  drawing(64, 64, halo(32, 32, 32, '#13ff52', 0.4) + wire('M32 15 V49 M15 32 H49', '#3dff85', 7));

export const textPlate = () => drawing(60, 40, rect(0, 0, 60, 40, '#040a1cf0', 12), { grid: '14,14,14,14' });
export const markBed = () => drawing(24, 24, circle(12, 12, 10.5, '#0d0830', edged('#7f6bd0', 1.5)));

/** The desk in front of the engineer. */
export const desk = () =>
  drawing(
    450,
    190,
    path('M20 108 H450 V134 H0Z', down('#c9d8ff', '#f4f7ff')) +
      rect(0, 132, 450, 58, down('#4a55b8', '#272a78')) +
      rect(0, 132, 450, 4, across('#5ff0e0', '#ff8fd0')) +
      oval(70, 122, 44, 6, '#27306f40') +
      icon('microscope', 26, 36, 88) +
      rect(124, 62, 92, 60, down('#f4f0ff', '#b4a8dc'), 8) +
      rect(131, 69, 62, 44, '#07182e', 5) +
      wire('M135 92 h10 l6 -15 9 29 7 -20 4 6 h18', cyan, 2) +
      circle(204, 80, 5, '#ff6fa8') +
      circle(204, 100, 5, '#ffc94d') +
      place(chip(2, 2), 226, 88, 40),
  );

/**
 * The selection window spreads this same look and only then sets mood and pose, so its bust
 * matches the engineer; a change here reaches both.
 */
const coat: Look = {
  man: true,
  hair: 'crop',
  hairColor: '#5a6fd0',
  eye: '#2fa8b8',
  outfit: 'smart',
  main: '#f4f7ff',
  accent: '#2fcfb8',
  mood: 'smile',
  extra: 'glasses',
};
export const engineer = () => figureSkeleton(coat, 480, 1);

/** Charm, talent, presence, company. */
const chipSigns = [
  'M0 13 C-24 -3 -11 -19 0 -7 C11 -19 24 -3 0 13Z',
  'M-5 -11 L12 -15 V6 a6 5 0 1 1 -4 -4.6 V-7 L-1 -5 V10 a6 5 0 1 1 -4 -4.6Z',
  'M4 -16 L-11 3 H-2 L-4 16 L11 -4 H2Z',
  'M-9 -12 H9 q6 0 6 6 V2 q0 6 -6 6 H0 L-8 15 V8 q-7 0 -7 -6 V-6 q0 -6 6 -6Z',
];

/** Each level has more legs than the one before; gold comes at the third, wings of light at the fifth. */
export function chip(type: number, level: number) {
  // Types count from 1 and wrap round the tones. The signs wrap by their own count of four, so
  // type 5 takes the sign of type 1.
  const tone = chipTones[(type - 1) % chipTones.length];
  // Half the side of the body: 24.6 at level 1, 31 at level 5.
  const half = 23 + 1.6 * level;
  const legs = level + 1;
  const metal = level < 3 ? steel : deepBrass;
  const leg = (i: number) => {
    // Spreads the legs evenly over 1.6 times half, around the middle, and takes off half a leg's
    // width of 5. Level 1 has two, starting at -12.34 and 7.34. One call lays an upright and a
    // level strip, each 9 longer than the body at both ends, so it serves all four sides.
    const at = ((i + 0.5) / legs - 0.5) * half * 1.6 - 2.5;
    return rect(at, -half - 9, 5, 2 * half + 18, metal, 2) + rect(-half - 9, at, 2 * half + 18, 5, metal, 2);
  };
  const square = (r: number, fill: string, more = '') => rect(-r, -r, 2 * r, 2 * r, fill, r / 3.2, more);
  // Strips and light lie under the body, which hides all but their ends. The trimmings add up:
  // gold strips from level 3, a pale rim from 4, the turned square from 5 and a sparkle from 6.
  const body =
    (level > 4 ? group('rotate(45)', square(half + 1, veil('#fff6c9', 0.9))) : '') +
    all(legs, leg) +
    square(half, down(shade(tone, 0.4), tone, deep(tone, 0.25)), edged(level > 3 ? '#fff1b8' : deep(tone, 0.5), 2.5)) +
    square(half - 7, down(deep(tone, 0.55), deep(tone, 0.2))) +
    group(`scale(${0.85 + level * 0.06})`, path(chipSigns[(type - 1) % chipSigns.length], down('#ffffff', '#ffeeb0'))) +
    (level > 5 ? sparkle(-half, -half, 13) : '');
  // Kept out of the body's scaling, so the digit has one size at all levels. The shift by -60
  // below puts its middle at 18 78, in the lower left corner.
  const number = circle(78, 78, 14, deep(tone, 0.6), edged('#fff', 2.5)) + text(78, 85.5, `${level}`, 21, '#fff');
  // At level 5 the strips reach (31 + 9) * 1.14 = 45.6 from the middle, close to the edge of the
  // 96 square, so a larger scale would cut them.
  return drawing(96, 96, group('translate(48 47) scale(1.14)', body) + group('translate(-60 0)', number));
}

/** The engineer with one chip of each kind, for the window in which one is chosen. */
export const selection = () =>
  drawing(
    600,
    204,
    clip(
      rect(0, 0, 600, 204, '#000', 20),
      rect(0, 0, 600, 204, down('#14245e', '#1b4f8d')) +
        all(12, i => rect(i * 54 + 8, 0, 2, 204, '#7fe0ff1f') + rect(0, i * 24, 600, 2, '#7fe0ff1f')) +
        halo(140, 90, 150, cyan, 0.45) +
        place(bust({ ...coat, mood: 'laugh', pose: 'wave' }, 240, 200, 440), 14, 8, 240) +
        chipTones
          .map((tone, i) => {
            // Heights alternate because chips drawn 84 wide stand only 78 apart; i = 1 lies at 378
            // 62, 30 above its neighbours.
            const [x, y] = [300 + i * 78, i % 2 ? 62 : 92];
            return (
              halo(x, y, 62, tone, 0.9) +
              stroke(`M${x} ${y + 30} V176`, veil(tone, 0.5), 4) +
              place(chip(i + 1, 5), x - 42, y - 42, 84)
            );
          })
          .join('') +
        rect(0, 176, 600, 28, down('#4a55b8', '#272a78')) +
        rect(0, 172, 600, 6, '#f4f7ff') +
        rect(0, 178, 600, 3, across('#5ff0e0', '#ff8fd0')),
    ),
  );

/** Two pads and the way between them, for the chip as it is and as it will be. */
export const upgradeStage = () =>
  drawing(
    580,
    230,
    rect(2, 2, 576, 226, down('#0f2c54', '#07182e'), 22, edged('#39d0c4', 3)) +
      all(9, i =>
        stroke(
          `M14 ${24 + i * 23} h${30 + ((i * 37) % 40)} M566 ${24 + i * 23} h-${20 + ((i * 53) % 30)}`,
          '#2fc4b847',
          2,
        ),
      ) +
      [-36, 36].map(y => stroke(`M140 ${115 + y} H440`, '#b98a3a', 4)).join('') +
      halo(140, 115, 112, cyan, 0.45) +
      halo(440, 115, 112, '#ffd76a', 0.8) +
      place(socket(), 62, 37, 156) +
      place(socket(), 362, 37, 156),
  );
