import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { BarView } from './BarView';

/** The point that stands for a banner. */
export class BarPItem extends BaseItemRender {
  override SetData(_row: unknown, index: number) {
    this.nodeItem.findChild('img2').visible = index === BarView.ins?.curProductionIndex;
  }
}
