import { getInstance } from '../../../Common';
import type { Box, List, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { fitList } from '../../Common/lists/fitList';
import { itemIn } from '../../Package/View/itemIn';
import { SoundManager } from '../../Sound/SoundManager';
import { BossManager } from '../BossManager';
import { shape } from '../pool/shape';
import type { BossAward } from '../records';

const inRow = 4;
/** Rows of `Animation`. */
const [burst, glow] = [191, 190];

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
    this.playWinAni();
    this.btn_ok.on('click', this, this.onClose);
  }

  private playWinAni() {
    const flash = play(burst, false, this.winAniNode1);
    play(glow, true, this.winAniNode2);
    this.timer.after(500, flash, flash.destroy);
    getInstance(SoundManager).PlaySound(EnumSoundType.StageWin);
  }

  private onClose() {
    this.close();
    getInstance(BossManager).offerWaitingEquipment();
  }
}

function play(id: number, loop: boolean, holder: Sprite) {
  const animator = holder.addChild(Animator.showEffectById(id, loop, null, false));
  shape(animator, null, null, [2, 2]);
  return animator;
}
