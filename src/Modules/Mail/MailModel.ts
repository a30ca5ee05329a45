import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendInTurn } from '../Net/send';
import { MailChange } from './enums';
import { mail } from './MailManager';

/** Speaks to the server about letters. The reason of a refusal shows as a tip by itself. */
export class MailModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_letter_get_mailbox_toc, this.GetMailBoxToc);
    this.onSuccess(ProtoId.m_letter_read_letter_toc, this.ReadLetterToc);
    this.onSuccess(ProtoId.m_letter_delete_letter_toc, this.DeleteLetterToc);
    this.onSuccess(ProtoId.m_letter_get_attach_toc, this.GetLetterAttachToc);
    this.AddTocHandle(ProtoId.m_letter_new_letter_toc, this.GetNewLetterToc);
    this.AddTocHandle(ProtoId.m_letter_delete_onekey_toc, this.OneKeyDeleteToc);
    this.onSuccess(ProtoId.m_letter_attach_onekey_toc, this.OneKeyAttachToc);
  }

  GetMailBoxTos() {
    send(new proto.m_letter_get_mailbox_tos());
  }

  ReadLetterTos(seq: number) {
    send(new proto.m_letter_read_letter_tos(), { seq });
  }

  DeleteLetterTos(seq: number) {
    act(new proto.m_letter_delete_letter_tos(), { seq });
  }

  GetLetterAttachTos(seq: number) {
    sendInTurn(new proto.m_letter_get_attach_tos(), { seq });
  }

  /** Deletes every letter that is read or claimed. */
  OneKeyDeleteTos() {
    act(new proto.m_letter_delete_onekey_tos());
  }

  /** Claims what all letters hold. */
  OneKeyAttachTos() {
    act(new proto.m_letter_attach_onekey_tos());
  }

  private GetMailBoxToc({ recv_letters }: proto.m_letter_get_mailbox_toc) {
    mail().SetMailList(recv_letters);
  }

  private ReadLetterToc({ seq }: proto.m_letter_read_letter_toc) {
    mail().UpdateMailList(seq, MailChange.Mark);
  }

  private DeleteLetterToc({ seq }: proto.m_letter_delete_letter_toc) {
    mail().UpdateMailList(seq, MailChange.Delete);
  }

  private GetLetterAttachToc({ seq, award }: proto.m_letter_get_attach_toc) {
    mail().UpdateMailList(seq, MailChange.Mark);
    mail().GetAttach(award);
  }

  private GetNewLetterToc({ new_letter }: proto.m_letter_new_letter_toc) {
    if (new_letter) mail().UpdateMailList(new_letter, MailChange.Add);
  }

  private OneKeyDeleteToc({ del_list }: proto.m_letter_delete_onekey_toc) {
    mail().DeleteAllReadMail(del_list);
  }

  private OneKeyAttachToc({ list }: proto.m_letter_attach_onekey_toc) {
    mail().GetAllAttach(list);
  }
}
