/** Frame animations, and the effects that they are made of. */
import { tables } from '../tables';
import { numbered, type Pictures, padded } from './declare';
import { circle, down, drawing, edged, fade, group, icon, oval, path, radial, random, times } from './drawing';
import { shade, veil } from './palette';
import { all, twinkle } from './shapes';

/** Draws the moment t, from 0 to 1, around the middle (0, 0) of a frame with half the size w, h. */
export type Effect = (t: number, w: number, h: number) => string;

/** Fast at first: how far something has flown at `t`. */
export const outwards = (t: number) => 1 - (1 - t) ** 2;
/**
 * Stays nearly full for long and drops late: 0.88 at t 0.5, but 0.49 at t 0.8. The plus turns the
 * text from `toFixed` back into a number.
 */
export const fading = (t: number, svg: string) => fade(+(1 - t ** 3).toFixed(2), svg);
/**
 * Rises from 0 to 1 at half time and falls back to 0, so a film that uses it can loop without a
 * jump.
 */
export const wave = (t: number) => (1 - Math.cos(t * 2 * Math.PI)) / 2;
/**
 * Takes radians, and rounds to one decimal to keep the SVG text short.
 */
export const polar = (angle: number, r: number) => [Math.cos(angle) * r, Math.sin(angle) * r].map(v => +v.toFixed(1));

/** A breathing light with slowly turning rays. */
export const glowing =
  (tone: string, rays = 12): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    const beam = path(`M0 0 L${-r * 0.09} ${-r} H${r * 0.09}Z`, down(veil(tone, 0), veil(tone, 0.55)));
    // In one film the star turns by just one gap between rays, 30 degrees for 12 rays, so its end
    // leads back into its start.
    return (
      group(
        `rotate(${(t * 360) / rays})`,
        all(rays, i => group(`rotate(${(i * 360) / rays})`, beam)),
      ) + circle(0, 0, r * (0.62 + 0.08 * wave(t)), radial(veil('#ffffff', 0.75), veil(tone, 0.45), veil(tone, 0)))
    );
  };

/** Rings and sparks that fly outwards. */
export const burst =
  (tone: string, sparks = 16): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    const out = 1 - (1 - t) ** 2;
    // The sparks alternate between three reaches, 0.62, 0.77 and 0.92 of the radius, and odd ones
    // are turned by 0.12 radians, which breaks up the even ring.
    const fly = times(sparks, i => {
      const [x, y] = polar((i / sparks) * 6.283 + (i % 2) * 0.12, r * out * (0.62 + (i % 3) * 0.15));
      return twinkle(x, y, r * 0.11 * (1.2 - t), i % 2 ? '#ffffff' : tone);
    });
    return fade(
      +(1 - t ** 3).toFixed(2),
      circle(0, 0, r * (0.3 + out * 0.5), radial('#ffffffd9', veil(tone, 0.5), veil(tone, 0))) +
        `<circle r="${(r * out * 0.86).toFixed(1)}" fill="none" stroke="${tone}" stroke-width="${(r * 0.09 * (1 - t) + 0.5).toFixed(1)}"/>` +
        fly.join(''),
    );
  };

/** Stars that light up one after the other, as large as a part of the frame. */
export const sparkling =
  (tone: string, n = 14, seed = 5, part = 0.16): Effect =>
  (t, w, h) => {
    const next = random(seed);
    return all(n, () => {
      const [x, y, start] = [(next() * 2 - 1) * w * 0.86, (next() * 2 - 1) * h * 0.86, next()];
      // Each star has its own offset in the wave. In a frame of 100 by 100 it grows to 8 at most,
      // and at 1 or less it is not drawn.
      const size = wave((t + start) % 1) * Math.min(w, h) * part;
      return size > 1 ? twinkle(+x.toFixed(1), +y.toFixed(1), +size.toFixed(1), next() > 0.4 ? '#ffffff' : tone) : '';
    });
  };

/** A light that runs around a rounded frame. */
export const frame =
  (tones: string[], round = 0.36): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h) * round;
    const length = 4 * (w + h) - 8 * r + 2 * Math.PI * r;
    // The inset of 4 keeps the widest stroke, which reaches 3 to either side, inside the frame.
    const line = (color: string, width: number, more = '') =>
      `<rect x="${4 - w}" y="${4 - h}" width="${2 * w - 8}" height="${2 * h - 8}" rx="${r}" fill="none" stroke="${color}" stroke-width="${width}" ${more}/>`;
    // One dash of 18 percent and a gap for the rest make a single light. It runs round once per
    // film, and `i / 2` puts the second one half a round away.
    const run = (i: number) =>
      line(
        tones[i % tones.length],
        3.5,
        `stroke-linecap="round" stroke-dasharray="${length * 0.18} ${length * 0.82}" stroke-dashoffset="${-((t + i / 2) % 1) * length}"`,
      );
    return (
      fade(+(0.45 + 0.4 * wave(t)).toFixed(2), line(veil(tones[0], 0.7), 6)) + run(0) + run(1) + line('#ffffff80', 1.4)
    );
  };

/** A shine that sweeps across. */
export const sweep =
  (tone: string): Effect =>
  (t, w, h) => {
    // Goes from -1.3 w to 1.3 w. The slanted band reaches 0.2 w to each side, so it starts and
    // ends outside the frame.
    const x = (t * 2.6 - 1.3) * w;
    return (
      path(
        `M${x - w * 0.2} ${h} L${x} ${-h} H${x + w * 0.2} L${x} ${h}Z`,
        down(veil(tone, 0.1), veil('#ffffff', 0.85), veil(tone, 0.1)),
      ) + sparkling(tone, 8)(t, w, h)
    );
  };

/** Icons that pop up, hop, rise, or turn. */
export const hop =
  (name: string): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.4;
    // Height and width change in opposite directions, 1.08 against 0.92, so the icon seems to keep
    // its volume. Its foot is at y 0, so it stretches from the ground.
    const squash = 1 + 0.08 * Math.sin(t * 6.283);
    return (
      oval(0, h * 0.8, s * 0.32, s * 0.06, '#2a1a4f40') +
      group(
        `translate(0 ${(h * 0.78 - wave(t) * h * 0.25).toFixed(1)}) scale(${(2 - squash).toFixed(3)} ${squash.toFixed(3)})`,
        icon(name, -s / 2, -s, s),
      )
    );
  };
export const rise =
  (name: string, n = 7, seed = 3): Effect =>
  (t, w, h) => {
    // Restarting from the seed gives each icon the same place, start and size in all frames; only
    // `t` moves it.
    const next = random(seed);
    return all(n, () => {
      const [x, start, s] = [(next() * 2 - 1) * w * 0.7, next(), Math.min(w, h) * (0.22 + next() * 0.22)];
      // Share of the icon's own way. It fades over the last 40 percent or so and is invisible when
      // it wraps back to the bottom.
      const part = (t + start) % 1;
      return fade(
        +Math.min(1, 2.4 * (1 - part)).toFixed(2),
        icon(
          name,
          +(x - s / 2 + Math.sin(part * 6) * 6).toFixed(1),
          +(h * 0.8 - part * h * 1.7 - s / 2).toFixed(1),
          +s.toFixed(1),
        ),
      );
    });
  };
export const spin =
  (name: string): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.7;
    return group(`rotate(${t * 360})`, icon(name, -s / 2, -s / 2, s));
  };
export const fountain =
  (name: string, n = 12): Effect =>
  (t, w, h) => {
    // The name is the seed, so different icons fly differently.
    const next = random(name);
    return (
      all(n, () => {
        const [vx, vy, s] = [(next() * 2 - 1) * w, h * (1.4 + next()), Math.min(w, h) * (0.16 + next() * 0.14)];
        // A throw with gravity. At a `vy` of 2 h the top is reached near t 0.59, at about -0.4 h,
        // and the icon then falls.
        const y = h * 0.6 - vy * t * 1.7 + h * 2.9 * t * t;
        return t > 0.96 ? '' : icon(name, +(vx * t - s / 2).toFixed(1), +(y - s / 2).toFixed(1), +s.toFixed(1));
      }) + (t < 0.5 ? circle(0, h * 0.5, w * (0.3 + t), radial('#fff3b0b0', '#ffd76a00')) : '')
    );
  };
/**
 * `to` is the horizontal scale: 1 keeps the icon as it is, -1 mirrors it. The body bounces twice
 * per film.
 */
export const drive =
  (name: string, to: number): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.5;
    return group(
      `translate(0 ${(Math.abs(Math.sin(t * 6.283)) * -h * 0.08).toFixed(1)}) scale(${to} 1)`,
      icon(name, -s / 2, -s / 2, s),
    );
  };
export const blinkingLamp =
  (tone: string): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    return (
      circle(0, 0, r, radial(veil(tone, 0.3 + 0.6 * wave(t)), veil(tone, 0))) +
      circle(0, 0, r * 0.24, shade(tone, 0.5 * wave(t)), edged('#fff', 2))
    );
  };
export const arrows =
  (tone: string, turn = 0): Effect =>
  (t, w, h) =>
    group(
      `rotate(${turn})`,
      all(4, i => {
        // The four arrows are a quarter of the way apart. Their opacity is 0 at both ends, which
        // hides the jump back.
        const part = (t + i / 4) % 1;
        const y = h * (0.8 - part * 1.7);
        return fade(
          +Math.sin(part * Math.PI).toFixed(2),
          path(`M${-w * 0.34} ${y + 16} L0 ${y - 14} L${w * 0.34} ${y + 16} L0 ${y + 4}Z`, down('#ffffff', tone)),
        );
      }),
    );
/**
 * Later effects are painted over earlier ones.
 */
export const both =
  (...effects: Effect[]): Effect =>
  (t, w, h) =>
    effects.map(effect => effect(t, w, h)).join('');

export const gold = '#ffd76a';
export const rose = '#ff8fc4';
export const violet = '#b59bff';
export const sky = '#8fe0ff';

/** "Animation/<atlas>/<flag>_00001.png" is a member of "res/atlas/Animation/<atlas>.atlas". */
export const framePath = (name: string, frame: number) => `Animation/${name}_${padded(frame, 5)}.png` as const;

/** All frames of the row of `Animation` that has this "<atlas>/<flag>". */
export function film(name: string, width: number, height: number, effect: Effect, scale?: number): Pictures {
  const row = tables.Animation.find(({ atlas, flag }) => `${atlas}/${flag}` === name);
  // Stops at once, since without the row neither the number of frames nor their names are known.
  if (!row) throw new Error(`The table Animation has no row for the film "${name}"`);
  // Both ends belong to the film: 3 to 7 makes 5 frames.
  const count = row.end - row.start + 1;
  const [w, h] = [width / 2, height / 2];
  // `n` counts from 1, while file names count from the row's start. The time stays below 1, at 0.9
  // for the last of 10 frames, so a loop does not show its first moment twice.
  return numbered(
    count,
    n => framePath(name, row.start + n - 1),
    n => drawing(width, height, group(`translate(${w} ${h})`, effect((n - 1) / count, w, h)), { scale }),
  );
}
