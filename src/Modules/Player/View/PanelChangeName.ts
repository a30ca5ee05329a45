/*
 * Takes a new name, checks it with `faultInName` and passes it with the card to `PlayerModel`.
 */
import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { faultInName } from '../../Common/texts/roleNames';
import { Tips } from '../../TipAlert/Tips';
import { PlayerModel } from '../PlayerModel';

/** Asks for the name that a rename card gives. */
export class PanelChangeName extends ui.Player.Panel_ChangeNameUI {
  /** The card, as the bag numbers it. */
  packageId: number;

  override onInit(packageId?: unknown) {
    // Without a numeric card id there is nothing to use up, so the panel closes before its buttons
    // are wired.
    if (typeof packageId !== 'number') return this.close();
    this.packageId = packageId;
    this.closeButton.on('click', this, this.close, [true]);
    this.OKButton.on('click', this, this.OnOKBtnClick);
  }

  OnOKBtnClick() {
    const { text } = this.nameTextInput;
    const fault = faultInName(text);
    if (fault) {
      Tips.ShowTip(fault);
      this.nameTextInput.focus = true;
      return;
    }
    // A falsy result leaves the panel open with the typed text, so the player can try again.
    if (getInstance(PlayerModel).ChangeRoleNameTos(text, this.packageId)) this.close();
  }
}
