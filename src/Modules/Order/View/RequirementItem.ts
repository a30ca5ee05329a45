/*
 * Shows one requirement as a coloured value, with an optional button placed right behind the text.
 */
import type { Label, Sprite } from '../../../engine';
import { tellClosed } from '../../TipAlert/tellClosed';

/** One thing that an order asks of the player, with a button to raise it. */
export class RequirementItem {
  private readonly txt_value: Label;
  private readonly img_upBtn: Sprite;

  constructor(
    readonly nodeItem: Sprite,
    readonly requirementType: number,
  ) {
    this.txt_value = nodeItem.findChild('txt_value');
    this.img_upBtn = nodeItem.findChild('img_upBtn');
    this.img_upBtn.on('click', this, tellClosed);
  }

  setValue(str: string, color: string, isShowUp = false) {
    this.txt_value.color = color;
    this.txt_value.text = str;
    this.img_upBtn.visible = isShowUp;
    // Comes after the text is set, because the width depends on it. A label at 100 with text 60
    // wide puts the button at 170.
    if (isShowUp) this.img_upBtn.x = this.txt_value.x + this.txt_value.textWidth + 10;
  }

  setVisible(isvisible: boolean) {
    this.nodeItem.visible = isvisible;
  }
}
