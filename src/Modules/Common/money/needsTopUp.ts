import { GoodsType } from '../enums';
import { Global } from '../Global';

/** Whether diamonds would make up for bound ones. Where a tap pays at once, the kit's `TopUpNote` says so. */
export function needsTopUp(currency: number, price: number): boolean {
  const [bound, others] = [GoodsType.BidDiamond, GoodsType.Diamond].map(Global.MoneyByType);
  return currency === GoodsType.BidDiamond && bound < price && price <= bound + others;
}
