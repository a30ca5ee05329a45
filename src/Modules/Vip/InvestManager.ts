import { getInstance, sumOf } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { AwardState, GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { MathUtil } from '../Common/MathUtil';
import { awardState } from '../Common/nodes/claims';
import { rowsOf } from '../Config/rowsOf';
import type { invest } from '../Config/Tables';
import { m_invest_info_toc, type p_invest } from '../Net/Proto';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { buyKey, firstOfGroup, groupSize, monthPlan } from './plans';
import type { PanelInvest } from './View/PanelInvest';
import type { PanelVip } from './View/PanelVip';

/** The plans that the player holds, and which of their rows can be claimed. */
export class InvestManager extends BaseManager {
  static readonly monthId = monthPlan;

  /** `month` is the month plan, `diamond` the level plan; each is null when none is held. */
  info = new m_invest_info_toc();
  readonly list = rowsOf('invest');
  readonly monthList = this.rowsOfPlan(monthPlan);
  /** The level plan that was just bought, until the screen has shown it. */
  buyDiamondId = -1;
  view: PanelInvest | null = null;
  vipView: PanelVip | null = null;

  // The month plan

  getMonthState({ key }: invest): AwardState {
    const { month } = this.info;
    return month ? awardState(month.time >= key, MathUtil.getState(key, month.state)) : AwardState.unFinish;
  }

  getMonthList(): invest[] {
    return this.monthList.sort((a, b) => this.getMonthState(a) - this.getMonthState(b) || a.key - b.key);
  }

  getMonthRed(): boolean {
    return this.monthList.some(row => this.getMonthState(row) === AwardState.canGet);
  }

  ifMonthGotAll(state: number): boolean {
    return areClaimed(this.monthList, state);
  }

  // The level plans

  getMulState({ id, key, level }: invest): AwardState {
    const { diamond } = this.info;
    if (diamond?.type !== id) return AwardState.unFinish;
    return awardState(Global.level >= level, MathUtil.getState(key, diamond.state));
  }

  getList(plan: number): invest[] {
    return this.rowsOfPlan(plan).sort((a, b) => this.getMulState(a) - this.getMulState(b) || a.level - b.level);
  }

  getMulRed(): boolean {
    return this.list.some(row => this.getMulState(row) === AwardState.canGet);
  }

  ifMulGotAll(state: number): boolean {
    return areClaimed(this.rowsOfPlan(this.info.diamond?.type ?? 1), state);
  }

  /** The first plan of the group that the player is at: the next group once the held plan has paid all. */
  getMulStartId(): number {
    const { diamond } = this.info;
    if (!diamond) return 1;
    const first = firstOfGroup(diamond.type);
    const next = first + groupSize;
    return this.ifMulGotAll(diamond.state) && this.list.some(({ id }) => id === next) ? next : first;
  }

  /** Whether the player holds a plan of that group. */
  hasMulPlan(): boolean {
    const { diamond } = this.info;
    return !!diamond && firstOfGroup(diamond.type) === this.getMulStartId();
  }

  /** The buy rows of that group. */
  getMulTabCfg(): invest[] {
    const first = this.getMulStartId();
    return this.list.filter(({ id, key }) => key === buyKey && id >= first && id < first + groupSize);
  }

  getTab(): string[] {
    return this.getMulTabCfg().map(({ diamond }) => `${diamond}钻石`);
  }

  /** Only the first plan of a group is offered. */
  getMulChooseIndex(): number {
    return 0;
  }

  // Both

  getBuyInfo(plan: number): invest | null {
    return this.list.find(({ id, key }) => id === plan && key === buyKey) ?? null;
  }

  ShowRedPoint(): boolean {
    return this.getMulRed() || this.getMonthRed();
  }

  setInfo(info: m_invest_info_toc) {
    this.info = info;
    this.updateView();
  }

  /** Takes the plan of a purchase or a claim; none ends the month plan. */
  updateItem(plan: p_invest | null, isBuy = false) {
    const { info } = this;
    const kind = plan?.type ? 'diamond' : 'month';
    const old = info[kind];
    info[kind] = plan;
    if (isBuy && plan?.type) this.buyDiamondId = plan.type;
    if (!isBuy && plan && old) showPayout(this.paidBetween(old, plan));
    if (info.month && this.ifMonthGotAll(info.month.state)) info.month = null;
    this.updateView();
  }

  override CleanData() {
    this.info = new m_invest_info_toc();
    this.buyDiamondId = -1;
  }

  private updateView() {
    this.view?.update();
    upperPanel().UpdateBtnRedPointShow();
  }

  private rowsOfPlan(plan: number): invest[] {
    return this.list.filter(({ id }) => id === plan);
  }

  private paidBetween(old: p_invest, now: p_invest): number {
    const keys = MathUtil.getXOR(old.state, now.state);
    return payoutOf(this.rowsOfPlan(now.type).filter(({ key }) => keys.includes(key)));
  }
}

const areClaimed = (rows: invest[], state: number) => rows.every(({ key }) => MathUtil.getState(key, state));

/** In bound diamonds. */
export const payoutOf = (rows: invest[]) => sumOf(rows, ({ diamond }) => diamond);

export function showPayout(count: number) {
  if (count > 0) AwardsTip.ShowAward([GoodsType.BidDiamond, count], false);
}

export const investments = () => getInstance(InvestManager);
