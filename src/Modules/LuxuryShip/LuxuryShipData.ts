/*
 * Joins a yacht's table row with the record of the player's own copy, if there is one. Without a
 * record the getters fall back to level 1, star 0 and charm 0, and the grade and star rows are
 * looked up by these same values, so a locked yacht can be shown like an owned one. Records come
 * in through updateData, which cannot take one away again.
 */
import { config } from '../Config/ConfigManager';
import type { LuxuryShip, LuxuryShipGrade, LuxuryShipStar } from '../Config/Tables';

interface Pair {
  key: number;
  value: number;
}

/** A yacht that the player owns. */
export interface ShipRecord {
  id: number;
  level: number;
  /** Within the level. */
  exp: number;
  star: number;
  charm: number;
  effect: Pair[];
  /** The level of each position. */
  component?: Pair[] | null;
}

const valueAt = (pairs: Pair[] | null | undefined, wanted: number) =>
  pairs?.find(({ key }) => key === wanted)?.value ?? 0;

/** One yacht. While it is locked, it tells how it would start. */
export class LuxuryShipData {
  private record: ShipRecord | null = null;

  constructor(readonly shipCfg: LuxuryShip) {}

  get id(): number {
    return this.shipCfg.id;
  }

  get pShip(): ShipRecord | null {
    return this.record;
  }

  get isLock(): boolean {
    return !this.record;
  }

  get level(): number {
    return this.record?.level ?? 1;
  }

  get star(): number {
    return this.record?.star ?? 0;
  }

  get charm(): number {
    return this.record?.charm ?? 0;
  }

  get shipGradeCfg(): LuxuryShipGrade | null {
    return config().GetConfigByKeysAync('LuxuryShipGrade', [this.shipCfg.grade, this.level], ['id', 'level']);
  }

  get shipStarCfg(): LuxuryShipStar | null {
    return config().GetConfigByKeysAync('LuxuryShipStar', [this.shipCfg.grade, this.star], ['id', 'star']);
  }

  /** Null at the highest star. */
  get nextStarCfg(): LuxuryShipStar | null {
    return config().GetConfigByKeysAync('LuxuryShipStar', [this.shipCfg.grade, this.star + 1], ['id', 'star'], false);
  }

  updateData(record: ShipRecord | null) {
    // Null and the record of another yacht both stop here. An accepted record is kept, not copied,
    // and its effects are sorted in place, so the caller shares the result.
    if (record?.id !== this.id) return;
    this.record = record;
    record.effect.sort((a, b) => a.key - b.key);
  }

  getEffectById(effectId: number): number {
    // The record's values stand alone; nothing from the tables is added to them.
    if (this.record) return valueAt(this.record.effect, effectId);
    // For a locked yacht, 50 from the row of level 1 and 20 from the row of star 0 make 70; a
    // missing row or effect counts as 0.
    const [byLevel, byStar] = [this.shipGradeCfg, this.shipStarCfg].map(
      row => row?.effect.find(([id]) => id === effectId)?.[1] ?? 0,
    );
    return byLevel + byStar;
  }

  getComponetLevelByPos(pos: number): number {
    return valueAt(this.record?.component, pos);
  }
}
