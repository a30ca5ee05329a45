import { fadeIn } from '../../../Core/View/motion';
import * as ui from '../../../ui';

/** Turns in the middle of the screen until all slow pop-ups are there. Taps go through it. */
export class ComingSign extends ui.Common.LoadingViewUI {
  override mouseEnabled = false;

  /** For each pop-up, whether it is still on its way. */
  private readonly awaited: (() => boolean)[] = [];

  constructor() {
    super();
    this.timer.everyFrames(1, this, this.turn);
    fadeIn(this);
  }

  waitFor(isComing: () => boolean) {
    this.awaited.push(isComing);
  }

  private turn() {
    if (this.awaited.some(isComing => isComing())) this.boxLoading.rotation += 2;
    else this.destroy();
  }
}
