/*
 * Shows part of a picture through a rectangular mask, and can move the fill to a new rate over
 * time. `ToRate` stores the start and the goal, and a frame timer feeds the rates between to
 * `SetFillRate` until the time is up.
 */
import { clamp } from '../../../Common';
import { clock, Picture, Sprite } from '../../../engine';

/** The only direction in which a picture fills. */
const upwards = 1;

/** A picture of which the lower part shows. */
export class ImageWithMask extends Picture {
  /** 0 to 1 */
  rate = 0;
  private _tMaskSp: Sprite | null = null;
  private _inFrameTimer = false;
  private _desDir = upwards;
  private _desRate = 0;
  private _changTime = 0;
  private _startTime = 0;
  private _startRate = 0;

  SetMaskRect(x = 0, y = 0, width = this.width, height = this.height) {
    this._tMaskSp ??= new Sprite();
    this._tMaskSp.graphics.clear();
    this._tMaskSp.graphics.rect(x, y, width, height, '#ffffff');
    this.mask = this._tMaskSp;
  }

  SetFillRate(dir: number, rate: number) {
    this.rate = clamp(rate, 0, 1);
    // At height 100 and rate 0.3 the mask starts at y 70, leaving the lowest 30 visible.
    if (dir === upwards) this.SetMaskRect(0, this.height * (1 - this.rate));
  }

  ToRate(dir: number, rate: number, time: number) {
    this._desDir = dir;
    this._desRate = rate;
    this._changTime = time;
    this._startTime = clock.now;
    // Starting from the present rate lets a new goal take over halfway without a jump.
    this._startRate = this.rate;
    this.StartFrameTimer(true);
  }

  StartFrameTimer(isStart: boolean) {
    if (isStart && !this._inFrameTimer) this.timer.everyFrames(1, this, this.FrameCB);
    if (!isStart) this.timer.stop(this, this.FrameCB);
    this._inFrameTimer = isStart;
  }

  /** Stops a filling that is under way, for a screen that hides. */
  Clean() {
    this.StartFrameTimer(false);
  }

  private FrameCB() {
    const passed = clock.now - this._startTime;
    // A time of 0 gives 1 at once, without a division by zero.
    const part = passed < this._changTime ? passed / this._changTime : 1;
    this.SetFillRate(this._desDir, this._startRate + (this._desRate - this._startRate) * part);
    if (part === 1) this.StartFrameTimer(false);
  }
}
