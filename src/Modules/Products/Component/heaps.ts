/*
 * Shows a count as a pile, by making that many of the layout's numbered icons visible from the
 * first one on. The two subclasses differ only in their pictures, and the layout sets how many
 * boxes fit.
 */
import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { numberedChildren } from '../../Common/nodes/numberedChildren';

/** A pile of boxes, of two pictures in turn. */
export class HeapBaseCom {
  private nodeItem: Sprite = ViewUtil.CloneViewComp(ui.Product.ProductProcessUI, 'materialHeap');
  private iconArr = numberedChildren<Picture>(this.nodeItem, 'icon');
  private _curNum = 0;

  constructor(holder: Sprite, pictures: [string, string]) {
    holder.addChild(this.nodeItem);
    holder.mouseThrough = true;
    // Icons at index 0, 2 and 4 take the first picture, those at 1 and 3 the second.
    for (const [i, icon] of this.iconArr.entries()) loadPicture(icon, pictures[i % 2]);
  }

  get curNum() {
    return this._curNum;
  }

  get maxNum() {
    return this.iconArr.length;
  }

  get isFull() {
    return this.curNum >= this.maxNum;
  }

  get visible() {
    return this.nodeItem.visible;
  }

  setVisible(visible: boolean) {
    this.nodeItem.visible = visible;
  }

  setNum(num: number) {
    // Anything above the room is cut: with 6 icons, 9 becomes 6 and isFull holds. Callers can
    // therefore add without checking first.
    const count = Math.min(num, this.maxNum);
    if (count === this._curNum) return;
    this._curNum = count;
    for (const [i, icon] of this.iconArr.entries()) icon.visible = i < count;
  }
}

export class MaterialHeap extends HeapBaseCom {
  constructor(holder: Sprite) {
    super(holder, ['Product/xiangzi_02.png', 'Product/xiangzi_03.png']);
  }
}

export class ProductionHeap extends HeapBaseCom {
  constructor(holder: Sprite) {
    super(holder, ['Product/tiexiangzi_02.png', 'Product/tiexiangzi_03.png']);
  }
}
