import { Dictionary } from '../DataStructure/Dictionary';
import { ObjectUtil } from './ObjectUtil';

type Class<T> = new () => T;

/** The one instance of each manager, model and service. */
export class Singleton {
  private static singletons = new Dictionary();

  static get<T>(cls: Class<T>): T {
    const key = ObjectUtil.getClsName(cls);
    if (!Singleton.singletons.contain(key)) Singleton.singletons.set(key, new cls());
    return Singleton.singletons.get(key) as T;
  }

  static has(cls: Function | string): boolean {
    return Singleton.singletons.contain(keyOf(cls));
  }

  static remove(cls: Function | string) {
    Singleton.singletons.remove(keyOf(cls));
  }
}

function keyOf(cls: Function | string) {
  return typeof cls === 'string' ? cls : ObjectUtil.getClsName(cls);
}

/** The one instance of a class, made when it is first asked for. */
export function getInstance<T>(cls: Class<T>): T {
  return Singleton.get(cls);
}

export function hasInstance(cls: Function): boolean {
  return Singleton.has(cls);
}
