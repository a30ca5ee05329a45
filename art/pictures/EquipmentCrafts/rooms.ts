/** The rooms behind the benches. They are drawn in the coordinates of the stage, and begin under the tabs. */
import {
  across,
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
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { polar } from '../../films';
import { deep, shade, veil } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { neon } from '../Equipment/showroom';

/**
 * Stage height at which the rooms begin. Shapes keep stage coordinates and room subtracts this
 * value, so y = 420 on the stage lands on row 230 of a picture.
 */
const top = 190;
export const deepBrass = down('#fff1b8', '#f0a93a', '#b8701c');
export const steel = across('#5a4a9c', '#d9d0ff 35', '#8a78d0 70', '#45357f');

/**
 * The height is bottom minus top: 760 gives a picture 570 tall. The group moves everything up by
 * top, and things are painted in the order given, the first lying farthest back.
 */
const room = (bottom: number, wall: string, ...things: string[]) =>
  drawing(720, bottom - top, group(`translate(0 ${-top})`, rect(0, top, 720, bottom - top, wall) + things.join('')));

const around = (count: number, make: (degrees: number, i: number) => string) =>
  all(count, i => make((i * 360) / count, i));

/**
 * The box holds only the middles, so a bubble, with a radius from 2 to 8, may stick out past its
 * edge. Each takes x, y and radius in that order; another draw in between would move those that
 * follow.
 */
function bubbles(seed: string, x: number, y: number, width: number, height: number, count: number) {
  const next = random(seed);
  const rim = edged('#ffffffaa', 1.5);
  return all(count, () => circle(x + next() * width, y + next() * height, 2 + next() * 6, '#ffffff30', rim));
}

/**
 * y is the surface of the board, so whatever stands on it takes the same y. The shadow starts 8
 * lower and is as thick as the board, so 8 of it shows.
 */
const shelf = (x: number, y: number, width: number, tone: string) =>
  rect(x, y + 8, width, 12, '#12063640', 4) + rect(x, y, width, 12, down(shade(tone, 0.4), tone), 4);

// Composing

const coolant = (x: number, y: number, tone: string) =>
  halo(x + 30, y + 170, 130, tone, 0.35) +
  rect(x + 22, top, 16, y - top, steel) +
  rect(x, y, 60, 420, '#ffffff22', 26) +
  rect(x + 5, y + 70, 50, 350, across(deep(tone, 0.3), `${shade(tone, 0.5)} 40`, deep(tone, 0.2)), 8) +
  bubbles(tone, x + 14, y + 90, 32, 260, 14) +
  rect(x + 9, y + 30, 6, 330, '#ffffff66', 3) +
  [0, 190].map(dy => rect(x - 5, y + dy, 70, 26, steel, 9)).join('');

/**
 * All of it is set around 360 420. The six clamps start 30 degrees off, which leaves the top and
 * the bottom free, and the disc of radius 188 is painted after them to hide their inner ends. The
 * bulbs sit at radius 179, halfway across the rim between 170 and 188.
 */
const reactor = () =>
  halo(360, 420, 330, '#ff5fb0', 0.7) +
  path('M270 540 H450 L500 740 H220Z', across('#2a1560', '#6a45c0', '#2a1560')) +
  around(6, turn =>
    group(`rotate(${turn + 30} 360 420)`, rect(330, 208, 60, 60, steel, 12) + rect(346, 217, 28, 8, '#7fe0ff', 4)),
  ) +
  circle(360, 426, 192, '#12063666') +
  circle(360, 420, 188, down('#e6dcff', '#8d76dc 45', '#3d2888')) +
  circle(360, 420, 170, down('#2a1260', '#5a34b0')) +
  around(24, turn => group(`rotate(${turn} 360 420)`, circle(360, 241, 3.5, '#fff6d6'))) +
  circle(360, 420, 140, radial('#fff6fb', '#ff9ccf 40', '#c23aa8 75', '#4a1688')) +
  neon('M220 420 a140 140 0 1 0 280 0 a140 140 0 1 0 -280 0', '#ff7fc4', 4);

const plates = () =>
  all(30, i => {
    // Six columns of 120 fill the width of 720, and plate 8 falls in column 2, row 1, at 240 306.
    // Five rows of 116 reach 770, past the hall's end at 760, so no bare strip is left.
    const [x, y] = [(i % 6) * 120, top + Math.floor(i / 6) * 116];
    const rivets = [12, 108].map(dx => circle(x + dx, y + 14, 3, '#ffffff26')).join('');
    return rect(x + 3, y + 3, 114, 110, down('#ffffff12', '#12063626'), 10) + rivets;
  });

export const reactorHall = () =>
  room(760, down('#2a1060', '#5a1f8f'), plates(), coolant(22, 320, '#3fc1ff'), coolant(100, 400, '#ffb82e'), reactor());

// Software stages

function rack(x: number, y: number) {
  const next = random(`rack ${x}`);
  const lamps = (at: number) =>
    all(4, n => circle(x + 20 + n * 13, at + 15, 3.5, ['#5dffb0', '#ffd76a', '#27407a'][Math.floor(next() * 3)]));
  const unit = (at: number) =>
    rect(x + 8, at, 134, 30, down('#2f4a94', '#1c2c66'), 5) +
    lamps(at) +
    all(6, n => rect(x + 84 + n * 8, at + 8, 3, 14, '#0d1440'));
  return rect(x, y, 150, 440, '#101a4a', 12, edged('#4a6fd0', 3)) + all(11, i => unit(y + 12 + i * 37));
}

function code(x: number, y: number) {
  const next = random('code');
  const line = (row: number) => {
    let at = x + Math.floor(next() * 3) * 22;
    return all(6, () => {
      const width = 18 + next() * 52;
      // The position moves past the word before the word is drawn, so the bar starts one width
      // back and 9 after the last one. From 66, a width of 30 moves it to 105 and the bar covers
      // 75 to 105.
      at += width + 9;
      return rect(
        at - width,
        y + row * 21,
        width,
        7,
        veil(['#7fe0ff', '#ff9cd8', '#ffe184'][Math.floor(next() * 3)], 0.16),
        3,
      );
    });
  };
  return all(12, line);
}

const stickyNote = (x: number, y: number, turn: number, tone: string, words: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    rect(2, 3, 62, 46, '#0d144055') + rect(0, 0, 62, 46, down(shade(tone, 0.4), tone)) + text(31, 30, words, 16),
  );

const monitor = () =>
  halo(280, 400, 400, '#3fc1ff', 0.5) +
  path('M245 560 H315 L330 640 H230Z', steel) +
  rect(16, 214, 528, 358, down('#f2f6ff', '#9fb4ec'), 24) +
  rect(28, 226, 504, 322, down('#10205e', '#1d4aa8'), 14) +
  code(44, 286) +
  path('M28 268 V240 q0 -14 14 -14 H518 q14 0 14 14 V268Z', down('#4f8df0', '#2f62cc')) +
  ['#ff6f91', '#ffd76a', '#5dffb0'].map((tone, i) => circle(52 + i * 22, 247, 7, tone)).join('') +
  text(280, 255, '软件更新中心', 22, '#ffffff') +
  path('M400 268 H470 L330 548 H260Z', '#ffffff0a') +
  circle(280, 560, 4, '#25c48d') +
  stickyNote(470, 520, -7, '#ffe184', '无BUG');

export const serverRoom = () =>
  room(
    640,
    down('#14205e', '#24469c'),
    rack(560, 206),
    stroke('M0 204 Q140 236 280 200 T560 210', '#0d1440', 6),
    monitor(),
  );

// Software stars

function nightSky() {
  // One generator feeds stars and skyline. The 130 stars take four numbers each before the roofs
  // take theirs, so changing the number of stars also reshapes the skyline.
  const next = random('observatory');
  const constellation = [
    [70, 330],
    [130, 270],
    [215, 285],
    [280, 235],
    [370, 270],
    [450, 240],
    [505, 300],
  ];
  return (
    rect(0, top, 720, 460, down('#0f0b45', '#37228f 55', '#b25ac0')) +
    group('rotate(-22 300 380)', oval(300, 380, 380, 90, radial('#c9a8ff77', '#c9a8ff00'))) +
    all(130, () => circle(next() * 720, top + next() * 400, 0.6 + next() * 1.4, veil('#ffffff', 0.4 + next() * 0.6))) +
    stroke(`M${constellation.join(' L')}`, '#ffe9a877', 2) +
    constellation.map(([x, y]) => halo(x, y, 22, '#ffe184') + sparkle(x, y, 11, '#fff6d6')).join('') +
    all(18, i => rect(i * 40, 545 + next() * 45, 36, 110, '#2c1868', 3))
  );
}

function dome() {
  // The arch peaks at 470 - 268 = 202, so the widest frame stroke, 8 to each side, stays below the
  // room's top at 190. The base at 650 lies past the room's end at 640, which hides the frame's
  // lower edge.
  const opening = 'M8 650 V470 A272 268 0 0 1 552 470 V650Z';
  const rib = (i: number) => stroke(`M280 470 l${polar(Math.PI * (1 + i / 12), 560).join(' ')}`, '#ffd76a33', 4);
  // The ribs come first so that the sky covers them inside the opening. Three strokes on one line,
  // from 16 wide down to 2, give the frame dark edges and a bright middle.
  return (
    all(13, rib) +
    clip(path(opening, '#fff'), nightSky()) +
    stroke(opening, '#8a5218', 16) +
    stroke(opening, '#ffd76a', 9) +
    stroke(opening, '#fff6d6', 2)
  );
}

/**
 * The rod hangs from the room's top, and the disc hides its lower end. The ring is one curve in
 * front of the disc: for r = 20 at x = 560 it runs from 540 to 580 and sags 10.5 before the tilt.
 */
const planet = (x: number, y: number, r: number, tone: string) =>
  stroke(`M${x} ${top} V${y}`, '#ffd76a99', 2) +
  circle(x, y, r, down(shade(tone, 0.5), deep(tone))) +
  group(
    `rotate(-18 ${x} ${y})`,
    stroke(`M${x - r} ${y - 4} c${-r * 1.6} ${r * 0.7} ${r * 3.6} ${r * 0.7} ${2 * r} 0`, '#fff1b8', 3),
  );

export const observatory = () =>
  room(
    640,
    down('#2a1868', '#45268f'),
    dome(),
    planet(560, 240, 20, '#ff9cc8'),
    planet(672, 256, 15, '#8fe0ff'),
    planet(44, 232, 15, '#ffd76a'),
  );

// Refreshing

const tiles = () =>
  all(12 * 8, i =>
    rect((i % 12) * 60 + 2, top + Math.floor(i / 12) * 56 + 2, 56, 52, down('#ffffff26', '#ffffff0a'), 7),
  );

/**
 * The point x y is the middle of the base, so a flask stands on a shelf when given the shelf's y.
 * At size 1 the glass rises 83 above it.
 */
export function flask(x: number, y: number, size: number, tone: string) {
  const glass = 'M-9 -78 V-50 L-32 -10 Q-36 0 -24 0 H24 Q36 0 32 -10 L9 -50 V-78Z';
  return group(
    `translate(${x} ${y}) scale(${size})`,
    halo(0, -20, 56, tone, 0.5) +
      path(glass, '#ffffff44', outlined('#ffffff', 2.5)) +
      path('M-16 -34 L-29 -9 Q-31 -3 -23 -3 H23 Q31 -3 29 -9 L16 -34Z', down(shade(tone, 0.4), tone)) +
      rect(-13, -83, 26, 7, '#ffffff', 3) +
      circle(-6, -16, 4, '#ffffffaa') +
      circle(8, -24, 3, '#ffffffaa'),
  );
}

/**
 * Odd tubes are filled 10 lower and their liquid is 10 shorter, so both kinds end 4 above the
 * shelf.
 */
const tubes = (x: number, y: number) =>
  ['#ff7fc4', '#ffd76a', '#8fe0ff', '#b79bff']
    .map(
      (tone, i) =>
        rect(x + 6 + i * 20, y - 58, 13, 56, '#ffffff66', 6) +
        rect(x + 8 + i * 20, y - 40 + (i % 2) * 10, 9, 36 - (i % 2) * 10, tone, 4),
    )
    .join('') + rect(x, y - 26, 86, 7, '#f3eaff', 3);

/**
 * The two pipe strokes repeat the same path, 20 wide and then 13, which leaves a dark edge of 3.5;
 * the two paths must change together.
 */
export const laboratory = () =>
  room(
    610,
    down('#0f4a6e', '#1fa3a8'),
    tiles(),
    halo(340, 460, 280, '#b8fff0', 0.75),
    stroke('M0 350 H200 q20 0 20 20 V420 H260 M720 352 H500 q-20 0 -20 20 V420 H430', '#0b3a5c', 20),
    stroke('M0 350 H200 q20 0 20 20 V420 H260 M720 352 H500 q-20 0 -20 20 V420 H430', '#a8eef0', 13),
    shelf(8, 452, 186, '#d6fff5'),
    tubes(16, 452),
    flask(150, 452, 0.85, '#ff7fc4'),
    bubbles('laboratory', 180, 330, 360, 240, 22),
  );

// Forging

function bricks() {
  const next = random('bricks');
  // Nine bricks of 90 are one more than 720 needs, because odd rows slide 45 to the left: row 1
  // still reaches 763.
  return all(9 * 13, i => {
    const row = Math.floor(i / 9);
    return rect(
      (i % 9) * 90 - (row % 2) * 45 + 2,
      top + row * 36 + 2,
      86,
      32,
      veil('#ff9c7a', 0.08 + next() * 0.16),
      5,
    );
  });
}

function furnace() {
  const mouth = 'M200 660 V490 a140 140 0 0 1 280 0 V660Z';
  // Eleven stones step 18 degrees from -90 to 90 about 340 490, the centre of the arch. Their
  // inner edge lies at 136, inside the mouth's radius of 140, so they cover the cut edge of the
  // fire.
  const stone = (i: number) =>
    group(`rotate(${i * 18 - 90} 340 490)`, rect(317, 316, 46, 38, down('#c98a92', '#7a4468'), 6));
  const jamb = (i: number) => rect(i % 2 ? 476 : 166, 516 + (i >> 1) * 46, 38, 42, down('#c98a92', '#7a4468'), 6);
  const flames = (height: number, fill: string, shift: number) =>
    all(6, i => {
      // The factor gives uneven heights without a generator: 0.7, 1.06, 0.94, 0.82, 0.7 and 1.06
      // for the six flames. Each is 88 wide at steps of 54, so they overlap into one sheet.
      const [x, tip] = [shift + i * 54, height * (0.7 + ((i * 7) % 4) * 0.12)];
      return path(
        `M${x - 44} 660 Q${x - 50} ${660 - tip * 0.5} ${x + 6} ${660 - tip} Q${x} ${660 - tip * 0.6} ${x + 44} ${660 - tip * 0.3} V660Z`,
        fill,
      );
    });
  const fire =
    rect(200, 340, 280, 320, down('#4a0f35', '#e8452f')) +
    flames(270, down('#ff6a2e', '#ffab1f'), 200) +
    flames(180, down('#ffc94a', '#fff6d6'), 224);
  return halo(340, 520, 360, '#ff8a3d', 0.7) + clip(path(mouth, '#fff'), fire) + all(11, stone) + all(6, jamb);
}

const blueprint = () =>
  group(
    'rotate(-5 80 400)',
    rect(21, 346, 124, 132, '#1a062a55', 4) +
      rect(16, 340, 124, 132, down('#4f8df0', '#2f62cc'), 4, edged('#d6ecff', 3)) +
      all(5, i => stroke(`M16 ${362 + i * 22} h124 M${36 + i * 21} 340 v132`, '#ffffff30', 1)) +
      stroke(
        'M46 424 v-20 a32 32 0 0 1 64 0 v20 M46 408 h12 v28 h-12Z M98 408 h12 v28 h-12Z M42 454 h72 M42 449 v10 M114 449 v10',
        '#ffffff',
        3,
      ) +
      circle(78, 344, 6, '#ff5470'),
  );

export const smithy = () =>
  room(
    650,
    down('#35123f', '#6e2450'),
    bricks(),
    furnace(),
    blueprint(),
    shelf(8, 552, 144, '#c9824a'),
    icon('toolbox', 14, 494, 62),
    icon('gear', 88, 502, 52),
  );
