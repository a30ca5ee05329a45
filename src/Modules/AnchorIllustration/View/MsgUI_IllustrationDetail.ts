import type { Label } from '../../../engine';
import * as ui from '../../../ui';
import type { anchor_manual } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { attributeName, notYet, showEntry } from './entries';

/** A streamer of the book: what she brings, and what it takes to collect her. */
export class MsgUI_IllustrationDetail extends ui.AnchorIllustration.MsgUI_IllustrationDetailUI {
  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.activationBtn.on('click', this, () => notYet('激活'));
  }

  override onShow(row: anchor_manual) {
    showEntry(this.anchorInfo, row);
    this.activationDetail.text = row.getWay;
    for (const [i, [effect, value]] of row.attrs.entries()) {
      this.write(`attrName${i + 1}`, attributeName(effect));
      this.write(`attrValue${i + 1}`, String(value));
    }
    this.activationItem.addChild(new CommonItem(false)).setDataByArray(row.reqItem);
    this.hasActivation.visible = false;
    this.noActivation.visible = true;
  }

  /** Attributes for which the page has no line are left out. */
  private write(name: string, text: string) {
    const label = this.attributes.findChild<Label>(name);
    if (label) label.text = text;
  }
}
