import type { p_shop_goods } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { midnight } from '../time';

declare module '../deeds' {
  interface Deeds {
    /** By the row of `shop`. */
    bought: number;
  }
}

export default area({
  m_shop_get_tos: (role, { shop_id }) => ({ refresh_time: midnight(role.now, 1), list: offers(role, shop_id) }),
  m_shop_buy_tos(role, { id, num }) {
    const offer = row('shop', id);
    if (!offer || num < 1) return refuse('条件未达成');
    const bought = role.today(`bought:${id}`);
    if (offer.daily_cnt > 0 && bought + num > offer.daily_cnt) return refuse('次数已用完');
    if (offer.price && !role.pay([offer.price_type, offer.price * num])) return refuse('货币不足');
    role.did(`bought:${id}`, num);
    return { awards: role.give([offer.type, soldTo(role, offer), offer.amount * num]) };
  },
});

const soldTo = (role: Role, offer: { id_boy: number; id_girl: number }) =>
  role.base.sex === 1 ? offer.id_boy : offer.id_girl;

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
      daily_cnt: offer.daily_cnt > 0 ? offer.daily_cnt - role.today(`bought:${offer.id}`) : -1,
      total_cnt: -1,
      weekly_cnt: -1,
      order,
    }));
}
