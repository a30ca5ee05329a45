/** A type name as the protocol spells it, or a list of one. */
type ParamType = string | { isArry: true; type: string };

/** What every message and record has. */
export interface BaseToSC {
  GetProtoId(): number;
  /** The type of each field, in wire order. */
  GetParamType(): Record<string, ParamType>;
}

export function describe(message: object, types: string): Record<string, ParamType> {
  const names = Object.keys(message);
  const described: Record<string, ParamType> = {};
  if (!types) return described;
  for (const [index, type] of types.split(' ').entries()) {
    described[names[index]] =
      type.endsWith('[]') && type !== 'byte[]' ? { isArry: true, type: type.slice(0, -2) } : type;
  }
  return described;
}
