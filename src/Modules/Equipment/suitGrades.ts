/** What pieces bring together, by the rows of `equip_suit`. The server uses it too. */
import { GoodsColor } from '../Common/enums';
import type { Attribute, equip, equip_suit } from '../Config/Tables';
import { hardwareParts, suitParts } from './enums';

export type SuitGrade = equip_suit & { attribute: Attribute[] };

/** A type of piece that is worn, and the highest suit for which its part is forged; 0 for none. */
interface Worn {
  kind: equip;
  forged: number;
}

/** The other rows count what is worn, and list numbers of pieces in place of attributes. */
export const isGrade = (row: equip_suit): row is SuitGrade => row.suit_id > 0;

/** The effect that raises the base attributes of a suit's own pieces. */
export const basicBonus = 10000;

/** Hardware and software make suits of their own. */
export const suitTypeOf = (part: number) => (hardwareParts.includes(part) ? 1 : 2);

/** Whether a part counts: one that wears a better piece or is forged for a higher suit does so for the lower ones too. */
export const countsFor = (
  { step, type, suit_id }: equip_suit,
  part: number,
  worn: { step: number; color: number },
  forged: number,
) => forged >= suit_id && worn.step >= step && worn.color >= GoodsColor.Orange && suitTypeOf(part) === type;

/** What pieces of one stage bring when they are worn together. */
function broughtBySuit(suit: equip_suit, worn: readonly Worn[]): Attribute[] {
  const pieces = worn
    .map(({ kind }) => kind)
    .filter(
      ({ pos, step, star, color }) =>
        suitParts.includes(pos) && step === suit.step && star >= suit.star && color >= suit.color,
    );
  const base = pieces.flatMap(piece => piece.base_attrs);
  const attributes = pieces.flatMap((_, i) => suit[`p${i + 1}_attrs`] ?? []);
  return attributes.flatMap(([effect, value]): Attribute[] =>
    effect === basicBonus ? base.map(([own, amount]) => [own, Math.floor(amount * value)]) : [[effect, value]],
  );
}

/** Of each grade, the one of the highest stage that enough parts have reached. */
function broughtByForging(grades: SuitGrade[], worn: readonly Worn[]): Attribute[] {
  const parts = worn.filter(({ forged }) => forged > 0);
  const reached = new Map<string, SuitGrade>();
  for (const grade of parts.length ? grades : []) {
    const { type, suit_id, number } = grade;
    const members = parts.filter(({ kind, forged }) => countsFor(grade, kind.pos, kind, forged));
    if (members.length >= number) reached.set(`${type} ${suit_id} ${number}`, grade);
  }
  return [...reached.values()].flatMap(({ attribute }) => attribute);
}

/** All that worn pieces bring beyond what each has by itself. */
export const attributesOfSuits = (rows: readonly equip_suit[], worn: readonly Worn[]): Attribute[] => [
  ...rows.filter(row => !isGrade(row)).flatMap(suit => broughtBySuit(suit, worn)),
  ...broughtByForging(rows.filter(isGrade), worn),
];
