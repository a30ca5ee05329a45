import type { Label } from '../../../engine';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { contest } from '../BusyCompetitionManager';

/** How long a phase of the contest still lasts. Its last seconds are counted over the whole screen too. */
export class PhaseClock {
  private readonly seconds: SecondsLeft;
  private total = 0;
  private largeFrom = 0;
  private isLarge = false;

  constructor(
    private readonly label: Label,
    onEnd?: () => void,
  ) {
    this.seconds = new SecondsLeft(label.timer, left => this.show(left), onEnd);
  }

  start(seconds: number, largeFrom: number) {
    this.total = seconds;
    this.largeFrom = largeFrom;
    this.seconds.start(seconds);
  }

  /** The label keeps its text. */
  stop() {
    this.seconds.stop();
    this.isLarge = false;
    contest().view?.StartWholeTimer(-1);
  }

  /** The count over the whole screen never begins in the same second as this one. */
  private show(left: number) {
    this.label.text = TimeUtil.toTime(left);
    if (this.isLarge || !left || left === this.total || left > this.largeFrom) return;
    this.isLarge = true;
    contest().view?.StartWholeTimer(left);
  }
}
