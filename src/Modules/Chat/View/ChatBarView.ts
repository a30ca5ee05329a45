import { views } from '../../../Core/View/UIManager';
import { Rect, set } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { chat } from '../ChatManager';
import { withSmallPictures } from '../faces';
import { PanelChat } from './PanelChat';

enum BarSize {
  Expanded = 0,
  Collapsed = 1,
}

const shapes = {
  [BarSize.Expanded]: { y: 1086, height: 96, clipHeight: 96 },
  [BarSize.Collapsed]: { y: 1145, height: 40, clipHeight: 38 },
};

const textWidth = 650;
/** So much room above the bar takes taps too: a single line is too thin to hit. */
const fingerRoom = 6;
/** How far it moves down where the bottom bar is missing. */
const drop = 89;

/** The strip on the HUD with the newest lines. It leads to the chat screen. */
export class ChatBarView extends ui.Common.ChatBarViewUI {
  static Instance: ChatBarView | null = null;
  /** The HUD may ask for it while its files still load. */
  private static isWanted = false;

  nowChatType = BarSize.Expanded;

  static show(visible: boolean) {
    const bar = ChatBarView.Instance;
    ChatBarView.isWanted = visible;
    if (!bar) return;
    bar.visible = visible;
    if (visible) bar.onShow();
  }

  static updatePos() {
    if (ChatBarView.Instance) ChatBarView.Instance.y = upperPanel().BottomBtnsUI?.visible ? 0 : drop;
  }

  override onInit() {
    ChatBarView.Instance = this;
    this.bgOpen.on('click', this, this.OpenChatView);
    this.bigOpen.on('click', this, this.OpenChatView);
    this.smallClose.on('click', this, this.SmallChatView);
    if (Global.IsAndroidNative) this.latestMsg.leading = -5;
    this.visible = ChatBarView.isWanted;
    this.resize(BarSize.Expanded);
    ChatBarView.updatePos();
  }

  override onShow() {
    this.SetLatestChatMsg();
  }

  override onDispose() {
    if (ChatBarView.Instance === this) ChatBarView.Instance = null;
  }

  SetLatestChatMsg() {
    const { ThirdMsg, SecondMsg, LatestMsg } = chat();
    const lines = this.nowChatType === BarSize.Expanded ? [ThirdMsg, SecondMsg, LatestMsg] : [LatestMsg];
    this.latestMsg.innerHTML = withSmallPictures(lines.join('<br />'));
  }

  OpenChatView() {
    if (this.nowChatType === BarSize.Collapsed) this.resize(BarSize.Expanded);
    else views().popView(PanelChat);
  }

  SmallChatView() {
    this.resize(BarSize.Collapsed);
  }

  private resize(size: BarSize) {
    const { y, height, clipHeight } = shapes[size];
    this.nowChatType = size;
    set(this.ChatBar, { y, height });
    this.bgOpen.height = height;
    this.bgOpen.hitArea = new Rect(0, -fingerRoom, this.bgOpen.width, height + fingerRoom);
    this.maskRect.clip = new Rect(0, 0, textWidth, clipHeight);
    this.smallClose.visible = size === BarSize.Expanded;
    this.bigOpen.visible = size === BarSize.Collapsed;
    this.SetLatestChatMsg();
  }
}
