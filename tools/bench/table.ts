/** How much a measurement may come to. */
interface Limit {
  most?: number;
  least?: number;
}

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];

/** Prints what was measured, beside its limit. Where one is missed, the measurement counts as failed. */
export function row(title: string, value: number, unit: string, { most, least }: Limit = {}) {
  const write = (number: number) => number.toLocaleString('en', { maximumFractionDigits: number < 100 ? 1 : 0 });
  const missed = Number.isNaN(value) || value > (most ?? value) || value < (least ?? value);
  const limit = most !== undefined ? `at most ${write(most)}` : least !== undefined ? `at least ${write(least)}` : '';
  console.log(`  ${title.padEnd(52)}${write(value).padStart(7)} ${unit.padEnd(6)}${limit}${missed ? '   MISSED' : ''}`);
  if (missed) process.exitCode = 1;
}
