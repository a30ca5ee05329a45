/** What a random gift of the order scene holds. */
export enum GiftType {
  glod = 0,
  time = 1,
  bidDiamond = 2,
}

/** What an award for sharing is about. */
export enum ShareTopic {
  levelBox = 1,
  card = 2,
  soulMate = 3,
  renown = 4,
  newspaper = 5,
}
