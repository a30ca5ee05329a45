/** How much a measurement may come to. */
interface Limit {
  most?: number;
  least?: number;
}

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];

/** By how much a limit of this unit is raised on a slow machine. `npm run bench` measures it at its start. */
export const raiseOf = (unit: string) => (['ms', 's'].includes(unit) ? Number(process.env.SLOWNESS ?? 1) : 1);

/** Prints what was measured, beside its limit. Where one is missed, the measurement counts as failed. */
export function row(title: string, value: number, unit: string, { most, least }: Limit = {}) {
  const raise = raiseOf(unit);
  const write = (number: number) => number.toLocaleString('en', { maximumFractionDigits: number < 100 ? 1 : 0 });
  const missed = Number.isNaN(value) || (most !== undefined && value > most * raise) || value < (least ?? value);
  const times = raise > 1 ? ` × ${write(raise)}` : '';
  const limit =
    most !== undefined ? `at most ${write(most)}${times}` : least !== undefined ? `at least ${write(least)}` : '';
  console.log(`  ${title.padEnd(52)}${write(value).padStart(7)} ${unit.padEnd(6)}${limit}${missed ? '   MISSED' : ''}`);
  if (missed) process.exitCode = 1;
}
