import type { Label, Picture, Sprite } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { shopText } from '../../Equipment/View/comparing';
import type { p_shop_goods } from '../../Net/Proto';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { DustShopManager } from '../DustShopManager';

/** What the cells of the mall and of the mystery shop share: the goods, the discount and the price to tap. */
export class EntryFace {
  readonly nodes: UIUtil;
  private readonly item = new CommonItem();
  private entry: p_shop_goods | null = null;

  constructor(cell: Sprite, buy: (entry: p_shop_goods) => void) {
    this.nodes = UIUtil.get(cell, false);
    this.nodes.get<Sprite>('box1').addChild(this.item);
    this.nodes.setFun('btn1', this, () => this.entry && buy(this.entry));
  }

  show(entry: p_shop_goods) {
    const { nodes } = this;
    const row = bag().GetGeneralBaseCfg(entry.type_id);
    const isOnSale = DustShopManager.canBuy(entry);
    this.entry = entry;
    this.item.setDataByTypeId(entry.type_id, entry.amount);
    nodes.get<Label>('labName').text = row?.name ?? '';
    nodes.get<Label>('labDesc').text = shopText(row);
    nodes.get<Sprite>('img1').visible = entry.discount > 0;
    nodes.get<Label>('t1').text = `${entry.discount / 10}折`;
    nodes.get<Label>('b1t1').text = entry.price;
    nodes.get<Picture>('b1icon').skin = CommonEnum.getSkinByPriceType(entry.price_type);
    nodes.get<Sprite>('btn1').visible = isOnSale;
    nodes.get<Sprite>('imgSoldOut').visible = !isOnSale;
  }
}
