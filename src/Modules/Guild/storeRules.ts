/** The rules of the storehouse that client and server share. */

/** Rows of the table `Common`. */
export const storeSettings = { destroyingText: 144, leastStage: 145, leastStar: 146, cells: 150 };

interface Grade {
  step: number;
  star: number;
}

/** For a donation. Above the least stage, stars don't matter. */
export const isGoodEnough = (piece: Grade, least: Grade) =>
  piece.step > least.step || (piece.step === least.step && piece.star >= least.star);
