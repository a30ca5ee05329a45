import { Timers } from '../../engine';
import { Global } from '../Common/Global';
import type { match } from '../Config/Tables';
import { openingAt } from './timeSlots';

/** The countdown of a followed contest. */
interface focusData {
  row: match;
  isOpen: boolean;
  /** The server time at which it opens or closes. */
  change: number;
  /** Whether the call before its opening is still to come. */
  isDue: boolean;
}

/** Seconds before an opening. */
const notice = 60;

function countdownOf(row: match): focusData {
  const now = Global.GetServerTime();
  const [isOpen, seconds] = openingAt(row, Global.GetServerDate().getTime() / 1000);
  return { row, isOpen, change: seconds ? now + seconds : Infinity, isDue: !isOpen && seconds > notice };
}

/** Watches the clock for the followed contests, while there are any. */
export class Reminders {
  private countdowns: focusData[] = [];
  private timer = new Timers();

  constructor(
    private onAboutToOpen: (row: match) => void,
    private onChange: () => void,
  ) {}

  watch(rows: match[]) {
    this.countdowns = rows.map(countdownOf);
    if (rows.length) this.timer.every(1000, this, this.secondStep);
    else this.timer.end();
  }

  private secondStep() {
    for (const [index, countdown] of this.countdowns.entries()) {
      const left = countdown.change - Global.GetServerTime();
      if (left <= 0) {
        this.countdowns[index] = countdownOf(countdown.row);
        this.onChange();
      } else if (countdown.isDue && left <= notice) {
        countdown.isDue = false;
        this.onAboutToOpen(countdown.row);
      }
    }
  }
}
