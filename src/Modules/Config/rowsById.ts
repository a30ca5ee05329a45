import { Dictionary } from '../../Common';
import { rowsOf } from './rowsOf';
import type { Tables } from './Tables';

/** The rows of a table under their ids, for features that look up many. */
export function rowsById<T extends keyof Tables>(table: T): Dictionary<Tables[T]> {
  const rows = new Dictionary<Tables[T]>();
  for (const row of rowsOf(table)) rows.set((row as { id: number }).id, row);
  return rows;
}
