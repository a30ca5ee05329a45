/** The pictures of the start: the name, and the page that greets the player. */
import {
  circle,
  type Drawing,
  down,
  drawing,
  group,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from './drawing';
import { person } from './figures/figure';
import type { Look } from './figures/look';
import { player, streamers } from './people';
import { scene } from './scenes';

/**
 * Four curves join the tips, each pulled towards the centre by a control point at 0.14 of the
 * size. A larger share makes the star fatter, and at 0.5 its sides would be straight.
 */
const sparkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x + s * 0.14} ${y - s * 0.14} ${x + s} ${y} Q${x + s * 0.14} ${y + s * 0.14} ${x} ${y + s} Q${x - s * 0.14} ${y + s * 0.14} ${x - s} ${y} Q${x - s * 0.14} ${y - s * 0.14} ${x} ${y - s}Z`,
    tone,
  );

/** "星光直播" with its star and waves. */
export function logo(): Drawing {
  // Draws the whole name once. The logo stacks three calls with rims of 34, 32 and 15, so each
  // layer leaves a border of the one beneath, and the lowest is shifted down by 12 as a shadow.
  // The offsets bend the word into an arch, with heights 182, 168, 168 and 182 when `y` is 0. They
  // need one entry for each character.
  const words = (y: number, fill: string, rim: string, rimWidth: number) =>
    [...'星光直播']
      .map((c, i) => text(97 + i * 122, 176 + y + [6, -8, -8, 6][i], c, 128, fill, { rim, rimWidth }))
      .join('');
  // Each step gives a mirrored pair of arcs, 52, 78 and 104 units from the middle. The group that
  // holds them moves that middle to 285, under the star.
  const waves = times(3, i => {
    const x = 52 + i * 26;
    return stroke(`M${-x} 4 q-14 22 0 46 M${x} 4 q14 22 0 46`, ['#ff8fc4', '#c79bff', '#8fd8ff'][i], 9);
  });
  const star = 'M285 10 L296 35 323 38 303 56 309 83 285 69 261 83 267 56 247 38 274 35Z';
  return drawing(
    570,
    264,
    group('translate(285 6)', waves.join('')) +
      words(12, '#3d1a86', '#3d1a86', 34) +
      words(0, '#ff5fa2', '#ffffff', 32) +
      words(0, down('#fffdf0', '#ffe58a 40', '#ff9f3d'), '#d42f78', 15) +
      path(star, slant('#fff9c4', '#ffb52e'), 'stroke="#ffffff" stroke-width="6" stroke-linejoin="round"') +
      sparkle(516, 66, 22) +
      sparkle(44, 80, 16, '#ffe9a8') +
      rect(141, 214, 288, 42, down('#9a72ff', '#6238e0'), 21, 'stroke="#fff" stroke-width="4"') +
      text(285, 244, '人人都是发光体', 24, '#fff'),
  );
}

/** Five friends on the stage of their city. */
export function loadingPicture(): Drawing {
  // Confetti and sparkles share this stream. The confetti is built first and takes four numbers a
  // piece, so changing its count also moves the sparkles.
  const next = random('start');
  const stand = (look: Look, x: number, y: number, size: number) =>
    group(`translate(${x} ${y}) scale(${size})`, person(look));
  // Nine wedges fan out from (360, 700), from -80 to 80 degrees. Each is 960 long, beyond the
  // upper corners of the picture, and fades towards its far end.
  const rays = times(9, i => {
    const ray = path('M360 700 L320 -260 H400Z', down('#ffffff00', '#ffffff2e'));
    return group(`rotate(${(i - 4) * 20} 360 700)`, ray);
  });
  const tones = ['#ffe08a', '#ff8fc4', '#8fe0ff', '#ffffff', '#b59bff'];
  const confetti = times(60, i => {
    const at = `translate(${Math.round(next() * 720)} ${Math.round(next() * 1180)}) rotate(${Math.round(next() * 180)})`;
    return group(at, rect(-6, -3, 12 + next() * 6, 7, tones[i % 5], 2));
  });
  // The order is the depth: light and confetti lie behind the friends, and the crowned one comes
  // last to stand in front. Two ovals 10 units apart leave a golden rim on the stage. The closing
  // gradient darkens everything below 980, feet included.
  return drawing(
    720,
    1280,
    place(scene('dusk', 'start'), 0, 0, 720, 1280) +
      rays.join('') +
      circle(360, 640, 420, radial('#fff0d0b0', '#ffd0ea59 50', '#ffd0ea00')) +
      confetti.join('') +
      times(16, () => sparkle(next() * 720, next() * 620, 6 + next() * 12, '#ffffffd9')).join('') +
      oval(360, 1196, 470, 130, '#ffd76a') +
      oval(360, 1206, 470, 130, down('#b28cff', '#5a34c0')) +
      stand({ ...streamers[2004], pose: 'pocket' }, 118, 400, 0.78) +
      stand({ ...streamers[2007], pose: 'relaxed' }, 604, 396, 0.78) +
      stand({ ...streamers[2003], pose: 'wave' }, 232, 408, 0.83) +
      stand({ ...player(true, 5), mood: 'smile', pose: 'hip' }, 500, 384, 0.86) +
      stand({ ...streamers[2008], pose: 'hip', extra: 'crown' }, 362, 372, 0.92) +
      rect(0, 980, 720, 300, down('#3a1d7800', '#2a1560e6')),
    { scale: 1.5 },
  );
}
