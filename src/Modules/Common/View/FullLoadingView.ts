import { EventDispatcher, getInstance } from '../../../Common';
import { LoadingTip } from '../../TipAlert/LoadingTip';
import { fadeIn } from '../motion';
import { LoadingScreen } from './LoadingScreen';

/** Lies over everything while a scene loads. */
export class FullLoadingView extends LoadingScreen {
  override onInit() {
    if (!LoadingTip.isNeeded) this.timer.later(this, this.hide);
  }

  override onShow() {
    fadeIn(this);
    getInstance(EventDispatcher).on('loadingProgress', this, this.onProgress);
  }

  override onHide() {
    getInstance(EventDispatcher).off('loadingProgress', this, this.onProgress);
  }

  hide() {
    this.visible = false;
    this.onHide();
  }
}
