import { springUp } from '../../../Core/View/motion';
import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import { fitFrame, readable } from '../../Common/texts/showText';
import { RuleTip } from '../RuleTip';

export class RuleTipView extends ui.TipAlert.RuleTipUI {
  closeHandler: Fn | null = null;

  constructor() {
    super();
    this.btnClose.on('click', this, this.onClickClose);
  }

  setData(htmlContent: string, closeHandler: Fn | null) {
    this.closeHandler = closeHandler;
    this.textContent.innerHTML = readable(htmlContent, this.textContent.color);
    fitFrame(this, this.panel);
    this.panel.scrollTo();
    this.visible = true;
    springUp(this);
  }

  onClickClose() {
    this.hide();
    call(this.closeHandler);
  }

  hide() {
    this.visible = false;
    RuleTip.IsShowing = false;
  }
}
