/*
 * Opens, closes and fills the list of bubbles, and a tap on the mask behind it closes it.
 */
import type { Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { makeSpringy } from '../../Common/lists/springy';
import { chat } from '../ChatManager';
import { ChatBubbleRender } from './ChatBubbleRender';

/** The bubbles to choose from. */
export class ChatBubbleView {
  private bubbleList: ListOf<ChatBubbleRender>;

  constructor(private node: Sprite) {
    this.bubbleList = node.findChild('bubbleList');
    makeSpringy(this.bubbleList).visible = false;
    BaseItemRender.setListHandler(this.bubbleList, ChatBubbleRender);
    node.findChild('bgMskImg').on('click', this, this.SetVisable, [false]);
  }

  IsVisible() {
    return this.node.visible;
  }

  SetVisable(isVisible: boolean) {
    // Filled at each opening, because `PanelChat.UpdtBubbleView` passes over a hidden list and its
    // cells may be out of date by then.
    if (isVisible) this.UpdtView();
    this.node.visible = isVisible;
  }

  UpdtView() {
    this.bubbleList.array = chat().GetMyBubbleList();
  }
}
