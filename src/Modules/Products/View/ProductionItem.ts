/*
 * Draws one needed product as a picture, chosen by the key in the `need_item` of the order.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { productIcon } from '../pieces';

/** The product that an order needs. */
export class ProductionItem extends ui.Product.ProductionItemUI {
  setData(order: { need_item: { key: number } }) {
    loadPicture(this.img_icon, productIcon(order.need_item.key));
  }
}
