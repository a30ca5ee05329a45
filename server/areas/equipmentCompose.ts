import { GoodsColor } from '../../src/Modules/Common/enums';
import type { equip } from '../../src/Modules/Config/Tables';
import { hardwareParts } from '../../src/Modules/Equipment/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row } from '../tables';
import { receive, tellPieces } from './equipment';

declare module '../deeds' {
  interface Deeds {
    equipComposed: true;
  }
}

/** Orange pieces make a red one, and red ones a star more. Of what is worn, only the piece that it replaces may go. */
function serves({ cfg_id, pos_id }: Role['equipment'][number], target: equip): boolean {
  const kind = row('equip', cfg_id);
  if (!kind || !hardwareParts.includes(kind.pos) || (pos_id && pos_id !== target.pos)) return false;
  if (kind.step !== target.step || kind.sex !== target.sex) return false;
  if (target.star <= 1) return kind.color === GoodsColor.Orange;
  return kind.color === GoodsColor.Red && kind.star === target.star - 1;
}

/** Several pieces become one red piece. */
export default area({
  m_equip_compound_tos(role, { cfg_id, meta_ids }) {
    const target = row('equip', cfg_id);
    const recipe = row('equip_compose', target?.step, 'stage');
    if (!recipe || target?.color !== GoodsColor.Red) return refuse('该设备无法合成');
    if (recipe.level > role.base.level) return refuse('等级不足');
    const materials = role.equipment.filter(({ id }) => meta_ids.includes(id));
    if (materials.length !== recipe.matCount) return refuse('材料不足');
    if (!materials.every(piece => serves(piece, target))) return refuse('材料不符合合成要求');

    role.equipment = role.equipment.filter(piece => !materials.includes(piece));
    const isBound = materials.some(({ bind }) => bind);
    const made = receive(role, cfg_id, isBound);
    if (materials.some(({ pos_id }) => pos_id)) made.pos_id = target.pos;
    tellPieces(role);
    role.did('equipComposed');
    return { equip: made };
  },
});
