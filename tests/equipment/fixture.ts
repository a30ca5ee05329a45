import type { Role } from '../../server/Role';
import { touchPrice } from '../../src/dev/packageSteps';
import { GoodsType } from '../../src/Modules/Common/enums';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { enterAsSample } from '../entry';
import { pass, see, touch } from '../game';

/** The type id of a piece; the sample role is a man. */
export const piece = (part: number, stage = 1, color = 5, star = color === 5 ? 1 : 0, sex = part > 6 ? 0 : 1) =>
  2_000_000 + 100_000 * sex + 10_000 * part + 100 * stage + 10 * color + star;

export interface Outfit {
  level?: number;
  worn?: number[];
  /** Their instance ids count from 1. */
  spare?: number[];
  /** The instance ids of those that are bound. */
  bound?: number[];
  goods?: [id: number, count: number][];
  spray?: number;
  /** The state of the first part. */
  first?: Partial<Role['parts'][number]>;
}

/** Enters as a role that has these and nothing else. */
export async function enterWith({
  level = 40,
  worn = [],
  spare = [],
  bound = [],
  goods = [],
  spray = 0,
  first,
}: Outfit) {
  const visit = await enterAsSample(role => {
    role.base.level = level;
    role.attr.assets = spray;
    role.goods.length = 0;
    role.equipment = [
      ...spare.map((cfg_id, i) => ({ id: 1 + i, cfg_id, pos_id: 0, bind: bound.includes(1 + i) })),
      ...worn.map((cfg_id, i) => ({ id: 101 + i, cfg_id, pos_id: Math.floor(cfg_id / 10_000) % 10 })),
    ];
    for (const part of role.parts) Object.assign(part, { strong: 0, refine: 0, holes: [] });
    Object.assign(role.parts[0], first);
    for (const [id, count] of goods) role.give([GoodsType.Prop, id, count]);
  });
  await pass(1);
  return visit;
}

/** In the open mall, which is left afterwards. */
export async function buy(name: string) {
  const mall = await see(PanelShop);
  await pass(0.3);
  const typeId = rowsOf('goods').find(goods => goods.name === name)?.id;
  mall.itemList.scrollTo(mall.itemList.array?.findIndex(({ type_id }) => type_id === typeId) ?? 0);
  await touchPrice(name, mall);
  await touch('购买', await see(ShopBuyView));
  await pass(1);
  mall.close();
  await pass(0.3);
}
