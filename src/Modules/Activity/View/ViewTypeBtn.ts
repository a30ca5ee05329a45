/*
 * Wraps one tab button: a tap on its label reports the tab's type through `choose`, and the owner
 * calls back to set the selected look and the red point.
 */
import type { Label, Sprite } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

/** The tab "Btn<type>" of a row of tabs. */
export class ViewTypeBtn<Type extends number> extends CommonViewObj {
  isSelect = false;
  /**
   * Initialised after `super` has returned, and so once the root node is known.
   */
  private label = this.RootNode.findChild<Label>('Txt');

  constructor(
    row: Sprite,
    readonly viewType: Type,
    choose: (viewType: Type) => void,
  ) {
    super(row.findChild(`Btn${viewType}`));
    this.label.on('click', this, () => choose(viewType));
  }

  ChangeSelect(isSelect: boolean) {
    this.isSelect = isSelect;
    this.RootNode.findChild('Bg').visible = isSelect;
    this.label.color = isSelect ? '#860401' : '#ffffff';
  }

  showRedPoint(isShow: boolean) {
    this.RootNode.findChild('ImgRedPoint').visible = isShow;
  }
}
