/*
 * Draws one public line in a row that is filled again and again. `SetData` writes the text first,
 * since the bubble's size and the row's height both come from it, and then places head, name and
 * bubble on the left or the right. `ChatListView` calls it without `needShow` on one hidden row
 * just to ask for `GetHeight`. The last line and its marker are kept for the taps on links and
 * heads.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box, Label, Picture, RichText } from '../../../engine';
import { ChatMsgType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { guilds } from '../../Guild/GuildManager';
import type { p_chat_msg } from '../../Net/Proto';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { chat } from '../ChatManager';
import { bubbleGrid, type Marker } from '../enums';
import { lineText } from '../lineText';
import { followLink } from '../links';
import type { LineRow } from './ChatListView';

/** In the player's own lines: distances from the right edge of the panel. */
const selfheadOffx = 95;
const selfJobOffx = 160;
/**
 * With a `maxWidth` of 640, an own name with VIP and guild job sits at 640 - 295 - 85 = 260, and
 * with neither at 345.
 */
const selfNameOffx = 295;
/** By these the name makes way for a guild job and for the VIP badge. */
const guildOffx = 75;
const vipOffx = 10;

const textOffx = 60;
/**
 * A text 60 high gets a bubble of 60 + 76 = 136. One of 20 would get 96, and so takes the least,
 * 102.
 */
const textBgMinHeight = 102;
const textBgAddHeight = 76;
const textBgMinWidth = 150;
const textBgAddWidth = 125;

const plainSkins = { own: 'Chat/chat_bubble_me_001.png', other: 'Chat/chat_bubble_001.png' };

/** A line of the world or the guild: head, name and bubble; the player's own on the right. */
export class ChatMsgRender implements LineRow {
  private msg: p_chat_msg | null = null;
  private marker: Marker | null = null;

  private headBg: Box;
  private headImg: Picture;
  private labName: Label;
  private jobName: Label;
  private vipBadge: Picture;
  private vipLevel: Label;
  private bgSelfImg: Picture;
  private bgOtherImg: Picture;
  private labMsg: RichText;
  private defaultHeight: number;
  private defaultNameX: number;

  constructor(
    readonly nodeItem: Box,
    private maxWidth: number,
  ) {
    this.headBg = nodeItem.findChild('headBg');
    this.headImg = nodeItem.findChild('headBg/headImg');
    this.labName = nodeItem.findChild('labName');
    this.jobName = nodeItem.findChild('JobName');
    this.vipBadge = nodeItem.findChild('imgVipLevelIcon');
    this.vipLevel = nodeItem.findChild('imgVipLevelIcon/vipLevel');
    this.bgSelfImg = nodeItem.findChild('bgSelfImg');
    this.bgOtherImg = nodeItem.findChild('bgOtherImg');
    this.labMsg = nodeItem.findChild('labMsg');
    this.defaultHeight = nodeItem.height;
    this.defaultNameX = this.labName.x;
    this.headBg.on('click', this, this.onClickHeadImg);
    this.labMsg.on('link', this, this.onLink);
  }

  SetData(msg: p_chat_msg, needShow = true) {
    const isOwn = msg.role_id === Global.role_id;
    const { html, marker } = lineText(msg.body, msg.bubble, isOwn);
    this.msg = msg;
    this.marker = marker;
    this.labMsg.innerHTML = html;
    this.nodeItem.visible = needShow;
    // The height needs the text alone, so measuring stops here and spares the loading of pictures.
    if (!needShow) return;
    this.showHead(msg, isOwn);
    this.showName(msg, isOwn);
    this.showBubble(msg.bubble, isOwn);
  }

  GetHeight() {
    // The layout has room for the lowest bubble already, so only the excess counts: a bubble of
    // 136 makes the row 34 higher.
    return this.defaultHeight + this.bubbleHeight - textBgMinHeight;
  }

  private get bubbleHeight() {
    return Math.max(this.labMsg.contentHeight + textBgAddHeight, textBgMinHeight);
  }

  private showHead({ role_pic, role_vip }: p_chat_msg, isOwn: boolean) {
    loadPicture(this.headImg, role_pic);
    // Set for either side, as the row may have held a line of the other side before.
    this.headBg.x = this.vipBadge.x = isOwn ? this.maxWidth - selfheadOffx : 0;
    this.vipBadge.visible = role_vip > 0;
    this.vipLevel.text = `V${role_vip}`;
  }

  private showName({ role_name, role_vip, role_job, channel_id }: p_chat_msg, isOwn: boolean) {
    const { labName, jobName, maxWidth, defaultNameX } = this;
    const isGuild = channel_id === ChatMsgType.Family;
    const forVip = role_vip > 0 ? vipOffx : 0;
    // The job stands between badge and name: it moves for the badge alone, the name for both.
    const forBoth = forVip + (isGuild ? guildOffx : 0);
    labName.text = role_name;
    labName.align = isOwn ? 'right' : 'left';
    labName.x = isOwn ? maxWidth - selfNameOffx - forBoth : defaultNameX + forBoth;
    jobName.visible = isGuild;
    jobName.text = isGuild ? guilds().GetJobNameById(role_job) : '';
    jobName.x = isOwn ? maxWidth - selfJobOffx - forVip : defaultNameX + forVip;
  }

  /** The own bubble is mirrored, and so grows to the left. */
  private showBubble(id: number, isOwn: boolean) {
    const { labMsg } = this;
    const bubble = isOwn ? this.bgSelfImg : this.bgOtherImg;
    // Id 0 takes a plain skin; any other id, 1 too, is looked up by the manager.
    const skin = id ? chat().GetBubbleSkinById(id) : plainSkins[isOwn ? 'own' : 'other'];
    this.bgSelfImg.visible = isOwn;
    this.bgOtherImg.visible = !isOwn;
    // Also when it shows this skin already: another may be on its way.
    loadPicture(bubble, skin);
    bubble.sizeGrid = bubbleGrid;
    bubble.width = Math.max(labMsg.contentWidth + textBgAddWidth, textBgMinWidth);
    bubble.height = this.bubbleHeight;
    // An own text 200 wide begins at `bubble.x` - 260 and ends 60 before that edge, just as
    // another's begins 60 after it. The bubble is then 325 wide, which leaves 65 on the far side.
    labMsg.x = isOwn ? bubble.x - labMsg.contentWidth - textOffx : bubble.x + textOffx;
  }

  private onLink() {
    if (this.marker && this.msg) followLink(this.marker, this.msg);
  }

  private onClickHeadImg() {
    const { msg } = this;
    // Heads in the cross channel and the player's own open no profile.
    if (!msg || msg.channel_id === ChatMsgType.Cross || msg.role_id === Global.role_id) return;
    profiles().ShowRoleInfo(msg.role_id);
  }
}
