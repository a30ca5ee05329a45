import { type Box, type Label, set } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type { p_ex } from '../../../Net/Proto';
import { CommonItem } from '../../../Package/View/CommonItem';
import { EmptySlot } from '../../enums';
import { market } from '../../MarketManager';
import { itemOf, type ListedItem, showItem, showTimeLeft, stopClocks } from '../listings';

const listingNodes = ['imgbg', 'imgdiamond', 'name', 'price', 'labTime'];
const timeColor = (secondsLeft: number) => (secondsLeft ? '#28fd87' : '#D82121');

/** A slot of the player's stall: locked, free, or with a listing. */
export class MySaleRender extends BaseItemRender {
  private goods: ListedItem | null = null;
  private readonly item = set(new CommonItem(false, 0.85), { x: 62, y: 22 });

  constructor(cell: Box) {
    super(cell);
    cell.addChild(this.item);
    cell.on('click', this, this.showUnsaleView);
  }

  SetData(record: p_ex) {
    const cell = this.nodeItem;
    const isListing = !(record.role_id in EmptySlot);
    this.goods = isListing ? itemOf(record) : null;
    for (const name of listingNodes) cell.findChild(name).visible = isListing;
    cell.findChild('labTip').visible = record.role_id === EmptySlot.Free;
    cell.findChild('buySaleItem').visible = record.role_id === EmptySlot.Locked;
    this.item.visible = record.role_id !== EmptySlot.Locked;
    this.item.alpha = isListing ? 1 : 0.25;
    showItem(this.item, this.goods, record.amount);
    if (!isListing) return this.RemoveTimer();
    cell.findChild<Label>('name').text = this.goods?.name ?? '';
    cell.findChild<Label>('price').text = record.price;
    showTimeLeft(cell.findChild('labTime'), record, timeColor);
  }

  RemoveTimer() {
    stopClocks([this.nodeItem]);
  }

  showUnsaleView() {
    if (this.goods) market().ShowUnSailTip(this.goods);
  }
}
