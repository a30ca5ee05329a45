/*
 * Keeps the last lottery state received and answers the panels from it. `initLotteryInfo` replaces
 * the whole state through `take` and starts a one-second tick, which ends itself once no time is
 * left. `CleanData` goes the same way with an empty state, so no field survives from the previous
 * data.
 */
import { getInstance } from '../../Common';
import { clock } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { ClaimState, closingTime } from './enums';
import { LotteryModel } from './LotteryModel';

interface ByLevel {
  key: number;
  value: number;
}

export interface LotteryInfo {
  term: number;
  state: ClaimState;
  /** The row of `Lottery` whose tip is this term's hint. */
  secret?: number;
  /** Seconds until the draw. */
  time: number;
  buy?: number[] | null;
  /** The levels at which the player won the last draw. */
  prize?: ByLevel[] | null;
  /** The signs that won it. Level −1 counts as 0. */
  last?: ByLevel[] | null;
  last_buy?: number[] | null;
  /** How often the player has won. */
  his?: ByLevel[] | null;
}

const nothingYet: LotteryInfo = { term: 0, state: ClaimState.None, time: 0 };
const awardNames = ['特等奖', '一等奖', '二等奖', '三等奖'];

/** The term on sale, the last draw and the player's wins. */
export class LotteryManager extends BaseManager {
  curState = ClaimState.None;
  secret?: number;
  /** As it was at `_tocTime`. */
  _leftTime = 0;
  private _tocTime = 0;
  private _curTerm = 0;
  private _curBuy: number[] = [];
  private _prize = new Set<number>();
  private _lastResult = new Map<number, number[]>();
  private _lastBuy = new Set<number>();
  private _his = new Map<number, number>();

  static getLotteryAwardName(level: number): string | undefined {
    return awardNames[level];
  }

  static getZodiacNameById(id: number) {
    return rowsOf('Lottery').find(row => row.id === id)?.name;
  }

  /** A term is on sale, or over. */
  get isOpen() {
    return this._curTerm > 0;
  }

  /**
   * Reads 1 while no term is known, so it can't tell whether one exists; `isOpen` looks at the raw
   * number for that.
   */
  get curTerm() {
    return this._curTerm || 1;
  }

  get curBuy() {
    return this._curBuy;
  }

  /**
   * Sorts the given array in place and keeps it, so the caller's array is reordered too.
   */
  set curBuy(ids: number[]) {
    this._curBuy = ids.sort((a, b) => a - b);
  }

  /**
   * Worked out anew at each read, in seconds: 100 received at server time 1000 leaves 70 at 1030,
   * and never less than 0.
   */
  get leftTime() {
    return this._leftTime ? Math.max(0, this._leftTime - (Global.GetServerTime() - this._tocTime)) : 0;
  }

  initLotteryInfo(info: LotteryInfo) {
    this.take(info);
    upperPanel().UpdateBtnRedPointShow();
    // Started before the first check, because `coutDown` stops the tick again when the time is
    // already 0.
    clock.every(1000, this, this.coutDown);
    this.coutDown();
  }

  private take(info: LotteryInfo) {
    this._curTerm = info.term;
    this.curState = info.state;
    this.secret = info.secret;
    this._leftTime = info.time;
    this._tocTime = Global.GetServerTime();
    this.curBuy = info.buy ?? [];
    this._prize = new Set(info.prize?.map(({ key }) => key));
    this._lastResult = new Map();
    // Several signs can share a level, so they are gathered in a list: keys −1 and 0 with values 5
    // and 7 give level 0 the signs [5, 7].
    for (const { key, value } of info.last ?? []) {
      const level = key === -1 ? 0 : key;
      this._lastResult.set(level, [...(this._lastResult.get(level) ?? []), value]);
    }
    this._lastBuy = new Set(info.last_buy);
    this._his = new Map(info.his?.map(({ key, value }) => [key, value]));
  }

  /**
   * Does nothing while time is left. At 0 it asks the model once and stops the tick; the next
   * `initLotteryInfo` starts it again.
   */
  coutDown() {
    if (this.leftTime > 0) return;
    getInstance(LotteryModel).getLotteryInfoTos();
    clock.stop(this, this.coutDown);
  }

  getHisByLevel(level: number) {
    return this._his.get(level) ?? 0;
  }

  getLastResultByLevel(level: number) {
    return this._lastResult.get(level);
  }

  getPrizeByLevel(level: number) {
    return this._prize.has(level);
  }

  getLastBuy(id: number) {
    return this._lastBuy.has(id);
  }

  /**
   * True when a prize waits, or when the player has no ticket yet and more than `closingTime` is
   * left to buy one.
   */
  checkRedPoint() {
    return this.curState === ClaimState.Claimable || (this.leftTime > closingTime && !this.curBuy.length);
  }

  override CleanData() {
    clock.stop(this, this.coutDown);
    this.take(nothingYet);
  }
}

export const lottery = () => getInstance(LotteryManager);
