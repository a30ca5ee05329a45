/** Skeletons written as little plays: many actors, who share few drawings. */
import type { Key, SkFile } from '../../src/engine';
import { type Drawing, times } from '../drawing';
import type { Skeleton } from './figure';
import type { Bones, Slots } from './things';

/** Stays as it is, or moves. */
type Value = number | Key[];

export interface Actor {
  /** Drawn around the actor's place. Without one, the actor only carries its children. */
  piece?: Drawing;
  x?: Value;
  y?: Value;
  rotation?: Value;
  scale?: Value;
  scaleX?: Value;
  scaleY?: Value;
  /** Its children fade with it. Eases don't count here. */
  alpha?: Value;
  lighter?: boolean;
  children?: Actor[];
}

/** A clip. Later actors stand in front. */
export interface Act {
  ms: number;
  actors: Actor[];
}

const keysOf = (value: Value): Key[] => (typeof value === 'number' ? [[0, value]] : value);
const rounded = (keys: Key[]) => keys.map(([ms, value, ...ease]): Key => [Math.round(ms), +value.toFixed(3), ...ease]);

function valueAt(keys: Key[], ms: number): number {
  const next = keys.findIndex(([at]) => at > ms);
  if (next <= 0) return keys[next < 0 ? keys.length - 1 : 0][1];
  const [[from, a], [to, b]] = [keys[next - 1], keys[next]];
  return a + ((b - a) * (ms - from)) / (to - from);
}

function product(a: Key[], b: Key[]): Key[] {
  const moments = [...new Set([...a, ...b].map(([ms]) => ms))].sort((one, other) => one - other);
  return moments.map(ms => [ms, valueAt(a, ms) * valueAt(b, ms)]);
}

/** Each act becomes the clip of its name, in which the actors of the others are unseen. */
export function play(box: SkFile['box'], acts: Record<string, Act>): Skeleton {
  const { pieces, file }: Skeleton = { pieces: {}, file: { box, bones: [], slots: [], clips: [] } };

  function frameOf(piece: Drawing): string {
    const names = Object.keys(pieces);
    const name = names.find(known => pieces[known].svg === piece.svg) ?? `p${names.length}`;
    pieces[name] = piece;
    return name;
  }

  function enter(actor: Actor, clip: { bones: Bones; slots: Slots }, seen: Key[], parent?: string) {
    const { piece, x, y, rotation, scale, scaleX = scale, scaleY = scale, alpha = 1, lighter, children = [] } = actor;
    const name = `a${file.bones.length}`;
    const values = Object.entries({ x, y, rotation, scaleX, scaleY });
    const moves = values.flatMap(([field, value]) => (Array.isArray(value) ? [[field, rounded(value)]] : []));
    const shown = product(seen, keysOf(alpha));
    file.bones.push({ name, parent, ...Object.fromEntries(values.filter(([, value]) => typeof value === 'number')) });
    clip.bones[name] = Object.fromEntries(moves);
    if (piece) {
      file.slots.push({ name, bone: name, lighter, skins: { own: { frame: frameOf(piece) } } });
      clip.slots[name] = { alpha: rounded(shown) };
    }
    for (const child of children) enter(child, clip, shown, name);
  }

  for (const [name, { ms, actors }] of Object.entries(acts)) {
    const clip = { name, ms, bones: {}, slots: {} };
    for (const actor of actors) enter(actor, clip, keysOf(1));
    file.clips.push(clip);
  }
  const unseen = Object.fromEntries(file.slots.map(({ name }) => [name, { alpha: keysOf(0) }]));
  for (const clip of file.clips) clip.slots = { ...unseen, ...clip.slots };
  return { pieces, file };
}

// Keys

/** From one value to another. */
export const move = (from: number, to: number, a: number, b: number, ease?: Key[2]): Key[] => [
  ease ? [from, a, ease] : [from, a],
  [to, b],
];

/** Any curve; it is given the part of the time that has passed, from 0 to 1. */
export const curve = (from: number, to: number, valueOf: (part: number) => number, steps = 10): Key[] =>
  times(steps + 1, i => [from + ((to - from) * i) / steps, valueOf(i / steps)]);

/** Ever faster. */
export const speedUp = (from: number, to: number, a: number, b: number) =>
  curve(from, to, part => a + (b - a) * part ** 2.4);

/** For `alpha`: seen only for a while. */
export const during = (from: number, to: number, fadeIn = 200, fadeOut = fadeIn, most = 1): Key[] => [
  [from, 0],
  [from + fadeIn, most],
  [to - fadeOut, most],
  [to, 0],
];

/** To and fro, about once in `period`; it ends where it began. */
export function sway(from: number, to: number, period: number, a: number, b: number): Key[] {
  const turns = 2 * Math.max(1, Math.round((to - from) / period));
  return times(turns + 1, i => [from + ((to - from) * i) / turns, i % 2 ? b : a, 'sineInOut']);
}
