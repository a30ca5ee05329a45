import type { Container, Effect, Graphics as Paper } from 'pixi.js';
import { Events } from '../base/events';
import { type Matrix, Point, Rect, union } from '../base/geometry';
import type { Filter } from '../drawing/filters';
import { Graphics } from '../drawing/Graphics';
import type { Quad } from '../drawing/pixi';
import { pixi } from '../drawing/screen';
import {
  CHILDREN,
  CONTENT,
  dropShapes,
  EFFECTS,
  FORMED,
  firstChanges,
  LOOK,
  moved,
  updateLater,
  updateView,
} from '../drawing/updateViews';
import { Timers } from '../time/clock';
import { resumeAnimations } from '../time/pauseUnseen';
import { Tween } from '../time/Tween';
import { finger, type TapEvent, type TapEvents } from './inputEvents';

const none: Sprite[] = [];
const radians = Math.PI / 180;

/**
 * The node that all others build on. It stands by itself: off the stage and without a screen everything can be read,
 * set and called, also after `destroy`. Its PixiJS object comes with the first drawing.
 *
 * Members that begin with `$` are the engine's own. A new kind of node overrides these:
 * - `$makeView()` makes the PixiJS object that shows the content, if a plain container won't do; `$remake()` asks for
 *   another one.
 * - `$draw(view)` brings it up to date. It runs before a drawing, after `$redraw()` has asked for it, and only when
 *   there is a screen. PixiJS objects of its own that lie beneath the children go into `$under`.
 * - `$contentWidth`, `$contentHeight`: the size unless one is set, worked out when read.
 * - `$resized()` runs when a size is set, and must be called when the content's size has changed.
 * - `$onPointer(e)` gets the node's pointer events after the listeners.
 * - `$takesDrag(x, y)` tells whether the node scrolls along a movement that began on it; then come `$startScroll()`,
 *   `$scroll()` with each move, `$endScroll()`. The finger is at (mouseX, mouseY). `$onWheel` is true when it scrolled.
 */
export class Sprite extends Events {
  declare readonly $events: TapEvents;

  // The fields that are read whenever a node moves stand together, for speed.
  $view: Container | null = null;
  $parent: Sprite | null = null;
  $x = 0;
  $y = 0;
  $rotation = 0;
  $changes = 0;
  $visible = true;

  name = '';
  /** false: takes no taps, and neither do its children. */
  mouseEnabled = true;
  /** Lets taps through, but not those on its children. */
  mouseThrough = false;
  /** Takes taps without having a listener. */
  solid = false;
  /** Where it takes taps, if not on its own rectangle. */
  hitArea: Rect | null = null;

  /** Its design lets it, and all within it, run over others or be cut off: `npm run look` sees no flaw in that. */
  declare overlaps?: boolean;

  /** To a player it is one thing, and all that it says belongs to a tap on any part of it: a question, a list's row. */
  declare isOneThing?: boolean;

  /** What tells it apart from others with the same words, and lets a button be known again in a window made anew. */
  declare standsFor?: unknown;

  /** By the clock, in ms: a finger that comes down earlier can't know of it. */
  declare unseenUntil?: number;

  /** A panel elsewhere in the tree, which scrolls when a finger moves that has touched this node. */
  declare scrolls?: Sprite | null;

  /** The release step of screens and cells; the game calls it. */
  onDispose?(): void;
  /** The script that drives a cell. */
  renderScript?: object;

  $scaleX = 1;
  $scaleY = 1;
  $skewX = 0;
  $skewY = 0;
  $pivotX = 0;
  $pivotY = 0;
  /** NaN: none. */
  $anchorX = Number.NaN;
  $anchorY = Number.NaN;
  /** NaN: the content's. */
  $width = Number.NaN;
  $height = Number.NaN;
  $alpha = 1;
  $zOrder = 0;
  $blendMode: '' | 'lighter' = '';
  $gray = false;
  $tint = 0xffffff;
  $filters: Filter[] | null = null;
  $clip: Rect | null = null;
  $mask: Sprite | null = null;
  /** The node that this one masks. */
  $masked: Sprite | null = null;
  $children: Sprite[] = none;
  /** Some child has a zOrder. */
  $layered = false;
  $graphics: Graphics | null = null;
  $timer: Timers | null = null;
  $destroyed = false;
  $under: Container[] | null = null;
  $paper: Paper | null = null;
  /** What the PixiJS object is clipped and masked with. */
  $shapes: Effect[] | null = null;
  $clipView: Quad | null = null;
  /** Gets the node's pointer events after everything else: for a list that watches its cells. */
  $watcher: ((e: TapEvent) => void) | null = null;

  // Place and form. What changes all the time goes to PixiJS directly.

  get x() {
    return this.$x;
  }
  set x(value: number) {
    if (value === this.$x) return;
    this.$x = value;
    if (this.$view === null) return;
    this.$view.x = value;
    moved(this);
  }

  get y() {
    return this.$y;
  }
  set y(value: number) {
    if (value === this.$y) return;
    this.$y = value;
    if (this.$view === null) return;
    this.$view.y = value;
    moved(this);
  }

  /** Degrees, clockwise. */
  get rotation() {
    return this.$rotation;
  }
  set rotation(value: number) {
    if (value === this.$rotation) return;
    this.$rotation = value;
    if (this.$view === null) return;
    this.$view.rotation = value * radians;
    moved(this);
  }

  get scaleX() {
    return this.$scaleX;
  }
  set scaleX(value: number) {
    this.$scaleX = value;
    this.$touch(FORMED);
  }

  get scaleY() {
    return this.$scaleY;
  }
  set scaleY(value: number) {
    this.$scaleY = value;
    this.$touch(FORMED);
  }

  /** Degrees; 180 mirrors top to bottom. */
  get skewX() {
    return this.$skewX;
  }
  set skewX(value: number) {
    this.$skewX = value;
    this.$touch(FORMED);
  }

  /** Degrees; 180 mirrors left to right. */
  get skewY() {
    return this.$skewY;
  }
  set skewY(value: number) {
    this.$skewY = value;
    this.$touch(FORMED);
  }

  /** The point that lies at (x, y), centre of turning and scaling, in pixels. Setting it ends the anchor. */
  get pivotX() {
    return Number.isNaN(this.$anchorX) ? this.$pivotX : this.$anchorX * this.width;
  }
  set pivotX(value: number) {
    this.$pivotX = value;
    this.$anchorX = Number.NaN;
    this.$touch(FORMED);
  }

  get pivotY() {
    return Number.isNaN(this.$anchorY) ? this.$pivotY : this.$anchorY * this.height;
  }
  set pivotY(value: number) {
    this.$pivotY = value;
    this.$anchorY = Number.NaN;
    this.$touch(FORMED);
  }

  /** The pivot as a part of the size, 0 to 1; it follows the size. */
  get anchorX() {
    return this.$anchorX || 0;
  }
  set anchorX(value: number) {
    this.$anchorX = value;
    this.$touch(FORMED);
  }

  get anchorY() {
    return this.$anchorY || 0;
  }
  set anchorY(value: number) {
    this.$anchorY = value;
    this.$touch(FORMED);
  }

  /** The node's own size; it never scales the children. NaN gives it back to the content; a bare Sprite has 0 then. */
  get width(): number {
    return Number.isNaN(this.$width) ? this.$contentWidth : this.$width;
  }
  set width(value: number) {
    if (Object.is(value, this.$width)) return;
    this.$width = value;
    this.$resized();
  }

  get height(): number {
    return Number.isNaN(this.$height) ? this.$contentHeight : this.$height;
  }
  set height(value: number) {
    if (Object.is(value, this.$height)) return;
    this.$height = value;
    this.$resized();
  }

  // Look

  get alpha() {
    return this.$alpha;
  }
  set alpha(value: number) {
    this.$alpha = value;
    this.$touch(LOOK);
  }

  get visible() {
    return this.$visible;
  }
  set visible(value: boolean) {
    value = !!value;
    if (value === this.$visible) return;
    this.$visible = value;
    if (value) resumeAnimations(this);
    if (this.$view) this.$touch(LOOK);
    else this.$parent?.$touch(CHILDREN);
  }

  /** Orders drawing and taps among siblings, the highest on top; the indexes of the children stay. */
  get zOrder() {
    return this.$zOrder;
  }
  set zOrder(value: number) {
    if (value === this.$zOrder) return;
    this.$zOrder = value;
    if (!this.$parent) return;
    this.$parent.$layered = true;
    this.$parent.$touch(CHILDREN);
  }

  get blendMode() {
    return this.$blendMode;
  }
  set blendMode(value: '' | 'lighter') {
    this.$blendMode = value;
    this.$touch(LOOK);
  }

  /** A look only: taps and state stay as they are. What `graphics` draw keeps its colours. */
  get gray() {
    return this.$gray;
  }
  set gray(value: boolean) {
    if (!!value === this.$gray) return;
    this.$gray = !!value;
    this.$touch(EFFECTS);
  }

  get filters() {
    return this.$filters;
  }
  set filters(value: Filter[] | null) {
    this.$filters = value;
    this.$touch(EFFECTS);
  }

  /** Shows and takes taps only here, children included; in own coordinates. */
  get clip() {
    return this.$clip;
  }
  set clip(value: Rect | null) {
    this.$clip = value;
    this.$touch(EFFECTS);
  }

  /**
   * A node whose shape shows what lies beneath it: its drawing, the opaque part of its picture or, with neither, its
   * rectangle. It lies in this node's own coordinates, needs no parent, may be hidden, and is never drawn itself.
   */
  get mask(): Sprite | null {
    return this.$mask;
  }
  set mask(value: Sprite | null) {
    value ??= null;
    if (value === this.$mask) return;
    const old = this.$mask;
    this.$mask = value;
    if (old) old.$setMasked(null);
    if (value) {
      if (value.$masked) value.$masked.mask = null;
      value.$setMasked(this);
    }
    this.$touch(EFFECTS);
  }

  /** What the node draws itself, beneath its children. */
  get graphics(): Graphics {
    this.$graphics ??= new Graphics(() => this.$touch(CONTENT));
    return this.$graphics;
  }

  // The tree

  /** Typed as present; null for a node on its own. */
  get parent(): Sprite {
    return this.$parent!;
  }

  get children(): readonly Sprite[] {
    return this.$children;
  }

  get destroyed() {
    return this.$destroyed;
  }

  /** On the stage, shown or hidden. */
  get displayed(): boolean {
    let top: Sprite = this;
    while (top.$parent) top = top.$parent;
    return top.$isStage;
  }

  /** On top of the others. A node has one parent: it leaves the old one. A present child moves to the top. */
  addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, this.$children.length);
  }

  addChildAt<T extends Sprite>(child: T, index: number): T {
    if (child.$destroyed || this.$destroyed) return child;
    if (child.$parent === this) {
      this.$children.splice(this.$children.indexOf(child), 1);
    } else {
      child.removeFromParent();
      child.$parent = this;
      resumeAnimations(child);
      if (this.$children === none) this.$children = [];
      if (child.$zOrder) this.$layered = true;
    }
    this.$children.splice(index, 0, child);
    this.$touch(CHILDREN);
    return child;
  }

  /** Takes a child out, without destroying it. */
  removeChild(child: Sprite) {
    if (!child || child.$parent !== this) return;
    this.$children.splice(this.$children.indexOf(child), 1);
    child.$parent = null;
    resumeAnimations(child);
    if (!child.$masked) child.$view?.removeFromParent();
    this.$touch(CHILDREN);
  }

  removeChildren() {
    for (const child of this.children.slice()) child.removeFromParent();
  }

  removeFromParent() {
    this.$parent?.removeChild(this);
  }

  /** -1 when absent. */
  getChildIndex(child: Sprite): number {
    return this.$children.indexOf(child);
  }

  setChildIndex(child: Sprite, index: number) {
    if (child.$parent === this) this.addChildAt(child, index);
  }

  /** Puts the children into the order of `compare`; equal ones stay as they are. True when the order changed. */
  sortChildren(compare: (a: Sprite, b: Sprite) => number): boolean {
    const sorted = this.$children.slice().sort(compare);
    if (sorted.every((child, i) => child === this.$children[i])) return false;
    this.$children = sorted;
    this.$touch(CHILDREN);
    return true;
  }

  /** By names: 'a/b' is the first direct child "b" of the first direct child "a". It must be there. */
  findChild<T extends Sprite = Sprite>(path: string): T {
    const node = this.childIfAny<T>(path);
    if (!node) console.error(`${this.constructor.name} ${this.name} has no node "${path}"`);
    return node as T;
  }

  /** As `findChild`, for a node that not every layout has. */
  childIfAny<T extends Sprite = Sprite>(path: string): T | null {
    let node: Sprite | undefined = this;
    for (const name of path.split('/')) {
      node = node.children.find(child => child.name === name);
      if (!node) return null;
    }
    return node as T;
  }

  /** Every node of the subtree, children first and this one last, as the tree stood at the call. */
  forEachChildren(method: (node: Sprite) => void) {
    const nodes: Sprite[] = [];
    collect(this, nodes);
    for (const node of nodes) method(node);
  }

  /**
   * Ends the node for good, with its listeners, timer and tweens; unless `withChildren` is false, its children too.
   * What a destroyed node is asked or told afterwards does no harm.
   */
  destroy(withChildren = true) {
    if (this.$destroyed) return;
    this.removeFromParent();
    this.$destroyed = true;
    this.$close();
    this.$timer?.$close();
    Tween.stopAll(this);
    this.mask = null;
    if (this.$masked) this.$masked.mask = null;
    for (const child of this.$children.slice()) {
      if (withChildren) child.destroy();
      else {
        child.$parent = null;
        if (!child.$masked) child.$view?.removeFromParent();
      }
    }
    this.$children = none;
    this.$dropView();
  }

  /** Timers that end with the node. They go on while it is hidden or off the stage. */
  get timer(): Timers {
    if (!this.$timer) {
      this.$timer = new Timers();
      if (this.$destroyed) this.$timer.$close();
    }
    return this.$timer;
  }

  // Coordinates

  /** From own coordinates to the stage's. Changes the point and returns it. Works off the stage too. */
  toStage<P extends { x: number; y: number }>(point: P): P {
    for (let node: Sprite | null = this; node && !node.$isStage; node = node.$parent) node.$toParent(point);
    return point;
  }

  /** From the stage's coordinates to own ones. Changes the point and returns it. */
  fromStage<P extends { x: number; y: number }>(point: P): P {
    if (this.$isStage) return point;
    this.$parent?.fromStage(point);
    return this.$fromParent(point);
  }

  /** Where the pointer is, in own coordinates. */
  get mouseX(): number {
    return this.fromStage(new Point(finger.x, finger.y)).x;
  }
  get mouseY(): number {
    return this.fromStage(new Point(finger.x, finger.y)).y;
  }

  /** The node's rectangle in its parent's coordinates; for a node without a size, what its visible children cover. */
  bounds(): Rect {
    let own: Rect | null = new Rect(0, 0, this.width, this.height);
    if (!own.width && !own.height) {
      own = null;
      for (const child of this.$children) {
        if (!child.$visible || child.$masked) continue;
        const area = child.bounds();
        if (area.width || area.height) own = own ? union(own, area) : area;
      }
      own ??= new Rect();
    }
    const { a, b, c, d, tx, ty } = this.$matrix();
    const { x, y, width, height } = own;
    // How far the two sides reach from the first corner.
    const [right, down] = [a * width, b * width];
    const [left, up] = [c * height, d * height];
    return new Rect(
      a * x + c * y + tx + Math.min(0, right) + Math.min(0, left),
      b * x + d * y + ty + Math.min(0, down) + Math.min(0, up),
      Math.abs(right) + Math.abs(left),
      Math.abs(down) + Math.abs(up),
    );
  }

  /** Whether the node covers a point of the stage, by the rule for taps. */
  containsPoint(stageX: number, stageY: number): boolean {
    const { x, y } = this.fromStage(new Point(stageX, stageY));
    return this.$covers(x, y);
  }

  /** Follows the pointer until the next release, its place held within `area`. */
  startDrag(area?: Rect) {
    const at = new Point(finger.x, finger.y);
    this.$parent?.fromStage(at);
    finger.drag = { node: this, area: area ?? null, x: this.x - at.x, y: this.y - at.y };
  }

  stopDrag() {
    if (finger.drag?.node === this) finger.drag = null;
  }

  // For the engine's own nodes

  get $isStage(): boolean {
    return false;
  }

  /** What it says itself; null for a node that has nothing to say. */
  get $words(): string | null {
    return null;
  }

  get $contentWidth(): number {
    return 0;
  }
  get $contentHeight(): number {
    return 0;
  }

  /** Whether the size, unless set, comes from the children. */
  get $fitsChildren(): boolean {
    return false;
  }

  /** Whether the node has a rectangle of its own to take taps with. */
  get $hasRectangle(): boolean {
    return !Number.isNaN(this.$width) && !Number.isNaN(this.$height);
  }

  $makeView(): Container {
    return new pixi.Container();
  }

  /** Whether `$view` itself shows something that can mask. */
  get $hasPicture(): boolean {
    return false;
  }

  $draw(_view: Container) {}

  $onPointer(_e: TapEvent) {}

  $takesDrag(_x: number, _y: number): boolean {
    return false;
  }
  /** Whether it still moves from an earlier drag: a press holds it then, and doesn't become a click. */
  get $rolls(): boolean {
    return false;
  }
  $startScroll() {}
  $scroll() {}
  $endScroll() {}

  $onWheel(_distance: number): boolean {
    return false;
  }

  $redraw() {
    this.$touch(CONTENT);
  }

  $resized() {
    this.$touch(this.$masked ? FORMED | CONTENT : FORMED);
  }

  /** Multiplies the colours of the node and all below. */
  $colour(tint: number) {
    if (tint === this.$tint) return;
    this.$tint = tint;
    this.$touch(EFFECTS);
  }

  /** Asks for a new PixiJS object. */
  $remake() {
    if (!this.$view) return;
    this.$dropView();
    this.$parent?.$touch(CHILDREN);
    this.$masked?.$touch(EFFECTS);
  }

  /** The children as they are drawn, the topmost last. */
  get $stacked(): Sprite[] {
    return this.$layered ? this.$children.slice().sort((a, b) => a.$zOrder - b.$zOrder) : this.$children;
  }

  $covers(x: number, y: number): boolean {
    if (this.hitArea) return this.hitArea.contains(x, y);
    if (this.$hasRectangle) return x >= 0 && y >= 0 && x < this.width && y < this.height;
    return this.$children.some(child => {
      if (!child.$visible || child.$masked) return false;
      const p = child.$fromParent(new Point(x, y));
      return (!child.$clip || child.$clip.contains(p.x, p.y)) && child.$covers(p.x, p.y);
    });
  }

  $toParent<P extends { x: number; y: number }>(point: P): P {
    const { a, b, c, d, tx, ty } = this.$matrix();
    const { x, y } = point;
    point.x = a * x + c * y + tx;
    point.y = b * x + d * y + ty;
    return point;
  }

  $fromParent<P extends { x: number; y: number }>(point: P): P {
    const { a, b, c, d, tx, ty } = this.$matrix();
    const x = point.x - tx;
    const y = point.y - ty;
    const size = a * d - b * c;
    // A node that is scaled to nothing lies nowhere.
    point.x = size ? (d * x - c * y) / size : Number.NaN;
    point.y = size ? (a * y - b * x) / size : Number.NaN;
    return point;
  }

  $matrix(): Matrix {
    const turnX = (this.$rotation + this.$skewY) * radians;
    const turnY = (this.$rotation - this.$skewX) * radians;
    const a = Math.cos(turnX) * this.$scaleX;
    const b = Math.sin(turnX) * this.$scaleX;
    const c = -Math.sin(turnY) * this.$scaleY;
    const d = Math.cos(turnY) * this.$scaleY;
    const { pivotX, pivotY } = this;
    return { a, b, c, d, tx: this.$x - a * pivotX - c * pivotY, ty: this.$y - b * pivotX - d * pivotY };
  }

  /** Remembers what has changed, for the next drawing. */
  $touch(what: number) {
    if (!this.$view) return;
    if (!this.$changes) updateLater(this);
    this.$changes |= what;
  }

  /** Whether the last change can be seen: the node, or the one that it was hidden in, is on the stage and shown. */
  get $shows(): boolean {
    let node = this.$masked ?? this;
    while (node.$parent) {
      node = node.$parent;
      if (!node.$visible) return false;
    }
    return node.$isStage;
  }

  $setMasked(masked: Sprite | null) {
    this.$masked = masked;
    resumeAnimations(this);
    this.$view?.removeFromParent();
    this.$parent?.$touch(CHILDREN);
    this.$touch(LOOK | CONTENT);
  }

  $needView(): Container {
    if (!this.$view) {
      this.$view = this.$makeView();
      this.$view.allowChildren = true;
      this.$changes = 0;
      this.$touch(firstChanges(this));
    }
    return this.$view;
  }

  $dropView() {
    const view = this.$view;
    this.$view = null;
    if (!view) return;
    dropShapes(this, view);
    for (const child of this.$children) if (!child.$masked) child.$view?.removeFromParent();
    this.$mask?.$view?.removeFromParent();
    // Unless told, PixiJS keeps what was drawn, and the pictures in it, for another minute.
    view.destroy({ children: true, context: true });
    this.$under = null;
    this.$paper = null;
    this.$clipView = null;
  }

  /** Gives PixiJS what has changed. */
  $update() {
    updateView(this, this.$view!);
  }
}

function collect(node: Sprite, into: Sprite[]) {
  for (const child of node.$children) collect(child, into);
  into.push(node);
}
