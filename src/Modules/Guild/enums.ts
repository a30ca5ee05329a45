/** What a push does to the members or to the join requests. Only requests are cleared. */
export enum ListChange {
  Add = 1,
  Remove = 2,
  Clear = 3,
}

export enum GuildText {
  Name = 1,
  /** For everybody to read. */
  Declaration = 2,
  /** For members. */
  Notice = 3,
}

export enum GuildEvent {
  Joined = 1,
  Left = 2,
  Expelled = 3,
  Promoted = 4,
  Demoted = 5,
  LeaderSucceeded = 6,
  Impeached = 7,
  ImpeachmentFailed = 8,
  ImpeachmentWon = 9,
  NoticeChanged = 10,
}

export enum StoreAct {
  Donate = 1,
  Exchange = 2,
  Destroy = 3,
  ExchangeStone = 4,
}

export enum GuildTab {
  Info,
  Members,
  Storehouse,
  Activities,
}

/** How a fight of the kick challenge stands, and so its target. */
export enum KickResult {
  Open = 0,
  Won = 1,
  Lost = 2,
}
