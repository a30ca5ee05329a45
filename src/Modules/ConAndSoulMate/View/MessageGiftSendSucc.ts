import { set } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';

/** Tells for a moment what a gift has brought: favour, or else charm. */
export class MessageGiftSendSucc extends ui.ConAndSoulMate.MessageGiftSendUI {
  override onInit(favour: number, charm: number, seconds: number) {
    this.textFavor.text = `+${favour}`;
    this.textCharm.text = `+${charm}`;
    this.favorBox.visible = favour > 0;
    this.charmBox.visible = favour <= 0;
    this.timer.after(seconds * 1000, this, this.close);
    this.rising.play(0, false);

    const hearts = this.addChildAt(Animator.showEffect('SoulMate', 'hd_qian', false), 0);
    set(hearts, { pivotX: 60, pivotY: 60, scaleX: 3, scaleY: 3, x: 360, y: 640 });
    hearts.on('complete', hearts, () => (hearts.visible = false));
  }
}
