import type { SkeletonPlayer } from '../../../engine';

/** A figure cheers once, and then goes on with another clip. */
export function jumpForJoy(figure: SkeletonPlayer, goesOn = 'idle') {
  if (figure.play('cheer', false)) figure.once('complete', figure, figure.play, [goesOn]);
}
