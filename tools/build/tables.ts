/** Packs the configuration tables into one archive. Run by itself, it reports what doesn't fit together in them. */
import { strToU8, zipSync } from 'fflate';
import { tables } from '../../tables';
import { checkTables } from '../check/tables';
import type { Files } from '../files';

/** Always the same, so that equal tables give equal archives. */
const mtime = new Date(2020, 0, 1);

export async function makeTables(): Promise<Files> {
  const entries = Object.entries(tables).map(([name, rows]) => [`${name}.json`, strToU8(JSON.stringify(rows))]);
  return new Map([['res/config/config.zip', zipSync(Object.fromEntries(entries), { mtime })]]);
}

if (process.argv[1]?.endsWith('/tables.mjs')) {
  const problems = checkTables(tables);
  for (const problem of problems) console.error(problem);
  console.log(`${Object.keys(tables).length} tables, ${problems.length} problems`);
  process.exitCode = problems.length ? 1 : 0;
}
