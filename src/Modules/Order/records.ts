/** What a server would tell about orders. The protocol has no messages for them yet. */
import type { OrderState, ProductOrderType } from '../Common/enums';
import type { p_awards } from '../Net/Proto';

export type OrderAward = Pick<p_awards, 'type' | 'id' | 'count'>;

/** An order that the player holds. Times are seconds of the server. */
export interface p_order {
  id: number;
  /** Its row of `order`. */
  type_id: number;
  type: ProductOrderType;
  state: OrderState;
  start_time: number;
  prod_stime: number;
  prod_etime: number;
  /** Runs bought today. */
  buy_cnt: number;
  /** Runs left today. */
  refresh_cnt: number;
  inspire_cnt: number;
  awards?: OrderAward[] | null;
  need_list?: { key: number; value: number }[] | null;
}

/** What is being fought. */
export interface p_pd_order {
  /** A `ProductOrderType`; 0 or below for an idle monster. */
  type: number;
  id: number;
  /** The row of `develop` in the middle of the queue. */
  idle_id: number;
  /** The row of `develop` or `order`. */
  type_id: number;
  hp: number;
  hp_max: number;
  /** Kills so far plus one. */
  nth: number;
  /** When a boss's time is up. */
  expire: number;
}

export interface m_pd_order_get_toc {
  data: p_pd_order;
}

export interface m_pd_order_finish_toc {
  /** Absent where the client has noticed the end of an order itself. */
  type_id?: number;
  awards: OrderAward[];
}
