import { GoodsColor } from '../../src/Modules/Common/enums';
import { area, granted, refuse } from '../area';
import { tables } from '../tables';
import { tellParts, wornOn } from './equipment';

declare module '../deeds' {
  interface Deeds {
    suitForged: true;
  }
}

/** The request names no suit, so a part is forged for one after the other. */
export default area({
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
