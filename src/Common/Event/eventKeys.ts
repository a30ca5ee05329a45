import type { BaseScene } from '../../Core/Scene/BaseScene';
import type { BaseView } from '../../Core/View/BaseView';
import { eventKey } from './eventKey';

/** What screens and their loading tell on the event bus; all are members of `CommonEnum`. */
export const eventKeys = {
  OnLoadView: eventKey<[cls: Function & { UiPath?: string }, view: BaseView]>('OnLoadView'),
  OnLoadScene: eventKey<[cls: Function, scene: BaseScene]>('OnLoadScene'),
  UI_ViewOnShow: eventKey<[view: BaseView]>('UI_ViewOnShow'),
  loadingProgress: eventKey<[part: number]>('loadingProgress'),
  EventKey_ShowLoadingTip: eventKey<[isScene: boolean]>('ShowLoadingTip'),
  EventKey_RemoveLoadingTip: eventKey('RemoveLoadingTip'),
  /** A pop-up is long in coming; `isComing` tells until when. */
  PopUpIsSlow: eventKey<[isComing: () => boolean]>('PopUpIsSlow'),
};
