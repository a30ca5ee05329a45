import { getInstance } from '../../../Common';
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { WinEffects } from '../../Animation/WinEffects';
import { EnumSoundType } from '../../Common/enums';
import { fitList } from '../../Common/lists/fitList';
import { itemIn } from '../../Package/View/itemIn';
import { SoundManager } from '../../Sound/SoundManager';
import { BossManager } from '../BossManager';
import type { BossAward } from '../records';

const inRow = 4;

/** What a fallen boss has left to the player. */
export class PanelBossAwardsView extends ui.Boss.Panel_BossAwardsUI {
  declare awardList: List<BossAward, Box>;

  override onInit(awards: BossAward[]) {
    const { awardList: list } = this;
    BaseItemRender.setListHandler(list, (cell, { id, count }) => {
      const item = itemIn(cell, 0.8);
      item.hideEquip();
      item.setDataByTypeId(id, count);
      item.showEquip();
    });
    // A single row stands in the middle of the room for two.
    const room = list.height;
    list.array = awards;
    fitList(list, inRow);
    list.height = Math.min(room, list.height);
    list.y += (room - list.height) / 2;
    new WinEffects(this.winAniNode1, this.winAniNode2).play();
    getInstance(SoundManager).PlaySound(EnumSoundType.StageWin);
    this.btn_ok.on('click', this, this.onClose);
  }

  private onClose() {
    this.close();
    getInstance(BossManager).offerWaitingEquipment();
  }
}
