import { GoodsType } from '../../src/Modules/Common/enums';
import { packBonus } from '../../tables/shops';
import { area } from '../area';
import type { Role } from '../Role';
import { row, tables, textId } from '../tables';
import type { ServerText } from '../texts';

declare module '../deeds' {
  interface Deeds {
    /** For real money, by its row of `pay`. */
    packBought: number;
  }
}

const shopPack = 1;
const testPayment = 0;
export const diamondsPerYuan = 10;

/** A pack of the shop is counted for good, a daily one for the day. */
const bought = (role: Role, id: number) =>
  row('pay', id)?.type === shopPack ? role.total(`packBought:${id}`) : role.today(`packBought:${id}`);

const counts = (role: Role, ids: number[]) => ids.map(key => ({ key, value: bought(role, key) }));

const shopCounts = (role: Role) => {
  const ids = tables.pay.filter(({ type }) => type === shopPack).map(({ id }) => id);
  return counts(role, ids).filter(({ value }) => value);
};

/** Money has come in, for a pack or for diamonds as such. */
function receive(role: Role, yuan: number, pay_id = 0, reason: ServerText | null = null) {
  role.attr.total_pay += yuan * diamondsPerYuan;
  role.push('m_pay_result_toc', { succ: true, result: true, role_id: role.id, pay_id, pay_type: testPayment, reason });
  role.did('recharged', yuan * diamondsPerYuan);
}

/** A test payment for diamonds as such. */
export function payForDiamonds(role: Role, yuan: number) {
  const awards = role.give([GoodsType.Diamond, yuan * diamondsPerYuan]);
  receive(role, yuan);
  return awards;
}

/** Payments for diamonds and for packs. */
export default area({
  m_pay_daily_info_tos: (role, { ids }) => ({ pay_cnts: counts(role, ids) }),
  m_pay_shop_info_tos: role => ({ pay_cnts: shopCounts(role) }),

  commands: {
    pay(role, yuan: number) {
      if (!(yuan > 0)) return false;
      payForDiamonds(role, yuan);
      return true;
    },
    charge(role, id: number) {
      const pack = row('pay', id);
      if (!pack) return false;
      const { first, later } = packBonus(id, pack.rmb);
      const bonus = pack.type !== shopPack ? 0 : bought(role, id) ? later : first;
      role.did(`packBought:${id}`);
      role.give(...pack.awards);
      if (bonus) role.give([GoodsType.BidDiamond, bonus]);
      const text = bonus ? '{0}已到账，另送{1}绑钻' : '{0}已到账';
      receive(role, pack.rmb, id, { id: textId(text), args: [pack.name, bonus] });
      role.push('m_pay_shop_info_toc', { succ: true, pay_cnts: shopCounts(role) });
      role.push('m_pay_daily_info_toc', { succ: true, pay_cnts: counts(role, [id]) });
      return true;
    },
  },
});
