import { ShopType } from '../Common/enums';
import type { p_shop_goods } from '../Net/Proto';

/** The purchases that an entry has left, from the shortest term to the longest. Below 0 there is no limit. */
export const limits = ['daily_cnt', 'weekly_cnt', 'total_cnt'] as const;
export type Limit = (typeof limits)[number];

/** The limit that the player is told of: the longest with something left. */
export const shownLimit = (entry: p_shop_goods) => limits.findLast(limit => entry[limit] > 0);

export const byOrder = (a: p_shop_goods, b: p_shop_goods) => a.order - b.order;

export const isWishShop = (shopId: number) => [ShopType.Wish0, ShopType.Wish1, ShopType.Wish2].includes(shopId);

/** The level at which the mystery shop closes for good. */
export const secretShopCloses = 90;
