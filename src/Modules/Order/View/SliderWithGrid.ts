/*
 * Draws separators on a slider, keeping the pictures for reuse when the count changes.
 */
import { Picture, set } from '../../../engine';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';

/** A bar with a mark behind each unit. */
export class SliderWithGrid extends FightScoreSlider {
  private readonly marks: Picture[] = [];

  get RootNode() {
    return this._rootNode;
  }

  /** Set `MaxNum` first. */
  set GridCount(count: number) {
    const { x, y } = this._sliderFrontImage;
    const look = { skin: 'Common/progress2_003_separation.png', y, height: this._maxHeight };
    while (this.marks.length < count) this.marks.push(this._rootNode.addChild(set(new Picture(), look)));
    for (const [index, mark] of this.marks.entries()) {
      // Going from 5 units to 3 hides the last two marks and keeps them for later.
      mark.visible = index < count;
      // The first mark stands at the end of the first unit, hence index + 1.
      if (mark.visible) mark.x = x + this.CountNumImageWidth(index + 1);
    }
  }
}
