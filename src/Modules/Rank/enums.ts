/** The rankings that the game knows by number: rows of the table `rank`. */
export enum RankId {
  Level = 1,
  Power = 2,
  Charm = 3,
  Car = 4,
  Stage = 5,
  Wealth = 7,
  Quiz = 10,
  LotteryGains = 11,
  LotteryLosses = 12,
  Lottery = 13,
  Collection = 15,
}

/** How a race for the first places stands. */
export enum RankState {
  unStart = 1,
  start = 2,
  over = 3,
  canGet = 4,
}

/** The places in `args` of a ranking's row. */
export enum RankArg {
  Vip = 1,
  Fashion = 2,
}

/** The row of `Common` with the level from which one may worship. */
export const worshipLevelRow = 194;
