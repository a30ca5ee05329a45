import type { Package_TipBtns } from '../Config/Tables';
import { EnumBtnsViewType } from './enums';

/** One button, shared by all tips. */
export class TipBtnData {
  showRedPoint = false;
  /** The last tip that showed it, and the goods of that tip. */
  showViewType = EnumBtnsViewType.None;
  shwoTypeID = 0;

  constructor(readonly cfgTipBtns: Package_TipBtns) {}
}
