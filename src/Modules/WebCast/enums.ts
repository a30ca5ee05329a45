/** What draws other players into a room. */
export enum PartyType {
  none = 0,
  barrage = 1,
  gift = 2,
  firePower = 3,
}

/** Rows of the table `skill` by their `type`: two for the room, two for contests. */
export enum SkillType {
  barrage = 1,
  gift = 2,
  matchBarrage = 11,
  matchGift = 12,
}

/** Where a gift comes from. Those of the system are only looked at. */
export enum GiftSource {
  shop = 1,
  bag = 2,
  system = 3,
}

/** Rows of the table `live_text` by their `type`. Skills name further ones. */
export enum LiveTextType {
  bubble = 1,
  barrage = 2,
  carBarrage = 6,
  gomokuBubble = 7,
  gomokuBarrage = 8,
  battleBarrage = 10,
  praise = 11,
  heckling = 12,
}

/** What a made-up viewer does, in the order in which tables weigh it. */
export enum Deed {
  comment,
  gift,
}
