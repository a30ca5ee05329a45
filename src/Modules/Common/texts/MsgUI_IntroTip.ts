import { set } from '../../../engine';
import * as ui from '../../../ui';
import { fitFrame } from './showText';

/** Explains something in plain words. */
export class MsgUI_IntroTip extends ui.Common.MsgUI_TipUI {
  static title = '';
  static content = '';

  override onInit(title: string, content: string) {
    set(MsgUI_IntroTip, { title, content });
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.UpdateView();
  }

  UpdateView() {
    this.TxtTitle.text = MsgUI_IntroTip.title;
    this.TxtMsg.text = MsgUI_IntroTip.content;
    fitFrame(this, this.panel);
  }
}
