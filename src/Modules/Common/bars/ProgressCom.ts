import { clamp } from '../../../Common';
import { type Sprite, Tween } from '../../../engine';

/** A bar that is stretched: the child "bar" of its background. */
export class ProgressCom {
  bar: Sprite;
  maxWidth: number;
  curValue = Number.NaN;

  /** `minWidth`: what a picture with fixed ends needs, unless the bar is empty. */
  constructor(
    readonly node: Sprite,
    maxWidth = 0,
    readonly minWidth = 0,
  ) {
    this.bar = node.findChild('bar');
    this.maxWidth = maxWidth || node.width;
    this.SetValue(0);
  }

  SetValue(value: number) {
    const next = clamp(value || 0, 0, 1);
    if (next === this.curValue) return;
    this.curValue = next;
    this.bar.width = next && Math.max(this.minWidth, this.maxWidth * next);
  }

  /** The same as a movement. A lower value than before fills the bar from the start. */
  fillTo(value: number) {
    const { curValue, bar } = this;
    const from = bar.width;
    this.SetValue(value);
    if (this.curValue !== curValue) Tween.from(bar, { width: from < bar.width ? from : 0 }, 400, { replace: true });
  }

  getValue() {
    return this.curValue;
  }

  getMaxWidth() {
    return this.maxWidth;
  }
}
