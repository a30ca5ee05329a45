/** `page` of a row of `CommonActivity`. */
export enum EnumActCfgPage {
  None = 0,
  FuliXiTong = 1, // welfare
  HuoDongXiTong = 2, // the party
  ZhouZhongHuoDong = 3, // mid-week
  ZhouMoHuoDong = 4, // weekend
}

/** `inPageType` of a row of `CommonActivity`. These are kinds, not ids of activities. */
export enum EnumWeekendActType {
  None = 0,
  Hey = 201,
  ZZ_LeiChongFuLi = 301, // recharged in all
  ZZ_MeiRiChongZhi = 302, // recharged today
  DailyRecharge = 401,
  WeekendHey = 402,
  LoginAwards = 403,
  WholeCollection = 404,
}

/** The tabs of the mid-week screen. */
export enum EnumMidWeekActType {
  None = 0,
  DailyAct = 1,
  LivenessCruise = 2,
  RechargeWelfare = 3,
}

/** The activities of the recharge welfare. */
export enum EnumRechargePartyID {
  None = 0,
  LeiChongFuli = 201,
  MeiTianChongZhi = 202,
}

/** The tabs within the recharge welfare. */
export enum EnumViewType {
  None = 0,
  LeiChongFuli = 1,
  MeiTianChongZhi = 2,
  LeiTianFuLi = 3,
}

/** Of an activity's item, and of a seven-day target. */
export enum ItemState {
  notStarted = 0,
  running = 1,
  claimable = 2,
  claimed = 3,
}

/** `finish_type` of a row of `CommonActivityItem`. */
export enum FinishType {
  award = 1,
  score = 2,
}

export enum SevenDayTab {
  welfare = 0,
  target1 = 1,
  target2 = 2,
  shop = 3,
}

/** The bars of the collection. */
export enum EnumSliderType {
  None = 0,
  Person = 1,
  Server = 2,
}
