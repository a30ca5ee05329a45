import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send } from '../Net/send';
import { promotions } from './TitleManager';

/** Speaks to the server about promotion tests. */
export class TitleModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_prestige_score_toc, toc => promotions().updateTitleInfo(toc));
    this.AddTocHandle(ProtoId.m_prestige_skill_toc, toc => promotions().updateSkillInfo(toc));
    this.AddTocHandle(ProtoId.m_prestige_buff_toc, toc => promotions().updateBuffInfo(toc));
    this.AddTocHandle(ProtoId.m_prestige_result_toc, this.onResult);
    // These only bring refusals, which the session shows.
    this.AddTocHandle(ProtoId.m_prestige_start_toc, () => {});
    this.AddTocHandle(ProtoId.m_prestige_exit_toc, () => {});
  }

  /** Being called creates the model: a test from before the login may still bring its result. */
  init() {}

  m_prestige_start_tos(): boolean {
    return act(new proto.m_prestige_start_tos());
  }

  m_prestige_exit_tos() {
    send(new proto.m_prestige_exit_tos());
  }

  private onResult(toc: proto.m_prestige_result_toc) {
    promotions().showTitleResult(toc);
    Global.role_base.prestige = toc.level;
    tell(CommonEnum.EventKey_renown);
  }
}
