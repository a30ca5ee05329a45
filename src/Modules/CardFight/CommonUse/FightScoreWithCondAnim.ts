import { FightScoreWithCond } from './FightScoreWithCond';

const popStars = 1;
const callBack = 2;

/** A bar that reacts once to each marked score that its number reaches. */
export class FightScoreWithCondAnim extends FightScoreWithCond {
  hasCondTriggerFunc = false;
  private _isNumBigCondNumTrigger = false;
  private _hasTriggered = [false, false, false];
  private _triggerResultType = popStars;
  private _triggerFunc: ((index: number) => void) | null = null;
  private _triggerCaller: unknown = null;

  /** Whether the number rises to the marked scores, rather than sinks to them. */
  set IsNumBigCondNumTrigger(isBig: boolean) {
    this._isNumBigCondNumTrigger = isBig;
  }

  /** 1: the stars swell, 2: the function of `SetTriggerFunc` runs. */
  set TriggerResultType(type: number) {
    this._triggerResultType = type;
  }

  SetTriggerFunc(caller: unknown, func: (index: number) => void) {
    this._triggerCaller = caller;
    this._triggerFunc = func;
  }

  override SetSliderValue(value: number) {
    super.SetSliderValue(value);
    if (this.hasCondTriggerFunc && this._curNum !== null) this.checkScores(this._curNum);
  }

  private checkScores(num: number) {
    this._scoreCondCtrls.forEach((mark, i) => {
      if (this._hasTriggered[i] || mark.num === null) return;
      if (this._isNumBigCondNumTrigger ? mark.num > num : mark.num < num) return;
      this._hasTriggered[i] = true;
      if (this._triggerResultType === popStars) mark.StarAnim(true);
      else if (this._triggerResultType === callBack) this._triggerFunc?.call(this._triggerCaller, i);
    });
  }
}
