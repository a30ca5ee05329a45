/** The office's films, and its small lights. */
import {
  across,
  circle,
  down,
  group,
  icon,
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
import { type Effect, fading, gold, outwards, polar } from '../../films';
import { quality, veil } from '../../palette';
import { all, centred, twinkle } from '../../shapes';

const halo = (r: number, tone: string) => circle(0, 0, r, radial('#ffffff', veil(tone, 0.7), veil(tone, 0)));
/**
 * Make draws its shape as if it pointed along the x axis; the rotation then spreads the copies
 * evenly. With a count of 8 they stand at 11, 56, 101 degrees and so on.
 */
const around = (count: number, make: (i: number) => string) =>
  all(count, i => group(`rotate(${(i * 360) / count + 11})`, make(i)));

const star = (points: number, r: number, inner: number, fill: string, more = '') =>
  path(
    `M${times(2 * points, i => polar((i * Math.PI) / points - Math.PI / 2, i % 2 ? inner : r).join(' ')).join(' ')}Z`,
    fill,
    more,
  );

/** Around (0, 0). */
const coin = (r: number) =>
  circle(0, r * 0.1, r * 0.9, '#c97400') +
  circle(0, -r * 0.04, r * 0.9, down('#fff3a8', '#ffb21f'), outlined('#c97400', r * 0.08)) +
  circle(0, -r * 0.04, r * 0.64, down('#f59e0b', '#ffd95a')) +
  star(5, r * 0.5, r * 0.24, '#fffbe0');

/**
 * A card picks its entry by the remainder, so card 9 gets index 1, the microphone. Reordering or
 * extending the list changes what existing cards throw.
 */
const works = ['gem-stone', 'microphone', 'fire', 'shortcake', 'red-heart', 'light-bulb', 'cherry-blossom', 'scroll'];

/** What the streamer of this card throws. */
export const work = (cardId: number) =>
  centred(60, 60, halo(30, '#fff3b0') + icon(works[cardId % works.length], -23, -23, 46));

export const killCoin = () => centred(40, 40, coin(20));
export const lightPoint = () => centred(48, 48, halo(24, gold) + twinkle(0, 0, 18));
export const glint = () =>
  centred(84, 42, oval(0, 0, 42, 15, radial('#ffffff', veil(gold, 0.6), veil(gold, 0))) + twinkle(0, 0, 20));
export const silverFlash = () =>
  centred(128, 128, halo(52, '#a8dcff') + group('rotate(45)', twinkle(0, 0, 40, '#d6f0ff')) + twinkle(0, 0, 63));

/** A shaft of light down to the lift, which lies `foot` below the middle. */
export const shaft =
  (foot: number, radius: number, tone: string): Effect =>
  (t, _, h) => {
    // Started from the same word in each frame, so a spark keeps its column, reach and size, and
    // only t moves it.
    const next = random('shaft');
    // Narrows slowly at first and closes entirely at t = 1. With a radius of 28 it is 22.4 at the
    // start and 16.8 halfway.
    const half = radius * (1 - t * t) * 0.8;
    const sparks = times(14, i => {
      const [x, way] = [(next() * 2 - 1) * radius * 0.9, (0.3 + next() * 0.7) * Math.min(h + foot - 8, 170)];
      return twinkle(x, foot - way * outwards(t), (4 + next() * 5) * (1.1 - t), i % 2 ? '#ffffff' : tone);
    });
    // Used twice: a wide faint beam, and a brighter core of 0.55 of its width on top.
    const light = (part: number, opacity: number) =>
      rect(
        -half * part,
        -h,
        2 * half * part,
        h + foot,
        down(veil(tone, 0), veil('#ffffff', opacity)),
        half * part * 0.3,
      );
    const ring = radius * (0.6 + 0.6 * outwards(t));
    return fading(
      t,
      light(1, 0.4 * (1 - t)) +
        light(0.55, 0.7 * (1 - t)) +
        oval(0, foot, ring, ring * 0.24, veil(tone, 0.3), outlined('#ffffff', 4 * (1 - t) + 0.5)) +
        sparks.join(''),
    );
  };

const puffs = (t: number, r: number, count: number) =>
  around(count, i =>
    circle(r * (0.2 + 0.5 * outwards(t)), 0, r * (i % 2 ? 0.22 : 0.29) * (1 - t * t), across('#e6dbff', '#ffffff')),
  );

/**
 * The flash in the middle shows only while t is below 0.4; after that the puffs are alone.
 */
export const smoke: Effect = (t, w) =>
  fading(t, puffs(t, w * 0.7, 7) + (t < 0.4 ? star(6, w * (0.34 + t * 0.5), w * 0.16, '#fff3b0') : ''));

export const bang: Effect = (t, w) => {
  const r = w * (0.5 + 0.5 * t);
  return fading(
    t,
    halo(r * 1.15, '#ff9f3d') +
      star(9, r, r * 0.55, veil('#ff8a2e', 1 - t), outlined('#fff3b0', 1.5)) +
      star(9, r * 0.62, r * 0.34, '#fff7c9'),
  );
};

/**
 * The dashes move outwards while their length shrinks from 0.22 to 0.07 of h, because the inner
 * end travels faster than the outer one.
 */
export const tap: Effect = (t, _, h) =>
  fading(
    t,
    circle(0, 0, h * (0.25 + 0.55 * outwards(t)), '#ffffff40', outlined('#ffffff', 4 * (1 - t) + 0.5)) +
      around(8, () => stroke(`M${h * (0.4 + 0.45 * t)} 0 H${h * (0.62 + 0.3 * t)}`, gold, 2.5)) +
      twinkle(0, 0, h * 0.5 * (1 - t)),
  );

export const welding: Effect = (t, w) =>
  fading(
    t,
    halo(w * 0.4 * (1 - t * 0.7), '#7fe4ff') +
      around(11, i => {
        const far = w * (0.22 + 0.4 * outwards(t)) * (i % 2 ? 0.7 : 1);
        // The inner end goes from 0.35 to 0.95 of far, so the spark burns away from behind.
        return stroke(`M${far * (0.35 + t * 0.6)} 0 H${far}`, i % 3 ? gold : '#ffffff', 1.3);
      }) +
      twinkle(0, 0, w * 0.3 * (1 - t)),
  );

/** Coins shoot up out of the product. */
export const coinJet: Effect = (t, w, h) => {
  const next = random('jet');
  return all(16, () => {
    // All four values are drawn before the early return below. Otherwise a coin that is still
    // waiting would shift the sequence, and the later coins would jump between frames.
    const [x, way, delay, r] = [(next() * 2 - 1) * (w - 12), h * (0.8 + next() * 0.7), next() * 0.3, 6 + next() * 4];
    // The coin's own time, from 0 at its delay to 1 at the end of the film. With a delay of 0.2, t
    // = 0.6 gives 0.5.
    const part = (t - delay) / (1 - delay);
    if (part < 0) return '';
    // Squeezing the width between 0.35 and 1 makes the flat coin seem to spin; r gives coins of
    // different sizes a different phase.
    const turned = (0.35 + 0.65 * Math.abs(Math.cos(part * 7 + r))).toFixed(2);
    return group(`translate(${x * part} ${h * 0.6 - way * outwards(part)}) scale(${turned} 1)`, fading(part, coin(r)));
  });
};

/** The product goes up in a cloud, and is stamped as done. */
export const done: Effect = (t, w) => {
  // Uses quality[1] to quality[6] and passes over the first entry.
  const scraps = around(18, i =>
    rect(w * (0.4 + 0.5 * outwards(t)) * (i % 2 ? 0.8 : 1), 0, 7, 4, quality[1 + (i % 6)], 1),
  );
  const stamp =
    star(16, 50, 44, down('#ff8fbf', '#ee2f7f'), outlined('#ffffff', 2.5)) +
    circle(0, 0, 38, 'none', outlined('#ffe184', 2)) +
    text(0, 11, '完成', 30, '#ffffff', { rim: '#a81458', rimWidth: 5 });
  // The stamp lands large, dips and settles: t = 0 gives 1.5, t = 0.125 gives 0.9, t = 0.25 gives
  // 1.05. Later indices fall off the list, and the ?? makes them 1.
  const size = [1.5, 0.9, 1.05][Math.round(t * 8)] ?? 1;
  // The stamp stays outside fading, so it remains while the cloud around it goes.
  return fading(t, halo(w * 0.9, gold) + puffs(t, w, 10) + scraps) + group(`rotate(-10) scale(${size})`, stamp);
};
