import { bus, Debug, getInstance } from '../../Common';
import { LayerManager } from '../../Core/Layer/LayerManager';
import { Loader } from '../../Core/Loader/Loader';
import { views } from '../../Core/View/UIManager';
import type { Sprite } from '../../engine';
import { CommonEnum } from '../Common/CommonEnum';
import { ComingSign } from '../Common/start/ComingSign';
import { FullLoadingView } from '../Common/start/FullLoadingView';
import { LoadingView } from '../Common/start/LoadingView';

/** Covers the screen while files load: wholly for a scene, with a small sign for a view. */
export class LoadingTip {
  static loadingTipView: LoadingView | null = null;
  static fullLoadingView: FullLoadingView | null = null;
  static isShowing = false;
  static hasInit = false;
  /** The last file that failed. */
  static loadFailUrl = '';

  /** Whether files still load. A cover that comes too late hides itself. */
  static get isNeeded() {
    return LoadingTip.isShowing && getInstance(Loader).isLoading();
  }

  static ShowLoading(isFull: boolean) {
    if (!LoadingTip.hasInit) getInstance(Loader).on('error', LoadingTip, LoadingTip.onLoadError);
    LoadingTip.hasInit = true;
    LoadingTip.isShowing = true;
    const view = isFull ? LoadingTip.fullLoadingView : LoadingTip.loadingTipView;
    if (view) {
      LayerManager.UIMessage.addChild(view);
      view.visible = true;
      view.onShow();
      return;
    }
    bus().on(CommonEnum.OnLoadView, LoadingTip, LoadingTip.onLoadView);
    views().addChildView(isFull ? FullLoadingView : LoadingView, LayerManager.UIMessage, null, false);
  }

  /** Covers nothing: the player may do something else meanwhile. */
  static ShowSign(isComing: () => boolean) {
    const { UIMessage } = LayerManager;
    const sign = UIMessage.children.find(node => node instanceof ComingSign) ?? UIMessage.addChild(new ComingSign());
    sign.waitFor(isComing);
  }

  static HideLoading() {
    LoadingTip.isShowing = false;
    for (const view of [LoadingTip.loadingTipView, LoadingTip.fullLoadingView]) if (view?.visible) view.hide();
  }

  private static onLoadView(_cls: Function, view: Sprite) {
    // One that was opened elsewhere ends there, and must not be shown again.
    if (view.parent !== LayerManager.UIMessage) return;
    if (view instanceof LoadingView) LoadingTip.loadingTipView = view;
    if (view instanceof FullLoadingView) LoadingTip.fullLoadingView = view;
  }

  private static onLoadError() {
    Debug.Log('close by error');
    LoadingTip.HideLoading();
  }
}
