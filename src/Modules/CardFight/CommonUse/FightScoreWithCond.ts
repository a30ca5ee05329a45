/*
 * Adds score marks to the bar, the first with one star, the second with two and the third with
 * three. `MaxNum` must be set before `SetScoreCond`, which works out the positions once from it.
 */
import { type Sprite, set } from '../../../engine';
import { FightScoreCondItem } from './FightScoreCondItem';
import { FightScoreSlider } from './FightScoreSlider';

/** A bar with up to three scores marked on it. */
export class FightScoreWithCond extends FightScoreSlider {
  protected _scoreCondCount = 3;
  protected _scoreCondCtrls: FightScoreCondItem[];

  constructor(rootNode: Sprite, imageName: string, maxWidth: number, maxHeight: number) {
    super(rootNode, imageName, maxWidth, maxHeight);
    this._scoreCondCtrls = [1, 2, 3].map(i => {
      const mark = new FightScoreCondItem(rootNode.findChild(`Cond${i}`));
      // With these values two stars stand at x -18 and 0, three at -27, -9 and 9.
      return set(mark, { starDisX: 18, starMidPosX: -9 });
    });
  }

  SetScoreCond(scores: number[]) {
    this._scoreCondCtrls.forEach((mark, i) => {
      mark.Show(i < scores.length);
      if (i >= scores.length) return;
      mark.Score = scores[i];
      mark.SetStarCount(i + 1);
      mark.SetPosX(this.CountNumImageWidth(scores[i]));
    });
  }

  ShowCond(isShow: boolean) {
    for (const mark of this._scoreCondCtrls) mark.Show(isShow);
  }
}
