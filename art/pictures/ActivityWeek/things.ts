/** Treasures, and the pieces of rows and tabs. Things are drawn on a square of 96. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { polar } from '../../films';
import { deep, gloss, shade } from '../../palette';
import { all, brass, edge, sparkle } from '../../shapes';
import { chest, coins, present, shiny, shoppingBag, stand, ware } from '../../wares';

export const starLine = (x: number, y: number, outer: number, inner: number, points = 5) =>
  `M${times(2 * points, i => polar((i * Math.PI) / points - Math.PI / 2, i % 2 ? inner : outer))
    .map(([dx, dy]) => `${x + dx} ${y + dy}`)
    .join(' L')}Z`;

export const gem = (x: number, y: number, size: number, tone = '#4fc3ff') =>
  group(
    `translate(${x} ${y}) scale(${size / 40})`,
    path('M-11 -15 H11 L20 -4 L0 18 L-20 -4Z', shiny(tone), edge(tone, 1.5)) +
      path('M-11 -15 L-7 -4 H-20Z M0 -15 L7 -4 H-7Z', '#ffffffa6') +
      path('M7 -4 H20 L0 18Z', deep(tone, 0.2)) +
      path('M-7 -4 H7 L0 18Z', shade(tone, 0.3)),
  );

const gemTones = ['#4fc3ff', '#ff7fc0', '#8fe0ff'];

/** Gems in rows that narrow towards the top. */
export const heap = (x: number, y: number, rows: number, size: number) =>
  times(rows, i => rows - 1 - i)
    .flatMap(row =>
      times(rows - row, i =>
        gem(x + (i - (rows - row - 1) / 2) * size * 0.8, y - row * size * 0.5, size, gemTones[(i + 2 * row) % 3]),
      ),
    )
    .join('');

const sack = (tone: string) =>
  heap(48, 28, 2, 26) +
  path('M34 42 C6 62 10 90 48 90 C86 90 90 62 62 42 L72 30 Q48 38 24 30Z', shiny(tone), edge(tone)) +
  rect(31, 40, 34, 7, brass, 3, edge('#f5b23d', 1.5)) +
  stroke('M26 62 Q23 70 26 76', '#ffffffb3', 4) +
  sparkle(48, 68, 13, '#fff3b0');

const openChest = (wood: string) =>
  path('M14 50 L10 20 Q48 2 86 20 L82 50Z', down(deep(wood, 0.5), deep(wood, 0.2)), outlined('#f5b23d', 4)) +
  circle(48, 42, 36, radial('#fff8d6', '#ffe18400')) +
  heap(48, 50, 3, 29) +
  rect(10, 56, 76, 34, shiny(wood), 5, edge(wood)) +
  [18, 69].map(x => rect(x, 56, 9, 34, brass)).join('') +
  rect(7, 53, 82, 9, brass, 4, edge('#f5b23d', 1.5)) +
  path(starLine(48, 72, 12, 6), brass, edge('#f5b23d', 1.5));

const hoards = [
  coins(22, 80, 3) + heap(54, 70, 2, 40),
  sack('#ff6fae'),
  place(chest('#4fb2ff', 'gem-stone'), 2, 2, 92) + coins(16, 86, 2, 13),
  openChest('#ff5470'),
  openChest('#8a5cff') + coins(12, 86, 4, 11) + coins(84, 86, 3, 11),
];

/** From a handful (1) to a chest that runs over (5). */
export const hoard = (tier: number) =>
  ware(oval(48, 89, 42, 6, '#2a1a4f40') + hoards[tier - 1] + sparkle(84, 14, 8) + sparkle(10, 30, 5));

/** The leaf of a calendar. */
export function leaf(mark: string, tone: string) {
  return ware(
    rect(13, 18, 72, 72, '#d9c6ff', 10, edge('#b79bff', 2)) +
      rect(11, 13, 72, 72, down('#ffffff', '#fff0f7'), 10, edge('#b79bff', 2)) +
      path('M11 37 V23 Q11 13 21 13 H73 Q83 13 83 23 V37Z', shiny(tone), edge(tone, 2)) +
      [28, 60].map(x => rect(x, 5, 7, 19, brass, 3.5, edge('#f5b23d', 1.5))).join('') +
      text(47, 76, mark, 40, deep(tone, 0.15)) +
      sparkle(86, 76, 9, '#ffd76a'),
  );
}

export const lifebuoy = () =>
  ware(
    circle(48, 48, 30, 'none', outlined('#8f2a4f', 27)) +
      circle(48, 48, 30, 'none', outlined('#ffffff', 23)) +
      circle(48, 48, 30, 'none', `${outlined('#ff5470', 23)} stroke-dasharray="23.56" stroke-dashoffset="-11.8"`) +
      stroke('M17 38 A33 33 0 0 1 38 17', '#ffffffb3', 4),
  );

export const balloon = (x: number, y: number, r: number, tone: string) =>
  stroke(`M${x} ${y + r} q${-r / 3} ${r} 0 ${2 * r}`, '#ffffffb3', 1.5) +
  oval(x, y, r * 0.86, r, shiny(tone), edge(tone, 1.5)) +
  oval(x - r * 0.3, y - r * 0.4, r * 0.16, r * 0.28, '#ffffffb3');

export const balloons = () =>
  ware(balloon(26, 42, 22, '#3fc1ff') + balloon(70, 42, 22, '#ffc63f') + balloon(48, 30, 26, '#ff5fa2'));

export const stardust = () =>
  ware(
    circle(48, 50, 46, radial('#fff3b0b3', '#ffd76a00')) +
      path(starLine(48, 52, 38, 20), down('#fff6c9', '#ffb82e'), outlined('#e08a12', 3)) +
      path(starLine(48, 52, 22, 11), '#ffffff73') +
      sparkle(82, 18, 10) +
      sparkle(14, 22, 6, '#8fe0ff') +
      sparkle(86, 74, 6, '#ff9cc8'),
  );

export const shopping = () =>
  ware(stand(shoppingBag('#ff6fae'), 38, 92, 88) + stand(present('#3fc1ff', '#ffffff'), 72, 92, 48));

/** The tab that is chosen: a golden tongue that hangs from the page. */
export const chosenTab = () =>
  drawing(
    176,
    132,
    path(
      'M0 0 H176 Q168 4 168 16 V104 Q168 128 144 128 H32 Q8 128 8 104 V16 Q8 4 0 0Z',
      down('#fff8dc', '#ffe184 60', '#ffc247'),
      outlined('#fff6d6', 2),
    ) + circle(88, 50, 52, radial('#ffffff', '#ffffff00')),
  );

export const tabBar = () =>
  drawing(
    720,
    130,
    rect(0, 0, 720, 130, down('#5a2fc0', '#2f1873')) +
      rect(0, 0, 720, 6, brass) +
      rect(0, 6, 720, 12, down('#1d0f4766', '#1d0f4700')),
    { scale: 1 },
  );

export const periodBand = () =>
  drawing(720, 44, rect(0, 0, 720, 44, across('#2a1a4f99', '#2a1a4fe6 25', '#2a1a4fe6 75', '#2a1a4f99')), {
    scale: 0.5,
  });

/** The card of an offer: a stall under a striped awning. */
export function stall() {
  const stripe = (i: number) => {
    const tone = i % 2 ? down('#ffffff', '#ffe6f1') : down(gloss.rose[2], gloss.rose[0]);
    return path(`M${i * 42.25} 4 h42.25 v20 a21.1 14 0 0 1 -42.25 0Z`, tone);
  };
  return drawing(
    338,
    232,
    rect(4, 14, 330, 216, '#2a1a4f4d', 16) +
      rect(4, 10, 330, 214, down('#fffaf2', '#ffe9f3'), 16, outlined('#ffffff', 2)) +
      rect(5, 24, 328, 24, down('#b0508f4d', '#b0508f00')) +
      all(8, stripe) +
      rect(0, 0, 338, 8, brass, 4) +
      rect(0, 218, 338, 10, brass, 5),
    { scale: 1.5 },
  );
}

export const discountBurst = () =>
  drawing(
    84,
    76,
    group(
      'translate(42 37) scale(1.1 .94)',
      path(starLine(0, 0, 36, 29, 14), down('#ff7a6b', '#f0204f'), outlined('#fff3b0', 2.5)),
    ),
  );
