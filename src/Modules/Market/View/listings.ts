/** How a listing shows, in rows, on shelves and in dialogs. */
import { Debug } from '../../../Common';
import type { Label, Picture, Sprite } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { countDown, stopCountDown } from '../../Common/time/countDown';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { showPowerArrow } from '../../Equipment/View/comparing';
import type { p_ex } from '../../Net/Proto';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { EquipItemVo } from '../../Package/EquipItemVo';
import { bag } from '../../Package/PackageManager';
import type { CommonItem } from '../../Package/View/CommonItem';
import { endOf } from '../terms';

export type ListedItem = BaseItemVo & { p_ex: p_ex };

const afterText = 20;

/** Null for goods that the tables lack. */
export function itemOf(listing: p_ex): ListedItem | null {
  const item = bag().GetItemVo(listing.base_id);
  if (!item) Debug.logWarn(`交易所物品未配置 typeID=${listing.base_id}`);
  return item && Object.assign(item, { p_ex: listing });
}

export function showItem(cell: CommonItem, item: BaseItemVo | null, count = 1) {
  cell.setDataByVo(item, count);
  cell.ShowStage(item instanceof EquipItemVo ? item.step : null);
}

export function showGoodsName(label: Label, item: BaseItemVo | null) {
  label.text = item?.name ?? '';
  label.color = CommonEnum.getColorStr(item?.color ?? 0);
}

export function placeBehind(label: Label, mark: Sprite) {
  mark.x = label.x + label.textWidth + afterText;
}

/** Only equipment has a score, and an arrow that compares it with what is worn. */
export function showScore(label: Label, arrow: Picture, item: BaseItemVo | null) {
  const piece = item instanceof EquipItemVo ? item : null;
  label.visible = !!piece;
  if (piece) label.text = `评分：${piece.power}`;
  showPowerArrow(arrow, piece);
  placeBehind(label, arrow);
}

export function showTimeLeft(label: Label, listing: p_ex, colorOf?: (secondsLeft: number) => string) {
  countDown(label, endOf(listing), left => {
    if (colorOf) label.color = colorOf(left);
    return TimeUtil.toTime(left, 2);
  });
}

/** For rows and dialogs that go out of sight. */
export function stopClocks(holders: Sprite[]) {
  for (const holder of holders) stopCountDown(holder.findChild('labTime'));
}

export function unitPriceText(price: number, count: number): string {
  return price / count < 0.01 ? '< 0.01' : (price / count).toFixed(2);
}
