import { pointer, type Sprite, set, Tween } from '../../engine';

/** A pop-up arrives: its window springs up from the middle. */
export function springUp(view: Sprite) {
  pointer.noteArrival(view);
  const frame = view.childIfAny('frame');
  if (!frame) return;
  set(frame, { scaleX: 0.8, scaleY: 0.8, alpha: 0.3 });
  Tween.to(frame, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut', replace: true });
  Tween.to(frame, { alpha: 1 }, 120);
}

/** The parts of a picture arrive one after the other. Each must be anchored in its middle. */
export function popIn(node: Sprite, delay: number) {
  node.scaleX = node.scaleY = 0;
  Tween.to(node, { scaleX: 1, scaleY: 1 }, 240, { ease: 'backOut', delay, replace: true });
}

/** Lets a node appear gradually, so that what is gone again in a moment isn't noticed. */
export function fadeIn(node: Sprite, delay = 0) {
  node.alpha = 0;
  Tween.to(node, { alpha: 1 }, 200, { delay, replace: true });
}
