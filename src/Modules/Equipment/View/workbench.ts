/** What the pages that strengthen a part have in common. */
import type { BaseView } from '../../../Core/View/BaseView';
import type { SkeletonPlayer, Timeline } from '../../../engine';
import type { EnumSoundType } from '../../Common/enums';
import { jumpForJoy } from '../../Common/nodes/jumpForJoy';
import { sounds } from '../../Sound/SoundManager';

/** Who works at the bench jumps for joy, and goes on. */
export function cheer(worker: SkeletonPlayer, sound: EnumSoundType) {
  sounds().PlaySound(sound);
  jumpForJoy(worker);
}

/** Celebrates a success on a page that is laid out with `cheering`, unless the page is out of sight. */
export function celebrate(page: BaseView & { worker: SkeletonPlayer; cheer: Timeline }, sound: EnumSoundType) {
  if (!page.IsActive()) return;
  page.cheer.play();
  cheer(page.worker, sound);
}
