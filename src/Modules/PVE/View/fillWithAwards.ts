import type { Box, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import type { Award } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';

/** Gives each cell of a list an item cell with one of a table's awards. */
export function fillWithAwards(list: List<Award, Box>, awards: Award[], scale = 1) {
  BaseItemRender.setListHandler(list, (cell, award) => {
    scriptOf(cell, () => cell.addChild(new CommonItem(true, scale))).setDataByArray(award);
  });
  list.array = awards;
}
