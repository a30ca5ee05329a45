import { EventDispatcher, getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { SkeletonPlayer, Timeline } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import type { EnumSoundType } from '../../Common/enums';
import { cheer } from './workbench';

type CraftPage = BaseView & { worker: SkeletonPlayer; idle: Timeline; cheer: Timeline };

/** The life of a page on which something is made: it idles and celebrates. */
export class Craft {
  constructor(
    private page: CraftPage,
    private sound: EnumSoundType,
  ) {
    // A page isn't told when its screen hides, so it idles round by round; this event says that the screen is back.
    getInstance(EventDispatcher).on(CommonEnum.EventKey_PackageItem, page, () => this.idleOn());
    page.idle.on('complete', page, () => this.idleOn());
    page.idle.play();
  }

  readonly celebrate = () => {
    if (!this.page.IsActive()) return;
    this.page.cheer.play();
    cheer(this.page.worker, this.sound);
  };

  private idleOn() {
    if (this.page.IsActive() && !this.page.idle.isPlaying) this.page.idle.play();
  }
}
