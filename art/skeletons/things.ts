/** What things that move on bones are made of. Their origin is their middle, unless a comment says otherwise. */
import type { Key, SkFile } from '../../src/engine';
import { circle, type Drawing, drawing, icon, path, radial } from '../drawing';
import { rays } from '../kit';
import { veil } from '../palette';
import { all } from '../shapes';
import type { Skeleton } from './figure';

export type Clip = SkFile['clips'][number];
export type Bones = NonNullable<Clip['bones']>;
export type Slots = NonNullable<Clip['slots']>;

/**
 * One name serves as drawing key, bone, slot and frame, so names within a list must differ: with a
 * duplicate, the later drawing replaces the earlier. `x`, `y` and `scale` go to the bone,
 * `lighter` to the slot.
 */
export interface Piece {
  name: string;
  drawing: Drawing;
  x?: number;
  y?: number;
  scale?: number;
  lighter?: boolean;
}

/**
 * Starts and ends on `from`, so a clip can repeat without a jump. `pulse(2000, 0, -3)` gives 0 at
 * 0 ms, -3 at 1000 ms and 0 again at 2000 ms.
 */
export const pulse = (ms: number, from: number, to: number): Key[] => [
  [0, from, 'sineInOut'],
  [ms / 2, to, 'sineInOut'],
  [ms, from],
];
/** Keys that run several times within a clip. */
export const repeated = (times: number, keys: Key[]): Key[] =>
  Array.from({ length: times }, (_, i) =>
    keys.map(([ms, value, ease]): Key => [ms + i * keys[keys.length - 1][0], value, ease]),
  ).flat();
/**
 * Repeats smoothly only where the drawing looks the same after `by` degrees, as with a full
 * circle.
 */
export const turn = (ms: number, by = 360): Key[] => [
  [0, 0],
  [ms, by],
];
/**
 * Both axes share one array of keys, so changing it in place changes both.
 */
export const both = (keys: Key[]) => ({ scaleX: keys, scaleY: keys });
export const clip = (name: string, ms: number, bones: Bones = {}, slots: Slots = {}): Clip => ({
  name,
  ms,
  bones,
  slots,
});
export const hidden = { alpha: [[0, 0]] as Key[] };
export const steady: Key[] = [[0, 1]];

/** Each piece hangs on a bone of its own name. */
export function assemble(box: SkFile['box'], parts: Piece[], clips: Clip[]): Skeleton {
  return {
    pieces: Object.fromEntries(parts.map(p => [p.name, p.drawing])),
    file: {
      box,
      bones: parts.map(({ name, x, y, scale = 1 }) => ({ name, x, y, scaleX: scale, scaleY: scale })),
      slots: parts.map(({ name, lighter }) => ({
        name,
        bone: name,
        lighter,
        skin: 'own',
        skins: { own: { frame: name } },
      })),
      clips,
    },
  };
}

export const picture = (name: string, size: number) =>
  drawing(size, size, icon(name, size * 0.04, size * 0.04, size * 0.92));
export const light = (tone: string, size = 200) =>
  drawing(
    size,
    size,
    circle(size / 2, size / 2, size / 2, radial(veil('#ffffff', 0.9), veil(tone, 0.5), veil(tone, 0))),
  );
/**
 * The radius of 0.44 plus half the stroke makes 0.46 of the size, so the outline stays inside the
 * drawing.
 */
export const ring = (tone: string, size = 200) =>
  drawing(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.44}" fill="none" stroke="${tone}" stroke-width="${size * 0.04}"/>`,
  );
export const stars = (tone: string, size = 260) =>
  drawing(
    size,
    size,
    all(12, i => {
      // Steps of 0.5236 are a twelfth of a circle in radians. Odd stars stand further out; the
      // largest of them reach 0.44 + 0.05 = 0.49 of the size from the middle, just inside the
      // edge.
      const [x, y] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)].map(v => size / 2 + v * size * (i % 2 ? 0.44 : 0.32));
      const s = size * (i % 3 ? 0.03 : 0.05);
      return path(
        `M${x} ${y - s} L${x + s * 0.3} ${y - s * 0.3} ${x + s} ${y} ${x + s * 0.3} ${y + s * 0.3} ${x} ${y + s} ${x - s * 0.3} ${y + s * 0.3} ${x - s} ${y} ${x - s * 0.3} ${y - s * 0.3}Z`,
        i % 2 ? '#ffffff' : tone,
      );
    }),
  );

/** Glows and bursts; the clips differ in strength. */
export function splendour(tone: string, names: string[], size = 240) {
  return assemble(
    [-size / 2, -size / 2, size, size],
    [
      { name: 'rays', drawing: rays(tone, size), lighter: true },
      { name: 'light', drawing: light(tone, size * 0.8), lighter: true },
      { name: 'stars', drawing: stars(tone, size), lighter: true },
    ],
    names.map((name, i) => {
      // Later names run faster: 1600, 1450, 1300 ms and so on. The length stays above zero for up
      // to eleven names.
      const ms = 1600 - i * 150;
      // Strength rises to 1 at the last name: three names give 0.7, 0.85 and 1.
      const strong = 0.55 + 0.45 * ((i + 1) / names.length);
      return clip(
        name,
        ms,
        {
          rays: { rotation: turn(ms, 360 / 14) },
          light: both(pulse(ms, 0.8, 1.1)),
          stars: { rotation: turn(ms, -30), ...both(pulse(ms, 0.7, 1.05)) },
        },
        {
          rays: { alpha: pulse(ms, strong * 0.6, strong) },
          light: { alpha: steady },
          stars: { alpha: pulse(ms, strong, 0.2) },
        },
      );
    }),
  );
}

/** A machine or an animal: it waits and it works. Its origin is at its foot. */
export const worker = (
  name: string,
  size: number,
  clips: [rest: string, work: string] = ['idle', 'work'],
  facing = 1,
) => {
  // The box spans -size to 0 and the picture's middle lies at -size / 2, which puts its foot on
  // the origin. `facing` multiplies the swing's angles alone: -1 leans the other way first, and
  // the picture is not mirrored.
  const made = assemble(
    [-size / 2, -size, size, size],
    [{ name: 'own', drawing: picture(name, size), y: -size / 2 }],
    [
      clip(clips[0], 2000, { own: { y: pulse(2000, 0, -3), scaleY: pulse(2000, 1, 1.02) } }),
      clip(clips[1], 700, {
        own: {
          rotation: [
            [0, 0, 'sineInOut'],
            [200, -9 * facing, 'sineInOut'],
            [460, 7 * facing, 'sineInOut'],
            [700, 0],
          ],
          y: pulse(700, 0, -14),
        },
      }),
    ],
  );
  return made;
};
