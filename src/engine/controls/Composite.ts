import { Box } from '../nodes/Box';
import type { Sprite } from '../nodes/Sprite';

/** A box with inner nodes. They lie beneath its children and aren't among them. */
export abstract class Composite extends Box {
  $parts: Sprite[] = [];

  $addPart<T extends Sprite>(part: T): T {
    part.$parent = this;
    this.$parts.push(part);
    return part;
  }

  /** Also without a set size. */
  override get $hasRectangle() {
    return true;
  }

  override $resized() {
    super.$resized();
    this.$redraw();
  }

  /** Derived controls first place their parts here. */
  override $draw() {
    this.$under = this.$parts.map(part => part.$needView());
  }

  override $dropView() {
    for (const part of this.$parts) part.$dropView();
    super.$dropView();
  }

  override destroy(withChildren = true) {
    super.destroy(withChildren);
    for (const part of this.$parts) {
      part.$parent = null;
      part.destroy();
    }
  }
}
