import { GoodsColor } from '../../src/Modules/Common/enums';
import { countsFor, isGrade, type SuitGrade } from '../../src/Modules/Equipment/suitGrades';
import { area, granted, refuse } from '../area';
import type { Role } from '../Role';
import { tables } from '../tables';
import { tellParts, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    suitForged: true;
  }
}

/** Of each grade, the one of the highest stage that enough parts have reached. */
function attributesOfForging(role: Role) {
  const parts = role.parts.flatMap(({ pos_id, suit_lv = 0 }) => {
    const worn = suit_lv && wornOn(role, pos_id);
    return worn ? [{ pos_id, suit_lv, kind: worn.kind }] : [];
  });
  const reached = new Map<string, SuitGrade>();
  for (const grade of tables.equip_suit.filter(isGrade)) {
    const { type, suit_id, number } = grade;
    const members = parts.filter(({ pos_id, suit_lv, kind }) => countsFor(grade, pos_id, kind, suit_lv));
    if (members.length >= number) reached.set(`${type} ${suit_id} ${number}`, grade);
  }
  return [...reached.values()].flatMap(({ attribute }) => attribute);
}

/** The request names no suit, so a part is forged for one after the other. */
export default area({
  attributes: attributesOfForging,

  m_equip_suit_tos(role, { pos_id }) {
    const worn = wornOn(role, pos_id);
    if (!worn) return refuse('该部位未穿戴设备');
    const { part, kind } = worn;
    const prices = tables.equip_suit_consume.filter(price => price.step === kind.step && price.pos_id === pos_id);
    if (kind.color < GoodsColor.Orange || !prices.length) return refuse('该设备不可打造');
    const price = prices.find(({ suit_id }) => suit_id === (part.suit_lv ?? 0) + 1);
    if (!price) return refuse('该部位已打造至最高级套装');
    if (!role.pay(...price.consume)) return refuse('材料不足');
    part.suit_lv = price.suit_id;
    tellParts(role);
    role.did('suitForged');
    return granted;
  },
});
