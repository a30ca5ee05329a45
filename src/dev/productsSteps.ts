/** Opens and feeds the production scene, to which no way leads. Previews and tests share it. */
import { scenes } from '../Core/Scene/SceneManager';
import { ProductOrderType } from '../Modules/Common/enums';
import { companyLevel } from '../Modules/Company/LevelUp/CompanyLevelUpManager';
import { EnumCompanyType } from '../Modules/Company/LevelUp/EnumCompanyType';
import { orders } from '../Modules/Order/OrderManager';
import { SceneProduct } from '../Modules/Products/View/SceneProduct';
import { fightRecord, orderRecord } from './OrderFeed';
import { see } from './play';

const { TodayOrder } = ProductOrderType;

export function feedLine(lev: number) {
  const data = { type: EnumCompanyType.Plant, param: 1, lev, uplev_finish: 0 };
  companyLevel().BuildingGetToc({ data });
}

/** Without a level, no record of the production line has come. */
export function openYard(level?: number) {
  if (level) feedLine(level);
  scenes().joinScene(SceneProduct);
  return see(SceneProduct);
}

/** An order is being made, and has come so far, from 0 to 1. */
export function produce(id: number, part: number) {
  orders().updateOrder(orderRecord(TodayOrder, id));
  orders().PdOrderGetToc(
    fightRecord({ type: TodayOrder, id, type_id: id, hp: 1000 * (1 - part), hp_max: 1000 }),
    false,
  );
}

export const deliver = (id: number) => orders().comitOrder(orderRecord(TodayOrder, id));
