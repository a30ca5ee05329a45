import { getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { battle } from '../Battle/BattleManager';
import { sidesAgainst } from '../Battle/sides';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { growth } from '../GrowSys/GrowSysManager';
import type * as proto from '../Net/Proto';
import { PanelTitleBattle } from './View/PanelTitleBattle';
import { PanelTitleBattleLose } from './View/PanelTitleBattleLose';
import { PanelTitleBattleWin } from './View/PanelTitleBattleWin';
import { PanelTitlePreBattle } from './View/PanelTitlePreBattle';

/** Promotion tests: a battle against an examiner for the next title. */
export class TitleManager extends BaseManager {
  /** The title that was last tried for since the login. */
  titleLevel: number | null = null;

  private get levelAtStake() {
    return this.titleLevel ?? Global.role_base.prestige + 1;
  }

  showTitleResult({ succ, level }: proto.m_prestige_result_toc) {
    if (!succ) return;
    const isLost = level === this.levelAtStake - 1;
    battle().tellResult(() => {
      if (isLost) views().popView(PanelTitleBattleLose, []);
      else views().popView(PanelTitleBattleWin, [level]);
    });
  }

  // The promotion's own battle screen, for which the server uses the shared one so far

  startTitleBattle(toc: proto.m_prestige_start_toc) {
    views().closeView2(PanelTitlePreBattle);
    views().openView(PanelTitleBattle, [toc]);
  }

  sides(start: proto.m_prestige_start_toc) {
    return sidesAgainst(growth().getRenownCfg(this.levelAtStake)?.npc_id, start);
  }

  updateTitleInfo(toc: proto.m_prestige_score_toc) {
    tell(CommonEnum.EventKey_TitleUpdateScoreInfo, [toc]);
  }

  updateSkillInfo(toc: proto.m_prestige_skill_toc) {
    tell(CommonEnum.EventKey_TitleUpdateSkillInfo, [toc]);
  }

  updateBuffInfo(toc: proto.m_prestige_buff_toc) {
    tell(CommonEnum.EventKey_TitleUpdateBuffInfo, [toc]);
  }

  override CleanData() {
    this.titleLevel = null;
  }
}

export const promotions = () => getInstance(TitleManager);
