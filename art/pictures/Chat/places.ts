/** The roof from which one calls to the whole city, and the two windows between which friends whisper. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  fade,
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
import { gloss } from '../../palette';
import { cloud, skyline, stars, sun } from '../../scenes';
import { all, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

/**
 * The feet stand at y 230 whatever `y` is, but the braces hang 34 and 64 units below the top. They
 * suit a mast about 80 high, like the one at y 150.
 */
const mast = (x: number, y: number) =>
  all(3, i => circle(x, y, 22 + i * 18, 'none', outlined(['#fff3c9aa', '#fff3c966', '#fff3c933'][i], 3))) +
  stroke(`M${x - 22} 230 L${x} ${y} L${x + 22} 230 M${x - 8} ${y + 34} h16 l-23 30 h30`, '#5a35b0', 4) +
  circle(x, y, 8, '#ffe184');

/**
 * Without its tail the bubble reaches from x 262 to 436, and the words are set at its middle, 349.
 */
const title = () =>
  path(
    'M286 22 H412 q24 0 24 24 v22 q0 24 -24 24 H312 l-34 20 l8 -20 q-24 0 -24 -24 v-22 q0 -24 24 -24Z',
    down('#ffffff', '#ffe6f4'),
    outlined('#ff8fc4', 4),
  ) + text(349, 73, '聊 天', 44, gloss.grape[2]);

export function rooftop() {
  // The stars and both skylines draw from this in turn, so changing their order or number alters
  // the later ones.
  const next = random('rooftop');
  // Layered by distance: the mast stands in front of the far skyline and behind the near one.
  const sky =
    rect(0, 0, 720, 300, down('#4a2cb0', '#a65fd9 40', '#ff9cb8 66', '#ffd9a0 85')) +
    stars(next, 36, 120) +
    cloud(30, 110, 0.7, '#f6b8ec') +
    cloud(690, 130, 0.6, '#f6b8ec') +
    skyline(next, 230, 90, '#b878dc', null, 40) +
    mast(358, 150) +
    skyline(next, 250, 70, '#7a4cc9', '#ffe9a0', 54);
  // The clip is 340 high with corners of 40, so the lower ones begin just at the picture's edge of
  // 300. Only the upper corners come out round.
  return drawing(
    720,
    300,
    clip(rect(0, 0, 720, 340, '#000000', 40), sky) +
      stroke('M2 240 V40 Q2 2 40 2 H680 Q718 2 718 40 V240', '#d9c6ff', 4) +
      title(),
  );
}

/** The hand holds its things upside down. */
const held = (look: Look, thing: string) => () =>
  holdingUp(look, drawing(140, 140, group('rotate(180 70 70)', thing)), 150);

/**
 * Drawn the right way up in a square of 140. `held` turns it about the middle, (70, 70), so a
 * thing must keep to that square.
 */
const megaphone =
  rect(52, 70, 20, 56, gloss.grape[1], 8) +
  path('M30 46 L118 8 V104 L30 76Z', down('#ffffff', '#ffd0e6'), outlined(gloss.rose[2], 3)) +
  path('M66 31 L84 23 V93 L66 87Z', gloss.rose[1]) +
  rect(14, 44, 22, 34, gloss.gold[1], 8) +
  oval(118, 56, 13, 49, gloss.rose[1], outlined('#ffffff', 3)) +
  oval(120, 56, 6, 20, gloss.rose[2]);

/**
 * The middle message is set 13 units to the right and has another colour, so that the three read
 * as a talk between two.
 */
const phone =
  rect(36, 4, 68, 118, '#35207a', 13, outlined('#d9c6ff', 3)) +
  rect(42, 14, 56, 98, down('#e9f8ff', '#bfe8ff'), 7) +
  all(3, i => rect(i % 2 ? 60 : 47, 24 + i * 24, 33, 16, i % 2 ? gloss.rose[1] : gloss.grape[0], 7));

/**
 * `held` returns a function, so the figure is drawn when the picture is asked for and not on
 * loading. `listener` works the same way.
 */
export const caller = held(
  {
    hair: 'twin',
    hairColor: '#ffc45c',
    eye: '#3f8fd0',
    outfit: 'street',
    main: '#ff6fae',
    accent: '#fff3c9',
    mood: 'laugh',
    extra: 'ribbon',
  },
  megaphone,
);
export const listener = held(
  {
    man: true,
    hair: 'curly',
    hairColor: '#4a4f9c',
    eye: '#7a5fd0',
    outfit: 'campus',
    main: '#3fb8a0',
    accent: '#ffe08a',
    mood: 'wink',
    extra: 'headphones',
  },
  phone,
);

/**
 * Each lies around (0, 0), so that `doodled` can tilt it on the spot. Their number, 4, is written
 * out there as well.
 */
const doodles = [
  'M-16 -12 h32 q6 0 6 6 v12 q0 6 -6 6 h-18 l-10 8 v-8 h-4 q-6 0 -6 -6 v-12 q0 -6 6 -6Z',
  'M0 15 C-28 -4 -14 -24 0 -9 C14 -24 28 -4 0 15Z',
  'M0 -18 Q3 -3 18 0 Q3 3 0 18 Q-3 3 -18 0 Q-3 -3 0 -18Z',
  'M-6 10 V-14 L14 -18 V6 M-6 10 a5 5 0 1 1 -1 -3 M14 6 a5 5 0 1 1 -1 -3',
];

/**
 * Scatters the doodles in rows of six, `top` being the middle of the first row. The opacity
 * belongs in `color`; both callers keep it very low, so that the pattern stays behind the text.
 */
function doodled(top: number, rows: number, color: string) {
  // Its own source of numbers, so the tilts don't disturb the stars or skylines of the caller.
  const next = random('doodles');
  // Adding `row` to the index keeps columns from repeating: two rows further down the index grows
  // by 12, which alone would give the same doodle, but with `row` it grows by 14.
  return all(rows * 6, i => {
    const row = Math.floor(i / 6);
    // Odd rows are shifted by half a step. For i = 8 the row is 1, so x is 2 * 130 + 65 + 10 = 335
    // and y is `top` + 104.
    const [x, y] = [(i % 6) * 130 + (row % 2) * 65 + 10, top + row * 104];
    return group(
      `translate(${x} ${y}) rotate(${Math.round(next() * 50 - 25)})`,
      stroke(doodles[(i + row) % 4], color, 3),
    );
  });
}

/** A balloon that carries a letter over the town. */
const balloon = (x: number, y: number, size: number, tone: string) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    stroke('M-22 40 L-10 74 M22 40 L10 74', '#cdb4f2', 3) +
      path('M0 -52 C44 -52 52 -4 22 40 H-22 C-52 -4 -44 -52 0 -52Z', down('#ffffff', tone)) +
      path('M0 -52 C14 -40 14 10 8 40 H-8 C-14 10 -14 -40 0 -52Z', '#ffffff80') +
      rect(-12, 74, 24, 18, '#dcc2f5', 5),
  );

/** The sky over the town, in tones so light that every bubble can be read on it. */
export function wallpaper() {
  // Used by the two skylines, the paler one first. A third put before them would change both.
  const next = random('wallpaper');
  // Doodles go in before the glow, clouds and balloons, which cover them. The last gradient starts
  // at y 700 and veils the foot of the town.
  return drawing(
    720,
    816,
    rect(0, 0, 720, 816, down('#fffaff', '#f1e6ff 8', '#e9dcff 55', '#ffdcee')) +
      doodled(60, 5, '#7c4dff12') +
      circle(560, 640, 190, radial('#fff6dccc', '#fff6dc00')) +
      circle(560, 640, 58, '#fff8e6') +
      cloud(120, 520, 1.1, '#ffffff') +
      cloud(640, 470, 0.9, '#ffffff') +
      cloud(400, 610, 0.7, '#fff4fb') +
      balloon(590, 330, 0.9, '#ffc9e2') +
      balloon(150, 400, 0.6, '#d3c0ff') +
      fade(0.6, skyline(next, 816, 170, '#d6bcf5', null, 62) + skyline(next, 822, 110, '#c8a9f0', '#fff3d6', 76)) +
      rect(0, 700, 720, 116, down('#ffe3f100', '#ffe3f1cc')),
    { scale: 1 },
  );
}

/** The left one; its can points to the middle. */
const house = (wall: string, curtain: string, friend: string) =>
  path('M-10 136 L110 96 L206 136Z', '#24145c') +
  rect(0, 134, 190, 180, down(wall, '#2f1c74')) +
  circle(112, 216, 110, radial('#ffd98a66', '#ffd98a00')) +
  rect(52, 156, 120, 116, down('#fff3c9', '#ffbf80'), 14, outlined('#fff8ee', 5)) +
  path('M54 158 h34 q-2 50 -34 72Z', curtain) +
  icon(friend, 80, 186, 86) +
  rect(40, 268, 144, 12, '#e9d8ff', 5) +
  icon('potted-plant', 36, 230, 42) +
  group('rotate(8 176 232)', rect(160, 219, 36, 26, down('#ffffff', '#b9b4d8'), 5) + rect(171, 219, 13, 26, curtain));

/**
 * The right house is the left one mirrored, x becoming 720 - x. So the string from can to can runs
 * from 196 to 524 at the same height, and moving the can in `house` means moving both ends.
 */
export function windows() {
  const next = random('windows');
  // The dark sheet from y 286 down is painted over the houses, whose walls end at 314, and fades
  // in so that no edge shows. The eight rows of doodles end at y 380 + 7 * 104 = 1108.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1c1250', '#4a2ca0 16', '#9a56c4 24')) +
      stars(next, 50, 260) +
      sun(360, 150, 32) +
      cloud(430, 170, 0.45, '#b79bff') +
      skyline(next, 320, 80, '#5a35a8', '#ffe9a0', 40) +
      house('#6a42c9', '#ff8fc4', 'cat-face') +
      group('translate(720 0) scale(-1 1)', house('#4a58c0', '#6fd0f5', 'rabbit-face')) +
      stroke('M196 235 Q360 280 524 235', '#ffe9f4', 2.5) +
      rect(0, 286, 720, 994, down('#2f1c7400', '#2f1c74 3', '#3a2288 60', '#5a2c9c')) +
      doodled(380, 8, '#ffffff0d'),
    { scale: 1.25 },
  );
}

/**
 * The letter, 108 wide from (46, 24), has its middle at (100, 78), that of the glow.
 */
export const firstWord = () =>
  drawing(
    200,
    150,
    circle(100, 78, 72, radial('#b79bff66', '#b79bff00')) +
      place(drawing(96, 96, icon('love-letter', 0, 0, 96)), 46, 24, 108) +
      sparkle(26, 40, 11, '#ffe184') +
      sparkle(176, 112, 8),
  );

/** A speech bubble that has dozed off. */
export const silence = () =>
  drawing(
    260,
    190,
    oval(124, 178, 84, 9, '#7c4dff22') +
      path(
        'M80 40 H168 q46 0 46 46 v16 q0 46 -46 46 H104 l-42 24 l8 -26 q-36 -8 -36 -44 v-16 q0 -46 46 -46Z',
        down('#ffffff', '#f3eaff'),
        outlined('#b79bff', 4),
      ) +
      stroke('M78 90 q12 12 24 0 M146 90 q12 12 24 0', '#5a35b0', 5) +
      oval(124, 114, 7, 9, '#5a35b0') +
      all(2, i => oval(72 + i * 104, 112, 13, 8, '#ffb3d4')) +
      text(222, 44, 'z', 30, gloss.grape[0]) +
      text(244, 26, 'Z', 30, gloss.grape[1]),
  );

/**
 * The disc is 56 high and the band 50, so it stands out by 3 above and below. Disc and icon share
 * the middle (32, 30).
 */
export const announcement = () =>
  drawing(
    520,
    60,
    rect(2, 6, 516, 50, across('#4f2bb0f0', '#8a3fb8f0', '#4f2bb0f0'), 25, edged('#ffd76a', 3)) +
      circle(32, 30, 28, down(gloss.gold[0], gloss.gold[1]), edged('#fff', 3)) +
      icon('loudspeaker', 12, 10, 40),
  );
