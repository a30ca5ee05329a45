import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendOneAtATime } from '../Net/send';
import { company } from './JobAppointManager';

/** Speaks to the server about the departments. After each change it sends the whole company by itself. */
export class JobAppointModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_comp_error_toc, this.m_comp_error_toc);
    this.AddTocHandle(ProtoId.m_comp_get_toc, this.m_comp_get_toc);
    this.AddTocHandle(ProtoId.m_comp_unit_uplev_toc, this.m_comp_unit_uplev_toc);
    this.AddTocHandle(ProtoId.m_comp_appoint_toc, this.m_comp_appoint_toc);
  }

  m_comp_get_tos() {
    send(new proto.m_comp_get_tos());
  }

  m_comp_unit_uplev_tos(departID: number) {
    sendOneAtATime(new proto.m_comp_unit_uplev_tos(), { id: departID });
  }

  m_comp_appoint_tos(departID: number, postID: number, cardID: number) {
    send(new proto.m_comp_appoint_tos(), { unit_id: departID, career_id: postID, card_id: cardID });
  }

  /** Its reason has shown as a tip already. */
  private m_comp_error_toc() {}

  private m_comp_get_toc(toc: proto.m_comp_get_toc) {
    company().m_comp_get_toc(toc);
  }

  private m_comp_unit_uplev_toc() {
    company().m_comp_unit_uplev_toc();
  }

  private m_comp_appoint_toc(toc: proto.m_comp_appoint_toc) {
    company().m_comp_appoint_toc(toc);
  }
}
