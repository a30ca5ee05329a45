/*
 * Shows the strategies as a grid of cells, six to a line, made when needed and reused. A click on
 * a cell tells its item and place to whoever listens. The selection isn't kept here: it is the
 * static `FightShopSelectItemID` of `Panel_Fight`, so after changing it `UpdateSelect` must be
 * called to move the mark.
 */
import { GetChildGlobalPos, tell, ViewUtil } from '../../../../Common';
import { type Label, type Picture, set } from '../../../../engine';
import { filters } from '../../../../Manager/FiltersManager';
import * as ui from '../../../../ui';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { Panel_Fight } from '../Panel_Fight';
import { EventClickShopItem, type ShopListItemData } from './events';
import { showItemIcon } from './items';

const perLine = 6;
const step = 114;

class FightShopItem extends CommonViewObj {
  bizItem: ShopListItemData | null = null;

  protected override Init() {
    this.RootNode.findChild('Bg').on('click', this, this.OnClick);
  }

  SetData(item: ShopListItemData) {
    const cell = this.RootNode;
    this.bizItem = item;
    showItemIcon(cell.findChild<Picture>('ImgItem'), item.itemID);
    cell.findChild('ImgUsed').visible = item.used;
    // A number appears from two upwards; a single item or none shows no text.
    cell.findChild<Label>('TxtCount').text = item.count > 1 ? `x${item.count}` : '';
    this.ToGray(item.count <= 0 || item.used);
    this.UpdateSelect();
  }

  UpdateSelect() {
    this.RootNode.findChild('ImgSelect').visible = Panel_Fight.FightShopSelectItemID === this.bizItem?.itemID;
  }

  private ToGray(isGray: boolean) {
    for (const name of ['Bg', 'ImgItem']) filters().SpriteShowGrayFilter(isGray, this.RootNode.findChild(name));
  }

  private OnClick() {
    // A cell has nothing to tell until `SetData` has given it an item.
    if (this.bizItem) tell(EventClickShopItem, [this.bizItem, GetChildGlobalPos(this.RootNode)]);
  }
}

/** The player's strategies before a fight. Further lines grow upwards. */
export class ShopItemsView extends CommonViewObj {
  private readonly bg = this.RootNode.findChild('Bg');
  private readonly itemNode = this.RootNode.findChild('ItemNode');
  private readonly _items: FightShopItem[] = [];

  ShowItems(items: ShopListItemData[]) {
    while (this._items.length < items.length) this.NewItem();
    for (const [i, cell] of this._items.entries()) {
      cell.Show(i < items.length);
      if (items[i]) cell.SetData(items[i]);
    }
    // Up to six items need a height of 159 and seven need 276. An empty list gives 159 - 117 = 42.
    this.bg.height = 159 + (Math.ceil(items.length / perLine) - 1) * 117;
    this.setTip(items.length ? '请选择本场谈判使用的投资策略' : '暂无投资战略可用');
  }

  setTip(text: string) {
    this.RootNode.findChild<Label>('TxtTip').text = text;
  }

  UpdateSelect() {
    for (const cell of this._items) cell.UpdateSelect();
  }

  /** The upper edge. */
  get BgGlobalY() {
    // A sum of local offsets, so it is in the coordinates of the root's parent. The height is
    // subtracted because the background extends upwards from its y.
    return this.RootNode.y + this.bg.y - this.bg.height;
  }

  /**
   * In the coordinates of the root's parent, like `BgGlobalY`. An item without a cell gives the
   * place of `ItemNode` itself.
   */
  GetItemPosX(itemID: number) {
    return this.RootNode.x + this.itemNode.x + (this.cellOf(itemID)?.x ?? 0);
  }

  GetItemPosY(itemID: number) {
    return this.RootNode.y + this.itemNode.y + (this.cellOf(itemID)?.y ?? 0);
  }

  private cellOf(itemID: number) {
    return this._items.find(({ bizItem }) => bizItem?.itemID === itemID)?.RootNode;
  }

  private NewItem() {
    const index = this._items.length;
    const node = ViewUtil.CloneViewComp(ui.BusyCompetition.Panel_FightUI, 'ShopItemFab');
    // Index 7 is the second cell of the second line: x is 114 and y is -114, one line higher.
    set(node, { x: (index % perLine) * step, y: -Math.floor(index / perLine) * step });
    this._items.push(new FightShopItem(this.itemNode.addChild(node)));
  }
}
