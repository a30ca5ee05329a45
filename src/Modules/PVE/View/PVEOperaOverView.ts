import { StringUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { WinEffects } from '../../Animation/WinEffects';
import { PlayerCommonState } from '../../Common/enums';
import { otherBusiness } from '../../Player/otherBusiness';
import { player } from '../../Player/PlayerManager';
import { stages } from '../PVEManager';
import { stageRow } from '../stageRows';
import { PVEStageView } from './PVEStageView';

/** The curtain call after a stage's story or comic. */
export class PVEOperaOverView extends ui.PVE.Panel_PVEOperaOverUI {
  stageId = 0;
  private effects = new WinEffects(this.animatorWin1, this.animatorWin2);

  override onInit() {
    this.img_mask.on('click', this, this.returnToPVE, [true]);
    this.btn_next.on('click', this, this.onNextClick);
  }

  /** Without a stage when it comes back from under another screen. */
  override onShow(stageId = this.stageId) {
    this.stageId = stageId;
    const row = stageRow(stageId);
    if (!row) return;
    this.txt_stageName.text = row.stageName;
    this.txt_stageDesc.innerHTML = StringUtil.Str2ColorCode(row.descript);
    this.effects.play();
    this.arrive.play(0, false);
  }

  override onHide() {
    this.effects.stop();
  }

  returnToPVE(checkPopviewShow = true) {
    this.close();
    const below = views().getCurrentView();
    if (below instanceof PVEStageView) below.SetData();
    else if (!otherBusiness()) views().openView(PVEStageView);
    if (checkPopviewShow) player().enterState(PlayerCommonState.Normal);
  }

  private onNextClick() {
    stages().goToNextStage(() => this.returnToPVE(false));
  }
}
