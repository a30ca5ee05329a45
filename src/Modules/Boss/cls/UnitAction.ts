/** What a unit of a boss fight announces. */
export enum UnitAction {
  hp = 0,
  beAttack = 1,
  attack = 2,
  skill = 3,
  die = 4,
  rebirth = 5,
  addBuff = 6,
  delBuff = 7,
  destroy = 8,
}

/** What each announcement brings. Fighters are named by their places. */
export interface ActionData {
  [UnitAction.hp]: [oldHp: number, newHp: number];
  [UnitAction.beAttack]: [from: number];
  [UnitAction.attack]: [to: number];
  [UnitAction.skill]: [to: number, skillId: number];
  [UnitAction.die]: [];
  [UnitAction.rebirth]: [];
  [UnitAction.addBuff]: [buffId: number];
  [UnitAction.delBuff]: [buffId: number];
  [UnitAction.destroy]: [placeId: number];
}

export type ActionListener<A extends UnitAction, Caller> = NoInfer<(this: Caller, ...data: ActionData[A]) => void>;

export const bossPlace = 0;
export const noTarget = -1;
