import { rowsWith } from '../src/Modules/Config/rowsWith';
import type { Tables } from '../src/Modules/Config/Tables';
import { tables } from '../tables';

export { tables };

/** All rows whose key holds the value. */
export function rowsBy<Name extends keyof Tables>(
  name: Name,
  id: unknown,
  key = 'id' as Extract<keyof Tables[Name], string>,
): Tables[Name][] {
  return rowsWith((tables[name] ?? []) as Tables[Name][], key, id).filter(row => row[key] == id);
}

/** The first of them. */
export function row<Name extends keyof Tables>(
  name: Name,
  id: unknown,
  key = 'id' as Extract<keyof Tables[Name], string>,
): Tables[Name] | undefined {
  return rowsWith((tables[name] ?? []) as Tables[Name][], key, id).find(row => row[key] == id);
}

/** The row of `LangTxt` with these words. */
export function textId(words: string): number {
  const text = row('LangTxt', words, 'name');
  if (!text) throw new Error(`The table LangTxt lacks "${words}"`);
  return text.id;
}

/** The level at which a feature opens, by its `OnlyName`. */
export const opensAt = (feature: string) => row('MainUI', feature, 'OnlyName')?.OpenLev ?? 1;

/** A number of the table `Common`. */
export const setting = (id: number) => Number(row('Common', id)?.Value);
