/** The `id` of the month plan in `invest`; the level plans count from 1. */
export const monthPlan = 0;

/** The `key` of the row that holds a plan's price. */
export const buyKey = 0;

/** Level plans come in groups, of which a player buys one plan each. */
export const groupSize = 3;

export const firstOfGroup = (plan: number) => Math.floor((plan - 1) / groupSize) * groupSize + 1;
