/** The slots that the billboard in the city shows, one after the other. */
export const citySlots = [101, 102, 103];

/** What an entry among the awards is, and what a pick asks for. */
export enum SlotAward {
  /** Only for picks: all that are `lost` or `left`. */
  allPast = 0,
  held = 1,
  lost = 2,
  left = 3,
}

/** Rows of the table `global`. */
export const slotSettings = { mostCards: 512, cardPrice: 513, rules: 515 };

/** From one page's tab to the next. */
export const tabStep = 82;
