const stamp = '__unqIDForObjDict';

/** Gives every object a number of its own, the first time someone asks. */
export class Unique {
  private static count = 0;

  static getObjUnqID(obj: object): number {
    // An own member: a class must not answer with the number of its base.
    if (!Object.hasOwn(obj, stamp)) Object.defineProperty(obj, stamp, { value: Unique.count++ });
    return Reflect.get(obj, stamp);
  }
}
