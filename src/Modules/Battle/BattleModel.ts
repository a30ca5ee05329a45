import { BaseModel } from '../../Manager/BaseModel';
import { ProtoId } from '../Net/Proto';
import { battle } from './BattleManager';

/** Hears of popularity battles. The server runs them alone, at the request of the feature that they are fought for. */
export class BattleModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_battle_enter_toc, toc => battle().startBattle(toc));
    this.AddTocHandle(ProtoId.m_battle_score_toc, toc => battle().updateBattleScore(toc));
    this.AddTocHandle(ProtoId.m_battle_skill_toc, toc => battle().updateBattleSkill(toc));
    this.AddTocHandle(ProtoId.m_battle_buff_toc, toc => battle().updateBattleBuff(toc));
    this.AddTocHandle(ProtoId.m_battle_exit_toc, toc => battle().exitBattle(toc));
  }

  /** Being called creates the model, which listens from then on. */
  init() {}
}
