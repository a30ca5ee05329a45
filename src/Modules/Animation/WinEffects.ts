import { type Sprite, set } from '../../engine';
import { Animator } from './Animator';

/** Rows of `Animation`. */
const burstRow = 191;
const glowRow = 190;
const burstTime = 500;

/** What greets a success: a short burst, and a glow that stays. Both end with their parents. */
export class WinEffects {
  private burst: Animator;
  private glow: Animator;

  constructor(burstParent: Sprite, glowParent: Sprite) {
    [this.burst, this.glow] = [burstParent, glowParent].map(parent =>
      parent.addChild(set(Animator.getAnimator(null, false), { scaleX: 2, scaleY: 2 })),
    );
  }

  play() {
    this.burst.visible = true;
    this.burst.showActionById(burstRow, false);
    this.glow.showActionById(glowRow);
    this.burst.timer.after(burstTime, this, this.endBurst);
  }

  stop() {
    this.endBurst();
    this.glow.stop();
  }

  private endBurst() {
    this.burst.stop();
    this.burst.visible = false;
  }
}
