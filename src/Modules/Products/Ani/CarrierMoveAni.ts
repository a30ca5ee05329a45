/*
 * Gives the walking figure of `ActionMoveAni` a porter's animations, with or without a box.
 */
import type { Sprite } from '../../../engine';
import { EnumActionDir } from '../../Common/enums';
import { afterDelay } from '../pieces';
import { ActionMoveAni, type MoveAni } from './ActionMoveAni';

/**
 * Up reuses the rows of Right, and Left those of Down, mirrored by -1.
 */
const walks: Partial<Record<EnumActionDir, [withBox: number, without: number, scaleX: number]>> = {
  [EnumActionDir.Up]: [116, 118, -1],
  [EnumActionDir.Right]: [116, 118, 1],
  [EnumActionDir.Down]: [115, 117, 1],
  [EnumActionDir.Left]: [115, 117, -1],
};

/** A porter. */
export class CarrierMoveAni extends ActionMoveAni {
  private isShowBox = true;

  constructor(holder: Sprite, velocity: number, index: number) {
    super(holder, velocity);
    this.actionAni.pivotX = 18;
    holder.setChildIndex(this.actionAni, index);
    // The base class starts at `Up` and ignores a turn to the same direction, so without this call
    // a first walk upwards would have no animation chosen.
    this.updateDir();
  }

  showBox(isShowBox: boolean) {
    if (isShowBox === this.isShowBox) return;
    this.isShowBox = isShowBox;
    this.updateDir();
  }

  showBoxDelay(isShowBox: boolean, delay = 0) {
    afterDelay(this.actionAni, delay, this, this.showBox, isShowBox);
  }

  protected override getMoveAni(dir: EnumActionDir): MoveAni | undefined {
    const walk = walks[dir];
    // Facing left gives [115, -1] with the box and [117, -1] without.
    return walk && [walk[this.isShowBox ? 0 : 1], walk[2]];
  }
}
