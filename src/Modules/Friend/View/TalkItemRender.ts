import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Label, type Picture, type RichText, set } from '../../../engine';
import { chat } from '../../Chat/ChatManager';
import type { LineRow } from '../../Chat/View/ChatListView';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_chat_msg } from '../../Net/Proto';

const size = 28;
const textOffx = 41;
/** The own bubble has a shorter tip. */
const ownTextOffx = 21;
const textBgMinHeight = 90;
const textBgAddHeight = 72;
const textBgMinWidth = 78;
const textBgAddWidth = 75;

const sides = {
  own: { frameX: 598, headX: 594, vipX: 649 },
  other: { frameX: 28, headX: 24, vipX: -7 },
};

/** A private line: head and bubble, the player's own on the right. */
export class TalkItemRender implements LineRow {
  private labMsg: RichText;
  private defaultHeight: number;

  constructor(readonly nodeItem: Box) {
    this.labMsg = nodeItem.findChild('labMsg');
    this.defaultHeight = nodeItem.height;
  }

  SetData(msg: p_chat_msg, needShow = true) {
    const color = msg.target_id === Global.role_id ? '#455a6e' : '#ffffff';
    const run = GameStringUtil.GetColorString(GameStringUtil.HtmlStrDecode(msg.body), color, size);
    this.labMsg.innerHTML = chat().MsgToFaceHtml(run, color, size);
    this.nodeItem.visible = needShow;
    if (!needShow) return;
    const isOwn = msg.role_id === Global.role_id;
    this.showHead(msg, isOwn);
    this.showBubble(isOwn);
  }

  GetHeight() {
    return this.defaultHeight + this.bubbleHeight - textBgMinHeight;
  }

  private get bubbleHeight() {
    return Math.max(this.labMsg.contentHeight + textBgAddHeight, textBgMinHeight);
  }

  private showHead({ role_pic, role_vip }: p_chat_msg, isOwn: boolean) {
    const { frameX, headX, vipX } = sides[isOwn ? 'own' : 'other'];
    const head = this.nodeItem.findChild<Picture>('imgHead');
    loadPicture(head, role_pic);
    head.x = headX;
    this.nodeItem.findChild('imgHeadBase').x = frameX;
    set(this.nodeItem.findChild<Label>('vipLevel'), { x: vipX, visible: role_vip > 0, text: `V${role_vip}` });
  }

  /** The own bubble is anchored at its right end. */
  private showBubble(isOwn: boolean) {
    const { labMsg } = this;
    const own = this.nodeItem.findChild('imgMyBubble');
    const other = this.nodeItem.findChild('imgOtherBubble');
    const bubble = isOwn ? own : other;
    own.visible = isOwn;
    other.visible = !isOwn;
    bubble.width = Math.max(labMsg.contentWidth + textBgAddWidth, textBgMinWidth);
    bubble.height = this.bubbleHeight;
    labMsg.x = isOwn ? bubble.x - labMsg.contentWidth - ownTextOffx : bubble.x + textOffx;
  }
}
