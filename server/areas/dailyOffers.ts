import { ShopType } from '../../src/Modules/Common/enums';
import { area } from '../area';
import type { Role } from '../Role';
import { tables } from '../tables';
import { shopInfo, soldInRealm } from './shops';

declare module '../Role' {
  interface Role {
    /** Its client has asked for the day's offers since it entered. */
    knowsDailyOffers: boolean;
  }
}

const offers = (role: Role) => shopInfo(role, ShopType.dailyOffers);

const counts = (role: Role) => ({
  limit: tables.shop
    .filter(({ server_cnt }) => server_cnt > 0)
    .map(offer => ({ key: offer.id, value: soldInRealm(role, offer) })),
});

/** The mid-week's offers, of which the whole realm shares a day's stock. They are bought as in any shop. */
export default area({
  enter(role) {
    role.knowsDailyOffers = false;
  },

  newDay(role) {
    if (!role.knowsDailyOffers) return;
    role.push('m_shop_server_limit_toc', counts(role));
    role.push('m_shop_act_toc', offers(role));
  },

  m_shop_server_limit_tos: counts,

  m_shop_act_tos(role) {
    role.knowsDailyOffers = true;
    return offers(role);
  },
});
