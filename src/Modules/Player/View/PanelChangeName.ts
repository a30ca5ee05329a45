import { callFeature, getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { Tips } from '../../TipAlert/Tips';
import { PlayerModel } from '../PlayerModel';

const maxLength = 6;

/** Asks for the name that a rename card gives. */
export class PanelChangeName extends ui.Player.Panel_ChangeNameUI {
  /** The card, as the bag numbers it. */
  packageId: number;

  override onInit(packageId?: unknown) {
    if (typeof packageId !== 'number') return this.close();
    this.packageId = packageId;
    this.closeButton.on('click', this, this.close, [true]);
    this.OKButton.on('click', this, this.OnOKBtnClick, []);
  }

  OnOKBtnClick() {
    const { text } = this.nameTextInput;
    const fault = faultOf(text);
    if (fault) {
      Tips.ShowTip(fault);
      this.nameTextInput.focus = true;
      return;
    }
    getInstance(PlayerModel).ChangeRoleNameTos(text, this.packageId);
    this.close();
  }
}

function faultOf(name: string): string | null {
  if (name.length > maxLength) return '角色名过长，请重新输入';
  if (!name) return '请输入角色名字';
  const allowed = callFeature('Chat.ChatManager', 'ReplaceShieldWord', name) ?? name;
  return allowed === name ? null : '名字不可用：包含非法字符';
}
