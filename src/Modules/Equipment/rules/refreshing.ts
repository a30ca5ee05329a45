/** What refreshing has drawn for the extra attributes of a part, and which piece turns it into what. */
import { sum } from '../../../Common';
import { globalRow } from '../../Config/globalRow';
import type { Attribute } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { extraEffects, freshRows, linesOf, rangeOf, refreshedAttributes } from '../freshValues';

/** By part. */
export const valuesOn = (part: number) => equipment().GetFreshInfo(part)?.vals ?? [];

export const topScore = () => globalRow(freshRows.topScore)?.global_number ?? 0;
export const topAttribute = (part: number): Attribute | undefined =>
  globalRow(freshRows.topAttributes)?.global_any[part - 1];
export const hasTopAttribute = (values: number[]) => topScore() > 0 && sum(values) >= topScore();

/** [effect, low, high] of an extra attribute, from line 1; undefined when it has none. */
export const rangeOfLine = (piece: EquipItemVo, line: number) =>
  rangeOf(equipment().refreshRangesOf(piece), piece.ext_attrs[line - 1]?.value);

/** The effects of a piece's lines. A mere type has those that it will come with. */
function effectsOf({ equipId, ext_attrs, pos, star }: EquipItemVo): number[] {
  if (equipId > 0 || ext_attrs.length) return ext_attrs.map(({ value }) => value);
  return extraEffects.slice(0, linesOf(pos, star, globalRow(freshRows.linesByStar)?.global_any[0]));
}

/** What refreshing brings as long as a piece is worn on its part. */
export function refreshedBy(piece: EquipItemVo): Attribute[] {
  const values = valuesOn(piece.pos);
  return values.length ? refreshedAttributes(effectsOf(piece), values, equipment().refreshRangesOf(piece)) : [];
}
