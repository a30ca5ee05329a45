import type { Award, Cost, Markup, Picture, XY } from './shapes';

// Limited activities and the seven-day goals

export interface CommonActivity {
  id: number;
  page: 1 | 2 | 3 | 4;
  inPageType: number;
  item_list: number[];
  show_time: number[];
  /** Level that counts: 0 the player's now, 1 at the start, 2 the world's */
  level_type: 0 | 1 | 2;
  title: string;
  icon: Picture;
  img: Picture;
}

export interface CommonActivityItem {
  /** Unique over all activities */
  id: number;
  /** 1 gives awards, 2 points */
  finish_type: 1 | 2;
  sort: number;
  /** Progress shown: 1 the count, 2 the current value */
  show: 1 | 2;
  need: number;
  /** %% = need */
  title: string;
  /** Score rows: the points */
  awards: Award[] | number;
  link_id: number;
}

export interface WeekAct_RechargeItems {
  actID: number;
  actItemID: number;
  /** Levels above the first, up to the second */
  roleLv: XY;
  items: Cost[];
}

export interface WeekAct_WholeCollect {
  actID: number;
  lv: XY;
  /** Goods, diamonds for a missing one */
  commitItem: XY;
  /** Six */
  items: Cost[];
  personMaxVal: number;
  serverMaxVal: number;
  personSliderVals: number[];
  serverSliderVals: number[];
  personSliderItems: number[];
  /** Goods */
  serverSliderItems: number[];
}

export interface WeekAct_CruiseItems {
  id: number;
  typeID: number;
  /** 1 taken when stopping there, 2 when passing */
  getType: 1 | 2;
}

export interface target_seven {
  id: number;
  welfare_task: number[];
  target_task_1: number[];
  /** task_seven */
  target_task_2: number[];
  /** Shop; the first is free */
  shop_id: number[];
  target_name_1: string;
  target_name_2: string;
  icon: Picture;
}

export interface task_seven {
  id: number;
  des: string;
  need: number;
  awards_boy: Cost[];
  awards_girl: Cost[];
  goTo: number;
}

export interface SevenDay {
  typeId: number;
  cfg_party_item: number;
  score: number;
  awards: Award[];
}

export interface goal {
  id: number;
  /** Tab; not p_goal.type */
  type: 1 | 2 | 3 | 4;
  name: string;
  desc: Markup;
  need: number;
  awards: Award[];
}
