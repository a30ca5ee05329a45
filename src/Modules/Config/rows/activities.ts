import type { Award, Cost, IdOf, Markup, Picture, XY } from './shapes';

// Limited activities and the seven-day goals

export interface CommonActivity {
  id: number;
  page: 1 | 2 | 3 | 4;
  inPageType: number;
  item_list: IdOf<'CommonActivityItem'>[];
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
  /** "%%" stands for the value of need */
  title: string;
  /** In rows that give points: how many */
  awards: Award[] | number;
  link_id: IdOf<'FuncLink'>;
}

export interface WeekAct_RechargeItems {
  actID: IdOf<'CommonActivity'>;
  actItemID: IdOf<'CommonActivityItem'>;
  /** Levels above the first, up to the second */
  roleLv: XY;
  items: Cost[];
}

export interface WeekAct_WholeCollect {
  actID: IdOf<'CommonActivity'>;
  lv: XY;
  /** The goods to commit, and the diamonds that replace a missing one */
  commitItem: XY;
  /** Six, on the wheel */
  items: Cost[];
  personMaxVal: number;
  serverMaxVal: number;
  personSliderVals: number[];
  serverSliderVals: number[];
  personSliderItems: number[];
  /** Both lists hold ids of goods */
  serverSliderItems: number[];
}

export interface WeekAct_CruiseItems {
  id: number;
  typeID: IdOf<'goods'>;
  /** 1 taken when stopping there, 2 when passing */
  getType: 1 | 2;
}

export interface target_seven {
  id: number;
  welfare_task: IdOf<'task_seven'>[];
  target_task_1: IdOf<'task_seven'>[];
  target_task_2: IdOf<'task_seven'>[];
  /** The first is free */
  shop_id: IdOf<'shop'>[];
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
  goTo: IdOf<'FuncLink'>;
}

export interface SevenDay {
  typeId: number;
  cfg_party_item: number;
  score: number;
  awards: Award[];
}

export interface goal {
  id: number;
  /** The tab that shows it; not the same as p_goal.type */
  type: 1 | 2 | 3 | 4;
  name: string;
  desc: Markup;
  need: number;
  awards: Award[];
}
