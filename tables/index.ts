import type { Rows, TableName } from '../src/Modules/Config/Tables';

type AllTables = { [Name in TableName]: Rows<Name> };

/** Each file writes the tables of a feature. */
const features = import.meta.glob<Partial<AllTables>>(['./*.ts', './stories/*.ts', '!./index.ts', '!./make.ts'], {
  eager: true,
});

/** All tables by name. Where several files write one table, their rows follow each other. */
export const tables = {} as AllTables;

for (const feature of Object.values(features)) {
  for (const [name, rows] of Object.entries(feature) as [TableName, any[]][]) {
    if (Array.isArray(rows)) tables[name] = [...(tables[name] ?? []), ...rows] as any;
  }
}
