import type { Price } from '../Config/Tables';

/** What pieces of equipment give together: [goods id, count] for each kind, in the order in which they first come. */
export function yieldOf(pieces: { recyc: Price[] }[]): Price[] {
  const sums = new Map<number, number>();
  for (const [id, count] of pieces.flatMap(({ recyc }) => recyc)) sums.set(id, (sums.get(id) ?? 0) + count);
  return [...sums];
}
