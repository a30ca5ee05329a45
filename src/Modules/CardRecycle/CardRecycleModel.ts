import { BaseModel } from '../../Manager/BaseModel';
import { type m_bag_sell_list_toc, m_bag_sell_list_tos, ProtoId } from '../Net/Proto';
import { act } from '../Net/send';
import { recycling } from './CardRecycleManager';

/** Speaks to the server about recycling fragments. The reason of a refusal shows as a tip by itself. */
export class CardRecycleModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_bag_sell_list_toc, this.BagSellListToc);
  }

  /** Each id stands for a whole stack. */
  BagSellListTos(list: number[]) {
    act(new m_bag_sell_list_tos(), { list });
  }

  private BagSellListToc(toc: m_bag_sell_list_toc) {
    recycling().RecycleToc(toc);
  }
}
