import { Sprite } from '../../../engine';

/** A block of a bar; a kind of its own lays itself out in `UpdatePos` and shows its state in `ChangeState`. */
export class SliderBlockItem {
  index = 0;
  protected _rootNode = new Sprite();

  constructor(parent: Sprite) {
    parent.addChild(this._rootNode);
  }

  get RootNode(): Sprite {
    return this._rootNode;
  }

  ChangeState(_isFill: boolean) {
    this.UpdatePos();
  }

  UpdatePos() {}

  Show(isShow: boolean) {
    this._rootNode.visible = isShow;
  }

  Destroy() {
    this._rootNode.destroy();
  }
}

/** A bar of equal blocks, each filled or empty. */
export class SliderBlock {
  private _rootNode = new Sprite();
  private _items: SliderBlockItem[] = [];
  private _max = 0;
  private _num = 0;

  constructor(
    parent: Sprite,
    private _itemCls: new (parent: Sprite) => SliderBlockItem,
  ) {
    parent.addChild(this._rootNode);
  }

  get RootNode(): Sprite {
    return this._rootNode;
  }

  get Max(): number {
    return this._max;
  }
  set Max(max: number) {
    this._max = max;
    while (this._items.length < max) this._items.push(new this._itemCls(this._rootNode));
    this.Num = this._num;
  }

  get Num(): number {
    return this._num;
  }
  set Num(num: number) {
    this._num = num;
    this._items.forEach((item, i) => {
      item.index = i;
      item.ChangeState(i < num);
      item.Show(i < this._max);
    });
  }

  Show(isShow: boolean) {
    this._rootNode.visible = isShow;
  }

  Destroy() {
    for (const item of this._items.splice(0)) item.Destroy();
    this._rootNode.destroy();
  }
}
