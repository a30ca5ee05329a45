import { getInstance, tell } from '../../Common';
import { LoaderPriority } from '../../Core/Loader/LoaderPriority';
import { views } from '../../Core/View/UIManager';
import { clock, files } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import type * as proto from '../Net/Proto';
import { dropIdlePopUps, isInBattle, whenFree } from '../Player/otherBusiness';
import { faceOffTime } from './enums';
import { PanelBattle } from './View/PanelBattle';
import { PanelPreBattle } from './View/PanelPreBattle';

/** Leads from the face-off to the battle screen, which keeps the state of the battle. */
export class BattleManager extends BaseManager {
  /** What the server has told of a battle before its screen shows. */
  private missed: (() => void)[] | null = null;

  /** Shows the face-off, and meanwhile loads the files of the battle screen. */
  startBattle(toc: proto.m_battle_enter_toc) {
    this.missed = [];
    views().popView(PanelPreBattle, [toc]);
    files.load(PanelBattle.UiRes, { priority: LoaderPriority.LOW, ahead: true });
  }

  /** Opens the battle screen after the face-off, even if that was closed early. */
  followFaceOff(toc: proto.m_battle_enter_toc) {
    clock.after(faceOffTime, this, this.showBattle, [toc]);
  }

  updateBattleScore(toc: proto.m_battle_score_toc) {
    this.report(() => tell(CommonEnum.EventKey_BattleUpdateScoreInfo, [toc]));
  }

  updateBattleSkill(toc: proto.m_battle_skill_toc) {
    this.report(() => tell(CommonEnum.EventKey_BattleUpdateSkillInfo, [toc]));
  }

  updateBattleBuff(toc: proto.m_battle_buff_toc) {
    this.report(() => tell(CommonEnum.EventKey_BattleUpdateBuffInfo, [toc]));
  }

  exitBattle(toc: proto.m_battle_exit_toc) {
    this.report(() => tell(CommonEnum.EventKey_BattleExit, [toc]));
  }

  /** The battle screen calls this once it listens: the server doesn't wait until its files have loaded. */
  catchUp() {
    for (const tellAgain of this.missed ?? []) tellAgain();
    this.missed = null;
  }

  /** Features show the results of their battles by this. Whoever left early reads it once nothing else holds them. */
  tellResult(show: () => void) {
    if (isInBattle()) show();
    else whenFree(this, show);
  }

  private report(tellScreen: () => void) {
    this.missed?.push(tellScreen);
    tellScreen();
  }

  private showBattle(toc: proto.m_battle_enter_toc) {
    // Beside the face-off, a second tap on what began the battle may have opened something that would cover it.
    dropIdlePopUps();
    views().openView(PanelBattle, [toc]);
  }

  override CleanData() {
    clock.stopAll(this);
    this.missed = null;
  }
}

export const battle = () => getInstance(BattleManager);
