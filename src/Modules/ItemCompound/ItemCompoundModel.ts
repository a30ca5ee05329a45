/*
 * Sends the request for a synthesis and hands a successful reply to the manager, which tells the
 * views.
 */
import { BaseModel } from '../../Manager/BaseModel';
import { type m_item_compound_toc, m_item_compound_tos, ProtoId } from '../Net/Proto';
import { act } from '../Net/send';
import { synthesis } from './ItemCompoundManager';

/** Has the server make better items out of lesser ones. */
export class ItemCompoundModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_item_compound_toc, this.onCompound);
  }

  /**
   * Neither material nor gold is checked here; the caller has to bring `times` within `mostTimes`.
   */
  compound(materialId: number, times = 1) {
    act(new m_item_compound_tos(), { meta_id: materialId, times });
  }

  private onCompound(toc: m_item_compound_toc) {
    synthesis().onItemCompoundToc(toc);
  }
}
