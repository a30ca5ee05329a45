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

/** What a level for each of these parts takes: the lowest rise first, as far as the spray goes. */
export function priceOfAll(parts: number[]): number {
  let left = Global.role_attr.assets;
  for (const level of parts.map(levelOf).sort((a, b) => a - b)) {
    const next = equipment().GetMaintainConsume(level + 1);
    const price = next?.cost[0]?.[1] ?? 0;
    if (level < (equipment().maxMaintainLv ?? Infinity) && price <= left) left -= price;
  }
  return Global.role_attr.assets - left;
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
