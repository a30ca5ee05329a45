import { sumOf } from '../../../Common';
import { Global } from '../../Common/Global';
import type { equip_strong } from '../../Config/Tables';
import { equipment } from '../EquipmentManager';
import { MaintainCheck } from '../enums';

export function levelOf(part: number): number {
  return equipment().MaintainInfo(part)?.lv ?? 0;
}

export function totalLevel(): number {
  return sumOf(equipment().allEquipParts, levelOf);
}

/** Whether a part of this level can be maintained at the price of that row. */
export function check(consume: equip_strong | null | undefined, lv: number): MaintainCheck {
  if (!consume || lv >= (equipment().maxMaintainLv ?? Infinity)) return MaintainCheck.AtCap;
  const price = consume.cost[0]?.[1] ?? 0;
  return Global.role_attr.assets < price ? MaintainCheck.LacksFunds : MaintainCheck.Possible;
}

/** By the price of its next level, or of the one it is at. */
export function checkPart(part: number, price: 'CfgConsumeNext' | 'CfgConsume' = 'CfgConsumeNext'): MaintainCheck {
  const info = equipment().MaintainInfo(part);
  return check(info?.[price], info?.lv ?? 0);
}
