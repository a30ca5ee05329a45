/** Puts a record into a list, in the place of the one with the same key or else at the end. True if it took a place. */
export function put<T>(list: T[], record: T | null, key: keyof T): boolean {
  if (!record) return false;
  const index = list.findIndex(other => other[key] === record[key]);
  list[index < 0 ? list.length : index] = record;
  return index >= 0;
}
