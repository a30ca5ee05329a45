/** The pages of the welfare centre, in the order of its page stack. */
export enum WealType {
  signin = 0,
  lev = 1,
  notice = 2,
  d7 = 3,
  totalPay = 4,
  energy = 5,
  cdkey = 6,
}

/** What the server says of a meal. While it is `Closed`, the clock decides what can be done. */
export enum MealState {
  Closed = 0,
  Served = 1,
  Eaten = 2,
}

/** What the player finds at a meal's place, by that state and the clock. */
export enum MealStatus {
  NotYet = 0,
  Served = 1,
  Eaten = 2,
  Missed = 3,
}

/** The `lev` of the rows of `Charge` that count days; a day counts from this many diamonds. */
export const manyDaysLev = 0;
export const diamondsForADay = 300;

/** For how many days a new role gets its login gifts. */
export const giftDays = 7;

/** The rows of `global` with the awards of the first recharge. */
export const firstRechargeRow = { man: 11, girl: 12 };
