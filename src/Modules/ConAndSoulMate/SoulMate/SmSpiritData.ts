import { getInstance, tell } from '../../../Common';
import { TimerManager } from '../../../Manager/TimerManager';
import { Global } from '../../Common/Global';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';

/** The stamina for dates, which all soul mates share. Only the server raises it: it is asked when a point is due. */
export class SmSpiritData {
  private num = 0;
  /** The last second of the wait for the next point. */
  private nextTime = 0;
  private timer: number | null = null;

  constructor(public Max: number) {}

  get Num() {
    return this.num;
  }

  /** Seconds until the next point. */
  get LeftTime() {
    return Math.max(0, this.nextTime - Global.GetServerTime());
  }

  SetHpAndTime(hp: number, nextTime: number) {
    this.num = hp;
    this.nextTime = nextTime;
    if (hp < this.Max) this.StartTimer(true);
    tell(ConAndSoulManager.EventSMSpiritChange);
  }

  StartTimer(isStart: boolean) {
    const timers = getInstance(TimerManager);
    if (isStart) this.timer ??= timers.SetTimer(this.TimerCB, 1, this);
    else {
      timers.RemoveTimer(this.timer);
      this.timer = null;
    }
  }

  private TimerCB() {
    if (Global.GetServerTime() <= this.nextTime) return;
    this.StartTimer(false);
    getInstance(ConAndSoulModel).BeautyInfoTos(false);
  }
}
