/** The rows of `equip_suit` that tell what forging brings. The server reads them the same way. */
import { GoodsColor } from '../Common/enums';
import type { Attribute, equip_suit } from '../Config/Tables';
import { hardwareParts } from './enums';

export type SuitGrade = equip_suit & { attribute: Attribute[] };

/** The other rows count what is worn, and list numbers of pieces in place of attributes. */
export const isGrade = (row: equip_suit): row is SuitGrade => row.suit_id > 0;

/** Hardware and software make suits of their own. */
export const suitTypeOf = (part: number) => (hardwareParts.includes(part) ? 1 : 2);

/** Whether a part counts: one that wears a better piece or is forged for a higher suit does so for the lower ones too. */
export const countsFor = (
  { step, type, suit_id }: equip_suit,
  part: number,
  worn: { step: number; color: number },
  forged: number,
) => suitTypeOf(part) === type && worn.color >= GoodsColor.Orange && worn.step >= step && forged >= suit_id;
