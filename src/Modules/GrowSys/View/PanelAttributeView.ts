import type { Label, List, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { growth } from '../GrowSysManager';
import { skillFields, skillLabels } from '../rules';

type Line = [name: string, value: number];

const lineHeight = 35;
const headHeight = 45;
const gap = 5;

/** The role's attributes, as they are when it opens. */
export class PanelAttributeView extends ui.GrowSys.Panel_AttributeUI {
  private readonly effectTypeItemArr = numberedChildren(this.pl_attr, 'attr').map(box => new EffectTypeItem(box));

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.refresh();
  }

  refresh() {
    const sections: Line[][] = [
      skillLabels.map((label, i) => [label, growth().getAttr(skillFields[i])]),
      skillLabels.map(label => [`${label}资质`, 0]),
      [['吸金', growth().getAttr('xijin')]],
    ];
    let y = 0;
    for (const [i, lines] of sections.entries()) {
      this.effectTypeItemArr[i].setY(y);
      y += this.effectTypeItemArr[i].SetData(lines) + gap;
    }
  }
}

/** A section, as high as its lines need. */
class EffectTypeItem {
  private readonly img_bg: Sprite;
  private readonly infoList: List<Line, Sprite>;

  constructor(private readonly box: Sprite) {
    this.img_bg = box.findChild('img_bg');
    this.infoList = box.findChild('infoList');
    BaseItemRender.setListHandler(this.infoList, (cell, [name, value]) => {
      cell.findChild<Label>('txt_name').text = name;
      cell.findChild<Label>('txt_value').text = String(value);
    });
  }

  SetData(lines: Line[]): number {
    const height = lines.length * lineHeight + (lines.length - 1) * this.infoList.spaceY + headHeight;
    this.box.height = this.img_bg.height = this.infoList.height = height;
    this.infoList.array = lines;
    return height;
  }

  setY(y: number) {
    this.box.y = y;
  }
}
