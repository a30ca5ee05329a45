/** Motion that a screen plays while it shows. */
import type { LayoutAnimation } from './engine';

/** Turns the node with this `compId` once in `seconds`: `this.turning.play(0, true)`. */
export const turning = (compId: number, seconds: number, name = 'turning'): LayoutAnimation => {
  const key = (index: number, value: number) => ({ index, value, tween: true, target: compId, key: 'rotation' });
  const keyframes = { rotation: [key(0, 0), key(seconds * 30, 360)] };
  return { name, id: 1, frameRate: 30, action: 0, nodes: [{ target: compId, keyframes }] };
};
