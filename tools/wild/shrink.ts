import { atOnce, type Case, giveUp, playRounds, scratch } from './rounds';

const timeAllowed = 120_000;

/** Drops steps, many at first and then ever fewer, as long as a finding with these words stays. */
export async function shrink(steps: string[], seed: number, words: string): Promise<Case> {
  const end = Date.now() + timeAllowed;
  const attempt = async (lists: string[][]) => {
    const rounds = await playRounds(lists.map(list => ({ seed, replay: scratch(list.join('\n')) })));
    return rounds.flatMap(round => round.cases).find(({ key, text }) => `${key} ${text}`.includes(words));
  };
  let best = (await attempt([steps])) ?? giveUp(`these steps don't show "${words}"`);
  for (let size = best.steps.length >> 1; size >= 1; size >>= 1) {
    // The first step logs in.
    for (let from = 1; from < best.steps.length && Date.now() < end; ) {
      const { steps } = best;
      const starts = Array.from({ length: atOnce }, (_, i) => from + i * size).filter(start => start < steps.length);
      const shorter = await attempt(starts.map(start => steps.toSpliced(start, size)));
      if (shorter) best = shorter;
      else from += size * atOnce;
    }
  }
  return best;
}
