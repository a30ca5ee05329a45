import { Dictionary, getInstance } from '../../Common';
import { eventKey } from '../../Common/Event/eventKey';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { Global } from '../Common/Global';
import { commonNumber } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { BusyComp_Items } from '../Config/Tables';
import { listIn } from './Data/listIn';
import type { RoleData } from './Data/RoleData';
import {
  type BattleReport,
  type BizState,
  BusyTrueRoleID,
  type p_biz_round,
  type RankEntry,
  type ShopEntry,
} from './Data/records';
import { EnumFightState, EnumViewType } from './enums';
import { MsgUI_Award } from './View/MsgUI_Award';
import { MsgUI_FightEnd } from './View/MsgUI_FightEnd';
import { MsgUI_QuitAlert } from './View/MsgUI_QuitAlert';
import { Panel_BusyCompetition } from './View/Panel_BusyCompetition';
import { Panel_Shop } from './View/Panel_Shop';
import { PopView_Rank } from './View/PopView_Rank';

const isWithin = (seconds: number, most: number) => seconds > 0 && seconds <= most;

/**
 * The business contest: players wait in a hall, buy items, and are matched loop after loop. No server holds one, so for
 * a player its records stay empty and its screen closed.
 */
export class BusyCompetitionManager extends BaseManager {
  static readonly EventRoleInfoChange = eventKey<[isAdded: boolean, realRoleID: number]>(
    'BusyCompetitionManager.EventRoleInfoChange',
  );
  static readonly EventShopItemsChange = eventKey('BusyCompetitionManager.EventShopItemsChange');
  static readonly EventFightEndAutoShop = eventKey('BusyCompetitionManager.EventFightEndAutoShop');
  static readonly EventFightEndViewClose = eventKey('BusyCompetitionManager.EventFightEndViewClose');
  static readonly EventRankListChange = eventKey('BusyCompetitionManager.EventRankListChange');
  static readonly EventHallStartTimer = eventKey('BusyCompetitionManager.EventHallStartTimer');
  static readonly EventReadyStartTimer = eventKey('BusyCompetitionManager.EventBeforeFightStartTimer');

  /** The screen enters itself here for as long as it exists. */
  view: Panel_BusyCompetition | null = null;
  viewType = EnumViewType.Hall;
  inBusyGame = false;
  isFightEndAutoShop = true;
  firstToActivity = true;
  /** When the present state began, on the game's clock. */
  stateStartFrameTime = 0;

  /** Robots stand under negative ids. */
  roleDatas = new Dictionary<RoleData>();
  /** The opponents and the offers, by loop. */
  targetRoles: (RoleData | undefined)[] = [];
  shopItems: (ShopEntry[] | undefined)[] = [];
  /** What the player has taken from the shop in this loop. */
  nthloopGetItemIDs: number[] = [];
  biz_state_toc: BizState | null = null;
  pk_msg_toc: BattleReport | null = null;
  rankList: RankEntry[] | null = null;
  /** The round of the report that is being shown. */
  showPkMsgRound = 1;

  allShopItemCfgs: BusyComp_Items[] = [];
  maxRoundNum = 0;
  /** Milliseconds: a round, the red point after the opening, the whole contest. */
  _perRoundTime = 0;
  _mainBtnRedPointTime = 0;
  _wholeActLastTime = 0;
  /** Seconds of `FightReady`, `Fighting`, `WaitMatch` and `HallWait`. */
  _perStateTimes: number[] = [];
  /** Weekday, hour, minute, second. */
  _busyActivityStarTime: number[] = [];
  /** The last seconds, which are counted down over the whole screen. */
  readonly _hallTimerMaxTime = 10;
  readonly _beforeFightTimerMaxTime = 5;
  private _wholeActLoopTimes = 0;

  Init() {
    this.allShopItemCfgs = rowsOf('BusyComp_Items');
    this._perRoundTime = commonNumber(192);
    this._perStateTimes = listIn(196);
    this._mainBtnRedPointTime = commonNumber(197);
    this.maxRoundNum = commonNumber(200);
    this._busyActivityStarTime = listIn(199);
    this._wholeActLastTime = commonNumber(217);
    this._wholeActLoopTimes = commonNumber(218);
  }

  override CleanData() {
    this.viewType = EnumViewType.Hall;
    this.inBusyGame = false;
    this.roleDatas.clear();
    this.targetRoles = [];
    this.shopItems = [];
    this.nthloopGetItemIDs = [];
    this.biz_state_toc = this.pk_msg_toc = this.rankList = null;
    this.showPkMsgRound = 1;
  }

  // The icon, while no contest ever opens

  CanShowIcon() {
    return false;
  }

  CanEnterBusyAct() {
    return false;
  }

  GetMainBtnTxt() {
    return '';
  }

  /** Seconds since the opening. */
  GetBusyActivityHasTime() {
    return 0;
  }

  CheckRedPoint() {
    return this.GetBusyActivityHasTime() < this._mainBtnRedPointTime / 1000;
  }

  // Screens

  ShowBusyCompoetitionView(isShow: boolean, viewType = EnumViewType.Hall) {
    this.viewType = viewType;
    if (!isShow) this.view?.close();
    else if (this.view && this.view === views().getCurrentView()) this.view.ChangeToView(viewType);
    else views().openView(Panel_BusyCompetition);
  }

  QuitFight() {
    this.ShowBusyCompoetitionView(false);
    this.inBusyGame = false;
  }

  CloseAllPopView() {
    const popUps = [Panel_Shop, PopView_Rank, MsgUI_Award, MsgUI_FightEnd, MsgUI_QuitAlert];
    for (const popUp of popUps) views().closeView2(popUp);
  }

  // What the records say

  get WholeActLoopTimes() {
    return this._wholeActLoopTimes;
  }

  /** The player's own record. */
  get selfRole(): RoleData | null {
    return this.roleDatas.get(Global.role_id);
  }

  /** The opponent of this loop. */
  get targetRole(): RoleData | null {
    return (this.biz_state_toc && this.targetRoles[this.biz_state_toc.nthloop]) ?? null;
  }

  IsInState(state: EnumFightState) {
    return this.biz_state_toc?.status === state;
  }

  /** Seconds until the present state ends. */
  get stateLeftTime() {
    return this.biz_state_toc ? Math.max(0, this.biz_state_toc.expire - Global.GetServerTime()) : 0;
  }

  GetHallLeftTime() {
    const isWaiting = this.IsInState(EnumFightState.HallWait) || this.IsInState(EnumFightState.WaitMatch);
    return isWaiting ? this.stateLeftTime : 0;
  }

  /** Whether the hall's last seconds are being counted over the whole screen. */
  InHallWholeTimer() {
    return isWithin(this.GetHallLeftTime(), this._hallTimerMaxTime);
  }

  InReadyWholeTimer() {
    return this.IsInState(EnumFightState.FightReady) && isWithin(this.stateLeftTime, this._beforeFightTimerMaxTime);
  }

  GetShopItems(nthloop = this.biz_state_toc?.nthloop ?? 0): ShopEntry[] | null {
    return this.shopItems[nthloop] ?? null;
  }

  RoleHasItemCount(itemID: number, roleID = Global.role_id): number {
    return this.roleDatas.get(roleID)?.bizUnit?.own_items?.find(({ id }) => id === itemID)?.count ?? 0;
  }

  SelfPkUseItems(): number[] {
    return [...new Set(this.selfRole?.bizUnit?.use_items?.map(({ id }) => id))];
  }

  /** -1 without one. */
  GetSelfRank(): number {
    return this.rankList?.find(({ role_id }) => role_id === Global.role_id)?.rank ?? -1;
  }

  // The report

  private get rounds() {
    return this.pk_msg_toc?.rounds ?? [];
  }

  RolePkAllUseItems(realRoleID: number): number[] {
    const skills = this.rounds.flatMap(({ skills }) => skills ?? []);
    const own = skills.filter(skill => BusyTrueRoleID(skill.caster_type, skill.caster_id) === realRoleID);
    return [...new Set(own.map(skill => skill.item_id))];
  }

  GetPkMsgByRound(round = this.showPkMsgRound): p_biz_round | null {
    return this.rounds.find(record => record.round === round) ?? null;
  }

  /** True when nothing is left to show, also without a report. */
  IsPkMsgEnd() {
    return this.rounds.every(({ round }) => round < this.showPkMsgRound);
  }

  get IsAllRoundEnd() {
    return !!this.pk_msg_toc && this.IsPkMsgEnd();
  }

  /** Seconds since the last round was over. */
  GetFightEndHasShowTime() {
    const lastRound = this.rounds.at(-1)?.round;
    if (!this.pk_msg_toc || !lastRound) return 0;
    return Math.max(
      0,
      Math.floor(Global.GetServerTime() - this.pk_msg_toc.start - (lastRound * this._perRoundTime) / 1000),
    );
  }

  RoundFightEnd() {
    if (!this.IsPkMsgEnd()) this.showPkMsgRound++;
  }
}

export const contest = () => getInstance(BusyCompetitionManager);
