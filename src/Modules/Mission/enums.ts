/** How a mission stands to its hours of the day. */
export enum TimeState {
  UnStart = 1,
  Start = 2,
  Close = 3,
}

/** `type` and `show_type` of daily missions. */
export enum LiveType {
  daily = 1,
  time = 2,
  calendar = 3,
}

/** `state` of a mission. */
export enum MissionState {
  waiting = 0,
  running = 1,
  done = 2,
  claimed = 3,
}

/** Values of `specialPercent` that change how a mission is counted. */
export enum Counting {
  unlimited = -1,
  /** As 0/1 or 1/1. */
  once = 1,
}

/** `type` of the liveness boxes of the day. */
export const dailyBoxes = 1;
