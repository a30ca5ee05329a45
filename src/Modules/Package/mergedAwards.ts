import { set } from '../../engine';
import { p_awards } from '../Net/Proto';

/** The same goods once, with their whole count. Bound ones are of another type, and stay apart. */
export function mergedAwards(awards: readonly p_awards[]): p_awards[] {
  const merged = new Map<string, p_awards>();
  for (const { type, id, count } of awards) {
    const key = `${type} ${id}`;
    const before = merged.get(key)?.count ?? 0;
    merged.set(key, set(new p_awards(), { type, id, count: before + count }));
  }
  return [...merged.values()];
}
