import { Sprite } from '../../../engine';
import { FightScoreSlider } from './FightScoreSlider';

/** A bar whose front image shows through a rectangle that grows in both directions. */
export class SliderByMask extends FightScoreSlider {
  protected override _curNum: number | null = 0;

  override SetSliderValue(value: number) {
    const part = Math.min(1, value);
    this._sliderFrontImage.mask ??= new Sprite();
    const { graphics } = this._sliderFrontImage.mask;
    graphics.clear();
    graphics.rect(0, 0, this._maxWidth * part, this._maxHeight * part, '#ffffff');
  }
}
