import type { Label } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { goodsRows } from '../goodsRows';

/** Writes the name of goods in the colour of their quality, for a dark ground. */
export function showGoodsName(label: Label, typeId: number) {
  const row = goodsRows().get(typeId);
  label.text = row?.name ?? '';
  label.color = CommonEnum.getColorStr(row?.color ?? 0);
}
