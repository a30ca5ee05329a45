import { GoodsType } from '../enums';
import { Global } from '../Global';

/** Whether diamonds must make up for bound ones. Where a tap pays at once, the kit's `TopUpNote` says so. */
export const needsTopUp = (currency: number, price: number) =>
  currency === GoodsType.BidDiamond && !Global.IsMoneyEnough(currency, price);
