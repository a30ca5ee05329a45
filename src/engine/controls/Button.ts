import { call, type Fn } from '../base/events';
import { Point } from '../base/geometry';
import type { TapEvent } from '../nodes/inputEvents';
import { Picture } from '../nodes/Picture';
import { Label } from '../text/Label';
import { Tween } from '../time/Tween';
import { Composite } from './Composite';

const states = { release: 0, out: 0, over: 1, press: 2 } as const;
/** The looks of a pressed button. */
const pressedTint = 0xd4cce0;
const pressedSize = 0.95;

/**
 * A button with one picture, darker and a little smaller while pressed; size and place for taps stay as they are.
 *
 * No click ever changes `selected`, not even of check boxes: the screen does that. Click listeners run in any case,
 * before `onMouse`.
 */
export class Button extends Composite {
  /** Plays the sound of a click; the game sets it. */
  static playSound: ((type: number) => void) | null = null;

  /** Without effect, though layouts and screens set it: a button has one picture for all its states. */
  stateNum = 1;
  /** Whether `clickHandler` and the sound also run while the button is selected. */
  toggle = false;
  /** Runs without values after a click. */
  clickHandler: Fn | null = null;
  clickSoundType = 1;

  $face = this.$addPart(new Picture());
  $text = this.$addPart(new Label());
  $skin = '';
  $selectedSkin = '';
  $labelColors = '#ffffff';
  $selected = false;
  $state: 0 | 1 | 2 = 0;
  $pressed = false;
  $shrunk = { size: 1 };

  constructor(skin = '', label = '') {
    super();
    this.solid = true;
    this.$face.on('loaded', this, this.$resized);
    this.$text.align = this.$text.valign = 'center';
    this.$text.color = '#ffffff';
    if (skin) this.skin = skin;
    if (label) this.label = label;
  }

  get skin(): string {
    return this.$skin;
  }
  set skin(path: string | null) {
    this.$skin = path ?? '';
    this.$show();
  }

  /** The picture while selected; '' for the same. */
  get selectedSkin(): string {
    return this.$selectedSkin;
  }
  set selectedSkin(path: string | null) {
    this.$selectedSkin = path ?? '';
    this.$show();
  }

  /** Margins of the picture that do not stretch: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this.$face.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.$face.sizeGrid = value;
    this.$redraw();
  }

  get label(): string {
    return this.$text.text;
  }
  set label(text: string | number | null) {
    this.$text.text = text;
    this.$resized();
  }

  override get $words(): string {
    return this.label;
  }

  get labelSize(): number {
    return this.$text.fontSize;
  }
  set labelSize(size: number) {
    this.$text.fontSize = size;
    this.$resized();
  }

  /** One colour or three, joined by ",": normal, over, and pressed or selected. */
  get labelColors(): string {
    return this.$labelColors;
  }
  set labelColors(colors: string) {
    this.$labelColors = colors;
    this.$show();
  }

  get labelStroke(): number {
    return this.$text.stroke;
  }
  set labelStroke(width: number) {
    this.$text.stroke = width;
  }

  get labelStrokeColor(): string {
    return this.$text.strokeColor;
  }
  set labelStrokeColor(color: string) {
    this.$text.strokeColor = color;
  }

  get selected(): boolean {
    return this.$selected;
  }
  set selected(value: boolean) {
    if (!!value === this.$selected) return;
    this.$selected = !!value;
    this.$show();
  }

  /** 0 normal, 1 over, 2 pressed. */
  get state(): 0 | 1 | 2 {
    return this.$state;
  }
  set state(value: 0 | 1 | 2) {
    if (value === this.$state) return;
    this.$state = value;
    this.$show();
  }

  /** Gets over, out, press, release and click; may be replaced. */
  onMouse(e: TapEvent) {
    if (this.selected && !this.toggle) return;
    if (e.type === 'click') {
      call(this.clickHandler);
      Button.playSound?.(this.clickSoundType);
    } else if (!this.selected) this.state = states[e.type as keyof typeof states];
  }

  override $onPointer(e: TapEvent) {
    if (e.type !== 'move') this.onMouse(e);
  }

  /** Makes picture and text fit the state. */
  $show() {
    const { $selected, $state } = this;
    const skin = ($selected && this.$selectedSkin) || this.$skin;
    if (skin !== this.$face.skin) this.$face.skin = skin;
    const colors = this.$labelColors.split(',');
    this.$text.color = colors[$selected ? 2 : $state] ?? colors[0];
    this.$press($state === 2 && !$selected);
  }

  $press(pressed: boolean) {
    if (pressed === this.$pressed) return;
    this.$pressed = pressed;
    const size = pressed ? pressedSize : 1;
    Tween.to(this.$shrunk, { size }, pressed ? 60 : 160, { ease: 'backOut', replace: true, step: () => this.$form() });
  }

  override get $contentWidth() {
    return this.$face.texture ? this.$face.texture.width : this.$skin ? 0 : this.$text.textWidth || super.$contentWidth;
  }
  override get $contentHeight() {
    return this.$face.texture
      ? this.$face.texture.height
      : this.$skin
        ? 0
        : this.$text.textHeight || super.$contentHeight;
  }

  override $draw() {
    for (const part of [this.$face, this.$text]) {
      part.width = this.width;
      part.height = this.height;
    }
    super.$draw();
  }

  /** A press shrinks only what is drawn, about its middle: the node's own scale stays as it is. */
  $form() {
    super.$resized();
  }

  override $update() {
    // A tint would bring the colours of a grey button back.
    this.$face.$colour(this.$pressed && !this.gray ? pressedTint : 0xffffff);
    super.$update();
    const { size } = this.$shrunk;
    const { x, y, scaleX, scaleY, $view } = this;
    const middle = this.$toParent(new Point(this.width / 2, this.height / 2));
    $view!.scale.set(scaleX * size, scaleY * size);
    $view!.position.set(x + (1 - size) * (middle.x - x), y + (1 - size) * (middle.y - y));
  }
}

/** A button that shows whether something is chosen. Its text stands to the right of the picture. */
export class CheckBox extends Button {
  override toggle = true;

  override get $contentWidth() {
    const { $text } = this;
    return super.$contentWidth + ($text.text && this.$face.texture ? $text.textWidth + 10 : 0);
  }

  override $draw() {
    const { $face, $text } = this;
    const width = $face.texture?.width ?? 0;
    super.$draw();
    $face.width = $text.text ? width : this.width;
    $text.x = width + 10;
    $text.align = 'left';
  }
}
