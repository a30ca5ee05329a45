const columns = new WeakMap<object[], { rowCount: number; byKey: Map<unknown, Map<unknown, any[]>> }>();

/**
 * The rows of a table whose key holds the value; 5 and "5" are the same. A filling screen and a busy server look up
 * hundreds of goods, too many to search the table each time.
 */
export function rowsWith<Row extends object>(rows: Row[], key: keyof Row, value: unknown): Row[] {
  let known = columns.get(rows);
  // Previews add rows of their own.
  if (known?.rowCount !== rows.length) {
    known = { rowCount: rows.length, byKey: new Map() };
    columns.set(rows, known);
  }
  const column = known.byKey.get(key) ?? byValue(rows, key);
  known.byKey.set(key, column);
  return column.get(alike(value)) ?? [];
}

function byValue<Row>(rows: Row[], key: keyof Row) {
  const groups = new Map<unknown, Row[]>();
  for (const row of rows) {
    const value = alike(row[key]);
    const group = groups.get(value);
    if (group) group.push(row);
    else groups.set(value, [row]);
  }
  return groups;
}

/** The same for all values that `==` takes for equal. */
function alike(value: unknown) {
  if (typeof value === 'number') return value;
  if (value === null || value === undefined) return null;
  const number = Number(value);
  return Number.isNaN(number) ? `${value}` : number;
}
