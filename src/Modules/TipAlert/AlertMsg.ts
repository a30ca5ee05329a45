import type { Fn } from '../../engine';

export enum AlertType {
  Single = 1,
  /** Yes or no, with a close button for no. */
  Choice = 2,
  /** One button that answers only after the countdown. */
  Delayed = 3,
}

/** What an alert says, and what each answer does. */
export class AlertMsg {
  type = AlertType.Single;
  labMsg: string | null = null;
  /** Seconds until it may be closed (`Delayed`), or cancels itself; 0 for no countdown. */
  autoTime = 0;
  /** Null for the usual labels. */
  labOk: string | null = null;
  labCancel: string | null = null;
  onOk: Fn | null = null;
  onCancel: Fn | null = null;
}
