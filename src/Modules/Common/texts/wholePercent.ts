/** A fraction in whole percent, rounded down; 0.29 x 100 alone would be just below 29. */
export const wholePercent = (part: number) => Math.floor(Math.max(0, part) * 100 + 1e-6);
