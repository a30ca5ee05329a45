import type { Timers } from '../../../engine';

/** Counts whole seconds down to 0, and stops there. */
export class SecondsLeft {
  private left = 0;

  constructor(
    private timer: Timers,
    private show: (seconds: number) => void,
    private onEnd?: () => void,
  ) {}

  start(seconds: number) {
    this.stop();
    this.left = Math.max(0, seconds);
    this.show(this.left);
    if (this.left) this.timer.every(1000, this, this.tick);
  }

  stop() {
    this.timer.stop(this, this.tick);
  }

  private tick() {
    this.show(--this.left);
    if (this.left > 0) return;
    this.stop();
    this.onEnd?.();
  }
}
