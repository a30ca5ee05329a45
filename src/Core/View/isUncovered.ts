import { pointer, type Sprite, stage } from '../../engine';

/** Whether a view that fills the screen and takes taps lies beneath nothing else that does. */
export function isUncovered(view: Sprite): boolean {
  let taker: Sprite | null = pointer.hit(stage.width / 2, stage.height / 2);
  while (taker && taker !== view) taker = taker.parent;
  return !!taker;
}
