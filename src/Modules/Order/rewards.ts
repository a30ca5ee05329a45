import { GoodsType } from '../Common/enums';
import type { order } from '../Config/Tables';
import { growth } from '../GrowSys/GrowSysManager';
import type { OrderAward } from './records';

/** What a row of `order` or `develop` pays of something; the entries of both end in goods and amount. */
export const rewardOf = (row: { rewards?: number[][] } | null, goods: GoodsType) =>
  row?.rewards?.find(entry => entry[entry.length - 2] === goods)?.slice(-1)[0] ?? 0;

/** With the role's bonus. Orders pay nothing but coins and experience. */
export function withBonus(goods: number, amount: number) {
  if (goods === GoodsType.Gold) return amount * (1 + growth().GetTotalMoneyAdd());
  return goods === GoodsType.Exp ? amount * (1 + growth().GetTotalExpAdd()) : 0;
}

/** What an ordinary order pays when it is done. */
export const awardsOf = (row: order | null): OrderAward[] =>
  row?.rewards?.map(([type, id, count]) => ({ type, id, count: withBonus(id, count) })) ?? [
    { type: GoodsType.Gold, id: GoodsType.Gold, count: 0 },
  ];

/** As cells show them: whole amounts, and nothing that counts 0. */
export const wholeAwards = (awards: OrderAward[]) =>
  awards.map(({ type, id, count }) => [type, id, Math.floor(count)]).filter(([, , count]) => count > 0);
