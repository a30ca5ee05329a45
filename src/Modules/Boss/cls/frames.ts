import type { PlaceRecord } from '../records';

export enum FrameType {
  place = 101,
  attack = 102,
  down = 103,
  hp = 106,
  belong = 107,
  target = 108,
  addBuff = 109,
  delBuff = 110,
  maxHp = 111,
}

/** `from` and `to` are places. */
export interface FrameRecords {
  [FrameType.place]: PlaceRecord;
  /** A plain attack has the skill 0. */
  [FrameType.attack]: { from: number; to: number; skill_id: number; new_hp: number };
  [FrameType.down]: { role_id: number; place_id: number };
  [FrameType.hp]: { place_id: number; new_hp: number };
  [FrameType.belong]: { belong_role: number };
  [FrameType.target]: { from: number; to: number };
  [FrameType.addBuff]: { to: number; buff_id: number };
  [FrameType.delBuff]: { to: number; buff_id: number };
  [FrameType.maxHp]: { place_id: number; new_max_hp: number };
}

/** One thing that has happened in a fight. */
export type FrameEntry = { [T in FrameType]: { type: T; value: FrameRecords[T] } }[FrameType];
