import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { Award } from '../../Config/Tables';
import { itemIn } from '../../Package/View/itemIn';

/** Gives each cell of a list an item cell with one of a table's awards. */
export function fillWithAwards(list: List<Award, Box>, awards: Award[], scale = 1) {
  BaseItemRender.setListHandler(list, (cell, award) => {
    itemIn(cell, scale).setDataByArray(award);
  });
  list.array = awards;
}
