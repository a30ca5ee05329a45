/*
 * Moves an animated figure over a scene. `Init` has to come first, since it creates the animation
 * that the other methods act on; without one they do nothing. A walk turns the figure towards its
 * goal, then slides it there with a tween whose duration follows from distance and speed.
 */
import { StringUtil } from '../../Common';
import { call, type Fn, type Sprite, set, Tween } from '../../engine';
import { Animator } from '../Animation/Animator';
import { CommonEnum } from '../Common/CommonEnum';
import { MathUtil } from '../Common/MathUtil';

/** A figure that walks over a scene. */
export class RoleBase {
  _animation: Animator | null = null;
  /** The first part of the names of its atlases. */
  _roleType: string | null = null;
  /** Pixels a second. */
  _moveSpeed = 1;
  _curMoveDir = 0;
  _moveTween: Tween | null = null;
  _destroyed = false;

  Init(container: Sprite | null, roleType: string, _posX: number, _posY: number, speed: number) {
    // A second call changes nothing while an animation exists.
    if (!container || this._animation) return;
    this._roleType = roleType;
    this._moveSpeed = speed;
    this._animation = container.addChild(Animator.getAnimator());
  }

  SetPos(x: number, y: number) {
    if (this._animation) set(this._animation, { x, y });
  }

  PlayAnimation(action: string, dir: number) {
    if (!this._animation || dir === 0 || dir === this._curMoveDir) return;
    this._animation.doAction(action, dir, StringUtil.format('{0}_{1}', this._roleType, action));
  }

  /** `callBack` gets `thisArg` on arrival. */
  RoleMoveTo<T>(toX: number, toY: number, callBack: Fn<[T]> | null = null, thisArg: T | null = null) {
    if (this._moveSpeed <= 0 || !this._animation || this.IsDestoyed()) return;
    const { x, y } = this._animation;
    const distance = Math.hypot(toX - x, toY - y);
    // Already there: no walk starts, and `callBack` isn't called either.
    if (!distance) return;
    const direction = MathUtil.GetDirByDegree(MathUtil.PosToDegree(toX - x, toY - y));
    this.PlayAnimation(CommonEnum.Animation_Walk, direction);
    // The tween takes milliseconds. From (0, 0) to (300, 400) is 500 pixels, which at a speed of
    // 250 takes 2000.
    this._moveTween = Tween.to(this._animation, { x: toX, y: toY }, (distance / this._moveSpeed) * 1000, {
      done: () => call(callBack, thisArg),
    });
  }

  CleanMove() {
    this._moveTween?.stop();
    this._moveTween = null;
  }

  IsDestoyed() {
    // Also true before `Init`, when there is no animation yet.
    return this._destroyed || !this._animation || this._animation.destroyed;
  }

  OnDestroy() {
    this._destroyed = true;
    // The tween moves the animation, so it stops before the animation is disposed of.
    this.CleanMove();
    this._animation?.onDispose();
    this._animation = null;
    this._roleType = null;
  }
}
