import type { p_fight_boss_attack, p_fight_role_attack } from './Proto';

export enum FightStep {
  ByRole = 21,
  ByBoss = 22,
}

export type FightAttack =
  { type: FightStep.ByRole; value: p_fight_role_attack } | { type: FightStep.ByBoss; value: p_fight_boss_attack };

/** One step of a fight's playback. Those that this client doesn't know have no value. */
export type FightItem = FightAttack | { type: number; value: null };
