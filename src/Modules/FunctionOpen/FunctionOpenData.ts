import { config } from '../Config/ConfigManager';
import type { functionOpen } from '../Config/Tables';
import { PresentState } from './enums';

/** A feature of the preview, and what has become of its present. */
export class FunctionOpenData {
  private _value = PresentState.Closed;

  constructor(readonly cfg: functionOpen) {}

  get id() {
    return this.cfg.id;
  }

  get isGet() {
    return this._value === PresentState.Claimed;
  }

  /** What opens the feature, in words. */
  get conditionText(): string {
    const [kind, value] = this.cfg.condition;
    if (kind === 1) return `${value}级`;
    const stage = kind === 2 && config().GetConfigByIdAync('checkpoint', value);
    return stage ? `通关${stage.stageName}` : '';
  }

  updateData(value: PresentState) {
    this._value = value;
  }

  isGetAward() {
    return this._value === PresentState.Claimable;
  }

  isNextActivate() {
    return this._value === PresentState.Closed;
  }
}
