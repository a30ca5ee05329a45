import { GoodsColor } from '../../src/Modules/Common/enums';
import { isGrade, suitTypeOf } from '../../src/Modules/Equipment/suitGrades';
import { area, granted, refuse } from '../area';
import type { Role } from '../Role';
import { tables } from '../tables';
import { tellParts, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    suitForged: true;
  }
}

/** A part that is forged for a higher suit counts for the lower ones too, while it wears a piece that is good enough. */
function attributesOfForging(role: Role) {
  const forged = role.parts.flatMap(({ pos_id, suit_lv }) => {
    const kind = suit_lv && wornOn(role, pos_id)?.kind;
    return kind && kind.color >= GoodsColor.Orange ? [{ suit_lv, step: kind.step, type: suitTypeOf(pos_id) }] : [];
  });
  return tables.equip_suit.filter(isGrade).flatMap(({ step, type, suit_id, number, attribute }) => {
    const members = forged.filter(part => part.step === step && part.type === type && part.suit_lv >= suit_id);
    return members.length >= number ? attribute : [];
  });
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
