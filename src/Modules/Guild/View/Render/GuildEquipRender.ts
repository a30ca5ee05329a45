import { type Box, type Picture, set } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { isTooEarly } from '../../../Equipment/rules/wearing';
import { showPowerArrow } from '../../../Equipment/View/comparing';
import { EquipItem } from '../../../Equipment/View/EquipItem';
import type { EquipItemVo } from '../../../Package/EquipItemVo';

export interface ShelfPlace {
  equipVo: EquipItemVo;
  isSelected: boolean;
}

/** A piece that a tap picks or puts back; null is an empty place. */
export class GuildEquipRender extends BaseItemRender {
  private data: ShelfPlace | null = null;
  private readonly equipItem = new EquipItem(false);
  private readonly report: () => void;

  constructor(cell: Box, [[report]]: [[report: () => void]]) {
    super(cell);
    this.report = report;
    set(this.equipItem, { x: cell.width / 2, y: cell.height / 2, scaleX: 0.9, scaleY: 0.9 });
    cell.addChildAt(this.equipItem, 0);
    cell.on('click', this, this.onItemClick);
  }

  SetData(place: ShelfPlace | null) {
    this.data = place;
    this.equipItem.SetEquip(place?.equipVo);
    this.equipItem.alpha = place ? 1 : 0.14;
    this.setSelected(!!place?.isSelected);
    // In its corner stands an arrow, or the level for which the piece has to wait.
    const piece = place?.equipVo ?? null;
    const waits = !!piece && isTooEarly(piece);
    this.equipItem.CommonItem.SetNumTxt(waits ? `${piece.level}级` : '');
    showPowerArrow(this.nodeItem.findChild<Picture>('upArrow'), waits ? null : piece);
  }

  private setSelected(isSelected: boolean) {
    this.nodeItem.findChild('ImgSelected').visible = isSelected;
  }

  private onItemClick() {
    if (!this.data) return;
    this.data.isSelected = !this.data.isSelected;
    this.setSelected(this.data.isSelected);
    this.report();
  }

  override onDispose() {
    this.data = null;
  }
}
