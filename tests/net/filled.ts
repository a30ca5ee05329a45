import { type BaseToSC, ProtoId } from '../../src/Modules/Net/Proto';

/**
 * Gives every field of a message a value. `valueOf` makes those of the plain types; of a record it says nothing, or null
 * to leave it out.
 */
export function filled<T extends BaseToSC>(message: T, valueOf: (type: string) => unknown, lengthOf: () => number): T {
  const make = (type: string) => {
    const value = valueOf(type);
    const record = value === undefined ? ProtoId.GetStructByName(type) : null;
    return record ? filled(record, valueOf, lengthOf) : value;
  };
  const makeList = (type: string) =>
    Array.from({ length: lengthOf() }, () => make(type)).filter(value => value !== null);
  for (const [name, type] of Object.entries(message.GetParamType())) {
    Reflect.set(message, name, typeof type === 'object' ? makeList(type.type) : make(type));
  }
  return message;
}
