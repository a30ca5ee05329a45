/*
 * Draws one line of the feedback kinds and lets a tap choose it. The choice lives in the static
 * `GMView.choose`, so the whole list is refreshed to move the mark from the old cell to the new.
 */
import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { GMView } from './GMView';

/** One kind of feedback to choose. */
export class GMPointItem extends BaseItemRender {
  private index = 0;

  constructor(cell: Box) {
    super(cell);
    for (const name of ['m2', 't1']) cell.findChild(name).on('click', this, this.choose);
  }

  override SetData(text: string, index: number) {
    this.index = index;
    this.nodeItem.findChild<Label>('t1').text = text;
    this.nodeItem.findChild('m1').visible = index === GMView.choose;
  }

  private choose() {
    GMView.choose = this.index;
    GMView.ins?.list.refresh();
  }
}
