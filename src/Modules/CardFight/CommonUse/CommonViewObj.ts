import type { Sprite } from '../../../engine';

/**
 * Drives a node that belongs to a screen. `Init` runs while the object is being made: what it sets must be declared
 * without an initial value.
 */
export class CommonViewObj {
  protected _rootNode: Sprite;

  constructor(rootNode: Sprite) {
    this._rootNode = rootNode;
    this.Init();
  }

  get RootNode(): Sprite {
    return this._rootNode;
  }

  protected Init() {}

  Show(isShow: boolean) {
    this.ShowCB(isShow);
    this._rootNode.visible = isShow;
  }

  /** Runs with every `Show`, before the node changes. */
  protected ShowCB(_isShow: boolean) {}
}
