/*
 * Draws one skin in the list of PanelCreateRole and passes a tap back to that panel. Both ways go
 * through `login().view`, which must hold the panel while the list lives.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Sex } from '../../Common/enums';
import type { fashion as Fashion } from '../../Config/Tables';
import { login } from '../LoginManager';

type Cell = ui.Login.Panel_CreatRoleNewUI.skinList;

/** A starting skin, to choose by a tap. */
export class RoleIconItem extends BaseItemRender<Cell> {
  curId = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.choose);
  }

  override SetData(row: Fashion) {
    const { skinIcon, selectImg } = this.nodeItem;
    const view = login().view!;
    // Remembered for the tap, since a cell may be given another row later.
    this.curId = row.id;
    selectImg.visible = row.id === view.selectId;
    loadPicture(skinIcon, view.sex === Sex.man ? row.manIcon : row.girlIcon);
  }

  private choose() {
    login().view!.chooseSkin(this.curId);
  }
}
