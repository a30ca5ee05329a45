import type { Box, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonItem } from '../../Package/View/CommonItem';

/** What a boss may drop. */
export class PopBossAwardScan extends ui.Boss.Pop_BossAwardScanUI {
  declare awardList: List<number[], Box>;

  override onInit(...awards: number[][]) {
    const { awardList: list } = this;
    BaseItemRender.setListHandler(list, (cell, award) => {
      const item = scriptOf(cell, () => cell.addChild(new CommonItem(true, 0.6)));
      item.hideEquip();
      item.setDataByArray(award);
      item.showEquip();
    });
    list.array = awards;
    const needed = awards.length * ((list.cells.at(0)?.width ?? 0) + list.spaceX) - list.spaceX;
    list.width = Math.max(0, Math.min(list.width, needed));
    this.img_mask.on('click', this, () => this.close());
  }
}
