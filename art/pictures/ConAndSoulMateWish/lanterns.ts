/** The night on which wishes fly: the lake, the paper that they are written on, and the stall. */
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
  radial,
  random,
  rect,
  stroke,
} from '../../drawing';
import { planks, skyline, stars, sun } from '../../scenes';
import { all, brass, sparkle } from '../../shapes';
import { flask, jar, present, stand } from '../../wares';
import { sitting } from '../CatchDoll/plush';

/**
 * The opening with its flame is drawn last, over the lower ends of paper and ribs at y 32. The
 * paper is palest there, nearest the light.
 */
const skyLantern = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    circle(0, 4, 62, radial('#ffc46b99', '#ffc46b00')) +
      path('M-18 32 C-34 -4 -32 -36 0 -36 C32 -36 34 -4 18 32Z', down('#ff7f6b', '#ffb85c 55', '#fff3b8')) +
      stroke('M-7 31 C-14 0 -14 -26 0 -36 C14 -26 14 0 7 31', '#e8603f59', 1.5) +
      oval(0, 32, 18, 5, '#fffbe0', outlined('#e8903f', 2)),
  );

/**
 * The glow reaches from y -58 to 66 and 62 to each side, so the middle at (65, 61) leaves a margin
 * of 3 all round.
 */
export const lantern = () => drawing(130, 130, skyLantern(65, 61, 1));

/**
 * Shares the caller's generator and takes 160 numbers from it: two for each of 16 flowers in five
 * sprays.
 */
function blossoms(next: () => number) {
  const spray = (x: number, y: number) =>
    all(16, i => {
      // A flower's middle lies up to 65 beside and 40 above or below the middle of its spray.
      const [atX, atY] = [x + (next() - 0.5) * 130, y + (next() - 0.5) * 80];
      // Five turns of 72 degrees make the ring; the colour goes by the flower's i, so its petals
      // match.
      const petal = (turn: number) =>
        group(`rotate(${turn * 72})`, oval(0, -8, 6, 8, ['#ff9cc8', '#ffc9e2', '#f47fbb'][i % 3]));
      // The 23 degrees for each flower keep neighbours from facing the same way.
      return group(`translate(${atX} ${atY}) rotate(${i * 23})`, all(5, petal) + circle(0, 0, 3, '#fff3b8'));
    });
  // The branches come first, beneath the flowers, and start outside the picture's sides.
  return (
    stroke('M730 70 Q600 30 470 44 M640 48 Q580 80 540 92 M-10 40 Q90 10 190 30', '#3a1d5c', 10) +
    [spray(680, 36), spray(570, 50), spray(470, 30), spray(40, 30), spray(160, 20)].join('')
  );
}

export function lanternNight() {
  // One generator serves stars, skyline, ripples, lanterns and blossoms in the order in which they
  // are drawn. A number more or less in one of them changes all that follow; the blossoms come
  // last, so changes there leave the rest alone.
  const next = random('lanterns');
  // The lake fills the space between these two. The balusters' foot at 1040, the floor's height of
  // 240 and the ripples' range of 220 are written out for these values, and must change with them.
  const [shore, deck] = [800, 1040];
  const ripple = () => {
    // A ripple takes four numbers: x, y, width and colour. Its y stays between 810 and 1030,
    // within the lake.
    const [x, y] = [next() * 720, shore + 10 + next() * 220];
    return oval(x, y, 14 + next() * 40, 2.2, next() > 0.4 ? '#ffd98ca0' : '#ffb8e080');
  };
  // The top is tucked under the handrail, which reaches down to 946. The fifteenth ends at 10 + 14
  // * 48 + 16 = 698.
  const baluster = (i: number) => rect(10 + i * 48, 940, 16, 100, down('#e9d5ff', '#9a72d8'), 8);
  // Painted from the sky forwards. Later lanterns hang higher and are mostly larger, and cover the
  // earlier ones, so they seem nearer: the first has scale 0.12 and y 710 to 770, the last a scale
  // between about 0.28 and 0.67 and y 151 to 211.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, shore, down('#1b1150', '#4a2aa0 45', '#b558b8 80', '#ff9fb0')) +
      stars(next, 90, 560) +
      sun(96, 330, 40) +
      stroke('M250 110 L130 190', '#ffffff73', 2.5) +
      sparkle(130, 190, 12) +
      path('M0 700 Q110 620 230 700 T470 690 T720 660 V800 H0Z', '#7a45b899') +
      skyline(next, shore, 110, '#4a2a94', '#ffe9a0') +
      rect(0, shore, 720, deck - shore, down('#a552b0', '#45259a 50', '#2c1a70')) +
      all(60, ripple) +
      all(44, i => skyLantern(next() * 720, 770 - i * 13 - next() * 60, 0.12 + (i / 44) * 0.4 * (0.4 + next()))) +
      all(15, baluster) +
      rect(0, 924, 720, 22, down('#fff3fa', '#b994ea'), 6) +
      rect(0, deck, 720, 240, down('#7d52c8', '#2f1a70')) +
      planks(deck, '#2a1a4f55') +
      rect(0, deck - 10, 720, 16, down('#e9d5ff', '#9a72d8')) +
      oval(260, 1180, 300, 70, radial('#ffd9a066', '#ffd9a000')) +
      blossoms(next),
  );
}

/**
 * The ribbon follows the hole so that it lies across it.
 */
export const wishTag = () =>
  drawing(
    332,
    730,
    path(
      'M6 60 L56 16 H276 L326 60 V706 Q326 726 306 726 H26 Q6 726 6 706Z',
      down('#fffdf8', '#ffe9f1'),
      outlined('#ffd76a', 5),
    ) +
      path('M8 61 L57 18 H275 L324 61 V108 H8Z', down('#ff9cc8', '#ee4f97')) +
      rect(8, 106, 316, 4, brass) +
      rect(16, 118, 300, 598, 'none', 12, 'stroke="#ffc2dc" stroke-width="2" stroke-dasharray="7 6"') +
      circle(166, 36, 10, '#5a2a8c', outlined('#ffe9a8', 4)) +
      stroke('M166 34 C130 -6 104 18 128 26 Q146 30 166 30 Q186 30 204 26 C228 18 202 -6 166 34', '#ffd76a', 5) +
      [
        sparkle(48, 230, 13, '#ffc94d'),
        sparkle(286, 206, 9, '#ff9cc8'),
        sparkle(276, 420, 13, '#ffc94d'),
        sparkle(56, 440, 9, '#ff9cc8'),
      ].join(''),
  );

export function stall() {
  // The stars draw from this first, then the twelve lanterns, three numbers each.
  const next = random('stall');
  // Ten scallops of 64 fill the width of 640; each hangs down to 30 + 26 = 56.
  const scallop = (i: number) =>
    path(`M${i * 64} 0 v30 a32 26 0 0 0 64 0 v-30Z`, i % 2 ? down('#e9dcff', '#ffffff') : down('#e0478f', '#ff8fc0'));
  // `y` is where the thread ends; the star hangs 8 below it, at 78 for a `y` of 70.
  const charm = (x: number, y: number) =>
    stroke(`M${x} 40 V${y}`, '#ffe9a8', 1.5) +
    circle(x, y + 8, 24, radial('#ffe18499', '#ffe18400')) +
    sparkle(x, y + 8, 13, '#fff3b0');
  // The scallops come after posts and charms, to hang in front of them. The board at y 200 covers
  // the upper edge of the counter, and the goods follow it so that they stand on top.
  const scene =
    rect(0, 0, 640, 290, down('#2a1870', '#8a45b8 60', '#ff9fb0')) +
    stars(next, 40, 180) +
    all(12, () => skyLantern(next() * 640, 70 + next() * 90, 0.14 + next() * 0.16)) +
    circle(320, 150, 130, radial('#fff3d6b0', '#fff3d600')) +
    [0, 626].map(x => rect(x, 0, 14, 220, brass)).join('') +
    [charm(60, 70), charm(190, 84), charm(450, 84), charm(580, 70)].join('') +
    all(10, scallop) +
    rect(0, 214, 640, 76, down('#6d3df5', '#4a25b8')) +
    rect(0, 200, 640, 18, down('#fff3fa', '#e3b8ee')) +
    sitting(1, 320, 208, 1.12) +
    stand(present('#ff7fb5', '#ffe184'), 62, 206, 84) +
    icon('bouquet', 106, 128, 80) +
    stand(jar('#ffd76a'), 222, 206, 74) +
    stand(flask('#8fe0ff'), 414, 206, 70) +
    icon('birthday-cake', 456, 130, 78) +
    sitting(2, 582, 208, 0.68);
  // Only the upper corners are rounded. The clip also cuts off glows and lanterns that reach past
  // the edges.
  return drawing(640, 290, clip(path('M0 290 V22 Q0 0 22 0 H618 Q640 0 640 22 V290Z', '#000'), scene));
}

/**
 * The dark disc lies 4 lower than the brass one of the same radius, and what shows of it looks
 * like the coin's thickness.
 */
export const wishCoin = () =>
  drawing(
    96,
    96,
    circle(48, 51, 42, '#c9862b') +
      circle(48, 47, 42, brass) +
      circle(48, 47, 33, down('#ff8fc8', '#8a4fe8'), outlined('#fff6d0', 2.5)) +
      stroke('M24 62 L38 52 M30 70 L44 59', '#ffffffb0', 3.5) +
      path(
        'M54 21 l7 13 15 3 -10 11 2 15 -14 -7 -14 7 2 -15 -10 -11 15 -3Z',
        down('#fffbe0', '#ffd04a'),
        outlined('#ffffff', 2),
      ) +
      sparkle(29, 34, 6),
  );
