/** What the pages that strengthen a part have in common. */
import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { SkeletonPlayer, Timeline } from '../../../engine';
import type { EnumSoundType } from '../../Common/enums';
import { SoundManager } from '../../Sound/SoundManager';

/** Who works at the bench jumps for joy, and goes on. */
export function cheer(worker: SkeletonPlayer, sound: EnumSoundType) {
  getInstance(SoundManager).PlaySound(sound);
  if (worker.play('cheer', false)) worker.once('complete', worker, rest);
}

function rest(this: SkeletonPlayer) {
  this.play('idle');
}

/** The moment of success of a page that is laid out with `cheering`; none while the page isn't seen. */
export function celebrate(page: BaseView & { worker: SkeletonPlayer; cheer: Timeline }, sound: EnumSoundType) {
  if (!page.IsActive()) return;
  page.cheer.play();
  cheer(page.worker, sound);
}
