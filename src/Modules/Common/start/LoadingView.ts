/*
 * Shows a turning picture and a percentage that follows the progress event on the bus. The view
 * listens to the bus between `onShow` and `onHide`, while the turning is driven by a timer from
 * construction on and pauses as long as the view is invisible.
 */
import { bus } from '../../../Common';
import { fadeIn } from '../../../Core/View/motion';
import type { TapEvent } from '../../../engine';
import * as ui from '../../../ui';
import { LoadingTip } from '../../TipAlert/LoadingTip';
import { Tips } from '../../TipAlert/Tips';
import { CommonEnum } from '../CommonEnum';

/** The corner of the screen that tells which file has failed. */
const corner = 50;

/** Turns over the screen while the next one loads. */
export class LoadingView extends ui.Common.LoadingViewUI {
  constructor() {
    super();
    this.timer.everyFrames(1, this, this.turn);
  }

  override onInit() {
    // Without the tip the view is hidden again through the timer, and taps are not listened for.
    if (LoadingTip.isNeeded) this.on('click', this, this.onTap);
    else this.timer.later(this, this.hide);
  }

  override onShow() {
    fadeIn(this, 150);
    bus().on(CommonEnum.loadingProgress, this, this.onProgress);
  }

  override onHide() {
    bus().off(CommonEnum.loadingProgress, this, this.onProgress);
  }

  hide() {
    this.visible = false;
    // Called by hand so that hiding this way also ends the subscription; otherwise the unseen
    // label would go on being written.
    this.onHide();
  }

  onProgress(progress: number) {
    this.lb.text = `${Math.floor(progress * 100)}%`;
  }

  private turn() {
    if (this.visible) this.boxLoading.rotation += 2;
  }

  private onTap({ stageX, stageY }: TapEvent) {
    // Both coordinates have to be below 50: a tap at 49, 49 counts, one at 49, 50 doesn't.
    if (stageX >= corner || stageY >= corner) return;
    const { loadFailUrl } = LoadingTip;
    if (loadFailUrl.length > 1) Tips.ShowTip(loadFailUrl);
    console.log(`LoadingTip.loadFailUrl=${loadFailUrl}`);
  }
}
