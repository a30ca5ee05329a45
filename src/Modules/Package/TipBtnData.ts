import type { Package_TipBtns } from '../Config/Tables';
import { equipment } from '../Equipment/EquipmentManager';
import { obstacleToWearing } from '../Equipment/rules/wearing';
import { EnumBtnsViewType, EnumTipBtnType } from './enums';

/** One button, shared by all tips. */
export class TipBtnData {
  showRedPoint = false;
  /** The last tip that showed it, and the goods of that tip. */
  showViewType = EnumBtnsViewType.None;
  shwoTypeID = 0;

  constructor(readonly cfgTipBtns: Package_TipBtns) {}

  /** A tap could only tell why the goods can't be worn. */
  get isClosed(): boolean {
    const piece = this.cfgTipBtns.type === EnumTipBtnType.Wear && equipment().getEquipmentCfg(this.shwoTypeID);
    return !!piece && !!obstacleToWearing(piece);
  }
}
