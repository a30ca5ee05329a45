import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';

/** The rules of a hunt. */
export class MsgUI_Introduction extends ui.HuntTreasur.MsgUI_HuntTipUI {
  /** Their row of `Common`; set before it opens. */
  static WordInCommonID: number;

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.TxtMsg.text = commonValue(MsgUI_Introduction.WordInCommonID) ?? '';
  }
}
