/*
 * Shows the player's server, name, id and portrait, and wires the switches for music and sound and
 * the buttons that leave the account or the server. `addSwitch` reads a switch from `settings()`
 * when the panel opens and writes a change straight back, so nothing waits for the panel to close.
 */
import { popIn } from '../../../Core/View/motion';
import { views } from '../../../Core/View/UIManager';
import type { CheckBox, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { sdk } from '../../GameSDK/SDKManager';
import { GMView } from '../../GM/View/GMView';
import { login } from '../../Login/LoginManager';
import { reconnection } from '../../Net/NetReconnectManager';
import { player } from '../../Player/PlayerManager';
import { SettingKey } from '../SettingKey';
import { settings } from '../SettingManager';

/** Where the button for another server stands, beside the one for another account and alone. */
const besideAccount = 399;
const alone = 264;

/** Who plays on which server, and the switches of the game. */
export class PanelSettingView extends ui.Setting.Panel_SettingUI {
  override onInit() {
    const server = login().curServerInfo;
    this.txt_server.text = server ? `${server.server_ID}服-${server.server_name}` : '';
    this.txt_name.text = Global.role_name;
    this.txt_id.text = String(Global.role_id);
    this.head.skin = player().GetRoleHeadByHeroId(Global.role_base.hero_id);
    this.addSwitch(this.cb_music, this.musicLevel, SettingKey.Music);
    this.addSwitch(this.cb_sound, this.soundLevel, SettingKey.Sound);

    const canSwitch = sdk().IsSuportSwitchAcc;
    this.btn_exit.visible = canSwitch;
    this.btn_switchSetver.x = canSwitch ? besideAccount : alone;
    this.btn_exit.on('click', this, () => sdk().SwitchUser());
    this.btn_switchSetver.on('click', this, () => reconnection().ReturnToLogin());
    this.gmBtn.on('click', this, () => views().popView(GMView));
    this.btn_close.on('click', this, this.close, [true]);
  }

  private addSwitch(box: CheckBox, level: Sprite, key: SettingKey) {
    // One assignment sets the tick and the level picture, so the two can't disagree.
    const show = (isOn: boolean) => (box.selected = level.visible = isOn);
    show(!!settings().getSetting(key));
    box.clickHandler = () => {
      // This flips the box itself; from here on `selected` is the new state, which the animation
      // and the stored value follow.
      show(!box.selected);
      if (box.selected) popIn(level, 0);
      // A ticked box is stored as 1, an empty one as 0. The manager mutes or unmutes with the same
      // call.
      settings().setSetting(key, Number(box.selected));
    };
  }
}
