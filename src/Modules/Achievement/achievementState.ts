/** The server may also send 0, for a goal that isn't begun. */
export enum achievementState {
  unFinish = 1,
  /** Reached, and its award waits. */
  finish = 2,
  done = 3,
}
