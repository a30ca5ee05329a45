import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { ConfigManager } from '../../Config/ConfigManager';
import { getIconResPath } from '../icons';

/** The product that an order needs. */
export class ProductionItem extends ui.Product.ProductionItemUI {
  setData(order: { need_item: { key: number } }) {
    const row = getInstance(ConfigManager).GetConfigByIdAync('pd_Production', order.need_item.key);
    const path = getIconResPath(row?.icon);
    if (this.img_icon.skin !== path) loadPicture(this.img_icon, path);
  }
}
