/*
 * Runs one tween of position or scale on a pooled sprite, hides it and then calls back. Going back
 * to the pool is a separate step, left to the caller through `ToPool`.
 */
import { Pool } from '../../../Common';
import { Sprite, set, Tween } from '../../../engine';

type End = (() => void) | null;

/** Moves or grows once, then hides. A kind with contents of its own has a pool of its own. */
export class FloatSprite extends Sprite {
  /**
   * Typed as string, so that a subclass can declare another name; a literal type would forbid it.
   */
  static readonly PoolIdentityName: string = 'CardFight.FloatSprite';

  static GetFromPool(): FloatSprite {
    return Pool.getItemByClass(FloatSprite.PoolIdentityName, FloatSprite);
  }

  ToPool() {
    this.visible = false;
    Pool.recover(FloatSprite.PoolIdentityName, this);
  }

  TweenPos(x: number, y: number, endX: number, endY: number, time: number, endFunc: End = null, caller?: unknown) {
    this.run({ x, y }, { x: endX, y: endY }, time, endFunc, caller);
  }

  TweenScale(
    scaleX: number,
    scaleY: number,
    endX: number,
    endY: number,
    time: number,
    endFunc: End = null,
    caller?: unknown,
  ) {
    this.run({ scaleX, scaleY }, { scaleX: endX, scaleY: endY }, time, endFunc, caller);
  }

  private run(start: Partial<Sprite>, end: Partial<Sprite>, time: number, endFunc: End, caller: unknown) {
    set<Sprite>(this, start, { visible: true });
    const done = () => {
      // Hidden before the callback, so that a new tween started there stays visible.
      this.visible = false;
      endFunc?.call(caller);
    };
    Tween.to(this, end, time, { done });
  }
}
