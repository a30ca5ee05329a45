import { bus, eventKey, getInstance, ViewUtil } from '../../Common';
import { LayerManager } from '../../Core/Layer/LayerManager';
import { PackLoader } from '../../Core/Loader/PackLoader';
import { type SceneClass, scenes } from '../../Core/Scene/SceneManager';
import type { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import type { Box } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { TimerManager } from '../../Manager/TimerManager';
import * as ui from '../../ui';
import { PanelBattle } from '../Battle/View/PanelBattle';
import { ChatBarView } from '../Chat/View/ChatBarView';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { config } from '../Config/ConfigManager';
import { GuideData } from '../Guide/GuideData';
import { GuideView } from '../Guide/View/GuideView';
import { envelopes } from '../GuildRedEnvelope/GuildRedEnvelopeManager';
import { RedPackageItem } from '../GuildRedEnvelope/View/RedPackageItem';
import { mainUi } from '../MainUI/MainUiManager';
import { SceneMain } from '../MainUI/View/SceneMain';
import { PlayerInfoView } from '../Order/View/PlayerInfoView';
import { PVEEvent } from '../PVE/PVEEvent';
import { TeamBarView } from '../Team/View/TeamBarView';
import { vips } from '../Vip/VipManager';
import { weal } from '../Weal/WealManager';
import { PanelwebCastMain } from '../WebCast/View/PanelwebCastMain';
import { MenuVo } from './MenuVo';
import { TopBarType } from './TopBarType';
import { BottomSystemBtnsView } from './View/BottomSystemBtnsView';
import { MoneyViewUperPanel } from './View/MoneyViewUperPanel';
import { UpSystemBtnsView } from './View/UpSystemBtnsView';
import { isView, rooms } from './viewKinds';

/** Main scenes. */
const city = 1;

/** Rows of `MainUI` whose bubbles ask for money. */
const vipBubble = 26;
const firstRechargeBubble = 28;

const showChat = (isShow: boolean) => ChatBarView.show(isShow);
const showTeam = (isShow: boolean) => TeamBarView.show(isShow);
const showRedPackage = (isShow: boolean) => RedPackageItem.show(isShow);
const hasRedPackage = () => envelopes().showRedPoint();

function hideBars() {
  for (const show of [showChat, showTeam, showRedPackage]) show(false);
}

/**
 * Drives the HUD, which lies above every screen: money and role head at the top, columns of icons below, the bar at the
 * bottom. Each piece is made when it is first asked for, and stays.
 */
export class UIUpperPanelManager extends BaseManager {
  static readonly Event_SystemBtnClick = eventKey<[btnOnlyName: string]>('UIUpperPanelManager.Event_SystemBtnClick');

  /** The columns, by the places of their entries in the table `MainUI`. */
  static readonly btnTypeBottom = 210;
  static readonly btnTypeLeft = 220;
  static readonly btnTypeRight = 230;
  static readonly btnTypeMid = 240;
  static readonly btnTypeMid2 = 250;

  _roleHeadUI: PlayerInfoView | null = null;
  _commonUpMoneyUI: MoneyViewUperPanel | null = null;
  _upSystemBtnsUI: UpSystemBtnsView | null = null;
  _bottomSystemBtnsUI: BottomSystemBtnsView | null = null;
  /** 1 the city, 2 the company. */
  _nowSceneType: number | null = null;
  /** Asked for before there was a bottom bar. */
  _openSceneType: number | null = null;
  /** The red points are out of date. */
  _updateRed = true;
  /** The entry whose bubble shows; -1 for none. */
  lastShowPopId = -1;

  get UpRoleHeadUI() {
    return this._roleHeadUI;
  }
  get UpMoneyUI() {
    return this._commonUpMoneyUI;
  }
  get UpBtnsUI() {
    return this._upSystemBtnsUI;
  }
  get BottomBtnsUI() {
    return this._bottomSystemBtnsUI;
  }

  Init() {
    bus().on(UIUpperPanelManager.Event_SystemBtnClick, this, this.OnSystemBtnClickCB);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.UpdtRoleLev);
    bus().on(CommonEnum.EventKey_UpdateOrder, this, this.updateBottomBtnRedPointByType, [icons.Icon_Order]);
    bus().on(CommonEnum.UI_ViewOnShow, this, this.updateVisible);
    bus().on(CommonEnum.EventKey_RechargeAwardUpdate, this, this.UpdateSystemBtnShow);
    for (const event of [
      CommonEnum.EventKey_PackageItem,
      CommonEnum.EventKey_GetFunctionOpenAwards,
      CommonEnum.EventKey_UpdateStrategy,
      CommonEnum.EventKey_RoleLevUp,
      CommonEnum.EventKey_VipUpdate,
      CommonEnum.EventKey_WebCastUp,
      CommonEnum.EventKey_BillboardGetAwardList,
      CommonEnum.EventKey_BillboardGetAward,
      PVEEvent.PVEEvent_UpdateEnergy,
    ]) {
      bus().on(event, this, this.UpdateBtnRedPointShow);
    }
    getInstance(TimerManager).SetTimer(this.updateAllRedByTime, 0.5, this);
  }

  // Following the screens

  /** After a view has shown. What `menus.ts` says of it wins over what the view has done itself. */
  private updateVisible(shown: BaseView) {
    if (!Global.role_id) return hideBars();
    const { UIMain, UIPop, UIMessage, UIUpUIView, UIView } = LayerManager;
    // The city's panel may finish loading beneath a screen that was opened meanwhile.
    const current = views().getCurrentView();
    const view = shown.parent === UIMain && current?.parent === UIView ? current : shown;
    if (!view.parent || [UIPop, UIMessage, UIUpUIView].includes(view.parent) || isView(view, GuideView)) return;
    const menu = MenuVo.get(view.className);
    if (menu) {
      this.ShowBottomSystemBtnUI(menu.tIsShowBottomBtns);
      this.ShowUpMonneyUI(menu.tIsShowUpMoneyView, menu.topBarType);
      showChat(menu.showChat);
      showTeam(menu.showTeam);
      ChatBarView.updatePos();
      if (hasRedPackage()) showRedPackage(menu.showTeam);
    } else if (view.parent === UIView) {
      // A screen that `menus.ts` doesn't name has no room for the city's bars.
      hideBars();
    }
    if (isView(view, ...rooms())) showTeam(false);
    if (isView(view, ...rooms(), PanelwebCastMain, PanelBattle)) showRedPackage(false);

    const isFree = !UIView.children.some(child => child.visible);
    const isRoom = isView(view, PanelwebCastMain);
    this.ShowUpSystemBtnsUI(isFree && !isRoom);
    this.UpBtnsUI!.showLeft(!isRoom);
  }

  /** Decides on the red envelopes again for the current view. */
  checkCanShowRedPackage() {
    const view = views().getCurrentView();
    const menu = view && MenuVo.get(view.className);
    const isRoom = !!view && isView(view, ...rooms(), PanelwebCastMain);
    showRedPackage(!!menu?.showTeam && !isRoom && hasRedPackage());
  }

  // The pieces

  ShowUpMonneyUI(isShow: boolean, showType = TopBarType.noChange) {
    if (!this._commonUpMoneyUI) {
      this._commonUpMoneyUI = add(MoneyViewUperPanel);
      const layer = LayerManager.UIUpUIView;
      if (this._roleHeadUI) layer.setChildIndex(this._commonUpMoneyUI, layer.getChildIndex(this._roleHeadUI));
    }
    this._commonUpMoneyUI.Show(isShow, showType);
  }

  ShowUpHeadUI(isShow: boolean) {
    this._roleHeadUI ??= add(PlayerInfoView);
    this._roleHeadUI.Show(isShow);
  }

  /** Players of the first levels don't have this bar yet. */
  ShowBottomSystemBtnUI(isShow: boolean) {
    if (!this._bottomSystemBtnsUI) {
      this._bottomSystemBtnsUI = add(BottomSystemBtnsView, 1280);
      for (const cls of [ChatBarView, TeamBarView, RedPackageItem]) {
        views().addChildView(cls, LayerManager.UIUpUIView);
      }
    }
    this._bottomSystemBtnsUI.Show(isShow && Global.level >= getInstance(GuideData).productLev[2]);
    this.ChangeSceneType(this._nowSceneType);
  }

  ShowUpSystemBtnsUI(isShow: boolean) {
    if (!this._upSystemBtnsUI) {
      this._upSystemBtnsUI = add(UpSystemBtnsView);
      if (this._roleHeadUI) LayerManager.UIUpUIView.addChild(this._roleHeadUI);
    }
    this._upSystemBtnsUI.Show(isShow);
  }

  ShowUpSystemBtnsOnFlex() {
    this.ShowUpSystemBtnsUI(true);
    this.Unflex(true);
  }

  /** Folds the columns, or unfolds them. */
  Unflex(flex = false) {
    this._upSystemBtnsUI?.onFlex(flex);
  }

  SetUIVisisble(visible: boolean) {
    const { _roleHeadUI, _commonUpMoneyUI, _bottomSystemBtnsUI, _upSystemBtnsUI } = this;
    const taskBar = mainUi().MainUI?.m_mainTaskBar;
    for (const piece of [_roleHeadUI, _commonUpMoneyUI, _bottomSystemBtnsUI, _upSystemBtnsUI, taskBar]) {
      if (piece) piece.visible = visible;
    }
    showTeam(visible);
    showChat(visible);
  }

  // Scenes

  /** Without a type, one that waits is taken up. */
  ChangeSceneType(
    sceneType: number | null = null,
    param: any[] | null = null,
    isShowCover = true,
    isMustChangeScene = false,
  ) {
    if (!this._bottomSystemBtnsUI) {
      this._openSceneType = sceneType;
      this.ShowBottomSystemBtnUI(false);
      return;
    }
    if (this._openSceneType) {
      sceneType = this._openSceneType;
      this._openSceneType = null;
    } else if (!isMustChangeScene && sceneType === this._nowSceneType) return;

    this._nowSceneType = sceneType ?? this._nowSceneType;
    this._bottomSystemBtnsUI.UpdateChangeSceneBtnTxt();
    if (sceneType === city) scenes().joinScene<SceneClass>(SceneMain, param, isShowCover);
    else mainUi().OnClickIcon(icons.Icon_Company);
  }

  // Buttons

  UpdateSystemBtnShow() {
    const { btnTypeLeft, btnTypeRight, btnTypeBottom, btnTypeMid, btnTypeMid2 } = UIUpperPanelManager;
    for (const place of [btnTypeLeft, btnTypeRight, btnTypeBottom, btnTypeMid, btnTypeMid2]) {
      const column = place === btnTypeBottom ? this._bottomSystemBtnsUI : this._upSystemBtnsUI;
      column?.ShowBtns(place, mainUi().getIconListByType(place));
    }
    this.UpdateBtnRedPointShow();
    this._bottomSystemBtnsUI?.updateMain();
  }

  GetMainBtnItem(): Box {
    return ViewUtil.CloneViewComp(ui.Common.UpSystemBtnsViewUI, 'BtnIcon');
  }

  OnSystemBtnClickCB(btnOnlyName: string) {
    mainUi().OnClickIcon(btnOnlyName);
  }

  private UpdtRoleLev() {
    const popup = config().GetConfigByIdAync('level', Global.level, 'level')?.popup;
    if (popup === vipBubble && vips().NowVipLevel >= 1) return;
    if (popup === firstRechargeBubble && weal().hasAlreadyCharge()) return;
    if (popup) this.lastShowPopId = popup;
    this.UpdateSystemBtnShow();
    SceneMain.instance?.updateLev();
  }

  // Red points

  /** They are looked at again soon, all at once. */
  UpdateBtnRedPointShow() {
    this._updateRed = true;
  }

  private updateAllRedByTime() {
    if (!this._updateRed) return;
    this._bottomSystemBtnsUI?.UpdateAllBtnRedPointState();
    this._upSystemBtnsUI?.UpdateAllBtnRedPointState();
    // The checks themselves have asked for it again.
    this._updateRed = false;
  }

  updateBottomBtnRedPointByType(btnType: string) {
    this._bottomSystemBtnsUI?.UpdateBtnRedPointByType(btnType);
  }

  UpdateUpBtnRedPoint(btnType: string) {
    this._upSystemBtnsUI?.UpdateBtnRedPointByType(btnType);
    this._bottomSystemBtnsUI?.UpdateBtnRedPointByType(btnType);
  }

  override CleanData() {
    this.lastShowPopId = -1;
    this._bottomSystemBtnsUI?.hideAllBtns();
    // Nothing may open without a role while the login still loads.
    this.SetUIVisisble(false);
    showRedPackage(false);
  }
}

/** Puts a piece on top of the HUD; its files stay for the run. */
function add<T extends BaseView>(cls: new () => T, y = 0): T {
  getInstance(PackLoader).loadView(cls, views().uiConfig.get(cls), null);
  const piece = new cls();
  piece.y = y;
  return LayerManager.UIUpUIView.addChild(piece);
}

export const upperPanel = () => getInstance(UIUpperPanelManager);
