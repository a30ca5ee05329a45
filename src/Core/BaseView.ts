import { LayoutView } from '../engine';

/** The base of all screens. What a screen does at each step of its life, it says by overriding these. */
export class BaseView extends LayoutView {
  onInit(..._params: any[]) {}
  onShow(..._params: any[]) {}
  onHide() {}
  override onDispose() {}
}
