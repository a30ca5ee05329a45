import { call } from '../../engine';
import { LayerManager } from '../Layer/LayerManager';
import { BaseView } from '../View/BaseView';
import { asParams } from '../View/Opening';

/** The base of the places between which the player moves. `onInit` runs when it begins, `onShow` at each return too. */
export class BaseScene extends BaseView {
  enterScene(param: unknown[] | null = null) {
    LayerManager.Scene.addChild(this);
    call(() => this.onInit(...asParams(param)));
    call(() => this.onShow());
  }

  leaveScene() {
    this.setVisible(false);
    call(() => this.onDispose());
    LayerManager.Scene.removeChildren();
  }

  setVisible(visible: boolean) {
    if (visible === this.visible) return;
    this.visible = visible;
    call(() => (visible ? this.onShow() : this.onHide()));
  }
}
