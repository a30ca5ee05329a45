import type { Label } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

export type TipLine = [name: string, value: string];

/** A section of a tip: a title over a column of names and one of values. */
export class TipAttr extends CommonViewObj {
  declare txtTitle: Label;
  declare txtName: Label;
  declare txtVal: Label;

  protected override Init() {
    this.txtTitle = this._rootNode.findChild('TxtTitle');
    this.txtName = this._rootNode.findChild('TxtName');
    this.txtVal = this._rootNode.findChild('TxtVal');
  }

  showLines(lines: TipLine[]) {
    this.txtName.text = lines.map(([name]) => name).join('\n');
    this.txtVal.text = lines.map(([, value]) => value).join('\n');
    this._rootNode.findChild('TxtNone').visible = lines.length === 0;
  }

  /** Its lower edge. */
  UIDownPosY() {
    return this._rootNode.y + this.txtName.y + this.txtName.textHeight;
  }
}
