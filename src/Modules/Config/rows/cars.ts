import type { Attribute, Cost, IdOf, Picture, XY } from './shapes';

// Luxury cars

export interface car {
  id: number;
  /** 1 look of a level, 2 skin */
  unlockType: 1 | 2;
  unlock_lv: number;
  name: string;
  img: Picture;
  icon: Picture;
  quality: number;
  lockTip: string;
  getway: string;
  piece: Cost[];
  loopEffect: [IdOf<'Animation'>, IdOf<'Animation'>];
  loopPos: [XY, XY];
  showEffect: [IdOf<'Animation'>, IdOf<'Animation'>];
  showPos: [XY, XY];
  /** The front lamp, then the rear one */
  lightScale: [XY, XY];
  lightPos: [XY, XY];
}

export interface car_lv {
  level: number;
  /** 0 at the top */
  exp: number;
  /** Three, in the same order in every row */
  attr: Attribute[];
  componentLevel: [number, number, number, number];
}

export interface car_star {
  id: number;
  star: number;
  /** Three */
  effect: Attribute[];
  /** Price of this star */
  reqItem: Cost[];
}

export interface car_component {
  id: 1 | 2 | 3 | 4;
  item: Cost[];
  /** For each level */
  effect: Attribute[];
}
