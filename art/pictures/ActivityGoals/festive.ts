/** What the screens of the goals and the parties are decked with. */
import { circle, down, drawing, group, outlined, oval, path, random, rect, stroke, text, times } from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

/**
 * Most lookups here wrap round by the list's length, but the parties module writes a literal 5 as
 * its modulus. A shorter list would hand it undefined, and tones added at the end would not show
 * up there.
 */
export const brights = ['#ff6fae', '#ffd24d', '#5fd6ff', '#8bf0c9', '#c39bff'];
export const gilt = down('#fff6cf', '#ffd24d 45', '#f09a1a');

/** Upside down, as a waving hand takes it. */
export const inHand = (size: number, svg: string) =>
  drawing(size, size, group(`rotate(180 ${size / 2} ${size / 2})`, svg));

/**
 * Pieces land anywhere from 0 to the given width and height, measured at their corner or centre,
 * so some may stick out past the edge. Every fourth piece, starting with the first, is a sparkle:
 * a count of 44 gives 11 sparkles and 33 paper strips.
 */
export function confetti(seed: string, count: number, width: number, height: number) {
  const next = random(seed);
  return all(count, i => {
    // The place is drawn from the generator before the size. A sparkle takes three draws and a
    // strip four, so one more or one fewer call shifts the pieces that follow.
    const [x, y, tone] = [next() * width, next() * height, brights[i % brights.length]];
    if (i % 4 === 0) return sparkle(x, y, 5 + next() * 8, '#fff6d6');
    // Turned about its own corner, so the strip stays where it was scattered.
    return group(`rotate(${Math.round(next() * 180)} ${x} ${y})`, rect(x, y, 7 + next() * 7, 5, tone, 2));
  });
}

/** Pennants on a string that sags. */
export function bunting(from: number, to: number, y: number, sag: number) {
  // About one pennant for 42 units of string: from -10 to 400 is 410, which makes 10. A span under
  // 21 rounds to none and leaves the bare string.
  const count = Math.round((to - from) / 42);
  const pennant = (i: number) => {
    // The half step puts a pennant in the middle of its share, at 0.05, 0.15 and so on for ten, so
    // none hangs on the very end.
    const t = (i + 0.5) / count;
    const tone = brights[i % brights.length];
    // Slope of the string at t, in degrees, so that the pennant's top edge lies along it. For a
    // span of 410 and a sag of 26 the first of ten tilts by 12.9, and at the middle the tilt is 0.
    const tilt = (Math.atan2(4 * sag * (1 - 2 * t), to - from) * 180) / Math.PI;
    const at = `translate(${from + t * (to - from)} ${y + 4 * sag * t * (1 - t)}) rotate(${tilt.toFixed(1)})`;
    return group(at, path('M-16 0 H16 L0 34Z', down(shade(tone, 0.3), tone)));
  };
  // A quadratic curve dips half as far as its control point, hence twice the sag here. That gives
  // the same 4 * sag * t * (1 - t) the pennants use; change one without the other and they come
  // off the string.
  return stroke(`M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#ffffffcc', 2.5) + all(count, pennant);
}

/** A cone of light that hangs from a point. */
export const beam = (x: number, y: number, turn: number, length: number, tone: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    path(`M-8 0 H8 L${length / 5} ${length} H${-length / 5}Z`, down(veil(tone, 0.6), veil(tone, 0))),
  );

/**
 * The knot is painted before the body, whose lower rim at y 69 hides the knot's tip at 66.
 */
export const balloon = (tone: string) =>
  drawing(
    60,
    130,
    stroke('M30 70 q-9 16 0 30 t0 28', '#ffffffcc', 2) +
      path('M30 66 l-6 9 h12Z', deep(tone, 0.15)) +
      oval(30, 36, 27, 33, down(shade(tone, 0.4), `${tone} 55`, deep(tone, 0.12))) +
      oval(20, 22, 6, 10, '#ffffffa6', 'transform="rotate(24 20 22)"'),
  );

/**
 * Ten points, 36 degrees apart, alternate between the full radius and 0.48 of it. The first points
 * straight up, as y grows downward and the cosine is subtracted: for a centre of 46, 47 and a
 * radius of 44 the outline starts at 46.0 3.0 and goes on to 58.4 29.9.
 */
export const star = (x: number, y: number, r: number, fill: string, more = '') => {
  const point = (i: number) => {
    const [reach, angle] = [i % 2 ? r * 0.48 : r, (i * Math.PI) / 5];
    return `${(x + reach * Math.sin(angle)).toFixed(1)} ${(y - reach * Math.cos(angle)).toFixed(1)}`;
  };
  return path(`M${times(10, point).join(' L')}Z`, fill, more);
};

/** A rubber stamp, a little askew. */
export const stamp = (words: string, tone: string) =>
  drawing(
    132,
    104,
    group(
      'rotate(-12 66 52)',
      circle(66, 52, 47, 'none', outlined(tone, 4)) +
        path('M31 34 A40 40 0 0 1 101 34 M31 70 A40 40 0 0 0 101 70', 'none', outlined(tone, 1.5)) +
        [50, 66, 82].map(x => star(x, x === 66 ? 24 : 27, 5, tone) + star(x, x === 66 ? 80 : 77, 5, tone)).join('') +
        rect(8, 35, 116, 34, tone, 7) +
        text(66, 61, words, 25, '#ffffff'),
    ),
  );
