/** The places of a room that take a dress. Lists of dresses hold each at its type − 1. */
export enum DressType {
  background = 1,
  bed = 2,
  toy = 3,
  curtain = 4,
  picture = 5,
  ornament = 6,
  lamp = 7,
}

export const mostDressStars = 5;

/** What the pop-up of a dress offers. */
export enum DressAction {
  activate = 0,
  starUp = 1,
}
