import { Dictionary, ObjectUtil } from '../Common';

/** A map by class. */
export class ConfigDictonary<V = unknown> extends Dictionary<V> {
  /** The classes by their keys. */
  name2Class = new Dictionary<Function>();

  override set(cls: Function, value: V | null): this {
    this.name2Class.set(keyOf(cls), cls);
    return super.set(keyOf(cls), value);
  }

  override get(cls: Function | string): V | null {
    return super.get(keyOf(cls));
  }

  override remove(cls: Function | string): V | null {
    return super.remove(keyOf(cls));
  }

  override contain(cls: Function | string) {
    return super.contain(keyOf(cls));
  }
}

/** The map itself asks by key when it lists its entries. */
const keyOf = (cls: Function | string) => (typeof cls === 'string' ? cls : ObjectUtil.getClsName(cls));
