/** Looks up what the picture of a table row shows. */
import { tables } from '../tables';

type Tables = typeof tables;
/**
 * Keeps the names of tables whose rows fit Row; the others become never, which drops out of the
 * union.
 */
type Having<Row> = { [Name in keyof Tables]: Tables[Name] extends Row[] ? Name : never }[keyof Tables];

export function rowOf<Name extends Having<{ id: number }>>(table: Name, id: number): Tables[Name][number] | undefined {
  const rows: { id: number }[] = tables[table];
  return rows.find(row => row.id === id) as Tables[Name][number] | undefined;
}

/**
 * An unknown id gives an empty string.
 */
export const nameOf = (table: Having<{ id: number; name: string }>, id: number) => rowOf(table, id)?.name ?? '';
