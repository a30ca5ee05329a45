/** The pages of the soul mates' screen. */
export enum EnumViewStepType {
  None = 0,
  ListView = 1,
  SmRole = 2,
}

/** What a soul mate opens by her own level: rows of `MainUI`. */
export enum SoulMateFeature {
  Fashion = 401,
  SendGift = 402,
  Date = 403,
  CatchDoll = 404,
  Story = 405,
  Wish = 406,
  WishShop = 407,
}

export enum WishState {
  Unbound = 0,
  Open = 1,
  Done = 2,
}

export enum StoryState {
  Unread = 0,
  /** Its award waits. */
  Read = 1,
  Claimed = 2,
}

/** The row of `Common` with the most stamina for dates. */
export const spiritMaxRow = 49;

/** What `beauty_level` asks for on the last level. */
export const noNextLevel = -1;

/** Wishes count from 1, their bits from 0. */
export const wishBit = (wishIndex: number) => 1 << (wishIndex - 1);
