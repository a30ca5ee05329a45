import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_live_chat } from '../../Net/Proto';
import { giftInfoItemRender, type MessageCell } from './giftInfoItemRender';

/** The latest lines and gifts, the newest at the bottom. Drives the kit's `Messages`. */
export class MessageList {
  private list: List<p_live_chat, MessageCell>;

  /** While it has more than `mostRows`, each new row pushes the oldest out. */
  constructor(
    list: List<unknown, MessageCell>,
    private mostRows = 50,
  ) {
    this.list = list as List<p_live_chat, MessageCell>;
    BaseItemRender.setListHandler(this.list, giftInfoItemRender);
  }

  fill(lines: readonly p_live_chat[]) {
    this.list.array = [...lines];
    this.list.scrollTo(lines.length - 1);
  }

  add(line: p_live_chat) {
    const { array } = this.list;
    this.fill([...array.slice(array.length > this.mostRows ? 1 : 0), line]);
  }
}
