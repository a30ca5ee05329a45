type Pooled = object & { destroyed?: boolean };

const pools = new Map<string, Pooled[]>();
const pooled = new WeakSet<object>();

/** Objects that wait to be used again, by name; last in, first out. */
export class ObjectPool {
  static getItemByClass<T extends object>(sign: string, cls: new () => T): T {
    const pool = pools.get(sign);
    for (let item = pool?.pop(); item; item = pool?.pop()) {
      pooled.delete(item);
      if (!item.destroyed) return item as T;
    }
    return new cls();
  }

  /** An object that already waits in a pool is not added again. */
  static recover(sign: string, obj: Pooled | null) {
    if (!obj || obj.destroyed || pooled.has(obj)) return;
    pooled.add(obj);
    const pool = pools.get(sign);
    if (pool) pool.push(obj);
    else pools.set(sign, [obj]);
  }

  static clearBySign(sign: string) {
    for (const item of pools.get(sign) ?? []) pooled.delete(item);
    pools.delete(sign);
  }
}
