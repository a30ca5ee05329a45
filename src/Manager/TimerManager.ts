import { Debug } from '../Common/Utils/Debug';
import { set, Timers } from '../engine';

/** Receives the parameters of the timer as one list. */
type Callback<Params = never> = (params: Params) => void;

export class TimerItem {
  id: number | null = null;
  caller: object | null = null;
  /** When the delay began. */
  time = 0;
  delay = 0;
  fun: Callback | null = null;
  args: unknown[] | null = null;

  Clean() {
    this.id = this.caller = this.fun = this.args = null;
    this.time = this.delay = 0;
  }
}

/** Timers in seconds. They fire on the first frame after their delay, the newest first, and never catch up. */
export class TimerManager {
  private timer = new Timers();
  private timerIndex = 0;
  private timerOutList: TimerItem[] = [];
  private timerList: TimerItem[] = [];
  private cachTimerItems: TimerItem[] = [];

  Init() {
    this.timer.everyFrames(1, this, this.Update);
  }

  /** Runs once after the delay. With a delay of a millisecond or less it runs at once, and there is no id. */
  SetTimeOut<P extends unknown[]>(fun: Callback<P>, delay: number, caller: object | null, ...params: P): number | null {
    const ms = delay * 1000;
    if (!fun) {
      Debug.logError('SetTimeOut() fun：参数异常');
      return null;
    }
    if (ms > 1) return this.add(this.timerOutList, ++this.timerIndex, fun, ms, caller, params);
    fun.call(caller ?? this, params);
    return null;
  }

  RemoveTimerOut(id: number | null) {
    this.remove(this.timerOutList, id);
  }

  /** Runs again and again, until it is removed or fails. */
  SetTimer<P extends unknown[]>(fun: Callback<P>, delay: number, caller: object | null, ...params: P): number | null {
    const id = ++this.timerIndex;
    const ms = delay * 1000;
    if (!fun) {
      Debug.logError('SetTimer() fun：参数异常');
      return null;
    }
    if (ms < 20) {
      Debug.logError(`SetTimer() 参数异常 delay=${ms}`);
      return null;
    }
    return this.add(this.timerList, id, fun, ms, caller ?? this, params);
  }

  RemoveTimer(id: number | null) {
    this.remove(this.timerList, id);
  }

  /** The next firing is a full interval away. */
  resetTimer(id: number | null) {
    const item = this.timerList.find(item => item.id === id);
    if (item) item.time = this.timer.now;
  }

  RemoveAllTimer() {
    for (const item of this.timerList.splice(0)) this.RecycleTimerItem(item);
  }

  CreateTimerItem(): TimerItem {
    return this.cachTimerItems.shift() ?? new TimerItem();
  }

  RecycleTimerItem(item: TimerItem | null | undefined) {
    if (!item) return;
    item.Clean();
    this.cachTimerItems.push(item);
  }

  private add(list: TimerItem[], id: number, fun: Callback, delay: number, caller: object | null, args: unknown[]) {
    const item = this.CreateTimerItem();
    list.push(set(item, { id, fun, delay, caller, args, time: this.timer.now }));
    return id;
  }

  private remove(list: TimerItem[], id: number | null) {
    const index = id == null ? -1 : list.findLastIndex(item => item.id === id);
    if (index >= 0) this.RecycleTimerItem(list.splice(index, 1)[0]);
  }

  private Update() {
    this.fire(this.timerOutList, item => {
      const { id } = item;
      this.run(item);
      this.RemoveTimerOut(id);
    });
    this.fire(this.timerList, item => {
      const { id } = item;
      item.time = this.timer.now;
      if (!this.run(item)) this.RemoveTimer(id);
    });
  }

  /** Callbacks may add and remove timers. What moves down in the list is met again, but no longer due. */
  private fire(list: TimerItem[], run: (item: TimerItem) => void) {
    for (let i = list.length - 1; i >= 0; i--) {
      const item = list[i];
      if (item && this.timer.now - item.time > item.delay) run(item);
    }
  }

  private run({ fun, caller, args }: TimerItem) {
    // A screen that has ended is told nothing more.
    if (!fun || (caller && 'destroyed' in caller && caller.destroyed)) return false;
    try {
      Reflect.apply(fun, caller, [args]);
      return true;
    } catch (error) {
      Debug.logError(error);
      return false;
    }
  }
}
