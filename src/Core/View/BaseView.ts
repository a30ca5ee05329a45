import { bus, getInstance } from '../../Common';
import { LayoutView, type Sprite, stage } from '../../engine';
import { Loader } from '../Loader/Loader';
import { isShown } from './isShown';
import { UIManager, type ViewClass, views } from './UIManager';

/** The base of all screens. What a screen does at each step of its life, it says by overriding the `on…` methods. */
export class BaseView extends LayoutView {
  /** For a screen to set once its nodes are wired. */
  IsExists = false;
  /** Seconds for which a full-screen view is kept after it has closed. */
  cachTime = UIManager.ViewCachTime;
  /** The key of the class, if files were loaded for this view. They are given back when the view ends. */
  className: string | null = null;

  /** Once, with what the opening was given; the view lies on no layer yet. */
  onInit(..._params: never[]) {}

  /** Each time it shows: first with the same as `onInit`, later with what it is opened again with, if anything. */
  onShow(..._params: never[]) {}

  /** Each time it is covered or closed. */
  onHide() {}

  /** Once, before it ends. Its listeners, timers and tweens end by themselves. */
  override onDispose() {}

  /** For the result of a fight or show: the full-screen views behind it, which close when the result does. */
  concludes(): ViewClass[] {
    return [];
  }

  /** Open and shown: neither closed and kept for later, nor covered by another full-screen view. */
  IsActive(): boolean {
    return isShown(this);
  }

  /** Without `returnLast`, nothing shows again: for when another screen opens right away. */
  close(returnLast = true) {
    views().closeView(this, returnLast);
  }

  override destroy(withChildren = true) {
    if (this.destroyed) return;
    const listeners = new Set<unknown>();
    this.forEachChildren((node: Sprite) => listeners.add(node).add(node.renderScript));
    for (const events of [bus(), stage]) events.offCallers(listeners);
    super.destroy(withChildren);
    if (this.className) getInstance(Loader).clearResByGroup(this.className);
  }
}
