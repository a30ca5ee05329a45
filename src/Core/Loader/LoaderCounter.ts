import { Debug, Dictionary } from '../../Common';

/** A count for each name. */
export class LoaderCounter {
  countMap = new Dictionary<number>();

  getCount(name: string): number {
    return this.countMap.get(name) ?? 0;
  }

  addCount(name: string): number {
    const count = this.getCount(name) + 1;
    this.countMap.set(name, count);
    return count;
  }

  /** What is left, or null when there was nothing to take. */
  decCount(name: string): number | null {
    const count = this.getCount(name) - 1;
    if (count < 0) {
      Debug.logWarn(`counter is 0,can not dec:${name}`);
      return null;
    }
    this.countMap.set(name, count);
    return count;
  }

  getCounterMap() {
    return this.countMap;
  }
}
