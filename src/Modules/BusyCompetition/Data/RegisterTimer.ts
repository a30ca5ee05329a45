import type { Sprite } from '../../../engine';

export enum TimerType {
  milliseconds = 1,
  frames = 2,
}

class Caller {
  constructor(
    readonly caller: object,
    readonly func: () => void,
    readonly identity: string,
  ) {}

  GetIdentity(caller: object, func: () => void): string | null {
    return caller === this.caller && func === this.func ? this.identity : null;
  }
}

/** Repeating timers by name. One that runs is left alone, so a screen may start its timers with every refresh. */
export class RegisterTimer {
  private _timerDict = new Map<string, Caller>();

  constructor(readonly root: Sprite | null) {}

  /** `arg`: how many of `type` lie between two calls. False when the name is taken. */
  StartTimer(identity: string, type: TimerType, arg: number, caller: object, fun: () => void): boolean {
    if (!this.root || this._timerDict.has(identity)) return false;
    this._timerDict.set(identity, new Caller(caller, fun, identity));
    if (type === TimerType.milliseconds) this.root.timer.every(arg, caller, fun);
    else if (type === TimerType.frames) this.root.timer.everyFrames(arg, caller, fun);
    return true;
  }

  StopTimer(caller: object, fun: () => void) {
    this.root?.timer.stop(caller, fun);
    const first = [...this._timerDict.values()].find(one => one.GetIdentity(caller, fun) !== null);
    if (first) this._timerDict.delete(first.identity);
  }

  StopTimerByIdentity(identity: string) {
    const record = this._timerDict.get(identity);
    this._timerDict.delete(identity);
    if (record) this.root?.timer.stop(record.caller, record.func);
  }

  Clear() {
    for (const identity of this._timerDict.keys()) this.StopTimerByIdentity(identity);
  }
}
