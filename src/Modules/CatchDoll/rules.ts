/** The row of `global` with the free tries of a day. */
export const freeTriesRow = 1;

/** What each catch adds to a soul mate's excitement. */
export const excitementPerCatch = 10;

/** Asks for as many catches as tries are left. */
export const allTries = 0;

/** Tiers count from 1, and so do their bits. */
export const tierBit = (tier: number) => 1 << tier;
