import type { p_shop_goods } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** How often each entry was bought today. */
    bought: Map<number, number>;
  }
}

export default area({
  begin(role) {
    role.bought = new Map();
  },
  m_shop_get_tos: (role, { shop_id }) => ({ refresh_time: tomorrow(role), list: offers(role, shop_id) }),
  m_shop_buy_tos(role, { id, num }) {
    const offer = row('shop', id);
    if (!offer || num < 1) return refuse('条件未达成');
    const bought = role.bought.get(id) ?? 0;
    if (offer.daily_cnt > 0 && bought + num > offer.daily_cnt) return refuse('次数已用完');
    if (offer.price && !role.pay([offer.price_type, offer.price * num])) return refuse('货币不足');
    role.bought.set(id, bought + num);
    return { awards: role.give([offer.type, soldTo(role, offer), offer.amount * num]) };
  },
});

const soldTo = (role: Role, offer: { id_boy: number; id_girl: number }) =>
  role.base.sex === 1 ? offer.id_boy : offer.id_girl;

const tomorrow = (role: Role) => new Date(role.now * 1000).setHours(24, 0, 0, 0) / 1000;

function offers(role: Role, shop: number): Data<p_shop_goods>[] {
  return tables.shop
    .filter(({ shop_id }) => shop_id === shop)
    .map((offer, order) => ({
      id: offer.id,
      type_id: soldTo(role, offer),
      amount: offer.amount,
      price_type: offer.price_type,
      price: offer.price,
      type: offer.type,
      daily_cnt: offer.daily_cnt > 0 ? offer.daily_cnt - (role.bought.get(offer.id) ?? 0) : -1,
      total_cnt: -1,
      weekly_cnt: -1,
      order,
    }));
}
