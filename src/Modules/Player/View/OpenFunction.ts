import { getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import type { MainUI } from '../../Config/Tables';
import { PlayerManager } from '../PlayerManager';

/** Tells of a feature that has just opened. A tap anywhere goes on. */
export class OpenFunction extends ui.TipAlert.OpenFunctionUI {
  static cfg: MainUI | null = null;

  override onInit() {
    this.on('click', this, this.close, [true]);
  }

  override onShow() {
    const { name, OpenIcon } = OpenFunction.cfg!;
    this.txt.text = name;
    getInstance(ImgLoader).SetImgSource(OpenIcon, this.logo);
    const effect = this.addChild(Animator.showEffect('openNew', 'jsxgl_qian', false));
    effect.scaleX = effect.scaleY = 4;
  }

  override onDispose() {
    getInstance(PlayerManager).ShowNextPop();
  }
}
