/** What the soul mates' places are built from, for a stage of 720 × 1280. */
import { circle, down, oval, path, radial, random, rect, stroke } from '../../drawing';
import { band } from '../../furniture';
import { deep, shade, veil } from '../../palette';
import { all, at, glow } from '../../shapes';
import { daisy, leaf, rose } from './plants';

/** `make` gets a place within the box, always the same ones for a seed. */
export function strewn(
  seed: string,
  count: number,
  [x, y, width, height]: number[],
  make: (x: number, y: number, i: number) => string,
) {
  // Each call starts its own generator from the seed, and each place takes two draws, x before y.
  // Another order of draws would move everything.
  const next = random(seed);
  return all(count, i => make(Math.round(x + next() * width), Math.round(y + next() * height), i));
}

/**
 * The rim is the same tone at no opacity, so the pool fades out without an edge.
 */
export const lightPool = (tone: string) => oval(360, 1010, 330, 84, radial(veil(tone, 0.7), veil(tone, 0)));

/**
 * The beam is 24 wide at its source and twice `width` at 1000 below it; it turns about the source.
 */
export const ray = (x: number, y: number, turn: number, tone: string, width = 130) =>
  at(x, y, path(`M-12 0 H12 L${width} 1000 H${-width}Z`, down(veil(tone, 0.5), veil(tone, 0))), 1, turn);

/** Water from the horizon down, with the light's road on it. */
export const water = (from: number, to: number, tones: string[], lightX: number, light: string) =>
  band(from, to, ...tones) +
  strewn('waves', 46, [-20, from + 6, 740, to - from - 12], (x, y) =>
    rect(x, y, 16 + (y - from) * 0.2, 2.5, '#ffffff40', 1),
  ) +
  all(14, i => {
    // Stripes widen towards the viewer with a fixed unevenness: i 0 gives 50, i 1 gives 59 + 37 =
    // 96, i 13 gives 167 + 1 = 168. Their opacity falls to 0.215 at the last one; it would go
    // below zero from i 18 on.
    const width = 50 + i * 9 + ((i * 37) % 40);
    return rect(
      lightX - width / 2 + ((i * 23) % 20) - 10,
      from + 5 + (i * (to - from)) / 15,
      width,
      5,
      veil(light, 0.8 - i * 0.045),
      2,
    );
  });

/**
 * A curve only goes part of the way to its control point, so with `high` 100 the first crest is
 * about 110 above `y`, not 200. `shift` moves the crests but not the ends, which lie outside the
 * stage.
 */
export const hills = (y: number, high: number, tone: string, shift = 0) =>
  path(
    `M-40 ${y} Q${100 + shift} ${y - high * 2} ${270 + shift} ${y - high * 0.4} Q${480 + shift} ${y - high * 1.7} 760 ${y - high * 0.2} V${y + 2} H-40Z`,
    tone,
  );

/**
 * The seed holds only x, so clumps at the same x share one arrangement. Circles shrink from 0.42 r
 * to 0.195 r, the small ones on top.
 */
export const foliage = (x: number, y: number, r: number, tones: string[]) =>
  strewn(`foliage ${x}`, 26, [x - r * 0.8, y - r * 0.55, r * 1.6, r * 1.1], (left, top, i) => {
    // `tones` needs at least one colour, or the index is NaN.
    const tone = tones[i % tones.length];
    return circle(left, top, r * (0.42 - i * 0.009), down(shade(tone, 0.16), deep(tone, 0.08)));
  });

/**
 * The % 4 in `flowerBed` relies on there being four.
 */
const petals = ['#ff8fb8', '#ffc46b', '#c9a0ff', '#ff7a8a'];

/**
 * Every fourth plant is a daisy, from the first on. The leaf goes under its rose, whose colour
 * also depends on x: for x 102 and i 1, 103 % 4 = 3 picks the last petal colour. x should be
 * whole.
 */
export const flowerBed = (x: number, y: number, r: number, greens = ['#4fb586', '#6fcf98', '#3f9f78']) =>
  foliage(x, y, r, greens) +
  strewn(`bed ${x} ${y}`, 13, [x - r * 0.9, y - r * 0.7, r * 1.8, r * 1.2], (left, top, i) =>
    i % 4
      ? leaf(left, top, i * 50, r / 90) + rose(left, top, r * 0.15, petals[(i + x) % 4])
      : daisy(left, top, r * 0.14),
  );

export const streetLamp = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    glow(0, -330, 110, '#ffdf9a', 0.75) +
      path('M-14 0 L-5 -50 V-304 H5 V-50 L14 0Z', '#3f2a6f') +
      path('M-13 -304 L-22 -352 H22 L13 -304Z', down('#fffbe0', '#ffd27a')) +
      path('M-28 -350 L0 -376 28 -350Z', '#3f2a6f'),
    size,
  );

/** Things along both sides of a way that runs to (360, horizon): the far ones first. */
export const alongTheWay = (horizon: number, make: (x: number, y: number, size: number) => string) =>
  [0.2, 0.34, 0.56, 0.92, 1.5]
    .flatMap(size =>
      [-1, 1].map(side => make(Math.round(360 + side * (20 + size * 205)), Math.round(horizon + size * 250), size)),
    )
    .join('');

export const way = (horizon: number, far: string, near: string) =>
  path(`M340 ${horizon} H380 L820 1280 H-100Z`, down(far, near)) +
  stroke(
    all(9, i => `M${340 - i * i * 5.4} ${horizon + (i * i * (1280 - horizon)) / 81} H${380 + i * i * 5.4}`),
    '#ffffff26',
    2,
  );

export const gull = (x: number, y: number, size: number) =>
  at(x, y, stroke('M-20 -4 Q-8 -14 0 0 Q8 -14 20 -4', '#ffffff', 3), size);
