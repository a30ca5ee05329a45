import type { Attribute, Cost, Flag, IdOf, Price, XY } from './shapes';

// Equipment, chips and suits

export interface equip {
  id: IdOf<'goods'>;
  /** Part 1 to 8 */
  pos: number;
  /** Stage, 阶 */
  step: number;
  color: 1 | 2 | 3 | 4 | 5;
  star: number;
  sex: 0 | 1 | 2;
  level: number;
  compound: Flag;
  /** What it is worth in the guild store */
  score: number;
  /** [goods id, count] */
  recyc: Price[];
  base_attrs: Attribute[];
  upstep_cost?: Cost[];
  upstar_metas?: Cost[];
  /** Only for the parts 7 and 8 */
  upstar_cost?: Cost[];
}

export interface equip_compose {
  stage: number;
  level: number;
  matCount: 1 | 2 | 3 | 4 | 5;
}

export interface equip_strong {
  id: number;
  /** [6, amount] */
  cost: Price[];
  [part: `attribute_${number}`]: Attribute[];
}

export interface equip_refine {
  id: number;
  needEquipStage: number;
  maleCost: Cost[];
  femaleCost: Cost[];
  deviceCost_boy: Cost[];
  deviceCost_girl: Cost[];
  [part: `attribute_${number}`]: Attribute[];
}

export interface equip_gem {
  id: IdOf<'goods'>;
  type: number;
  lv: number;
  attrs: Attribute[];
  price: Price[];
  /** Equipment parts that take the chip */
  pos_id: number[];
}

export interface equip_GemstoneSlot {
  id: number;
  /** 1 role level or 2 VIP level; one of them is enough */
  unlockType: [1 | 2, number][];
}

export interface equip_suit {
  step: number;
  suit_id: 0 | 1 | 2 | 3;
  type: 0 | 1 | 2;
  star: number;
  color: number;
  name: string;
  number: number;
  attribute: Attribute[] | number[];
  [grade: `p${number}_attrs`]: Attribute[];
}

export interface equip_suit_consume {
  step: number;
  suit_id: number;
  pos_id: number;
  consume: Cost[];
}

export interface equip_TotleAttr {
  /** 1 maintenance, 2 chips, 3 refining */
  type: 1 | 2 | 3;
  minLv: number;
  /** Up to three */
  attrs: Attribute[];
}

export interface equip_ext {
  /** Step of the equipment */
  lev: number;
  pos: number;
  ext_attrs: [number, number, number][];
  /** Effect, lowest and highest value */
  ext_attrs_per: [number, number, number][];
}

export interface polish {
  polish_interval: XY;
  color_value: string;
}
