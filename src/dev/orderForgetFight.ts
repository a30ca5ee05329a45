import { set } from '../engine';
import { FightRecords } from '../Modules/Order/FightRecords';
import { LimitOrders } from '../Modules/Order/LimitOrders';
import { orders } from '../Modules/Order/OrderManager';

/** The fight outlives the return to login, and so would reach the next role that is fed. */
export function forgetFight() {
  set(orders(), { records: new FightRecords(orders()), limit: new LimitOrders(orders()) });
  set(orders(), { facCapacity: 0, compPower: 0, curOrderInspireAdd: 0 });
  orders().allOrders.clear();
  orders().orderTypeDic.clear();
  orders().cardExecPowers.clear();
  orders().Init();
}
