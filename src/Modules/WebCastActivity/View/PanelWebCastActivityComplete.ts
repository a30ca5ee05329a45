/*
 * Presents the result of a show and decides where the player goes next. Opening notes the show's
 * type and whether the player was watching their own show, then fills in grade, score and awards.
 * Cancelling leads back to the room just for those on the stage, while continuing tries to enter
 * the same show again.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { m_live_type_result_toc } from '../../Net/Proto';
import { mergedAwards } from '../../Package/mergedAwards';
import { closeIdlePopUps, isBusy, isInBattle, otherBusiness } from '../../Player/otherBusiness';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { PanelEffect } from '../../WebCast/View/PanelEffect';
import { PanelwebCastMain } from '../../WebCast/View/PanelwebCastMain';
import { ShowType } from '../enums';
import { endedShows, isOwnShowWatched } from '../showScreens';
import { shows } from '../WebCastActivityManager';
import { WebCastActivityModel } from '../WebCastActivityModel';

/** The grade and the awards of a show. */
export class PanelWebCastActivityComplete extends ui.WebCastActivity.Panel_WebCastActivityCompleteUI {
  override concludes = endedShows;
  private type: ShowType;
  /** Whoever has left the show stays where they are. */
  private isOnStage = false;

  override onInit({ type_id }: m_live_type_result_toc) {
    this.type = type_id;
    // Noted on opening, since the answer may have changed by the time a button is pressed.
    this.isOnStage = isOwnShowWatched();
    if (!this.isOnStage) this.btnCancel.label = '知道了';
    this.btnContinue.on('click', this, this.continueActivity);
    this.btnCancel.on('click', this, this.cancelActivity);
  }

  override onShow({ type_id, grade, score, awards }: m_live_type_result_toc) {
    const isTeam = type_id >= ShowType.hotMoment;
    PanelEffect.instance?.endRoomGifts();
    this.typeLayer1.visible = !isTeam;
    this.typeLayer2.visible = isTeam;
    (isTeam ? this.awardList1 : this.awardList).show(mergedAwards(awards));
    // The picture number is 22 + grade, so grade 1 shows picture 23.
    this.liveLevel.skin = `WebCastActivity/Live_hd_${22 + grade}.png`;
    this.liveType.skin = `WebCastActivity/Live_hd_image${type_id}.png`;
    this.arrive.play();
    this.living.play(0, true);
    this.confetti.visible = score > 0;
    if (score > 0) sounds().PlaySound(EnumSoundType.StageWin);

    // continueActivity depends on hasRun, so the counts are asked for again now that a show has
    // ended.
    getInstance(WebCastActivityModel).m_live_type_sync_times_tos();
  }

  private cancelActivity() {
    this.close();
    if (!this.isOnStage) return;
    if (isInBattle()) return Tips.ShowTip('正在其他活动中');
    // The panel is closed already, so a busy player just stays where they are.
    if (!isBusy()) goToRoom();
  }

  private continueActivity() {
    const refusal = otherBusiness() ?? (shows().isRunning ? '正在活动中！' : null);
    // A refusal skips both attempts, closes the panel and is then told as a tip. A lack of runs or
    // a failed enterLive returns early and leaves the panel open.
    if (!refusal && !shows().hasRun(this.type)) return Tips.ShowTip('活动次数不足！');
    if (!refusal && !shows().enterLive(this.type)) return;
    this.close();
    if (refusal) Tips.ShowTip(refusal);
    else goToRoom();
  }
}

/** A show may end over a dialog, which would cover the room and the next show. */
function goToRoom() {
  closeIdlePopUps();
  views().openView(PanelwebCastMain);
}
