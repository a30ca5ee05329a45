/** The item cells in which the card screen names prices. */
import { Picture, type Sprite, set } from '../../../engine';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';

/** Fills a list's cell, with a dark strip on which red and green amounts can be read. */
export function addPriceItem(cell: Sprite, name: string): CommonItem {
  const item = set(new CommonItem(false, cell.width / CommonItem.width), { name });
  const strip = set(new Picture('Card/amount.png'), { x: 8, y: 90 });
  item.addChildAt(strip, item.getChildIndex(item.num_left));
  return cell.addChildAt(item, 0);
}

/** The material of a list's cell; a tap on it tells where to get more. */
export function materialIn(cell: Sprite): CommonItem {
  const known = cell.childIfAny<CommonItem>('CommonItem');
  if (known) return known;
  const item = addPriceItem(cell, 'CommonItem');
  item.AddFromTip();
  return item;
}

/** "held/needed" in place of its amount. */
export function showHolding(item: CommonItem, needed: number, enoughColor: string) {
  const held = heldOf(item.typeId);
  item.SetNumTxt('');
  item.SetLeftTxt(held, held < needed ? '#ff0000' : enoughColor);
  item.SetRightTxt(`/${needed}`);
}
