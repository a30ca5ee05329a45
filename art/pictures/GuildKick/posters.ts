/** The guild's yard, and the posters of its activities. */
import {
  circle,
  clip,
  down,
  drawing,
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
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { bulbs, skyline, stars } from '../../scenes';
import { all, brass, sparkle } from '../../shapes';
import { clash, gilt, lantern, roof } from './gate';

/**
 * Both posters share this size, but their middle, 322, is written out in the drawings and would
 * not follow a new width.
 */
const [width, height] = [644, 270];

const bunting = (y: number) =>
  stroke(`M0 ${y} Q360 ${y + 70} 720 ${y}`, '#ffffff99', 2) +
  all(15, i => {
    // The flags sit at the middle of fifteen equal parts. The height below is the string's own
    // curve at that part, so both must change together: flag 7 has part 0.5 and hangs upright at x
    // 360, 35 below the ends.
    const part = (i + 0.5) / 15;
    const flag = path('M-17 0 H17 L0 36Z', ['#ff7fb0', '#ffd76a', '#7fd8ff', '#8bf0c9'][i % 4]);
    return group(`translate(${720 * part} ${y + 140 * part * (1 - part)}) rotate(${11 - 22 * part})`, flag);
  });

export function yard() {
  // Stars, skylines and bulbs take from this sequence in that order, so a change to one shifts
  // those after it.
  const next = random('yard');
  // The sky and floor are drawn for a height of 1280, so their lowest 96 units fall outside this
  // canvas.
  return drawing(
    720,
    1184,
    rect(0, 0, 720, 1280, down('#35208a', '#a04fd0 30', '#ff9cb8 70')) +
      stars(next, 50, 400) +
      skyline(next, 1100, 860, '#7a48c8', '#ffe9a0') +
      skyline(next, 1100, 480, '#4f2ca0', '#ffd0e6') +
      rect(0, 1090, 720, 190, down('#4a2a9c', '#24155c')) +
      bulbs(150, 40, next) +
      bunting(88),
  );
}

/**
 * The clip is 30 taller than the poster, which puts its lower rounded corners out of sight: only
 * the upper two show. Fourteen rays at 25.7 degrees come to 359.8, as good as a full turn.
 */
const poster = (top: string, bottom: string, svg: string) =>
  drawing(
    width,
    height,
    clip(
      rect(0, 0, width, height + 30, '#000', 20),
      rect(0, 0, width, height, down(top, bottom)) +
        all(14, i => group(`translate(322 170) rotate(${i * 25.7})`, path('M0 0 L-44 -420 H44Z', '#ffffff1a'))) +
        circle(322, 160, 170, radial('#fff3c9b3', '#fff3c900')) +
        svg,
    ),
  );

/** Around (0, 0), 120 wide. */
const packet =
  rect(-60, -80, 120, 160, down('#ff6a70', '#d81f45'), 14, gilt) +
  path('M-60 -66 Q-60 -80 -46 -80 H46 Q60 -80 60 -66 V-38 Q0 6 -60 -38Z', down('#ff9488', '#f23f55'), gilt) +
  circle(0, -14, 24, brass, outlined('#b8700a', 2)) +
  text(0, -4, '福', 28, '#c81f45') +
  stroke('M-36 52 q9 -16 18 0 q9 -16 18 0 q9 -16 18 0 q9 -16 18 0', '#ffd76ab3', 3);

/**
 * Centred on (0, 0), as `rain` turns and scales a thing about that point.
 */
const coin = oval(0, 0, 15, 12, brass, outlined('#c9820c', 2)) + rect(-4, -4, 8, 8, '#c9820c', 1);

/**
 * Sets a figure 270 wide with its top at 30; x is its left edge. The envelope poster's -20 and 394
 * let each one hang 20 over its side.
 */
const fan = (look: Look, x: number) => place(bust(look, 440, 400, 470), x, 30, 270);

export function envelopePoster() {
  const next = random('envelopes');
  // Every call takes three numbers, for x, y and a turn between -40 and 40 degrees. The thing is
  // scaled and turned before it is moved, so it does not swing away from its place.
  const rain = (thing: string, scale: number) =>
    group(`translate(${next() * width} ${next() * 220}) rotate(${next() * 80 - 40}) scale(${scale})`, thing);
  // The falling packets and coins come first and stay behind the figures. The three large packets
  // lie in front, the middle one last so that it overlaps its neighbours.
  return poster(
    '#e8386a',
    '#ffb066',
    all(12, () => rain(packet, 0.22)) +
      all(18, () => rain(coin, 1)) +
      fan(
        {
          hair: 'twin',
          hairColor: '#6a3f9e',
          eye: '#d8437f',
          outfit: 'party',
          main: '#ff4f7e',
          accent: '#ffe9f0',
          mood: 'laugh',
          pose: 'cheer',
        },
        -20,
      ) +
      fan(
        {
          man: true,
          hair: 'curly',
          hairColor: '#8a4a2c',
          eye: '#a8602c',
          outfit: 'street',
          main: '#7c5fff',
          accent: '#ffe08a',
          mood: 'laugh',
          pose: 'cheer',
        },
        394,
      ) +
      group('translate(276 168) rotate(-20) scale(0.85)', packet) +
      group('translate(368 168) rotate(20) scale(0.85)', packet) +
      group('translate(322 146) scale(1.2)', packet) +
      sparkle(398, 52, 18) +
      sparkle(242, 70, 12),
  );
}

/**
 * The lanterns, 70 wide at 190 and 384, lie mirrored about 322. The gloves come last and cover
 * whatever of the figures reaches the middle.
 */
export const kickPoster = () =>
  poster(
    '#35208a',
    '#c04fc8',
    group('translate(322 8)', roof(300, 38)) +
      place(lantern('踢'), 190, 44, 70) +
      place(lantern('馆'), 384, 44, 70) +
      fan(
        {
          hair: 'pony',
          hairColor: '#ff7a5c',
          eye: '#d8437f',
          outfit: 'street',
          main: '#ff4f7e',
          accent: '#ffe08a',
          mood: 'smile',
          pose: 'hip',
          frown: 12,
        },
        -30,
      ) +
      fan(
        {
          man: true,
          hair: 'wolf',
          hairColor: '#cfd8f5',
          eye: '#3f8fd6',
          outfit: 'cyber',
          main: '#2f6fd8',
          accent: '#8fe0ff',
          mood: 'calm',
          pose: 'pocket',
          frown: 14,
        },
        404,
      ) +
      group('translate(322 176)', clash(104)),
  );
