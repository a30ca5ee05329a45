import type { Attribute, Award, Cost, Flag, IdOf, Picture, Price, SkeletonEffect, XY } from './shapes';

// The live room: gifts, decorations, shows and skills

export interface live_upgrade {
  /** Room level */
  id: number;
  level: number;
  power: number;
  /** Heat that reaches this level */
  contribute: number;
  contribute_storage: number;
  /** Seconds between incomes */
  cd: number;
  /** Milliseconds */
  barrage_cd: number;
  /** In this order */
  rewards: [[8, number], [2, number]];
}

export interface live_gift {
  id: IdOf<'goods'>;
  name: string;
  /** 1 = sold in the room */
  show_type: Flag;
  consume: Price[];
  contribute: number;
  unlock_lv: number;
  /** A skeleton with the actions "idle" and "open" */
  icon_effects: Picture;
  /** Skeletons with the action "play" */
  effects: SkeletonEffect[];
  /** [count, 1]: this count is shown to the whole realm */
  notice: [number, Flag][];
  batch_give: number[];
  continuous_time: number;
  /** Seconds */
  gift_stay_time: number;
}

export interface live_text {
  id: number;
  type: number;
  /** Least room level, 0 always */
  lv: number;
  text: string;
  emoji: string;
}

export interface live_type {
  id: number;
  /** 1 daily, 2 team */
  type: 1 | 2;
  name: string;
  desc: string;
  icon: string;
  open_lv: number;
  init_cnt: number;
  /** Seconds */
  time: number;
  score_sort: [number, number, number];
  drop_show_boy: Award[];
  drop_show_girl: Award[];
}

export interface live_dress {
  id: number;
  /** Slot 1 to 7 */
  type: number;
  name: string;
  quality: number;
  icon: Picture;
  image: Picture;
  /** As it stands in the room */
  resources: Picture;
  pos: XY[];
  minPos: XY[];
  reqItem: Cost[];
  getWay: string;
}

export interface live_dress_star {
  id: number;
  star: number;
  attrs: Attribute[];
  reqItem: Cost[];
}

export interface live_gift_rank {
  rank_interval: XY;
  reward: Award[];
}

export interface skill {
  id: number;
  type: number;
  name: string;
  icon: Picture;
  /** The second is the room level */
  condition: [number, number];
  weight: number;
  cd: number;
  effect_time: number;
  effect_cd: number;
  /** Milliseconds */
  gifts_cd: number;
  talk_text: [string, string];
  emoji: [string, string];
  /** Types of live_text, for a man and for a woman */
  live_text_id: [number, number];
}
