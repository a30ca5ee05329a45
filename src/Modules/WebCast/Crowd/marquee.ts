/** The room's status runs through the kit's `Marquee`, from right to left. */
import { type Label, Tween } from '../../../engine';

export function startMarquee(status: Label) {
  startMove(status, 50, 4000);
}

export function stopMarquee(status: Label) {
  Tween.stopAll(status);
}

function startMove(status: Label, from: number, ms: number) {
  status.x = from;
  Tween.to(status, { x: -status.width }, ms, { replace: true, done: () => startMove(status, 280, 8000) });
}
