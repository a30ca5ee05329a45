import type { Box } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type { BaseItemVo } from '../../../Package/BaseItemVo';
import { CommonItem } from '../../../Package/View/CommonItem';
import { market } from '../../MarketManager';
import { showItem } from '../listings';

/** Something in the bag that may be sold. */
export class MySalePackRender extends BaseItemRender {
  goods: BaseItemVo | null = null;
  private readonly item = new CommonItem(false);

  constructor(cell: Box) {
    super(cell);
    cell.addChild(this.item).showSexBan = true;
    this.item.on('click', this, this.ShowSaleTip);
  }

  SetData(goods: BaseItemVo | null) {
    this.goods = goods;
    this.item.visible = !!goods;
    showItem(this.item, goods, goods?.m_pgoods?.current_num ?? 1);
  }

  ShowSaleTip() {
    if (this.goods) market().ShowSaleTip(this.goods);
  }
}
