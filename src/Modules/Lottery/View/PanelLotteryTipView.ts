/*
 * Shows the rules text from the common values table, turning colour codes and line breaks into
 * HTML; a missing text shows empty.
 */
import { StringUtil } from '../../../Common';
import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';

const rulesRow = 147;

export class PanelLotteryTipView extends ui.Lottery.Panel_LotteryTipUI {
  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.txt_desc.innerHTML = StringUtil.Str2ColorCode(commonValue(rulesRow) ?? '').replaceAll('\n', '<br/>');
  }
}
