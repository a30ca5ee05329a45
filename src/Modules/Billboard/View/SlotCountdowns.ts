import type { Timers } from '../../../engine';
import { Global } from '../../Common/Global';

/** The seconds for which a slot is still contested and protected. It ticks only while there are any. */
export class SlotCountdowns {
  contest = 0;
  protection = 0;

  constructor(
    private timer: Timers,
    private show: () => void,
    private onContestOver?: () => void,
  ) {}

  get contestText() {
    return `争夺中：${this.contest}S`;
  }

  /** From the server times at which the two end. */
  start(ends: { battle: number; protect: number } | null) {
    const secondsTo = (end = 0) => Math.max(0, end - Global.GetServerTime());
    this.set(secondsTo(ends?.battle), secondsTo(ends?.protect));
    if (this.contest || this.protection) this.timer.every(1000, this, this.tick);
  }

  private tick() {
    const isLastSecond = this.contest === 1;
    this.set(Math.max(0, this.contest - 1), Math.max(0, this.protection - 1));
    if (isLastSecond) this.onContestOver?.();
  }

  private set(contest: number, protection: number) {
    Object.assign(this, { contest, protection });
    if (!contest && !protection) this.timer.stop(this, this.tick);
    this.show();
  }
}
