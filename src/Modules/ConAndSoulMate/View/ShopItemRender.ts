import type { Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { ShopBuyView } from '../../Dust/View/ShopBuyView';
import type { p_shop_goods } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';

interface Offer {
  vo: p_shop_goods;
  shopType: number;
}

/** An offer of the wish shop. */
export class ShopItemRender extends BaseItemRender {
  private readonly item: CommonItem = this.nodeItem.findChild('itemContainer').addChild(new CommonItem());

  SetData(offer: Offer) {
    const { nodeItem, item } = this;
    item.setDataByTypeId(offer.vo.type_id);
    nodeItem.findChild<Label>('textName').text = item.itemCfg?.name ?? '';
    nodeItem.findChild<Label>('textDesc').text = item.itemCfg?.desc ?? '';
    nodeItem.findChild<Label>('textPrice').text = offer.vo.price;
    nodeItem.findChild('btn').on('click', this, this.onClickBtn, [offer]);
  }

  private onClickBtn({ vo, shopType }: Offer) {
    ShopBuyView.open(vo, shopType);
  }
}
