import { GoodsType } from '../enums';
import { Global } from '../Global';

/**
 * Whether a tap will take diamonds to make up for bound ones: it does so if they could pay the whole price. Where it pays
 * at once, the kit's `TopUpNote` says so.
 */
export const needsTopUp = (currency: number, price: number) =>
  currency === GoodsType.BidDiamond &&
  !Global.IsMoneyEnough(currency, price) &&
  Global.IsMoneyEnough(GoodsType.Diamond, price);
