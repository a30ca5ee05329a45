/** The card screen sets the HUD itself, by what of it lies on top. */
import { getInstance } from '../../../Common';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { UIUpperPanelManager } from '../../UIUpPanel/UIUpperPanelManager';

const huds = {
  wall: { bottom: true, money: true, top: TopBarType.showRole },
  detail: { bottom: false, money: true, top: TopBarType.showBack },
  result: { bottom: false, money: false, top: TopBarType.noChange },
};

export function showHudOf(top: keyof typeof huds) {
  const hud = huds[top];
  getInstance(UIUpperPanelManager).ShowBottomSystemBtnUI(hud.bottom);
  getInstance(UIUpperPanelManager).ShowUpMonneyUI(hud.money, hud.top);
}
