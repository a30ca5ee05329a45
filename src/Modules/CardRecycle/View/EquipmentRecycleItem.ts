import { type Box, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { EquipItem } from '../../Equipment/View/EquipItem';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import type { Picker } from './Picker';

/** A spare piece of equipment, and the mark that it is picked. */
export class EquipmentRecycleItem extends BaseItemRender {
  private readonly item = set(new EquipItem(false), { x: 58.5, y: 58.5, scaleX: 0.9, scaleY: 0.9 });
  private readonly mark: Sprite = this.nodeItem.findChild('slot/ImgSelected');
  private readonly picker: Picker<EquipItemVo>;
  private piece: EquipItemVo;

  constructor(cell: Box, [[picker]]: [[Picker<EquipItemVo>]]) {
    super(cell);
    this.picker = picker;
    cell.findChild('slot/ClickArea').on('click', this, () => picker.onItemClick(this.piece));
    cell.findChild('slot').addChildAt(this.item, 0);
    this.item.CommonItem.SetNameFontSize(24);
  }

  override SetData(piece: EquipItemVo) {
    this.piece = piece;
    this.item.SetEquip(piece, 1, true);
    this.mark.visible = this.picker.isPicked(piece);
  }
}
