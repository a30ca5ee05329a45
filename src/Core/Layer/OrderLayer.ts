import type { Sprite } from '../../engine';
import { Layer } from './Layer';

/** Draws what lies lower on the screen over what lies higher. */
export class OrderLayer extends Layer {
  constructor(mouseEnabled = true, mouseThrough = true) {
    super(mouseEnabled, mouseThrough);
    this.timer.every(200, this, this.sort);
  }

  private sort() {
    this.sortChildren((a: Sprite, b: Sprite) => (a.y || 0) - (b.y || 0));
  }
}
