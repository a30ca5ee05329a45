/*
 * Shows a lost fight: setting the panel up plays the fail sound, and a tap on either of two areas
 * closes it and opens the ladder of clubs again.
 */
import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { backToClubs } from './backToClubs';

/** The host of the club wasn't won over. */
export class PanelTalentLose extends ui.TalentFight.Panel_TalentBattleLoseUI {
  override concludes = () => [PanelBattle];

  override onInit() {
    for (const area of [this.clickArea, this.clickArea1]) area.on('click', this, () => backToClubs(this));
    sounds().PlaySound(EnumSoundType.StageFail);
  }
}
