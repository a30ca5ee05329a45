/** What the cruise and the collection show. The protocol has no messages that bring it yet. */
import type { p_awards } from '../Net/Proto';

export interface TravelInfo {
  /** The field of the board on which the role stands. */
  pos: number;
}

export interface TravelWalk extends TravelInfo {
  succ: boolean;
  pass_awards: p_awards[];
  awards: p_awards[];
}

/** How often (`value`) the award of a bar can be claimed now. `key` 0 is the full bar, which brings a draw. */
export interface BarAward {
  key: number;
  value: number;
}

/** The scores never begin anew, while their bars do each time that they are full. */
export interface CollectInfo {
  score: number;
  world_score: number;
  can_get: BarAward[];
  world_can_get: BarAward[];
}
