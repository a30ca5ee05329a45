import type { Attribute, Award, Cost, Flag, IdOf, Markup, Picture, Price, Rect, XY } from './shapes';

// Banquets, orders, yachts, lottery, wealth gods: features that open later

export interface BanquetInfo {
  id: number;
  /** 1 normal, 2 city, 3 guild, 4 person, 5 island, 6 talent */
  type: number;
  name: string;
  level_limit: number;
  vip_limit: number;
  sm_limit: number;
  car_limit: XY;
  boss_level: XY;
  /** The hall */
  bgRes: Picture;
  /** The place, seen from the harbour */
  sight: Picture;
  collectMax: number;
  /** What the guide in the harbour says of an island */
  desc?: string;
}

export interface BossSetting {
  id: number;
  value: string;
}

export interface boss {
  id: number;
  name: string;
  level: number;
  level_limit: number;
  power: number;
  headIcon: Picture;
  skRes: Picture;
  bgRes: Picture;
  sound?: number | string;
  dropTypeIds: Award[];
}

export interface BossSpeak {
  id: number;
  /** Said by 1 the boss, 2 a role to the boss, 3 a role to a role */
  type: 1 | 2 | 3;
  value: string;
}

export interface BossPos {
  /** Place in the fight; the boss has 0 */
  id: number;
  /** Comes in from 1 left, 2 right, 3 bottom */
  enterType: 1 | 2 | 3;
  faceTo: 1 | -1;
}

export interface BossIsland {
  id: number;
  res: Picture;
  rect: Rect;
}

export interface BossSkill {
  id: number;
  index: number;
  type: number;
  Probability: number;
  /** 1 skeleton action, 2 Animation, 3 milliseconds to wait, 4 BossBullet */
  action: [1, string] | [2 | 3 | 4, number];
  target: 1 | 2 | 3 | 4;
  duration: number;
  pivot?: XY;
  pos?: XY;
  scale?: XY;
}

export interface BossBullet {
  id: number;
  type: 1 | 2 | 3 | 4;
  from: number;
  to: number;
  from_offset?: XY;
  to_offset?: XY;
  duration: number;
  res: number | Picture;
  pivot?: XY;
  scale?: XY;
}

export interface BossBuff {
  id: number;
  icon: Picture;
  name: string;
  des: string;
}

export interface BusyComp_Items {
  id: number;
  icon: Picture;
  name: string;
  desc: string;
  color: number;
  cost: Price;
  /** What it does: values of EnumBusyBuffType */
  buffType: number[];
  condItem: Flag;
}

export interface order {
  id: number;
  name: string;
  monsterPath: Picture;
  rewards: Cost[];
  recommendExec: number;
  /** The first number is a row of pd_Production */
  need_prod: [number, number][];
}

export interface order_type {
  /** Order id - 2000 */
  id: number;
  cost: number;
}

export interface develop {
  id: number;
  name: string;
  monsterPath: Picture;
  rewards: Price[];
  award_factor: number;
  /** -1 last */
  up_nth: number;
  upConds: { roleLv: number };
  time_limit: number;
  recommendExec: number;
}

export interface pd_Factory {
  id: number;
  aniNode: string;
  res: string[];
}

export interface pd_FactoryLock {
  id: number;
  unlockLevel: number;
}

export interface pd_Production {
  id: number;
  icon: string;
}

export interface ComLevelUp_LevelData {
  departType: number;
  level: number;
  card_count: number;
  analyseLocation: number;
  addType: 1 | 2 | 3 | 4;
  des: Markup;
  award: Award[];
}

export interface ComLevelUp_SpeedUpItem {
  itemFlag: 1 | 2 | 4;
  speedUpTime: number;
  resourceNum: number;
  money: number;
}

export interface analyse_location {
  id: number;
}

export interface CompanyName {
  name: string;
}

export interface strategy {
  id: number;
  name: string;
  desc: Picture;
  icon: Picture;
  awardsDesc: string;
}

export interface strategy_goal {
  id: number;
  type: IdOf<'strategy'>;
  desc: string;
  need: number;
  goto: IdOf<'FuncLink'>;
  icon?: Picture;
  /** Two each */
  attrs: Attribute[];
}

export interface Lottery {
  id: number;
  name: string;
  tip: string;
}

export interface LotteryCost {
  id: number;
  cost: number;
}

export interface LotteryAward {
  id: 0 | 1 | 2 | 3;
  award: number;
}

export interface HuntTreasure {
  id: 1 | 2 | 3;
  /** Role level that opens it, label of its tab */
  huntBtns: [number, string];
  huntBtnTimes: [number, number, number];
  huntBtnMoney: [number, number, number];
  btnCoinWord: string;
  /** In ten thousands */
  awardGetCoin: number;
  keyTypeID: IdOf<'goods'>;
  items: Cost[];
  minAwardTimes: number;
  minAward?: Cost;
  minAwardNoShowTimes: number;
  limitAwardTimes: number;
  limitAward?: Cost;
}

export interface HuntTreasure_EquipMinAward {
  minAwardTimes: number;
  minAward: Cost;
}

export interface LuxuryShip {
  id: number;
  name: string;
  grade: 1 | 2;
  itemId: IdOf<'goods'>;
  icon: Picture;
  img: Picture;
  isShow: Flag;
  lockTip: string;
  getway: string;
  /** Ship level and card_skill */
  skills: [number, number][];
  modelType: number;
}

export interface LuxuryShipGrade {
  id: number;
  level: number;
  exp: number;
  effect: Attribute[];
}

export interface LuxuryShipStar {
  id: number;
  star: number;
  effect: Attribute[];
}

export interface LuxuryShipComponet {
  id: number;
  limit: number;
  item: IdOf<'goods'>;
  effect: Attribute[];
}

export interface LuxuryShipModel {
  id: number;
  dirAtlas: string;
  waveEffect: XY;
  wavePoint: [XY, XY];
}

export interface mammon {
  id: number;
  name: string;
  effect: Attribute[];
  /** Five [quality, star] */
  condition: XY[];
  iconBase: Picture;
  icon: Picture;
  nameTag: Picture;
  needQualityBg: Picture[];
  /** Five each */
  defaultHint: string[];
}

export interface mammon_equip {
  id: IdOf<'goods'>;
  name: string;
  pos: 1 | 2 | 3 | 4 | 5;
  quality: number;
  star: 1 | 3 | 5;
  composeTarget?: IdOf<'mammon_equip'>;
  exp: number;
}

export interface mammon_level {
  level: number;
  /** All the experience that it takes to reach this level */
  exp: number;
  /** 1 to 5 */
  [pos: `attribute_${number}`]: Attribute[];
}

export interface mammon_compose {
  /** The row of mammon_equip that is made */
  id: number;
  condition: XY;
  num: number;
  item: Cost[] | 0;
}

export interface MammonComponent_ComposeType {
  id: number;
  name: string;
  quality: number;
  star: number;
}

export interface mammon_bless_open {
  id: number;
  level: number;
  item?: Cost[];
}
