import { LayerManager } from '../../Core/Layer/LayerManager';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import { views } from '../../Core/View/UIManager';
import { clock } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import * as ui from '../../ui';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { guide } from '../Guide/GuideManager';
import type { m_chat_notice_toc } from '../Net/Proto';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { PanelwebCastMain } from '../WebCast/View/PanelwebCastMain';
import { room } from '../WebCast/WebCastManager';

/** News for everyone run across the top of the screen, one after the other. A tap leads to the streamer they name. */
export class TipsNotice extends ui.TipAlert.TipNoticeUI {
  /** The notices that wait. */
  static msg: m_chat_notice_toc[] = [];
  static instance: TipsNotice | null = null;

  curData: m_chat_notice_toc | null = null;
  /** How often each notice runs across. */
  showCount = 1;
  /** Units a second. */
  speed = 150;
  startPos = 600;
  endPos = 50;
  tempCount = 0;

  static {
    GameDataManager.Instance.managerList.push(TipsNotice);
  }

  /** Its text is rich. It stands in the chat at once. */
  static showMsg(notice: m_chat_notice_toc) {
    TipsNotice.msg.push(notice);
    if (!TipsNotice.instance) {
      TipsNotice.instance = new TipsNotice();
      TipsNotice.instance.init();
    }
    const banner = TipsNotice.instance;
    banner.addSystemMsgToChat(notice);
    if (banner.visible) return;
    banner.SetMsgData(TipsNotice.msg.shift()!);
    banner.onShow();
  }

  static CleanData() {
    TipsNotice.msg = [];
    TipsNotice.instance?.onHide();
  }

  init() {
    loadPicture(this.bg_img, 'res/Image/Chat/announcement_bg.png');
    LayerManager.UIMessage.addChild(this);
    this.lab_msg.text = '';
    GameStringUtil.initHtml(this.htmlTxt, '#ffffff', 24, 15, false);
    this.visible = false;
    this.bg_img.on('click', this, this.onBgClick);
    this.x = 100;
    this.y = 290;
  }

  SetMsgData(notice: m_chat_notice_toc) {
    this.curData = notice;
    this.htmlTxt.innerHTML = notice.data!.msg;
    this.startPos = this.panelCon.width;
    this.endPos = -this.htmlTxt.contentWidth;
    this.htmlTxt.x = this.startPos;
    this.tempCount = 0;
  }

  override onShow() {
    this.timer.everyFrames(1, this, this.update);
    this.visible = true;
  }

  override onHide() {
    this.timer.stop(this, this.update);
    this.visible = false;
  }

  addSystemMsgToChat({ data }: m_chat_notice_toc) {
    const { msg } = data!;
    chat().addLatestMsg(msg);
    chat().addSystemMsg(CommonEnum.changeColorType(msg));
  }

  onBgClick() {
    const streamer = this.curData?.param1;
    if (streamer && isAtLeisure()) room().goToRoomOf(streamer);
  }

  private update() {
    // One that leads away waits while the player is busy; the others leave taps to what lies beneath.
    const leadsAway = !!this.curData?.param1;
    const waits = leadsAway && !isAtLeisure();
    this.bg_img.mouseEnabled = leadsAway;
    // It hangs over the street, too.
    this.scrolls = upperPanel().UpBtnsUI?.scrolls;
    this.bg_img.parent.visible = !waits;
    if (waits) return;
    if (this.tempCount >= this.showCount) {
      const next = TipsNotice.msg.shift();
      if (!next) return this.onHide();
      this.SetMsgData(next);
    }
    this.htmlTxt.x -= (this.speed * clock.delta) / 1000;
    if (this.htmlTxt.x >= this.endPos) return;
    this.htmlTxt.x = this.startPos;
    this.tempCount++;
  }
}

/** The city or a live room shows, without a pop-up or a lesson over it. */
function isAtLeisure(): boolean {
  const { curView } = views();
  const isOutside = !curView || curView instanceof PanelwebCastMain;
  return isOutside && !LayerManager.UIPop.children.length && !guide().CurrStep;
}
