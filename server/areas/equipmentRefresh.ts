import { GoodsType } from '../../src/Modules/Common/enums';
import { freshRows, fullValue, mostLocks, refreshedAttributes } from '../../src/Modules/Equipment/freshValues';
import { area, granted, refuse } from '../area';
import type { Attributes } from '../power';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { tellParts, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    equipRefreshed: true;
  }
}

/** The request doesn't say how its locks are paid: in goods while they last, else in diamonds. */
function payFor(role: Role, locks: number): boolean {
  const [plain, locked] = [row('global', freshRows.price), row('global', freshRows.price + locks)];
  const pay = (goods: typeof plain, diamonds: typeof plain) =>
    !!goods && role.pay(goods.global_any[0], [GoodsType.Diamond, diamonds?.global_number ?? 0]);
  return pay(locked, plain) || pay(plain, locked);
}

function attributesOfPart(role: Role, { pos_id, fresh }: Role['parts'][number]): Attributes {
  const worn = wornOn(role, pos_id);
  if (!worn) return [];
  const values = fresh?.vals ?? [];
  const ranges = tables.equip_ext.find(({ lev, pos }) => lev === worn.kind.step && pos === pos_id);
  const effects = (worn.piece.ext_attrs ?? []).map(({ value = 0 }) => value);
  const lines = refreshedAttributes(effects, values, ranges);
  const score = values.reduce((sum, value) => sum + value, 0);
  const isTop = score >= (row('global', freshRows.topScore)?.global_number ?? Infinity);
  return isTop ? [...lines, row('global', freshRows.topAttributes)?.global_any[pos_id - 1]] : lines;
}

/** Refreshing draws the values of a part's extra attributes anew, but for those that are locked. */
export default area({
  attributes: role => role.parts.flatMap(part => attributesOfPart(role, part)),

  m_equip_fresh_tos(role, { pos_id, locks }) {
    const worn = wornOn(role, pos_id);
    if (!worn) return refuse('该部位未穿戴设备');
    const values = [...(worn.part.fresh?.vals ?? [])];
    const lines = (worn.piece.ext_attrs ?? []).map((_, line) => line);
    const open = lines.filter(line => !locks.includes(line + 1) || line >= values.length);
    if (!open.length || locks.length > mostLocks) return refuse('请至少保留一条未锁定的属性');
    if (!payFor(role, locks.length)) return refuse('材料不足');
    for (const line of open) values[line] = role.chance.between(1, fullValue);
    worn.part.fresh = { vals: values };
    tellParts(role);
    role.did('equipRefreshed');
    return granted;
  },
});
