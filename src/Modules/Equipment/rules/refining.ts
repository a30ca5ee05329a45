import { sum } from '../../../Common';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { Cost } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { equipment } from '../EquipmentManager';
import { hardwareParts } from '../enums';

const hardwareLevels = () => hardwareParts.map(part => equipment().getRefineInfo(part)?.level ?? 0);

export function capOfStage(stage: number): number {
  return Math.max(0, ...rowsOf('equip_refine').flatMap(row => (row.needEquipStage <= stage ? row.id : [])));
}

/** The level that all hardware has reached. */
export function commonLevel(): number {
  return Math.min(equipment().getMaxRefineLevel(), ...hardwareLevels());
}

export function totalLevel(): number {
  return sum(hardwareLevels());
}

/** Of the next level; nothing at the top. */
export function costOf(part: number): Cost[] {
  const next = equipment().getRefineInfo(part)?.nextLevelCfg;
  if (!next) return [];
  if (equipment().IsSpecialPart(part)) return Global.isMan ? next.deviceCost_boy : next.deviceCost_girl;
  return Global.isMan ? next.maleCost : next.femaleCost;
}

export function isPossible(part: number): boolean {
  const next = equipment().getRefineInfo(part)?.nextLevelCfg;
  const worn = equipment().getCurEquipByPart(part);
  if (!next || !worn || worn.step < next.needEquipStage) return false;
  return costOf(part).every(([, id, count]) => heldOf(id) >= count);
}
