/*
 * Keeps what the server last said about activities and the seven days, joins it with the
 * configuration rows, and answers what is open, what can be claimed and in which order. The
 * activities list and the index _dic cover the same items, so an update has to reach both. A new
 * list or activity is stored and indexed first, then the party rows are worked out again, and only
 * after that are screens redrawn and events told.
 */
import { Dictionary, eventKey, getInstance, put, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { commonValue } from '../Config/commonValue';
import { globalRow } from '../Config/globalRow';
import { rowsOf } from '../Config/rowsOf';
import type { CommonActivity, CommonActivityItem, Tables } from '../Config/Tables';
import type {
  m_rank_list_toc,
  p_awards,
  p_kvi,
  p_party,
  p_party_item,
  p_seven_target,
  p_shop_goods,
} from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { EnumActCfgPage, EnumMidWeekActType, EnumRechargePartyID, EnumWeekendActType, FinishType } from './enums';
import { EventPartyViewChange, EventRankListChange } from './events';
import { claimOrder, isClaimable, isFinished, isInBand } from './items';
import type { CollectInfo, TravelInfo, TravelWalk } from './records';
import { boxRows, dayCount } from './sevenDayRows';
import { closingTime, dayRow, isFreeToTake, isUnlocked, openDays } from './sevenDays';
import { ActivityCenterView } from './View/ActivityCenterView';
import { MsgUI_WeekendCommitAlert } from './View/MsgUI_WeekendCommitAlert';
import { Panel_SevenDay } from './View/Panel_SevenDay';
import { Panel_WeekendAct } from './View/Panel_WeekendAct';
import { Panel_WeekMidActivity } from './View/Panel_WeekMidActivity';
import { PanelParty } from './View/PanelParty';
import { PanelPartyWeekend } from './View/PanelPartyWeekend';

const { HuoDongXiTong, ZhouZhongHuoDong, ZhouMoHuoDong } = EnumActCfgPage;
const { Hey, ZZ_LeiChongFuLi, ZZ_MeiRiChongZhi, DailyRecharge, WeekendHey, LoginAwards } = EnumWeekendActType;

/** The activities that the server runs for the player, and the goals of a role's first seven days. */
export class ActivityManager extends BaseManager {
  /** Without an id when the whole list is new. */
  static readonly EventPartyInfoChange = eventKey<[activityId?: number]>('ActivityManager.EventPartyInfoChange');
  /** The items whose `cur` is the points of the party, and of the weekend's party. */
  static readonly hiId = 800;
  static readonly hiWeekendId = 40800;

  activities: p_party[] = [];
  /** The items of all activities; no two have the same id. */
  private _dic = new Dictionary<p_party_item>();
  /** By page. */
  cfgActs: CommonActivity[][] = [];
  /**
   * The row of the party that runs now, or null. updatePartyTime sets it together with the two
   * lists below, so the three belong to the same party.
   */
  partyAct: CommonActivity | null = null;
  /** The awards for the party's points, and the goals that bring points. */
  partyList1: CommonActivityItem[] = [];
  partyList2: CommonActivityItem[] = [];
  /** By `EnumViewType`. */
  rechargeTipTxts: string[] = [];

  /** How often the whole realm has bought each of the day's offers. */
  dailyDic: Dictionary<number> | null = null;
  dailyList: p_shop_goods[] = [];
  serverCollectRanks: m_rank_list_toc | null = null;
  travelInfoToc: TravelInfo | null = null;
  travelWalkToc: TravelWalk | null = null;
  collectInfo: CollectInfo | null = null;

  /** The screens enter themselves here for as long as they exist. */
  weekMidView: Panel_WeekMidActivity | null = null;
  weekendView: Panel_WeekendAct | null = null;
  weekMidActType = EnumMidWeekActType.DailyAct;
  weekendViewType = EnumWeekendActType.None;

  /**
   * ActivityModel writes the score, the claimed boxes and the targets as the server's answers come
   * in.
   */
  newSevenScore = 0;
  /** The numbers of the boxes that are claimed. */
  newSevenGotAward: number[] = [];
  newSevenTargetList: p_seven_target[] = [];
  /**
   * Box 1 lies at index 0. An entry is null where the table has no such row.
   */
  newSevenScoreCfg: (Tables['global'] | null)[] = [];

  Init() {
    this.weekMidActType = EnumMidWeekActType.DailyAct;
    // The first entry only takes up place 0, so the texts of rows 223 and 224 lie at 1 and 2.
    this.rechargeTipTxts = ['', ...[223, 224].map(row => String(commonValue(row) ?? ''))];
    this.cfgActs = [];
    // A page without rows stays undefined in this array, which is why its readers use `?.`.
    for (const row of rowsOf('CommonActivity')) this.cfgActs[row.page] = [...(this.cfgActs[row.page] ?? []), row];
    // Has to follow the loop, because the open party is looked up in cfgActs.
    this.updatePartyTime();
    this.newSevenScoreCfg = boxRows.map(globalRow);
  }

  // What the server says

  SetActivities(list: p_party[] | null) {
    this.activities = list ?? [];
    // Starting a new index drops the items of activities that are no longer listed. It must be
    // full before tryUpdateView, as the red point and the sorting look items up in it.
    this._dic = new Dictionary();
    for (const activity of this.activities) this.index(activity);
    this.tryUpdateView();
    tell(EventPartyViewChange);
    tell(ActivityManager.EventPartyInfoChange, []);
    upperPanel().UpdateSystemBtnShow();
  }

  OnActivityUpdate(newActivity: p_party) {
    const wasKnown = put(this.activities, newActivity, 'id');
    this.index(newActivity);
    this.tryUpdateView();
    this.tellChange(newActivity.id);
    // Only an activity that was in the list before refreshes the score here. The seven-day screen,
    // if it shows, has had its data redrawn by tryUpdateView in either case.
    if (wasKnown && newActivity.id === this.GetSevenScoreId()) this.sevenDayView?.UpdtScore();
  }

  OnActivityItemUpdate(activityId: number, newItem: p_party_item) {
    const items = this.getActivityById(activityId)?.items;
    // An item is replaced only where the activity already has one with its id. Otherwise list and
    // index stay as they are, but the events below are still told.
    if (items?.some(({ id }) => id === newItem.id)) {
      put(items, newItem, 'id');
      // The activity's own list serves HaseAwardItem, the index serves getPartyItem. Changing just
      // one would make the two disagree about the same item.
      this._dic.set(newItem.id, newItem);
      this.tryUpdateView();
    }
    this.tellChange(activityId);
    if (activityId === this.GetSevenScoreId() && newItem.id === this.GetSevenMaxScoreId())
      this.sevenDayView?.UpdtScore();
  }

  /** The item's new state comes in a message of its own. */
  OnGetAward(awards: p_awards[]) {
    player().ShowAwardsTip(awards);
  }

  tryUpdateView() {
    // The party rows come first, so that whatever redraws below finds the lists of the party that
    // runs now.
    this.updatePartyTime();
    upperPanel().UpdateSystemBtnShow();
    views().getView(ActivityCenterView)?.SetData();
    PanelParty.updateView();
    PanelPartyWeekend.updateView();
    this.sevenDayView?.UpdtData();
  }

  private index({ items }: p_party) {
    for (const item of items ?? []) this._dic.set(item.id, item);
  }

  private tellChange(activityId: number) {
    // The two recharge activities tell of a view change as well, before the event that carries the
    // id.
    if (this.IsRechargePartyID(activityId)) tell(EventPartyViewChange);
    tell(ActivityManager.EventPartyInfoChange, [activityId]);
  }

  // Running activities

  GetActivities() {
    return this.activities;
  }

  getActivityById(activityId: number): p_party | null {
    return this.activities.find(({ id }) => id === activityId) ?? null;
  }

  GetCfgActsByPageType(page: EnumActCfgPage, inPageType: EnumWeekendActType): CommonActivity[] {
    // The filter makes a new array, empty for an unknown page, so a caller may change the result
    // without touching cfgActs.
    return this.cfgActs[page]?.filter(row => row.inPageType === inPageType) ?? [];
  }

  /** Where several of a kind run, the first that the server listed. */
  GetServerActByPage(page: EnumActCfgPage, inPageType: EnumWeekendActType): p_party | null {
    const rows = this.GetCfgActsByPageType(page, inPageType);
    return this.activities.find(({ id }) => rows.some(row => row.id === id)) ?? null;
  }

  /** The row of the activity of a kind that runs. */
  getRunningCfg(page: EnumActCfgPage, inPageType: EnumWeekendActType): CommonActivity | null {
    const running = this.GetServerActByPage(page, inPageType);
    // If nothing of the kind runs, the id compared with is undefined, no row matches and the
    // result is null.
    return this.cfgActs[page]?.find(({ id }) => id === running?.id) ?? null;
  }

  HaseAwardItem(activityId: number) {
    // An unknown activity and one without items both count as having nothing to claim.
    return !!this.getActivityById(activityId)?.items?.some(isClaimable);
  }

  HasCanGetAwards(page: EnumActCfgPage, inPageType: EnumWeekendActType) {
    return !!this.GetServerActByPage(page, inPageType)?.items?.some(isClaimable);
  }

  getPartyItem(id: number): p_party_item | null {
    return this._dic.get(id) ?? null;
  }

  getPartyWeekendItem(id: number) {
    return this.getPartyItem(id);
  }

  IsRechargePartyID(actID: number) {
    return actID === EnumRechargePartyID.LeiChongFuli || actID === EnumRechargePartyID.MeiTianChongZhi;
  }

  // The two parties

  updatePartyTime() {
    this.partyAct = this.getOpenParty();
    // Without an open party there are no ids, so both lists become empty.
    const ids = this.partyAct?.item_list ?? [];
    this.partyList1 = partyRows(ids, ActivityManager.hiId, FinishType.award);
    this.partyList2 = partyRows(ids, ActivityManager.hiId, FinishType.score);
  }

  getOpenParty() {
    return this.getRunningCfg(HuoDongXiTong, Hey);
  }

  showIcon() {
    return !!this.getOpenParty();
  }

  ShowRedPoint() {
    return this.partyList1.some(({ id }) => isClaimable(this.getPartyItem(id)));
  }

  /**
   * The default is a copy, so partyList1 keeps its order. An array that is passed in is itself
   * sorted and returned.
   */
  getPList1(arr = [...this.partyList1]) {
    return sortBy(arr, row => claimOrder(this.getPartyItem(row.id)));
  }

  getPList2(arr = [...this.partyList2]) {
    // Unfinished goals count as 0 and finished ones as 1, so the finished ones sink to the end.
    // Within each group the row's own `sort` decides.
    return sortBy(arr, row => Number(isFinished(row, this.getPartyItem(row.id))));
  }

  getWeekendP_Party() {
    return this.GetServerActByPage(ZhouMoHuoDong, WeekendHey);
  }

  getPListWeekend(finish_type: FinishType) {
    // Here the ids come from the items that the server sent, while updatePartyTime takes them from
    // the item_list of the row.
    const ids = this.getWeekendP_Party()?.items?.map(({ id }) => id) ?? [];
    const rows = partyRows(ids, ActivityManager.hiWeekendId, finish_type);
    return finish_type === FinishType.award ? this.getPList1(rows) : this.getPList2(rows);
  }

  // Mid-week and weekend

  CanWeekMidActivity() {
    return this.runsOn(ZhouZhongHuoDong);
  }

  CanWeekendAct() {
    return this.runsOn(ZhouMoHuoDong);
  }

  private runsOn(page: EnumActCfgPage) {
    // One listed activity of the page is enough; neither its kind nor its items matter.
    return !!this.cfgActs[page]?.some(({ id }) => this.getActivityById(id));
  }

  ShowWeekMidView(isShow: boolean, viewType = EnumMidWeekActType.DailyAct) {
    // Stored before the screen is opened, because popView gets only the class and is not told the
    // kind.
    this.weekMidActType = viewType;
    if (!isShow) this.weekMidView?.close();
    else if (this.weekMidView?.visible) this.weekMidView.ChangeToView(viewType);
    else views().popView(Panel_WeekMidActivity);
  }

  ShowWeekendView(isShow: boolean, viewType = DailyRecharge as EnumWeekendActType) {
    // Set on closing too, so the field falls back to DailyRecharge unless the caller names another
    // kind.
    this.weekendViewType = viewType;
    if (!isShow) this.weekendView?.close();
    else if (this.weekendView?.visible) this.weekendView.ChangeToView(viewType);
    else views().popView(Panel_WeekendAct);
  }

  WeekAvtRedPoint() {
    return this.IsRechargeRedPoint();
  }

  IsRechargeRedPoint() {
    return [ZZ_LeiChongFuLi, ZZ_MeiRiChongZhi].some(kind => this.HasCanGetAwards(ZhouZhongHuoDong, kind));
  }

  ChecWeekendRedIco() {
    const kinds = [DailyRecharge, WeekendHey, LoginAwards];
    return kinds.some(kind => this.HasCanGetAwards(ZhouMoHuoDong, kind)) || this.CanWholeCollectRp();
  }

  GetActRechargeAwards(actItemID: number, lv: number) {
    return this.GetActAwardItemCfgs(actItemID, lv, 'WeekAct_RechargeItems');
  }

  GetActAwardItemCfgs(itemID: number, lv: number, cfgName: 'WeekAct_RechargeItems') {
    // The first row whose band holds the level wins, so the order of the table settles any
    // overlap. No match gives null.
    return rowsOf(cfgName).find(({ actItemID, roleLv }) => actItemID === itemID && isInBand(roleLv, lv)) ?? null;
  }

  setDailyServerInfo(list: p_kvi[] | null) {
    this.dailyDic = new Dictionary();
    for (const { key, value } of list ?? []) this.dailyDic.set(key, value);
  }

  /**
   * Null means that the server has not answered yet or did not list this offer. It is not the same
   * as a count of 0.
   */
  getDailyServerCount(id: number): number | null {
    return this.dailyDic?.get(id) ?? null;
  }

  // The collection and the cruise: the server has no messages for them, so nothing ever waits there.

  CanWholeCollectRp() {
    return false;
  }

  /** How often the award of a bar can be claimed. */
  HasSliderCanGetAward(id: number, isWorld = false) {
    // Gives 0 when there is no collection info or no entry with this id, so the result can be used
    // as a number at once.
    return this.collectInfo?.[isWorld ? 'world_can_get' : 'can_get'].find(({ key }) => key === id)?.value ?? 0;
  }

  TestCloseTravel() {}

  GetNowColloctCfg(lv: number, actID: number) {
    return rowsOf('WeekAct_WholeCollect').find(row => row.actID === actID && isInBand(row.lv, lv)) ?? null;
  }

  SetServerCollectRank(toc: m_rank_list_toc) {
    this.serverCollectRanks = toc;
    tell(EventRankListChange);
  }

  // The seven days

  /** Their screen, while it shows. */
  get sevenDayView() {
    // An instance that isn't active counts as no screen, so callers with `?.` simply skip the
    // redraw.
    const view = Panel_SevenDay.Instance;
    return view?.IsActive() ? view : null;
  }

  get sevenGoalEndTime() {
    return closingTime(Global.role_base.create_time);
  }

  SevenGoalLeftTime() {
    // Past the end this stays at 0 and doesn't turn negative: an end of 500 and a server time of
    // 620 give 0, not -120.
    return Math.max(0, this.sevenGoalEndTime - Global.GetServerTime());
  }

  CanSevenDayGoalAct() {
    return this.SevenGoalLeftTime() > 0 && isUnlocked();
  }

  checkSevenRedPoint() {
    // Boxes are numbered from 1 while boxRows counts from 0, hence the i + 1. The boxes are looked
    // at only if no open day has news.
    return openDays().some(day => this.hasSevenDayNews(day)) || boxRows.some((_, i) => this.canOpenSevenBox(i + 1));
  }

  /** A target of that day can be claimed, or its present taken. */
  hasSevenDayNews(day: number) {
    const hasTarget = this.GetSevenSomeDayTargetId(day).some(id => this.CheckSevenTargetCanGet(id));
    return hasTarget || this.CheckSevenSomeDayCanByZero(day);
  }

  canOpenSevenBox(box: number) {
    // A missing row or number makes the need infinite, so such a box can't be opened. If box 1
    // needs 40, a score of 40 is enough, as long as 1 isn't among the claimed numbers.
    const need = this.newSevenScoreCfg[box - 1]?.global_number ?? Number.POSITIVE_INFINITY;
    return this.newSevenScore >= need && !this.newSevenGotAward.includes(box);
  }

  UpdateNewSevenTarget(target: p_seven_target) {
    put(this.newSevenTargetList, target, 'id');
  }

  GetSevenTargetById(id: number): p_seven_target | null {
    return this.newSevenTargetList.find(target => target.id === id) ?? null;
  }

  CheckSevenTargetCanGet(id: number) {
    return isClaimable(this.GetSevenTargetById(id));
  }

  GetSevenSomeDayTargetId(day: number): number[] {
    // Days after the last one read the row of the last day: if dayCount were 7, day 9 would give
    // the targets of day 7. A missing row gives an empty list.
    const row = dayRow(Math.min(day, dayCount));
    return row ? [...row.welfare_task, ...row.target_task_1, ...row.target_task_2] : [];
  }

  /** Only the first offer of a day can be its present. */
  CheckSevenSomeDayCanByZero(day: number) {
    // A day still to come, a missing row and an empty shop_id all leave `first` undefined, and the
    // answer is then false. The day is compared first, so a present of tomorrow can't light a red
    // point today.
    const [first] = (day <= Global.getCreateDay() && dayRow(day)?.shop_id) || [];
    return first !== undefined && isFreeToTake(first);
  }

  GetSevenScoreId() {
    return Number(commonValue(234));
  }

  GetSevenMaxScoreId() {
    return Number(commonValue(235));
  }

  GetSevenDayIdList(): number[] {
    // The row holds JSON text, which is parsed anew on each call, so every caller gets an array of
    // its own. A missing row counts as an empty list; text that isn't valid JSON throws.
    return JSON.parse(String(commonValue(236) ?? '[]'));
  }

  override CleanData() {
    this.activities = [];
    this._dic.clear();
    // Runs after the activities are emptied, so it finds no open party and clears partyAct and
    // both party lists. The rows grouped in Init stay.
    this.updatePartyTime();
    this.dailyDic = null;
    this.dailyList = [];
    this.newSevenScore = 0;
    this.newSevenGotAward = [];
    this.newSevenTargetList = [];
    MsgUI_WeekendCommitAlert.AutoShowCheckBtn = false;
  }
}

/**
 * Turns ids into rows of one finish type and keeps the order of the ids. The points item is left
 * out, since it carries the score of the party. An id without a row yields an empty array, which
 * flatMap drops.
 */
const partyRows = (ids: number[], pointsId: number, type: FinishType) =>
  ids
    .filter(id => id !== pointsId)
    .flatMap(id => config().GetConfigByIdAync('CommonActivityItem', id) ?? [])
    .filter(({ finish_type }) => finish_type === type);

/**
 * Sorts the given array in place and returns it. The group goes first, and a difference of 0 lets
 * `sort` decide: two rows of group 0 with sorts 5 and 2 give 3, so the second moves ahead.
 */
const sortBy = (rows: CommonActivityItem[], group: (row: CommonActivityItem) => number) =>
  rows.sort((a, b) => group(a) - group(b) || a.sort - b.sort);

export const activities = () => getInstance(ActivityManager);
