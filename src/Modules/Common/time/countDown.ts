import type { Label } from '../../../engine';
import { Global } from '../Global';
import { TimeUtil } from './TimeUtil';

type Wording = (secondsLeft: number) => string;

const daysAndClock: Wording = left => TimeUtil.GetLeftDayHMS(left, ':', '天');

/** Writes the time up to `end` (server seconds) now and once a second, down to zero: by default "1天01:02:05". */
export function countDown(label: Label, end: number, wording = daysAndClock) {
  const write = () => {
    const left = Math.max(0, end - Global.GetServerTime());
    label.text = wording(left);
    if (!left) stopCountDown(label);
  };
  stopCountDown(label);
  label.timer.every(1000, label, write);
  write();
}

/** For a screen that is hidden; the count ends with its label by itself. */
export const stopCountDown = (label: Label) => label.timer.stopAll(label);
