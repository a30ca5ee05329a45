import type { IEquals } from '../Interface/IEquals';
import { Unique } from '../Utils/Unique';
import { Dictionary } from './Dictionary';

/** A map by object or class. */
export class ObjDictionary<V = unknown> implements IEquals {
  private dict = new Dictionary<V>();

  set(key: object, value: V | null): this {
    this.dict.set(Unique.getObjUnqID(key), value);
    return this;
  }

  get(key: object): V | null {
    return this.dict.get(Unique.getObjUnqID(key));
  }

  remove(key: object): V | null {
    return this.dict.remove(Unique.getObjUnqID(key));
  }

  clear() {
    this.dict.clear();
  }

  contain(key: object) {
    return this.dict.contain(Unique.getObjUnqID(key));
  }

  getCount() {
    return this.dict.getCount();
  }

  getEntrys() {
    return this.dict.getEntrys();
  }

  toString() {
    return this.dict.toString();
  }

  equals(other: unknown) {
    return other instanceof ObjDictionary && this.dict.equals(other.dict);
  }
}
