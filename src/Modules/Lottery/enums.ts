export enum ClaimState {
  None = 0,
  Claimable = 1,
  Claimed = 2,
}

/** Best first. */
export const prizeLevels = [0, 1, 2, 3];
/** Sales end this many seconds before the draw. */
export const closingTime = 1800;
