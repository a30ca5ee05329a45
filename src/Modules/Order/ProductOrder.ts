/*
 * Keeps an order record and the table row of its type together behind one object. The getters read
 * whichever record was handed in last, so a holder of the object sees new values without fetching
 * it again.
 */
import type { order } from '../Config/Tables';
import { orders } from './OrderManager';
import type { p_order } from './records';

/** An order's record with its row. */
export class ProductOrder {
  cfg: order | null = null;
  private record: p_order;

  constructor(record: p_order) {
    this.updateOrder(record);
  }

  updateOrder(record: p_order) {
    this.record = record;
    // The row is looked up again only when the type differs or no row is held yet.
    if (this.cfg?.id !== record.type_id) this.cfg = orders().getOrderCfgByTypeId(record.type_id);
  }

  get id() {
    return this.record.id;
  }

  get type() {
    return this.record.type;
  }

  get state() {
    return this.record.state;
  }

  get buy_cnt() {
    return this.record.buy_cnt;
  }

  get left_cnt() {
    return this.record.refresh_cnt;
  }

  get prod_stime() {
    return this.record.prod_stime;
  }

  get P_order_awards() {
    // A record without awards reads as an empty list, so callers can loop over it.
    return this.record.awards ?? [];
  }

  get need_item() {
    return this.record.need_list?.[0];
  }
}
