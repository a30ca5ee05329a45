import type { p_equip_pos } from '../Net/Proto';

/** Where the extra attributes of one part lie within their ranges, in ten-thousandths. */
export class EquipFreshInfo {
  vals?: number[];

  constructor(public part: number) {}

  UpdateSlots(equip_pos?: p_equip_pos | null) {
    if (equip_pos?.fresh) this.vals = equip_pos.fresh.vals;
  }
}
