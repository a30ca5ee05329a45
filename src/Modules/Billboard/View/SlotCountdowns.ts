import type { Timers } from '../../../engine';
import { Global } from '../../Common/Global';

/** Server times. */
interface Ends {
  battle?: number;
  protect?: number;
}

/** The seconds for which a slot is still contested and protected. It ticks only while there are any. */
export class SlotCountdowns {
  contest = 0;
  protection = 0;
  private ends: Ends = {};

  constructor(
    private timer: Timers,
    private show: () => void,
    private onContestOver?: () => void,
  ) {}

  get contestText() {
    return `争夺中：${this.contest}S`;
  }

  start(ends: Ends | null) {
    this.ends = ends ?? {};
    this.timer.every(1000, this, this.tick);
    this.count();
  }

  private tick() {
    const wasContested = this.contest > 0;
    this.count();
    if (wasContested && !this.contest) this.onContestOver?.();
  }

  private count() {
    this.contest = secondsTo(this.ends.battle);
    this.protection = secondsTo(this.ends.protect);
    if (!this.contest && !this.protection) this.timer.stop(this, this.tick);
    this.show();
  }
}

const secondsTo = (end = 0) => Math.max(0, end - Global.GetServerTime());
