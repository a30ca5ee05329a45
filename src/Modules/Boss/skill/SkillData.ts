import type { BossSkill } from '../../Config/Tables';

/** What a step of a show does. */
export enum ActionType {
  skAni = 1,
  effect = 2,
  delay = 3,
  bullet = 4,
}

/** The steps of one show, in their order: the animations, effects and bullets of a skill or an attack. */
export class SkillData {
  private readonly _cfgList: BossSkill[];

  constructor(
    readonly id: number,
    rows: BossSkill[],
  ) {
    this._cfgList = rows.toSorted((a, b) => a.index - b.index);
  }

  getDataByIndex(index: number): BossSkill | null {
    return this._cfgList[index] ?? null;
  }
}
