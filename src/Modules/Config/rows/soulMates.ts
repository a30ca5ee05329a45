import type { Attribute, Cost, Flag, IdOf, Picture } from './shapes';

// Soul mates, their dates, wishes and the claw machine

export interface beauty {
  id: number;
  /** 1 offered to men, 2 to women */
  gender: 1 | 2;
  name: string;
  initQuality: IdOf<'beauty_quality'>;
  icon: Picture;
  composeIcon: Picture;
  piece: Cost[];
  /** Base values */
  attr: Attribute[];
  wish: IdOf<'beauty_wish'>[];
  endless_wish: IdOf<'beauty_wish'>;
  skins: IdOf<'beauty_skin'>[];
  storyIds: IdOf<'beauty_story'>[];
  /** Background, figure */
  appearanceIds: [IdOf<'SoulMate_Appearance'>, IdOf<'SoulMate_Appearance'>];
  /** Her level, line, animation, sound type */
  touchWords: [number, string, string, number | string][];
  /** 1 Opera, 2 Comic */
  consortViewType: 1 | 2;
  consortID: IdOf<'Opera'>;
  /** On her own page */
  defaultSkeleton: Picture;
  /** Everywhere else */
  defaultSkeleton2: Picture;
  defaultAni: string;
  bgm: number | string;
  identitys: IdOf<'SoulMate_Tag'>[];
  goodAts: IdOf<'SoulMate_Tag'>[];
  des: string;
  age: string;
  birthday: string;
  height: string;
  weight: string;
}

export interface beauty_quality {
  id: number;
  starMax: number;
  skillCount: number;
  listBgPath: Picture;
  nameColor: string;
}

export interface beauty_level {
  level: number;
  /** -1 on the last */
  exp: number;
}

export interface beauty_wish {
  id: number;
  name: string;
  bubbleWord: string;
  items: Cost[];
  skillID: IdOf<'card_skill'>;
  attribute: Attribute[];
}

export interface beauty_date {
  id: number;
  consortViewType: 1 | 2;
  consortID: IdOf<'Opera'>;
  spirit: number;
  exp: number;
}

export interface beauty_story {
  id: number;
  name: string;
  icon: Picture;
  level: number;
  award: Cost[];
  consortViewType: 1 | 2;
  consortID: IdOf<'Opera'>;
}

export interface beauty_gift {
  id: IdOf<'goods'>;
  /** Sex of the player */
  sex: 1 | 2;
  /** 0 raises only her favour, and so can't be given on her highest level */
  type: Flag;
  favor: number;
  /** 0 no limit */
  times: number;
  /** 0 none, 1 shop, 2 wish shop */
  buyType: 0 | 1 | 2;
}

export interface beauty_skin {
  id: number;
  star: number;
  name: string;
  icon: Picture;
  /** Price of the next star; at star 0 also of activating the fashion */
  items: Cost[];
  maxStar: number;
  attr: Attribute[];
  activateHint: string;
  skeleton: Picture;
  skeleton2: Picture;
}

export interface beauty_doll_satisfy {
  id: IdOf<'beauty'>;
  awards: Cost[];
  getAwardSatisfy: number[];
  maxSatisfy: number;
  /** Doll ids for star count 0, 1 … */
  pool: IdOf<'CatchDoll_Doll'>[][];
  words: string[];
}

export interface CatchDoll_Doll {
  id: number;
  wish: number;
  img: Picture;
}

export interface SoulMate_Tag {
  id: number;
  name: string;
}

export interface SoulMate_Appearance {
  id: number;
  /** 0 figure, 1 background */
  type: Flag;
  path: Picture;
}
