/** How the attempts of a club are counted. */
export enum Attempts {
  daily = 1,
  forGood = 2,
}
