/** Also the `id` in the table `HuntTreasure`. */
export enum EnumHuntType {
  None = 0,
  Equip = 1,
  HuntPrivate = 2,
  HuntSuper = 3,
}

/** The light that runs around a prize. */
export enum EnumItemFx {
  None = 0,
  FxA = 1,
  FxB = 2,
  FxC = 3,
}

/** What the award pop-up shows. */
export enum AwardType {
  /** A minimum or a limited award. */
  Special = 0,
  Hunt = 1,
}

/** Rows of `Animation`. */
export enum Glow {
  Title = 190,
  Orange = 193,
  Red = 194,
  Rainbow = 195,
  Button = 196,
}
