import { Tween } from '../../../engine';
import * as ui from '../../../ui';

/** In this font "k" is the word for start. */
const font = 'TimerWithStart';
const start = 'k';

/** A large countdown over the whole screen, which keeps taps from what lies below. */
export class Panel_Timer extends ui.Order.Panel_TimerUI {
  private _leftTime = 0;
  private _inTimer = false;

  constructor() {
    super();
    this._txtTime.font = font;
  }

  get Bg() {
    return this._bg;
  }

  /** Seconds. 0 or less ends a countdown; a new one keeps the beat of the old. */
  StartTimer(leftTime: number) {
    const isCounting = leftTime > 0;
    if (isCounting) this._txtTime.font = font;
    this._leftTime = leftTime;
    if (isCounting && !this._inTimer) this.timer.every(1000, this, this.tick);
    if (!isCounting) this.timer.stop(this, this.tick);
    this.visible = this._inTimer = isCounting;
    this.showTime();
  }

  private tick() {
    this._leftTime--;
    if (this._leftTime < 0) this.StartTimer(this._leftTime);
    else this.showTime();
  }

  private showTime() {
    this._txtTime.text = this._leftTime > 0 ? this._leftTime : start;
    if (!this.visible) return;
    Object.assign(this._txtTime, { scaleX: 2.7, scaleY: 2.7 });
    Tween.to(this._txtTime, { scaleX: 2, scaleY: 2 }, 300, { ease: 'backOut', replace: true });
  }
}
