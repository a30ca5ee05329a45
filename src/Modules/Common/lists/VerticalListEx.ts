import { Box, call, createNode, type Fn, type LayoutNode, Panel, type Sprite, set } from '../../../engine';
import { CellRange } from './CellRange';

/** Drives the node of a row. */
export interface Row<Entry = unknown> {
  /** By the entry alone: one row measures for all. */
  calHeight(data: Entry): number;
  setVisible(visible: boolean): void;
  setPos(x: number, y: number): void;
  onDispose(): void;
}

/** A list whose rows are as high as their entries need. Its layout has a row, and a vertical scroll bar. */
export class VerticalListEx<Entry = unknown, R extends Row<Entry> = Row<Entry>> extends Panel {
  itemRender: LayoutNode | null = null;
  spaceY = 0;
  private _array: Entry[] | null = null;
  private _itemCreator: (new (node: never) => R) | null = null;
  private _renderHandler: Fn<[row: never, data: never]> | null = null;
  private _listContent = this.addChild(new Box());
  /** The top of each row. */
  private _yList: number[] = [];
  private rows = new CellRange<Row<Entry>>(
    () => this.createItem(),
    (row, isShow) => row.setVisible(isShow),
  );

  constructor() {
    super();
    this.timer.later(this, this.takeBar);
  }

  /** Comes before the first array. */
  set itemCreator(creator: new (node: never) => R) {
    this._itemCreator = creator;
  }

  get renderHandler(): Fn<[row: never, data: never]> | null {
    return this._renderHandler;
  }
  set renderHandler(handler: Fn<[row: R, data: Entry]> | null) {
    this._renderHandler = handler;
  }

  get array(): Entry[] | null {
    return this._array;
  }
  set array(array: Entry[] | null) {
    if (!array) return;
    this._array = array;
    this.initData(array);
  }

  /** Fills the rows anew; their heights stay. */
  refreshList() {
    this.rows.each((row, index) => this.render(row, index));
  }

  override destroy(withChildren = true) {
    if (this.destroyed) return;
    for (const row of this.rows.all) row.onDispose();
    super.destroy(withChildren);
  }

  /** The layout has set everything by now. */
  private takeBar() {
    const bar = this.vScrollBar;
    if (!bar) return;
    set(bar, { visible: false, mouseEnabled: false, wheel: false });
    bar.changeHandler = value => this.onScrollValueChange(value);
  }

  private initData(array: Entry[]) {
    this._yList = [];
    if (!this._itemCreator) return;
    this.rows.clear();
    const { sample } = this.rows;
    let y = 0;
    for (const data of array) {
      this._yList.push(y);
      y += sample.calHeight(data) + this.spaceY;
    }
    this._listContent.height = Math.max(this.height, y - this.spaceY);
    this.refresh();
    this.onScrollValueChange(this.vScrollBar.value);
  }

  private createItem(): R {
    const node: Sprite = this._listContent.addChild(createNode(this.itemRender!));
    return new this._itemCreator!(node as never);
  }

  private onScrollValueChange(value: number) {
    const first = Math.max(
      0,
      this._yList.findLastIndex(y => y <= value),
    );
    const last = this._yList.findLastIndex(y => y <= value + this.height);
    this.rows.move(first, last, (row, index) => {
      row.setPos(0, this._yList[index]);
      this.render(row, index);
    });
  }

  private render(row: Row<Entry>, index: number) {
    call(this._renderHandler, row, this._array![index]);
  }
}
