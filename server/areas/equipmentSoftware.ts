import { GoodsType } from '../../src/Modules/Common/enums';
import type { Cost, equip } from '../../src/Modules/Config/Tables';
import { area, granted, refuse } from '../area';
import { boundFirst, type Role } from '../Role';
import { tables } from '../tables';
import { extrasOf, tellPieces, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    softwareStageUp: true;
    softwareStarUp: true;
  }
}

interface Raise {
  grows: 'step' | 'star';
  /** Of each of these lists only the first entry is shown, and paid. */
  costs: ('upstep_cost' | 'upstar_metas' | 'upstar_cost')[];
  deed: 'softwareStageUp' | 'softwareStarUp';
}

function nextOf(kind: equip, grows: Raise['grows']) {
  const wanted = { ...kind, [grows]: kind[grows] + 1 };
  const traits = ['pos', 'color', 'sex', 'step', 'star'] as const;
  return tables.equip.find(other => traits.every(trait => other[trait] === wanted[trait]));
}

/** Pays with goods, and with pieces that aren't worn, the oldest first; all or nothing. */
function pay(role: Role, costs: Cost[]) {
  const isPiece = ([type]: Cost) => type === GoodsType.Equip;
  const spares: Role['equipment'] = [];
  for (const [, id, count] of costs.filter(isPiece)) {
    const held = role.equipment.filter(piece => piece.cfg_id === id && !piece.pos_id && !spares.includes(piece));
    if (held.length < count) return null;
    spares.push(...held.sort(boundFirst).slice(0, count));
  }
  const goods = role.goods.filter(({ type_id }) => costs.some(([, id]) => id === type_id));
  const isBound = [...goods, ...spares].some(({ bind }) => bind);
  if (!role.pay(...costs.filter(cost => !isPiece(cost)))) return null;
  role.equipment = role.equipment.filter(piece => !spares.includes(piece));
  return { isBound };
}

function raise(role: Role, part: number, { grows, costs, deed }: Raise) {
  const worn = wornOn(role, part);
  if (!worn) return refuse('该部位未穿戴设备');
  const { piece, kind } = worn;
  const next = nextOf(kind, grows);
  const price = costs.flatMap(field => kind[field]?.slice(0, 1) ?? []);
  if (!next || !price.length) return refuse('该设备无法继续提升');
  if (grows === 'step' && next.level > role.base.level) return refuse('等级不足');
  const paid = pay(role, price);
  if (!paid) return refuse('材料不足');
  // What went into it was not for sale.
  if (paid.isBound) piece.bind = true;
  piece.cfg_id = next.id;
  piece.ext_attrs = extrasOf(next.id);
  tellPieces(role);
  role.did(deed);
  return granted;
}

/** Worn software rises by a stage or a star, and stays the same piece. */
export default area({
  m_equip_upstep_tos: (role, { pos_id }) =>
    raise(role, pos_id, { grows: 'step', costs: ['upstep_cost'], deed: 'softwareStageUp' }),
  m_equip_upstar_tos: (role, { pos_id }) =>
    raise(role, pos_id, { grows: 'star', costs: ['upstar_metas', 'upstar_cost'], deed: 'softwareStarUp' }),
});
