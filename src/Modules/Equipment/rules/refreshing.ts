/** What refreshing has drawn for the extra attributes of a part, and which piece turns it into what. */
import { sum } from '../../../Common';
import { globalRow } from '../../Config/globalRow';
import { rowsOf } from '../../Config/rowsOf';
import type { Attribute } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { freshRows, rangeOf } from '../freshValues';

/** By part. */
export const valuesOn = (part: number) => equipment().GetFreshInfo(part)?.vals ?? [];

export const topScore = () => globalRow(freshRows.topScore)?.global_number ?? 0;
export const topAttribute = (part: number): Attribute | undefined =>
  globalRow(freshRows.topAttributes)?.global_any[part - 1];
export const hasTopAttribute = (values: number[]) => topScore() > 0 && sum(values) >= topScore();

/** [effect, low, high] of an extra attribute, from line 1; undefined when it has none. */
export function rangeOfLine({ step, pos, ext_attrs }: EquipItemVo, line: number) {
  const ranges = rowsOf('equip_ext').find(row => row.lev === step && row.pos === pos);
  return rangeOf(ranges, ext_attrs[line - 1]?.value);
}
