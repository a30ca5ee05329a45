/*
 * Shows one system line in a cell of the list.
 */
import type { Box, RichText } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsColor } from '../../Common/enums';
import type { p_chat_msg } from '../../Net/Proto';

/** A line of the system channel; it is rich text already. */
export class SystemMsgItemRender extends BaseItemRender {
  private sysMsg: RichText;

  constructor(cell: Box) {
    super(cell);
    this.sysMsg = cell.findChild('sysMsg');
    // Set once for the cell, as `SetData` replaces the text alone.
    this.sysMsg.color = CommonEnum.chatColor(GoodsColor.Green);
  }

  SetData({ body }: p_chat_msg) {
    // Goes in as it comes, with no decoding, faces or markers, unlike the public lines that pass
    // through `lineText`.
    this.sysMsg.innerHTML = body;
  }
}
