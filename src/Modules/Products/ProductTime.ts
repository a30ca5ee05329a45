/** The kinds of timed work at a building. */
export enum ProductTime {
  Produce = 1,
  Upgrade = 2,
}
