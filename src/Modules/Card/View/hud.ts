/** The card screen sets the HUD itself, by what of it lies on top. */
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';

const huds = {
  wall: { bottom: true, money: true, top: TopBarType.showRole },
  detail: { bottom: false, money: true, top: TopBarType.showBack },
  result: { bottom: false, money: false, top: TopBarType.noChange },
};

export function showHudOf(top: keyof typeof huds) {
  const hud = huds[top];
  upperPanel().ShowBottomSystemBtnUI(hud.bottom);
  upperPanel().ShowUpMonneyUI(hud.money, hud.top);
}
