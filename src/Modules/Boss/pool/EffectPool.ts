import type { Sprite } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { Stock } from './Stock';
import { type Pair, shape } from './shape';

/** The frame animations of skill shows. */
export class EffectPool {
  private readonly effects = new Stock<Animator>();

  constructor(readonly parentNode: Sprite) {}

  /** Without a duration it rests on its last frame until the pool ends. */
  showEffectById(effectId: number, duration = 0, pivot?: Pair, pos?: Pair, scale?: Pair) {
    const effect = this.effects.take(effectId, () => Animator.showEffectById(effectId, false));
    this.parentNode.addChild(effect).play(0, false);
    shape(effect, pivot, pos, scale);
    effect.visible = true;
    if (duration > 0) effect.timer.another(duration, this, this.cache, [effectId, effect]);
  }

  cache(effectId: number, effect: Animator) {
    effect.stop();
    effect.visible = false;
    this.effects.putBack(effectId, effect);
  }

  destroy() {
    this.effects.destroy();
  }
}
