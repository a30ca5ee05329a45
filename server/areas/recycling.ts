import { yieldOf } from '../../src/Modules/CardRecycle/yieldOf';
import { GoodsType } from '../../src/Modules/Common/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row } from '../tables';

/** What the ids name, each once; nothing unless all of them are there. */
function named<Thing extends { id: number }>(ids: number[], things: Thing[]): Thing[] {
  const found = things.filter(({ id }) => ids.includes(id));
  return found.length === ids.length ? found : [];
}

/** Takes pieces of equipment away, and gives what they are worth. */
function recycle(role: Role, pieces: Role['equipment']) {
  role.equipment = role.equipment.filter(piece => !pieces.includes(piece));
  const gains = yieldOf(pieces.flatMap(({ cfg_id }) => row('equip', cfg_id) ?? []));
  return role.give(...gains.map(([id, count]) => [row('goods', id)?.type ?? GoodsType.Prop, id, count]));
}

export default area({
  m_bag_sell_list_tos(role, { list }) {
    const stacks = named(
      list,
      role.goods.filter(({ type_id }) => row('goods', type_id)?.sell_price),
    );
    if (!stacks.length) return refuse('材料不足');
    let dust = 0;
    for (const stack of stacks) {
      dust += (row('goods', stack.type_id)?.sell_price ?? 0) * stack.current_num;
      role.useUp(stack, stack.current_num);
    }
    return { coins: role.give([GoodsType.Score, dust]) };
  },

  m_equip_recyc_tos(role, { ids }) {
    const spares = role.equipment.filter(({ pos_id }) => !pos_id);
    const pieces = named(ids, spares);
    if (!pieces.length) return refuse('设备不存在');
    role.afterReply(() => role.push('m_equip_list_toc', { succ: true, list: role.equipment }));
    return { coins: recycle(role, pieces) };
  },
});
