/*
 * Joins the fixed rows of the strategy tables with the progress records of the server. The
 * constructor builds one entry for each row; updateStrategyDic later hands records to these
 * entries, and the lists and red points are worked out from them on demand. Goals belong to the
 * category whose id equals their cfg.type.
 */
import { Dictionary, getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { rowsOf } from '../Config/rowsOf';
import { type StrategyRecord, strategyData, strategyGoalData } from './strategyData';

/** The catalogue of strategy goals, by category, with what the server has said of each. */
export class CyberCelebrityManager extends BaseManager {
  readonly strategyDic = new Dictionary<strategyData>();
  readonly strategyGoalDic = new Dictionary<strategyGoalData>();

  constructor() {
    super();
    for (const row of rowsOf('strategy')) this.strategyDic.set(row.id, new strategyData(row));
    for (const row of rowsOf('strategy_goal')) this.strategyGoalDic.set(row.id, new strategyGoalData(row));
  }

  updateStrategyDic(data: StrategyRecord[]) {
    // Categories are searched before goals, so an id found in both would update the category only.
    // A record that matches neither is dropped.
    for (const record of data) (this.getStrategy(record.id) ?? this.strategyGoalDic.get(record.id))?.updateData(record);
  }

  /** The server has told of some progress. */
  get isOpen() {
    return this.entries.some(({ data }) => data);
  }

  getStrategy(type: number): strategyData | null {
    return this.strategyDic.get(type);
  }

  getTotalStrategy(type: number) {
    return this.goalsOf(type).length;
  }

  /** What can be claimed leads; what has been comes last. */
  getStrategyGoalList(type: number) {
    const rank = (goal: strategyGoalData) => (goal.isClaimable ? -1 : goal.state);
    // goalsOf filters into a new array, so sorting in place doesn't disturb the dictionary.
    return this.goalsOf(type).sort((a, b) => rank(a) - rank(b));
  }

  checkRedPoint() {
    return this.entries.some(entry => entry.isClaimable);
  }

  checkStrategyRedPoint(type: number) {
    // The category has a claim of its own besides those of its goals, and may be missing, hence
    // the ?. on entry.
    return [this.getStrategy(type), ...this.goalsOf(type)].some(entry => entry?.isClaimable);
  }

  override CleanData() {
    // The entries stay, as they come from the tables; only the server's part goes, which makes
    // isOpen false again.
    for (const entry of this.entries) entry.data = null;
  }

  private get entries() {
    return [...this.strategyDic.values(), ...this.strategyGoalDic.values()];
  }

  private goalsOf(type: number) {
    return this.strategyGoalDic.values().filter(({ cfg }) => cfg.type === type);
  }
}

export const strategies = () => getInstance(CyberCelebrityManager);
