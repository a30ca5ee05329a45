export type Pair = [x: number, y: number];

/** Somebody in a skill's show, who is told what to play and when. */
export interface PvpSkillExecutor {
  /** Without a duration the performer stays in the action. */
  PlaySKAni(actionName: string, duration?: number | null): void;
  /** `effectId` is a row of `Animation`; `pos` counts from the performer's centre. */
  AddEffect(effectId: number, duration: number, pivot?: Pair, pos?: Pair, scale?: Pair): void;
  /** `typeId` is a row of `BossBullet`. */
  ShowBullet(typeId: number, to: this): void;
}
