/*
 * Carries the traffic about presents between the game and the server. Requests return nothing; the
 * replies come in through the two handlers registered here. Both write into the list shared by
 * `features()` and then tell the same event, on which the views draw again.
 */
import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { type m_open_get_toc, m_open_get_tos, type m_open_list_toc, m_open_list_tos, ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { player } from '../Player/PlayerManager';
import { PresentState } from './enums';
import { features } from './FunctionOpenManager';

/** Asks for the presents of new features. */
export class FunctionOpenModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_open_list_toc, this.getAllRewardToc);
    this.onSuccess(ProtoId.m_open_get_toc, this.getRewardToc);
  }

  getAllRewardTos() {
    send(new m_open_list_tos());
  }

  getRewardTos(id: number) {
    sendInTurn(new m_open_get_tos(), { id });
  }

  /** Also comes unasked, when a level or a stage opens a feature. */
  private getAllRewardToc({ list }: m_open_list_toc) {
    features().updateFunctionOpenDic(list);
    tell(CommonEnum.EventKey_GetFunctionOpenAwards);
  }

  private getRewardToc({ id, awards }: m_open_get_toc) {
    // This reply brings no state, so the claim is recorded here, before the event, because
    // listeners read the list again.
    features().updateFunctionOpenDic([{ key: id, value: PresentState.Claimed }]);
    player().ShowAwardsTip(awards);
    tell(CommonEnum.EventKey_GetFunctionOpenAwards);
  }
}
