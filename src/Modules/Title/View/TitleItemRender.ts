import type { Box } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { Award } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';

/** One of the awards of a title. */
export class TitleItemRender extends BaseItemRender {
  private item: CommonItem;

  constructor(cell: Box) {
    super(cell);
    this.item = cell.addChild(new CommonItem(true, 0.8));
  }

  SetData(award: Award) {
    this.item.setDataByArray(award);
  }
}
