import { Handler } from '../../engine';
import type { IEquals } from '../Interface/IEquals';
import { ArrayUtil, memberNames } from './ArrayUtil';
import { Unique } from './Unique';

export class ObjectUtil {
  /** The key under which a class is known everywhere. Its name would not do: two classes may share one. */
  static getClsName(cls: Function): string {
    return String(Unique.getObjUnqID(cls));
  }

  static isEquals(a: any, b: any): boolean {
    if (a == b) return true;
    if (a == null || b == null || typeof a !== 'object') return false;
    if (ObjectUtil.instanceOfIEquals(a) && ObjectUtil.instanceOfIEquals(b)) return a.equals(b);
    return Array.isArray(b) && ArrayUtil.isArray(a) && ArrayUtil.isEquals(a, b);
  }

  static instanceOfIEquals(obj: any): obj is IEquals {
    return typeof obj?.equals === 'function';
  }

  /** Collects the texts, numbers and truth values anywhere inside. */
  static getAllValue(obj: any, list: any[] | null = null, filter: ((value: any) => boolean) | null = null): any[] {
    list ??= [];
    for (const name of memberNames(obj)) {
      const value = obj[name];
      if (typeof value === 'object') ObjectUtil.getAllValue(value, list, filter);
      else if (!filter || filter(value)) list.push(value);
    }
    return list;
  }

  static newHandler(fun: Function, args: any[] | null = null, once = false) {
    return new Handler(null, fun, args, once);
  }
}
