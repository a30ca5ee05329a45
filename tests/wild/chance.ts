/** Imported first: the game's own chance is seeded before any of its code runs. */
import type { Briefing } from './job';

export const job: Briefing = JSON.parse(process.argv[2]);

function generator(seed: number) {
  let state = Math.imul(seed, 0x9e3779b1);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let bits = Math.imul(state ^ (state >>> 15), 1 | state);
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits;
    return ((bits ^ (bits >>> 14)) >>> 0) / 2 ** 32;
  };
}

// The player has a chance of its own, so that the game's stays the same when steps are played again.
Math.random = generator(job.seed * 2 + 1);
const random = generator(job.seed * 2);

export const oneIn = (times: number) => random() < 1 / times;
export const between = (low: number, high: number) => low + Math.floor(random() * (high - low + 1));
export const oneOf = <T>(list: readonly T[]) => list[between(0, list.length - 1)];

export function weighted<T>(list: readonly T[], weightOf: (one: T) => number): T {
  const weights = list.map(weightOf);
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0);
  for (const [index, weight] of weights.entries()) {
    left -= weight;
    if (left < 0) return list[index];
  }
  return list[0];
}
