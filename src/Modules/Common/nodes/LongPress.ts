import { clock, type Sprite } from '../../../engine';

/** How long after the time of a long press a finger that stays is no longer waited for. */
const patience = 100;

/** Tells a tap on a node from a press of `longTime` ms. */
export class LongPress {
  private began = 0;

  constructor(
    private readonly node: Sprite,
    private readonly longTime: number,
    private readonly onEnd: (isLong: boolean) => void,
  ) {
    node.on('press', this, this.begin);
  }

  cancel() {
    this.node.off('release', this, this.end);
    this.node.timer.stop(this, this.end);
  }

  private begin() {
    this.began = clock.now;
    this.node.on('release', this, this.end);
    this.node.timer.after(this.longTime + patience, this, this.end);
  }

  private end() {
    this.cancel();
    this.onEnd(clock.now - this.began >= this.longTime);
  }
}
