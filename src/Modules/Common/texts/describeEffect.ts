import { GameStringUtil } from './GameStringUtil';

/** The name of an attribute, and its value as players read it; both are empty for one that the tables lack. */
export function describeEffect(effect: number, amount: number): [name: string, value: string] {
  const [name = '', value = ''] = GameStringUtil.EffectToArrayData(effect, amount) ?? [];
  return [name, value];
}
