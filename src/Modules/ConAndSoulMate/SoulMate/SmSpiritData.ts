import { getInstance, tell } from '../../../Common';
import { TimerManager } from '../../../Manager/TimerManager';
import { Global } from '../../Common/Global';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';

/** The stamina for dates, which all soul mates share. Only the server raises it: it is asked when a point is due. */
export class SmSpiritData {
  private num = 0;
  private leftTime = 0;
  private timer: number | null = null;

  constructor(public Max: number) {}

  get Num() {
    return this.num;
  }

  /** Seconds until the next point. */
  get LeftTime() {
    return this.leftTime;
  }

  SetHpAndTime(hp: number, nextTime: number) {
    this.num = hp;
    this.leftTime = nextTime - Global.GetServerTime();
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
    if (--this.leftTime >= 0) return;
    this.leftTime = 0;
    this.StartTimer(false);
    getInstance(ConAndSoulModel).BeautyInfoTos(false);
  }
}
