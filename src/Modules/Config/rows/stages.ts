import type { Award, Flag, IdOf, Markup, Picture, XY } from './shapes';

// Stages and their fights

export interface checkpoint {
  id: number;
  chapter: IdOf<'chapter'>;
  /** From 1 */
  index: number;
  /** Stage to clear first, 0 = the one before */
  depend: IdOf<'checkpoint'>;
  chapterName: string;
  stageName: string;
  descript: Markup;
  /** 1 fight, 2 story, 3 comic */
  stageType: 1 | 2 | 3;
  plot_boy: number;
  /** Opera or Comic id, 0 in fights */
  plot_girl: number;
  level: number;
  energy: number;
  cost_energy: number;
  /** Fights a day */
  fight_times: number;
  isBoss: Flag;
  posX: number;
  posY: number;
  characterID: IdOf<'Character'>;
  hp: number;
  target1: number;
  target2: number;
  /** % of the player's hp for each star */
  target3: number;
  recommendExec: number;
  reward_value: number;
  firstAwardList: Award[];
  awardList: Award[];
  headIcon: Picture;
  pveImgStage: Picture;
  imgStage: Picture;
}

export interface chapter {
  id: number;
  img1: Picture;
  pos1: XY;
  /** A second picture makes the map two screens wide */
  img2: Picture | '';
  pos2: XY;
  star: [number, number, number];
  awards_show: [Award[], Award[], Award[]];
}

export interface Character {
  id: number;
  name: string;
  head: Picture;
  image: Picture;
  sceneBg: [Picture, Picture];
  power: number;
  desc: string;
  /** Not empty */
  words: string[];
}
