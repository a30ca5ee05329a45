import type { Award, Cost, Flag, IdOf, Picture, Price, SkeletonEffect, XY } from './shapes';

// Contests, clubs and billboards

export interface match_type {
  id: 1 | 2 | 3;
  name: string;
  /** [label suffix, match ids] */
  match_list: [string, IdOf<'match'>[]][];
  rewards_num: number;
  buy_item: Cost[];
}

export interface match {
  id: number;
  type: 1 | 2 | 3;
  name: string;
  level: number;
  /** From hour, minute, to hour, minute */
  time_slot: [number, number, number, number][];
  limit_level: number;
  level_max: number;
  limit_vip: number;
  buy_tickets: Cost[];
  /** Seconds */
  limit_time: number;
  need_heat: number;
  advise_power: number;
  unlimited: Flag;
  show_reward_boy: Award[];
  show_reward_girl: Award[];
  ranking: XY[];
  /** As many entries as the lists beside it */
  show_rank_reward: Award[][];
}

export interface talent_fight {
  id: number;
  name: string;
  bgRes: Picture;
  level: number;
  power: number;
  npc_id: IdOf<'prestige_npc'>;
  awards: Award[];
  /** Stage that must be passed */
  conds: IdOf<'checkpoint'>;
  /** 1 a day, 2 in all, and how often */
  cnt: [1 | 2, number];
  boss_hp: number;
  /** Lines of type 1: what the boss says */
  words: IdOf<'BossSpeak'>[];
  skRes: Picture;
  headIcon: Picture;
  dropTypeIds: Award[];
  island: number;
}

export interface billboard {
  id: number;
  page: number;
  name: string;
  frame: Picture;
  bg_image: Picture;
  power: number;
  rewards: Price[];
  /** Seconds */
  cd: number;
  rewards_limit: Price[];
  consume: number;
}

export interface skill_pk {
  id: IdOf<'skill'>;
  /** 1 own side, 2 the other */
  effect_target: 1 | 2;
  image: Picture;
  talk_icon: Picture;
  name_icon: Picture;
  resource: SkeletonEffect[];
}

export interface skill_buff {
  id: number;
  name: string;
  /** Seconds */
  time: number;
  desc: string;
  icon: Picture;
}
