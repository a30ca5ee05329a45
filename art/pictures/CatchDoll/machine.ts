/** The claw machine in its arcade, and its parts that move. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, gloss, quality, shade } from '../../palette';
import { all, brass, sparkle } from '../../shapes';
import { shiny } from '../../wares';
import { sitting } from './plush';

/** The glass case on the stage. */
export const glassCase = { x: 50, y: 206, width: 620, height: 630 };
/** The belt's picture repeats after so many units. */
const beltPeriod = 277;

const chrome = across('#8d86b8', '#ffffff 35', '#cfcbe8 60', '#7a72a8');
const lacquer = across('#e0478f', '#ff8fc0 5', '#ff74b0 50', '#ff8fc0 95', '#e0478f');
/**
 * The path is drawn for a size of 20 and scaled from there: size 9 means a scale of 0.45.
 */
const heart = (x: number, y: number, size: number, fill: string) =>
  group(`translate(${x} ${y}) scale(${size / 20})`, path('M0 16 C-30 -4 -14 -26 0 -10 C14 -26 30 -4 0 16Z', fill));

/**
 * Paints from back to front in the case's own coordinates, 620 by 630 from (0, 0); `cabinet` moves
 * the result into place and clips it. The beams and sparkles come after the haze, so it doesn't
 * dim them.
 */
function inside() {
  // One source of numbers serves both heaps and then the sparkles. Another doll in a heap takes
  // two more numbers, and so changes what comes after it.
  const next = random('claw machine');
  // The dolls sit on the line y, at x + 42 and x + 108. The board is 150 wide, so two fit; a third
  // would sit at x + 174, past its end.
  const shelf = (x: number, y: number, ids: number[]) =>
    ids.map((id, i) => sitting(id, x + 42 + i * 66, y, 0.62)).join('') +
    rect(x + 4, y + 8, 146, 10, '#5a2fa833', 5) +
    rect(x, y - 2, 150, 11, down('#ffffff', '#ffd0e8'), 5);
  // Spreads the dolls from edge to edge, ten of them 620 / 9 or about 69 units apart, so `count`
  // must be above 1. Steps of two through five animals turn 1, 3, 5, 7, 9 into animals 1, 3, 5, 2,
  // 4, and neighbours differ.
  const heap = (count: number, y: number, size: number, first: number) =>
    all(count, i => sitting(first + i * 2, (i * 620) / (count - 1), y + next() * 22, size, next() * 44 - 22));
  const beam = (x: number) => path(`M${x - 16} 20 h32 L${x + 130} 590 h-260Z`, down('#fffbe073', '#fffbe000'));
  return (
    rect(0, 0, 620, 630, down('#6a45d8', '#b57cf0 45', '#ffb8dc')) +
    all(80, i => heart((i % 10) * 68 + (Math.floor(i / 10) % 2) * 34, 50 + Math.floor(i / 10) * 58, 9, '#ffffff1f')) +
    circle(310, 290, 220, radial('#fff3d699', '#fff3d600')) +
    [190, 160, 130].map((r, i) => heart(310, 310, r * 0.82, ['#ffffff1a', '#ff9cd04d', '#ffffff33'][i])).join('') +
    path('M0 0 L34 40 V520 L0 630Z M620 0 L586 40 V520 L620 630Z', '#3a1d7840') +
    shelf(14, 220, [1, 3]) +
    shelf(456, 220, [4, 2]) +
    shelf(14, 350, [5, 2]) +
    shelf(456, 350, [3, 1]) +
    heap(10, 486, 0.62, 1) +
    heap(9, 530, 0.7, 2) +
    // A haze, so that the dolls on the belt stand out.
    rect(0, 380, 620, 190, down('#8a55e000', '#8a55e099 35', '#5a2fb8e6')) +
    [110, 310, 510].map(beam).join('') +
    all(14, () => sparkle(next() * 620, 60 + next() * 340, 3 + next() * 7, '#fffbe0')) +
    rect(0, 0, 620, 14, '#35188f') +
    rect(0, 18, 620, 14, down('#ffffff', '#8d86b8'))
  );
}

/**
 * In the coordinates of the stage. Its foot at y 200 overlaps the lacquered frame, which begins at
 * 186, and ends just above the brass rim at 201.
 */
const marquee =
  path('M96 200 V140 Q96 96 150 96 H570 Q624 96 624 140 V200Z', down('#ff9cc8', '#f0478f'), outlined('#fff', 4)) +
  rect(128, 118, 464, 68, down('#35188f', '#6d3df5'), 34, outlined('#ffe08a', 3)) +
  text(360, 169, '心愿娃娃机', 46, down('#ffffff', '#ffe184'), { rim: '#e0348a', rimWidth: 8 }) +
  heart(192, 153, 19, shiny('#ff5fa2')) +
  heart(528, 153, 19, shiny('#ff5fa2'));

const joystick =
  oval(0, 6, 36, 15, '#b8327a') +
  oval(0, 0, 36, 15, down('#ffffff', '#cfc3e8')) +
  group(
    'rotate(-10)',
    rect(-5, -50, 10, 52, chrome, 4) + circle(0, -58, 21, shiny('#3fc1ff')) + oval(-6, -66, 8, 5, '#ffffffb0'),
  );

/**
 * What stands still, from the wall to the desk. The desk is painted after the frame and covers its
 * lowest 14 units, from 842 to 856.
 */
export function cabinet() {
  // `quality` gives entries 2 to 6 in turn. The opacity 99 is appended to them, so they must be
  // plain six-digit colours.
  const next = random('arcade');
  // Rim and contents are placed by `glassCase`, but the frame is written out and leaves 32 units
  // at the sides and 20 above and below. A case of another size needs those numbers changed too,
  // and the ones in `inside` and `glass`.
  const { x, y, width, height } = glassCase;
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1f1142', '#43208f 60', '#24124f')) +
      all(40, i =>
        circle(next() * 720, 84 + next() * 900, 14 + next() * 30, radial(`${quality[2 + (i % 5)]}99`, '#43208f00')),
      ) +
      rect(30, 990, 660, 300, lacquer) +
      rect(30, 1010, 660, 40, down('#7a1a5c99', '#7a1a5c00')) +
      rect(18, 186, 684, 670, lacquer, 30, outlined('#ffd0e8')) +
      rect(x - 5, y - 5, width + 10, height + 10, brass, 10) +
      group(`translate(${x} ${y})`, clip(rect(0, 0, width, height, '#000'), inside())) +
      marquee +
      path('M20 842 H700 L720 996 H0Z', down('#ffc2de', '#fff0f7 30', '#ffd9ea'), outlined('#ffffff')) +
      rect(-4, 994, 728, 26, down('#ff74b0', '#c92f7a'), 10) +
      rect(0, 994, 720, 5, brass) +
      group('translate(282 962) scale(.9)', joystick),
  );
}

export const glass = () =>
  drawing(
    glassCase.width,
    glassCase.height,
    path('M0 250 L200 0 h70 L0 338Z M0 368 L294 0 h18 L0 390Z M620 330 L390 630 h60 L620 408Z', '#ffffff1f') +
      rect(3, 3, 614, 624, 'none', 6, outlined('#ffffff66', 4)),
    { scale: 0.75 },
  );

/** Every other lamp of a post; two such strings take turns. */
export const lamps = () =>
  drawing(
    36,
    600,
    all(8, i => circle(18, 18 + i * 80, 18, radial('#fff6c9', '#ffe18400')) + circle(18, 18 + i * 80, 7, '#fffdf0')),
  );

export function belt() {
  // Four links make a period, 277 / 4 = 69.25 units from one to the next.
  const step = beltPeriod / 4;
  // Four periods, 1108 units, hold the 16 links drawn below; the two numbers must change together.
  // Shifted by 277, the pattern falls onto itself.
  const width = beltPeriod * 4;
  // Arrow and rivet lie some 20 to 43 units past the start of their link, so none is cut where one
  // period meets the next.
  const link = (i: number) =>
    stroke(`M${i * step + 20} 8 l14 14 -14 14`, '#ffffff59', 5) +
    circle(i * step + 34, 60, 9, down('#fff1b8', '#f5b23d')) +
    circle(i * step + 34, 60, 3, '#a35a00');
  return drawing(
    width,
    76,
    rect(0, 0, width, 44, down('#2fa8d8', '#7fe0f5')) +
      rect(0, 44, width, 32, down('#4f24c9', '#2a1470')) +
      rect(0, 42, width, 5, '#ffffff') +
      all(16, link),
  );
}

export const trolley = () =>
  drawing(
    110,
    56,
    [26, 84].map(x => circle(x, 14, 12, '#4a3a78', outlined('#e6e0ff')) + circle(x, 14, 4, '#e6e0ff')).join('') +
      rect(6, 16, 98, 34, shiny('#ff5fa2'), 12, outlined('#fff')) +
      [35, 55, 75].map((x, i) => circle(x, 33, 5, ['#8bf0c9', '#ffe184', '#8fe0ff'][i])).join(''),
  );

/**
 * The last of the 40 strokes runs from y 390 to 395, so a longer cable needs more of them.
 */
export const cable = () =>
  drawing(12, 400, rect(3, 0, 6, 400, chrome) + stroke(times(40, i => `M3 ${i * 10} l6 5`).join(' '), '#6a6296', 1.4));

export const hub = () =>
  drawing(
    84,
    70,
    rect(33, 0, 18, 16, chrome, 4) +
      path('M8 50 Q8 10 42 10 Q76 10 76 50Z', chrome, outlined('#5d5590', 2)) +
      rect(3, 44, 78, 18, brass, 9, outlined('#c9862b', 2)) +
      heart(42, 30, 11, '#ff4f97'),
  );

/** It turns about (78, 10). */
const finger =
  stroke('M78 10 L22 46 Q10 56 14 72 L24 112 46 128', '#5d5590', 14) +
  stroke('M78 10 L22 46 Q10 56 14 72 L24 112 46 128', '#e4e0f7', 10) +
  stroke('M70 13 L22 44 M13 64 L22 104', '#ffffff', 3) +
  stroke('M27 114 L46 128', '#ff4f97', 14) +
  circle(17, 53, 9, brass, outlined('#c9862b', 2)) +
  circle(17, 53, 3, '#a35a00');

export const leftArm = () => drawing(90, 140, finger);
/**
 * Mirrored within the same 90 units, x becomes 90 - x: this arm turns about (12, 10).
 */
export const rightArm = () => drawing(90, 140, group('translate(90 0) scale(-1 1)', finger));

/**
 * The face's lower edge is at y 116 and that of the dark side at 129; the 13 units between them
 * give the button its height.
 */
export function bigButton() {
  const [light, main, dark] = gloss.rose;
  return drawing(
    176,
    150,
    oval(88, 86, 86, 62, '#c9862b') +
      oval(88, 79, 86, 62, brass) +
      oval(88, 77, 73, 52, deep(dark, 0.2)) +
      oval(88, 62, 73, 54, down(light, main), outlined(shade(light, 0.6))) +
      oval(88, 30, 44, 14, down('#ffffffb0', '#ffffff1a')),
  );
}
