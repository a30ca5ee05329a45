import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendEachTap } from '../Net/send';
import { slots } from './BillboardManager';
import type { SlotAward } from './enums';

/** Speaks to the server about the recommendation slots. */
export class BillboardModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_occupy_login_toc, this.onCards);
    this.onSuccess(ProtoId.m_occupy_list_toc, this.m_occupy_list_toc);
    this.AddTocHandle(ProtoId.m_occupy_info_toc, this.m_occupy_info_toc);
    this.onSuccess(ProtoId.m_occupy_award_toc, this.m_occupy_award_toc);
    this.onSuccess(ProtoId.m_occupy_pick_toc, this.m_occupy_pick_toc);
    this.onSuccess(ProtoId.m_occupy_energy_toc, this.onCards);
    this.onSuccess(ProtoId.m_occupy_start_toc, this.onCards);
    this.onSuccess(ProtoId.m_occupy_result_toc, this.m_occupy_result_toc);
  }

  m_occupy_login_tos() {
    send(new proto.m_occupy_login_tos());
  }

  m_occupy_list_tos(data: number[]) {
    sendEachTap(new proto.m_occupy_list_tos(), { data });
  }

  m_occupy_info_tos(area_id: number) {
    send(new proto.m_occupy_info_tos(), { area_id });
  }

  m_occupy_award_tos() {
    send(new proto.m_occupy_award_tos());
  }

  m_occupy_pick_tos(type: SlotAward, index: number) {
    act(new proto.m_occupy_pick_tos(), { type, index });
  }

  /** Buys one card. */
  m_occupy_energy_tos() {
    act(new proto.m_occupy_energy_tos());
  }

  m_occupy_start_tos(area_id: number) {
    return act(new proto.m_occupy_start_tos(), { area_id });
  }

  private onCards(toc: { energy: number }) {
    slots().SetActionErg(toc);
  }

  private m_occupy_list_toc({ data }: proto.m_occupy_list_toc) {
    slots().updateOccupyList(data);
  }

  private m_occupy_info_toc({ succ, data }: proto.m_occupy_info_toc) {
    slots().showOccupyInfo(succ ? data : null);
  }

  private m_occupy_award_toc(toc: proto.m_occupy_award_toc) {
    slots().updateBillboardAwardList(toc);
  }

  private m_occupy_pick_toc(toc: proto.m_occupy_pick_toc) {
    slots().getBillboardAward(toc);
  }

  private m_occupy_result_toc(toc: proto.m_occupy_result_toc) {
    slots().showResult(toc);
  }
}
