/** The tabs of a card's detail. */
export enum CardTab {
  Level,
  Advance,
  Star,
  Job,
}

/** What has changed a card, where the detail celebrates it. */
export enum CardChange {
  StarUp = 1,
  Advance = 2,
}

/** Stands in for any streamer's fragments when she gains a star. */
export const universalFragment = 1010001;

/** Where the device remembers whether universal fragments may be used. */
export const useUniversalKey = 'pelv_autoWangneng';

/** Milliseconds for which a new card keeps its face hidden. */
export const revealTurnsAt = 1600;
