import { type Box, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { CommonItem } from '../../Package/View/CommonItem';
import { countOf } from '../fragments';
import type { Picker } from './Picker';

/** A stack of fragments, and the mark that it is picked. */
export class CardRecycleItem extends BaseItemRender {
  private readonly item = set(new CommonItem(), { name: 'CommonItem' });
  private readonly mark: Sprite = this.nodeItem.findChild('slot/ImgSelected');
  private readonly picker: Picker<BaseItemVo>;
  private stack: BaseItemVo;

  constructor(cell: Box, [[picker]]: [[Picker<BaseItemVo>]]) {
    super(cell);
    this.picker = picker;
    cell.findChild('slot').addChildAt(this.item, 0);
    this.item.icon.on('click', this, () => picker.onItemClick(this.stack));
  }

  override SetData(stack: BaseItemVo) {
    this.stack = stack;
    this.item.setDataByVo(stack, countOf(stack), true);
    this.mark.visible = this.picker.isPicked(stack);
  }
}
