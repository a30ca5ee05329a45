import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { SoundManager } from '../../Sound/SoundManager';

/** The test wasn't passed. */
export class PanelTitleBattleLose extends ui.Title.Panel_TitleBattleLoseUI {
  override onInit() {
    for (const area of [this.clickArea, this.clickArea1]) area.on('click', this, this.onClose);
    getInstance(SoundManager).PlaySound(EnumSoundType.StageFail);
  }

  private onClose() {
    this.close();
    getInstance(UIManager).closeView2(PanelBattle);
  }
}
