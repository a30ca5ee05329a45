/** The page that the contest's screen shows. */
export enum EnumViewType {
  None = 0,
  Hall = 1,
  Fight = 2,
}

export enum EnumFightState {
  NotStart = 0,
  /** Announced, and counting down to its opening. */
  Started = 1,
  HallWait = 2,
  WaitMatch = 3,
  /** The player chooses the items to use. */
  FightReady = 4,
  Fighting = 5,
  FightEnd = 6,
}

/** What an item does: harm to the other below 100, good to its user above. */
export enum EnumBusyBuffType {
  None = 0,
  Debuf_HpDown = 1,
  Debuf_AtkDown = 2,
  Debuf_Dog = 3,
  Addbuf_HpUp = 101,
  Addbuf_AtkUp = 102,
  Addbuf_Revive = 103,
}
