import * as ui from '../../../ui';

/** What the background has beside the text, and its least width. */
const border = 250;
const minWidth = 477;
/** Between the two parts of a text. */
const gap = 20;
const arriveTime = 160;

export class TipsItem extends ui.TipAlert.TipUI {
  constructor() {
    super();
    // Above alerts.
    this.zOrder = 2;
  }

  setStyle(showBg: boolean) {
    this.bg_img.visible = showBg;
    this.lab_msg.color = '#ffffff';
    this.lab_msg.fontSize = showBg ? 24 : 34;
  }

  SetMsgData([left, right]: string[]) {
    if (right !== undefined) return this.SetMsgData2(left, right);
    this.showParts(false);
    this.lab_msg.text = left;
    this.lab_msg.width = this.lab_msg.textWidth;
    this.SetWidt(this.lab_msg.textWidth);
  }

  SetMsgData2(left: string, right: string) {
    this.showParts(true);
    this.lab_left.text = left;
    this.lab_right.text = right;
    const { textWidth } = this.lab_left;
    this.lab_left.width = textWidth;
    this.parts.pivotX = (this.lab_right.textWidth - textWidth) / 2;
    this.SetWidt(textWidth + this.lab_right.textWidth + gap);
  }

  SetWidt(width: number) {
    this.bg_img.width = Math.max(minWidth, width + border);
  }

  /** It grows to its size in the first moments. */
  arrive(time: number) {
    const missing = 1 - Math.min(1, time / arriveTime);
    this.body.scaleX = this.body.scaleY = 1 - 0.3 * missing ** 2;
  }

  private showParts(shown: boolean) {
    this.lab_msg.visible = !shown;
    this.lab_left.visible = this.lab_right.visible = shown;
  }
}
