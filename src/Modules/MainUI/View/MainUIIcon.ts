/*
 * Binds one row of the table to the box that shows it; SetData may be called again to swap the
 * row, and a tap passes on the name of the row held at that moment.
 */
import { StringUtil } from '../../../Common';
import type { Box, Button, Picture } from '../../../engine';
import { icons } from '../../Common/links/icons';
import type { MainUI } from '../../Config/Tables';
import { mainUi } from '../MainUiManager';

/** An icon on the main UI itself, around its box. */
export class MainUIIcon {
  _btnBox: Box;
  _btn: Button;
  bgImg: Picture;
  imgRedPoint: Picture;
  _data: MainUI;
  iconName = '';
  private _inited = false;

  SetData(box: Box, row: MainUI) {
    // The parts and the click listener belong to the first box; a later call changes only the row
    // and the look.
    if (!this._inited) {
      this._inited = true;
      this._btnBox = box;
      this._btn = box.findChild('iconBtn');
      this.bgImg = box.findChild('iconBg');
      this.imgRedPoint = box.findChild('imgRedPoint');
      box.on('click', this, this.onClick);
    }
    this._data = row;
    this.iconName = row.OnlyName;
    this._btn.skin = StringUtil.format('MainUINew/{0}.png', row.Icon);
    this._btn.stateNum = row.OnlyName === icons.Icon_GM ? 1 : 2;
  }

  private onClick() {
    mainUi().OnClickIcon(this._data.OnlyName);
  }
}
