import { config } from '../Config/ConfigManager';
import type { Attribute, equip_refine } from '../Config/Tables';
import { equipment } from './EquipmentManager';

const rowOf = (level: number) => config().GetConfigByIdAync('equip_refine', level);

/** How far a part is refined, whatever is worn there. */
export class EquipRefineInfo {
  constructor(
    public part: number,
    public level: number,
  ) {}

  getPropData(): Attribute[] {
    return rowOf(this.level)?.[`attribute_${this.part}`] ?? [];
  }

  get nextLevelCfg(): equip_refine | null {
    return this.level < equipment().getMaxRefineLevel() ? rowOf(this.level + 1) : null;
  }
}
