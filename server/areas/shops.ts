import { GoodsType, ShopType } from '../../src/Modules/Common/enums';
import type { shop as Offer } from '../../src/Modules/Config/Tables';
import { limits, secretShopCloses } from '../../src/Modules/Dust/entries';
import { area, refuse } from '../area';
import type { Amount, Role } from '../Role';
import { setting, tables } from '../tables';
import { midnight, minute, monday } from '../time';
import { lackOfRoom } from './equipment';
import { haveFirstDaysEnded, isOfferedInFirstDays } from './sevenDays';
import { isOfNoUse } from './soulMates';

declare module '../deeds' {
  interface Deeds {
    /** By the row of `shop`. */
    bought: number;
  }
}

declare module '../Role' {
  interface Role {
    /** By the row of `shop`. */
    boughtThisWeek: Record<number, number>;
    /** The rows on its shelves, those of them that are sold, and the time from which free refreshes are counted. */
    dustShop: { stock: number[]; sold: number[]; since: number };
  }
}

const { t1, t2, t3, DustShop, secretShop } = ShopType;
const dustShelves = 9;
const noLimit = -1;

const [refreshPeriod, mostFreeRefreshes, refreshPrice] = [8, 9, 10].map(setting);

const rowsOf = (shopId: number) => tables.shop.filter(({ shop_id }) => shop_id === shopId);
const soldTo = (role: Role, offer: Offer) => (role.base.sex === 1 ? offer.id_boy : offer.id_girl);

function offers(role: Role, shopId: number): Offer[] {
  if (shopId === secretShop && role.base.level >= secretShopCloses) return [];
  if (shopId === DustShop) return rowsOf(shopId).filter(({ id }) => role.dustShop.stock.includes(id));
  return rowsOf(shopId).filter(offer => !isOfNoUse(role, soldTo(role, offer)));
}

/** What all have bought of an offer today. The cast takes one every twenty minutes. */
export function soldInRealm({ server, serverId, now }: Role, { id, server_cnt }: Offer) {
  const today = midnight(now);
  const buyers = [...server.roles.values()].filter(one => one.serverId === serverId && one.dayBegan === today);
  const byCast = Math.floor((now - today) / (20 * minute));
  return Math.min(
    server_cnt,
    buyers.reduce((sum, one) => sum + one.today(`bought:${id}`), byCast),
  );
}

/** The purchases that each limit of an offer still allows. */
function left(role: Role, { id, shop_id, daily_cnt, weekly_cnt = noLimit, total_cnt = noLimit }: Offer) {
  const rest = (limit: number, bought = 0) => (limit > 0 ? Math.max(0, limit - bought) : noLimit);
  const today = shop_id === DustShop ? Number(role.dustShop.sold.includes(id)) : role.today(`bought:${id}`);
  return {
    daily_cnt: rest(daily_cnt, today),
    weekly_cnt: rest(weekly_cnt, role.boughtThisWeek[id]),
    total_cnt: rest(total_cnt, role.total(`bought:${id}`)),
  };
}

export const shopInfo = (role: Role, shop_id: number) => ({
  shop_id,
  refresh_time: shop_id === DustShop ? role.dustShop.since : midnight(role.now, 1),
  list: offers(role, shop_id).map((offer, order) => {
    const { id, type, amount, price_type, price, original_cost } = offer;
    const discount = price && price < original_cost ? Math.round((100 * price) / original_cost) : 0;
    return { id, type, type_id: soldTo(role, offer), amount, price_type, price, discount, order, ...left(role, offer) };
  }),
});

const broughtBy = (role: Role, offer: Offer, num: number): Amount => [
  offer.type,
  soldTo(role, offer),
  offer.amount * num,
];

/** Counts a purchase, and returns what it brings. */
function take(role: Role, offer: Offer, num: number): Amount {
  const { id } = offer;
  role.boughtThisWeek[id] = (role.boughtThisWeek[id] ?? 0) + num;
  role.did(`bought:${id}`, num);
  return broughtBy(role, offer, num);
}

function restock(role: Role) {
  role.dustShop.stock = role.chance.some(rowsOf(DustShop), dustShelves).map(({ id }) => id);
  role.dustShop.sold = [];
}

/** Time beyond the most that can be saved is lost. */
function takeFreeRefresh({ dustShop, now }: Role): boolean {
  if (now - dustShop.since < refreshPeriod) return false;
  dustShop.since = Math.max(dustShop.since, now - mostFreeRefreshes * refreshPeriod) + refreshPeriod;
  return true;
}

export default area({
  begin(role) {
    role.boughtThisWeek = {};
    const stock = rowsOf(DustShop).map(({ id }) => id);
    role.dustShop = { stock: stock.slice(0, dustShelves), sold: [], since: role.now - 2 * refreshPeriod };
  },

  unclaimed(role, before) {
    if (!haveFirstDaysEnded(role, before)) return [];
    const presents = rowsOf(ShopType.sevenShop).filter(
      offer => !offer.price && left(role, offer).total_cnt > 0 && isOfferedInFirstDays(role, offer.id, before),
    );
    return [['七日目标', presents.map(offer => take(role, offer, 1))]];
  },

  newDay(role, before) {
    if (before < monday(role.now)) role.boughtThisWeek = {};
    role.dustShop.sold = [];
    for (const shopId of [t1, t2, t3, DustShop, secretShop]) role.push('m_shop_get_toc', shopInfo(role, shopId));
  },

  m_shop_get_tos: (role, { shop_id }) => shopInfo(role, shop_id),

  m_shop_buy_tos(role, { shop_id, id, num }) {
    const offer = offers(role, shop_id).find(one => one.id === id);
    if (!offer || num < 1) return refuse('条件未达成');
    if (shop_id === ShopType.sevenShop && !isOfferedInFirstDays(role, id)) return refuse('现在不是活动时间');
    const allowed = left(role, offer);
    if (limits.some(limit => allowed[limit] >= 0 && num > allowed[limit])) return refuse('次数已用完');
    if (offer.server_cnt > 0 && soldInRealm(role, offer) + num > offer.server_cnt) return refuse('今天已经卖完了');
    const noRoom = lackOfRoom(role, [broughtBy(role, offer, num)]);
    if (noRoom) return noRoom;
    if (offer.price && !role.payOrTopUp([offer.price_type, offer.price * num])) return refuse('货币不足');
    if (shop_id === DustShop) role.dustShop.sold.push(id);
    return { awards: role.give(take(role, offer, num)) };
  },

  m_shop_refresh_tos(role, { shop_id }) {
    if (shop_id !== DustShop) return refuse('条件未达成');
    if (!takeFreeRefresh(role) && !role.payOrTopUp([GoodsType.BidDiamond, refreshPrice])) return refuse('货币不足');
    restock(role);
    role.afterReply(() => role.push('m_shop_get_toc', shopInfo(role, DustShop)));
    return {};
  },
});
