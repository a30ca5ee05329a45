import type { Attribute, Award, Cost, IdOf, Markup, Picture } from './shapes';

// Streamers, departments and training

export interface card {
  id: IdOf<'goods'>;
  name: string;
  quality: 2 | 3 | 4 | 5;
  /** Stars at the start */
  star: number;
  /** Aptitude (资质) */
  grow: number;
  /** Fragments that recruit her */
  need_list: Cost[];
  /** Departments, up to three */
  circle_id: number[];
  fetters: IdOf<'card_fetter'>[];
  fetterDesc: string[];
  /** 1 to 7 */
  jobs: IdOf<'card_job'>[];
  /** In res/Image/Card/ and res/Image/Package/ */
  avatar: string;
  bigImg: string;
  name_icon: string;
  /** In res/Image/Card/, all four without .png */
  desc_icon: string;
  imgQuality: Picture;
  imgQuality2: Picture;
  cardItemBg: Picture;
  overViewBg: Picture;
  headBg: Picture;
  icon: string;
  imgHalo: string;
  /** Her line in a fight */
  negotiationWord: string;
  roleSkPath: Picture;
  /** Milliseconds, above 0 */
  orderAtkFreq: number;
  atkToBulletTime: number;
  orderAtkHpTime: number;
  atkBulletPath: Picture;
  atkFx: 1 | 2 | 3;
}

export interface card_level {
  level: number;
  /** Gold for a level, by the card's quality - 1 */
  need_exp: [0, number, number, number, number];
}

export interface card_stage {
  card_id: number;
  stage: number;
  /** Level cap of the stage */
  need_lv: number;
  need_list: Cost[];
  attr_list: Attribute[];
  /** Of the streamer's name */
  color: string;
}

export interface card_star {
  card_id: number;
  star: number;
  attribute: Attribute[];
  need_list: Cost[];
  /** Universal fragment, or [] */
  need_list_2: Cost[];
}

export interface card_job {
  id: number;
  name: string;
  skillId: IdOf<'card_skill'>;
  preJobId: IdOf<'card_job'>;
  advanceLevel: number;
  layer: number;
  cost: Award[];
  cost2: Award[];
  switchCost: Award[];
}

export interface card_skill {
  id: number;
  name: string;
  /** {0}, {1}, % */
  des: Markup;
  skillIcon: string;
  effect?: Attribute[];
  result?: number;
}

export interface card_fetter {
  id: number;
  name: string;
  desc: Markup;
}

export interface card_manage_level {
  level: number;
  /** Experience from the level before */
  need_exp: number;
  /** Experience at the start of the level */
  total_exp: number;
  attribute: Attribute[];
}

export interface CardTag {
  id: number;
  name: string;
  bg: Picture;
}

export interface Draw {
  id: number;
  goodsId: IdOf<'goods'>;
}

export interface train {
  id: number;
  name: string;
  desc1: string;
  desc2: string;
  descColor: string;
  /** [2, gold] or [10, goods, n] */
  costItem: Award[];
  exp: number;
}

export interface TrainSlot {
  id: number;
  vip: number;
  cost: number;
}

export interface comp_unit {
  departType: 1 | 2 | 3;
  lv: number;
  departName: string;
  /** Two each */
  uplev_cost: Cost[];
  /** Two each */
  attrs: Attribute[];
}

export interface comp_career {
  unit_id: 1 | 2 | 3;
  career_id: number;
  name: string;
  unit_lev: number;
  prev: number[];
  mng_lv: number;
}

export interface anchor_manual {
  id: number;
  quality: 2 | 3 | 4 | 5 | 6;
  name: string;
  reqLevel: number;
  getWay: string;
  attrs: Attribute[];
  reqItem: Award;
}

export interface anchor_manual_fetters {
  attrs: Attribute[];
  /** The first list names the streamers of the set */
  reqAnchor: number[][];
}

export interface anchor_manual_level {
  level: number;
  attrs: Attribute[];
}
