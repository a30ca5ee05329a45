import { call, type Fn } from '../base/events';
import { Rect } from '../base/geometry';
import { createNode, type LayoutNode } from '../layouts/buildLayout';
import type { TapEvent } from '../nodes/inputEvents';
import type { Sprite } from '../nodes/Sprite';
import { eyes } from '../stage/LastTap';
import { Tween } from '../time/Tween';
import { ScrollBox } from './ScrollBox';

/** How far a scrolling list still draws beyond its sides, so that the glow around cells isn't cut off. */
const besides = 12;

/** How the elements lie: in lines of `across` each, of which `lines` have cells. */
interface Grid {
  across: number;
  lines: number;
  /** From one cell to the next. */
  stepX: number;
  stepY: number;
}

/**
 * Shows the elements of `array` in cells, which are all alike and used again while it scrolls.
 *
 * Setting `array` (also the same one again), a size or a count places the cells at once; `renderHandler` runs once for
 * each of them, in index order, shortly before the frame is drawn. So cells can be skinned or hidden right after the
 * assignment, and array and handler may come in either order. Drawing never changes a cell's `visible`.
 *
 * With a scroll bar there are cells for the visible page and one line more, and at least `repeatX` x `repeatY`. Without
 * one, a count of 0 means what fits the set size, or all elements when no size is set. Horizontal scrolling fills
 * column by column, all else row by row. A list without an array shows all cells of its template, unless it scrolls.
 *
 * `Row` is the type of the elements.
 */
export class List<Row = unknown, Cell extends Sprite = Sprite> extends ScrollBox {
  /** Runs when the selection changes, by tap or code. */
  selectHandler: Fn<[number]> | null = null;

  $array: Row[] | null = null;
  $template: LayoutNode | (new () => Cell) | null = null;
  $renderHandler: Fn<[cell: never, index: number]> | null = null;
  $mouseHandler: Fn<[TapEvent, number]> | null = null;
  $selectEnable = false;
  $selectedIndex = -1;
  $repeatX = 0;
  $repeatY = 0;
  $spaceX = 0;
  $spaceY = 0;
  /** Cells by number; element i lies in cell i % count, so that scrolling leaves the others alone. */
  $cells: Cell[] = [];
  /** The element of each cell; -1 for none. */
  $shown: number[] = [];
  /** The cells that wait for `renderHandler`. */
  $waiting = new Set<number>();
  $grid: Grid = { across: 1, lines: 0, stepX: 1, stepY: 1 };

  /** The elements; empty when none was set. */
  get array(): Row[] {
    return this.$array ?? [];
  }
  set array(elements: Row[] | null) {
    this.$array = elements ?? [];
    if (this.$selectedIndex >= this.$array.length) this.$selectedIndex = -1;
    this.$arrange();
  }

  /** What cells are made of: a part of a layout or a class. */
  get itemRender(): LayoutNode | (new () => Cell) | null {
    return this.$template;
  }
  set itemRender(template: LayoutNode | (new () => Cell) | null) {
    if (template === this.$template) return;
    this.$template = template;
    for (const cell of this.$cells) cell.destroy();
    this.$cells = [];
    this.$shown = [];
    this.$waiting.clear();
    this.$arrange();
  }

  /** Fills a cell with the element of an index. */
  get renderHandler(): Fn<[cell: never, index: number]> | null {
    return this.$renderHandler;
  }
  set renderHandler(handler: Fn<[cell: Cell, index: number]> | null) {
    this.$renderHandler = handler;
    if (this.$array) this.refresh();
  }

  /** Gets all pointer events of the cells. */
  get mouseHandler(): Fn<[TapEvent, number]> | null {
    return this.$mouseHandler;
  }
  set mouseHandler(handler: Fn<[TapEvent, number]> | null) {
    this.$mouseHandler = handler;
    this.$wakeCells();
  }

  /** A tap on a cell selects it. */
  get selectEnable(): boolean {
    return this.$selectEnable;
  }
  set selectEnable(value: boolean) {
    this.$selectEnable = value;
    this.$wakeCells();
  }

  /** -1 for none. A new array keeps it, unless it lies past the end. */
  get selectedIndex(): number {
    return this.$selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.$selectedIndex) return;
    this.$selectedIndex = index;
    call(this.selectHandler, index);
  }

  get repeatX(): number {
    return this.$repeatX;
  }
  set repeatX(count: number) {
    this.$repeatX = count;
    this.$arrange();
  }

  get repeatY(): number {
    return this.$repeatY;
  }
  set repeatY(count: number) {
    this.$repeatY = count;
    this.$arrange();
  }

  /** Between cells; may be negative. */
  get spaceX(): number {
    return this.$spaceX;
  }
  set spaceX(space: number) {
    this.$spaceX = space;
    this.$arrange();
  }

  get spaceY(): number {
    return this.$spaceY;
  }
  set spaceY(space: number) {
    this.$spaceY = space;
    this.$arrange();
  }

  /** The bar in use; null when the list doesn't scroll. */
  get scrollBar() {
    return this.vScrollBar ?? this.hScrollBar;
  }

  /** The cells in use, in the order of their elements. */
  get cells(): Cell[] {
    if (!this.$array) return this.$cells.slice();
    const numbers = this.$shown.map((_, number) => number).filter(number => this.$shown[number] >= 0);
    return numbers.sort((a, b) => this.$shown[a] - this.$shown[b]).map(number => this.$cells[number]);
  }

  /** The cell that shows an element now, or null. */
  getCell(index: number): Cell | null {
    return (index >= 0 && this.$cells[this.$shown.indexOf(index)]) || null;
  }

  /** The first element in view. */
  get firstIndex(): number {
    const bar = this.scrollBar;
    return bar ? Math.floor(bar.$hold(bar.$place) / this.$lineStep + 0.001) * this.$grid.across : 0;
  }

  /** Fills all cells anew before the frame is drawn, for when the elements have changed. */
  refresh() {
    if (!this.$template) return;
    this.$measure();
    this.$place(false);
    this.$shown.forEach((index, number) => {
      if (index >= 0 && this.$array) this.$drawLater(number);
    });
  }

  /** Runs `renderHandler` at once for the cells that wait for it. */
  renderNow() {
    const numbers = [...this.$waiting].sort((a, b) => this.$shown[a] - this.$shown[b]);
    const indexes = numbers.map(number => this.$shown[number]);
    this.$waiting.clear();
    numbers.forEach((number, i) => {
      // A handler may have changed the list meanwhile.
      if (this.$shown[number] !== indexes[i] || this.$waiting.has(number)) return;
      this.$cells[number].standsFor = eyes.standsFor(this.array[indexes[i]]);
      call(this.$renderHandler, this.$cells[number], indexes[i]);
    });
  }

  changeItem(index: number, element: Row) {
    this.array[index] = element;
    const number = this.$shown.indexOf(index);
    if (number >= 0) this.$drawLater(number);
    else if (this.$template) this.$place(false);
  }

  addItem(element: Row) {
    this.$array ??= [];
    this.$array.push(element);
    if (!this.$template) return;
    this.$measure();
    this.$place(false);
  }

  removeItem(index: number) {
    this.array.splice(index, 1);
    this.array = this.array;
  }

  /** Brings the row or column of an element to the front. */
  scrollTo(index: number) {
    const bar = this.scrollBar;
    if (bar) bar.value = this.$placeOf(index);
  }

  /** As `scrollTo`, gliding. */
  tweenTo(index: number, ms = 200, done: Fn | null = null) {
    const bar = this.scrollBar;
    const values = bar ? { value: bar.$hold(this.$placeOf(index)) } : {};
    bar?.stopScroll();
    Tween.to(bar ?? {}, values, ms, { ease: 'sineInOut', done: done ?? undefined });
  }

  get $sideways() {
    return !this.$vBar && !!this.$hBar;
  }

  get $lineStep() {
    return this.$sideways ? this.$grid.stepX : this.$grid.stepY;
  }

  $placeOf(index: number) {
    return Math.floor(Math.max(0, index) / this.$grid.across) * this.$lineStep;
  }

  override $range(vertical: boolean) {
    if (vertical === this.$sideways) return 0;
    const lines = Math.ceil(this.array.length / this.$grid.across);
    const space = vertical ? this.$spaceY : this.$spaceX;
    return lines * this.$lineStep - space - (vertical ? this.height : this.width);
  }

  /** Works out the lines, and places and draws all cells anew. */
  $arrange() {
    if (!this.$template) return;
    this.$measure();
    this.$place(true);
    this.$cut();
    for (const bar of this.$bars) if (!bar.$drag && !bar.$moving) bar.value = bar.$value;
  }

  $measure() {
    const cell = this.$cells[0] ?? this.$makeCell(0);
    if (!cell) return;
    const stepX = Math.max(1, cell.width + this.$spaceX);
    const stepY = Math.max(1, cell.height + this.$spaceY);
    const { $repeatX, $repeatY, $width, $height } = this;
    const fitX = $width > 0 ? Math.max(1, Math.floor(($width + this.$spaceX + 0.5) / stepX)) : 0;
    const fitY = $height > 0 ? Math.max(1, Math.floor(($height + this.$spaceY + 0.5) / stepY)) : 0;
    const count = this.$array ? this.$array.length : 0;
    if (this.scrollBar) {
      const [across, repeat, size, step] = this.$sideways
        ? [$repeatY || fitY, $repeatX, $width, stepX]
        : [$repeatX || fitX, $repeatY, $height, stepY];
      const page = size > 0 ? Math.ceil(size / step) + 1 : repeat ? repeat + 1 : count;
      this.$grid = { across: across || 1, lines: Math.max(repeat, page), stepX, stepY };
    } else {
      const across = $repeatX || fitX || ($repeatY ? Math.ceil(count / $repeatY) : fitY ? 1 : count) || 1;
      const template = $repeatX || $repeatY ? 1 : 0;
      this.$grid = { across, lines: $repeatY || fitY || Math.ceil(count / across) || template, stepX, stepY };
    }
  }

  $makeCell(number: number) {
    const template = this.$template!;
    const cell = typeof template === 'function' ? new template() : createNode<Cell>(template);
    if (!cell) return null;
    cell.name = `item${number}`;
    cell.visible = false;
    cell.isOneThing = true;
    cell.$watcher = (e: TapEvent) => this.$cellEvent(number, e);
    cell.solid ||= this.$selectEnable || !!this.$mouseHandler;
    this.$cells[number] = cell;
    this.$shown[number] = -1;
    return this.content.addChild(cell);
  }

  $wakeCells() {
    if (this.$selectEnable || this.$mouseHandler) for (const cell of this.$cells) cell.solid = true;
  }

  $cellEvent(number: number, e: TapEvent) {
    const index = this.$shown[number];
    if (index < 0) return;
    if (e.type === 'click' && this.$selectEnable) this.selectedIndex = index;
    call(this.$mouseHandler, e, index);
  }

  /** Gives the cells their elements and places. Cells that keep their element are drawn again only if `all`. */
  $place(all: boolean) {
    const { across, lines, stepX, stepY } = this.$grid;
    const count = across * lines;
    const bar = this.scrollBar;
    const length = this.$array ? this.$array.length : bar ? 0 : count;
    const lastLine = Math.max(0, Math.ceil(length / across) - lines);
    const line = bar ? Math.min(lastLine, Math.max(0, Math.floor(bar.$place / this.$lineStep))) : 0;
    const from = line * across;
    for (let number = this.$cells.length; number < count; number++) if (!this.$makeCell(number)) return;

    const overlap = this.$spaceX < 0 || this.$spaceY < 0;
    for (let number = 0; number < this.$cells.length; number++) {
      // The element of the window that belongs to this cell.
      const index = number < count ? from + ((((number - from) % count) + count) % count) : length;
      const cell = this.$cells[number];
      if (index >= length) {
        this.$shown[number] = -1;
        this.$waiting.delete(number);
        cell.visible = false;
        continue;
      }
      const moved = index !== this.$shown[number];
      if (!moved && !all) continue;
      this.$shown[number] = index;
      const along = Math.floor(index / across);
      const beside = index % across;
      cell.x = (this.$sideways ? along : beside) * stepX + cell.pivotX * cell.scaleX;
      cell.y = (this.$sideways ? beside : along) * stepY + cell.pivotY * cell.scaleY;
      if (overlap) cell.zOrder = index;
      cell.visible = true;
      if (this.$array) this.$drawLater(number);
    }
  }

  $drawLater(number: number) {
    this.$waiting.add(number);
    this.timer.later(this, this.renderNow);
  }

  override $scrolled() {
    super.$scrolled();
    if (this.$template && this.$array) this.$place(false);
  }

  override $resized() {
    super.$resized();
    this.$arrange();
  }

  override get $window() {
    return this.$sideways
      ? new Rect(0, -besides, this.width, this.height + 2 * besides)
      : new Rect(-besides, 0, this.width + 2 * besides, this.height);
  }

  override get $contentWidth() {
    const { across, lines, stepX } = this.$grid;
    return Math.max(0, (this.$sideways ? this.$repeatX || lines : across) * stepX - this.$spaceX);
  }
  override get $contentHeight() {
    const { across, lines, stepY } = this.$grid;
    return Math.max(0, (this.$sideways ? across : this.$repeatY || lines) * stepY - this.$spaceY);
  }
}
