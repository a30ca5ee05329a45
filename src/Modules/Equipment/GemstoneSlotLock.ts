import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import type { equip_GemstoneSlot } from '../Config/Tables';
import { vips } from '../Vip/VipManager';

/** Whether the role may use a chip slot, the same one on every part. */
export class GemstoneSlotLock {
  private row: equip_GemstoneSlot | null = null;

  constructor(public slotIndex: number) {}

  get CfgSlot(): equip_GemstoneSlot | null {
    this.row ??= config().GetConfigByIdAync('equip_GemstoneSlot', this.slotIndex);
    return this.row;
  }

  /** A role level or a VIP level opens it. */
  get IsUnLock(): boolean {
    const levels = { 1: Global.level, 2: vips().NowVipLevel };
    return (this.CfgSlot?.unlockType ?? []).some(([kind, least]) => levels[kind] >= least);
  }
}
