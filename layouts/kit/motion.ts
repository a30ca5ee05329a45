/** Motion that a screen plays while it shows. */
import type { LayoutAnimation } from './engine';

/** Turns the node with this `compId` once in `seconds`: `this.turning.play(0, true)`. */
export const turning = (compId: number, seconds: number, name = 'turning'): LayoutAnimation => {
  const key = (index: number, value: number) => ({ index, value, tween: true, target: compId, key: 'rotation' });
  const keyframes = { rotation: [key(0, 0), key(seconds * 30, 360)] };
  return { name, id: 1, frameRate: 30, action: 0, nodes: [{ target: compId, keyframes }] };
};

type Moving = LayoutAnimation['nodes'][number];

/** An animation of 12 seconds that repeats without a seam. */
export const living = (name: string, ...nodes: Moving[]): LayoutAnimation => ({
  name,
  id: 1,
  frameRate: 30,
  action: 0,
  nodes,
});

/** For `living`: a property of the node with this `compId` goes from one value to the other and back, several times. */
export const swing = (compId: number, key: string, from: number, to: number, times = 1): Moving => {
  const keyAt = (i: number) => ({
    index: (i * 180) / times,
    value: i % 2 ? to : from,
    tween: true,
    tweenMethod: 'sineInOut',
    target: compId,
    key,
  });
  return { target: compId, keyframes: { [key]: Array.from({ length: 2 * times + 1 }, (_, i) => keyAt(i)) } };
};

/** Seconds, value, and how it moves on to the next key. */
type Key = [seconds: number, value: number, ease?: string];

/** By `compId`, then by property. */
export type Moves = Record<number, Record<string, Key[]>>;

/** Any motion by keys: `motion('arrive', { 1: { y: [[0, -300, 'backOut'], [0.5, 60]] } })` moves the node with `compId` 1. */
export const motion = (name: string, nodes: Moves): LayoutAnimation => ({
  name,
  id: 1,
  frameRate: 30,
  action: 0,
  nodes: Object.entries(nodes).map(([id, moves]) => {
    const target = Number(id);
    const frames = (key: string, keys: Key[]) =>
      keys.map(([seconds, value, tweenMethod]) => {
        return { index: Math.round(seconds * 30), value, tween: true, tweenMethod, target, key };
      });
    return {
      target,
      keyframes: Object.fromEntries(Object.entries(moves).map(([key, keys]) => [key, frames(key, keys)])),
    };
  }),
});

/** For `motion`: keys in one row, `keys(0, 1, 0.5, 0)` for 1 at the start and 0 after half a second. */
export const keys = (...row: number[]): Key[] => row.flatMap((at, i): Key[] => (i % 2 ? [] : [[at, row[i + 1]]]));

/** For `motion`: springs from a scale to its own size. */
export function springFrom(scale: number, seconds: number, delay = 0) {
  const way: Key[] = [
    [delay, scale, 'backOut'],
    [delay + seconds, 1],
  ];
  return { scaleX: way, scaleY: way };
}
