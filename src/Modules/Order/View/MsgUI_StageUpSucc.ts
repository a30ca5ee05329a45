/*
 * Shows the beaten stage next to the one that follows, both worked out from the boss id, and plays
 * the sound of a won stage.
 */
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { bossIdBase } from '../enums';
import { allowClosingSoon, compareStages, stageRow } from './stageMessages';

const titleGlow = 190;

/** A boss is beaten: the stage that was, and the one that begins. */
export class MsgUI_StageUpSucc extends ui.Order.MsgUI_OrderStageSuccUI {
  override onInit(_bossId: number) {
    const glow = Animator.showEffectById(titleGlow);
    this.NodeOrderFx.addChild(set(glow, { x: 103, y: -209, scaleX: 2, scaleY: 2 }));
  }

  override onShow(bossId: number) {
    this.ChangeShowOrderID(bossId);
    this.living.play(0, true);
    allowClosingSoon(this);
  }

  ChangeShowOrderID(bossId: number) {
    // Boss ids run parallel to stage ids, bossIdBase higher: the boss bossIdBase + 7 compares
    // stage 7 with stage 8.
    const stage = bossId - bossIdBase;
    compareStages(this, stageRow(stage), stageRow(stage + 1));
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
