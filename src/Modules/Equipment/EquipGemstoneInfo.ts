import type { p_equip_pos } from '../Net/Proto';
import { equipment } from './EquipmentManager';

const locked = -1;
const empty = 0;

/** The chips of a part, whatever is worn there. */
export class EquipGemstoneInfo {
  /** By slot, from 1: the chip in it, 0 while it is empty, -1 while it is locked. */
  GemstoneIDs: number[];

  constructor(
    public part: number,
    public stoneType: number,
    maxSlotCount: number,
  ) {
    this.GemstoneIDs = Array(maxSlotCount + 1).fill(locked);
  }

  /** True when a slot was opened or closed. */
  UpdateLockState(): boolean {
    let changed = false;
    for (const lock of equipment().gemstoneSlotLocks) {
      if (!lock) continue;
      const isOpen = this.GemstoneIDs[lock.slotIndex] !== locked;
      if (isOpen === lock.IsUnLock) continue;
      this.GemstoneIDs[lock.slotIndex] = isOpen ? locked : empty;
      changed = true;
    }
    return changed;
  }

  UpdateSlots(equip_pos?: p_equip_pos | null) {
    this.UpdateLockState();
    for (const { hole_id, gem_id } of equip_pos?.holes ?? []) this.GemstoneIDs[hole_id] = gem_id;
  }
}
