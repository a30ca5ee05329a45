import { set } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendInTurn } from '../Net/send';
import { company } from './JobAppointManager';

export interface Appointment {
  post: number;
  cardId: number;
}

const appointment = (unit_id: number, { post, cardId }: Appointment) =>
  set(new proto.m_comp_appoint_tos(), { unit_id, career_id: post, card_id: cardId });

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
    act(new proto.m_comp_unit_uplev_tos(), { id: departID });
  }

  m_comp_appoint_tos(departID: number, postID: number, cardID: number): boolean {
    return act(appointment(departID, { post: postID, cardId: cardID }));
  }

  /** One after the other. Until an earlier appointment is answered, nobody knows which posts are free: false. */
  appointAll(departID: number, [first, ...others]: Appointment[]): boolean {
    if (!this.m_comp_appoint_tos(departID, first.post, first.cardId)) return false;
    for (const other of others) sendInTurn(appointment(departID, other));
    return true;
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
