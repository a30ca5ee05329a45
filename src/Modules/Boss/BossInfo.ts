import type { talent_fight } from '../Config/Tables';
import { talentRow } from './lookups';
import type { BossRecord } from './records';

/** A boss of the current banquet. */
export class BossInfo {
  cfg: talent_fight | null = null;

  constructor(public pBoss: BossRecord) {
    this.updateData(pBoss);
  }

  get id() {
    return this.pBoss.boss_id;
  }

  updateData(pBoss?: BossRecord | null) {
    if (!pBoss) return;
    this.pBoss = pBoss;
    if (this.cfg?.id !== pBoss.boss_id) this.cfg = talentRow(pBoss.boss_id);
  }
}
