import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { SoundManager } from '../../Sound/SoundManager';

/** The contest for a slot is lost. */
export class BillboardFightFail extends ui.TalentFight.Panel_TalentBattleLoseUI {
  override onInit() {
    this.clickArea.on('click', this, this.leave);
    this.clickArea1.on('click', this, this.leave);
  }

  override onShow() {
    getInstance(SoundManager).PlaySound(EnumSoundType.StageFail);
  }

  private leave() {
    this.close();
    getInstance(UIManager).closeView2(PanelBattle);
  }
}
