import { bus, eventKey, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { ChatManager, chat } from '../Chat/ChatManager';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { globalNumber } from '../Config/globalRow';
import type { m_friend_apply_toc, p_chat_msg, p_friend_info } from '../Net/Proto';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { ApplyResult, friendCapRow } from './enums';
import { FriendModel } from './FriendModel';

type People = p_friend_info[];

/** Where the device remembers until when the lines of a friend were read. */
const readKey = (friendId: number) => `FriendManager.read.${friendId}`;

const updateRedPoint = () => upperPanel().UpdateUpBtnRedPoint(icons.Icon_Friend);

/** The player's friends, those who want to be, and the black list; all in the server's order. */
export class FriendManager extends BaseManager {
  static readonly EventFriendListUpdate = eventKey('FriendManager.EventFriendListUpdate');
  static readonly EventApplyListUpdate = eventKey('FriendManager.EventApplyListUpdate');
  static readonly EventBanListUpdate = eventKey('FriendManager.EventBanListUpdate');
  static readonly EventGetRecommendList = eventKey<[list: People]>('FriendManager.EventGetRecommendList');
  static readonly EventGetSearchList = eventKey<[list: People]>('FriendManager.EventGetSearchList');
  static readonly EventGetNewMsg = eventKey('FriendManager.EventGetNewMsg');

  private friends: People = [];
  private applyList: People = [];
  private banList: People = [];
  /** Who has written private lines that the player hasn't looked at. */
  private newMsgFriends = new Set<number>();

  /** Called before the login, since the chat's history brings the first private lines. */
  init() {
    bus().on(ChatManager.EventGetPrivateMsg, this, this.onGetPrivateMsg);
  }

  get maxFriendCount() {
    return globalNumber(friendCapRow);
  }

  getFriendList() {
    return this.friends;
  }

  getApplyList() {
    return this.applyList;
  }

  getBanList() {
    return this.banList;
  }

  getFriendById(role_id: number) {
    return this.friends.find(friend => friend.role_id === role_id) ?? null;
  }

  isFriend(role_id: number) {
    return !!this.getFriendById(role_id);
  }

  isBan(role_id: number) {
    return this.banList.some(blocked => blocked.role_id === role_id);
  }

  hasApply() {
    return this.applyList.length > 0;
  }

  /** Only friends have a row in which their lines can be read. */
  showRedPoint() {
    return this.hasApply() || this.friends.some(({ role_id }) => this.hasNewMsg(role_id));
  }

  tryRefreshData() {
    getInstance(FriendModel).getInfo();
  }

  // Unread private lines

  onGetPrivateMsg({ role_id, ctime }: p_chat_msg) {
    // After a reload, also those come again that were read before.
    const isNew = ctime >= Number(Global.GetNativeWithRoleID(readKey(role_id)));
    if (isNew && role_id !== Global.role_attr.role_id) this.newMsgFriends.add(role_id);
    tell(FriendManager.EventGetNewMsg);
    updateRedPoint();
  }

  hasNewMsg(friendId: number) {
    return this.newMsgFriends.has(friendId);
  }

  removeNewMsgTag(friendId: number) {
    this.newMsgFriends.delete(friendId);
    const last = chat().privateMsgList.findLast(({ role_id }) => role_id === friendId);
    if (last) Global.SaveNativeWithRoleID(readKey(friendId), last.ctime + 1);
  }

  // What the server says

  updateFriendList(list: People | null) {
    this.friends = list ?? [];
    tell(FriendManager.EventFriendListUpdate);
    updateRedPoint();
  }

  updateApplyList(list: People | null) {
    this.applyList = list ?? [];
    this.removeBannedApply();
    tell(FriendManager.EventApplyListUpdate);
    updateRedPoint();
  }

  updateBanList(list: People | null) {
    this.banList = list ?? [];
    this.removeBannedApply();
    tell(FriendManager.EventBanListUpdate);
  }

  recommendToc(list: People | null) {
    tell(FriendManager.EventGetRecommendList, [list ?? []]);
  }

  searchToc(list: People | null) {
    tell(FriendManager.EventGetSearchList, [list ?? []]);
  }

  showApplyFriendResult({ type }: m_friend_apply_toc) {
    if (type === ApplyResult.Sent) Tips.ShowTip('申请成功');
    else if (type === ApplyResult.Befriended) Tips.ShowTip('好友已添加');
  }

  private removeBannedApply() {
    this.applyList = this.applyList.filter(({ role_id }) => !this.isBan(role_id));
  }

  override CleanData() {
    this.friends = [];
    this.applyList = [];
    this.banList = [];
    this.newMsgFriends.clear();
  }
}

export const friends = () => getInstance(FriendManager);
