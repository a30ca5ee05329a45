import { ItemState } from '../src/Modules/Activity/enums';
import type { GoodsType } from '../src/Modules/Common/enums';
import type { Amount, Role } from './Role';

/** What a client was last told of each record, by its id. Null until it has asked: before that it doesn't listen. */
export type Told = Record<number, string> | null;

export const stateOf = (count: number, need: number, isClaimed = false) =>
  isClaimed ? ItemState.claimed : count >= need ? ItemState.claimable : ItemState.running;

/** Points count at once, for what they still open; returns the other awards. */
export function countPoints(role: Role, awards: Amount[], points: GoodsType): Amount[] {
  role.give(...awards.filter(([type]) => type === points));
  return awards.filter(([type]) => type !== points);
}

/** The records that the client doesn't know like this; from now on they count as told. */
export function news<T extends { id: number }>(told: Told, records: T[]): T[] {
  if (!told) return [];
  return records.filter(record => {
    const before = told[record.id];
    told[record.id] = JSON.stringify(record);
    return told[record.id] !== before;
  });
}
