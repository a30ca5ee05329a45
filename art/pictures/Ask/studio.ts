/** The studio of the quiz show. */
import {
  circle,
  crop,
  down,
  drawing,
  edged,
  group,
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
import { wordPicture } from '../../fonts';
import { colour, gloss, veil } from '../../palette';
import { paperConfetti, sunburst } from '../../selling';
import { all, brass, edge, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

const neon = ['#ff7fd0', '#8fe0ff', '#ffe184'];
const gilt = edged(brass, 7);

const bulb = (x: number, y: number) => circle(x, y, 11, radial('#fff6c9', '#ffe58a00')) + circle(x, y, 4, '#ffffff');

/** Lamps along the upper and the lower edge of a frame. */
const bulbRows = (from: number, to: number, count: number, ys: number[], isLit = (_i: number) => true) =>
  all(count, i => (isLit(i) ? ys.map(y => bulb(from + (i * (to - from)) / (count - 1), y)).join('') : ''));

export function backWall() {
  const ring = (i: number) =>
    circle(545, 380, 150 + i * 78, 'none', outlined(veil(neon[i % 3], 0.16), 22)) +
    circle(
      545,
      380,
      150 + i * 78,
      'none',
      `${outlined(neon[i % 3], 5)} stroke-dasharray="${i % 2 ? '0 20' : '900 0'}" stroke-linecap="round"`,
    );
  const riddle = ([x, y, size, tilt]: number[], i: number) =>
    group(`translate(${x} ${y}) rotate(${tilt})`, text(0, 0, '?', size, '#ffffff', { rim: neon[i % 3], rimWidth: 7 }));
  const riddles = [
    [44, 130, 84, -16],
    [676, 250, 64, 16],
    [48, 440, 70, -10],
  ];
  return drawing(
    720,
    500,
    crop(
      0,
      0,
      720,
      500,
      rect(0, 0, 720, 500, down('#150a45', '#3b1c9c 55', '#8a35c9')) +
        sunburst(545, 380, 800, '#ffffff10') +
        all(6, ring) +
        circle(545, 370, 200, radial('#ffe9c9b3', '#ffb3e600')) +
        riddles.map(riddle).join('') +
        stroke(`M0 4 H720 M0 26 H720 M0 26 ${'l15 -22 15 22 '.repeat(24)}`, '#8f7fd9', 3),
    ),
  );
}

/** From the edge of the stage down to the seats. */
export const floor = () =>
  drawing(
    720,
    800,
    rect(0, 0, 720, 800, down('#3b1c9c', '#1d0f5c 45', '#2b1470 80', '#8a35c9')) +
      all(13, i => stroke(`M${i * 60} 0 L${(i - 6) * 150 + 360} 800`, '#8fe0ff1f', 2)) +
      all(6, i => rect(0, 60 + i * i * 16 + i * 60, 720, 2, '#8fe0ff1a')) +
      oval(360, 380, 420, 240, radial('#7c4dff73', '#7c4dff00')) +
      rect(0, 0, 720, 8, brass) +
      rect(0, 8, 720, 30, down('#ff7fd099', '#ff7fd000')),
    { scale: 1 },
  );

/** Seen from behind, with their glow sticks. */
export function audience() {
  const next = random('audience');
  const fan = (y: number, tone: string) => (i: number) => {
    const [x, top] = [i * 54 + next() * 20, y + next() * 14];
    const stick = `M${x + 22} ${top + 12} l${next() * 24 - 8} -38`;
    const light = next() < 0.6 ? stroke(stick, veil(neon[i % 3], 0.3), 14) + stroke(stick, neon[i % 3], 5) : '';
    return light + circle(x, top, 17, tone) + rect(x - 28, top + 15, 56, 90, tone, 24);
  };
  return drawing(720, 150, all(14, fan(44, '#22105e')) + all(14, fan(88, '#10072f')), {
    scale: 1,
  });
}

export const sign = () =>
  drawing(
    480,
    150,
    stroke('M110 0 V30 M370 0 V30', '#8f7fd9', 5) +
      rect(8, 24, 464, 118, down('#ff6fb0', '#b02a8f'), 44, gilt) +
      rect(28, 44, 424, 78, down('#2a1268', '#4f24c9'), 30) +
      all(15, i => circle(58 + i * 26, 35, 4, '#ffd0a8') + circle(58 + i * 26, 131, 4, '#ffd0a8')) +
      place(wordPicture('星光答题秀', 'gold', 62), 64, 37, 352) +
      sparkle(52, 83, 13, '#ffe184') +
      sparkle(428, 83, 13, '#ffe184'),
  );

/** Every second lamp of the sign, lit. */
export const signBulbs = () =>
  drawing(
    480,
    150,
    bulbRows(58, 422, 15, [35, 131], i => i % 2 === 0),
    { scale: 1 },
  );

export const beam = () =>
  drawing(200, 520, path('M92 0 H108 L200 520 H0Z', down('#d9f3ffb3', '#b79bff00')), { scale: 0.5 });

/** Shows the question, or the rules. */
export const screen = () =>
  drawing(
    680,
    190,
    rect(4, 4, 672, 182, down('#ff6fb0', '#b02a8f'), 34, gilt) +
      rect(24, 26, 632, 138, down('#ffffff', '#eadcff'), 20) +
      bulbRows(44, 636, 21, [16, 174]),
  );

export const option = ([top, bottom]: string[], rim: string) =>
  drawing(
    640,
    76,
    stroke('M0 38 H640', veil(rim, 0.7), 3) +
      path('M22 38 L54 4 H586 L618 38 586 72 H54Z', down(top, bottom), outlined(rim, 3.5)) +
      path('M38 32 L58 10 H582 L602 32Z', down('#ffffff40', '#ffffff08')) +
      path('M52 38 l9 -10 9 10 -9 10z', brass),
  );

export const clock = () =>
  drawing(
    250,
    130,
    path('M70 96 H180 L196 130 H54Z', down('#2a1268', '#7646ff')) +
      rect(5, 5, 240, 100, down('#7c5cff', '#3b1c9c'), 30, gilt) +
      [22, 102, 168].map(x => rect(x, 17, 60, 76, down('#0c0526', '#24125e'), 12)).join('') +
      circle(92, 42, 5, '#ffe184') +
      circle(92, 68, 5, '#ffe184'),
  );

export const alarm = () =>
  drawing(340, 220, oval(170, 110, 170, 110, radial('#ff2a55 45', '#ff2a5500')), { scale: 0.5 });

export const shower = () => drawing(720, 500, paperConfetti('quiz', 110, 720, 500), { scale: 1 });

export const trophy = () =>
  drawing(
    260,
    260,
    stroke('M66 50 C6 40 14 124 84 132 M194 50 C254 40 246 124 176 132', '#f5b23d', 14) +
      path('M116 150 H144 L152 204 H108Z', brass, edge('#f5b23d')) +
      path(
        'M58 26 H202 C206 112 178 162 130 164 C82 162 54 112 58 26Z',
        down('#fff6c9', '#ffc83d 50', '#f09a1a'),
        edge('#f5b23d', 3),
      ) +
      rect(48, 16, 164, 18, brass, 9, edge('#f5b23d')) +
      stroke('M76 50 C76 90 84 116 98 134', '#ffffffb3', 8) +
      text(130, 126, '?', 96, down(gloss.rose[0], gloss.rose[1]), { rim: '#ffffff', rimWidth: 10 }) +
      rect(72, 200, 116, 44, down(gloss.grape[1], gloss.grape[2]), 10, edge(colour.grape)) +
      rect(100, 213, 60, 18, brass, 5) +
      sparkle(222, 22, 18) +
      sparkle(30, 150, 13),
  );

const look: Look = {
  man: true,
  hair: 'slick',
  hairColor: '#4a3060',
  eye: '#6a48b8',
  outfit: 'smart',
  main: '#e0407f',
  accent: '#ffd76a',
  mood: 'laugh',
  extra: 'glasses',
};

/** Upside down, as a raised hand holds it. */
const microphone = drawing(
  48,
  110,
  rect(16, 0, 16, 70, down('#2a1a4f', '#5b4a82'), 7) +
    circle(24, 85, 22, down('#c9c4e0', '#ffffff'), outlined('#8f889f', 2)) +
    stroke('M7 78 H41 M6 88 H42 M11 98 H37', '#8f889f80', 2) +
    rect(9, 56, 30, 13, brass, 4),
);

export const host = () => holdingUp(look, microphone, 150);
