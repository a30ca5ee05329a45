import { expect, test } from 'vitest';
import { Chance } from '../../server/Chance';
import { decideBattle } from '../../server/contests/battle';

test.each([
  [105_000, 100_000, true],
  [100_000, 105_000, false],
  [128_000, 0, true],
  [0, 500_000, false],
])('%i against %i: power decides, and the scores tell the same', (own, rival, isWon) => {
  for (let seed = 0; seed < 50; seed++) {
    const battle = decideBattle([own, rival], [4, 58], new Chance(seed));
    const lead = battle.moves.reduce((sum, { side, value }) => sum + (side ? -value : value), 0);
    expect([battle.isWon, lead > 0]).toEqual([isWon, isWon]);
    expect(new Set(battle.moves.flatMap(({ skill, side }) => (skill ? [side] : []))).size).toBe(2);
  }
});
