export enum PresentState {
  /** The server never says so: it leaves such features out. */
  Closed = -1,
  Claimable = 0,
  Claimed = 1,
}
