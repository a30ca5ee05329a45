/**
 * What is counted of a role, for missions, achievements, goals, scores and daily limits. A feature only says
 * `role.did('stageFight')`. `number` marks the deeds that can also name what they were done to: "stagePassed:1002"
 * counts for that stage and for all. An area declares deeds of its own as it does its data:
 *
 *     declare module '../deeds' { interface Deeds { postcardSent: true } }
 */
export interface Deeds {
  /** Once for each day on which the role played. */
  login: true;
  /** The highest so far, see `Role.reached`. */
  level: true;
  power: true;
  /** Money, by its goods type. */
  earned: number;
  spent: number;
  /** Diamonds that were bought for real money. */
  recharged: true;

  /** Won, lost or swept. */
  stageFight: number;
  /** The first time only. */
  stagePassed: number;
  cardLevelUp: number;
  /** In a live room. */
  giftSent: number;
  /** By `live_type`. */
  showPlayed: number;
  /** First place in a weekly ranking of gifts. */
  giftWeekWon: true;
  worldChat: true;
  guildSignIn: true;
  guildChallenge: true;
  quiz: true;
  goldenContest: true;
  /** In the market. */
  wareListed: true;
  friendMade: true;
}

export type Deed = {
  [Name in keyof Deeds]: Deeds[Name] extends number ? Name | `${Name}:${number}` : Name;
}[keyof Deeds];

export type Counts = Partial<Record<Deed, number>>;

/** What the sample role did in its first three days. */
export const samplePast: Counts = {
  login: 3,
  earned: 1_860_000,
  'earned:2': 1_860_000,
  stageFight: 64,
  giftSent: 46,
  showPlayed: 12,
  roomVisited: 8,
  battleWon: 4,
  dollCaught: 3,
  trainingDone: 2,
  contestWon: 1,
};

/** The counters that a deed raises: its own, and that of its kind. */
export function countersOf(deed: Deed): Deed[] {
  const [kind] = deed.split(':');
  return kind === deed ? [deed] : [deed, kind as Deed];
}
