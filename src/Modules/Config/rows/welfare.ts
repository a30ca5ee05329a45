import type { Award, IdOf, Markup, Picture } from './shapes';

// VIP, sign-in, gifts and recharge

export interface vip {
  level: number;
  /** Cumulative */
  exp: number;
  /** Market tax, % */
  rate: number;
  right: IdOf<'VipRight'>[];
  buy_award_boy: Award[];
  buy_award_girl: Award[];
  buy_ori: number;
  buy_now: number;
  hp_add: number;
  doll_buy: number;
  match_buy: [number, number][];
  party_buy: [number, number][];
  /** [live_type, runs to buy a day] */
  order_daily: [number, number][];
}

export interface VipRight {
  id: number;
  des: Markup;
}

export interface vip_card {
  id: number;
  name: string;
  price: number;
  open_lv: number;
  typeId: Award;
  max_lv: number;
}

export interface vip_give {
  id: number;
  /** One or two */
  reward: Award[];
}

export interface signin {
  id: number;
  items: Award;
  /** VIP level that multiplies the award, 0 none */
  vip: number;
  mul: number;
}

export interface signin_total {
  id: number;
  day: number;
  items: Award;
}

export interface gift_seven {
  id: number;
  items_boy: Award[];
  items_girl: Award[];
  img1: Picture;
  img2: Picture;
}

export interface gift_level {
  id: number;
  level: number;
  items_boy: Award[];
  items_girl: Award[];
}

export interface gift_notice {
  id: 1;
  title: string;
  des: Markup;
  items: Award[];
}

export interface pay_activity {
  week: 0;
  pos: number;
  diamond: number;
  reward_boy: Award[];
  reward_girl: Award[];
}

export interface Charge {
  lev: number;
  pos: number;
  diamond: number;
  reward: Award[];
}

export interface daily_energy {
  id: 1 | 2 | 3;
  /** "12_00" */
  openTime: string;
  /** Minutes */
  activeTime: number;
  /** Price of a late claim */
  diamond: number;
  oepnLev: number;
}

export interface DailyPay {
  min: -1;
  payId: IdOf<'pay'>[];
  /** Daily limits, in the order of payId */
  count: number[];
}

export interface invest {
  id: number;
  key: number;
  level: number;
  diamond: number;
  des?: string;
}
