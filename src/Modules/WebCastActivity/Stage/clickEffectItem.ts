/*
 * Plays one of three short skeleton clips, picked by number, and destroys itself when the clip
 * stops.
 */
import { SkeletonPlayer } from '../../../engine';

export enum Burst {
  goodTapped = 1,
  badTapped = 2,
  badThrough = 3,
}

/** Bursts once, and is gone. */
export class clickEffectItem extends SkeletonPlayer {
  constructor(kind: Burst) {
    super();
    this.mouseEnabled = this.visible = false;
    this.on('stopped', this, () => this.destroy());
    this.load('res/DragonBones/Effect/danmutexiao.sk', () => {
      this.visible = true;
      // Without a clip nothing would stop, so it goes at once.
      if (!this.play(`play${kind}`, false)) this.destroy();
    });
  }
}
