import { GoodsType } from '../../src/Modules/Common/enums';
import { area } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** How often each pack was bought for money. */
    packs: Map<number, number>;
  }
}

const shopPack = 1;
const testPayment = 0;
const diamondsPerYuan = 10;

const counts = (role: Role, ids: number[]) => ids.map(key => ({ key, value: role.packs.get(key) ?? 0 }));

const shopCounts = (role: Role) => {
  const ids = tables.pay.filter(({ type }) => type === shopPack).map(({ id }) => id);
  return counts(role, ids).filter(({ value }) => value);
};

const account = (role: Role) => ({
  data: { role_id: role.id, diamond: role.attr.total_pay, last_open_week: 2, acc1day_lev: 1 },
});

/** Money has come in, for a pack or for diamonds as such. */
function receive(role: Role, yuan: number, pay_id = 0) {
  role.attr.total_pay += yuan * diamondsPerYuan;
  role.push('m_pay_result_toc', { succ: true, result: true, role_id: role.id, pay_id, pay_type: testPayment });
  role.push('m_pay_get_info_toc', { succ: true, ...account(role) });
}

/** Recharging, VIP and investments. */
export default area({
  begin(role) {
    role.packs = new Map();
  },
  m_pay_get_info_tos: account,
  m_pay_daily_info_tos: (role, { ids }) => ({ pay_cnts: counts(role, ids) }),
  m_pay_shop_info_tos: role => ({ pay_cnts: shopCounts(role) }),
  m_vip_info_tos(role) {
    const level = role.sample ? 3 : 0;
    const vip_exp = tables.vip.find(row => row.level === level)?.exp;
    return { vip: { vip_lv: level, vip_exp }, vip_free: { can_get1: true } };
  },
  m_invest_info_tos: () => ({}),

  commands: {
    pay(role, yuan: number) {
      if (!(yuan > 0)) return false;
      role.give([GoodsType.Diamond, yuan * diamondsPerYuan]);
      receive(role, yuan);
    },
    charge(role, id: number) {
      const pack = row('pay', id);
      if (!pack) return false;
      const isFirst = !role.packs.has(id);
      role.packs.set(id, (role.packs.get(id) ?? 0) + 1);
      role.give(...pack.awards);
      if (isFirst && pack.type === shopPack) role.give([GoodsType.BidDiamond, pack.rmb * diamondsPerYuan]);
      receive(role, pack.rmb, id);
      role.push('m_pay_shop_info_toc', { succ: true, pay_cnts: shopCounts(role) });
      role.push('m_pay_daily_info_toc', { succ: true, pay_cnts: counts(role, [id]) });
    },
  },
});
