import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { mates } from '../ConAndSoulManager';
import { EnumViewStepType } from '../enums';
import { SoulMateListView } from './SoulMateListView';
import { SoulMateRoleView } from './SoulMateRoleView';

/** The soul mates' screen. It shows one page at a time: the roster, or one of them. */
export class Panel_ConAndSoulMate extends ui.ConAndSoulMate.Panel_ConAndSoulMateUI {
  private step: EnumViewStepType | null = null;
  private page: BaseView | null = null;
  /** The class of the page that is loading. */
  private awaitedPage: ViewClass | null = null;
  private readonly effects = new AnimatorPool();

  override onInit() {
    mates().conAndSoulUI = this;
  }

  override onShow() {
    this.ChangeToViewType(mates().viewType);
    this.EnableClickMask(false);
    this.page?.onShow();
  }

  override onHide() {
    this.page?.onHide();
  }

  override onDispose() {
    if (mates().conAndSoulUI === this) mates().conAndSoulUI = null;
    this.closePage();
    this.effects.DestroyAll();
  }

  get ChildView(): BaseView | null {
    return this.page;
  }

  /** A page enters itself when it has loaded. If the player has gone on meanwhile, it ends at once. */
  set ChildView(page: BaseView) {
    if (page.constructor !== this.awaitedPage) page.close();
    else [this.page, this.awaitedPage] = [page, null];
  }

  ChangeToViewType(viewType: EnumViewStepType) {
    if (viewType === this.step) return;
    this.step = viewType;
    if (viewType === EnumViewStepType.ListView) this.ShowToView(SoulMateListView);
    else if (viewType === EnumViewStepType.SmRole) this.ShowToView(SoulMateRoleView);
  }

  ShowToView(cls: ViewClass) {
    this.closePage();
    this.awaitedPage = cls;
    views().addChildView(cls, this.ViewNode);
  }

  ShowFavorFx() {
    this.effects.GetAnimItem().PlayFx('SoulMate', 'hd_qian2', 75, 128, 270, 640, this.FxNode, 100, 11, 3);
  }

  EnableClickMask(isShow: boolean) {
    this.ClickMask.visible = isShow;
  }

  private closePage() {
    views().releaseView(this.page);
    this.page = null;
  }
}
