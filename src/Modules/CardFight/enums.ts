/** The steps of the fight screen. */
export enum EnumUIStepType {
  None = 0,
  StageDes = 1,
  Fighting = 2,
  FightEvent = 3,
}

export enum EnumFightSceneType {
  None = 0,
  Survey = 1,
  Design = 2,
  Production = 3,
  Sell = 4,
  Fight = 5,
}

/** Not the numbers of the table `card`, which count the other way. */
export enum EnumCardQulityNum {
  None = 0,
  SSR = 1,
  SR = 2,
  R = 3,
  N = 4,
}

export enum EnumSlotStateType {
  None = 0,
  Lock = 1,
  NoCard = 2,
  ShowCard = 3,
}

/** Of the bars of hit points. */
export const hpBar = { width: 550, height: 24 };

/** What the view reports, in place of an attack's hit points, when the fight is to go on. */
export const nobodyFell = 100;
