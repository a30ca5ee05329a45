import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';

const rulesRow = 157;

/** The rules of refining. */
export class Panel_EquipRefineIntro extends ui.Equipment.Panel_EquipRefineIntroUI {
  override onInit() {
    this.textInfo.text = commonValue(rulesRow) ?? '';
    this.btnClose.on('click', this, this.close, [true]);
  }
}
