import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send } from '../Net/send';
import { training } from './TrainManager';

/** Speaks to the server about trainings. The reason of a refusal shows as a tip by itself. */
export class TrainModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_card_train_info_toc, this.GetTrainInfoToc);
    this.onSuccess(ProtoId.m_card_train_toc, this.TrainToc);
    this.AddTocHandle(ProtoId.m_card_train_finish_toc, this.TrainFinishToc);
  }

  GetTrainInfoTos() {
    send(new proto.m_card_train_info_tos());
  }

  /** Says whether the request went out. */
  TrainTos(cardId: number, slotIndex: number, type: number): boolean {
    return act(new proto.m_card_train_tos(), { index: slotIndex, card_id: cardId, type });
  }

  /** Says whether the request went out. Trainings that still run are ended early. */
  TrainFinishTos(slotIndexes: number[]): boolean {
    return act(new proto.m_card_train_finish_tos(), { finish_list: slotIndexes });
  }

  private GetTrainInfoToc(toc: proto.m_card_train_info_toc) {
    training().GetTrainInfoToc(toc);
  }

  private TrainToc(toc: proto.m_card_train_toc) {
    training().TrainToc(toc);
  }

  private TrainFinishToc(toc: proto.m_card_train_finish_toc) {
    if (toc.succ) training().TrainFinishToc(toc);
    else training().dropOffer();
  }
}
