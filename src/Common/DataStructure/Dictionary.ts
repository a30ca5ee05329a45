import type { IEquals } from '../Interface/IEquals';
import { ObjectUtil } from '../Utils/ObjectUtil';
import { Entry } from './Entry';

/** A map by text: 5 and "5" are one key. What holds null is absent. */
export class Dictionary<V = unknown> implements IEquals {
  // A plain table: it lists whole-number keys first, in rising order.
  private map: Record<string, V | null> = Object.create(null);

  set(key: unknown, value: V | null): this {
    this.map[String(key)] = value;
    return this;
  }

  get(key: unknown): V | null {
    return this.map[String(key)] ?? null;
  }

  /** Returns what was there. */
  remove(key: unknown): V | null {
    const value = this.get(key);
    this.map[String(key)] = null;
    return value;
  }

  clear() {
    this.map = Object.create(null);
  }

  contain(key: unknown) {
    return this.get(key) != null;
  }

  getCount() {
    return this.getEntrys().length;
  }

  getEntrys(): Entry<V>[] {
    return Object.keys(this.map).flatMap(key => {
      const value = this.get(key);
      return value == null ? [] : new Entry(key, value);
    });
  }

  /** In the order of `getEntrys`. */
  values(): V[] {
    return Object.values(this.map).filter(value => value != null);
  }

  toString() {
    return `{${this.getEntrys()
      .map(({ key, value }) => `${key}:${value}`)
      .join(',')}}`;
  }

  equals(other: unknown): boolean {
    const entries = this.getEntrys();
    if (!(other instanceof Dictionary) || other.getCount() !== entries.length) return false;
    return entries.every(({ key, value }) => ObjectUtil.isEquals(value, other.get(key)));
  }
}
