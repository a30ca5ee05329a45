import { Sprite } from '../../engine';

/** Holds one kind of content. It has no size, so that only what lies on it takes taps. */
export class Layer extends Sprite {
  constructor(mouseEnabled = true, mouseThrough = false) {
    super();
    this.mouseEnabled = mouseEnabled;
    this.mouseThrough = mouseThrough;
  }
}
