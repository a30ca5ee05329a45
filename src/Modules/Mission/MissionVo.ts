import { asks } from '../Ask/AskManager';
import { Global } from '../Common/Global';
import { TimeUtil } from '../Common/time/TimeUtil';
import type { mission } from '../Config/Tables';
import type { p_mission } from '../Net/Proto';
import { TimeState } from './enums';

type Hours = [open: Date, end: Date];

/** Today's date counts for nothing: only hours, minutes and seconds are compared. */
const at = (hour: number, minute: number) => new Date(new Date(Global.GetServerTimeMs()).setHours(hour, minute));

/** Missions that are open at certain hours. */
const hours: Record<number, () => Hours> = {
  1113() {
    const { openTime, closeTime } = asks();
    return [openTime, closeTime];
  },
  1114: () => [at(21, 0), at(21, 30)],
};

/** A daily mission, with its row and its hours. */
export class MissionVo {
  open: Date | null = null;
  end: Date | null = null;

  constructor(
    readonly data: p_mission,
    readonly cfg: mission,
  ) {
    const times = hours[data.id]?.();
    if (times) [this.open, this.end] = times;
  }

  get isOpen(): TimeState {
    const now = TimeUtil.getSeconds();
    if (this.open && now < TimeUtil.getSeconds(this.open)) return TimeState.UnStart;
    return this.end && now > TimeUtil.getSeconds(this.end) ? TimeState.Close : TimeState.Start;
  }
}
