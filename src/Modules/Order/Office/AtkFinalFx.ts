/*
 * Plays a short flash: it grows by a fifth in 150 ms, fades in the next 150, then goes back to its
 * pool.
 */
import { Pool } from '../../../Common';
import { Picture, set, Tween } from '../../../engine';

const half = 150;

/** The flash where a silver bullet lands. */
export class AtkFinalFx extends Picture {
  static readonly PoolIdentityName = 'AtkFinalFx.PoolIdentityName';

  static GetFromPool() {
    return Pool.getItemByClass(AtkFinalFx.PoolIdentityName, AtkFinalFx);
  }

  ShowAnim() {
    // A reused flash still has its last scale and an alpha of 0.
    set<AtkFinalFx>(this, { scaleX: 1, scaleY: 1, alpha: 1, visible: true });
    Tween.to(this, { scaleX: 1.2, scaleY: 1.2 }, half);
    Tween.to(this, { alpha: 0 }, half, { delay: half, done: () => this.ToPool() });
  }

  ToPool() {
    this.visible = false;
    Pool.recover(AtkFinalFx.PoolIdentityName, this);
  }
}
