import { adapters } from './adapters';
import { Box } from './box';
import { call, type Fn } from './events';
import { Rect } from './geometry';
import { Picture } from './picture';
import { Sprite } from './sprite';
import { Tween } from './tween';

/** How far contents give way at an end whose bar has no `springDistance`. The value stays within the range then. */
const softEnd = 60;
/** Slower than this, in pixels a millisecond, nothing rolls. */
const slowest = 0.03;
const fastest = 8;
const refresh = 1000 / 60;

/**
 * One axis of a panel or list. It scrolls as a phone does: dragged, rolling on, springing back. `visible`,
 * `mouseEnabled` and `wheel` leave dragging alone; `touchScroll` switches it.
 */
export class ScrollBar extends Sprite {
  /** Runs at once with the value, on real changes only; during drags past an end with values outside the range. */
  changeHandler: Fn<[number]> | null = null;
  touchScroll = true;
  wheel = true;
  /** The part of its speed that a roll keeps from one 60th of a second to the next. */
  rollRatio = 0.95;
  /** Milliseconds for the way back from past an end. */
  springTime = 200;
  /** How far past an end the value may go. */
  springDistance = 0;

  $min = 0;
  /** Set by code; else the range follows the content. */
  $max: number | null = null;
  $value = 0;
  /** Where the content stands: the value, or somewhat past an end. */
  $place = 0;
  $speed = 0;
  $spring: Tween | null = null;
  /** While dragged: the place as it would be without ends, where the finger was, and the last moves. */
  $drag: { place: number; finger: number; moves: { time: number; place: number }[] } | null = null;
  $thumb: Picture | null = null;

  constructor(
    readonly $box: ScrollBox,
    readonly isVertical: boolean,
  ) {
    super();
  }

  /** Pixels from the start. Written by code it is held within the range and ends all rolling; a drag goes on from it. */
  get value(): number {
    return this.$value;
  }
  set value(value: number) {
    const place = this.$hold(Number(value) || 0);
    if (this.$drag) Object.assign(this.$drag, { place, moves: [] });
    else this.$halt();
    this.$move(place);
  }

  get min(): number {
    return this.$min;
  }
  set min(value: number) {
    this.$min = value;
    this.$box.$settleLater();
  }

  /** Follows the content. Set by code it stays until `refresh`; the value keeps within it from the end of the frame. */
  get max(): number {
    return this.$max ?? Math.max(this.$min, this.$box.$range(this.isVertical));
  }
  set max(value: number) {
    this.$max = value;
    this.$box.$settleLater();
  }

  /** Ends drag, roll and spring where they stand. */
  stopScroll() {
    this.$halt();
    if (this.$value !== this.$place) this.$springBack();
  }

  get $canScroll() {
    return this.max > this.$min;
  }

  get $moving() {
    return Math.abs(this.$speed) > 0.1 || this.$spring?.running === true;
  }

  $halt() {
    this.$speed = 0;
    this.$drag = null;
    this.$spring?.stop();
    this.$spring = null;
    this.timer.stop(this, this.$roll);
  }

  $hold(place: number) {
    return Math.max(this.$min, Math.min(this.max, place));
  }

  $move(place: number) {
    this.$place = place;
    const value = this.springDistance > 0 ? place : this.$hold(place);
    const changed = value !== this.$value;
    this.$value = value;
    this.$box.$scrolled();
    if (changed) call(this.changeHandler, value);
  }

  get $finger() {
    return this.isVertical ? this.$box.mouseY : this.$box.mouseX;
  }

  $startDrag() {
    Tween.stopAll(this);
    this.$halt();
    this.$drag = { place: this.$place, finger: this.$finger, moves: [{ time: adapters.time(), place: this.$place }] };
  }

  $followFinger() {
    const { $drag: drag, $finger: finger } = this;
    if (!drag || !this.touchScroll) return;
    drag.place += drag.finger - finger;
    drag.finger = finger;
    const time = adapters.time();
    drag.moves = drag.moves.filter(move => time - move.time < 100);
    drag.moves.push({ time, place: drag.place });
    this.$move(this.$giveWay(drag.place));
  }

  /** Past an end, the content follows less and less. */
  $giveWay(place: number) {
    const inside = this.$hold(place);
    const limit = this.springDistance || softEnd;
    const past = Math.abs(place - inside) * 0.55;
    return inside + Math.sign(place - inside) * limit * (1 - 1 / (past / limit + 1));
  }

  $endDrag() {
    const { $drag: drag } = this;
    this.$drag = null;
    if (!drag) return;
    const time = adapters.time();
    const first = drag.moves.find(move => time - move.time < 100);
    const last = drag.moves[drag.moves.length - 1];
    // A finger that rested before it left throws nothing.
    if (first && time - last.time < 50) {
      const speed = (last.place - first.place) / Math.max(refresh, time - first.time);
      this.$speed = Math.max(-fastest, Math.min(fastest, speed));
    }
    if (this.$place !== this.$hold(this.$place)) this.$springBack();
    else if (Math.abs(this.$speed) > slowest) this.timer.everyFrames(1, this, this.$roll);
  }

  $roll() {
    const { delta } = this.timer;
    const outside = this.$place !== this.$hold(this.$place);
    const kept = (outside ? 0.75 : Math.min(0.999, Math.max(0.01, this.rollRatio))) ** (delta / refresh);
    const place = this.$place + this.$speed * delta * ((1 + kept) / 2);
    this.$speed *= kept;
    const limit = this.springDistance || softEnd;
    const held = Math.max(this.$min - limit, Math.min(this.max + limit, place));
    if (outside && (held !== place || Math.abs(this.$speed) < 0.3)) return this.$springBack();
    if (Math.abs(this.$speed) > slowest) return this.$move(held);
    this.$halt();
    this.$move(Math.round(held));
  }

  $springBack() {
    this.$halt();
    const ease = (t: number) => 1 - (1 - t) ** 3;
    this.$spring = Tween.to(this, { $spot: this.$hold(this.$place) }, this.springTime, { ease });
  }

  /** The place, for the spring. */
  get $spot() {
    return this.$place;
  }
  set $spot(place: number) {
    this.$move(place);
  }

  // The look

  get skin(): string {
    return this.$thumb?.skin ?? '';
  }
  set skin(path: string | null) {
    if (!path) {
      this.$thumb?.destroy();
      this.$thumb = null;
      return;
    }
    if (!this.$thumb) {
      this.$thumb = this.addChild(new Picture());
      this.$thumb.on('loaded', this, this.$showPlace, []);
    }
    this.$thumb.skin = path;
  }

  /** Puts the thumb where the content stands. */
  $showPlace() {
    const thumb = this.$thumb;
    if (!thumb) return;
    const { $box: box, isVertical, max, $min: min } = this;
    const view = isVertical ? box.height : box.width;
    const part = view / (view + max - min);
    const length = Math.max(40, view * part);
    const at = max > min ? ((this.$hold(this.$place) - min) / (max - min)) * (view - length) : 0;
    thumb.visible = max > min;
    // Its ends stay round.
    const { width = 0, height = 0 } = thumb.texture ?? {};
    thumb.sizeGrid = isVertical ? `${width / 2},0,${width / 2},0` : `0,${height / 2},0,${height / 2}`;
    if (isVertical) Object.assign(thumb, { height: length, x: box.width - thumb.width, y: at });
    else Object.assign(thumb, { width: length, y: box.height - thumb.height, x: at });
  }
}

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

  /** A side without a set size is open. */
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

  override sortChildren(compare: (a: any, b: any) => number) {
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
