import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';

/** The contest for a slot is lost. */
export class BillboardFightFail extends ui.TalentFight.Panel_TalentBattleLoseUI {
  override concludes = () => [PanelBattle];

  override onInit() {
    this.clickArea.on('click', this, this.close, [true]);
    this.clickArea1.on('click', this, this.close, [true]);
  }

  override onShow() {
    sounds().PlaySound(EnumSoundType.StageFail);
  }
}
