import { Pool } from '../../../Common';
import { Label, set, Tween } from '../../../engine';

/** A number that drifts away and then waits in the pool, hidden, on the layer where it was. */
export class FightFloatText extends Label {
  static readonly PoolName = 'FightFloatText';

  override font = 'YellowOrange';
  private _tweenFloat: Tween | null = null;
  private _tweenScale: Tween | null = null;

  static GetInstanceFromPool(): FightFloatText {
    return Pool.getItemByClass(FightFloatText.PoolName, FightFloatText);
  }

  RecycleObj() {
    this.visible = false;
    this._tweenFloat?.stop();
    this._tweenScale?.stop();
    this._tweenFloat = this._tweenScale = null;
    this.scaleX = this.scaleY = 1;
    Pool.recover(FightFloatText.PoolName, this);
  }

  StartTween(startX: number, startY: number, endX: number, endY: number, time: number) {
    set<Label>(this, { x: startX, y: startY });
    this.float({ x: endX, y: endY }, time);
  }

  StartTweenY(endY: number, time: number, startY?: number | null) {
    this.y = startY ?? this.y;
    this.float({ y: endY }, time);
  }

  /** Runs beside a movement, which brings the text back to the pool. */
  ScaleTweenY(startX: number, startY: number, endX: number, endY: number, time: number) {
    this._tweenScale?.stop();
    set<Label>(this, { scaleX: startX, scaleY: startY });
    this._tweenScale = Tween.to(this, { scaleX: endX, scaleY: endY }, time);
  }

  /** Up and to the right, a little too far at first. */
  BusyCompFly(startX: number, startY: number, time: number) {
    set<Label>(this, { x: startX, y: startY, visible: true });
    Tween.to(this, { x: startX + 50 }, time);
    Tween.to(this, { y: startY - 150 }, time, { ease: 'backOut', done: () => this.RecycleObj() });
  }

  ChangeTweenPlay(isPlay: boolean) {
    if (isPlay) this._tweenFloat?.resume();
    else this._tweenFloat?.pause();
  }

  private float(end: { x?: number; y?: number }, time: number) {
    this._tweenFloat?.stop();
    this.visible = true;
    this._tweenFloat = Tween.to(this, end, time, { done: () => this.RecycleObj() });
  }
}
