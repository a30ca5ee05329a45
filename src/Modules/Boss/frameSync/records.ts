// What a server would tell of a fight in which the roles walk freely. The protocol has no messages for it yet.
import type { BanquetRole } from '../records';

export interface MoveStep {
  role_id: number;
  x: number;
  y: number;
}

export interface SyncRole extends MoveStep, Pick<BanquetRole, 'name' | 'sex' | 'hero_id' | 'fashion_id' | 'power'> {
  hp: number;
  max_hp: number;
  /** The role that its attacks go for. */
  target: number;
}

export interface HurtRecord {
  hurt_id: number;
  attack_id: number;
  /** After the hit. */
  hp: number;
}

export interface AttackRecord {
  attack_id: number;
  /** Chooses the bullet; 0 unless given. */
  ack_type?: number;
}

export interface ReviveRecord {
  role_id: number;
}
