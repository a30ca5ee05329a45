import { type Sprite, Tween } from '../../engine';

/** A pop-up springs up. Its anchor must lie in its middle. */
export function springUp(node: Sprite) {
  Object.assign(node, { scaleX: 0.7, scaleY: 0.7, alpha: 0.3 });
  Tween.to(node, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut', replace: true });
  Tween.to(node, { alpha: 1 }, 120);
}
