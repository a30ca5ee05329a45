export const dayCount = 7;

/** The rows of `global` with the score and the awards of each box. Boxes are numbered from 1. */
export const boxRows = [521, 522, 523, 524, 525];
