import { Dictionary, getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { AwardState } from '../Common/enums';
import { Global } from '../Common/Global';
import { MathUtil } from '../Common/MathUtil';
import { awardState } from '../Common/nodes/claims';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { Charge, daily_energy, gift_level, gift_seven, pay_activity, signin_total } from '../Config/Tables';
import type { m_gift_info_level_toc, m_gift_info_toc, p_kvi, p_pay_activity } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { announce } from '../TipAlert/announce';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { giftDays, MealState, MealStatus, manyDaysLev } from './enums';
import { mealTime } from './meals';
import type { PanelWeal } from './View/PanelWeal';

/** Rows of `LangTxt`, one for each meal. */
const mealCalls = [12007, 12008, 12009];

const checkIcons = () => upperPanel().UpdateBtnRedPointShow();
const waiting = (states: AwardState[]) => states.filter(state => state === AwardState.canGet).length;

/** What the player gets for coming back and for paying. A count above 0 means a red point. */
export class WealManager extends BaseManager {
  /** In `signin`, bit 0 is the first of the month; in every other mask a bit's number is its row's id. */
  info: m_gift_info_toc | null = null;
  /** When it came, in server milliseconds. */
  private infoTime = 0;
  level: m_gift_info_level_toc | null = null;
  rechargeData: p_pay_activity | null = null;
  /** By the row of `daily_energy`. */
  EnergyStatesDic: Dictionary<p_kvi> | null = null;
  readonly onLineCfgList = rowsOf('daily_energy');
  private onLineEnergyOpenLev = 0;
  /** The welfare centre enters itself here for as long as it exists. */
  view: PanelWeal | null = null;

  setInfo(info: m_gift_info_toc) {
    this.info = info;
    this.infoTime = Global.GetServerTimeMs();
  }

  get isInfoOutdated() {
    return !!this.info && !TimeUtil.isSameDay(this.infoTime, Global.GetServerTimeMs());
  }

  getRed() {
    const gifts = this.getRedSign1() + this.getRedSign2() + this.getRedLev() + this.getRed7();
    return gifts + this.getRedTotalPay() + this.GetEnetgyGlag();
  }

  ShowRedPoint() {
    return !!this.info && !!this.level && this.getRed() > 0;
  }

  // Signing in

  GetSign() {
    return rowsOf('signin');
  }

  GetSignAll() {
    return rowsOf('signin_total');
  }

  /** The day of the month. */
  get today() {
    return Global.GetServerDate().getDate();
  }

  isSigned(day: number) {
    return MathUtil.getState(day - 1, this.info?.signin ?? 0);
  }

  getSignNum() {
    return MathUtil.getXOR(0, this.info?.signin ?? 0).length;
  }

  signCountState({ id, day }: signin_total) {
    return awardState(day <= this.getSignNum(), MathUtil.getState(id, this.info?.signin_total ?? 0));
  }

  getRedSign1() {
    return this.info && !this.isSigned(this.today) ? 1 : 0;
  }

  getRedSign2() {
    return this.info ? waiting(this.GetSignAll().map(row => this.signCountState(row))) : 0;
  }

  // The first seven days

  d7Close() {
    return (this.info?.open_day ?? 0) >= giftDays;
  }

  loginGiftState({ id }: gift_seven) {
    const { info } = this;
    return info && id <= info.login_day ? awardState(true, MathUtil.getState(id, info.seven_day)) : AwardState.unFinish;
  }

  getRed7() {
    return this.d7Close() ? 0 : waiting(rowsOf('gift_seven').map(row => this.loginGiftState(row)));
  }

  // Level gifts and the notice

  /** -1 for a gift without a limit. One that the server doesn't name is sold out. */
  getLevLeft(id: number) {
    return this.level?.left.find(({ key }) => key === id)?.value ?? 0;
  }

  /** Doesn't ask whether the gift is sold out. */
  levelGiftState({ id, level }: gift_level) {
    return awardState(level <= Global.level, MathUtil.getState(id, this.level?.state ?? 0));
  }

  getRedLev() {
    const inStock = rowsOf('gift_level').filter(({ id }) => this.getLevLeft(id) !== 0);
    return waiting(inStock.map(row => this.levelGiftState(row)));
  }

  get notice() {
    return rowsOf('gift_notice').find(({ id }) => id === 1);
  }

  getRedNotice() {
    return this.info && !this.info.notice ? 1 : 0;
  }

  // Recharging

  hasAlreadyCharge() {
    return (this.rechargeData?.diamond ?? 0) > 0;
  }

  firstChargeShow() {
    return this.rechargeData?.first_pay_reward_flag === 0;
  }

  firstChargeWaits() {
    return this.hasAlreadyCharge() && this.firstChargeShow();
  }

  /** Whether all that was ever paid is rewarded. */
  chargeShow() {
    return true;
  }

  get totalPayTiers() {
    return rowsOf('pay_activity').filter(({ week }) => week === 0);
  }

  totalPayState({ pos, diamond }: pay_activity) {
    const data = this.rechargeData;
    return data ? awardState(diamond <= data.diamond, data.acc_pay_reward_flags.includes(pos)) : AwardState.unFinish;
  }

  getRedTotalPay() {
    return this.chargeShow() ? waiting(this.totalPayTiers.map(row => this.totalPayState(row))) : 0;
  }

  get oneDayTiers() {
    return rowsOf('Charge').filter(({ lev }) => lev === this.rechargeData?.acc1day_lev);
  }

  get manyDayTiers() {
    return rowsOf('Charge').filter(({ lev }) => lev === manyDaysLev);
  }

  /** The days on which enough was paid, in order; a value of 1 says that the day's tier is claimed. */
  get paidDays() {
    return this.rechargeData?.acc3day_reward_flags ?? [];
  }

  /** The state of a tier for one day's payments. */
  ChargeRed1({ pos, diamond }: Charge) {
    const data = this.rechargeData;
    if (!data || data.last_day_diamond < diamond) return AwardState.unFinish;
    return awardState(true, data.acc1day_reward_flags.includes(pos));
  }

  /** The state of a tier that counts days; `index` is its place among those. */
  ChargeRed2({ pos }: Charge, index: number) {
    if (!this.rechargeData) return AwardState.unFinish;
    return awardState(this.paidDays.length >= pos, this.paidDays[index]?.value === 1);
  }

  chargeRed() {
    const manyDays = this.manyDayTiers.map((row, index) => this.ChargeRed2(row, index));
    return waiting([...manyDays, ...this.oneDayTiers.map(row => this.ChargeRed1(row))]) > 0;
  }

  // Meals

  GetOnLineCfgs() {
    return this.onLineCfgList;
  }

  GetEnergyOpenLev() {
    this.onLineEnergyOpenLev ||= this.onLineCfgList.find(({ id }) => id === 1)?.oepnLev ?? 0;
    return this.onLineEnergyOpenLev;
  }

  /** Null until the server has told of it. */
  mealStatus(meal: daily_energy): MealStatus | null {
    const state = this.EnergyStatesDic?.get(meal.id)?.value;
    if (state == null) return null;
    if (state === MealState.Served) return MealStatus.Served;
    if (state === MealState.Eaten) return MealStatus.Eaten;
    const now = Math.floor(TimeUtil.getSeconds() / 60);
    const { first, last } = mealTime(meal);
    if (now < first) return MealStatus.NotYet;
    return now <= last ? MealStatus.Served : MealStatus.Missed;
  }

  /** A meal that was missed counts too: it can still be bought. */
  GetEnetgyGlag() {
    if (Global.level < this.GetEnergyOpenLev()) return 0;
    const table = this.onLineCfgList.map(meal => this.mealStatus(meal));
    return table.includes(MealStatus.Served) || table.includes(MealStatus.Missed) ? 1 : 0;
  }

  /** `eaten`: the meal whose claim this answers. */
  SetEnergyStates(states: p_kvi[], eaten = -1) {
    this.EnergyStatesDic ??= new Dictionary();
    for (const state of states) this.EnergyStatesDic.set(state.key, state);
    this.openCentre?.UpdtOnLineEnergy(eaten);
    this.openCentre?.showRed();
    checkIcons();
  }

  /** Each day, a notice calls to each meal. */
  addAlert() {
    for (const [index, meal] of this.onLineCfgList.slice(0, mealCalls.length).entries()) {
      const text = config().GetConfigByIdAync('LangTxt', mealCalls[index])?.name;
      if (text) player().AddTimerCallBack(mealTime(meal).first, this, () => announce(text));
    }
  }

  // The screen

  updateView() {
    this.openCentre?.RefreshPackList();
    checkIcons();
  }

  private get openCentre() {
    return this.view?.IsActive() ? this.view : null;
  }

  override CleanData() {
    this.info = this.level = this.rechargeData = this.EnergyStatesDic = null;
  }
}

export const weal = () => getInstance(WealManager);
