import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { Tween } from '../../../engine';
import { chat } from '../../Chat/ChatManager';
import { Global } from '../../Common/Global';
import type { m_live_enter_toc } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { showHost } from '../Crowd/hostHeader';
import { PanelGiveGift } from '../View/PanelGiveGift';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { settingNumber } from './rows';

/** What a guest can do in somebody else's room: give, talk and leave. */
export class VisitorControls {
  constructor(private view: PanelwebCastMain) {
    view.closeRoomBtn.on('click', this, () => room().askToLeave());
    view.giveGiftBtn.on('click', this, () => views().popView(PanelGiveGift));
    view.sendBtn.on('click', this, this.clickSendBtn);
    view.inputDanmuTxt.on('enter', this, this.clickSendBtn);
    view.danMuPrice.text = settingNumber('sendDanMuMoney');
  }

  initOtherView({ role_name, live_level }: m_live_enter_toc) {
    const { roomTitleTips, roomNameTxt, otherLv, otherName, otherBg, otherPlate } = this.view;
    showHost(this.view);
    otherLv.text = live_level;
    otherName.text = roomNameTxt.text = role_name;
    otherPlate.width = otherBg.width = otherName.width + 70;
    roomTitleTips.alpha = 0;
    Tween.to(roomTitleTips, { alpha: 1 }, 1000, { replace: true });
    Tween.to(roomTitleTips, { alpha: 0 }, 1000, { delay: 2000 });
    this.updateGiftBagItem();
  }

  updateGiftBagItem() {
    this.view.giveGiftBtnRedImg.visible = room().getBagGiftList().length > 0;
  }

  private clickSendBtn() {
    const input = this.view.inputDanmuTxt;
    const text = input.text.replace(/\s/g, '');
    if (!text) {
      input.focus = true;
      return Tips.ShowTip('不能发送空弹幕哦');
    }
    if (Global.role_attr.diamond_white < settingNumber('sendDanMuMoney')) return Tips.ShowTip('钻石不足');
    getInstance(WebCastModel).m_live_chat_tos(chat().ReplaceShieldWord(text));
    input.text = '';
    input.prompt = '点击输入....';
  }
}
