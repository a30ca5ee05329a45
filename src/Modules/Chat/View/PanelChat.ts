/*
 * Runs the chat screen: three tabs over two lists, one with measured rows for world and guild, one
 * for the system. The manager keeps the lines. A change of tab reads them afresh, while a new line
 * goes straight to the list on show or is counted on its tab. `choose` only sets the tab's index,
 * and `OnSwitch` brings channel, lists and counts into step with it. Sending hands the words to
 * the model and waits for no answer.
 */
import { getInstance } from '../../../Common';
import type { Box, Label, List, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ChatMsgType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { makeSpringy } from '../../Common/lists/springy';
import { guilds } from '../../Guild/GuildManager';
import { mainUi } from '../../MainUI/MainUiManager';
import type { p_chat_msg } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { chat } from '../ChatManager';
import { ChatModel } from '../ChatModel';
import { typedWords } from '../typedWords';
import { ChatBubbleView } from './ChatBubbleView';
import { ChatListView } from './ChatListView';
import { ChatMsgRender } from './ChatMsgRender';
import { FacePanel } from './FacePanel';
import { SystemMsgItemRender } from './SystemMsgItemRender';

const { World, Family, System } = ChatMsgType;
/** In the order of their tabs. */
const channels = [World, Family, System];
const mostUnread = 99;

/**
 * Asked anew each time, as the player may join or leave a guild while the screen is open.
 */
const hasGuild = () => guilds().HaseGuild();

/** Where the player reads the world, the guild and the system, and speaks to the first two. */
export class PanelChat extends ui.Chat.Panel_ChatUI {
  static Instance: PanelChat | null = null;

  declare systemMsgList: ListOf<SystemMsgItemRender>;
  declare FaceList: List<number, Box>;

  curChannelId = World;
  /** The lines that have come while another tab was shown. */
  private unread = new Map<ChatMsgType, number>();
  private chatView: ChatListView;
  private facePanel: FacePanel;
  private chatBubbleView: ChatBubbleView | null = null;

  override onInit() {
    PanelChat.Instance = this;
    this.makeLists();
    this.btn_send.on('click', this, this.onSendMsg);
    this.inputMsg.on('enter', this, this.onSendMsg);
    this.btnBubble.on('click', this, this.OnShowBubblePanel);
    this.btnClose.on('click', this, this.close, [true]);
    this.bgimg.on('press', this, this.close, [true]);
    this.tabChannel.selectHandler = index => this.OnSwitch(index);

    const { LatestChannel: latest } = chat();
    // The handler must be set before this, or the first choice would not reach `OnSwitch`. The
    // guild's tab is only restored for a member, and any channel without a tab falls back to the
    // world.
    this.choose(latest === System || (latest === Family && hasGuild()) ? latest : World);
  }

  private makeLists() {
    this.chatView = new ChatListView(this.chatMsgPanel, {
      screen: ui.Chat.Panel_ChatUI,
      template: 'ChatMsgRender',
      makeRow: box => new ChatMsgRender(box, this.chatMsgPanel.width),
      empty: this.noLines,
      newMsgTip: this.newMsgTip,
    });
    makeSpringy(this.systemMsgList).visible = false;
    BaseItemRender.setListHandler(this.systemMsgList, SystemMsgItemRender);
    const switches = [this.btnFace, this.faceMskImg];
    this.facePanel = new FacePanel({ panel: this.panelFace, list: this.FaceList, switches, input: this.inputMsg });
    // A second handler on the button, beside the one that `FacePanel` adds, so that faces and
    // bubbles are not open together. The bubble view may not exist yet.
    this.btnFace.on('click', this, () => this.chatBubbleView?.SetVisable(false));
  }

  override onShow() {
    this.UpdateChannelTab();
    this.UpdtRedIcon();
    this.living.play(0, true);
  }

  override onDispose() {
    if (PanelChat.Instance === this) PanelChat.Instance = null;
  }

  // Tabs

  /** The guild's tab is for members only. */
  UpdateChannelTab() {
    const isMember = hasGuild();
    this.tabChannel.findChild(tabOf(Family)).mouseEnabled = isMember;
    this.markOf(Family, 'gray').visible = !isMember;
    if (isMember) return;
    // Someone who has left the guild can't open the tab to clear its count, and must not stay on
    // it either.
    this.showUnread(Family, 0);
    if (this.curChannelId === Family) this.choose(World);
  }

  private choose(channel: ChatMsgType) {
    this.tabChannel.selectedIndex = channels.indexOf(channel);
  }

  private OnSwitch(index: number) {
    // Comes first, because the steps below read the channel from the field.
    this.curChannelId = channels[index];
    const isSystem = this.curChannelId === System;
    this.systemMsgList.visible = this.systemNote.visible = isSystem;
    this.BottomBox.visible = !isSystem;
    this.chatView.SetVisible(!isSystem);
    // The whole list is about to be shown, so nothing in this channel counts as unread.
    this.showUnread(this.curChannelId, 0);
    this.newMsgTip.visible = false;
    this.UpdtMsgListData();
  }

  private markOf<Node extends Sprite>(channel: ChatMsgType, path: string) {
    return this.tabMarks.findChild<Node>(`${tabOf(channel)}/${path}`);
  }

  private showUnread(channel: ChatMsgType, count: number) {
    this.unread.set(channel, count);
    this.markOf(channel, 'readNum').visible = count > 0;
    // The plus is always there: 3 unread lines show as "3+", and from 99 on it stays "99+".
    this.markOf<Label>(channel, 'readNum/readNumLab').text = `${count}+`;
  }

  // Lines

  UpdtMsgListData() {
    if (this.curChannelId === System) this.showSystemLines();
    else this.chatView.SetMsgList(chat().linesOf(this.curChannelId) ?? []);
  }

  FilterMsgList(channel: ChatMsgType) {
    // Another channel needs no work now, since `OnSwitch` reads its lines when its tab is opened.
    if (channel === this.curChannelId) this.UpdtMsgListData();
  }

  /** A line that the manager is about to keep. */
  AddChatMsg(line: p_chat_msg) {
    const channel = line.channel_id;
    // Lines of channels without a tab, such as the cross channel, are passed over.
    if (!channels.includes(channel)) return;
    if (channel !== this.curChannelId)
      this.showUnread(channel, Math.min(mostUnread, (this.unread.get(channel) ?? 0) + 1));
    else if (channel === System) this.showSystemLines(line);
    else this.chatView.AddMsg(line);
  }

  private showSystemLines(...coming: p_chat_msg[]) {
    // The manager has not stored the coming line yet, so it is added here by hand. Without an
    // argument the stored lines are shown alone.
    this.systemMsgList.array = [...chat().systemMsgList, ...coming];
    this.systemMsgList.scrollTo(this.systemMsgList.array.length - 1);
  }

  onSendMsg() {
    const words = typedWords(this.inputMsg.text);
    if (!words) return;
    const level = chat().GetWorldMsgLev();
    if (this.curChannelId === System) return Tips.ShowTip('暂时不支持该频道发送信息');
    // The level counts for the world only; guild members may speak at any level. The words stay in
    // the input after a refusal.
    if (this.curChannelId === World && Global.level < level) return Tips.ShowTip(`达到${level}级后可在世界频道发言`);
    // Done before sending, so that the window is at the end when the line comes back, and `AddMsg`
    // follows it even if the player was reading older ones.
    this.chatView.ScroolToBottom();
    getInstance(ChatModel).ChatMsgTos(this.curChannelId, 0, cutAt(words, Global.MAXSTRLING));
    this.inputMsg.text = '';
    this.facePanel.show(false);
    this.chatBubbleView?.SetVisable(false);
  }

  // Bubbles

  OnShowBubblePanel() {
    // Opening the panel counts as having seen the new bubbles. This screen's own red icon does not
    // read the flag: it stays while some bubble can be unlocked.
    chat().HasNewBubble = false;
    this.UpdtRedIcon();
    mainUi().MainUI?.UpdtRedIcon();
    // Made at the first opening and then kept.
    this.chatBubbleView ??= new ChatBubbleView(this.panelBubble);
    this.chatBubbleView.SetVisable(!this.chatBubbleView.IsVisible());
    this.facePanel.show(false);
  }

  UpdtBubbleView() {
    // A hidden list can wait, as it is filled when it opens. The red icon shows without it and
    // must be right at once.
    if (this.chatBubbleView?.IsVisible()) this.chatBubbleView.UpdtView();
    this.UpdtRedIcon();
  }

  UpdtRedIcon() {
    const bubbles = chat().GetMyBubbleList();
    this.redIcon.visible = bubbles.some(bubble => chat().unlockItemOf(bubble));
  }
}

/**
 * The guild is second in `channels`, so it gives "item1". Tabs and their marks go by these names
 * in the layout, and a new order there must match.
 */
const tabOf = (channel: ChatMsgType) => `item${channels.indexOf(channel)}`;

/** Leaves no half of an emoji at the end. */
const cutAt = (text: string, length: number) => text.slice(0, length).replace(/[\ud800-\udbff]$/, '');
