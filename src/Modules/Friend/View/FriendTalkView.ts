import { bus, getInstance } from '../../../Common';
import type { Box, List } from '../../../engine';
import * as ui from '../../../ui';
import { ChatManager, chat } from '../../Chat/ChatManager';
import { ChatModel } from '../../Chat/ChatModel';
import { typedWords } from '../../Chat/typedWords';
import { ChatListView } from '../../Chat/View/ChatListView';
import { FacePanel } from '../../Chat/View/FacePanel';
import { ChatMsgType } from '../../Common/enums';
import type { p_chat_msg } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { friends } from '../FriendManager';
import { TalkItemRender } from './TalkItemRender';

/** The private lines between the player and one friend. */
export class FriendTalkView extends ui.Friend.Panel_FriendTalkUI {
  declare faceList: List<number, Box>;

  override cachTime = 0;
  /** 0 when it was opened without a friend. */
  friendId = 0;
  private lines: ChatListView;
  private facePanel: FacePanel;

  override onInit() {
    this.lines = new ChatListView(this.msgPanel, {
      screen: ui.Friend.Panel_FriendTalkUI,
      template: 'TalkItemRender',
      makeRow: box => new TalkItemRender(box),
      empty: this.noLines,
    });
    const switches = [this.btnFace, this.faceMskImg];
    this.facePanel = new FacePanel({ panel: this.faceBox, list: this.faceList, switches, input: this.textInput });
    this.btnClose.on('click', this, this.close, [true]);
    this.btnSend.on('click', this, this.onClickSend);
    this.textInput.on('enter', this, this.onClickSend);
    bus().on(ChatManager.EventGetPrivateMsg, this, this.onGetNewMsg);
  }

  /** Back from under another screen it is given nothing, and goes on with the same friend. */
  override onShow(friendId = this.friendId, friendName = this.textName.text, _heroId?: number) {
    this.friendId = friendId;
    this.textName.text = friendName;
    const hud = upperPanel();
    hud.ShowBottomSystemBtnUI(false);
    hud.ShowUpMonneyUI(false);
    hud.ShowUpSystemBtnsUI(false);
    this.lines.SetMsgList(chat().privateMsgList.filter(line => this.isWithFriend(line)));
    this.living.play(0, true);
    friends().removeNewMsgTag(this.friendId);
  }

  override onHide() {
    this.living.stop();
    this.lines.ReSetData();
  }

  onClickSend() {
    if (!this.friendId) return Tips.ShowTip('请先在好友列表中选择一位好友');
    const words = typedWords(this.textInput.text);
    if (!words) return;
    getInstance(ChatModel).ChatMsgTos(ChatMsgType.Private, this.friendId, words);
    this.textInput.text = '';
    this.facePanel.show(false);
  }

  private onGetNewMsg(msg: p_chat_msg) {
    if (!this.isWithFriend(msg)) return;
    this.lines.AddMsg(msg);
    if (this.IsActive()) friends().removeNewMsgTag(this.friendId);
  }

  private isWithFriend({ role_id, target_id }: p_chat_msg) {
    return role_id === this.friendId || target_id === this.friendId;
  }
}
