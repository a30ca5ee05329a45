import { clamp } from '../../../Common';
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { itemIn } from '../../Package/View/itemIn';

/** What a boss may drop. */
export class PopBossAwardScan extends ui.Boss.Pop_BossAwardScanUI {
  declare awardList: List<number[], Box>;

  override onInit(...awards: number[][]) {
    const { awardList: list } = this;
    BaseItemRender.setListHandler(list, (cell, award) => {
      const item = itemIn(cell, 0.6);
      item.hideEquip();
      item.setDataByArray(award);
      item.showEquip();
    });
    list.array = awards;
    const needed = awards.length * ((list.cells.at(0)?.width ?? 0) + list.spaceX) - list.spaceX;
    list.width = clamp(list.width, 0, needed);
    this.img_mask.on('click', this, () => this.close());
  }
}
