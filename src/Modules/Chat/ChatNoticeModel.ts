import { getInstance } from '../../Common';
import { UIManager } from '../../Core/View/UIManager';
import { BaseModel } from '../../Manager/BaseModel';
import { ConfigManager } from '../Config/ConfigManager';
import { type m_chat_notice_toc, ProtoId, p_live_chat } from '../Net/Proto';
import { TipsNotice } from '../TipAlert/TipsNotice';
import { PanelEffect } from '../WebCast/View/PanelEffect';

/** Receives the notices that the whole server reads, wherever the player is. */
export class ChatNoticeModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_chat_notice_toc, this.ChatNoticeToc);
  }

  /** The notice of a great gift names it in `param2`. */
  private ChatNoticeToc(toc: m_chat_notice_toc) {
    if (!toc.data?.msg) return;
    TipsNotice.showMsg(toc);
    const gift = toc.param2 > 0 ? getInstance(ConfigManager).GetConfigByIdAync('live_gift', toc.param2) : null;
    if (gift?.notice[0]?.[1] !== 1) return;
    const message = Object.assign(new p_live_chat(), { gift_id: gift.id });
    getInstance(UIManager).showWebCastEffectUI(PanelEffect, [message, false]);
  }
}
