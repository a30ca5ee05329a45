import { expect, test } from 'vitest';
import { startBattle } from '../../server/areas/battles';
import { Chance } from '../../server/Chance';
import { decideBattle } from '../../server/contests/battle';
import { GameServer } from '../../server/GameServer';
import { people } from '../../server/people';
import { BattleType } from '../../src/Modules/Battle/enums';
import { BareClient, wait } from '../server/client';

test.each([
  [105_000, 100_000, true],
  [100_000, 105_000, false],
  [128_000, 0, true],
  [0, 500_000, false],
])('%i against %i: power decides, and the scores tell the same', (own, rival, isWon) => {
  for (let seed = 0; seed < 50; seed++) {
    const battle = decideBattle([own, rival], [4, 17], new Chance(seed));
    const lead = battle.moves.reduce((sum, { side, value }) => sum + (side ? -value : value), 0);
    expect([battle.isWon, lead > 0]).toEqual([isWon, isWon]);
    expect(new Set(battle.moves.flatMap(({ skill, side }) => (skill ? [side] : []))).size).toBe(2);
  }
});

test.each([
  ['a close battle', 1.1, 31],
  ['one that is won from the start', 0.1, 20],
  ['one that is lost from the start', 5, 20],
])('%s is over in time', (_, odds, seconds) => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter();
  startBattle(role, BattleType.slot, { ...people[0], power: odds * role.power }, 101);
  wait(server, seconds - 1);
  expect(client.heard('m_battle_exit_toc')).toEqual([]);
  wait(server, 1);
  expect(client.heard('m_battle_exit_toc')).toHaveLength(1);
});
