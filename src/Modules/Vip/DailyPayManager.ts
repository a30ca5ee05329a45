import { Dictionary, getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { AwardState } from '../Common/enums';
import { rowsOf } from '../Config/rowsOf';
import type { DailyPay } from '../Config/Tables';
import type { p_kvi } from '../Net/Proto';
import { PanelDailyPay } from './View/PanelDailyPay';

/** The `type` of their rows in `pay`. */
const dailyPack = 2;

/** Packs for real money that may be bought so many times a day. */
export class DailyPayManager extends BaseManager {
  readonly ids = rowsOf('pay')
    .filter(({ type }) => type === dailyPack)
    .map(({ id }) => id);
  /** How often each was bought today. */
  PayedInfoDic = new Dictionary<number>();

  /** Packs that aren't named keep their count. */
  SetPayedInfo(info: p_kvi[] | null) {
    for (const { key, value } of info ?? []) this.PayedInfoDic.set(key, value);
    PanelDailyPay.updateView();
  }

  getDayItem(): DailyPay | null {
    return rowsOf('DailyPay').find(({ min }) => min === -1) ?? null;
  }

  /** By the place of a pack among those of the day. */
  getState(index: number): AwardState {
    const day = this.getDayItem();
    const isLeft = day && (this.PayedInfoDic.get(day.payId[index]) ?? 0) < day.count[index];
    return isLeft ? AwardState.canGet : AwardState.got;
  }

  override CleanData() {
    this.PayedInfoDic.clear();
  }
}

export const dailyPacks = () => getInstance(DailyPayManager);
