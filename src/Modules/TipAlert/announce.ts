import { StringUtil } from '../../Common';
import { m_chat_notice_toc, p_msg } from '../Net/Proto';
import { TipsNotice } from './TipsNotice';

/** A notice of the client's own, on the banner and in the chat. The text may have colour marks. */
export function announce(text: string) {
  const data = Object.assign(new p_msg(), { msg: StringUtil.Str2ColorCode(text) });
  TipsNotice.showMsg(Object.assign(new m_chat_notice_toc(), { data }));
}
