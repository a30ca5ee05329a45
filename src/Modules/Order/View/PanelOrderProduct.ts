/*
 * Builds the production screen from helper parts and steers them while it shows. Order and boost
 * events go from the bus to the status part, coin effects to the coin texts, and card changes come
 * back here, where the list of card ids is rebuilt and handed to the scene. The layout hangs on
 * one number, the step, from which the background, clouds, scene and list take their heights. The
 * parts are made once in onInit; onShow refreshes them before it starts to listen, onHide stops
 * them and the listening, and onDispose frees the animations.
 */
import { bus, getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import { Point, set, Tween } from '../../../engine';
import { fontSets } from '../../../Manager/FontManager';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { commonValue } from '../../Config/commonValue';
import { GuideData } from '../../Guide/GuideData';
import { guide } from '../../Guide/GuideManager';
import { MainTaskBarView } from '../../Mission/View/MainTaskBarView';
import { shares } from '../../Share/ShareManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { EnumCardListUIState, EnumChangePosUIType } from '../enums';
import {
  EventCapacityUpdate,
  EventCardRoleChange,
  EventGetCoinFx,
  EventOrderMonsterHpUpdate,
  EventOrderMonsterInfoUpdate,
} from '../events';
import { OrderManager, orders } from '../OrderManager';
import { BgCloudCtrl } from './BgCloudCtrl';
import { CoinTexts } from './CoinTexts';
import { EfficiencyUI } from './EfficiencyUI';
import { FightStatus, limitOrderId } from './FightStatus';
import { FloatFx_Proficiency } from './FloatFx_Proficiency';
import { GiftBoxes } from './GiftBoxes';
import { LimitOrderTimerUI } from './LimitOrderTimerUI';
import { MsgOrderTip } from './MsgOrderTip';
import { OrderCardRoleView, slide } from './OrderCardRoleView';
import { OrderSceneAnim } from './OrderSceneAnim';
import { Panel_Timer } from './Panel_Timer';
import { TipInspire } from './TipInspire';

const { UpBg, BgCloud, SceneRootUI, CardRoleListUI } = EnumChangePosUIType;
const { Closed, Max } = EnumCardListUIState;

/** At 0 the employees' rows are folded away and the scene sits low; 2 is the usual one. */
type Step = 0 | 1 | 2;

/** The y of what moves, at each step. */
const _orderUIStepPoses = {
  [UpBg]: [62, -96, -96],
  [BgCloud]: [0, -170, -170],
  [SceneRootUI]: [996, 836, 836],
  [CardRoleListUI]: [1074, 865, 865],
};

/**
 * These are row ids in the common config, not the settings themselves. Pass the name to setting()
 * to get the value.
 */
const commonRows = { rowsFromLevel: 97, stepTime: 98, taskBarAboveList: 99, closedFromLevel: 164 };
/**
 * A missing or non-numeric row counts as 0. For a level threshold that means the condition holds
 * from level 0, and for stepTime that the nodes jump instead of sliding.
 */
const setting = (name: keyof typeof commonRows) => Number(commonValue(commonRows[name])) || 0;
/** The tutorial's trigger for this screen. */
const lesson = 1001;

/** The office in which the employees work an order down, with their list below it. */
export class PanelOrderProduct extends ui.Order.Panel_OrderProductUI {
  static readonly EventCardRoleChange = EventCardRoleChange;
  static readonly EventOrderMonsterInfoUpdate = EventOrderMonsterInfoUpdate;
  static readonly EventOrderMonsterHpUpdate = EventOrderMonsterHpUpdate;
  static readonly EventCapacityUpdate = EventCapacityUpdate;
  static readonly EventGetCoinFx = EventGetCoinFx;

  /** For the next show: a first element of 1 or more asks for the list maximised. */
  static ViewShowParam: number[] = [];

  _sceneAnimView: OrderSceneAnim;
  _cardRoleView: OrderCardRoleView;
  _bgCloudCtrl: BgCloudCtrl;
  _efficiencyUI: EfficiencyUI;
  _limitOrderTimerUI: LimitOrderTimerUI;
  _panel_Timer: Panel_Timer;
  m_mainTaskBar: MainTaskBarView;
  private status: FightStatus;
  private gifts: GiftBoxes;
  private coins: CoinTexts;
  /**
   * Lent to the scene in onInit, so onDispose destroys it only after the scene is gone.
   */
  private readonly _animPool = new AnimatorPool();
  private _proficiencyFx: FloatFx_Proficiency | null = null;
  /**
   * At -1 nothing has been laid out yet. No real step equals it, so the first UpdateUIStepPosByLv
   * gets past its early return, and it places the nodes without a slide.
   */
  private _nowUIStep: Step | -1 = -1;
  /**
   * The ids from the last UpdateCardList, kept to tell which cards are new.
   */
  private _activationCardIDs: number[] = [];
  /**
   * Set before the tip opens, so quick taps open only one. The tip's close event or onHide clears
   * it.
   */
  private _isTipViewInShow = false;

  override onInit() {
    this._sceneAnimView = new OrderSceneAnim(this.SceneAnimNode);
    this._sceneAnimView.AnimPool = this._animPool;
    this._cardRoleView = new OrderCardRoleView(this.RolesUI);
    this._cardRoleView.BtnStopStageUp = this.BtnStopResearch;
    this._cardRoleView.InitAutoStageUpBtn(this.CheckAutoStageUp);
    this._bgCloudCtrl = new BgCloudCtrl(this.BgClouds);
    this._efficiencyUI = new EfficiencyUI(this.NodeEfficiency);
    this._limitOrderTimerUI = set(new LimitOrderTimerUI(), { x: 506, y: 238, visible: false });
    // Taking the index of RolesUI pushes RolesUI one place up, so the timer lies beneath the list.
    this.addChildAt(this._limitOrderTimerUI, this.getChildIndex(this.RolesUI));
    this._panel_Timer = set(new Panel_Timer(), { visible: false });
    this.m_mainTaskBar = set(new MainTaskBarView(), { y: 670, name: 'MainTaskBarView' });
    // The index is read afresh for each node, which gives the order task bar, countdown, inspire
    // button. The countdown thus covers the task bar while the button stays above it.
    for (const node of [this.m_mainTaskBar, this._panel_Timer])
      this.addChildAt(node, this.getChildIndex(this.BtnInspire));
    this.m_mainTaskBar.showRenownBtn();
    this.status = new FightStatus(this);
    this.gifts = new GiftBoxes(this);
    this.coins = new CoinTexts(this._sceneAnimView.NodeFx);
    for (const font of ['1_Yellow', 'YellowOrange', '3_Red', 'TimerWithStart']) {
      fontSets().RegisterFont(font);
    }
    shares();
    this.BtnStopResearch.on('click', this, this.OnClickStopStageUpCB);
    this.BtnStopOrder.on('click', this, this.OnClickStopOrder);
    this.BtnInspire.on('click', this, this.OnClickInspire);
  }

  override onShow() {
    this.UpdateUIStepPosByLv();
    this.UpdateView();
    this._sceneAnimView.OnShow();
    // The status part hears nothing while the screen is hidden, so its two order updates are run
    // once by hand to catch up.
    this.status.EventOrderMonsterInfoUpdateCB();
    this.status.EventOrderMonsterHpUpdateCB();
    this._cardRoleView.OnShow();
    const hud = upperPanel();
    hud.ShowUpMonneyUI(true, TopBarType.showRole);
    hud.ShowBottomSystemBtnUI(true);
    hud.UpdateSystemBtnShow();
    this._bgCloudCtrl.OnShow();
    this._limitOrderTimerUI.onShow();
    this.gifts.EventKey_showShareCB();
    this.gifts.onLevelBoxRefresh();
    this.listen();
    guide().onSpecial(lesson);
    this.UpdateCardUIMinMax();
    bus().once(CommonEnum.OnLoadView, this, this.OnOrderProductViewLoaded);
    orders().ShowOrderCompleteWin();
  }

  override onHide() {
    this._sceneAnimView.Show(false);
    this._sceneAnimView.OnHide();
    this._cardRoleView.OnHide();
    this._bgCloudCtrl.OnHide();
    this._limitOrderTimerUI.onHide();
    this.m_mainTaskBar.onHide();
    for (const part of [this.status, this.gifts, this.coins]) part.rest();
    this.ShowProficientAnim(false);
    this.stopListening();
    // Listening has already stopped, so the tip's close event no longer reaches this screen. That
    // is why the flag is cleared by hand on the next line; otherwise OnClickTip would do nothing
    // after the next show.
    views().closeView2(MsgOrderTip);
    this._isTipViewInShow = false;
  }

  override onDispose() {
    // Covers a screen that is disposed without having been hidden first.
    this.stopListening();
    this.coins.destroy();
    this._sceneAnimView.Destroy();
    this._animPool.DestroyAll();
    this._cardRoleView.OnDestroy();
    this._bgCloudCtrl.OnDestroy();
    this._proficiencyFx?.Destroy();
  }

  private listen() {
    const { status, gifts, coins } = this;
    bus().on(EventOrderMonsterInfoUpdate, status, status.EventOrderMonsterInfoUpdateCB);
    bus().on(EventOrderMonsterHpUpdate, status, status.EventOrderMonsterHpUpdateCB);
    bus().on(EventCapacityUpdate, status, status.EventCapacityUpdateCB);
    bus().on(EventCardRoleChange, this, this.EventCardRoleChangeCB);
    // The level-up event has a second handler further down. This one shows or hides the task bar,
    // the other one updates the layout and the boss state.
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.UpdateTaskUI);
    bus().on(EventGetCoinFx, coins, coins.MonsterKillGetCoinFX);
    bus().on(CommonEnum.EventKey_showShare, gifts, gifts.EventKey_showShareCB);
    bus().on(MsgOrderTip.EventMsgTipClose, this, this.EventMsgTipCloseCB);
    bus().on(CommonEnum.EventKey_RefreshLevelBox, gifts, gifts.onLevelBoxRefresh);
    bus().on(OrderCardRoleView.EventCardUISizeChange, this, this.EventCardUISizeChangeCB);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.EventKey_RoleLevUpCB);
    bus().on(OrderManager.EventLimitOrderTimer, status, status.UpdateLimitOrderUI);
    bus().on(OrderManager.EventInspireChange, status, status.EventInspireChange);
    bus().on(OrderManager.EventLimitOrderStateChange, status, status.UpdateLimitOrderUI);
    bus().on(OrderManager.EventLimitOrderAward, status, status.EventLimitOrderAward);
  }

  private stopListening() {
    // Removes by caller, not by event, so it also drops the one-time load listener if that hasn't
    // fired. A new part that listens with itself as caller must join this set, or it goes on
    // reacting while the screen is hidden.
    bus().offCallers(new Set([this, this.status, this.gifts, this.coins]));
  }

  // Steps and sizes

  UpdateUIStepPosByLv(isNotAnim = false) {
    // Both conditions are needed: a player at the right level with no cards still gets step 0.
    // Step 1 is not chosen here.
    const hasRows = Global.level >= setting('rowsFromLevel') && cards().HasCardCount() > 0;
    const step = hasRows ? 2 : 0;
    if (step === this._nowUIStep) return;
    // A closed list forces step 0 even when step is 2. As _nowUIStep is then 0, a later call with
    // step 2 isn't stopped by the check above and unfolds the rows once the list is no longer
    // closed.
    if (orders().orderCardUIState === Closed) this.ChangeViewToStep(0);
    else this.ChangeViewToStep(step, !isNotAnim && this._nowUIStep >= 0);
    // Follows hasRows and not the step in use, so a closed list still gets state 1 for its button
    // when there are rows to show.
    this._cardRoleView.ChangeViewBtnShowState(hasRows ? 1 : 0);
  }

  ChangeViewToStep(step: Step, isShowAnim = false) {
    const time = isShowAnim ? setting('stepTime') : 0;
    const listY = _orderUIStepPoses[CardRoleListUI][step];
    this._nowUIStep = step;
    slide(this.Bg, _orderUIStepPoses[UpBg][step], time);
    slide(this.BgClouds, _orderUIStepPoses[BgCloud][step], time);
    slide(this.SceneAnimNode, _orderUIStepPoses[SceneRootUI][step], time);
    // The bar has no heights of its own but keeps a fixed distance from the list. With the list at
    // 865 and a distance of 100, for example, it goes to 765.
    slide(this.m_mainTaskBar, listY - setting('taskBarAboveList'), time);
    this._cardRoleView.SetMinUIRootPosY(listY, time);
    this._cardRoleView.ShowCardList(step > 0);
    // The empty tween moves nothing and serves as a clock: settle has to wait until the slides are
    // over, because it works from where the nodes end up.
    if (time) Tween.to(this.SceneAnimNode, {}, time, { done: () => this.settle(listY) });
    else this.settle(listY);
  }

  private settle(listY: number) {
    // The roles' stage positions depend on the height of the scene node, so they are worked out
    // again after each change of step.
    this._sceneAnimView.UpdateAllCardRoleGlobalPos();
    this.gifts.standAbove(listY);
  }

  UpdateCardUIMinMax() {
    // With an empty ViewShowParam the first element is undefined, the comparison is false, and the
    // state kept in orders() applies. [1] gives Max.
    const state = PanelOrderProduct.ViewShowParam[0] >= 1 ? Max : orders().orderCardUIState;
    this._cardRoleView.ChangeCardListUIType(state);
    this.EventCardUISizeChangeCB(state === Max);
    // The request counts for one show only. Without this reset each later show would open the list
    // maximised too.
    PanelOrderProduct.ViewShowParam = [];
  }

  private EventCardUISizeChangeCB(isBig: boolean) {
    this.m_mainTaskBar.visible = !isBig;
    if (isBig) upperPanel().Unflex(true);
    // Without a task it hides again.
    else this.m_mainTaskBar.UpdtMainTaskBar();
  }

  /** A new screen isn't the current view yet, so it names itself. */
  private OnOrderProductViewLoaded(_cls: unknown, view: BaseView) {
    // The listener is added after UpdateCardUIMinMax, so from this level on the closed state
    // replaces whatever was set there.
    if (view === this && Global.level >= setting('closedFromLevel'))
      this._cardRoleView.ChangeCardListUIType(Closed, this);
  }

  // Employees and level

  private UpdateView() {
    // Must come first, since it fills the ids that the scene gets on the next line.
    this.UpdateCardList();
    this._sceneAnimView.UpdateCardRoles(this._activationCardIDs);
    this._sceneAnimView.Show(true);
    this.UpdateTaskUI();
  }

  private UpdateCardList() {
    const ids = orders().sortCardIds.map(({ cardID }) => cardID);
    // Compares with the previous list, so it has to run before that list is replaced. With 3 and 5
    // known and 7, 3, 5 coming in, only 7 is reported; on the first run each id counts as new.
    for (const id of ids) if (!this._activationCardIDs.includes(id)) orders().AddNewActivationCardID(id);
    this._activationCardIDs = ids;
    this._cardRoleView.UpdateCardUI();
  }

  private EventCardRoleChangeCB(newCardId: number | null) {
    this.UpdateCardList();
    // Only a newly gained card scrolls the list back to its start; null or 0 leaves the player's
    // place alone.
    if (newCardId) this._cardRoleView.CardListScrollTo(0);
    this._sceneAnimView.UpdateCardRoles(this._activationCardIDs);
    // A first card can be what was missing for the rows, which turns step 0 into 2.
    this.UpdateUIStepPosByLv();
  }

  /**
   * Runs on each show and on each level-up, so the bar appears as soon as the level is reached,
   * without reopening the screen.
   */
  private UpdateTaskUI() {
    if (Global.level >= getInstance(GuideData).productLev[1]) this.m_mainTaskBar.onShow();
    else this.m_mainTaskBar.onHide();
  }

  private EventKey_RoleLevUpCB() {
    this.UpdateUIStepPosByLv();
    this._cardRoleView.UpdateMonsterBossState();
  }

  // The fight

  get IsAutoStageUp() {
    // Answers false before onInit has made the card view.
    return this._cardRoleView?.IsAutoStageUp ?? false;
  }

  IsShowAutoAtkTimer() {
    return orders().loop.canEmployeesHit;
  }

  /** Points of light fly from the product to the end of the proficiency bar. */
  ShowProficientAnim(isShow: boolean) {
    // If the effect was never shown there is nothing to stop, and none is created just for that.
    if (!isShow) return this._proficiencyFx?.StartAnim(false, 0, 0);
    this._proficiencyFx ??= new FloatFx_Proficiency();
    const product = this._sceneAnimView.ProductGlobalPos;
    // The product's position is in stage coordinates and is raised by 150 before being converted
    // to those of the effect layer, as the node is placed inside that layer.
    const { x, y } = this._nodeFx.fromStage(new Point(product.x, product.y - 150));
    this._nodeFx.addChild(set(this._proficiencyFx.Node, { x, y }));
    const end = this._cardRoleView.SliderProficiencyPos;
    this._proficiencyFx.StartAnim(true, end.x, end.y);
  }

  // Buttons

  private OnClickStopStageUpCB() {
    this._cardRoleView.OnClickStopStageUpCB();
  }

  /** No request stops an order yet. */
  private OnClickStopOrder() {
    // Compares with false on purpose: with no order at all the value is undefined, and then, as
    // with a monster, the tap does nothing.
    if (orders().MonsterData?.IsMonster === false) tellClosed();
  }

  private OnClickInspire() {
    // Without a limited-time order there is no id and the popup stays shut.
    const id = limitOrderId();
    if (id) views().popView(TipInspire, [id]);
  }

  OnClickTip() {
    if (this._isTipViewInShow) return;
    this._isTipViewInShow = true;
    views().showMessageUI(MsgOrderTip);
  }

  private EventMsgTipCloseCB() {
    this._isTipViewInShow = false;
  }
}
