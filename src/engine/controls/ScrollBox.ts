import { Rect } from '../base/geometry';
import { Box } from '../nodes/Box';
import type { Sprite } from '../nodes/Sprite';
import { ScrollBar } from './ScrollBar';

/** What Panel and List share: a content that moves behind the box, and the bars. */
export abstract class ScrollBox extends Box {
  readonly content = new Box();
  $hBar: ScrollBar | null = null;
  $vBar: ScrollBar | null = null;

  constructor() {
    super();
    super.addChildAt(this.content, 0);
  }

  /** How far the content can move. */
  abstract $range(vertical: boolean): number;

  /** The skin of a bar makes its axis scroll. '' counts, and draws nothing. */
  get hScrollBarSkin(): string {
    return this.$hBar?.skin ?? '';
  }
  set hScrollBarSkin(skin: string | null) {
    this.$hBar = this.$setBar(this.$hBar, skin, false);
    this.$resized();
  }

  get vScrollBarSkin(): string {
    return this.$vBar?.skin ?? '';
  }
  set vScrollBarSkin(skin: string | null) {
    this.$vBar = this.$setBar(this.$vBar, skin, true);
    this.$resized();
  }

  /** Null without a skin. */
  get hScrollBar(): ScrollBar {
    return this.$hBar!;
  }
  get vScrollBar(): ScrollBar {
    return this.$vBar!;
  }

  $setBar(bar: ScrollBar | null, skin: string | null, vertical: boolean) {
    if (skin == null) {
      bar?.destroy();
      bar = null;
    } else {
      if (!bar) {
        bar = new ScrollBar(this, vertical);
        super.addChildAt(bar, this.$children.length);
        this.solid = true;
      }
      bar.skin = skin;
    }
    return bar;
  }

  get $bars(): ScrollBar[] {
    return [this.$hBar, this.$vBar].filter(bar => bar !== null);
  }

  /** The content has moved. */
  $scrolled() {
    this.content.x = this.$hBar ? -this.$hBar.$place : 0;
    this.content.y = this.$vBar ? -this.$vBar.$place : 0;
    for (const bar of this.$bars) bar.$showPlace();
  }

  /** Brings the values into their ranges at the end of the frame. */
  $settleLater() {
    if (this.$hBar || this.$vBar) this.timer.later(this, this.$settle);
  }

  $settle() {
    for (const bar of this.$bars) {
      if (bar.$drag || bar.$moving || bar.$place === bar.$hold(bar.$place)) bar.$showPlace();
      else bar.value = bar.$place;
    }
  }

  override $resized() {
    super.$resized();
    this.$cut();
    this.$settleLater();
  }

  /** Shows only what lies in the window, once there is a bar. */
  $cut() {
    const { $window: next, clip } = this;
    if (!this.$hBar && !this.$vBar) this.clip = null;
    else if (!clip || clip.x !== next.x || clip.right !== next.right || clip.bottom !== next.bottom) this.clip = next;
  }

  /** The area in which the content shows: endless along a side whose size isn't set. */
  get $window() {
    return new Rect(0, 0, this.$width >= 0 ? this.$width : 1e4, this.$height >= 0 ? this.$height : 1e4);
  }

  // Scrolling by finger and wheel

  /** The bars that take a movement. */
  $along(x: number, y: number) {
    const free = (bar: ScrollBar | null): bar is ScrollBar => !!bar?.touchScroll && bar.$canScroll;
    const main = Math.abs(y) >= Math.abs(x) ? this.$vBar : this.$hBar;
    return free(main) ? this.$bars.filter(free) : [];
  }

  override $takesDrag(x: number, y: number) {
    return this.$along(x, y).length > 0;
  }

  /** A finger on rolling contents stops and holds them, and clicks nothing. */
  override get $rolls() {
    return this.$bars.some(bar => bar.touchScroll && bar.$moving);
  }

  override $startScroll() {
    for (const bar of this.$bars) if (bar.touchScroll && bar.$canScroll) bar.$startDrag();
  }

  override $scroll() {
    for (const bar of this.$bars) bar.$followFinger();
  }

  override $endScroll() {
    for (const bar of this.$bars) bar.$endDrag();
  }

  override $onWheel(distance: number) {
    const bar = this.$vBar ?? this.$hBar;
    if (!bar?.wheel || !bar.$canScroll) return false;
    bar.value += distance;
    return true;
  }

  // Children go into the content

  override get children(): readonly Sprite[] {
    return this.content.children;
  }

  override addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, this.content.children.length);
  }

  override addChildAt<T extends Sprite>(child: T, index: number): T {
    this.$settleLater();
    return this.content.addChildAt(child, index);
  }

  override removeChild(child: Sprite) {
    if (child?.$parent === this) return super.removeChild(child);
    this.$settleLater();
    this.content.removeChild(child);
  }

  override getChildIndex(child: Sprite) {
    return this.content.getChildIndex(child);
  }

  override setChildIndex(child: Sprite, index: number) {
    this.content.setChildIndex(child, index);
  }

  override sortChildren(compare: (a: Sprite, b: Sprite) => number) {
    return this.content.sortChildren(compare);
  }
}

/** A window onto contents that may be larger. What is added lies in `content`. */
export class Panel extends ScrollBox {
  override $range(vertical: boolean) {
    return vertical ? this.content.height - this.height : this.content.width - this.width;
  }

  /** Works the ranges out anew, also those that code has set. */
  refresh() {
    for (const bar of this.$bars) bar.$max = null;
    this.$settle();
  }

  scrollTo(x = 0, y = 0) {
    if (this.$hBar) this.$hBar.value = x;
    if (this.$vBar) this.$vBar.value = y;
  }
}
