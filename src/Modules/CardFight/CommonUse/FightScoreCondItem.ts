/*
 * Drives one score mark: its place on the bar, how many of its stars show, and their swelling.
 * `SetStarCount` decides which stars are visible, and `StarAnim` then animates just those.
 */
import type { Sprite } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import { SpriteBigSmallTween } from './SpriteBigSmallTween';

/** How stars swell: rows of `StageScene`. */
const setting = (id: number) => Number(config().GetConfigByIdAync('StageScene', id)?.data ?? 1);

/** A score to reach, marked on a bar by one to three stars. */
export class FightScoreCondItem {
  num: number | null = null;
  starDisX = 0;
  starMidPosX = 0;

  private _starSprites: (Sprite | null)[];
  private _starNormalScale: number;
  private _starAnimBigScale = setting(23);
  private _starAnimBigTime = setting(24);
  private _starAnimSmallTime = setting(25);

  constructor(private _rootItemSprite: Sprite) {
    this._starSprites = [1, 2, 3].map(i => _rootItemSprite.childIfAny(`ImageStar${i}`));
    // The third star gives the resting scale for all of them. `StarAnim` starts from this stored
    // value, so a star caught in mid-swell doesn't add to its growth.
    this._starNormalScale = this._starSprites[2]?.scaleX ?? 1;
  }

  set Score(num: number) {
    this.num = num;
  }

  SetPosX(x: number) {
    this._rootItemSprite.x = x;
  }

  Show(isShow: boolean) {
    this._rootItemSprite.visible = isShow;
  }

  SetStarCount(count: number) {
    // Half the width of the row, in star distances, which centres it: three stars sit at -1, 0 and
    // 1 distances from the middle.
    const steps = count === 2 ? 0.5 : count === 3 ? 1 : 0;
    this._starSprites.forEach((star, i) => {
      if (!star) return;
      star.visible = i < count;
      if (star.visible) star.x = this.starMidPosX + (i - steps) * this.starDisX;
    });
  }

  StarAnim(isShow: boolean) {
    if (!isShow) return;
    const { _starNormalScale: scale, _starAnimBigScale: growth } = this;
    for (const star of this._starSprites) {
      if (!star?.visible) continue;
      SpriteBigSmallTween(star, scale, scale * growth, this._starAnimBigTime, this._starAnimSmallTime);
    }
  }
}
