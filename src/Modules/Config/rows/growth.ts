import type { Attribute, Award, Cost, Flag, IdOf, Picture, XY } from './shapes';

// Fashions, titles, renown and talents

export interface fashion {
  id: number;
  name: string;
  /** 1 in the wardrobe, 0 offered to a new role, -1 worn only by others. */
  isDisplay: Flag | -1;
  item?: Cost[];
  /** Items for star 0 to 4 */
  nums: [number, number, number, number, number];
  attr: Attribute[];
  manIcon: Picture;
  girlIcon: Picture;
  manFigure: string;
  /** Both figures: pictures in res/Image/Role/, without .png */
  girlFigure: string;
  manSK: Picture;
  girlSK: Picture;
  res: Picture;
  particle?: Picture;
  getway: string;
}

export interface title {
  id: number;
  name: string;
  /** 0 VIP, 1 achievement, 2 activity */
  type: 0 | 1 | 2;
  res: Picture;
  attrs: Attribute[];
  getway: string;
}

export interface prestige {
  prestige: number;
  title: string;
  stage: string;
  need_power: number;
  npc_id: IdOf<'prestige_npc'>;
  /** Goods that the next rank takes */
  goods_list: Cost[];
  reward: Award[];
  effects: Attribute[];
}

export interface prestige_npc {
  id: number;
  name: string;
  image: Picture;
  animation: Picture;
  scene: Picture;
  power: number;
}

export interface WorldLv {
  deltaLv: number;
  expAdd: number;
  /** Both are fractions: 0.2 is 20 % */
  moneyAdd: number;
}

export interface Strengthen {
  id: number;
  isSystem: Flag;
  openLv: number;
  desStr: string;
  goto: IdOf<'FuncLink'>;
  [bracket: `powerNum${number}`]: number;
}

export interface Talent {
  id: number;
  name: string;
  img: Picture;
  max_lv: number;
  /** Row, slot, from 1 */
  pos: XY;
  limit_list: [number, number][];
}

export interface TalentLevel {
  id: number;
  level: number;
  desc: string;
}
