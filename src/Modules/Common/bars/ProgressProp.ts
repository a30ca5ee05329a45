import { clamp } from '../../../Common';
import { Picture, type Sprite, Tween } from '../../../engine';

/** A bar whose fill is a child that covers a part of its width. */
export class ProgressProp extends Picture {
  /** The name of the fill. */
  imgName = '';
  progress: Sprite | null = null;
  /** The last value that it moved to. */
  lastValue: number | null = null;
  private tween = new Tween();

  /** From 0 to 1. A lower value than before fills the bar from the start. */
  setValue(value: number, isTween = false) {
    this.progress ??= this.findChild(this.imgName) as Sprite;
    value = clamp(value || 0, 0, 1);
    const width = this.width * value;
    if (!isTween) {
      this.progress.width = width;
      return;
    }
    // The same value again leaves the bar on its way there.
    if (value === this.lastValue) return;
    this.tween.stop();
    this.timer.stop(this, this.moveTo);
    if (this.lastValue === null) this.progress.width = width;
    else if (value > this.lastValue) this.moveTo(width);
    else {
      this.progress.width = 0;
      this.timer.afterFrames(1, this, this.moveTo, [width]);
    }
    this.lastValue = value;
  }

  private moveTo(width: number) {
    this.tween.to(this.progress!, { width }, 200);
  }
}
