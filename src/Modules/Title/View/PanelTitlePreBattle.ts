import * as ui from '../../../ui';
import { sidesAgainst } from '../../Battle/sides';
import { showFaceOff } from '../../Battle/View/faceOff';
import { growth } from '../../GrowSys/GrowSysManager';

/** The promotion's own face-off. Nothing opens it yet. */
export class PanelTitlePreBattle extends ui.Title.Panel_TitlePreBattleUI {
  override onShow(level: number) {
    const title = growth().getRenownCfg(level);
    showFaceOff(this, sidesAgainst(title?.npc_id), title);
  }
}
