/*
 * Carries key and value pairs between `GuideManager` and the server. `store` only sends; the two
 * handlers pass the answers on to the manager.
 */
import { BaseModel } from '../../Manager/BaseModel';
import { type m_guide_client_value_toc, type m_guide_store_toc, m_guide_store_tos, ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { guide } from './GuideManager';

/** Keeps small numbers on the server. */
export class GuideModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_guide_client_value_toc, this.onClientValue);
    this.AddTocHandle(ProtoId.m_guide_store_toc, this.onValueUpdate);
  }

  /** `GuideManager` knows it once the server has answered. */
  store(key: number, value: number) {
    send(new m_guide_store_tos(), { key, value });
  }

  onClientValue({ list }: m_guide_client_value_toc) {
    // Without a list `init` isn't called, so this answer doesn't allow lessons to begin.
    if (list) guide().init(list);
  }

  onValueUpdate({ succ, key, value }: m_guide_store_toc) {
    // A refused value leaves the manager's state as it was.
    if (succ) guide().updateState(key, value);
  }
}
