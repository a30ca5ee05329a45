import { createNode, type LayoutNode, type Sprite } from '../../../engine';
import { CommonViewObj } from './CommonViewObj';

/** One of several like parts of a screen. */
export class GroupIconItem extends CommonViewObj {
  /** Not known yet in `Init`. */
  itemID: number;

  /** `data` is null past the end of the list. */
  SetData(_data: unknown) {
    this.UpdatePos();
  }

  /** Places the node by `itemID`. */
  UpdatePos() {}
}

type DataOf<Item extends GroupIconItem> = Parameters<Item['SetData']>[0];

/** Shows a list of any length with the parts that a layout has, and copies of them. */
export class GroupIconView<Item extends GroupIconItem = GroupIconItem> extends CommonViewObj {
  private _maxCount = 5;
  private _iconItems: Item[] = [];
  private _iconPrefab: LayoutNode | null = null;
  private _iconDatas: DataOf<Item>[] | null = null;

  constructor(
    rootNode: Sprite,
    private _itemClass: new (node: Sprite) => Item,
  ) {
    super(rootNode);
    for (const child of rootNode.children) this.addItem(child);
  }

  /** What new items are made from. */
  set IconItemPrefab(prefab: LayoutNode | null) {
    this._iconPrefab = prefab;
  }

  /** How many items are in use; the others hide. */
  set MaxCount(count: number) {
    this._maxCount = count;
    while (this._iconItems.length < count) this.addItem(this._rootNode.addChild(createNode(this._iconPrefab!)));
    for (const item of this._iconItems) item.Show(item.itemID < count);
  }

  get Items(): Item[] {
    return this._iconItems;
  }

  SetIconDatas(datas: DataOf<Item>[]) {
    this._iconDatas = datas;
    this.UpdateIconShow();
  }

  UpdateIconShow() {
    for (const item of this._iconItems.slice(0, this._maxCount)) item.SetData(this._iconDatas?.[item.itemID] ?? null);
  }

  UpdateIndexItem(index: number, data: DataOf<Item>) {
    if (!this._iconDatas || index >= this._iconDatas.length || !this._iconItems[index]) return;
    this._iconDatas[index] = data;
    this._iconItems[index].SetData(data);
  }

  private addItem(node: Sprite) {
    const item = new this._itemClass(node);
    item.itemID = this._iconItems.length;
    this._iconItems.push(item);
  }
}
