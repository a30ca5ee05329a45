import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { links } from '../../Common/links/NavigateManager';
import type { Bar } from '../../Config/Tables';

/** A banner. */
export class BarItem extends BaseItemRender {
  private row: Bar | null = null;

  constructor(cell: Box) {
    super(cell);
    cell.on('click', this, this.onClick);
  }

  override SetData(row: Bar) {
    this.row = row;
    loadPicture(this.nodeItem.findChild('bg'), row.bgName);
  }

  private onClick() {
    if (this.row) links().OnLink(this.row.goto);
  }
}
