import { type Box, Point, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { Cost } from '../../Config/Tables';
import { bag } from '../PackageManager';
import { ChooseAwardView } from './ChooseAwardView';
import { CommonItem } from './CommonItem';

/** In ms. */
const longPress = 800;

/** One of the awards of a gift. A touch chooses it; a finger that stays shows its tip. */
export class ChooseAwardRender extends BaseItemRender {
  private readonly cell = this.nodeItem.addChildAt(new CommonItem(false, 0.9), 0);
  private readonly mark = this.nodeItem.findChild<Sprite>('ImgSelected');
  private index = -1;
  /** Where the row lay when it was touched. */
  private touchedAt = 0;

  constructor(row: Box) {
    super(row);
    set(this.cell, { x: 7, y: 8, IsShowTip: true, showSexBan: true });
    this.cell.SetNameFontSize(22);
    row.on('press', this, this.onItemPress);
    row.on('release', this, this.cancelItemPress);
    row.on('out', this, this.cancelItemPress);
  }

  SetData([, typeId, count]: Cost, index: number) {
    const item = bag().GetItemVo(typeId);
    const chosen = ChooseAwardView.Instance?.GetSelectIndex() ?? -1;
    this.index = index;
    this.cell.setDataByVo(item, count, true);
    this.SetSelected(false);
    if (item && index === Math.max(0, chosen)) this.onSelect();
  }

  onSelect() {
    this.SetSelected(true);
    ChooseAwardView.Instance?.SetSelectItem(this, this.index);
  }

  SetSelected(flag: boolean) {
    this.mark.visible = flag;
  }

  /** Unless the finger scrolls, and the row goes with it. */
  showTip() {
    if (this.left === this.touchedAt) this.cell.onShowTip();
  }

  onItemPress() {
    if (!this.cell.typeId) return;
    this.touchedAt = this.left;
    this.nodeItem.timer.after(longPress, this, this.showTip);
    this.onSelect();
  }

  cancelItemPress() {
    this.nodeItem.timer.stop(this, this.showTip);
  }

  private get left() {
    return this.nodeItem.toStage(new Point()).x;
  }
}
