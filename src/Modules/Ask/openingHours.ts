import { TimeUtil } from '../Common/time/TimeUtil';
import { AskIcon } from './AskIcon';

/** Seconds of the day at which a feature's icon shows, and at which it opens and closes. */
interface Hours {
  showS: number;
  openS: number;
  closeS: number;
}

export function stateAt(now: number, { showS, openS, closeS }: Hours): AskIcon {
  if (now < showS || now > closeS) return AskIcon.close;
  return now < openS ? AskIcon.ready : AskIcon.open;
}

/** The time until it opens, or until it closes. */
export function countdownAt(now: number, { showS, openS, closeS }: Hours): string | null {
  if (now <= showS || now > closeS) return null;
  return now < openS ? `${TimeUtil.toTime(openS - now)}开启` : TimeUtil.toTime(closeS - now);
}
