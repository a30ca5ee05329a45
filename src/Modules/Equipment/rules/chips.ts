/** Chips: those in the slots of the parts, and those in the bag. */
import { sumOf } from '../../../Common';
import type { equip_gem } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { equipment } from '../EquipmentManager';

export type ChipStack = [id: number, count: number, level: number];
type ChipText = [name: string, value: number, effect: number, effectName: string];

const priceOf = (chip: equip_gem | null) => chip?.price[0]?.[1] ?? 0;

/** What the bag holds of a type, from a level upwards or downwards, as far as the levels have no gap. */
export function inBag(type: number, lv: number, lvStep: 1 | -1 = 1, containCurLv = false): ChipStack[] {
  const stacks: ChipStack[] = [];
  let chip = equipment().chipOfLevel(type, containCurLv ? lv : lv + lvStep);
  for (; chip; chip = equipment().chipOfLevel(type, chip.lv + lvStep)) {
    const count = heldOf(chip.id);
    if (count > 0) stacks.push([chip.id, count, chip.lv]);
  }
  return stacks;
}

export function hasHigher(id: number): boolean {
  const chip = equipment().GetGemstoneCfg(id);
  return !!chip && inBag(chip.type, chip.lv).length > 0;
}

export function hasType(type: number): boolean {
  return equipment()
    .chipsOfType(type)
    .some(chip => heldOf(chip.id) > 0);
}

/** What the next level of a set chip costs beyond the chips in the bag. The chip itself counts as one of them. */
export function shortfall(chip: equip_gem): number {
  const need = priceOf(chip) * (equipment()._stoneLvUpLowToHighRate - 1);
  const worth = inBag(chip.type, chip.lv, -1, true).reduce(
    (sum, [id, count]) => sum + count * priceOf(equipment().GetGemstoneCfg(id)),
    0,
  );
  return Math.max(0, need - worth);
}

export function risesForFree(id: number): boolean {
  const chip = equipment().GetGemstoneCfg(id);
  return !!chip && !!equipment().GetNextLvStoneId(id) && shortfall(chip) === 0;
}

/** Whether the bag has something for a slot that holds this chip, is empty (0) or locked (-1). */
export const hasUseFor = (state: number, type: number) =>
  state > 0 ? hasHigher(state) || risesForFree(state) : state === 0 && hasType(type);

export function describe(id: number, cfg: equip_gem | null = equipment().GetGemstoneCfg(id)): ChipText {
  const [effect, value] = cfg?.attrs[0] ?? [0, 0];
  return [bag().GetGeneralBaseCfg(id)?.name ?? '', value, effect, equipment().getAttrCfg(effect)?.name ?? ''];
}

/** The chips that a part holds, in the order of its slots. */
export function setIn(part: number): equip_gem[] {
  const slots = equipment().GetPartGemstoneInfo(part)?.GemstoneIDs ?? [];
  return slots.flatMap(id => (id > 0 && equipment().GetGemstoneCfg(id)) || []);
}

export function allSet(): equip_gem[] {
  return equipment().allEquipParts.flatMap(part => setIn(part));
}

export function totalLevel(): number {
  return sumOf(allSet(), chip => chip.lv);
}
