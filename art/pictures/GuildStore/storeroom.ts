/** The guild's storeroom and its keeper. */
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
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { deep, shade } from '../../palette';
import { all, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { stand } from '../../wares';
import { device } from '../Equipment/devices';

/**
 * Draws the storeroom, the counter, two wide headers and the small pieces of the store from a few
 * shared props. `bricks` and `flightCase` return bare SVG that is reused at several sizes, and the
 * wares come from `device`. The headers pass through one frame that lays the bricks and clips the
 * content. The floor and the counter space their plank joints alike, 60 apart from x 28, so the
 * joints meet when the two are laid flush.
 */
const steel = down('#f3f0ff', '#a99fd8');
const wood = down('#f7c98f', '#c9834a');

/**
 * Ten bricks a row make 800, or 760 in the shifted rows, enough for the widths used here. The last
 * row may pass the given height: 360 needs 11 rows, which end at 369. Callers must cover or clip
 * the surplus.
 */
const bricks = (width: number, height: number, top: string, bottom: string) =>
  rect(0, 0, width, height, down(top, bottom)) +
  all(Math.ceil(height / 34) * 10, i => {
    const line = Math.floor(i / 10);
    // The test is zero just when i is a multiple of 5, so the first and sixth brick of a row are
    // the brighter ones. The half-brick shift keeps them from forming straight columns.
    return rect((i % 10) * 80 - (line % 2) * 40, line * 34, 75, 29, (i * 7) % 5 ? '#ffffff0f' : '#ffffff21', 4);
  });

/**
 * Seam, latches and sparkle are set as parts of the width and height, so a case of any shape keeps
 * its look. The corner balls are centred on the sides and stick out by 6.
 */
const flightCase = (x: number, y: number, width: number, height: number, tone: string) =>
  rect(x, y, width, height, down(shade(tone, 0.2), deep(tone, 0.3)), 6, outlined('#d9d2f5', 4)) +
  rect(x, y + height * 0.3, width, 5, steel) +
  [0.22, 0.78].map(part => rect(x + width * part - 6, y + height * 0.3 - 5, 12, 16, brass, 3)).join('') +
  [x, x + width].map(cx => circle(cx, y + 1, 6, steel) + circle(cx, y + height - 1, 6, steel)).join('') +
  sparkle(x + width / 2, y + height * 0.66, height * 0.18, '#ffffffcc');

/**
 * The cord always starts at the top of the picture, so y is also how far the lamp hangs down. The
 * shade comes last and covers the end of the cord and the upper half of the bulb.
 */
const lamp = (x: number, y: number) =>
  path(`M${x - 22} ${y} h44 l90 220 h-224Z`, down('#fff3c966', '#fff3c900')) +
  stroke(`M${x} 0 V${y - 20}`, '#2a1a4f', 3) +
  circle(x, y, 10, '#fffbe0') +
  path(`M${x - 30} ${y} a30 26 0 0 1 60 0Z`, down('#ffe184', '#f59a1f'));

/** Two shelves of what the members have given. */
function rack() {
  // `first` goes on counting from shelf to shelf. The upper one shows parts 1 to 4; the lower
  // starts at 4 and shows 5, 6, then 1 and 2 again. As 6 is a multiple of 3, a part keeps the same
  // second number wherever it returns.
  const shelf = (y: number, first: number) =>
    all(4, i => stand(device(1 + ((first + i) % 6), 1 + ((first + i) % 3)), 66 + i * 92, y, 80)) +
    rect(8, y, 396, 12, wood, 3) +
    all(4, i => rect(52 + i * 92, y + 2, 28, 8, '#fff8e1', 2));
  const post = (x: number) =>
    rect(x, 96, 12, 260, down('#8fe0ff', '#3f8fd6'), 4) + all(11, i => circle(x + 6, 110 + i * 22, 2, '#23508f'));
  // The posts come last because they hide the ends of the boards, which run from x 8 to 404.
  return (
    rect(14, 104, 384, 250, '#1a0b3d59') +
    shelf(192, 0) +
    shelf(290, 4) +
    all(4, i => flightCase(30 + i * 92, 314, 76, 44, ['#7c5fff', '#25c48d', '#ff9a4c', '#22aef5'][i])) +
    post(4) +
    post(396)
  );
}

/**
 * The floor starts at 350 and is painted over the wall and the rack, whose posts reach 356 and
 * whose cases reach 358. Painted earlier, it would leave their feet hanging over it.
 */
export const storeroom = () =>
  drawing(
    720,
    1184,
    bricks(720, 360, '#5a3cc0', '#a877e8') +
      rack() +
      circle(560, 230, 170, radial('#ffe9c480', '#ffe9c400')) +
      flightCase(634, 266, 96, 84, '#22aef5') +
      flightCase(660, 204, 76, 58, '#ff5fa2') +
      lamp(452, 126) +
      rect(0, 350, 720, 930, down('#5a34b8', '#2c1870')) +
      all(12, i => rect(i * 60 + 28, 350, 4, 930, '#1a0b3d26')),
  );

/** It hides the keeper's legs. */
export const counter = () =>
  drawing(
    720,
    260,
    rect(0, 56, 720, 204, down('#6b43c9', '#4f2da7')) +
      all(12, i => rect(i * 60 + 28, 56, 4, 204, '#1a0b3d26')) +
      rect(0, 34, 720, 16, down('#ffe9c4', '#f7c98f')) +
      rect(0, 48, 720, 10, down('#d9924a', '#a8662f')) +
      icon('bellhop-bell', 420, 2, 42),
  );

/**
 * Shared by the full figure and by the bust on the donation header, which adds just a pose, so the
 * keeper looks the same in both.
 */
const keeperLook: Look = {
  man: true,
  hair: 'curly',
  hairColor: '#7a4a2c',
  eye: '#3fa08a',
  outfit: 'street',
  main: '#ffb23d',
  accent: '#4f9be8',
  mood: 'laugh',
  extra: 'cap',
};

/**
 * Bare SVG in a box of 100 by 128; `keeper` relies on that size when it turns and wraps it.
 */
const clipboard =
  rect(4, 8, 92, 116, wood, 9, outlined('#8a5424')) +
  rect(13, 20, 74, 96, '#fffaf0', 3) +
  rect(32, 2, 36, 22, steel, 6, outlined('#7784b8', 2)) +
  all(3, i => stroke(`M21 ${46 + i * 24} l6 6 9 -12`, '#25c48d', 4) + stroke(`M46 ${47 + i * 24} h32`, '#b9a8e8', 5));

/**
 * The half turn is about (50, 64), the middle of the box, so the clipboard is upside down but
 * still fills the same canvas.
 */
export const keeper = () => holdingUp(keeperLook, drawing(100, 128, group('rotate(180 50 64)', clipboard)), 170);

/** What the store's score is counted in. */
export const token = () =>
  drawing(
    48,
    48,
    path('M24 2 L43 13 V35 L24 46 5 35 V13Z', brass, outlined('#b8700a', 2)) +
      path('M24 8 L38 16 V32 L24 40 10 32 V16Z', down('#45d0c8', '#1f6f9e')) +
      text(24, 31, '分', 20, '#ffffff'),
  );

/**
 * The black of the clip rectangle is never seen, as it gives just the rounded shape. Content may
 * run over the edges: the crusher's belt starts at x -20 and its housing ends at y 186.
 */
const header = (top: string, bottom: string, svg: string) =>
  drawing(640, 180, clip(rect(0, 0, 640, 180, '#000', 18), bricks(640, 180, top, bottom) + svg));

/**
 * Moving back by half the size puts the middle of a square drawing on (x, y), so that it turns
 * about its own centre.
 */
const tilted = (part: number, x: number, y: number, turn: number, size = 84) =>
  group(`translate(${x} ${y}) rotate(${turn})`, place(device(part, 2), -size / 2, -size / 2, size));

const scaledHeart = (x: number, y: number, scale: number, tone: string) =>
  group(`translate(${x} ${y}) scale(${scale})`, path('M0 18 C-34 -4 -16 -28 0 -10 C16 -28 34 -4 0 18Z', tone));

/**
 * The devices are painted before the flaps and the box, whose front begins at y 96 and hides their
 * lower parts. That makes them stand inside it.
 */
export const donationBox = () =>
  header(
    '#b04fc0',
    '#ff9cb8',
    circle(260, 110, 170, radial('#fff3c9b3', '#fff3c900')) +
      flightCase(20, 112, 96, 66, '#7c5fff') +
      flightCase(34, 62, 68, 46, '#25c48d') +
      tilted(5, 200, 70, -18) +
      tilted(4, 326, 72, 16) +
      tilted(1, 262, 54, 4, 96) +
      path('M170 96 L136 122 H170Z M354 96 L388 122 H354Z', '#f7c98f') +
      rect(168, 96, 188, 90, wood, 4, outlined('#a8662f')) +
      scaledHeart(262, 138, 1.5, '#ff4f7e') +
      scaledHeart(398, 50, 0.7, '#ffffffd9') +
      scaledHeart(136, 36, 0.5, '#ffffffb3') +
      place(bust({ ...keeperLook, pose: 'wave' }, 440, 400, 400), 412, 4, 210),
  );

/**
 * The belt covers the lowest strip of the parts, so they seem to rest on it, and the housing from
 * x 392 covers the end of the belt. Six pairs of teeth, 29 wide, fill the mouth from 419 to 593
 * and leave a gap between y 80 and 108.
 */
export const crusher = () =>
  header(
    '#2c2a80',
    '#5a5fc8',
    circle(500, 110, 170, radial('#ff8a4c99', '#ff8a4c00')) +
      tilted(2, 84, 96, -4) +
      tilted(6, 200, 94, 3) +
      tilted(3, 316, 92, 12) +
      rect(-20, 132, 440, 30, '#23135c', 15, outlined('#a99fd8', 4)) +
      all(9, i => circle(16 + i * 48, 147, 9, steel)) +
      rect(392, 16, 228, 170, down('#ffd76a', '#f59a1f'), 20, outlined('#a8600a', 4)) +
      rect(416, 44, 180, 100, radial('#ffb066', '#a81f52 70', '#4a1040'), 14, outlined('#a8600a', 4)) +
      all(6, i => path(`M${419 + i * 29} 46 h29 l-14.5 34Z M${419 + i * 29} 142 h29 l-14.5 -34Z`, steel)) +
      all(7, i => path(`M${404 + i * 30} 180 l14 -22 h15 l-14 22Z`, '#2a1a4f')) +
      all(3, i => oval(482 + i * 24, 30, 7, 6, ['#ff5470', '#fff8e1', '#25c48d'][i])) +
      sparkle(386, 60, 18, '#ffe184') +
      sparkle(366, 28, 10, '#ffffff'),
  );

/** An open case with nothing in it. */
export const emptyCase = () =>
  drawing(
    240,
    170,
    circle(120, 90, 80, radial('#b79bff66', '#b79bff00')) +
      path('M52 84 L40 20 H200 L188 84Z', down('#43239a', '#23135c'), outlined('#d9d2f5', 4)) +
      all(10, i => circle(72 + (i % 5) * 24, 42 + Math.floor(i / 5) * 22, 6, '#6b4fd0')) +
      flightCase(48, 86, 144, 72, '#7c5fff') +
      sparkle(218, 56, 10),
  );
