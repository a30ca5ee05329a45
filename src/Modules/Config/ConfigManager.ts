import { Debug } from '../../Common/Utils/Debug';
import { getInstance } from '../../Common/Utils/Singleton';
import { StringUtil } from '../../Common/Utils/StringUtil';
import { files, Zip } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import type { Tables } from './Tables';

type Table = keyof Tables;
type Key<T extends Table> = Extract<keyof Tables[T], string>;

const archive = 'res/config/config.zip';

/** Reads the configuration tables. Rows and lists are the kept ones: copy before you sort or change them. */
export class ConfigManager extends BaseManager {
  static readonly Instance = getInstance(ConfigManager);

  private zipReader: Zip | null = null;
  private readonly columns = new WeakMap<object[], { rowCount: number; byKey: Map<string, Map<unknown, any[]>> }>();
  private _configDatas: Partial<{ [T in Table]: Tables[T][] }> | null = null;

  /** All rows, or null when there is no such table. */
  GetConfigSync<T extends Table>(name: T): Tables[T][] | null {
    this._configDatas ??= {};
    this._configDatas[name] ??= this.read(name);
    if (!this._configDatas[name]) Debug.logError(`请先加载配置表:  ${name}`);
    return this._configDatas[name] ?? null;
  }

  /** The first row whose key holds the value; 5 and "5" are the same. */
  GetConfigByIdAync<T extends Table>(name: T, id: unknown, key = 'id' as Key<T>, warn = true): Tables[T] | null {
    const row = this.find(name, [id], [key]);
    if (!row && warn) {
      Debug.logWarn(StringUtil.format('GetConfigByIdAync({0})找不到数据id={1}, key={2}', name, id, key));
    }
    return row;
  }

  GetConfigListByIdAync<T extends Table>(name: T, id: unknown, key = 'id' as Key<T>): Tables[T][] {
    return this.GetConfigListByKeysAync(name, [id], [key]);
  }

  /** The first row in which every key holds the value at the same position. */
  GetConfigByKeysAync<T extends Table>(
    name: T,
    ids: unknown[],
    keys = ['id'] as Key<T>[],
    warn = true,
  ): Tables[T] | null {
    const row = this.find(name, ids, keys);
    if (!row && warn) Debug.logWarn(StringUtil.format('GetConfigByKeysAync({0})找不到数据', name));
    return row;
  }

  GetConfigListByKeysAync<T extends Table>(name: T, ids: unknown[], keys = ['id'] as Key<T>[]): Tables[T][] {
    return this.candidates(name, ids[0], keys[0]).filter(row => matches(row, ids, keys));
  }

  override CleanData() {
    this.zipReader = null;
    this._configDatas = null;
  }

  private find<T extends Table>(name: T, ids: unknown[], keys: Key<T>[]): Tables[T] | null {
    return this.candidates(name, ids[0], keys[0]).find(row => matches(row, ids, keys)) ?? null;
  }

  /** The rows that may hold the value. A filling screen looks up hundreds of goods, too many to search the table each time. */
  private candidates<T extends Table>(name: T, id: unknown, key: Key<T>): Tables[T][] {
    const rows = this.GetConfigSync(name);
    if (!rows) return [];
    let columns = this.columns.get(rows);
    // Previews add rows of their own.
    if (columns?.rowCount !== rows.length) {
      columns = { rowCount: rows.length, byKey: new Map() };
      this.columns.set(rows, columns);
    }
    const column = columns.byKey.get(key) ?? byValue<any>(rows, key);
    columns.byKey.set(key, column);
    return column.get(alike(id)) ?? [];
  }

  private read(name: Table) {
    console.log(name);
    try {
      this.zipReader ??= new Zip(files.get(archive));
      return JSON.parse(this.zipReader.read(`${name}.json`)!) ?? undefined;
    } catch {
      return undefined;
    }
  }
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
  if (value === null || value === undefined) return null;
  const number = Number(value);
  return Number.isNaN(number) ? `${value}` : number;
}

function matches<Row>(row: Row, ids: unknown[], keys: (keyof Row)[]) {
  return keys.every((key, i) => row[key] == ids[i]);
}

export const config = () => getInstance(ConfigManager);
