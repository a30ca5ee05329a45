import { area, Refusal, refuse } from '../area';
import type { Role } from '../Role';
import { row } from '../tables';

type Awards = Parameters<Role['give']>;

/** An item that gives all of these awards when it is opened. */
const pack =
  (...awards: Awards) =>
  (role: Role, count: number) =>
    role.give(...awards.map(award => award.with(-1, award.at(-1)! * count)));

/** An item that gives one of these awards, by chance, when it is opened. */
const surprise =
  (...awards: Awards) =>
  (role: Role, count: number) =>
    role.give(...Array.from({ length: count }, () => role.chance.pick(awards)));

/** Some goods are made and opened one by one, so that a billion would keep the server busy for ever. */
const mostGoods = 9999;

/** The goods type of an id, if a developers' command may give so many of it. Money has its type for an id. */
export function grantable(id: number, count: number): number | undefined {
  const type = row('goods', id)?.type;
  return count > 0 && (type === id || count <= mostGoods) ? type : undefined;
}

function grant(role: Role, id: number, count: number) {
  const type = grantable(id, count);
  if (!type) return false;
  role.give([type, id, count]);
  return true;
}

export default area({
  begin(role) {
    if (!role.sample) return;
    role.give(
      [10, 1001001, 5],
      [10, 1001002, 2],
      [10, 1001006, 3],
      [10, 1002010, 1],
      [10, 1002011, 2],
      [10, 1002012, 1],
      [10, 1002013, 3],
      [10, 1051001, 20],
      [10, 1051002, 8],
      // For the other tabs of the bag, and for synthesis.
      [10, 1000004, 7],
      [10, 1010009, 12],
      [10, 2400101, 9],
      [26, 2600111, 1],
      [1010, 1051001, 5],
      // Keys of the treasure hunt.
      [10, 1090001, 3],
      [10, 1090002, 1],
    );
  },

  m_bag_get_bag_info_tos: role => ({ goods_list: role.goods }),

  m_item_use_tos(role, { goods_id, use_num, use_args }) {
    const stack = role.goods.find(({ id }) => id === goods_id);
    if (!stack || use_num < 1 || use_num > stack.current_num) return refuse('材料不足');
    const item = row('goods', stack.type_id)!;
    const use = role.server.rules.uses[item.id];
    if (!use) return refuse('条件未达成');
    if (item.level_min > role.base.level) return refuse('等级不足');
    const [price] = item.cost ?? [];
    if (price && !role.payOrTopUp([price[0], price[1] * use_num])) return refuse('货币不足');
    const gain = use(role, use_num, use_args);
    if (gain instanceof Refusal) return gain;
    role.useUp(stack, use_num);
    return Array.isArray(gain) ? { awards: gain } : { reason: gain ?? null };
  },

  m_item_compound_tos(role, { meta_id, times }) {
    const recipe = row('goods_compound', meta_id, 'meta_id');
    if (!recipe || times < 1) return refuse('条件未达成');
    const { count, item_id, needs } = recipe;
    const money = needs.map(([type, amount]) => [type, amount * times]);
    if (role.count([10, meta_id]) < count * times) return refuse('材料不足');
    if (!role.pay([10, meta_id, count * times], ...money)) return refuse('货币不足');
    role.give([10, item_id, times]);
    return { item: item_id, num: times };
  },

  commands: {
    coin: (role, type: number, count: number) => grant(role, type, count),
    buy: (role, id: number, count = 1) => grant(role, id, count),
    mammon: (role, id: number) => grant(role, id, 1),
    clear_bag(role) {
      for (const stack of role.goods) stack.current_num = 0;
      role.push('m_bag_update_notice_toc', { goods_list: role.goods });
      role.goods = [];
    },
  },

  uses: {
    1002010: pack([2, 20000], [10, 1010001, 5], [10, 1001006, 2]),
    1080115: pack([1, 300], [2, 100000], [10, 1010013, 25]),
    1002013: surprise([10, 1000004, 2], [1010, 1002501, 5], [10, 1000005, 1]),
    1002014: surprise([10, 1000006, 1], [1010, 1002424, 3]),
    1002015: surprise([10, 1010001, 2], [10, 1000006, 2], [1010, 1070002, 1]),
    /** The player has chosen one of its awards. */
    1002011(role, count, [choice]) {
      const awards = row('goods', 1002011)!.param as Awards;
      const chosen = awards[Number(choice) - 1];
      return chosen ? pack(chosen)(role, count) : refuse('条件未达成');
    },
  },
});
