import { config } from './ConfigManager';
import type { Rows, TableName } from './Tables';

/** The rows of a table; one that is missing is logged and has none. Copy before you sort. */
export function rowsOf<T extends TableName>(table: T): Rows<T> {
  return config().GetConfigSync(table) ?? [];
}
