/** Maintaining, refining and chips. What is gained belongs to a part, whatever is worn there. */
import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { equip_gem } from '../../src/Modules/Config/Tables';
import { dearChipLevel, EnumTotleAttrViewType, hardwareParts } from '../../src/Modules/Equipment/enums';
import { area, granted, refuse } from '../area';
import type { Attributes } from '../power';
import type { Amount, Role } from '../Role';
import { row, setting, tables } from '../tables';
import { openSlots, tellParts, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    /** Once for each level, by the part. */
    maintained: number;
    refined: number;
    chipSet: true;
    chipRaised: true;
    /** Of all parts together; the highest so far. */
    maintainLevels: true;
    refineLevels: true;
    chipLevels: true;
  }
}

type Part = Role['parts'][number];

const item = GoodsType.Prop;
const maintainLevelsPerLevel = setting(141);
const chipsPerLevel = setting(149);

const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);
const wornParts = (role: Role) => role.parts.filter(part => wornOn(role, part.pos_id));
const holeOf = (part: Part, id: number) => part.holes?.find(({ hole_id }) => hole_id === id);
const chipsIn = (part: Part) => (part.holes ?? []).flatMap(({ gem_id = 0 }) => row('equip_gem', gem_id) ?? []);
const chipOfLevel = (type: number, lv: number) => tables.equip_gem.find(one => one.type === type && one.lv === lv);

const maintainLevels = (role: Role) => sum(role.parts.map(({ strong = 0 }) => strong));
const chipLevels = (role: Role) => sum(role.parts.flatMap(chipsIn).map(chip => chip.lv));
const hardwareLevels = (role: Role) =>
  role.parts.filter(({ pos_id }) => hardwareParts.includes(pos_id)).map(({ refine = 0 }) => refine);

/** The highest tier that each total has reached. */
function bonusesOf(role: Role): Attributes {
  const totals = [
    [EnumTotleAttrViewType.Maintain, maintainLevels(role)],
    [EnumTotleAttrViewType.Gemstone, chipLevels(role)],
    [EnumTotleAttrViewType.Refine, Math.min(...hardwareLevels(role))],
  ];
  return totals.flatMap(
    ([kind, total]) =>
      tables.equip_TotleAttr.findLast(({ type, minLv }) => type === kind && minLv <= total)?.attrs ?? [],
  );
}

function countLevels(role: Role) {
  role.reached('maintainLevels', maintainLevels(role));
  role.reached('refineLevels', sum(hardwareLevels(role)));
  role.reached('chipLevels', chipLevels(role));
}

function tellChange(role: Role) {
  countLevels(role);
  tellParts(role);
}

/** Undefined at the cap. */
function maintainCost(role: Role, { strong = 0 }: Part) {
  return strong < maintainLevelsPerLevel * role.base.level ? row('equip_strong', strong + 1)?.cost : undefined;
}

/** Whether all that is worn is at the cap. */
export function isMaintained(role: Role) {
  const parts = wornParts(role);
  return parts.length > 0 && !parts.some(part => maintainCost(role, part));
}

function refineCost(role: Role, { pos_id }: Part, next: (typeof tables.equip_refine)[number]) {
  const isMan = role.base.sex === Sex.man;
  if (hardwareParts.includes(pos_id)) return isMan ? next.maleCost : next.femaleCost;
  return isMan ? next.deviceCost_boy : next.deviceCost_girl;
}

/** The set chip counts as one. Those in the bag count by their price, highest first, and money makes up the rest. */
function raiseCost(role: Role, chip: equip_gem): Amount[] {
  const [[currency, price]] = chip.price;
  const cost: Amount[] = [];
  let missing = price * (chipsPerLevel - 1);
  for (let one: equip_gem | undefined = chip; one && missing > 0; one = chipOfLevel(one.type, one.lv - 1)) {
    const [[, worth]] = one.price;
    const count = Math.min(role.count([item, one.id]), Math.ceil(missing / worth));
    cost.push([item, one.id, count]);
    missing -= count * worth;
  }
  // Diamonds step in only where the player has been told so.
  const mayReplace = currency === GoodsType.BidDiamond && chip.lv >= dearChipLevel;
  const replaced = mayReplace ? Math.max(0, missing - role.count([currency])) : 0;
  return [...cost, [currency, missing - replaced], [GoodsType.Diamond, replaced]].filter(
    one => one[one.length - 1] > 0,
  );
}

export default area({
  begin(role) {
    if (role.sample) role.give([item, 1002501, 30], [item, 2400201, 4], [item, 2400302, 2]);
  },

  enter: countLevels,

  attributes: role => [
    ...wornParts(role).flatMap(part => chipsIn(part).flatMap(chip => chip.attrs)),
    ...bonusesOf(role),
  ],

  /** Part 0: a level for each part, lowest first, as far as the spray goes. */
  m_equip_strong_tos(role, { pos_id }) {
    const parts = wornParts(role).filter(part => pos_id === 0 || part.pos_id === pos_id);
    if (!parts.length) return refuse('该部位未穿戴设备');
    if (!parts.some(part => maintainCost(role, part))) return refuse('保养等级已达上限');
    const before = maintainLevels(role);
    for (const part of parts.sort((a, b) => (a.strong ?? 0) - (b.strong ?? 0))) {
      const cost = maintainCost(role, part);
      if (!cost || !role.pay(...cost)) continue;
      part.strong = (part.strong ?? 0) + 1;
      role.did(`maintained:${part.pos_id}`);
    }
    if (maintainLevels(role) === before) return refuse('保养喷剂不足');
    tellChange(role);
    return granted;
  },

  m_equip_refine_tos(role, { pos_id }) {
    const worn = wornOn(role, pos_id);
    if (!worn) return refuse('该部位未穿戴设备');
    const { part, kind } = worn;
    const next = row('equip_refine', (part.refine ?? 0) + 1);
    if (!next) return refuse('精炼等级已达上限');
    if (kind.step < next.needEquipStage) return refuse('设备阶数不足');
    if (!role.pay(...refineCost(role, part, next))) return refuse('材料不足');
    part.refine = next.id;
    role.did(`refined:${pos_id}`);
    tellChange(role);
    return granted;
  },

  /** A chip that was in the slot returns to the bag. */
  m_equip_gem_inlay_tos(role, { pos_id, hole_id, gem_id }) {
    const part = wornOn(role, pos_id)?.part;
    if (!part) return refuse('该部位未穿戴设备');
    if (!openSlots(role).some(({ id }) => id === hole_id)) return refuse('芯片槽位尚未解锁');
    if (!row('equip_gem', gem_id)?.pos_id.includes(pos_id)) return refuse('该芯片不能镶嵌在这个部位');
    if (!role.pay([item, gem_id, 1])) return refuse('材料不足');
    const former = holeOf(part, hole_id);
    if (former?.gem_id) role.give([item, former.gem_id, 1]);
    part.holes = [...(part.holes ?? []).filter(hole => hole !== former), { hole_id, gem_id }];
    role.did('chipSet');
    tellChange(role);
    return granted;
  },

  m_equip_gem_uplev_tos(role, { pos_id, hole_id }) {
    const part = wornOn(role, pos_id)?.part;
    const hole = part && holeOf(part, hole_id);
    const chip = row('equip_gem', hole?.gem_id ?? 0);
    if (!hole || !chip) return refuse('这个槽位没有芯片');
    const next = chipOfLevel(chip.type, chip.lv + 1);
    if (!next) return refuse('芯片等级已达上限');
    if (!role.pay(...raiseCost(role, chip))) return refuse('货币不足');
    hole.gem_id = next.id;
    role.did('chipRaised');
    tellChange(role);
    return granted;
  },
});
