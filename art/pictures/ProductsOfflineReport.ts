/** The night in which the room went on earning. */
import { pictures } from '../declare';
import { circle, clip, down, drawing, outlined, oval, path, radial, random, rect, stroke, text } from '../drawing';
import { all, at, coinGold, crescent, flatCloud, glow, heart, shadow, sparkle, star } from '../shapes';
import { experience } from './WebCastRoom/controls';

/**
 * Paints the offline report's pictures: a night scene with piles of coins, a sleeping piggy bank,
 * its snores and two icons. One `coin` serves the heaps, the piggy's slot and an icon, while
 * `stack` shows coins lying flat. The table at the end ties each output path to the function that
 * draws it.
 */
const coin = (x: number, y: number, r: number) =>
  circle(x, y, r, coinGold, outlined('#d98a1f', r / 7)) +
  circle(x, y, r * 0.66, '#ffc93d') +
  star(x, y, r / 2, '#fff6d0');

/**
 * The lowest coin is painted first, so each one covers the back of the coin beneath it.
 */
const stack = (x: number, y: number, count: number) =>
  all(count, i => {
    // A fixed wobble in place of chance: the coins shift by -2, 0, 2, -1 and 1, then the pattern
    // starts again.
    const [left, top] = [x + ((i * 7) % 5) - 2, y - i * 11];
    return oval(left, top + 6, 30, 11, '#d98a1f') + oval(left, top, 30, 11, coinGold, outlined('#f0a82f', 1.5));
  });

/** Coins in rows that narrow towards the top. */
function heap(x: number, y: number, rows: number) {
  // Keyed by `x`, so the heaps at 190 and 430 each have a scatter of their own.
  const next = random(`heap ${x}`);
  // Row 0 is the top one, with two coins, and each row below has one more: four rows hold 2, 3, 4
  // and 5. Going downwards, the lower rows cover the feet of the upper ones.
  const row = (n: number) =>
    all(n + 2, i => coin(x + (i - (n + 1) / 2) * 31 + next() * 8, y - (rows - 1 - n) * 19 + next() * 8, 19));
  return all(rows, row);
}

function night() {
  // The sky, sparkles and towers all draw from this one sequence in the order in which `view` is
  // joined. Adding or moving a call to `next` changes whatever comes after it.
  const next = random('night');
  const frame = 'M6 400 V56 Q6 6 56 6 H564 Q614 6 614 56 V400Z';
  // Ten possible windows in two columns and five rows: `n % 2` picks the column and `n >> 1` the
  // row, so n = 7 is on the right in the fourth row. The floor, painted later from 322 down, hides
  // the tower's foot.
  const tower = (i: number) => {
    const [x, top] = [i * 48 - 4, 190 + next() * 80];
    const lit = (n: number) =>
      next() < 0.5 ? rect(x + 9 + (n % 2) * 16, top + 12 + (n >> 1) * 20, 8, 10, '#ffe08ab0', 2) : '';
    return rect(x, top, 43, 200, '#35208a', 4) + all(10, lit);
  };
  const view =
    rect(0, 0, 620, 400, down('#1a1057', '#4a2aa8 50', '#d96fc4 82')) +
    all(60, () => circle(next() * 620, next() * 220, 0.8 + next() * 1.5, '#ffffffd9')) +
    all(8, () => sparkle(30 + next() * 560, 50 + next() * 130, 5 + next() * 7, '#fff3c4')) +
    glow(92, 112, 100, '#fff3c4', 0.55) +
    crescent(92, 112, 42, down('#fffbe0', '#ffd76a')) +
    flatCloud(130, 150, 0.9, '#c9b0ff80') +
    flatCloud(530, 170, 1.1, '#c9b0ff59') +
    all(13, tower) +
    rect(0, 326, 620, 74, down('#c98f7a', '#8f5064')) +
    rect(0, 322, 620, 7, '#f2c9a4') +
    glow(310, 280, 230, '#ffe08a', 0.6) +
    stack(60, 352, 5) +
    stack(116, 346, 9) +
    stack(506, 346, 8) +
    stack(562, 354, 4) +
    heap(190, 356, 4) +
    heap(430, 356, 4);
  // The same outline first cuts the view and is then stroked over it, so the border covers the cut
  // edge.
  return drawing(620, 404, clip(path(frame, '#000'), view) + path(frame, 'none', outlined('#ffe08a', 7)));
}

/** A piggy bank that has fallen asleep with its headphones on. */
function piggy() {
  const skin = radial('#ffd9e4', '#ffb3cc 65', '#f58ab0');
  const ear = (x: number, turn: number) =>
    at(
      x,
      62,
      path('M-24 14 Q-22 -26 0 -34 Q22 -26 24 14Z', '#f78fb5') + path('M-12 8 Q-10 -14 0 -20 Q10 -14 12 8Z', '#e0608f'),
      1.3,
      turn,
    );
  const cup = (x: number) =>
    rect(x - 17, 104, 34, 68, down('#a98bff', '#5a35d0'), 16, outlined('#e9dcff', 3)) + star(x, 138, 9, '#ffe58a');
  // The coin reaches from 21 to 75 but is clipped at 69, inside the dark slot that spans 62 to 72,
  // so it looks half swallowed. The cups come after the body and sit where the headband ends, at
  // 30 and 270.
  return drawing(
    300,
    260,
    shadow(150, 242, 136, 16) +
      stroke('M30 120 C30 6 270 6 270 120', '#7c4dff', 11) +
      ear(76, -34) +
      ear(224, 34) +
      oval(150, 146, 118, 96, skin) +
      at(104, 84, oval(0, 0, 26, 10, '#ffffff8c'), 1, -28) +
      rect(120, 62, 60, 10, '#a83f6f', 5) +
      clip(rect(110, 0, 80, 69, '#000'), coin(150, 48, 27)) +
      cup(30) +
      cup(270) +
      stroke('M86 130 q17 18 34 0 M180 130 q17 18 34 0', '#6b2c4a', 5) +
      [82, 218].map(x => oval(x, 164, 19, 11, '#ff6f9f73')).join('') +
      oval(150, 166, 36, 26, down('#ff9cbf', '#f06f9f')) +
      [138, 162].map(x => oval(x, 166, 5.5, 9, '#a83f6f')).join('') +
      stroke('M138 202 q12 10 24 0', '#6b2c4a', 4) +
      [92, 208].map(x => oval(x, 230, 30, 19, skin, outlined('#f07fa8', 2)) + heart(x, 231, 8, '#f06f9f')).join(''),
  );
}

/**
 * Each Z stands further right and higher than the last and is 11 larger: 24, 35 and 46.
 */
const snore = () =>
  drawing(
    96,
    96,
    all(3, i => text(14 + i * 29, 88 - i * 24, 'Z', 24 + i * 11, '#ffffff', { rim: '#6a45d6' })),
  );

/**
 * The spread keeps what `experience` returns and replaces only its scale, so it has to come before
 * `scale`.
 */
export default pictures({
  'res/Image/Product/night.png': night,
  'res/Image/Product/piggy.png': piggy,
  'res/Image/Product/snore.png': snore,
  'res/Image/Share/bigicon_exp.png': () => ({ ...experience(), scale: 4 }),
  'res/Image/Share/icon_002.png': () =>
    drawing(96, 96, stack(34, 76, 5) + coin(62, 62, 29) + sparkle(80, 20, 11, '#fff3a6')),
});
