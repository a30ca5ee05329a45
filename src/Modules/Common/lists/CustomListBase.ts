import { Dictionary } from '../../../Common';
import { call, Handler, type List, type Sprite, type TapEvent } from '../../../engine';

/** Draws the elements of a list into one of its cells. */
export class CustomListItem {
  /** The element that the cell shows. */
  Index = -1;
  private rootNode: Sprite;
  private isSelect = false;

  /** Once, when the cell is first drawn. */
  Init(rootNode: Sprite) {
    this.rootNode = rootNode;
    this.isSelect = false;
  }

  /** For what must end with the cell. */
  Clean() {}

  get RootNode(): Sprite {
    return this.rootNode;
  }

  get IsSelect() {
    return this.isSelect;
  }

  SetData(_data: unknown) {}

  ChangeSelectState(isSelect: boolean) {
    this.isSelect = isSelect;
  }
}

/** A list whose cells are drawn by objects of a class, one for each cell. */
export class CustomListBase<I extends CustomListItem = CustomListItem> {
  /** The items, by the names of their cells. */
  readonly ItemDict = new Dictionary<I>();
  private clickIndex = -1;
  private clicked: Handler | null = null;

  /** With a skin, '' included, elements can be chosen; if `isH` is given too, the list scrolls. */
  constructor(
    readonly List: List,
    private itemCls: new () => I,
    isH: boolean | null = null,
    scrollBarSkin: string | null = null,
  ) {
    if (scrollBarSkin != null) {
      if (isH != null) this.SetScrollBar(isH, scrollBarSkin);
      List.selectEnable = true;
    }
    List.renderHandler = (cell, index) => this.RenderListItemFunc(cell, index);
    List.mouseHandler = (e, index) => this.MouseListItemFunc(e, index);
  }

  get ListArray(): Parameters<I['SetData']>[0][] {
    return this.List.array;
  }
  set ListArray(list: Parameters<I['SetData']>[0][]) {
    this.List.array = list;
  }

  /** What was clicked last; -1 for nothing. Setting it draws that element alone. */
  get SelectIndex(): number {
    return this.clickIndex;
  }
  set SelectIndex(index: number) {
    this.clickIndex = index;
    if (index in this.ListArray) this.List.changeItem(index, this.ListArray[index]);
  }

  SetClickItemCB(func: (index: number) => void, caller: unknown = null) {
    this.clicked = new Handler(caller ?? this, func);
  }

  RenderListItemFunc(cell: Sprite | null, index: number) {
    if (!cell || index >= this.ListArray.length) return;
    let item = this.ItemDict.get(cell.name);
    if (!item) {
      item = new this.itemCls();
      item.Init(cell);
      this.ItemDict.set(cell.name, item);
    }
    item.Index = index;
    this.draw(item);
  }

  MouseListItemFunc(e: TapEvent, index: number) {
    if (e.type === 'click' && index < this.ListArray.length) this.OnClickListItemCB(index);
  }

  OnClickListItemCB(index: number) {
    this.clickIndex = index;
    call(this.clicked, index);
  }

  /** Shows an element as chosen, without drawing anything anew. */
  ChangeSelectUI(index: number) {
    this.items.find(item => item.Index === index)?.ChangeSelectState(true);
  }

  /** Draws all cells that show within this call. */
  ForceUpdateAllItems() {
    for (const item of this.items) {
      // The array may have become shorter since the cells were drawn.
      if (item.RootNode?.visible && item.Index < this.ListArray.length) this.draw(item);
    }
  }

  Clean() {
    for (const item of this.items) item.Clean();
  }

  ClearItemDict() {
    this.Clean();
    this.ItemDict.clear();
  }

  Show(isShow: boolean) {
    this.List.visible = isShow;
  }

  /** The list scrolls by dragging, and never shows a bar. */
  SetScrollBar(isH: boolean, _skin?: string) {
    if (isH) this.List.hScrollBarSkin = '';
    else this.List.vScrollBarSkin = '';
  }

  private get items(): I[] {
    return this.ItemDict.getEntrys().map(entry => entry.getValue());
  }

  private draw(item: I) {
    item.SetData(this.ListArray[item.Index]);
    item.ChangeSelectState(item.Index === this.clickIndex);
  }
}
