import { call, type Fn } from '../base/events';
import { set } from '../base/set';
import { Box } from '../nodes/Box';
import type { TapEvent } from '../nodes/inputEvents';
import { addLookProperties } from '../nodes/lookProperties';
import type { Sprite } from '../nodes/Sprite';
import { Button } from './Button';

const plainLook = {
  space: 0,
  direction: 'horizontal' as 'horizontal' | 'vertical',
  skin: '',
  selectedSkin: '',
  sizeGrid: '',
  labelSize: 24,
  labelColors: '#ffffff',
  labelStroke: 0,
  labelStrokeColor: '#000000',
};

/**
 * A row of buttons, one of which is selected. They are called "item0", "item1", … Pictures with a `sizeGrid` share the
 * set size of the tab.
 */
export class Tab extends Box {
  /** Runs when the selection changes, by tap or code. */
  selectHandler: Fn<[number]> | null = null;

  $labels = '';
  $selectedIndex = -1;
  $buttons: Button[] = [];
  $look = plainLook;

  declare space: number;
  declare direction: 'horizontal' | 'vertical';
  declare skin: string;
  declare selectedSkin: string;
  declare sizeGrid: string;
  declare labelSize: number;
  /** Joined by ",": normal, over, selected. */
  declare labelColors: string;
  declare labelStroke: number;
  declare labelStrokeColor: string;

  /** One text, joined by ",". Changing it keeps the selection. */
  get labels(): string {
    return this.$labels;
  }
  set labels(value: string) {
    this.$labels = value ?? '';
    const texts = this.$labels ? this.$labels.split(',') : [];
    for (const button of this.$buttons.splice(texts.length)) button.destroy();
    texts.forEach((text, i) => {
      this.$buttons[i] ??= this.$makeButton(i);
      this.$buttons[i].label = text;
    });
    this.$changed();
  }

  /** -1 for none. */
  get selectedIndex(): number {
    return this.$selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.$selectedIndex) return;
    this.$selectedIndex = index;
    this.$buttons.forEach((button, i) => {
      button.selected = i === index;
    });
    call(this.selectHandler, index);
  }

  $makeButton(index: number) {
    const button = this.addChild(new Button());
    button.name = `item${index}`;
    button.selected = index === this.$selectedIndex;
    button.$watcher = (e: TapEvent) => {
      if (e.type === 'click') this.selectedIndex = index;
    };
    button.$face.on('loaded', this, this.$changed);
    return button;
  }

  $changed() {
    const { space, direction, skin, selectedSkin, sizeGrid, $buttons, $width, $height } = this;
    const { labelSize, labelColors, labelStroke, labelStrokeColor } = this;
    const down = direction === 'vertical';
    const side = ((down ? $height : $width) - space * ($buttons.length - 1)) / $buttons.length;
    let at = 0;
    for (const button of $buttons) {
      const look = { skin, selectedSkin, sizeGrid, labelSize, labelColors, labelStroke, labelStrokeColor };
      for (const [name, value] of Object.entries(look)) {
        if (button[name as keyof Button] !== value) set(button, { [name]: value });
      }
      button.width = sizeGrid ? (down ? $width : side) : Number.NaN;
      button.height = sizeGrid ? (down ? side : $height) : Number.NaN;
      if (down) button.y = at;
      else button.x = at;
      at += space + (down ? button.height : button.width);
    }
  }

  override $resized() {
    super.$resized();
    this.$changed();
  }
}

addLookProperties(Tab, plainLook);

/** Pages of which one shows: the child "item<index>". Other children stay as they are. */
export class Pages extends Box {
  /** Runs when the index changes. */
  selectHandler: Fn<[number]> | null = null;
  $selectedIndex = -1;

  get selectedIndex(): number {
    return this.$selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.$selectedIndex) return;
    this.$selectedIndex = index;
    for (const child of this.children) this.$show(child);
    call(this.selectHandler, index);
  }

  override addChildAt<T extends Sprite>(child: T, index: number): T {
    this.$show(child);
    return super.addChildAt(child, index);
  }

  $show(child: Sprite) {
    if (/^item\d+$/.test(child.name)) child.visible = child.name === `item${this.$selectedIndex}`;
  }
}
