/*
 * Checks that a seed repeats its rounds exactly, and that each entry in the list of unreachable
 * screens still matches a screen class.
 */
import { expect, test } from 'vitest';
import { screenClasses } from '../../tools/wild/coverage';
import { dormantEntries, isMeantBy } from '../../tools/wild/dormant';
import { playRounds, preparePlayer } from '../../tools/wild/rounds';

test('a seed plays the same round again, from the login and from a preview', async () => {
  await preparePlayer();
  const jobs = [
    { seed: 7, actions: 100 },
    { seed: 7, actions: 40, preview: 'Lottery.buy' },
  ];
  const rounds = await playRounds([...jobs, ...jobs]);
  // Results 0 and 1 come from the first pass over the two jobs, 2 and 3 from the second.
  expect(rounds.slice(2)).toEqual(rounds.slice(0, 2));
  const [played, previewed] = rounds;
  // Two rounds that did nothing would be equal too.
  expect(played.entries).toBeGreaterThan(0);
  expect(previewed.coverage?.classes).toContain('PanelLotteryBuyView');
});

test('the list of screens that no player can reach names only what there is', () => {
  const screens = screenClasses();
  // Comparing with an empty list makes a failure show the stale entries.
  expect(dormantEntries.filter(entry => !screens.some(screen => isMeantBy(entry, screen)))).toEqual([]);
});
