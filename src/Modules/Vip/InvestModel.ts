import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendInTurn } from '../Net/send';
import { investments, showPayout } from './InvestManager';

/** Buys plans, and claims what they pay. */
export class InvestModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_invest_info_toc, this.m_invest_info_toc);
    this.onSuccess(ProtoId.m_invest_buy_toc, this.m_invest_buy_toc);
    this.onSuccess(ProtoId.m_invest_get_toc, this.m_invest_get_toc);
  }

  m_invest_info_tos() {
    send(new proto.m_invest_info_tos());
  }

  m_invest_buy_tos(plan: number) {
    act(new proto.m_invest_buy_tos(), { type: plan });
  }

  m_invest_get_tos(key: number, plan: number) {
    sendInTurn(new proto.m_invest_get_tos(), { type: plan, id: key });
  }

  private m_invest_info_toc(info: proto.m_invest_info_toc) {
    investments().setInfo(info);
  }

  private m_invest_buy_toc({ invest, diamond }: proto.m_invest_buy_toc) {
    investments().updateItem(invest, true);
    showPayout(diamond);
  }

  private m_invest_get_toc({ invest }: proto.m_invest_get_toc) {
    investments().updateItem(invest);
  }
}
