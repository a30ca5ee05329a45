import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { slots } from '../BillboardManager';

type Cell = ui.Billboard.Panel_BillboardUI['list3']['cells'][number];

/** The tab of a page. */
export class BillboardItem extends BaseItemRender<Cell> {
  private page = 1;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, () => slots().billView?.billChoosePage(this.page));
  }

  SetData(page: number) {
    const { chooseIndex, boardPage } = slots();
    const { btn, line } = this.nodeItem;
    this.page = page;
    btn.label = String(page);
    btn.selected = page === chooseIndex;
    line.visible = page < boardPage.length;
    this.showDot();
  }

  showDot() {
    this.nodeItem.dot.visible = slots().fullSlot?.page === this.page;
  }
}
