import type { Sprite } from '../../../../engine';
import { CommonItem } from '../../../Package/View/CommonItem';

/** Shows one cell for each award in a node that holds nothing else. Cells are made when needed, and hidden when not. */
export function fillCells<Award>(
  node: Sprite,
  awards: Award[],
  fill: (cell: CommonItem, award: Award, i: number) => void,
) {
  while (node.children.length < awards.length) node.addChild(new CommonItem());
  (node.children as CommonItem[]).forEach((cell, i) => {
    cell.visible = i < awards.length;
    if (cell.visible) fill(cell, awards[i], i);
  });
}
