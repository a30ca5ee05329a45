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
