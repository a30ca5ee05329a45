import { views } from '../../../Core/View/UIManager';
import { clock, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { live_type } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { PanelwebCastMain } from '../../WebCast/View/PanelwebCastMain';
import type { ShowType } from '../enums';
import { openShowScreen } from '../showScreens';
import { shows } from '../WebCastActivityManager';

/** The room stays for so long beneath the show that comes, and as long as that takes to load. */
const roomLingers = 300;

/** Announces a show, and opens its screen in place of the room's. */
export class PanelWebCastActivityStart extends ui.WebCastActivity.Panel_WebCastActivityStartUI {
  override onShow({ id, name, desc }: live_type) {
    this.liveName.text = name;
    this.liveContent.text = desc;
    this.liveInfo.x = 720;
    Tween.to(this.liveInfo, { x: 0 }, 300);
    Tween.to(this.liveInfo, { alpha: 0 }, 500, { delay: 800, done: () => this.openView(id) });
    sounds().PlaySound(EnumSoundType.OrderCome);
  }

  private openView(show: ShowType) {
    const isStillOn = shows().liveType === show;
    if (isStillOn && openShowScreen(show)) clock.after(roomLingers, null, closeRoom);
    this.close();
  }
}

function closeRoom() {
  if (views().loadingView) clock.after(roomLingers, null, closeRoom);
  else views().closeView2(PanelwebCastMain);
}
