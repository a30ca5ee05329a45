/*
 * Shows the name and icon of a `MainUI` row with a sound and a burst of light, and closes on a
 * tap. Its disposal then asks the player manager for the next pop-up.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { popIn } from '../../../Core/View/motion';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import type { MainUI } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { player } from '../PlayerManager';

/** Tells of a feature that has just opened. A tap anywhere goes on. */
export class OpenFunction extends ui.TipAlert.OpenFunctionUI {
  override onInit() {
    this.on('click', this, this.close, [true]);
  }

  override onShow({ name, OpenIcon }: MainUI) {
    this.txt.text = name;
    loadPicture(this.logo, OpenIcon);
    popIn(this.logo, 100);
    sounds().PlaySound(EnumSoundType.StarPromote);
    const effect = this.addChild(Animator.showEffect('openNew', 'jsxgl_qian', false, null, false));
    // Its frames are 256 pixels wide.
    set(effect, { x: this.logo.x, y: this.logo.y, pivotX: 128, pivotY: 128, scaleX: 4, scaleY: 4 });
    effect.once('complete', effect, effect.destroy);
    this.turning.play(0, true);
    this.arriving.play();
  }

  override onDispose() {
    // Tied to disposal rather than to the tap, so the queue does not depend on how the screen was
    // closed.
    player().ShowNextPop();
  }
}
