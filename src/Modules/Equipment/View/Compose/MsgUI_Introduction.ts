import * as ui from '../../../../ui';
import { commonValue } from '../../../Config/commonValue';

/** The row of `Common`. */
const rulesRow = 135;

/** The rules of composing. */
export class MsgUI_Introduction extends ui.Equipment.MsgUI_TipUI {
  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.TxtMsg.text = commonValue(rulesRow) ?? '';
  }
}
