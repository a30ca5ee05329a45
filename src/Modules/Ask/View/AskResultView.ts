/*
 * Shows the awards, count and score held in `asks().info`, with a looping animation and a sound. A
 * tap on the background closes this page and then the quiz's own, if it is there.
 */
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { asks } from '../AskManager';

/** How the run went, and what it has brought. */
export class AskResultView extends ui.Activity.Panel_AskResultUI {
  override onInit() {
    this.Bg.on('click', this, this.leave);
  }

  override onShow() {
    // Without a run the page shows zeros and an empty list.
    const { awards = [], count = 0, score = 0 } = asks().info ?? {};
    this.list.show(awards);
    this.t1.text = count;
    this.t2.text = score;
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  private leave() {
    this.close();
    asks().view?.close();
  }
}
