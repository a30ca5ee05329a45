/*
 * Shows a list of awards, each an array of numbers passed as an argument of its own, and closes on
 * a click on the mask.
 */
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { fitList } from '../../Common/lists/fitList';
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
    // Read before fitList, which may change the width, to serve as the upper bound: with a room of
    // 600, a fitted 840 becomes 600 and 240 stays.
    const room = list.width;
    list.array = awards;
    fitList(list);
    list.width = Math.min(room, list.width);
    this.img_mask.on('click', this, () => this.close());
  }
}
