/** The backgrounds of the live room. All have their window, cabinet and rug in the same places, for the furniture. */
import {
  across,
  circle,
  crop,
  down,
  drawing,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
} from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, at, blossom, crescent, flatCloud, glow, heart, shadow, sparkle, star } from '../../shapes';

/**
 * The line where wall meets floor. Walls, boards and the towns of the star roof measure from it,
 * but cabinet, rug and several wall panels use plain numbers that fit 820, so a new value has to
 * be carried into those too.
 */
const floorY = 820;
/**
 * The opening of the window. The views are painted from 380 to 700 across and 260 to 610 down, at
 * least 8 units beyond it on each side; a pane moved further than that would show bare frame
 * behind the view.
 */
const pane = { x: 392, y: 272, width: 292, height: 330 };

/** Boards that run towards the camera. */
const floor = (far: string, near: string, seam: string) =>
  rect(0, floorY, 720, 1280 - floorY, down(far, near)) +
  all(15, i => stroke(`M${360 + (i - 7) * 66} ${floorY} L${360 + (i - 7) * 150} 1280`, seam, 2)) +
  all(5, i => stroke(`M0 ${floorY + 14 * (i + 1.4) ** 2} H720`, seam, 1.2)) +
  rect(0, floorY, 720, 46, down('#2a1a4f40', '#2a1a4f00'));

/**
 * Two ovals of one size, the darker 8 units lower, give the rug its thickness. The pattern is
 * called for 14 points between the dashed line and the rim of the inner oval. The step of 0.449 is
 * a full turn, 6.283, divided by 14, so another count needs another step to close the ring.
 */
const rug = (tone: string, edge: string, pattern: (x: number, y: number) => string) =>
  shadow(360, 1046, 330, 92) +
  oval(360, 1038, 296, 80, deep(edge, 0.2)) +
  oval(360, 1030, 296, 80, edge) +
  oval(360, 1028, 272, 68, radial(shade(tone, 0.55), tone)) +
  oval(360, 1028, 196, 46, 'none', `${outlined('#ffffff99', 3)} stroke-dasharray="12 10"`) +
  all(14, i => pattern(360 + Math.cos(i * 0.449) * 236, 1028 + Math.sin(i * 0.449) * 57));

/**
 * The body runs from 446 to 736 and so leaves the 720 wide picture on the right, while both
 * columns of drawers end inside it, at 716.
 */
const cabinet = (wood: string, front: string, knob: string) =>
  shadow(590, 862, 180, 20) +
  [462, 690].map(x => rect(x, 830, 16, 32, deep(wood, 0.3), 5)).join('') +
  rect(446, 664, 290, 176, down(wood, deep(wood, 0.16)), 10) +
  all(4, i => {
    const [x, y] = [458 + (i % 2) * 134, 682 + Math.floor(i / 2) * 76];
    return rect(x, y, 124, 68, down(shade(front, 0.3), front), 9) + circle(x + 62, y + 34, 7, knob);
  }) +
  rect(434, 646, 300, 24, down(shade(wood, 0.5), wood), 9);

/**
 * Towers are 48 wide and stand 54 apart, each pushed right by up to 12, so neighbours may overlap.
 * Nothing here stops at an edge: the caller picks from and count to span the width it needs.
 */
const skyline = (base: number, tone: string, lit: string, seed: string, from = 0, count = 14, height = 150) => {
  const next = random(seed);
  return all(count, i => {
    const [x, high] = [from + i * 54 + next() * 12, height * (0.4 + next() * 0.6)];
    // Three columns of windows 12 apart, in rows 18 apart. Dividing the height by 22 keeps the
    // rows off the foot: a tower of 150 gets 6 rows, the last from 102 to 111 below the roof. A
    // window that stays dark still takes a number from the series.
    const light = (n: number) =>
      next() < 0.55 ? rect(x + 8 + (n % 3) * 12, base - high + 12 + Math.floor(n / 3) * 18, 7, 9, lit, 1.5) : '';
    return rect(x, base - high, 48, high, tone, 4) + all(3 * Math.floor(high / 22), light);
  });
};

/**
 * The view is given in the coordinates of the whole room and cut to the pane, not moved into it.
 * It is painted over the frame's plate, of which a rim of 14 stays visible, and under the gleam,
 * the bars and the sill.
 */
const windowOnto = (view: string, frame: string) => {
  const { x, y, width, height } = pane;
  return (
    rect(x - 12, y - 8, width + 28, height + 28, '#2a1a4f1f', 18) +
    rect(x - 14, y - 14, width + 28, height + 28, frame, 18) +
    crop(x, y, width, height, view) +
    path(`M${x + 30} ${y + height} L${x + 170} ${y} h54 L${x + 84} ${y + height}Z`, '#ffffff26') +
    rect(x + width / 2 - 5, y, 10, height, frame) +
    rect(x, y + 116, width, 9, frame) +
    rect(x - 26, y + height + 4, width + 52, 18, down(shade(frame, 0.4), deep(frame, 0.12)), 8)
  );
};

/** Bulbs on a cord that sags between two hooks. */
const fairyLights = (from: number, to: number, y: number, sag: number, tones: string[]) =>
  stroke(`M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#6b4a8a99', 2.5) +
  all(7, i => {
    const part = (i + 0.5) / 7;
    // The cord is a quadratic curve whose control point lies 2 * sag down, so its height at part
    // is 4 * sag * part * (1 - part). With hooks at -20 and 360, y 226 and sag 40, bulb 3 has part
    // 0.5 and hangs at x 170, y 226 + 40 + 9 = 275. The list of tones must not be empty.
    const [x, low, tone] = [from + (to - from) * part, y + 4 * sag * part * (1 - part) + 9, tones[i % tones.length]];
    return glow(x, low, 26, tone) + oval(x, low, 6, 8, down('#ffffff', tone));
  });

/** Keeps the controls at the edges readable. */
const vignette =
  rect(0, 0, 720, 260, down('#3a1d7873', '#3a1d7800')) + rect(0, 900, 720, 380, down('#2a1a4f00', '#2a1a4f8c'));

const backdrop = (svg: string) => drawing(720, 1280, svg + vignette);

function creamRoom() {
  const view =
    rect(380, 260, 320, 350, down('#4fa8f5', '#a0d9ff 60', '#ffd9e9')) +
    glow(630, 330, 110, '#fff6c9', 1) +
    flatCloud(470, 340, 1) +
    flatCloud(630, 430, 0.7) +
    skyline(604, '#a0adf0', '#ffffffb0', 'far', 370, 6, 170) +
    skyline(604, '#7a82d9', '#fff3c4', 'near', 396, 6, 100);
  // Later parts cover earlier ones, so the walls come before window, floor and furniture. The
  // hearts form 11 columns and 6 rows, odd columns half a row lower; their x of 64 * column + 51
  // is the middle of the gap between two wall stripes.
  return backdrop(
    rect(0, 0, 720, floorY, down('#f59cc0', '#ffc2c4 45', '#ffdcbd')) +
      all(12, i => rect(i * 64 + 4, 0, 30, 640, '#ffffff2e')) +
      all(66, i => heart((i % 11) * 64 + 51, 130 + Math.floor(i / 11) * 88 + ((i % 11) % 2) * 44, 6, '#ffffff80')) +
      rect(0, 640, 720, 180, down('#c4a5f5', '#9f7be0')) +
      all(7, i => rect(i * 108 - 6, 672, 88, 108, '#ffffff30', 8, outlined('#ffffff8c', 3))) +
      rect(0, 630, 720, 16, down('#ffffff', '#eadcff')) +
      rect(0, floorY - 18, 720, 20, down('#ffffff', '#e6d8fa')) +
      windowOnto(view, '#ffffff') +
      fairyLights(-20, 360, 226, 40, ['#ffd76a', '#ff8fc4', '#8fe0ff']) +
      floor('#e6b088', '#b5756b', '#a8654a40') +
      path('M430 870 H720 V1010 H330Z', down('#fff6d959', '#fff6d900')) +
      cabinet('#d9a578', '#f7dfc2', '#e0a23d') +
      rug('#ffb3d1', '#fff0f6', (x, y) => heart(x, y, 8, '#ffffffd9')),
  );
}

/**
 * The seed is taken from x, so moving a bough sideways also rearranges its blossoms. The wood
 * starts at the origin and grows to the right; a turn of 168 degrees makes it reach in from the
 * right instead.
 */
function bough(x: number, y: number, scale: number, turn: number) {
  const next = random(`bough ${x}`);
  const bloom = (i: number) =>
    blossom(next() * 250, i * 0.9 - 30 + next() * 70, 11 + next() * 9, ['#ffd3e4', '#ffffff', '#ffb3d1'][i % 3]);
  const wood = stroke('M0 0 Q110 -6 240 44 M80 2 Q130 -30 180 -22 M130 12 Q150 50 196 70', '#7a4658', 8);
  return at(x, y, wood + all(40, bloom), scale, turn);
}

function blossomAttic() {
  const next = random('petals');
  const beam = down('#b5715c', '#8a4b47');
  const view =
    rect(380, 260, 320, 350, down('#ff9ec4', '#ffd0c9 60', '#fff0d0')) +
    circle(560, 470, 62, '#fff8e6') +
    path('M380 604 L490 452 Q504 440 518 452 L650 604Z', down('#b79be8', '#e0b0e6')) +
    path('M466 486 L490 452 Q504 440 518 452 L546 486 l-18 -6 -12 12 -14 -14 -16 12Z', '#ffffff') +
    all(9, i => circle(390 + i * 38, 600 - (i % 3) * 12, 34, i % 2 ? '#ff9cc4' : '#ffb9d6')) +
    bough(700, 330, 0.9, 168);
  // The cord ends at y and the paper body hangs from y - 1 to y + 61. The two bars are painted
  // last because they cover the ends of that oval.
  const lantern = (x: number, y: number) =>
    stroke(`M${x} 150 V${y}`, '#7a4658', 2.5) +
    glow(x, y + 30, 74, '#ffe3a8') +
    oval(x, y + 30, 25, 31, radial('#fffbe6', '#ffb9a8')) +
    all(3, i => stroke(`M${x - 22} ${y + 17 + i * 13} q22 6 44 0`, '#e0708a66', 1.5)) +
    [0, 58].map(dy => rect(x - 11, y - 3 + dy, 22, 7, '#8a4b47', 3)).join('');
  return backdrop(
    rect(0, 0, 720, floorY, down('#e06fa0', '#f7a3c4 45', '#ffc9d6')) +
      all(15, i => rect(0, 60 + i * 52, 720, 2.5, '#d9608f30')) +
      rect(0, 600, 720, 220, down('#fff6f0', '#ffe6e0')) +
      all(13, i => rect(i * 60 - 3, 600, 5, 220, '#c98a78')) +
      all(3, i => rect(0, 656 + i * 56, 720, 4, '#c98a78')) +
      rect(0, 588, 720, 18, beam) +
      rect(0, floorY - 16, 720, 18, beam) +
      windowOnto(view, '#a8625a') +
      path('M0 0 H300 L0 300Z M720 0 H420 L720 240Z', slant('#8a4b5c', '#c27a78')) +
      stroke('M-10 310 L310 -10 M410 -8 L730 248', '#7a4047', 30) +
      stroke('M0 318 L318 0 M404 4 L720 258', '#d9967f', 5) +
      rect(0, 138, 720, 24, beam) +
      lantern(268, 268) +
      bough(-20, 262, 0.95, -4) +
      floor('#d99a86', '#8f5064', '#5c2a3a40') +
      cabinet('#a8625a', '#ffd9e0', '#8a4b47') +
      rug('#ff9cc4', '#ffe3ee', (x, y) => blossom(x, y, 11, '#ffffff')) +
      all(34, () => at(next() * 720, 280 + next() * 900, oval(0, 0, 8, 4.5, '#ffe9f2e6'), 0.7 + next(), next() * 180)),
  );
}

function starRoof() {
  // One series feeds the stars and then the sparkles, so another number of stars would also move
  // the sparkles.
  const next = random('stars');
  const steel = across('#8f7be8', '#4f3aa8');
  // Paints one path three times, widest first: a faint halo of 16, the colour at 6 and a white
  // core of 2.
  const neon = (d: string, tone: string) =>
    stroke(d, veil(tone, 0.25), 16) + stroke(d, tone, 6) + stroke(d, '#ffffff', 2);
  // The far town is painted before the near one, and both stand on floorY, where the boards begin.
  // Glass and railing follow, then the wall on the left and the posts, which stand in front of the
  // town.
  return backdrop(
    rect(0, 0, 720, floorY, down('#140d47', '#35208f 45', '#8a45c4 80', '#f58fc4')) +
      at(420, 330, oval(0, 0, 460, 110, radial('#b9d8ff80', '#a07bff40 50', '#a07bff00')), 1, -32) +
      all(150, () => circle(next() * 720, next() * 640, 0.8 + next() * 1.7, '#ffffffd9')) +
      all(14, () => sparkle(next() * 720, 120 + next() * 460, 6 + next() * 9, '#fff3c4')) +
      glow(590, 370, 130, '#fff3c4', 0.55) +
      crescent(590, 370, 52, down('#fffbe0', '#ffd76a')) +
      skyline(floorY, '#5a38b0', '#ffd9f0a0', 'far', -20, 14, 290) +
      skyline(floorY, '#2f1d78', '#ffe08a', 'near', -40, 15, 190) +
      rect(0, 716, 720, 104, '#9fd8ff26') +
      all(9, i => rect(i * 90 - 4, 716, 7, 104, steel)) +
      neon('M0 714 H720', '#5fd8ff') +
      rect(-20, 290, 280, 532, slant('#5c3fc0', '#33207f'), 14) +
      all(8, i => rect(i * 32 + 2, 296, 4, 524, '#1c0f4a40')) +
      neon('M0 292 H246 Q260 292 260 306 V818', '#ff6fc4') +
      [362, 700].map(x => rect(x, 236, 14, 586, steel, 4)).join('') +
      rect(344, 228, 390, 18, down('#a894f5', '#4f3aa8'), 6) +
      fairyLights(-20, 350, 216, 30, ['#ffe08a']) +
      floor('#4a32a0', '#1f1257', '#9f8bff38') +
      oval(360, 900, 420, 70, radial('#ff8fd047', '#ff8fd000')) +
      cabinet('#4a35a8', '#6f58d6', '#7fe8ff') +
      oval(360, 1040, 360, 116, radial('#5fd8ff99', '#5fd8ff00')) +
      rug('#4a2fb8', '#9fe8ff', (x, y) => star(x, y, 9, '#ffe58a')),
  );
}

/**
 * Holds the functions, not finished drawings, so a room is drawn when its entry is called.
 */
export const rooms = [creamRoom, blossomAttic, starRoof];

/** The studio's lamps, laid over any room. */
export const studioLight = () =>
  drawing(
    720,
    1100,
    all(3, i =>
      path(
        `M${-30 - i * 14} 0 h${70 + i * 28} L${500 + i * 40} 1090 H${250 - i * 40}Z`,
        down('#ffd9a80a', '#ffd9a800'),
      ),
    ) +
      all(3, i =>
        path(
          `M${750 + i * 14} 0 h${-70 - i * 28} L${220 - i * 40} 1090 H${470 + i * 40}Z`,
          down('#b9a8ff0d', '#b9a8ff00'),
        ),
      ) +
      oval(360, 600, 280, 440, radial('#ffe9d014', '#ffe9d000')),
    { scale: 0.4 },
  );

/** The streamer's desk in front of the camera. Beginners see it; later the bottom bar lies over it. */
export function desk() {
  const tones = ['#ff8fc4', '#ffd76a', '#7fe8c4', '#7fd0ff', '#b99bff'];
  const key = (i: number) => {
    const [column, line] = [i % 12, Math.floor(i / 12)];
    return rect(
      240 - line * 7 + column * (20 + line * 1.2),
      56 + line * 17,
      17 + line,
      13,
      tones[(column + line) % 5],
      3,
    );
  };
  // The remainder scatters the knobs without chance: they sit 0, 11, 2 and 13 below 76, within the
  // groove from 70 to 104.
  const fader = (i: number) =>
    rect(556 + i * 30, 70, 4, 34, '#120a2e', 2) +
    rect(548 + i * 30, 76 + ((i * 11) % 20), 20, 9, '#ffffff', 3) +
    circle(558 + i * 30, 59, 6, tones[i]);
  // The handle is painted before the body, which hides where it is joined.
  const cup =
    shadow(70, 108, 42) +
    stroke('M94 62 q26 4 18 24 q-6 10 -20 8', '#ffd3e6', 8) +
    path('M40 50 H98 V92 Q98 108 82 108 H56 Q40 108 40 92Z', across('#ffffff', '#ffc4de')) +
    oval(69, 50, 29, 8, '#a8654a', outlined('#ffffff', 4)) +
    heart(68, 82, 12, '#ff4f97');
  const cues = at(
    166,
    82,
    rect(-32, -26, 64, 54, '#fff3b0', 4) +
      star(-16, -11, 8, '#ff8a3d') +
      stroke('M-2 -11 H22 M-22 5 H22 M-22 17 H8', '#c99a4a', 3),
    1,
    -10,
  );
  return drawing(
    720,
    130,
    path('M0 34 Q360 12 720 34 V130 H0Z', down('#7d55e0', '#3f2394')) +
      stroke('M0 34 Q360 12 720 34', '#d9c6ff', 4) +
      oval(360, 84, 210, 44, radial('#ff9cd966', '#ff9cd900')) +
      path('M234 48 H486 L508 112 H212Z', '#f6efff', outlined('#f6efff', 8)) +
      all(36, key) +
      rect(538, 46, 132, 68, '#2f1d6b', 10, outlined('#a98bf5', 2)) +
      all(4, fader) +
      cup +
      cues,
  );
}
