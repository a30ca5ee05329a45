import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import type { ChatMsgType } from '../Common/enums';
import { config } from '../Config/ConfigManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { TipsNotice } from '../TipAlert/TipsNotice';
import { PanelEffect } from '../WebCast/View/PanelEffect';
import { chat } from './ChatManager';

/** Sends and receives lines, and the notices that the whole realm reads. */
export class ChatModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_chat_msg_toc, this.ChatUserMsgToc);
    this.AddTocHandle(ProtoId.m_chat_history_toc, this.ChatHistoryRoleToc);
    this.AddTocHandle(ProtoId.m_chat_bubble_list_toc, this.ChatBubbleListToc);
    this.AddTocHandle(ProtoId.m_chat_recall_toc, this.ChatRecallToc);
    this.AddTocHandle(ProtoId.m_chat_notice_toc, this.ChatNoticeToc);
    this.AddTocHandle(ProtoId.m_chat_notice_sys_toc, this.ChatNoticeSysToc);
    // Its reason shows as a tip by itself.
    this.AddTocHandle(ProtoId.m_chat_error_toc, () => {});
  }

  /** The line shows when the server sends it back. `isAutoSend`: the game has written it, not the player. */
  ChatMsgTos(channelId: ChatMsgType, tarRoleId: number, msg: string, isAutoSend = false) {
    send(new proto.m_chat_msg_tos(), {
      channel_id: channelId,
      target_id: tarRoleId,
      body: msg,
      is_auto_send: isAutoSend,
    });
  }

  ChatBubbleListTos() {
    send(new proto.m_chat_bubble_list_tos());
  }

  /** The answer is a new list of bubbles. */
  ChatBubbleUseTos(bubbleId: number) {
    send(new proto.m_chat_bubble_use_tos(), { id: bubbleId });
  }

  private ChatUserMsgToc({ data }: proto.m_chat_msg_toc) {
    chat().ChatMsgToc(data);
  }

  private ChatHistoryRoleToc({ list }: proto.m_chat_history_toc) {
    if (list?.length) chat().ChatMsgListToc(list);
  }

  private ChatBubbleListToc({ list }: proto.m_chat_bubble_list_toc) {
    chat().SetMyBubble(list);
  }

  private ChatRecallToc({ role_id }: proto.m_chat_recall_toc) {
    chat().CleanMsgByRoleID(role_id);
  }

  /** The notice of a great gift names it in `param2`. */
  private ChatNoticeToc(toc: proto.m_chat_notice_toc) {
    if (!toc.data?.msg) return;
    TipsNotice.showMsg(toc);
    const gift = toc.param2 > 0 ? config().GetConfigByIdAync('live_gift', toc.param2) : null;
    if (gift?.notice[0]?.[1] !== 1) return;
    const message = set(new proto.p_live_chat(), { gift_id: gift.id });
    views().showWebCastEffectUI(PanelEffect, [message, false]);
  }

  private ChatNoticeSysToc({ data }: proto.m_chat_notice_sys_toc) {
    if (!data?.msg) return;
    chat().addLatestMsg(data.msg);
    chat().addSystemMsg(CommonEnum.changeColorType(data.msg));
  }
}
