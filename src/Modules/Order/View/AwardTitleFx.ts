/*
 * Plays two effects under a parent sprite, one that runs once and one that loops. They are made on
 * the first Play and kept for later ones, and the first is hidden again after half a second.
 */
import { type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';

/** Rows of `Animation`. */
const burst = 191;
const glow = 190;

/** A burst and a glow behind a title. */
export class AwardTitleFx {
  private effects: Animator[] = [];

  constructor(private readonly _parent: Sprite) {}

  Play(x: number, y: number, scale: number) {
    for (const effect of this.effects) {
      effect.visible = true;
      effect.play(0, false);
    }
    const place = { x, y, scaleX: scale, scaleY: scale };
    const add = (row: number, loops: boolean) =>
      this._parent.addChild(set(Animator.showEffectById(row, loops, null, false), place));
    if (!this.effects.length) this.effects = [add(burst, false), add(glow, true)];
    this._parent.timer.another(500, this, this.hideBurst);
  }

  Destroy() {
    // The timer goes first, because hideBurst reads the first effect and the list is emptied next.
    this._parent.timer.stopAll(this);
    for (const effect of this.effects.splice(0)) effect.destroy();
  }

  private hideBurst() {
    this.effects[0].stop();
    this.effects[0].visible = false;
  }
}
