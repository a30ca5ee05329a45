import { set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { SecondsLeft } from '../../Common/time/SecondsLeft';

/** In this font "k" is the word for start. */
const font = 'TimerWithStart';
const start = 'k';

/** A large countdown over the whole screen, which keeps taps from what lies below. */
export class Panel_Timer extends ui.Order.Panel_TimerUI {
  private readonly seconds = new SecondsLeft(
    this.timer,
    left => this.showTime(left),
    () => this.timer.after(1000, this, this.hide),
  );

  get Bg() {
    return this._bg;
  }

  /** Seconds. 0 or less ends a countdown. */
  StartTimer(leftTime: number) {
    this.hide();
    if (leftTime <= 0) return;
    this._txtTime.font = font;
    this.visible = true;
    this.seconds.start(leftTime);
  }

  /** Each number lands with a bounce. */
  private showTime(left: number) {
    this._txtTime.text = left || start;
    set(this._txtTime, { scaleX: 2.7, scaleY: 2.7 });
    Tween.to(this._txtTime, { scaleX: 2, scaleY: 2 }, 300, { ease: 'backOut', replace: true });
  }

  private hide() {
    this.visible = false;
    this.seconds.stop();
    this.timer.stop(this, this.hide);
  }
}
