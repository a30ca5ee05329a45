import type { Label, Picture } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

/** A box to tick over a node of a layout. What a tap means, its screen decides. */
export class CheckBtn extends CommonViewObj {
  bg: Picture;
  imgCheck: Picture;
  txt: Label;
  isSelect: boolean;

  override Init() {
    this.bg = this.RootNode.findChild('Bg');
    this.imgCheck = this.RootNode.findChild('ImgCheck');
    this.txt = this.RootNode.findChild('Txt');
    this.ChangeSelect(false);
  }

  ChangeSelect(isSelect: boolean) {
    this.isSelect = isSelect;
    this.imgCheck.visible = isSelect;
  }
}
