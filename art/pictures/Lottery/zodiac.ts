/** The twelve signs, the dial that they stand on, and the sky above it. */
import { Lottery } from '../../../tables/treasures';
import {
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { polar, twinkle } from '../../films';
import { deep, shade } from '../../palette';

const brass = slant('#fff6c8', '#ffc94d', '#c97d12', '#ffe08a');
const starlight = '#ffe9a8';

/** In a square of 40. */
const glyphs = [
  'M20 36 V16 C20 2 4 2 4 13 q0 4 3 6 M20 16 C20 2 36 2 36 13 q0 4 -3 6',
  'M20 16 a10 10 0 1 0 .1 0 M5 5 C12 5 10 16 20 16 S28 5 35 5',
  'M6 5 Q20 11 34 5 M6 35 Q20 29 34 35 M14 8 V32 M26 8 V32',
  'M10 10 a5.5 5.5 0 1 0 .1 0 M7 11 Q20 2 36 11 M30 19 a5.5 5.5 0 1 0 .1 0 M33 29 Q20 38 4 29',
  'M10 19 a6 6 0 1 0 .1 0 M15 22 C6 0 34 -2 29 16 C26 26 21 36 29 36 q4 0 6 -3',
  'M3 7 q4 1 4 6 V30 M7 13 C7 4 16 4 16 13 V30 M16 13 C16 4 25 4 25 13 V26 q0 8 8 11 M25 19 C34 8 43 26 21 35',
  'M4 33 H36 M4 25 H14 a10 10 0 1 1 12 0 H36',
  'M2 7 q4 1 4 6 V31 M6 13 C6 4 15 4 15 13 V31 M15 13 C15 4 24 4 24 13 V26 q0 6 6 6 H38 m-4 -4 l4 4 l-4 4',
  'M6 34 L34 6 M21 6 H34 V19 M9 19 L21 31',
  'M3 8 q5 0 7 18 C12 2 21 2 21 16 C21 38 36 36 36 26 C36 16 24 18 22 28 q-1 8 -8 8',
  'M3 17 l8 -7 l4 7 l8 -7 l4 7 l8 -7 l3 5 M3 31 l8 -7 l4 7 l8 -7 l4 7 l8 -7 l3 5',
  'M7 5 Q21 20 7 35 M33 5 Q19 20 33 35 M8 20 H32',
];
/** Fire, earth, air and water take turns. */
const elements = ['#f0487a', '#1fae82', '#9a5cff', '#2492ee'];

export function medallion(id: number, isLit: boolean) {
  const tone = elements[(id - 1) % elements.length];
  const face = isLit ? down('#ffffff', '#ffdf7a') : down(shade(tone, 0.15), deep(tone, 0.55));
  const glyph = glyphs[id - 1];
  const ink = isLit ? deep(tone, 0.2) : '#fff8dc';
  return drawing(
    110,
    110,
    (isLit ? circle(55, 55, 55, radial('#fff3b0 88', '#fff3b000')) : circle(55, 58, 50, '#0d062c88')) +
      circle(55, 55, 50, brass) +
      circle(55, 55, 44, face, outlined(isLit ? '#ff9f1f' : deep(tone, 0.7), 2)) +
      path('M17 46 A39 39 0 0 1 93 46 Q55 30 17 46Z', '#ffffff30') +
      group(
        'translate(32 19) scale(1.15)',
        group('translate(0 1.5)', stroke(glyph, '#1a0b4050', 4.6)) + stroke(glyph, ink, 3.8),
      ) +
      text(55, 89, Lottery[id - 1].name.slice(0, 2), 21, '#ffffff', { rim: deep(tone, 0.6) }) +
      twinkle(21, 62, 4, ink) +
      twinkle(89, 62, 4, ink),
  );
}

const ring = (r: number, color: string, width: number) => circle(0, 0, r, 'none', outlined(color, width));
const around = (n: number, draw: (i: number) => string) =>
  times(n, i => group(`rotate(${(360 * i) / n})`, draw(i))).join('');

function constellation(seed: number, x: number, y: number, size: number) {
  const next = random(seed * 7919);
  const stars = times(6, i => [
    x + (i / 5 - 0.5) * size + (next() - 0.5) * size * 0.3,
    y + (next() - 0.5) * size * 0.7,
  ]);
  return (
    stroke(`M${stars.map(star => star.join(' ')).join(' L')}`, '#b9c4ff70', 1.3) +
    stars.map(([sx, sy], i) => (i % 3 ? circle(sx, sy, 2.4, '#ffffff') : twinkle(sx, sy, 7, starlight))).join('')
  );
}

export function dial() {
  const house = (i: number) =>
    path(
      `M0 0 L${polar((-7 * Math.PI) / 12, 306)} A306 306 0 0 1 ${polar((-5 * Math.PI) / 12, 306)}Z`,
      i % 2 ? '#5a3fd055' : '#12093c55',
    ) + group('rotate(15)', stroke('M0 -184 V-306', '#ffd76aaa', 2) + twinkle(0, -316, 13, '#fffbe6'));
  const face =
    circle(0, 0, 326, brass) +
    circle(0, 0, 308, radial('#5b36c4 40', '#201264'), outlined('#8a520c', 3)) +
    around(12, house) +
    around(72, () => stroke('M0 -312 V-320', '#8a520c', 1.6)) +
    circle(0, 0, 184, radial('#3a2398', '#130a40'), outlined('#ffd76a', 5)) +
    ring(172, '#ffd76a66', 1.5) +
    around(48, i => circle(0, -178, i % 4 ? 1.4 : 2.8, starlight));
  return drawing(660, 660, group('translate(330 330)', face));
}

/** What turns inside the dial: a sun among constellations. */
export function starChart() {
  const rays = around(16, i =>
    path(i % 2 ? 'M-9 -60 L0 -92 L9 -60Z' : 'M-13 -58 L0 -116 L13 -58Z', down('#fff6c8', '#f0a020')),
  );
  const sky = around(6, i => constellation(i + 1, 0, -134, 70));
  return drawing(
    340,
    340,
    group(
      'translate(170 170)',
      circle(0, 0, 150, radial('#ffd76a88', '#ffd76a00')) + ring(100, '#ffd76a66', 1.5) + sky + rays,
    ),
  );
}

export const sunFace = () =>
  drawing(
    140,
    140,
    circle(70, 70, 66, down('#fffbe0', '#ffc23d'), outlined('#d98a14', 3)) +
      path('M70 5 A65 65 0 0 1 70 135 A92 92 0 0 0 70 5Z', '#f09a1c44') +
      stroke('M36 64 q11 12 22 0 M82 64 q11 12 22 0 M58 90 q12 12 24 0', '#8a4a0c', 4) +
      oval(34, 84, 11, 7, '#ff7f8a88') +
      oval(106, 84, 11, 7, '#ff7f8a88') +
      twinkle(70, 34, 12, '#ffffff'),
  );

const dome = (x: number, y: number, r: number) =>
  path(`M${x - r} ${y} a${r} ${r} 0 0 1 ${2 * r} 0Z`, slant('#7a62d8', '#2a1a6e')) +
  path(
    `M${x} ${y - r} q${r * 0.4} ${r * 0.3} ${r * 0.4} ${r} h${-r * 0.25} q0 ${-r * 0.6} ${-r * 0.15} ${-r}Z`,
    starlight,
  ) +
  rect(x - r - 4, y, 2 * r + 8, 90, down('#3a2688', '#1c1052'), 3) +
  times(3, i => rect(x + (i - 1) * r * 0.6 - 5, y + 12, 10, 18, '#ffd76a', 5)).join('');

export function nightSky() {
  const next = random('zodiac');
  const stars = times(320, i => {
    const [x, y, size] = [next() * 720, next() * 1280, next()];
    return i % 14 ? circle(x, y, 0.6 + size * 1.3, '#ffffffb0') : twinkle(x, y, 5 + size * 7, starlight);
  });
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#0a0730', '#231470 25', '#8a45b0 46', '#2a1868 60', '#120a38')) +
      group('rotate(-32 360 320)', oval(360, 320, 620, 170, radial('#7fb4ff66', '#b06bff22 60', '#b06bff00'))) +
      circle(360, 345, 350, radial('#ffd76a77 60', '#ff8fc400')) +
      stars.join('') +
      constellation(11, 640, 250, 100) +
      constellation(12, 150, 120, 110) +
      path('M70 110 a40 40 0 1 0 36 58 a36 36 0 0 1 -36 -58Z', down('#fffbe6', '#ffd76a')) +
      path('M0 560 Q90 510 200 570 T480 575 T720 540 V1280 H0Z', down('#35208a', '#150b42 30', '#0e0830')) +
      dome(76, 562, 40) +
      dome(644, 566, 32) +
      oval(360, 1250, 380, 90, radial('#8a5cff77', '#8a5cff00')),
  );
}

/** The sheet that holds the term's tickets. */
export const parchment = () =>
  drawing(
    160,
    120,
    rect(2, 2, 156, 116, down('#fffaf0', '#ffeec8'), 20, outlined('#e0a030', 4)) +
      rect(9, 9, 142, 102, 'none', 14, outlined('#e8c27a', 1.5)) +
      [20, 140].flatMap(x => [20, 100].map(y => twinkle(x, y, 7, '#e0a030'))).join(''),
  );

export const socket = () =>
  drawing(62, 62, circle(31, 31, 26, '#0d062c55', outlined('#b79bff55', 2)) + twinkle(31, 31, 11, '#b79bff55'));
