import { CommonItem } from '../../Package/View/CommonItem';
import { CommonViewObj } from './CommonViewObj';

/** A place in a layout for an item cell: the one that lies there, or else one that is made when it is needed. */
export class CommonItemNode extends CommonViewObj {
  private _item: CommonItem | null;

  protected override Init() {
    this._item = (this._rootNode.children[0] as CommonItem) ?? null;
  }

  get Item(): CommonItem {
    this._item ??= this._rootNode.addChild(new CommonItem());
    return this._item;
  }
}
