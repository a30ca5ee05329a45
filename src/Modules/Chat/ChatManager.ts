import { eventKey, getInstance, StringUtil, tell } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { ChatMsgType } from '../Common/enums';
import { Global } from '../Common/Global';
import { commonNumber } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { ChatBubble } from '../Config/Tables';
import { friends } from '../Friend/FriendManager';
import { m_chat_notice_toc, type p_chat_bubble, p_chat_msg, p_msg } from '../Net/Proto';
import { bag } from '../Package/PackageManager';
import { TipsNotice } from '../TipAlert/TipsNotice';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { firstBubble, Marker, worldLevelRow } from './enums';
import { faceCount, withFaces } from './faces';
import { stripLineOf } from './stripLines';
import { ChatBarView } from './View/ChatBarView';
import { PanelChat } from './View/PanelChat';

/** `isActive`: the player owns it. */
export type Bubble = ChatBubble & { isActive: boolean };

const openScreen = () => (PanelChat.Instance?.IsActive() ? PanelChat.Instance : null);
const isOwn = ({ role_id }: p_chat_msg) => role_id === Global.role_id;
const hasSpeaker = ({ channel_id }: p_chat_msg) =>
  channel_id === ChatMsgType.World || channel_id === ChatMsgType.Family;

/** The lines of all channels, the oldest first; the three of the strip; the player's bubbles; and the word filter. */
export class ChatManager extends BaseManager {
  static readonly EventGetPrivateMsg = eventKey<[msg: p_chat_msg]>('ChatManager.EventGetPrivateMsg');

  /** A channel with `MaxLeng` lines loses its `CleanNum` oldest when the next one comes. */
  readonly MaxLeng = 66;
  readonly CleanNum = 20;
  readonly MaxFaceIndex = faceCount;

  worldMsgList: p_chat_msg[] = [];
  familyMsgList: p_chat_msg[] = [];
  systemMsgList: p_chat_msg[] = [];
  privateMsgList: p_chat_msg[] = [];

  /** The strip's lines as rich text, and who said them. */
  LatestMsg = '';
  SecondMsg = '';
  ThirdMsg = '';
  LatestMsgOwner = 0;
  SecondMsgOwner = 0;
  ThirdMsgOwner = 0;
  /** The chat screen opens on this channel. */
  LatestChannel = ChatMsgType.World;

  CurBubbleId = firstBubble;
  HasNewBubble = false;
  private isGetSelfBubble = false;
  private myBubbleList: Bubble[] | null = null;
  private shieldWordList: string[] | null = null;

  GetWorldMsgLev() {
    return commonNumber(worldLevelRow);
  }

  /** Null for a channel whose lines aren't kept. */
  linesOf(channel: ChatMsgType): p_chat_msg[] | null {
    const lists: Partial<Record<ChatMsgType, p_chat_msg[]>> = {
      [ChatMsgType.World]: this.worldMsgList,
      [ChatMsgType.Family]: this.familyMsgList,
      [ChatMsgType.System]: this.systemMsgList,
      [ChatMsgType.Private]: this.privateMsgList,
    };
    return lists[channel] ?? null;
  }

  // Lines that arrive

  ChatMsgToc(data: p_chat_msg | null, showBar = true) {
    if (!data || friends().isBan(data.role_id)) return;
    const channel = data.channel_id;
    if (channel === ChatMsgType.Cross) readServerIndex(data);
    this.shield(data);
    if (channel === ChatMsgType.Notice) return scrollAsNotice(data);
    if (channel === ChatMsgType.Private) {
      this.privateMsgList.push(data);
      return tell(ChatManager.EventGetPrivateMsg, [data]);
    }

    if (showBar) this.setLatestMsg(data);
    const lines = this.linesOf(channel);
    if (lines) {
      openScreen()?.AddChatMsg(data);
      if (lines.length >= this.MaxLeng) lines.splice(0, this.CleanNum);
      lines.push(data);
    }
    if (showBar && (lines || channel === ChatMsgType.Cross)) {
      this.LatestChannel = channel;
      this.ShowChatBarMsg();
    }
  }

  /** What was said before the player came. */
  ChatMsgListToc(list: p_chat_msg[]) {
    for (const line of list) {
      this.shield(line);
      if (line.channel_id === ChatMsgType.Private) tell(ChatManager.EventGetPrivateMsg, [line]);
      this.linesOf(line.channel_id)?.push(line);
    }
    openScreen()?.UpdtMsgListData();
    if (!list.some(hasSpeaker)) return;
    const publicLines = list.filter(line => line.channel_id !== ChatMsgType.Private);
    for (const line of publicLines.slice(-3)) this.setLatestMsg(line);
    this.ShowChatBarMsg();
  }

  /** A line of the game itself, in the colours for a light ground: "<#ee0a0a>red</>". */
  addSystemMsg(str: string, showBar = false) {
    this.ChatMsgToc(systemLine(str), showBar);
  }

  /** The same for the strip alone, in the colours for a dark ground. It shows when the strip is next drawn. */
  addLatestMsg(str: string) {
    this.setLatestMsg(systemLine(str));
  }

  /** Takes back all that somebody has said. */
  CleanMsgByRoleID(roleId: number) {
    const spokenIn = [ChatMsgType.World, ChatMsgType.Family].filter(channel =>
      this.linesOf(channel)?.some(line => line.role_id === roleId),
    );
    this.worldMsgList = this.filterMsg(this.worldMsgList, roleId);
    this.familyMsgList = this.filterMsg(this.familyMsgList, roleId);
    this.privateMsgList = this.filterMsg(this.privateMsgList, roleId);
    for (const line of ['LatestMsg', 'SecondMsg', 'ThirdMsg'] as const) {
      if (this[`${line}Owner`] !== roleId) continue;
      this[line] = '';
      this.ShowChatBarMsg();
    }
    for (const channel of spokenIn) openScreen()?.FilterMsgList(channel);
  }

  filterMsg(list: p_chat_msg[], roleId: number) {
    return list.filter(line => line.role_id !== roleId);
  }

  CleanFamilyMsg() {
    this.familyMsgList = [];
  }

  // The strip

  GetLatestMsg() {
    return this.LatestMsg;
  }

  setLatestMsg(data: p_chat_msg) {
    if (this.SecondMsg) [this.ThirdMsg, this.ThirdMsgOwner] = [this.SecondMsg, this.SecondMsgOwner];
    if (this.LatestMsg) [this.SecondMsg, this.SecondMsgOwner] = [this.LatestMsg, this.LatestMsgOwner];
    this.LatestMsg = stripLineOf(data) ?? this.LatestMsg;
    this.LatestMsgOwner = hasSpeaker(data) ? data.role_id : 0;
    if (data.channel_id === ChatMsgType.Family && data.body.includes(Marker.RedEnvelope)) {
      upperPanel().checkCanShowRedPackage();
    }
  }

  ShowChatBarMsg() {
    if (ChatBarView.Instance?.IsActive()) ChatBarView.Instance.SetLatestChatMsg();
  }

  // Texts

  /** A text with a forbidden word comes back in capitals, with stars for the word; any other as it is. */
  ReplaceShieldWord(text: string): string {
    this.shieldWordList ??= rowsOf('WordFilter')
      .map(({ name }) => name.replace(/\s/g, '').toUpperCase())
      .filter(Boolean);
    const capitals = text.toUpperCase();
    const masked = this.shieldWordList.reduce((rest, word) => rest.replaceAll(word, '*'.repeat(word.length)), capitals);
    return masked === capitals ? text : masked;
  }

  MsgToFaceHtml(text: string, color: string, size: number) {
    return text && withFaces(text, color, size);
  }

  private shield(line: p_chat_msg) {
    if (!isOwn(line) && line.channel_id !== ChatMsgType.System) line.body = this.ReplaceShieldWord(line.body);
  }

  // Bubbles

  /** All that there are, owned or not. */
  GetMyBubbleList(): Bubble[] {
    this.myBubbleList ??= rowsOf('ChatBubble').map(row => ({ ...row, isActive: row.id === firstBubble }));
    return this.myBubbleList;
  }

  /** The first stands in for one that is unknown. */
  GetBubbleCfgById(id: number): Bubble | null {
    return this.findBubble(id) ?? this.findBubble(firstBubble) ?? null;
  }

  GetBubbleSkinById(id: number) {
    return this.GetBubbleCfgById(id)?.skin ?? null;
  }

  SetMyBubble(list: p_chat_bubble[] | null) {
    const owned = this.GetMyBubbleList().filter(bubble => bubble.isActive).length;
    if (this.isGetSelfBubble && list && list.length >= owned && !PanelChat.Instance) this.HasNewBubble = true;
    this.isGetSelfBubble = true;
    if (!list) return;
    this.CurBubbleId = list.findLast(({ use }) => use)?.id ?? firstBubble;
    for (const bubble of this.GetMyBubbleList()) bubble.isActive ||= list.some(({ id }) => id === bubble.id);
    openScreen()?.UpdtBubbleView();
  }

  /** The stack in the bag that would unlock a bubble. */
  unlockItemOf({ isActive, goodsId }: Bubble) {
    return isActive ? null : (bag().GetPackGoodsByTypeId(goodsId)[0]?.m_pgoods ?? null);
  }

  private findBubble(id: number) {
    return this.GetMyBubbleList().find(bubble => bubble.id === id);
  }

  override CleanData() {
    this.worldMsgList = [];
    this.familyMsgList = [];
    this.systemMsgList = [];
    this.privateMsgList = [];
    this.LatestMsg = this.SecondMsg = this.ThirdMsg = '';
    this.LatestMsgOwner = this.SecondMsgOwner = this.ThirdMsgOwner = 0;
    this.LatestChannel = ChatMsgType.World;
    this.myBubbleList = null;
    this.CurBubbleId = firstBubble;
    this.isGetSelfBubble = this.HasNewBubble = false;
  }
}

const systemLine = (text: string) =>
  set(new p_chat_msg(), { channel_id: ChatMsgType.System, body: StringUtil.Str2ColorCode(text) });

/** A line from another server begins with that server's number: "12#hello". */
function readServerIndex(line: p_chat_msg) {
  const mark = line.body.indexOf('#');
  if (!isOwn(line)) line.role_name = `[${line.body.slice(0, Math.max(0, mark))}服]${line.role_name}`;
  line.body = line.body.slice(mark + 1);
}

function scrollAsNotice({ body }: p_chat_msg) {
  const data = set(new p_msg(), { msg: body });
  TipsNotice.showMsg(set(new m_chat_notice_toc(), { data }));
}

export const chat = () => getInstance(ChatManager);
