import { keepPlace } from '../../../Core/View/keepPlace';
import { springUp } from '../../../Core/View/motion';
import { call, type Fn, pointer, set } from '../../../engine';
import * as ui from '../../../ui';
import { showText } from '../../Common/texts/showText';
import { type AlertMsg, AlertType } from '../AlertMsg';

export class AlertView extends ui.TipAlert.AlertUI {
  OkHandler: Fn | null = null;
  CancelHandler: Fn | null = null;
  closeCallBack: Fn | null = null;
  /** Rich texts stand in the middle of this range. */
  htmlLabY: number;
  htmlLabHeight: number;
  /** Seconds left. */
  autoTime = 0;
  msgType = AlertType.Single;

  constructor() {
    super();
    // Whatever opens meanwhile, an alert can be answered.
    this.zOrder = 1;
    this.isOneThing = true;
    for (const button of [this.btn_ok, this.btn_single]) button.on('click', this, this.onBtnOk);
    this.btn_cancel.on('click', this, this.onBtnCancel);
    this.btn_close.on('click', this, this.onBtnClose);
    const { lab_htmlMsg, lab_msg } = this;
    this.htmlLabY = lab_htmlMsg.y;
    this.htmlLabHeight = lab_htmlMsg.height;
    set(lab_htmlMsg, { fontSize: lab_msg.fontSize, color: lab_msg.color, align: lab_msg.align });
  }

  SetData(msg: AlertMsg, closeCallBack: Fn) {
    this.closeCallBack = closeCallBack;
    // Two questions may differ by a price only.
    this.standsFor = Symbol();
    this.OkHandler = msg.onOk;
    this.CancelHandler = msg.onCancel;
    this.msgType = msg.type;
    this.visible = true;
    this.write(msg.labMsg ?? '');
    this.showButtons(msg);
    this.startCountdown(msg.autoTime);
    springUp(this);
  }

  onBtnOk() {
    // Nobody has read the question yet, nor will have by the second half of a double tap.
    if (pointer.isBlind) return pointer.endTap();
    this.answer(this.OkHandler);
  }

  onBtnCancel() {
    this.answer(this.CancelHandler);
  }

  onBtnClose() {
    this.onBtnCancel();
  }

  hide() {
    this.cleanAutoTime();
    this.visible = false;
  }

  /** If the answer brings up another alert, that comes after those that wait already. */
  private answer(handler: Fn | null) {
    // The next question may stand at the same place.
    pointer.endTap();
    this.hide();
    call(handler);
    call(this.closeCallBack);
  }

  private write(text: string) {
    const { lab_htmlMsg } = this;
    showText(text, this.lab_msg, lab_htmlMsg);
    lab_htmlMsg.y = this.htmlLabY + (this.htmlLabHeight - lab_htmlMsg.contentHeight) / 2;
  }

  private showButtons({ type, labOk, labCancel, autoTime }: AlertMsg) {
    const isChoice = type === AlertType.Choice;
    this.btnGroup.visible = this.btn_close.visible = isChoice;
    this.btn_single.visible = !isChoice;
    this.btn_single.disabled = type === AlertType.Delayed && autoTime > 0;
    this.btn_ok.label = this.btn_single.label = labOk ?? '确定';
    this.btn_cancel.label = labCancel ?? '取消';
  }

  private startCountdown(seconds: number) {
    this.lab_autoTime.visible = seconds > 0;
    if (seconds <= 0) return;
    this.autoTime = seconds;
    this.writeTime();
    this.timer.every(1000, this, this.refreshLeftTime);
  }

  private refreshLeftTime() {
    if (this.autoTime > 0) {
      this.autoTime--;
      this.writeTime();
    } else if (this.msgType === AlertType.Delayed) {
      this.cleanAutoTime();
      this.btn_single.disabled = false;
    } else {
      keepPlace(this);
      this.onBtnCancel();
    }
  }

  private writeTime() {
    this.lab_autoTime.text = `(${this.autoTime}S后${this.msgType === AlertType.Delayed ? '可' : ''}关闭)`;
  }

  private cleanAutoTime() {
    this.autoTime = 0;
    this.lab_autoTime.visible = false;
    this.timer.stop(this, this.refreshLeftTime);
  }
}
