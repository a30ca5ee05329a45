import { CommonEnum } from '../Common/CommonEnum';
import { rowsOf } from '../Config/rowsOf';
import { bag } from '../Package/PackageManager';
import { vips } from './VipManager';
import { vipRow } from './vipRow';

type Pairs<T> = [kind: number, value: T][] | undefined;

/** Something of which one more can be bought a few times a day. */
interface Ware {
  /** Its columns in the tables `buying_times` and `vip`, and its number in their pairs. */
  prices: 'live' | 'match';
  limits: 'order_daily' | 'match_buy';
  kind: number;
}

const forKind = <T>(pairs: Pairs<T>, kind: number) => pairs?.findLast(pair => pair[0] === kind)?.[1];

/** What a VIP dialog says about the next purchase of the day, and what speaks against it. Null without a price. */
export function dailyOffer({ prices, limits, kind }: Ware, bought: number) {
  const cost = forKind(rowsOf('buying_times').find(row => row.id === bought + 1)?.[prices], kind);
  if (!cost) return null;
  const [isPayable, currency, amount] = bag().judgeVipEnoughItem(cost);
  const limitAt = (level: number) => forKind(vipRow(level)?.[limits], kind) ?? 0;
  const level = vips().NowVipLevel;
  const limit = limitAt(level);

  let better = level + 1;
  while (vipRow(better) && limitAt(better) <= limit) better++;
  const hasBetter = !!vipRow(better);

  const money = `<img src='${CommonEnum.MoneyImgByType(currency)}' width='32' height='32'></img>`;
  return {
    question: ['购买次数', `是否花费${money}${amount}购买次数?`, level, better] as const,
    rights: [
      `每日可购买${limit - bought}/${limit}次`,
      `每日可购买${limitAt(hasBetter ? better : better - 1)}次`,
    ] as const,
    isPayable,
    isUsedUp: bought >= limit,
    hasBetter,
  };
}
