import { views } from '../../../Core/View/UIManager';
import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import { Tips } from '../../TipAlert/Tips';
import { passwordLength } from '../terms';

type Completion = Fn<[password: string]>;

/** Asks for a password of digits, and checks nothing but its length. */
export class PasswordView extends ui.Market.PasswordViewUI {
  onComplete: Completion | null = null;
  minLimitNum = 0;
  maxLimitNum = 0;

  override onInit(onComplete: Completion | null, shortest: number, longest: number) {
    this.onComplete = onComplete;
    this.minLimitNum = Math.min(shortest, longest);
    this.maxLimitNum = this.inputPsw.maxLength = Math.max(shortest, longest);
    this.btn_ok.on('click', this, this.onOkClick);
    for (const node of [this.btn_close, this.img_mask]) node.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.inputPsw.text = '';
  }

  onOkClick() {
    const { minLimitNum: least, maxLimitNum: most, onComplete } = this;
    const { text } = this.inputPsw;
    if (text.length < least || text.length > most) {
      return Tips.ShowTip(least === most ? `密码长度应为${least}位!` : `密码长度应为${least}位到${most}位之间!`);
    }
    this.onComplete = null;
    call(onComplete, text);
    this.close();
  }
}

/** Asks for the password of a listing. */
export function askPassword(onComplete: Completion) {
  views().popView(PasswordView, [onComplete, passwordLength, passwordLength]);
}
