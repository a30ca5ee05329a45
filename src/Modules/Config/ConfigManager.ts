import { Debug } from '../../Common/Utils/Debug';
import { getInstance } from '../../Common/Utils/Singleton';
import { StringUtil } from '../../Common/Utils/StringUtil';
import { files, Zip } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { rowsWith } from './rowsWith';
import type { Tables } from './Tables';

type Table = keyof Tables;
type Key<T extends Table> = Extract<keyof Tables[T], string>;

const archive = 'res/config/config.zip';

/** Reads the configuration tables. Rows and lists are the kept ones: copy before you sort or change them. */
export class ConfigManager extends BaseManager {
  static readonly Instance = getInstance(ConfigManager);

  private zipReader: Zip | null = null;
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

  /** The rows that may hold the value. */
  private candidates<T extends Table>(name: T, id: unknown, key: Key<T>): Tables[T][] {
    return rowsWith(this.GetConfigSync(name) ?? [], key, id);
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

function matches<Row>(row: Row, ids: unknown[], keys: (keyof Row)[]) {
  return keys.every((key, i) => row[key] == ids[i]);
}

export const config = () => getInstance(ConfigManager);
