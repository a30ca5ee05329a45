/*
 * Slides the announcement in, fades it out and then opens the show's screen, carrying the row's id
 * through the last tween to openView.
 */
import { Tween } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { live_type } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import type { ShowType } from '../enums';
import { openShowScreen } from '../showScreens';
import { shows } from '../WebCastActivityManager';

/** Announces a show, and opens its screen in place of the room's. */
export class PanelWebCastActivityStart extends ui.WebCastActivity.Panel_WebCastActivityStartUI {
  override onShow({ id, name, desc }: live_type) {
    this.liveName.text = name;
    this.liveContent.text = desc;
    this.liveInfo.x = 720;
    Tween.to(this.liveInfo, { x: 0 }, 300);
    // The text is in place at 300 ms, starts to fade at 800 and is gone at 1300.
    Tween.to(this.liveInfo, { alpha: 0 }, 500, { delay: 800, done: () => this.openView(id) });
    sounds().PlaySound(EnumSoundType.OrderCome);
  }

  private openView(show: ShowType) {
    // The show may have ended or changed during the animation; then the panel just closes.
    if (shows().liveType === show) openShowScreen(show);
    this.close();
  }
}
