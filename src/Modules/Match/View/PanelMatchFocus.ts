import * as ui from '../../../ui';
import { matches } from '../MatchManager';

/** Tells what following a contest does, until the player has heard enough of it. */
export class PanelMatchFocus extends ui.Match.Panel_MatchFocusUI {
  override onInit() {
    for (const button of [this.btn_ok, this.btn_close]) button.on('click', this, this.close, [true]);
    this.noSelectImage.on('click', this, this.setSilent, [true]);
    this.selectImage.on('click', this, this.setSilent, [false]);
  }

  private setSilent(isSilent: boolean) {
    this.selectImage.visible = isSilent;
    this.noSelectImage.visible = !isSilent;
    matches().hasFocusTip = !isSilent;
  }
}
