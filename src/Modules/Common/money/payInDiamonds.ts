import type { Price } from '../../Config/Tables';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { GoodsType } from '../enums';
import { Global } from '../Global';
import { needsTopUp } from './needsTopUp';

/**
 * For a price in bound diamonds. Where they fall short, the player is asked whether diamonds may make up for them; if
 * the price changes meanwhile, nothing is bought.
 */
export function payInDiamonds(priceNow: () => number | null, buy: () => void) {
  const price = priceNow();
  if (price === null) return;
  if (Global.IsMoneyEnough(GoodsType.BidDiamond, price)) return buy();
  Alert.ShowAlert('您的绑钻不足，是否花费钻石代替绑钻？', () => {
    if (priceNow() !== price) return;
    if (Global.MoneyByType(GoodsType.BidDiamond) + Global.MoneyByType(GoodsType.Diamond) >= price) buy();
    else Tips.ShowTip('您的钻石不足');
  });
}

/** For a button that buys at once, in any currency. It too asks before diamonds make up for bound ones. */
export function payAtOnce(priceNow: () => Price | undefined, buy: () => void) {
  const price = priceNow();
  if (price && needsTopUp(...price)) payInDiamonds(() => priceNow()?.[1] ?? null, buy);
  else buy();
}
