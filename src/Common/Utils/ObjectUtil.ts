import { Handler } from '../../engine';
import type { IEquals } from '../Interface/IEquals';
import { ArrayUtil, membersOf } from './ArrayUtil';
import { Unique } from './Unique';

export class ObjectUtil {
  /** The key under which a class is known everywhere. Its name would not do: two classes may share one. */
  static getClsName(cls: Function): string {
    return String(Unique.getObjUnqID(cls));
  }

  static isEquals(a: unknown, b: unknown): boolean {
    if (a == b) return true;
    if (a == null || b == null || typeof a !== 'object') return false;
    if (ObjectUtil.instanceOfIEquals(a) && ObjectUtil.instanceOfIEquals(b)) return a.equals(b);
    return Array.isArray(b) && ArrayUtil.isArray(a) && ArrayUtil.isEquals(a as ArrayLike<unknown>, b);
  }

  static instanceOfIEquals(obj: unknown): obj is IEquals {
    return typeof (obj as Partial<IEquals> | null)?.equals === 'function';
  }

  /** Collects the texts, numbers and truth values anywhere inside. */
  static getAllValue(
    obj: unknown,
    list: unknown[] | null = null,
    filter: ((value: unknown) => boolean) | null = null,
  ): unknown[] {
    list ??= [];
    for (const [, value] of membersOf(obj)) {
      if (typeof value === 'object') ObjectUtil.getAllValue(value, list, filter);
      else if (!filter || filter(value)) list.push(value);
    }
    return list;
  }

  static newHandler(fun: Function, args: unknown[] | null = null, once = false) {
    return new Handler(null, fun, args, once);
  }
}
