/*
 * Shows the awards as a centred list, with the player's figure and the guest's, and celebrates
 * with effects and a sound. onInit builds the content, onShow starts the animations. Confirming
 * closes the view first and then lets the manager offer equipment that is waiting.
 */
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { WinEffects } from '../../Animation/WinEffects';
import { EnumSoundType } from '../../Common/enums';
import { fitList } from '../../Common/lists/fitList';
import { itemIn } from '../../Package/View/itemIn';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { banquets } from '../BossManager';
import { talentRow } from '../lookups';
import type { BossAward } from '../records';

const inRow = 4;

/** The player and the guest have come to terms: what that brings. */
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
    // Filled before fitList, which sizes the list; the room had to be read before that.
    list.array = awards;
    fitList(list, inRow);
    // Too many rows keep the original height instead of growing past it.
    list.height = Math.min(room, list.height);
    // With room for 300 and a fitted height of 140, the list moves down by 80.
    list.y += (room - list.height) / 2;
    this.player.addChild(new Figure());
    this.guestFigure.url = talentRow(banquets().bossId)?.skRes ?? '';
    this.btn_ok.on('click', this, this.onClose);
  }

  override onShow() {
    new WinEffects(this.winAniNode1, this.winAniNode2).play();
    this.turning.play(0, true);
    this.arriving.play(0, false);
    this.popping.play(0, false);
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  private onClose() {
    this.close();
    banquets().offerWaitingEquipment();
  }
}
