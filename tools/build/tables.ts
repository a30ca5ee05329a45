/** Packs the configuration tables into one archive, and reports what doesn't fit together in them. */
import { strToU8, zipSync } from 'fflate';
import { tables } from '../../tables';
import { checkTables } from '../check/tables';
import type { Files } from '../files';

/** Always the same, so that equal tables give equal archives. */
const mtime = new Date(2020, 0, 1);

export async function makeTables(): Promise<Files> {
  for (const problem of checkTables(tables)) console.error(problem);
  const entries = Object.entries(tables).map(([name, rows]) => [`${name}.json`, strToU8(JSON.stringify(rows))]);
  return new Map([['res/config/config.zip', zipSync(Object.fromEntries(entries), { mtime })]]);
}
