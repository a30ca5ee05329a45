/** The `type` of a row of `match`, and the id of its row of `match_type`. */
export enum MatchType {
  /** Open in time slots; costs an entry. */
  regular = 1,
  /** Open in time slots; free. */
  special = 2,
  /** Always open, and played alone. */
  personal = 3,
}

/** How one more entry is paid. */
export enum BuyWay {
  diamonds = 1,
  item = 2,
}

export enum Finish {
  won = 1,
  failed = 2,
  timedOut = 3,
}

/** Why a contest has ended without a result. */
export enum ExitReason {
  none = 0,
  leftContest = 1,
  leftTeam = 2,
  removed = 3,
}

/** What the pop-up of a win hands over. */
export enum Prize {
  contest = 1,
  rank = 2,
}

export const heatBarWidth = 472;
