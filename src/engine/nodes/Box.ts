import { Sprite } from './Sprite';

/** A node that holds others. Its size, unless set, comes from its visible children. */
export class Box extends Sprite {
  #disabled = false;

  /** Grey, and every tap on it ends here. */
  get disabled(): boolean {
    return this.#disabled;
  }
  set disabled(value: boolean) {
    this.#disabled = !!value;
    this.gray = this.#disabled;
  }

  override get $fitsChildren() {
    return !super.$hasRectangle;
  }

  override get $contentWidth(): number {
    return this.#reach('right');
  }
  override get $contentHeight(): number {
    return this.#reach('bottom');
  }

  #reach(edge: 'right' | 'bottom') {
    let reach = 0;
    for (const child of this.$children) {
      if (child.$visible && !child.$masked) reach = Math.max(reach, child.bounds()[edge]);
    }
    return reach;
  }
}

/** The base of screens: builds its nodes while it is constructed, and takes taps wherever it lies. */
export class LayoutView extends Box {
  constructor() {
    super();
    this.solid = true;
    this.createChildren();
  }

  /** Runs once, before the constructor of a derived class goes on. */
  createChildren() {}
}
