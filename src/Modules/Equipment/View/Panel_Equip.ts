import { bus, tell } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { pointer, set, type Timeline } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { TabEx } from '../../Common/tabs/TabEx';
import { Figure } from '../../Player/View/Figure';
import { equipment } from '../EquipmentManager';
import { EnumViewType } from '../enums';
import { PanelEquipmentFuseNew } from './Compose/PanelEquipmentFuseNew';
import { Panel_EquipForge } from './Panel_EquipForge';
import { Panel_EquipmentFresh } from './Panel_EquipmentFresh';
import { Panel_NewEquipMaintain } from './Panel_NewEquipMaintain';
import { Panel_NewEquipmentRefine } from './Panel_NewEquipmentRefine';
import { Panel_NewGemstone } from './Panel_NewGemstone';
import { Panel_NewWearEquip } from './Panel_NewWearEquip';
import { Panel_DeviceStageUp } from './Software/Panel_DeviceStageUp';
import { Panel_DeviceStarUp } from './Software/Panel_DeviceStarUp';

type Page = BaseView & { living?: Timeline };

/** In the order of their tabs. */
const pages = new Map<EnumViewType, () => ViewClass>([
  [EnumViewType.Equip, () => Panel_NewWearEquip],
  [EnumViewType.Maintain, () => Panel_NewEquipMaintain],
  [EnumViewType.Gemstone, () => Panel_NewGemstone],
  [EnumViewType.EquipCompose, () => PanelEquipmentFuseNew],
  [EnumViewType.EquipRefine, () => Panel_NewEquipmentRefine],
  [EnumViewType.DeviceStageUp, () => Panel_DeviceStageUp],
  [EnumViewType.DeviceStarUp, () => Panel_DeviceStarUp],
  [EnumViewType.EquipFresh, () => Panel_EquipmentFresh],
  [EnumViewType.EquipForge, () => Panel_EquipForge],
]);

/**
 * The equipment screen: a strip of tabs over one page at a time.
 *
 * A page is a view with the layout `<Page hud="role">`, and has the room from `pageEdge.belowRole` to `bottomBar`. It
 * is made anew each time its tab is chosen, and needn't register: the screen takes it when it shows. It ends without
 * `onHide`. While the screen is covered or closed its page lives on, and hears `EventKey_PackageItem` when it is back.
 * Its animation `living`, if it has one, plays while it is seen.
 */
export class Panel_Equip extends ui.Equipment.Panel_EquipUI {
  readonly tabNav = this.tabNode.addChild(set(new TabEx(), { x: 0, y: 30 }));
  private readonly player = this.figure.addChild(new Figure(false));
  /** The pages that have a tab. */
  private _showViewBtns: EnumViewType[] = [];
  private _nowView = EnumViewType.None;
  private _childView: Page | null = null;

  /** The page that shows; null while it loads. */
  get ChildView(): Page | null {
    return this._childView?.destroyed ? null : this._childView;
  }

  override onInit() {
    equipment().equipView = this;
    this.tabNav.selectHandler = index => this.OnClickViewType(index);
    bus().on(CommonEnum.UI_ViewOnShow, this, this.takePage);
  }

  override onShow() {
    this.UpdateBtns();
    equipment().CheckGemstoneRedPoint();
    equipment().CheckMaintainRedPoint();
    equipment().checkRefineRedPoint();
    equipment().CheckWearEquipRedPoint();
    tell(CommonEnum.EventKey_PackageItem);
    this.ChildView?.living?.play(0, true);
  }

  override onHide() {
    this.ChildView?.living?.stop();
  }

  override onDispose() {
    if (equipment().equipView === this) equipment().equipView = null;
  }

  UpdateBtns() {
    this._showViewBtns = [...pages.keys()].filter(type => equipment().judgeOpenFunc(type));
    this.tabNav.labels = this._showViewBtns.map(type => equipment().ViewTypeBtnName(type));
    this.SetToView(equipment().curEquipViewType);
  }

  UpdateBtnsRedPoint() {
    this._showViewBtns.forEach((type, i) => {
      this.tabNav.showRedPoint(i, !!equipment().redPointStates[type]);
    });
  }

  /** In place of a page that has no tab, the player stands on the stage and asks for another one. */
  SetToView(type: EnumViewType) {
    const index = this._showViewBtns.indexOf(type);
    this.tabNav.selectedIndex = index;
    // A new tab may have moved into the place that was chosen already.
    this.OnClickViewType(index);
    if (index < 0) {
      this.noPage.visible = true;
      this.player.update();
    }
    this.UpdateBtnsRedPoint();
  }

  ChangeToViewStep(type: EnumViewType) {
    if (type === this._nowView) return;
    this.ChildView?.close();
    this._childView = null;
    this._nowView = equipment().curEquipViewType = type;
    const page = pages.get(type);
    this.noPage.visible = false;
    if (page) views().addChildView(page(), this.pageArea);
  }

  /** For the close button of a page: back to the first one. */
  closePage() {
    pointer.leadAway();
    this.SetToView(EnumViewType.Equip);
  }

  private OnClickViewType(index: number) {
    this.ChangeToViewStep(this._showViewBtns[index] ?? EnumViewType.None);
  }

  /** A page that was still loading when another tab was chosen is never seen. */
  private takePage(view: BaseView) {
    if (view.parent !== this.pageArea) return;
    if (view.constructor !== pages.get(this._nowView)?.()) return view.close();
    this._childView = view;
    if (this.IsActive()) this._childView.living?.play(0, true);
  }
}
