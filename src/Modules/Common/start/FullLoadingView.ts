import { bus } from '../../../Common';
import { fadeIn } from '../../../Core/View/motion';
import { files } from '../../../engine';
import { LoadingTip } from '../../TipAlert/LoadingTip';
import { CommonEnum } from '../CommonEnum';
import { LoadingScreen } from './LoadingScreen';

/** Lies over everything while a scene loads. */
export class FullLoadingView extends LoadingScreen {
  override onInit() {
    if (!LoadingTip.isNeeded) this.timer.later(this, this.hide);
  }

  override onShow() {
    fadeIn(this);
    bus().on(CommonEnum.loadingProgress, this, this.onProgress);
  }

  override onHide() {
    bus().off(CommonEnum.loadingProgress, this, this.onProgress);
  }

  hide() {
    this.visible = false;
    this.onHide();
    // The cover is kept for the next scene; its pixels need not be.
    files.rest(this.backdrop.skin);
  }
}
