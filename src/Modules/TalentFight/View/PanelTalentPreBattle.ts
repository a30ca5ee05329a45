import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { faceOffTime } from '../../Battle/enums';
import { showFaceOff } from '../../Battle/View/faceOff';
import { clubs } from '../TalentFightManager';
import { TalentFightModel } from '../TalentFightModel';

/** The contest's own face-off, which asks for the fight. Nothing opens it yet. */
export class PanelTalentPreBattle extends ui.TalentFight.Panel_TalentPreBattleUI {
  override onShow() {
    showFaceOff(this, clubs().sides());
    this.timer.after(faceOffTime, this, this.askForFight);
  }

  private askForFight() {
    getInstance(TalentFightModel).m_club_start_tos();
  }
}
