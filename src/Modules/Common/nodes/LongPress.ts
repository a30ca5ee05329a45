import { clock, type Sprite } from '../../../engine';

/** Milliseconds after `longTime` at which a press counts as long, even if the finger is still down. */
const patience = 100;

/** Tells a tap on a node from a press of `longTime` ms. */
export class LongPress {
  private isHeld = false;
  private began = 0;

  constructor(
    private readonly node: Sprite,
    private readonly longTime: number,
    private readonly onEnd: (isLong: boolean) => void,
  ) {
    node.on('press', this, this.begin);
    node.on('release', this, this.end);
    node.on('click', this, this.tap);
  }

  cancel() {
    this.isHeld = false;
    this.node.timer.stop(this, this.end);
  }

  private get isLong() {
    return clock.now - this.began >= this.longTime;
  }

  private begin() {
    this.isHeld = true;
    this.began = clock.now;
    this.node.timer.after(this.longTime + patience, this, this.end);
  }

  private end() {
    if (!this.isHeld) return;
    this.cancel();
    if (this.isLong) this.onEnd(true);
  }

  private tap() {
    if (!this.isLong) this.onEnd(false);
  }
}
