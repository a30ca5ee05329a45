import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

const usual = {
  filled: { alpha: 1, path: 'Card/card_star.png' },
  vacant: { alpha: 0.25, path: 'Card/card_star2.png' },
};

/** A row of stars: each child of its node is one. */
export class StarView extends CommonViewObj {
  private maxCount = 6;
  private looks = usual;

  /** Takes effect when `NowStarNum` is next set. */
  SetParam(
    starAlpha = usual.filled.alpha,
    vacantStarAlpha = usual.vacant.alpha,
    starIconPath = usual.filled.path,
    vacantStarIconPath = usual.vacant.path,
  ) {
    this.looks = {
      filled: { alpha: starAlpha, path: starIconPath },
      vacant: { alpha: vacantStarAlpha, path: vacantStarIconPath },
    };
  }

  set MaxStarCount(count: number) {
    this.maxCount = count;
    for (const [i, slot] of this.slots.entries()) slot.visible = i < count;
  }

  set NowStarNum(count: number) {
    for (const [i, slot] of this.slots.slice(0, this.maxCount).entries()) {
      const { alpha, path } = i < count ? this.looks.filled : this.looks.vacant;
      slot.alpha = alpha;
      loadPicture(slot, path);
    }
  }

  private get slots() {
    return this._rootNode.children as Picture[];
  }
}
