import { GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import type { p_shop_goods } from '../Net/Proto';
import { type Limit, limits } from './entries';

const mostAtOnce = 99;

const limitReached: Record<Limit, string> = {
  daily_cnt: '已达今日购买上限',
  weekly_cnt: '已达本周购买上限',
  total_cnt: '已达购买上限',
};

/** Diamonds stand in for bound ones, if they cover the whole sum. */
export function canPay(currency: number, sum: number) {
  if (sum <= Global.MoneyByType(currency)) return true;
  return currency === GoodsType.BidDiamond && Global.IsMoneyEnough(GoodsType.Diamond, sum);
}

/** The count that the player may have in place of the one wanted, never below 1, and the reasons why it is less. */
export function purchaseCount(entry: p_shop_goods, wanted: number): { count: number; reasons: string[] } {
  const { price, price_type } = entry;
  const reasons: string[] = [];
  let count = wanted;
  const lower = (most: number, reason: string) => {
    count = most;
    reasons.push(reason);
  };

  if (!canPay(price_type, price * count)) {
    lower(Math.floor(Global.MoneyByType(price_type) / price), '货币不足，已改为最大可购买数量');
  }
  for (const limit of limits) {
    if (entry[limit] >= 0 && count > entry[limit]) lower(entry[limit], limitReached[limit]);
  }
  if (count > mostAtOnce) lower(mostAtOnce, '最多一次购买99个，已改为最大可购买数量');
  return { count: Math.max(1, count), reasons };
}
