/** How the refresh value of a line becomes the amount of its attribute. The server uses it too. */
import type { Attribute, equip_ext } from '../Config/Tables';
import { hardwareParts } from './enums';

/** Rows of `global`. The price of n locks stands n rows after `price`. */
export const freshRows = { price: 301, linesByStar: 306, topScore: 310, topAttributes: 311 };

export const fullValue = 10000;
export const mostLocks = 4;
const firstPercentEffect = 100;

/** The effects of the extra attributes that pieces have, line by line. */
export const extraEffects = [5, 6, 1, 2, 3];

/** How many lines a piece has: hardware as the row `linesByStar` says, software one for each star. */
export const linesOf = (part: number, star: number, linesByStar: number[] = []): number =>
  hardwareParts.includes(part) ? (linesByStar[star] ?? 0) : star;

type Range = equip_ext['ext_attrs'][number];

export function rangeOf(ranges: equip_ext | null | undefined, effect: number): Range | undefined {
  return ranges?.[effect < firstPercentEffect ? 'ext_attrs' : 'ext_attrs_per'].find(([id]) => id === effect);
}

export const amountWithin = ([, low, high]: Range, value: number) =>
  Math.floor(low + ((high - low) * value) / fullValue);

/** What the lines of a piece bring, given their effects, as far as refreshing has drawn values for them. */
export function refreshedAttributes(
  effects: readonly number[],
  values: readonly number[],
  ranges: equip_ext | null | undefined,
): Attribute[] {
  return effects.slice(0, values.length).flatMap((effect, line) => {
    const range = rangeOf(ranges, effect);
    return range ? [[effect, amountWithin(range, values[line])] as Attribute] : [];
  });
}
