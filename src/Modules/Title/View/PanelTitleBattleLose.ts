import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';

/** The test wasn't passed. */
export class PanelTitleBattleLose extends ui.Title.Panel_TitleBattleLoseUI {
  override concludes = () => [PanelBattle];

  override onInit() {
    for (const area of [this.clickArea, this.clickArea1]) area.on('click', this, this.close, [true]);
    sounds().PlaySound(EnumSoundType.StageFail);
  }
}
