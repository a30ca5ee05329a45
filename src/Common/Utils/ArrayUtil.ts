import { ObjectUtil } from './ObjectUtil';

export class ArrayUtil {
  /** True for lists without gaps and for texts, and for whatever has no members at all. */
  static isArray(obj: any): boolean {
    return memberNames(obj).every((name, index) => name === String(index));
  }

  static isEquals(a: any, b: any): boolean {
    return a.length === b.length && Object.keys(a).every(i => ObjectUtil.isEquals(a[i], b[i]));
  }

  /** Cheaper: the elements are compared as they are. */
  static isRefEquals(a: any, b: any): boolean {
    return a.length === b.length && Object.keys(a).every(i => a[i] == b[i]);
  }
}

export function memberNames(obj: any): string[] {
  return obj == null ? [] : Object.keys(obj);
}
