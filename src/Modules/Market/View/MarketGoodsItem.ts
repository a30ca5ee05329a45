import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_ex } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { market } from '../MarketManager';
import { itemOf, placeBehind, showGoodsName, showItem, showScore, showTimeLeft } from './listings';
import type { PanelMarketView } from './PanelMarketView';

/** A row of the market. A tap takes its listing to the buy panel. */
export class MarketGoodsItem extends BaseItemRender {
  listing: p_ex | null = null;
  private readonly item = new CommonItem(true, 0.75);

  constructor(
    cell: Box,
    private readonly screen: PanelMarketView,
  ) {
    super(cell);
    cell.findChild('item').addChild(this.item).showSexBan = true;
    cell.on('click', this, this.onClick);
  }

  SetData(listing: p_ex) {
    this.listing = listing;
    const { nodeItem: cell, screen } = this;
    const label = (name: string) => cell.findChild<Label>(name);
    const goods = itemOf(listing);
    showItem(this.item, goods, listing.amount);
    this.item.p_ex_ext = listing.ext;
    showGoodsName(label('labGoodsName'), goods);
    label('labLev').text = listing.lev;
    label('labSeller').text = listing.role_name;
    label('perDiamond').text = Math.floor(listing.price / Math.max(1, listing.amount));
    label('totalDiamond').text = listing.price;
    cell.findChild('imgLock').visible = listing.pass;
    placeBehind(label('labGoodsName'), cell.findChild('imgLock'));
    showScore(label('labScore'), cell.findChild('upArrow'), goods);
    showTimeLeft(label('labTime'), listing);

    const isPicked = market().SelectGoods?.id === listing.id;
    this.SetFocus(isPicked);
    if (isPicked) screen.SelectRender = this;
    else if (screen.SelectRender === this) screen.SelectRender = null;
  }

  SetFocus(isOn: boolean) {
    this.nodeItem.findChild('imgBg').visible = !isOn;
    this.nodeItem.findChild('imgFocus').visible = isOn;
  }

  onClick() {
    if (this.screen.SelectRender !== this) this.screen.pick(this);
  }
}
