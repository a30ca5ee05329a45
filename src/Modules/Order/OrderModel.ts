import { BaseModel } from '../../Manager/BaseModel';
import type { ProductOrderType } from '../Common/enums';
import { tellClosed } from '../TipAlert/tellClosed';

/** The protocol has no messages for orders: whatever the player asks for is not open yet. */
export class OrderModel extends BaseModel {
  override InitTocHandle() {}

  buyOrderCntTos(_orderId: number) {
    tellClosed();
  }

  setOrderToFactoryTos(_type: ProductOrderType, _orderId: number, _factory: number) {
    tellClosed();
  }

  m_order_inspire_tos(_orderId: number) {
    tellClosed();
  }

  /** The fight's own report of the hit points; no player has asked, so none is told. */
  PdOrderSyncTos(_factory: number, _hp: number) {}
}
