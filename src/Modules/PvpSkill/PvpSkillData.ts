import { sumOf } from '../../Common';
import { config } from '../Config/ConfigManager';
import type { BossBullet, BossSkill } from '../Config/Tables';

export enum EnumActionType {
  skAni = 1,
  effect = 2,
  delay = 3,
  bullet = 4,
}

export const bulletRow = (id: number) => config().GetConfigByIdAync('BossBullet', id);

/** For how many ms a step runs on beside those that follow it. */
function lengthOf({ action: [kind, value], duration }: BossSkill): number {
  if (kind === EnumActionType.skAni) return duration || 0;
  if (kind === EnumActionType.bullet) return bulletRow(value)?.duration || 0;
  const film = kind === EnumActionType.effect && config().GetConfigByIdAync('Animation', value);
  return film ? (film.end - film.start + 1) * (film.interval ?? 100) : 0;
}

const isWait = ({ action }: BossSkill) => action[0] === EnumActionType.delay;

/** The steps of one skill, in their order. */
export class PvpSkillData {
  private _wholeAniTime: number | null = null;

  constructor(
    readonly id: number,
    private readonly _cfgList: BossSkill[],
  ) {
    _cfgList.sort((a, b) => a.index - b.index);
  }

  GetDataByIndex(index: number): BossSkill | null {
    return this._cfgList[index] ?? null;
  }

  /** Milliseconds: all waits, and the longest step after the last of them. */
  get WholeAniTime(): number {
    const steps = this._cfgList;
    this._wholeAniTime ??=
      sumOf(steps.filter(isWait), ({ action }) => Number(action[1])) +
      Math.max(0, ...steps.slice(steps.findLastIndex(isWait) + 1).map(lengthOf));
    return this._wholeAniTime;
  }

  /** The first bullet that it fires. */
  GetBulletCfg(): BossBullet | null {
    const step = this._cfgList.find(({ action }) => action[0] === EnumActionType.bullet);
    return step ? bulletRow(Number(step.action[1])) : null;
  }
}
