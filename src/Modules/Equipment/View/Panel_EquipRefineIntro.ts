import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { ConfigManager } from '../../Config/ConfigManager';

const rulesRow = 157;

/** The rules of refining. */
export class Panel_EquipRefineIntro extends ui.Equipment.Panel_EquipRefineIntroUI {
  override onInit() {
    this.textInfo.text = getInstance(ConfigManager).GetConfigByIdAync('Common', rulesRow)?.Value ?? '';
    this.btnClose.on('click', this, this.close, [true]);
  }
}
