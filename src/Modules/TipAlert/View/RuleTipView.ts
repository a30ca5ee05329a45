import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import { springUp } from '../../Common/motion';
import { RuleTip } from '../RuleTip';

export class RuleTipView extends ui.TipAlert.RuleTipUI {
  closeHandler: Fn | null = null;

  constructor() {
    super();
    this.btnClose.on('click', this, this.onClickClose, []);
  }

  setData(htmlContent: string, closeHandler: Fn | null) {
    this.closeHandler = closeHandler;
    this.textContent.innerHTML = htmlContent;
    this.content.scrollTo(0);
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
