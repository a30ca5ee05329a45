import type { Timers } from '../../../engine';

/** By how many milliseconds a timer may come before its second is over. */
const early = 50;

/** Counts whole seconds down to 0, and stops there. After a phone has slept it shows what is really left. */
export class SecondsLeft {
  private end = 0;

  constructor(
    private timer: Timers,
    private show: (seconds: number) => void,
    private onEnd?: () => void,
  ) {}

  start(seconds: number) {
    this.stop();
    this.end = this.timer.now + seconds * 1000;
    this.show(this.left);
    if (this.left) this.timer.every(1000, this, this.tick);
  }

  stop() {
    this.timer.stop(this, this.tick);
  }

  private get left() {
    return Math.max(0, Math.ceil((this.end - this.timer.now - early) / 1000));
  }

  private tick() {
    this.show(this.left);
    if (this.left > 0) return;
    this.stop();
    this.onEnd?.();
  }
}
