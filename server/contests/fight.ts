import type { checkpoint } from '../../src/Modules/Config/Tables';
import { type FightAttack, FightStep } from '../../src/Modules/Net/FightItem';
import type { Data } from '../area';
import type { Chance } from '../Chance';

/** A stage's fight from the first blow to the last. */
export interface Fight {
  /** The player's at the start. */
  hp: number;
  attacks: Data<FightAttack>[];
  roleHpLeft: number;
  bossHpLeft: number;
  /** 0 when it is lost. */
  stars: number;
}

/**
 * Power decides, with a little luck. With what the stage recommends the player keeps half the hit points, with a third
 * more nearly three quarters, and with less than seven tenths none.
 */
export function decideFight(stage: checkpoint, power: number, chance: Chance): Fight {
  const strength = (power / Math.max(1, stage.recommendExec)) * (0.98 + 0.04 * chance.next());
  const toll = 0.5 / strength ** 2;
  const isWon = toll < 1;
  const rounds = stage.isBoss ? 4 : 3;
  const hp = Math.max(100, 2 * power);
  const roleHpLeft = isWon ? Math.min(hp - rounds, Math.ceil(hp * (1 - toll))) : 0;
  const bossHpLeft = isWon ? 0 : Math.max(1, Math.min(stage.hp - rounds, Math.ceil(stage.hp * (1 - 1 / toll))));

  // The player strikes first, and a fallen boss doesn't strike back.
  const roleHps = blows(hp, roleHpLeft, isWon ? rounds - 1 : rounds, chance);
  const attacks: Data<FightAttack>[] = [];
  for (const [round, boss_hp] of blows(stage.hp, bossHpLeft, rounds, chance).entries()) {
    attacks.push({ type: FightStep.ByRole, value: { boss_hp } });
    if (round < roleHps.length) attacks.push({ type: FightStep.ByBoss, value: { role_hp: roleHps[round] } });
  }
  const targets = [stage.target1, stage.target2, stage.target3];
  const stars = isWon ? Math.max(1, targets.filter(percent => 100 * roleHpLeft >= percent * hp).length) : 0;
  return { hp, attacks, roleHpLeft, bossHpLeft, stars };
}

/** The hit points after each blow; the later ones tend to be harder. */
function blows(from: number, to: number, count: number, chance: Chance): number[] {
  const weights = Array.from({ length: count }, (_, i) => 2 + i + chance.next());
  const sumFrom = (first: number) => weights.slice(first).reduce((sum, weight) => sum + weight, 0);
  return weights.map((_, i) => to + Math.ceil(((from - to) * sumFrom(i + 1)) / sumFrom(0)));
}
