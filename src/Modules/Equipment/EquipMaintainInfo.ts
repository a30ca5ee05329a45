import { equipment } from './EquipmentManager';

/** How well a part is maintained, whatever is worn there. */
export class EquipMaintainInfo {
  lv = 0;

  constructor(public part: number) {}

  get CfgConsume() {
    return equipment().GetMaintainConsume(this.lv);
  }

  /** The row with the price of the next level. */
  get CfgConsumeNext() {
    return equipment().GetMaintainConsume(this.lv + 1);
  }

  get CfgAddAttr() {
    return equipment().GetMaintainAddAttrs(this.part, this.lv);
  }
}
