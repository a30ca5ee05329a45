import { area } from '../area';
import { tables } from '../tables';

/** Recharging, VIP and investments. */
export default area({
  m_pay_get_info_tos: role => ({ data: { role_id: role.id, last_open_week: 2, acc1day_lev: 1 } }),
  m_pay_daily_info_tos: (_role, { ids }) => ({ pay_cnts: ids.map(key => ({ key, value: 0 })) }),
  m_pay_shop_info_tos: () => ({ pay_cnts: [] }),
  m_vip_info_tos(role) {
    const level = role.sample ? 3 : 0;
    const vip_exp = tables.vip.find(row => row.level === level)?.exp;
    return { vip: { vip_lv: level, vip_exp }, vip_free: { can_get1: true } };
  },
  m_invest_info_tos: () => ({}),
});
