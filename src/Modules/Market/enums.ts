export enum MarketPage {
  Market = 0,
  MySales = 1,
}

/** The `role_id` of a record that is no listing, but a sale slot without one. */
export enum EmptySlot {
  Locked = 0,
  Free = 1,
}

export enum SortColumn {
  Quality = 1,
  Level = 2,
  Stage = 3,
  Password = 4,
  Time = 5,
}

export enum SortOrder {
  Ascending = 0,
  Descending = 1,
}

export enum PasswordFilter {
  Locked = 1,
  Open = 2,
}

export enum FilterType {
  Quality = 1,
  Stage = 2,
  Star = 5,
  Order = 6,
}

/** Which filter buttons a category has. */
export enum FilterSet {
  Order = 0,
  Equipment = 1,
}
