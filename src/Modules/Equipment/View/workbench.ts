/** What the pages that strengthen a part have in common. */
import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager } from '../../../Core/View/UIManager';
import type { SkeletonPlayer, Timeline } from '../../../engine';
import type { EnumSoundType } from '../../Common/enums';
import { MsgUI_IntroTip } from '../../Common/View/MsgUI_IntroTip';
import { SoundManager } from '../../Sound/SoundManager';

export function showRules(text = '') {
  getInstance(UIManager).showMessageUI(MsgUI_IntroTip, ['规则说明', text]);
}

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
