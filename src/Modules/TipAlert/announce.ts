import { StringUtil } from '../../Common';
import { set } from '../../engine';
import { m_chat_notice_toc, p_msg } from '../Net/Proto';
import { TipsNotice } from './TipsNotice';

/** A notice of the client's own, on the banner and in the chat. The text may have colour marks. */
export function announce(text: string) {
  const data = set(new p_msg(), { msg: StringUtil.Str2ColorCode(text) });
  TipsNotice.showMsg(set(new m_chat_notice_toc(), { data }));
}
