import { getInstance } from '../Common';
import { ImgLoader } from '../Core/Loader/ImgLoader';
import { call, type Fn, type List, Picture, Sprite, type TapEvent } from '../engine';

/** Tells by a filled dot that its page shows. */
export class PagePoint extends Sprite {
  private pointImg = this.addChild(new Picture());

  constructor(public _index: number) {
    super();
    this.setSelect(false);
    this.width = this.pointImg.width;
  }

  setSelect(bo: boolean) {
    getInstance(ImgLoader).SetImgSource(bo ? 'WebCast/Live29.png' : 'WebCast/Live28.png', this.pointImg);
  }
}

/** Lets a list turn page by page under the finger. */
export class ListPageRender {
  /** From 1. */
  private _pageIndex = 1;
  private _pageTotal = 1;
  private _mouseStart = false;
  private _mouseInterval = 0;
  private _pagePointArr: PagePoint[] = [];

  /** `callFun` gets the first element of each new page. */
  constructor(
    private _list: List,
    private _pageInterval: number,
    pointView: Sprite | null = null,
    private _callFun: Fn<[index: number]> | null = null,
    private _changePageDistance = 100,
    private _changePageTime = 200,
  ) {
    this.changeListArray();
    if (pointView) this.addPoints(pointView);
    _list.on('press', this, this.onPress);
    _list.on('release', this, this.onRelease);
    _list.on('out', this, this.onRelease);
  }

  changeListArray() {
    this._pageTotal = Math.ceil(this._list.array.length / this._pageInterval);
  }

  private addPoints(view: Sprite) {
    let x = 0;
    for (let i = 0; i < this._pageTotal; i++) {
      const point = view.addChild(new PagePoint(i));
      point.x = x;
      x += point.width + 10;
      this._pagePointArr.push(point);
    }
    view.x = 360 - (x - 10) / 2;
    this.updatePoints();
  }

  private updatePoints() {
    for (const point of this._pagePointArr) point.setSelect(point._index === this._pageIndex - 1);
  }

  private positionOf(e: TapEvent) {
    return this._list.scrollBar.isVertical ? e.stageY : e.stageX;
  }

  private onPress(e: TapEvent) {
    this._mouseStart = true;
    this._mouseInterval = this.positionOf(e);
  }

  private onRelease(e: TapEvent) {
    if (!this._mouseStart) return;
    this._mouseStart = false;
    const distance = this.positionOf(e) - this._mouseInterval;
    const step = Math.abs(distance) > this._changePageDistance ? -Math.sign(distance) : 0;
    const page = Math.max(1, Math.min(this._pageTotal, this._pageIndex + step));
    const isNew = page !== this._pageIndex;
    this._pageIndex = page;
    const first = this._pageInterval * (page - 1);
    this._list.tweenTo(first + 1, this._changePageTime, () => {
      if (isNew) call(this._callFun, first);
    });
    this.updatePoints();
  }
}
