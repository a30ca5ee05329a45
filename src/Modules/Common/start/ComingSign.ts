import { fadeIn } from '../../../Core/View/motion';
import * as ui from '../../../ui';

/** Turns in the middle of the screen until a pop-up is there. Taps go through it. */
export class ComingSign extends ui.Common.LoadingViewUI {
  override mouseEnabled = false;

  constructor(private isComing: () => boolean) {
    super();
    this.timer.everyFrames(1, this, this.turn);
    fadeIn(this);
  }

  private turn() {
    if (this.isComing()) this.boxLoading.rotation += 2;
    else this.destroy();
  }
}
