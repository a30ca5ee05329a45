export interface TreasureHistoryEntry {
  /** Server time. */
  time: number;
  /** Of the finder; the player's own entries need none. */
  name?: string;
  awards: { id: number };
}

/** How far the player is in one kind of hunt. */
export interface TreasureRecord {
  times: number;
  free: boolean;
  /** The limited award has been claimed. */
  state: boolean;
  world_his?: TreasureHistoryEntry[];
  my_his?: TreasureHistoryEntry[];
}
