/*
 * Fills one cell of the bubble list and turns its taps into requests. The background asks the
 * server to use the bubble, and the mask over a locked one spends the item that unlocks it. The
 * cell does not redraw itself after a tap; it changes when `SetData` runs again.
 */
import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { bag } from '../../Package/PackageManager';
import { type Bubble, chat } from '../ChatManager';
import { ChatModel } from '../ChatModel';

/** One bubble to choose, or to unlock. */
export class ChatBubbleRender extends BaseItemRender {
  private bubble: Bubble;

  constructor(cell: Box) {
    super(cell);
    cell.findChild('bg').on('click', this, this.onClickItem);
    cell.findChild('bgMskImg').on('click', this, this.onTip);
  }

  SetData(bubble: Bubble) {
    const cell = this.nodeItem;
    this.bubble = bubble;
    cell.findChild<Label>('labBubble').text = bubble.name;
    cell.findChild<Label>('labSample').color = bubble.fontColor;
    loadPicture(cell.findChild<Picture>('imgBubble'), bubble.skin);
    cell.findChild('iconUse').visible = bubble.id === chat().CurBubbleId;
    cell.findChild('bgMskImg').visible = !bubble.isActive;
    cell.findChild('imgActive').visible = !!chat().unlockItemOf(bubble);
  }

  private onClickItem() {
    // The bubble in use is not asked for again.
    if (this.bubble.id !== chat().CurBubbleId) getInstance(ChatModel).ChatBubbleUseTos(this.bubble.id);
  }

  private onTip() {
    const { goodsId } = this.bubble;
    // Looked up at the tap, since the bag may have changed after `SetData`. Without an item, the
    // goods are only shown.
    const item = chat().unlockItemOf(this.bubble);
    if (item) bag().UseItem(goodsId, item.id, 1);
    else bag().ShowGoodsFromTip(goodsId);
  }
}
