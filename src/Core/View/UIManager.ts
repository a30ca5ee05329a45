import { Debug, Dictionary, getInstance, hasInstance, ObjectUtil, Singleton, tell } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { call, clock, type Sprite } from '../../engine';
import { UIResConfig } from '../../Project/UIResConfig';
import { LayerManager } from '../Layer/LayerManager';
import { LayerType } from '../Layer/LayerType';
import { Loader } from '../Loader/Loader';
import { ScreenLoads } from '../Loader/ScreenLoads';
import { scenes } from '../Scene/SceneManager';
import type { BaseView } from './BaseView';
import { dispose } from './dispose';
import { springUp } from './motion';
import { asParams, type Opening } from './Opening';
import { OpenViewInfo } from './OpenViewInfo';

/** In ms: a pop-up that takes longer to load shows a sign of waiting. */
const patience = 500;

export type ViewClass<T extends BaseView = BaseView> = new (...args: any[]) => T;

/**
 * Opens and closes every screen that is not a scene. Full-screen views lie on a stack of which the top one shows, and
 * stay for a while after they have closed. All others are made anew each time.
 */
export class UIManager {
  /** Seconds. */
  static readonly ViewCachTime = 300;

  /** The full-screen views, bottom first. One that was opened again from further down stands in it twice. */
  openViewList: BaseView[] = [];
  /** The top of the stack, unless it was closed without going back. */
  curView: BaseView | null = null;
  popViewList: BaseView[] = [];
  mainUIList: BaseView[] = [];
  mainUIView: BaseView | null = null;
  /** The class of the main UI that was asked for last. */
  curMainUiName: string | null = null;
  /** The last view of each class that was opened full-screen. */
  cachOpenViewDic = new Dictionary<OpenViewInfo>();
  /** The class that was asked for last and is still loading. */
  loadingView: string | null = null;
  uiConfig = getInstance(UIResConfig);
  /** Where the player is who has no scene yet. */
  openHome = () => {};

  private loads = new ScreenLoads();
  /** Views whose `onInit` or `onShow` runs for the first time. */
  private opening = new Set<BaseView>();
  /** Messages and effects, which lie on no list. */
  private looseViews = new Set<BaseView>();
  private comingChildren = new Map<ViewClass, { parent: Sprite; param: unknown[] | null }>();
  private released = new WeakSet<BaseView>();
  private changing = 0;
  private postponed: (() => void)[] = [];

  get UIConfig() {
    return this.uiConfig;
  }

  // Opening

  openView<C extends ViewClass>(cls: C, ...opening: Opening<C, [isShowCover?: boolean]>): void;
  openView(cls: ViewClass, param: unknown[] | null = null, isShowCover = true) {
    if (this.changing) return void this.postponed.push(() => this.openView(cls, param, isShowCover));
    const className = ObjectUtil.getClsName(cls);
    if (this.isLoadingOrCurView(className, this.openViewList)) return;
    const stacked = this.GetViewInopenViewList(cls);
    const view = stacked ?? this.cachOpenViewDic.get(className)?.UiView;
    if (view) return this.change(() => this.showAgain(cls, view, param, !stacked));
    this.updtCachViewInfoDic();
    if (!this.load(cls, isShowCover, () => this.showNew(cls, param, isShowCover))) this.loadingView = null;
  }

  popView<C extends ViewClass>(cls: C, ...opening: Opening<C, [layer?: LayerType | null, isShowCover?: boolean]>): void;
  popView(cls: ViewClass, param: unknown[] | null = null, layer: LayerType | null = null, isShowCover = false) {
    if (this.isLoadingOrCurView(ObjectUtil.getClsName(cls), this.popViewList)) return;
    const add = () => {
      this.loadingView = null;
      if (isShowCover) this.removeCover();
      this.addViewToLayer(cls, this.popViewList, LayerManager.type2Layer(layer ?? LayerType.UIPop)!, param);
    };
    const isAccepted = this.load(cls, isShowCover, add, false, true);
    if (!isAccepted) this.loadingView = null;
    else if (!isShowCover && this.loads.isComing(cls)) clock.another(patience, this, this.tellOfWaiting, [cls]);
  }

  /** The player shall see that the tap was heard. */
  private tellOfWaiting(cls: ViewClass) {
    const isComing = () => this.loads.isComing(cls);
    if (isComing()) tell(eventKeys.PopUpIsSlow, [isComing]);
  }

  /** Opens a view inside another node. Whoever needs it waits for "OnLoadView", which brings the class and the view. */
  addChildView<C extends ViewClass>(cls: C, parent: Sprite, ...opening: Opening<C, [isShowCover?: boolean]>): void;
  addChildView(cls: ViewClass, parent: Sprite, param: unknown[] | null = null, isShowCover = true) {
    // If the view is still loading for a parent that has ended, it goes to this one.
    if (this.comingChildren.get(cls)?.parent.destroyed ?? true) this.comingChildren.set(cls, { parent, param });
    const add = () => {
      const wish = this.comingChildren.get(cls);
      this.comingChildren.delete(cls);
      if (isShowCover) this.removeCover();
      if (!wish || wish.parent.destroyed) getInstance(Loader).clearResByGroup(ObjectUtil.getClsName(cls));
      else this.addViewToLayer(cls, null, wish.parent, wish.param);
    };
    this.load(cls, isShowCover, add, true);
  }

  showMessageUI<C extends ViewClass>(cls: C, ...opening: Opening<C>): void;
  showMessageUI(cls: ViewClass, param: unknown[] | null = null) {
    this.showLoose(cls, LayerManager.UIMessage, param);
  }

  showWebCastEffectUI<C extends ViewClass>(cls: C, ...opening: Opening<C>): void;
  showWebCastEffectUI(cls: ViewClass, param: unknown[] | null = null) {
    this.showLoose(cls, LayerManager.UIWebCast, param);
  }

  /** Shows the main UI of a scene; it is made the first time. */
  OpenSceneMainUI<C extends ViewClass>(cls: C, ...opening: Opening<C>): void;
  OpenSceneMainUI(cls: ViewClass, param: unknown[] | null = null) {
    const className = ObjectUtil.getClsName(cls);
    const view = this.GetMainUIInList(className);
    this.change(() => {
      if (!view || className !== this.curMainUiName) this.showMainUI(false);
      this.curMainUiName = className;
      if (!view) return this.initMainUI(cls, param);
      this.mainUIView = view;
      if (!view.parent) LayerManager.UIMain.addChild(view);
      this.showMainUI(true);
      tell(eventKeys.OnLoadView, [cls, view]);
    });
  }

  initMainUI<C extends ViewClass>(cls: C, ...opening: Opening<C>): void;
  initMainUI(cls: ViewClass, param: unknown[] | null = null) {
    const className = ObjectUtil.getClsName(cls);
    this.load(cls, true, () => {
      this.removeCover();
      // Another one was asked for meanwhile.
      if (this.curMainUiName && this.curMainUiName !== className) return getInstance(Loader).clearResByGroup(className);
      const view = this.addViewToLayer(cls, null, LayerManager.UIMain, param);
      if (!view?.parent) return;
      this.mainUIList.push(view);
      this.mainUIView = view;
    });
  }

  // Closing

  /** With `returnLast`, what lies below shows again: the next full-screen view, or the scene with its main UI. */
  closeView(view: BaseView, returnLast = true) {
    const { openViewList, popViewList } = this;
    this.change(() => {
      if (this.isCurrent(view)) {
        openViewList.pop();
        this.hideCurrent(view);
        if (!openViewList.includes(view)) this.releaseOpenView(view);
        if (returnLast) this.returnLastView();
        this.updtCachViewInfoDic();
      } else if (openViewList.includes(view)) {
        openViewList.splice(openViewList.lastIndexOf(view), 1);
        if (!openViewList.includes(view)) this.releaseOpenView(view);
      } else if (popViewList.includes(view)) {
        popViewList.splice(popViewList.indexOf(view), 1);
        this.hide(view);
        this.releaseView(view);
      } else if (view.parent && [LayerManager.UIMain, LayerManager.UIMessage].includes(view.parent)) {
        this.hide(view);
        // Main UIs are shown again, and so are the notices that nobody opened here.
        if (this.mainUIList.includes(view) || !view.className) view.removeFromParent();
        else this.releaseView(view);
      } else if (view.parent || this.opening.has(view)) this.releaseOpenView(view);
      else Debug.logWarn('close view not open', view);
    });
  }

  /** By class, by its key, or by the name that tables use. A pop-up that is still on its way won't come. */
  closeView2(cls: ViewClass | string) {
    const view = this.getView(cls);
    if (view) view.close();
    else if (typeof cls !== 'string' && this.loads.dropPopUps(one => one === cls)) this.forgetLoading();
  }

  /** Takes a full-screen view off the stack for good, however often it stands there. */
  closeView3(view: BaseView | null, returnLast = true) {
    if (!view) return;
    this.change(() => {
      if (this.isCurrent(view)) this.hideCurrent(view);
      for (let i = this.openViewList.length - 1; i >= 0; i--) {
        if (this.openViewList[i] === view) this.openViewList.splice(i, 1);
      }
      this.releaseOpenView(view);
      if (returnLast) this.returnLastView();
      this.updtCachViewInfoDic();
    });
  }

  /** As `closeView2`, for the current view and pop-ups only. */
  closeView4(cls: ViewClass | string) {
    this.getPopView(cls)?.close();
  }

  closeAllOpenViews(returnLast = true) {
    this.change(() => {
      for (let view = this.openViewList.at(-1); view; view = this.openViewList.at(-1)) {
        if (this.isCurrent(view)) this.hideCurrent(view);
        this.openViewList.pop();
        if (view.parent || this.opening.has(view)) this.releaseOpenView(view);
      }
      if (returnLast) this.returnLastView();
      this.updtCachViewInfoDic();
    });
  }

  closeAllPopViews(isKept = (_view: BaseView) => false) {
    const next = () => this.popViewList.findLast(view => !isKept(view));
    for (let view = next(); view; view = next()) {
      this.popViewList.splice(this.popViewList.indexOf(view), 1);
      this.releaseView(view);
    }
  }

  /** Also those that are still on their way. */
  dropAllPopViews(isKept: (cls: Function) => boolean) {
    this.loads.dropPopUps(cls => !isKept(cls));
    this.forgetLoading();
    this.closeAllPopViews(view => isKept(view.constructor));
  }

  private forgetLoading() {
    this.loadingView = null;
    this.removeCover();
  }

  closeAllViews(returnLast = true) {
    this.closeAllOpenViews(false);
    this.closeAllPopViews();
    if (returnLast) this.returnLastView();
  }

  CleanMainUI() {
    for (const view of this.mainUIList.splice(0)) this.releaseView(view);
    this.mainUIView = null;
  }

  /** For the return to the login screen: no view of the role is kept or still to come. */
  CleanData() {
    this.loads.drop();
    this.loadingView = null;
    this.postponed = [];
    for (const { value } of this.cachOpenViewDic.getEntrys()) {
      const view = value.UiView;
      if (!view || this.openViewList.includes(view)) continue;
      value.resetData();
      this.releaseView(view);
    }
    for (const view of this.looseViews) this.releaseView(view);
    scenes().CleanData();
    this.removeCover();
  }

  /** Ends a view, with all that lies on it and the files that were loaded for it. */
  releaseView(view: BaseView | null) {
    if (!view || this.released.has(view)) return;
    this.released.add(view);
    this.looseViews.delete(view);
    dispose(view);
    view.destroy();
    if (view.className && this.uiConfig.singleton.includes(view.className)) Singleton.remove(view.className);
    for (const cls of view.concludes()) this.closeView3(this.GetViewInopenViewList(cls));
  }

  /** Shows the top of the stack, or else the scene with its main UI. Before the first scene, a view is home. */
  returnLastView() {
    this.change(() => {
      const last = this.openViewList.at(-1);
      if (last) {
        this.curView = last;
        this.setCurViewVisible(true);
      } else if (scenes().hasScene) {
        scenes().setVisible(true);
        this.showMainUI(true);
      } else this.openHome();
    });
  }

  // Asking

  /** The current view first, then the stack from the top, pop-ups, messages from the top, and the main UI. */
  getView<T extends BaseView>(cls: ViewClass<T> | string): T | null {
    const { curView, openViewList, popViewList, mainUIView } = this;
    const messages = LayerManager.UIMessage.children as BaseView[];
    const all = [
      curView,
      ...openViewList.toReversed(),
      ...popViewList.toReversed(),
      ...messages.toReversed(),
      mainUIView,
    ];
    return (all.find(view => this.isSameView(cls, view)) ?? null) as T | null;
  }

  /** Also while it loads: a pop-up wouldn't come a second time, and what it had to tell would be lost. */
  isOpenOrComing(cls: ViewClass): boolean {
    return !!this.getView(cls) || this.loads.isComing(cls);
  }

  getPopView<T extends BaseView>(cls: ViewClass<T> | string): T | null {
    const all = [this.curView, ...this.popViewList.toReversed()];
    return (all.find(view => this.isSameView(cls, view)) ?? null) as T | null;
  }

  /** The full-screen view, or else the main UI, which may be hidden. */
  getCurrentView(): BaseView | null {
    return this.curView ?? this.mainUIView;
  }

  GetViewInopenViewList(cls: ViewClass): BaseView | null {
    const className = ObjectUtil.getClsName(cls);
    return this.openViewList.find(view => view.className === className) ?? null;
  }

  GetMainUIInList(mainUIName: string): BaseView | null {
    return this.mainUIList.find(view => view.className === mainUIName) ?? null;
  }

  checkPopListIsEmpty() {
    return this.popViewList.length === 0;
  }

  checkOpenListIsEmpty() {
    return this.openViewList.length === 0;
  }

  getOpenListLength() {
    return this.openViewList.length;
  }

  /** A text is the key of the class, or its name in tables. */
  isSameView(cls: ViewClass | string, view: BaseView | null): boolean {
    if (!view) return false;
    if (typeof cls !== 'string') return view.constructor === cls;
    return cls === view.className || this.uiConfig.configName2Cls.get(cls) === view.constructor;
  }

  /** For developers. */
  DebugUiListInfo() {
    Debug.Log(`#############openViewList.length=${this.openViewList.length}`);
    for (const view of this.openViewList) console.log(view);
    const kept = this.cachOpenViewDic.getEntrys().filter(({ value }) => value.UiView);
    Debug.Log(`############cachOpenViewDic.length=${kept.length}`);
    for (const { value } of kept) console.log(value.UiView, `TimeKey=${value.OpenTimeKey}  ${value.CloseTimeKey}`);
  }

  // Steps

  /** Whether a request comes too late: its class is loading, or shows on top. Otherwise it counts as loading. */
  private isLoadingOrCurView(className: string, list: BaseView[]): boolean {
    if (this.loadingView === className) return true;
    const top = list.at(-1);
    // The top of the stack is hidden when what lay above it has closed without going back.
    if (top?.className === className && (list === this.popViewList || top === this.curView)) return true;
    this.loadingView = className;
    return false;
  }

  /** False when the class is coming already, and this request is dropped. */
  private load(cls: ViewClass, isShowCover: boolean, done: () => void, outlivesRole = false, isPopUp = false): boolean {
    if (this.loads.isComing(cls)) return false;
    if (isShowCover) tell(eventKeys.EventKey_ShowLoadingTip, [false]);
    this.loads.load(cls, this.uiConfig.get(cls), () => this.change(done), outlivesRole, isPopUp);
    return true;
  }

  private showLoose(cls: ViewClass, parent: Sprite, param: unknown[] | null) {
    this.load(cls, false, () => {
      const view = this.addViewToLayer(cls, null, parent, param);
      if (view?.parent) this.looseViews.add(view);
    });
  }

  private removeCover() {
    tell(eventKeys.EventKey_RemoveLoadingTip);
  }

  /** Views that callbacks want to open meanwhile follow when the change is complete, like those that have to load. */
  private change(step: () => void) {
    this.changing++;
    try {
      step();
    } finally {
      this.changing--;
    }
    while (!this.changing && this.postponed.length) this.postponed.shift()!();
  }

  private showAgain(cls: ViewClass, view: BaseView, param: unknown[] | null, isFromCache: boolean) {
    this.loadingView = null;
    this.setCurViewVisible(false);
    this.curView = view;
    if (view !== this.openViewList.at(-1)) this.openViewList.push(view);
    this.cachOpenViewDic.get(view.className)?.SetOpenInfo();
    this.setCurViewVisible(true, param);
    // It may have closed itself.
    if (this.curView === view) tell(eventKeys.OnLoadView, [cls, view]);
    if (this.curView === view && isFromCache) this.hideScene();
  }

  private showNew(cls: ViewClass, param: unknown[] | null, isShowCover: boolean) {
    this.loadingView = null;
    this.setCurViewVisible(false);
    if (isShowCover) this.removeCover();
    const view = this.addViewToLayer(cls, this.openViewList, LayerManager.UIView, param);
    if (!view) return this.returnLastView();
    if (view !== this.openViewList.at(-1)) return;
    this.curView = view;
    const info = new OpenViewInfo();
    info.SetViewInfo(view);
    this.cachOpenViewDic.set(view.className, info);
    this.hideScene();
  }

  private hideScene() {
    scenes().setVisible(false);
    this.showMainUI(false);
  }

  /** Null when it could not be built. A view that closes itself meanwhile goes no further. */
  private addViewToLayer(
    cls: ViewClass,
    list: BaseView[] | null,
    parent: Sprite,
    param: unknown[] | null,
  ): BaseView | null {
    const className = ObjectUtil.getClsName(cls);
    const isSingle = this.uiConfig.singleton.includes(className);
    // The one instance holds its files already.
    if (isSingle && hasInstance(cls)) getInstance(Loader).clearResByGroup(className);
    const view = call(() => (isSingle ? getInstance(cls) : new cls()));
    if (!view) {
      getInstance(Loader).clearResByGroup(className);
      return null;
    }
    view.className = className;
    list?.push(view);
    this.opening.add(view);
    call(() => view.onInit(...asParams(param)));
    parent.addChild(view);
    // It may have closed itself, or what it belongs to.
    if (view.parent) {
      springUp(view);
      this.ViewOnShow(view, param);
    } else this.releaseView(view);
    if (view.parent) tell(eventKeys.OnLoadView, [cls, view]);
    this.opening.delete(view);
    return view;
  }

  private setCurViewVisible(visible: boolean, param: unknown[] | null = null) {
    const view = this.curView;
    if (!view || view.visible === visible) return;
    if (visible) {
      view.visible = true;
      this.ViewOnShow(view, param);
    } else {
      call(() => view.onHide());
      view.visible = false;
      // It may have closed itself, which has brought back the one below.
      if (this.curView !== view) this.setCurViewVisible(false);
    }
  }

  private showMainUI(visible: boolean) {
    const view = this.mainUIView;
    if (!view) return;
    view.visible = visible;
    if (visible) this.ViewOnShow(view);
    else call(() => view.onHide());
  }

  private ViewOnShow(view: BaseView, param: unknown[] | null = null) {
    const isCurrent = view === this.curView;
    call(() => view.onShow(...asParams(param)));
    // It may have closed itself.
    if (view.parent && (!isCurrent || view === this.curView)) {
      tell(eventKeys.UI_ViewOnShow, [view]);
    }
  }

  /** Whether it is the full-screen view that shows, or the one that is just opening. */
  private isCurrent(view: BaseView) {
    return view === this.openViewList.at(-1) && (view === this.curView || this.opening.has(view));
  }

  private hideCurrent(view: BaseView) {
    this.curView = view;
    if (view.parent) this.setCurViewVisible(false);
    this.curView = null;
  }

  /** A view that closes before it has ever shown needs no `onHide`. */
  private hide(view: BaseView) {
    if (view.parent) call(() => view.onHide());
  }

  /** The last view of its class waits to be opened again; any other ends. */
  private releaseOpenView(view: BaseView) {
    const info = this.cachOpenViewDic.get(view.className);
    if (info?.UiView === view) info.SetViewClose();
    else this.releaseView(view);
  }

  private updtCachViewInfoDic() {
    for (const { value } of this.cachOpenViewDic.getEntrys()) value.CheckNeedDispose();
  }
}

export const views = () => getInstance(UIManager);

/**
 * Wraps what a reply opens, at the moment of the request: it calls nobody back who has gone to another screen since,
 * unless `isAlsoHere` says that this one will do.
 */
export function ifStillHere<Args extends unknown[]>(open: (...args: Args) => void, isAlsoHere = () => false) {
  const askedOn = views().getCurrentView();
  return (...args: Args) => {
    if (views().getCurrentView() === askedOn || isAlsoHere()) open(...args);
  };
}
