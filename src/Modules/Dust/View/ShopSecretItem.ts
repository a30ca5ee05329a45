import { getInstance } from '../../../Common';
import type { Label, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { p_shop_goods } from '../../Net/Proto';
import { showGoodsName } from '../../Package/View/showGoodsName';
import { Alert } from '../../TipAlert/Alert';
import { DustShopManager, shops } from '../DustShopManager';
import { DustShopModel } from '../DustShopModel';
import { shownLimit } from '../entries';
import { EntryFace } from './EntryFace';

/** An entry of the mystery shop. One tap buys it. */
export class ShopSecretItem extends BaseItemRender {
  private readonly face = new EntryFace(this.nodeItem, buy);

  SetData(entry: p_shop_goods) {
    const { nodes } = this.face;
    const limit = shownLimit(entry);
    this.face.show(entry);
    showGoodsName(nodes.get('labName'), entry.type_id);
    nodes.get<Label>('count').text = limit ? entry[limit] : '';
    nodes.get<Sprite>('countBox').visible = DustShopManager.canBuy(entry);
  }
}

function buy({ id, price }: p_shop_goods) {
  if (Global.role_attr.diamond_white >= price) getInstance(DustShopModel).ShopBuyTos(ShopType.secretShop, id, 1);
  else Alert.ShowDiamondAlert(() => shops().secretView?.close());
}
