import type { Attribute } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import type { EquipSuitInfo } from '../EquipSuitInfo';
import { hardwareParts, suitParts } from '../enums';
import { allSet } from './chips';

/** One new pair for each effect, in the order in which they first come. */
function summed(attributes: Attribute[]): Attribute[] {
  const sums = new Map<number, number>();
  for (const [effect, value] of attributes) sums.set(effect, (sums.get(effect) ?? 0) + value);
  return [...sums];
}

export function ofMaintenance(part: number): Attribute[] {
  const attributes = equipment().MaintainInfo(part)?.CfgAddAttr ?? [];
  return summed(attributes.filter(([, value]) => value > 0));
}

export function ofPiece(
  equip: EquipItemVo,
  addMaintain = true,
  addStone = true,
  basicSuitPercent = false,
): Attribute[] {
  const bonus = basicSuitPercent ? (suitOf(equip)?.CurBasicAddPercent ?? 0) : 0;
  return summed([
    ...(addMaintain ? ofMaintenance(equip.pos) : []),
    ...equip.basicAttr.map(([effect, value]): Attribute => [effect, Math.floor(value * (1 + bonus))]),
    ...(addStone ? allSet().flatMap(chip => chip.attrs.slice(0, 1)) : []),
  ]);
}

export function suitOf(equip: EquipItemVo | null): EquipSuitInfo | null {
  if (!equip || !suitParts.includes(equip.pos)) return null;
  const suit = equipment().suitInfos[equip.step];
  return suit?.CheckEquip(equip) ? suit : null;
}

/** 0 while fewer than six pieces are worn. */
export function lowestWornStage(): number {
  const stages = equipment().allEquipParts.flatMap(part => equipment().getCurEquipByPart(part)?.step ?? []);
  return stages.length < hardwareParts.length ? 0 : Math.min(...stages);
}
