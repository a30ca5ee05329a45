import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { envelopes } from './GuildRedEnvelopeManager';

/** Speaks to the server about the guild's red envelopes. To send one, the player uses it from the bag. */
export class GuildRedEnvelopeModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_redpacket_list_toc, this.redEnvelopeListToc);
    this.AddTocHandle(ProtoId.m_redpacket_get_toc, this.redEnvelopeInfoToc);
    this.onSuccess(ProtoId.m_redpacket_pick_toc, this.openRedEnvelopeToc);
  }

  getRedEnvelopeList() {
    send(new proto.m_redpacket_list_tos());
  }

  getRedEnvelopeInfo(id: number) {
    send(new proto.m_redpacket_get_tos(), { id });
  }

  openRedEnvelope(id: number) {
    sendInTurn(new proto.m_redpacket_pick_tos(), { id });
  }

  private redEnvelopeListToc(toc: proto.m_redpacket_list_toc) {
    envelopes().onGetRedEnvelopeList(toc);
  }

  private redEnvelopeInfoToc(toc: proto.m_redpacket_get_toc) {
    envelopes().onGetRedEnvelopeInfo(toc);
  }

  private openRedEnvelopeToc() {
    envelopes().onOpenRedEnvelope();
  }
}
