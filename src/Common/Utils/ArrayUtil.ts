import { ObjectUtil } from './ObjectUtil';

export class ArrayUtil {
  /** True for lists without gaps and for texts, and for whatever has no members at all. */
  static isArray(obj: unknown): boolean {
    return membersOf(obj).every(([name], index) => name === String(index));
  }

  static isEquals(a: ArrayLike<unknown>, b: ArrayLike<unknown>): boolean {
    return a.length === b.length && Object.keys(a).every(i => ObjectUtil.isEquals(a[+i], b[+i]));
  }

  /** Cheaper: the elements are compared as they are. */
  static isRefEquals(a: ArrayLike<unknown>, b: ArrayLike<unknown>): boolean {
    return a.length === b.length && Object.keys(a).every(i => a[+i] == b[+i]);
  }
}

export function membersOf(obj: unknown): [name: string, value: unknown][] {
  return obj == null ? [] : Object.entries(obj);
}
