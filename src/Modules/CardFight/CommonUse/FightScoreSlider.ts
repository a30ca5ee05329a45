/*
 * Turns a number into the width of an image. Setting `Num` sets `Value`, the share of the maximum,
 * which sets the width through `SetSliderValue`; `ToNum` sends a tween down the same path, so a
 * subclass that overrides `SetSliderValue` sees the steps between too.
 */
import { Point, type Sprite, Tween } from '../../../engine';

/** A bar that shows a number out of a maximum by the width of its front image. */
export class FightScoreSlider {
  protected _sliderFrontImage: Sprite;
  protected _maxNum = 0;
  protected _curNum: number | null = null;
  protected _value = 0;

  constructor(
    protected _rootNode: Sprite,
    imageName: string,
    protected _maxWidth: number,
    protected _maxHeight: number,
  ) {
    this._sliderFrontImage = _rootNode.findChild(imageName);
  }

  set MaxWidth(width: number) {
    this._maxWidth = width;
  }

  set MaxHeight(height: number) {
    this._maxHeight = height;
  }

  get MaxNum(): number {
    return this._maxNum;
  }
  set MaxNum(num: number) {
    this._maxNum = num;
    // The share depends on the maximum, so a number that was set earlier is worked out again.
    if (this._curNum !== null) this.Num = this._curNum;
  }

  get Num(): number | null {
    return this._curNum;
  }
  set Num(num: number) {
    this._curNum = num;
    // Zero is handled apart, since 0 / 0 would give NaN while no maximum is set.
    this.Value = num <= 0 ? 0 : num / this._maxNum;
  }

  get Value(): number {
    return this._value;
  }
  set Value(value: number) {
    this._value = value;
    this.SetSliderValue(value);
  }

  SetSliderValue(value: number) {
    // `Value` may pass 1, but the image stops at full width: 150 of 100 is drawn like 100.
    this._sliderFrontImage.width = this._maxWidth * Math.min(1, value);
  }

  get ImageWidth(): number {
    return this._sliderFrontImage.width;
  }

  /** Where a number sits on the bar. */
  CountNumImageWidth(num: number): number {
    return (this._maxWidth * num) / this._maxNum;
  }

  /** The end of the filled part, on the stage. */
  GetSliderRightPos(): Point {
    return this._rootNode.toStage(new Point(this.GetSliderRightLocalPosX(), this._sliderFrontImage.y));
  }

  GetSliderRightLocalPosX(): number {
    return this._sliderFrontImage.x + this._sliderFrontImage.width;
  }

  Show(isShow: boolean) {
    this._rootNode.visible = isShow;
  }

  ToNum(desNum: number, time: number, startNum?: number | null, func?: (() => void) | null, caller?: unknown) {
    this.Num = startNum ?? this._curNum ?? 0;
    const done = () => {
      // The bar may be destroyed while the tween runs; then the callback is dropped.
      if (!this._rootNode.destroyed) func?.call(caller);
    };
    Tween.to(this, { Num: desNum }, time, { done });
  }
}
