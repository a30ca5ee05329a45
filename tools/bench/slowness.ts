import { setTimeout as pause } from 'node:timers/promises';
import { range } from '../../tables/make';
import { median } from './table';

/** Milliseconds that the work takes on a machine for which the limits are right, with some to spare. */
const usual = 8;

/** What scripts of the game and its server mostly do: they make objects and texts, look for some and sort them. */
function work() {
  for (let time = 0; time < 20; time++) {
    const rows = Array.from({ length: 2000 }, (_, i) => ({ id: (i * 7919) % 2011, name: `row ${i % 97}` }));
    const sums = new Map<string, number>();
    for (const { id, name } of rows) sums.set(name, (sums.get(name) ?? 0) + id);
    rows.filter(({ name }) => sums.get(name)! % 3).sort((a, b) => a.id - b.id);
  }
}

/** Milliseconds for which this process has had the processor while it did something; waiting for it doesn't count. */
export function processorTime(step: () => void): number {
  const before = process.cpuUsage();
  step();
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}

/**
 * How many times as long scripts take on this machine, and never less than 1. Where it shares its processors with others,
 * that changes every few seconds, so the slowest moment counts; in each of them, a single disturbance doesn't.
 */
export async function measureSlowness(): Promise<number> {
  // Until it is compiled.
  for (let i = 0; i < 30; i++) work();
  const moments: number[] = [];
  for (let i = 0; i < 15; i++) {
    moments.push(median(range(1, 9).map(() => processorTime(work))));
    await pause(200);
  }
  return Math.max(usual, ...moments) / usual;
}
