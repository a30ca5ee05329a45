import { clamp } from '../../../Common';
import {
  Box,
  call,
  clock,
  createNode,
  type Fn,
  type LayoutNode,
  Panel,
  type Sprite,
  set,
  stage,
  Tween,
} from '../../../engine';
import { CellRange } from './CellRange';

/**
 * A row of cells that swell in one place and come to rest there. Its layout has a cell, and a scroll bar for its
 * direction.
 */
export class ScaleList<Row = unknown, Cell extends Sprite = Sprite> extends Panel {
  /** For the compiler only. */
  declare readonly $cells: Cell[];

  itemRender: LayoutNode | null = null;
  isVertical = false;
  /** Between two cells. */
  space = 0;
  /** The size of the cell in focus. */
  maxScale = 1;
  /** The place in focus, counted in cells from the start. */
  scaleIndex = 0;
  /** Doesn't run for a new array. */
  onSelectIndexChange: Fn<[index: number]> | null = null;

  /** The size of a cell at rest. */
  itemWidth = 0;
  itemHeight = 0;
  /** From where to where the place in focus reaches. */
  minValue = 0;
  maxValue = 0;

  private _array: Row[] | null = null;
  private _renderHandler: Fn<[cell: never, index: number]> | null = null;
  private _selectIndex = 0;
  private _listContent = this.addChild(new Box());
  private cells = new CellRange<Sprite>(
    () => this.createItem(),
    (cell, isShow) => {
      cell.visible = isShow;
    },
  );
  /** On the way to the selected cell. */
  private tween: Tween | null = null;
  private downValue = 0;
  private downTime = 0;

  constructor() {
    super();
    this.timer.later(this, this.takeBar);
  }

  get array(): Row[] | null {
    return this._array;
  }
  set array(array: Row[] | null) {
    if (!array) return;
    this._array = array;
    this.initData(array);
  }

  get renderHandler(): Fn<[cell: never, index: number]> | null {
    return this._renderHandler;
  }
  set renderHandler(handler: Fn<[cell: Cell, index: number]> | null) {
    this._renderHandler = handler;
  }

  /** Setting it makes the list glide there. */
  get selectIndex(): number {
    return this._selectIndex;
  }
  set selectIndex(value: number) {
    if (!this._array) return;
    const index = this.hold(value);
    const count = Math.max(1, Math.abs(index - this._selectIndex));
    this.select(index);
    // The handler may have selected another cell.
    if (index === this._selectIndex) this.glideTo(index * this.step, 200 * count);
  }

  jumpToIndex(value: number) {
    if (!this._array) return;
    const index = this.hold(value);
    this.stopTween();
    this.bar.value = index * this.step;
    this.select(index);
  }

  refreshList() {
    this.timer.later(this, this.changeCells);
    this.timer.later(this, this.reRenderAllItem);
  }

  reRenderAllItem() {
    this.cells.each((cell, index) => this.renderCell(cell, index));
  }

  private renderCell(cell: Sprite, index: number) {
    call(this._renderHandler, cell, index);
  }

  private get bar() {
    return this.isVertical ? this.vScrollBar : this.hScrollBar;
  }

  private get length() {
    return this.isVertical ? this.itemHeight : this.itemWidth;
  }

  private get step() {
    return this.length + this.space;
  }

  private hold(index: number) {
    return clamp(index, 0, this._array!.length - 1);
  }

  private select(index: number) {
    if (index === this._selectIndex) return;
    this._selectIndex = index;
    call(this.onSelectIndexChange, index);
  }

  /** The layout has set everything by now. */
  private takeBar() {
    const { bar } = this;
    if (!bar) return;
    set(bar, { visible: false, mouseEnabled: false, wheel: false });
    bar.changeHandler = () => this.onScrollValueChange();
    this.on('press', this, this.onMouseDown);
  }

  private initData(array: Row[]) {
    this.scaleIndex = Math.max(0, this.scaleIndex);
    const { width, height } = this.cells.sample;
    this.itemWidth = width;
    this.itemHeight = height;
    const long = this.step * (array.length - 1);
    this._listContent.width = this.isVertical ? width * this.maxScale : long + this.width;
    this._listContent.height = this.isVertical ? long + this.height : height * this.maxScale;
    this.minValue = this.scaleIndex * this.length + (this.scaleIndex + 1) * this.space;
    this.maxValue = this.minValue + this.length;
    this._selectIndex = 0;
    this.stopTween();
    this.scrollTo();
    this.refresh();
    this.onScrollValueChange();
  }

  private createItem(): Sprite {
    const cell: Sprite = this._listContent.addChild(createNode(this.itemRender!));
    // It grows towards the end of the list.
    if (this.isVertical) cell.pivotY = 0;
    else cell.pivotX = 0;
    return cell;
  }

  private onScrollValueChange() {
    this.timer.later(this, this.changeCells);
  }

  private changeCells() {
    if (!this._array) return;
    const { length, step, space, minValue, maxValue, maxScale } = this;
    const from = this.bar.value;
    const end = from + (this.isVertical ? this.height : this.width);
    const first = from < minValue ? 0 : Math.floor((from - minValue) / step);
    const places: { at: number; scale: number }[] = [];
    let at = minValue + first * step - space;
    for (let index = first; index < this._array.length && at < end; index++) {
      // The more of a cell lies in focus, the larger it is, and the further it pushes the others.
      const start = minValue + index * step;
      const inFocus = Math.min(start + length, from + maxValue) - Math.max(start, from + minValue);
      const scale = 1 + (Math.max(0, inFocus) / length) * (maxScale - 1);
      places.push({ at, scale });
      at += scale * length + space;
    }
    this.cells.move(first, first + places.length - 1, (cell, index) => this.renderCell(cell, index));
    this.cells.used.forEach((cell, i) => {
      const { at, scale } = places[i];
      cell.scaleX = cell.scaleY = scale;
      if (this.isVertical) cell.y = at;
      else cell.x = at;
      // Later ones lie above.
      this._listContent.setChildIndex(cell, i);
    });
  }

  private onMouseDown() {
    if (!this._array) return;
    // Pressed on its way, the list arrives before it can be dragged.
    this.downValue = this.tween ? this._selectIndex * this.step : this.bar.value;
    this.downTime = clock.now;
    stage.once('release', this, this.onMouseUp);
    stage.once('out', this, this.onMouseUp);
  }

  private onMouseUp() {
    stage.off('release', this, this.onMouseUp);
    stage.off('out', this, this.onMouseUp);
    if (this.tween || this.destroyed) return;
    this.bar.stopScroll();
    const offset = this.downValue - this.bar.value;
    if (!offset) return;
    const isFar = Math.abs(offset) >= 0.3 * this.length || clock.now - this.downTime <= 400;
    const count = isFar ? Math.max(1, Math.round(Math.abs(offset) / this.step)) : 0;
    this.selectIndex -= Math.sign(offset) * count;
  }

  private glideTo(value: number, time: number) {
    this.stopTween();
    if (this.bar.value === value) return;
    this.bar.touchScroll = false;
    this.tween = Tween.to(this.bar, { value }, time, { done: () => this.stopTween() });
  }

  private stopTween() {
    this.tween?.stop();
    this.tween = null;
    if (this.bar) this.bar.touchScroll = true;
  }
}
