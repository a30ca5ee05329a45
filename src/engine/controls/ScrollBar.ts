import { call, type Fn } from '../base/events';
import { set } from '../base/set';
import { adapters } from '../host/adapters';
import { Picture } from '../nodes/Picture';
import { Sprite } from '../nodes/Sprite';
import { scrolling } from '../time/clock';
import { Tween } from '../time/Tween';
import type { ScrollBox } from './ScrollBox';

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
  /** Of a roll, in pixels a millisecond. */
  $speed = 0;
  /** On the way back from past an end: where it began, and how long ago. */
  $spring: { from: number; passed: number } | null = null;
  /** When it last moved by itself. */
  $time = 0;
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
    if (this.$drag) set(this.$drag, { place, moves: [] });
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
    return Math.abs(this.$speed) > 0.1 || this.$spring !== null;
  }

  $halt() {
    this.$speed = 0;
    this.$drag = null;
    this.$spring = null;
    scrolling.remove(this);
  }

  /** From now on `$tick` runs at every refresh of the screen. */
  $start() {
    this.$time = adapters.time();
    scrolling.add(this);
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
    this.$start();
    this.$drag = { place: this.$place, finger: this.$finger, moves: [{ time: this.$time, place: this.$place }] };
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
    else if (Math.abs(this.$speed) > slowest) this.$start();
    else this.$halt();
  }

  $tick() {
    const time = adapters.time();
    const passed = time - this.$time;
    this.$time = time;
    if (this.$drag || passed <= 0) return;
    if (this.$spring) this.$returnOn(passed);
    else this.$rollOn(passed);
  }

  $rollOn(passed: number) {
    const outside = this.$place !== this.$hold(this.$place);
    const kept = (outside ? 0.75 : Math.min(0.999, Math.max(0.01, this.rollRatio))) ** (passed / refresh);
    const place = this.$place + this.$speed * passed * ((1 + kept) / 2);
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
    this.$spring = { from: this.$place, passed: 0 };
    this.$start();
  }

  $returnOn(passed: number) {
    const spring = this.$spring!;
    spring.passed += passed;
    const end = this.$hold(spring.from);
    const left = Math.max(0, 1 - spring.passed / this.springTime);
    if (left === 0) this.$halt();
    this.$move(end + (spring.from - end) * left ** 3);
  }

  override destroy(withChildren = true) {
    this.$halt();
    super.destroy(withChildren);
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
      this.$thumb.on('loaded', this, this.$showPlace);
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
    if (isVertical) set(thumb, { height: length, x: box.width - thumb.width, y: at });
    else set(thumb, { width: length, y: box.height - thumb.height, x: at });
  }
}
