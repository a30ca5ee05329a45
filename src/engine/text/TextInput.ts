import { Point, Rect } from '../base/geometry';
import type { TapEvent } from '../nodes/inputEvents';
import type { Sprite } from '../nodes/Sprite';
import { toPage } from '../stage/stage';
import { families } from './fonts';
import { TextSprite } from './TextSprite';
import { layOutText, splitCharacters, type TextBlock, type TextItem } from './textLayout';

/**
 * A field to type in. While it has the focus, an input element of the page lies over it, so that soft keyboards and
 * Chinese input methods work. Events: 'input' for typing only, never for text set by code; 'enter', 'focus', 'blur'.
 */
export class TextInput extends TextSprite {
  declare readonly $events: TextSprite['$events'] & { input: []; enter: []; focus: []; blur: [] };

  /** The characters that may be typed, as inside a character class: "0-9". */
  allow = '';
  /** In characters; 0 for no limit. */
  maxLength = 0;
  editable = true;
  /** A finger drags several lines up and down. */
  dragScroll = true;

  $text = '';
  $prompt = '';
  $multiline = false;
  $scrollY = 0;
  $focus = false;
  $element: HTMLInputElement | HTMLTextAreaElement | null = null;
  /**
   * The length of what follows the place where the player typed last. The caret may have left it while the keyboard
   * still holds the word back, and the word may become shorter.
   */
  $following = 0;
  $style = '';
  $draggedFrom = 0;

  constructor() {
    super();
    this.solid = true;
    this.valign = 'middle';
  }

  get text(): string {
    return this.$text;
  }
  set text(value: string | number | null) {
    const text = String(value ?? '');
    if (text === this.$text) return;
    this.$text = text;
    if (this.$element) this.$element.value = text;
    this.$changed();
  }

  /** Shows, paler, while there is no text. */
  get prompt(): string {
    return this.$prompt;
  }
  set prompt(value: string) {
    this.$prompt = value ?? '';
    this.$changed();
  }

  /** Several lines, broken at the width, from the top. */
  get multiline(): boolean {
    return this.$multiline;
  }
  set multiline(value: boolean) {
    this.$multiline = value;
    this.$changed();
  }

  /** How far several lines are scrolled; holds itself within the text. */
  get scrollY(): number {
    return Math.max(0, Math.min(this.$scrollY, this.$hiddenHeight));
  }
  set scrollY(value: number) {
    this.$scrollY = value;
    this.$scrollY = this.scrollY;
    this.$redraw();
  }

  get focus(): boolean {
    return this.$focus;
  }
  set focus(value: boolean) {
    if (value === this.$focus || (value && (!this.editable || this.destroyed))) return;
    this.$focus = value;
    if (value) this.$open();
    else this.$shut();
    this.$changed();
    this.event(value ? 'focus' : 'blur');
  }

  /** Adds text as the player types it, for tests. */
  type(text: string) {
    if (!this.editable) return;
    const parts = this.$multiline ? [text] : text.split('\n');
    parts.forEach((part, i) => {
      if (i) this.event('enter');
      this.$typed(this.$text + part);
    });
  }

  /** What has no room is the end of what was typed, not what follows. */
  $typed(value: string, following = 0) {
    const most = this.maxLength || Number.POSITIVE_INFINITY;
    const upTo = value.length - following;
    const after = this.$allowed(value.slice(upTo)).slice(0, most);
    const before = this.$allowed(value.slice(0, upTo))
      .slice(0, most - after.length)
      .join('');
    const text = before + after.join('');
    if (this.$element && this.$element.value !== text) {
      const caret = Math.min(before.length, this.$element.selectionEnd!);
      this.$element.value = text;
      this.$element.setSelectionRange(caret, caret);
    }
    if (text === this.$text) return;
    this.$text = text;
    this.$changed();
    this.event('input');
  }

  $allowed(text: string): string[] {
    return splitCharacters(this.allow ? text.replace(new RegExp(`[^${this.allow}]`, 'gu'), '') : text);
  }

  // The element of the page

  $open() {
    if (typeof document === 'undefined') return;
    const element = document.createElement(this.$multiline ? 'textarea' : 'input');
    this.$element = element;
    this.$style = '';
    element.value = this.$text;
    element.inputMode = this.allow === '0-9' ? 'numeric' : 'text';
    element.autocomplete = 'off';
    element.spellcheck = false;
    this.$following = 0;
    const read = () => this.$typed(element.value, this.$following);
    // An input method's letters become text when it is done with them, or the player with the field.
    element.addEventListener('input', e => {
      this.$following = element.value.length - element.selectionEnd!;
      if (!(e as InputEvent).isComposing) read();
    });
    element.addEventListener('compositionend', read);
    element.addEventListener('blur', () => {
      this.focus = false;
    });
    element.addEventListener('keydown', e => {
      const key = e as KeyboardEvent;
      key.stopPropagation();
      // Keys that go to the input method, such as the one that ends its word, have the code 229 in every browser.
      if (key.key !== 'Enter' || key.keyCode === 229 || this.$multiline) return;
      read();
      this.event('enter');
    });
    this.$follow();
    addEventListener('pointerdown', this.$leave, true);
    this.timer.everyFrames(1, this, this.$follow);
    element.focus();
    element.setSelectionRange(element.value.length, element.value.length);
  }

  $shut() {
    const element = this.$element;
    this.$element = null;
    if (!element) return;
    this.timer.stop(this, this.$follow);
    removeEventListener('pointerdown', this.$leave, true);
    element.remove();
    this.$typed(element.value, this.$following);
    // Phones move the page when their keyboard opens.
    scrollTo(0, 0);
  }

  $leave = (e: PointerEvent) => {
    if (e.target === this.$element) return;
    const top = scrollY;
    this.focus = false;
    // The page stays where the keyboard has moved it until the finger is lifted, or the tap would miss.
    scrollTo(0, top);
    addEventListener('pointerup', () => document.activeElement === document.body && scrollTo(0, 0), { once: true });
  };

  /** Keeps the element over the node. It is laid out in design units, since phones zoom into fields with small letters. */
  $follow() {
    const element = this.$element;
    if (!element) return;
    if (!this.$isShown) {
      this.focus = false;
      return;
    }
    const corner = this.toStage(new Point());
    const end = this.toStage(new Point(this.width, 0));
    const { x, y, scale, parent } = toPage(corner.x, corner.y);
    const zoom = (scale * (end.x - corner.x)) / this.width;
    const { top, right, bottom, left } = this.$padding;
    const line = this.fontSize + 2 + this.leading;
    const style = `
      position: absolute; left: ${x}px; top: ${y}px; width: ${this.width}px; height: ${this.height}px;
      transform: scale(${zoom}); transform-origin: 0 0; box-sizing: border-box; margin: 0; border: 0; outline: 0;
      padding: ${top}px ${right}px ${bottom}px ${left}px; background: none; resize: none; border-radius: 0;
      font: ${this.italic ? 'italic' : ''} ${this.bold ? 'bold' : ''} ${this.fontSize}px/${line}px ${families(this.font)};
      color: ${this.color}; caret-color: ${this.color}; text-align: ${this.align === 'middle' ? 'center' : this.align};
      user-select: text; -webkit-user-select: text; touch-action: auto`;
    if (style !== this.$style) element.style.cssText = this.$style = style;
    if (element.parentElement !== parent) parent.append(element);
  }

  get $isShown() {
    for (let node: Sprite | null = this; node; node = node.parent) {
      if (!node.visible) return false;
      if (node.$isStage) return true;
    }
    return false;
  }

  // What the canvas shows

  override $items(): TextItem[] {
    if (this.$element) return [];
    if (this.$text) return [{ style: this.$look, text: this.$text }];
    const color = /^#[0-9a-f]{6}$/i.test(this.color) ? `${this.color}80` : this.color;
    return this.$prompt ? [{ style: { ...this.$look, color }, text: this.$prompt }] : [];
  }

  /** As the page's own element breaks it. */
  override $layOut(): TextBlock {
    return layOutText(this.$items(), this.$limit, this.leading);
  }

  override get $limit() {
    const { left, right } = this.$padding;
    return this.$multiline && this.$width > 0 ? Math.max(1, this.$width - left - right) : Number.POSITIVE_INFINITY;
  }

  get $hiddenHeight() {
    const { top, bottom } = this.$padding;
    return this.$multiline ? Math.max(0, this.$lines.height + top + bottom - this.height) : 0;
  }

  override $corner(line: { y: number; width: number }) {
    const corner = super.$corner(line);
    if (this.$multiline) corner.y = this.$padding.top + line.y - this.scrollY;
    return corner;
  }

  override $resized() {
    if (this.$multiline) this.$block = null;
    super.$resized();
    if (this.$width >= 0 && this.$height >= 0) this.clip = new Rect(0, 0, this.$width, this.$height);
  }

  override $onPointer(e: TapEvent) {
    if (e.type === 'click') this.focus = true;
  }

  override $takesDrag(x: number, y: number) {
    return this.dragScroll && Math.abs(y) > Math.abs(x) && this.$hiddenHeight > 0;
  }
  override $startScroll() {
    this.$draggedFrom = this.mouseY;
  }
  override $scroll() {
    this.scrollY += this.$draggedFrom - this.mouseY;
    this.$draggedFrom = this.mouseY;
  }
  override $onWheel(distance: number) {
    if (!this.$hiddenHeight) return false;
    this.scrollY += distance;
    return true;
  }

  override destroy(withChildren = true) {
    this.focus = false;
    super.destroy(withChildren);
  }
}
