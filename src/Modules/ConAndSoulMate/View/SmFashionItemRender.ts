import { type Label, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonItem } from '../../Package/View/CommonItem';
import { mates } from '../ConAndSoulManager';
import { fashionRow } from '../lookups';
import { solidStars } from './showing';

interface FashionEntry {
  id: number;
  equiped: boolean;
  clickHandler: (fashionId: number) => void;
}

/** A fashion in a soul mate's wardrobe. */
export class SmFashionItemRender extends BaseItemRender {
  private readonly item: CommonItem = this.nodeItem.findChild('itemContainer').addChild(new CommonItem(false));
  private readonly stars = solidStars(this.nodeItem.findChild('starNode'), 'Common');

  SetData(entry: FashionEntry) {
    const { nodeItem, stars } = this;
    const { id } = entry;
    const row = fashionRow(id, 0);
    if (!row) return;
    const held = mates().GetFashionData(id);
    const canGoOn = held ? mates().CanUpgradeFashion(id) : mates().CanActivateFashion(id);
    const hint = canGoOn ? { text: '可激活', color: '#4af48a' } : { text: row.activateHint, color: '#ef903c' };
    this.item.setDataByTypeId(row.items[0][1]);
    nodeItem.findChild<Label>('textName').text = row.name;
    nodeItem.findChild('wornMark').visible = entry.equiped;
    nodeItem.findChild('ImagePointRed').visible = canGoOn;
    set(nodeItem.findChild<Label>('textActivate'), hint, { visible: !held });
    stars.Show(!!held?.star);
    stars.MaxStarCount = row.maxStar;
    stars.NowStarNum = held?.star ?? 0;
    nodeItem.on('click', this, this.onClick, [entry]);
  }

  private onClick({ id, clickHandler }: FashionEntry) {
    clickHandler(id);
  }
}
