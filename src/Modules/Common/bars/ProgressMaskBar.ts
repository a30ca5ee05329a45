import { clamp } from '../../../Common';
import { type Sprite, Tween } from '../../../engine';

const msPerPixel = 60;

/** A bar that is uncovered by its mask. */
export class ProgressMaskBar {
  value = 0;
  tween: Tween | null = null;

  constructor(readonly bar: Sprite) {}

  setValue(value: number) {
    if (!this.take(value)) return;
    this.mask.width = this.bar.width * this.value;
  }

  /** Where it stands, or is on its way to. */
  getValue() {
    return this.value;
  }

  tweenTo(value: number) {
    if (!this.take(value)) return;
    const width = this.bar.width * this.value;
    const done = () => {
      this.tween = null;
    };
    this.tween = Tween.to(this.mask, { width }, Math.abs(this.mask.width - width) * msPerPixel, { done });
  }

  setVisible(isVisible: boolean) {
    this.bar.visible = isVisible;
  }

  private get mask() {
    return this.bar.mask!;
  }

  /** False when nothing changes. */
  private take(value: number) {
    const next = clamp(value || 0, 0, 1);
    if (next === this.value) return false;
    this.value = next;
    this.tween?.stop();
    this.tween = null;
    return true;
  }
}
