import { GoodsColor } from '../../src/Modules/Common/enums';
import { area } from '../area';
import type { Role } from '../Role';
import { row } from '../tables';
import { looksOf } from './cars';

declare module '../deeds' {
  interface Deeds extends Record<keyof typeof measures, true> {}
}

const worn = (role: Role) => role.equipment.flatMap(({ pos_id, cfg_id }) => (pos_id && row('equip', cfg_id)) || []);

const measures = {
  cardLevel: (role: Role): number => Math.max(0, ...role.cards.map(({ level }) => level)),
  cardLevels: (role: Role): number => role.cards.reduce((sum, { level }) => sum + level, 0),
  /** Without the one that the role was created with. */
  fashions: (role: Role): number => Object.keys(role.fashions).length - 1,
  fashionStar: (role: Role): number => Math.max(...Object.values(role.fashions)),
  equipWorn: (role: Role): number => worn(role).length,
  orangeEquipWorn: (role: Role): number => worn(role).filter(({ color }) => color >= GoodsColor.Orange).length,
  departmentLevels: (role: Role): number => role.departments.reduce((sum, { lev }) => sum + lev, 0),
  carLevel: (role: Role): number => role.car.level,
  carStyles: (role: Role): number => looksOf(role).length,
  promotions: ({ base }: Role): number => (base.prestige ?? 1) - 1,
  friendMade: (role: Role): number => role.friends.length,
};

function measure(role: Role) {
  for (const deed of Object.keys(measures) as (keyof typeof measures)[]) role.reached(deed, measures[deed](role));
}

/** A role's best so far in what goals ask it to have, however it came by it. */
export default area({ enter: measure, whileAwake: measure });
