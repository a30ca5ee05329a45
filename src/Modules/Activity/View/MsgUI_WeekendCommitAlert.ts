/*
 * Words a question about a price in diamonds and tells others how it was answered. The right
 * button closes the window and then calls `tellClosed`; the left and close buttons merely close
 * it. The tick box works on a static flag, so the choice outlasts this window.
 */
import { eventKey, tell } from '../../../Common';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { CheckBtn } from '../../Order/View/CheckBtn';
import { bag } from '../../Package/PackageManager';
import { tellClosed } from '../../TipAlert/tellClosed';

const diamond = "<img src='Common/token_diamond.png' width='26' height='26'></img>";
const inked = (text: string) => GameStringUtil.GetColorString(text, '#2a3258', 26);

/** Asks whether diamonds may stand in for the items that a commit to the collection lacks. */
export class MsgUI_WeekendCommitAlert extends ui.Activity.MsgUI_CommitAlertUI {
  static readonly EventChangeCheckBtn = eventKey('MsgUI_WeekendCommitAlert.EventChangeCheckBtn');
  /** Whether it asks at all. */
  static AutoShowCheckBtn = true;

  private unasked = new CheckBtn(this.CheckAutoShow);

  override onInit() {
    this.CheckAutoShow.on('click', this, this.OnClickCheckBtn);
    this.btn_right.on('click', this, this.OnClickRightBtn);
    for (const button of [this.btn_left, this.btn_close]) button.on('click', this, this.close, [true]);
  }

  override onShow(typeId: number, priceOfOne: number, price: number, _commits: number) {
    const name = bag().GetGeneralBaseCfg(typeId)?.name ?? '小猪灯笼';
    // The tick means "don't ask", the opposite of the flag.
    this.unasked.ChangeSelect(!MsgUI_WeekendCommitAlert.AutoShowCheckBtn);
    // The number of missing items is worked out from the price: 250 at 50 each gives 5.
    this.txt_msg.innerHTML =
      inked(`缺少${Math.floor(price / priceOfOne)}个${name}, 是否花费`) + diamond + inked(`${price}代替 ?`);
  }

  private OnClickRightBtn() {
    this.close();
    tellClosed();
  }

  private OnClickCheckBtn() {
    // The flag changes before the event goes out, so listeners already read the new value.
    MsgUI_WeekendCommitAlert.AutoShowCheckBtn = !MsgUI_WeekendCommitAlert.AutoShowCheckBtn;
    this.unasked.ChangeSelect(!MsgUI_WeekendCommitAlert.AutoShowCheckBtn);
    tell(MsgUI_WeekendCommitAlert.EventChangeCheckBtn);
  }
}
