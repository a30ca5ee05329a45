import type { Rows } from '../src/Modules/Config/Tables';
import { equip_gem } from './equipment';
import { tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  '该部位未穿戴设备',
  '保养等级已达上限',
  '保养喷剂不足',
  '精炼等级已达上限',
  '设备阶数不足',
  '芯片槽位尚未解锁',
  '该芯片不能镶嵌在这个部位',
  '这个槽位没有芯片',
  '芯片等级已达上限',
].map((name, index) => tip(2231 + index, name));

const spray = 6;
const supplies = [
  ...equip_gem
    .filter(chip => chip.lv === 1)
    .map(({ id, price }) => ({ shop_id: 3, type: 10, id, amount: 1, price: price[0][1] })),
  { shop_id: 1, type: spray, id: spray, amount: 5000, price: 30 },
];

/** Chips are sold beside the equipment. One costs what it counts for when another is raised. */
export const shop: Rows<'shop'> = supplies.map(({ id, price, ...offer }, index) => ({
  ...offer,
  id: 151 + index,
  id_boy: id,
  id_girl: id,
  price_type: 1,
  price,
  original_cost: price,
  daily_cnt: -1,
  server_cnt: -1,
}));
