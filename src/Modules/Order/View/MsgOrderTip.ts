/*
 * Shows a configured text at a fixed place, and on the button's click tells EventMsgTipClose
 * before it closes.
 */
import { eventKey, tell } from '../../../Common';
import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';

const wording = 91;

/** A word from the production screen, with one button. */
export class MsgOrderTip extends ui.Order.MsgOrderTipUI {
  static readonly EventMsgTipClose = eventKey('Order.MsgOrderTip.EventMsgTipClose');

  override onInit() {
    this.btnOk.on('click', this, this.confirm);
  }

  override onShow() {
    // A row without a value leaves the text empty.
    this.TxtInfo.text = commonValue(wording) ?? '';
    this.x = 242;
    this.y = 746;
  }

  private confirm() {
    tell(MsgOrderTip.EventMsgTipClose);
    this.close();
  }
}
