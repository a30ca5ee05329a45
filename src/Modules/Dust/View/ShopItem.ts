import { StringUtil } from '../../../Common';
import type { Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_shop_goods } from '../../Net/Proto';
import { shops } from '../DustShopManager';
import { type Limit, shownLimit } from '../entries';
import { EntryFace } from './EntryFace';
import { ShopBuyView } from './ShopBuyView';

const limitTexts: Record<Limit, string> = {
  daily_cnt: '今日可购买{0}次',
  weekly_cnt: '本周可购买{0}次',
  total_cnt: '可购买{0}次',
};

/** An entry of the mall. */
export class ShopItem extends BaseItemRender {
  private readonly face = new EntryFace(this.nodeItem, buy);

  SetData(entry: p_shop_goods) {
    const limit = shownLimit(entry);
    this.face.show(entry);
    this.face.nodes.get<Label>('t3').text = limit ? StringUtil.format(limitTexts[limit], entry[limit]) : '';
  }
}

function buy(entry: p_shop_goods) {
  const mall = shops().view;
  if (mall) ShopBuyView.open(entry, mall.curShopId);
}
