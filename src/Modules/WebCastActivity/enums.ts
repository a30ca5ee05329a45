/** The ids of the table `live_type`. */
export enum ShowType {
  none = 0,
  fans = 1,
  car = 2,
  gomoku = 3,
  hotMoment = 4,
}

/** The `chat_type` of a barrage line. Good ones score when they are tapped, bad ones cost when they get through. */
export enum LineType {
  plain = 2,
  bad = 3,
  good = 4,
}

/** The `state` of a change of the score. */
export enum ScoreState {
  neither = 0,
  gain = 1,
  loss = 2,
}
