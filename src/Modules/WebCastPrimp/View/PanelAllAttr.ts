import { Label, set } from '../../../engine';
import * as ui from '../../../ui';
import { describe } from '../dresses';
import { wardrobe } from '../PrimpManager';

const lineStep = 35;
const leastHeight = 220;
const lineLook = { width: 598, height: 30, fontSize: 24, align: 'center', color: '#ffffff' };

/** What all the player's dresses give together. */
export class PanelAllAttr extends ui.WebCastPrimp.Panel_AllAttrUI {
  override onInit() {
    this.closeBtn.on('click', this, this.close, [true]);
    this.totalTxt.text = `总奢华度：${wardrobe().getTotalCharm()}`;
    this.setAllAttr();
  }

  private setAllAttr() {
    const lines = [...wardrobe().getTotalAttrAdd()].map(attribute => describe(attribute).join(' '.repeat(10)));
    for (const [i, text] of lines.entries()) {
      this.attrView.addChild(set(new Label(), lineLook, { text, y: i * lineStep }));
    }
    this.attrView.height = Math.max(leastHeight, lines.length * lineStep);
    for (let y = 0; y + lineStep <= this.attrView.height; y += 2 * lineStep) {
      this.attrView.graphics.rect(16, y - 3, lineLook.width - 32, lineStep, '#33216e');
    }
    this.bgImg2.height = this.attrView.height + 88;
    this.bgImg.height = this.bgImg2.height + 158;
    this.tipsTxt.y = this.bgImg2.y + this.bgImg2.height + 14;
  }
}
