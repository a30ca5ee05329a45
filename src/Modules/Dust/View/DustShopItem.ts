/*
 * Draws one cell of the dust shop and sends its purchase. `SetData` decides whether the entry can
 * still be bought and keeps it only then; the look of the cell and the click handler both follow
 * from that one field.
 */
import { getInstance } from '../../../Common';
import { type Box, type Label, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { p_shop_goods } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { DustShopModel } from '../DustShopModel';

const nameColor = '#20a4f9';

/** An entry of the dust shop. It can be bought once. */
export class DustShopItem extends BaseItemRender {
  private readonly item = set(new CommonItem(), { name: 'CommonItem' });
  /**
   * Null once the entry is bought up, and before the first `SetData`.
   */
  private onSale: p_shop_goods | null = null;

  constructor(cell: Box) {
    super(cell);
    cell.findChild<Sprite>('ItemNode').addChild(this.item);
    // Bound once per cell. The handler reads the entry at the time of the click, so a cell given
    // new data buys the new entry.
    cell.findChild<Sprite>('BtnBuy').on('click', this, this.buy);
  }

  SetData(entry: p_shop_goods) {
    const cell = this.nodeItem;
    // Only a count of exactly 1 is on sale. A successful purchase takes 1 off the count, and the
    // redrawn cell then finds 0 and shows the tip in place of the price.
    this.onSale = entry.daily_cnt === 1 ? entry : null;
    this.item.setDataByTypeId(entry.type_id, entry.amount, true);
    this.item.lab_name.color = nameColor;
    cell.findChild<Label>('PriceGo/TextPrice').text = entry.price;
    cell.findChild<Sprite>('PriceGo').visible = !!this.onSale;
    cell.findChild<Sprite>('TextTip').visible = !this.onSale;
    cell.findChild<Sprite>('BtnBuy').gray = !this.onSale;
  }

  private buy() {
    if (!this.onSale) return;
    const { id, price } = this.onSale;
    // A price equal to the dust held passes: with 50 dust, 50 is sent and 51 is refused with a
    // tip.
    if (price > Global.role_attr.score) Tips.ShowTip('粉尘不足');
    else getInstance(DustShopModel).ShopBuyTos(ShopType.DustShop, id, 1);
  }
}
