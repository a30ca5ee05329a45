/*
 * Draws one material of the list and passes a click on it to the handler that came with its data.
 */
import { type Box, type Label, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonItem } from '../../Package/View/CommonItem';
import { showGoodsName } from '../../Package/View/showGoodsName';
import { synthesis } from '../ItemCompoundManager';

export interface Material {
  id: number;
  /** How many the player owns. */
  num: number;
  /**
   * Supplied by whoever fills the list; the cell calls it without arguments.
   */
  clickHandler: () => void;
}

/** A material that the player may pick. */
export class MaterialItemRender extends BaseItemRender {
  private readonly item = this.nodeItem.addChildAt(set(new CommonItem(false, 0.9), { x: 21, y: 8 }), 0);
  private material: Material | null = null;

  constructor(cell: Box) {
    super(cell);
    // Registered once, while the cell may be filled many times. It reads `material` at the click,
    // so the latest entry answers, and before the first filling nothing happens.
    cell.on('click', this, () => this.material?.clickHandler());
  }

  SetData(material: Material) {
    const { id, num } = material;
    this.material = material;
    this.item.setDataByTypeId(id, num);
    showGoodsName(this.nodeItem.findChild<Label>('textName'), id);
    // Set to true or false on each filling, so a reused cell does not keep the point of an earlier
    // material.
    this.nodeItem.findChild<Sprite>('imgRedPoint').visible = synthesis().checkItemRedPoint(id);
  }
}
