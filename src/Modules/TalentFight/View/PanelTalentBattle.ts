/*
 * Puts a BattleStage into the contest's panel and passes show, hide and leave on to it. The stage
 * gets the names of the events that concern it; the manager sends those for score, skill and buff
 * when the server's messages arrive, so the panel handles none of them itself.
 */
import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { type BattleMessages, BattleStage } from '../../Battle/View/BattleStage';
import { CommonEnum } from '../../Common/CommonEnum';
import type { m_club_start_toc } from '../../Net/Proto';
import { clubs } from '../TalentFightManager';
import { TalentFightModel } from '../TalentFightModel';

/** The contest's own battle screen. Nothing opens it yet. */
export class PanelTalentBattle extends ui.TalentFight.Panel_TalentBattleUI {
  declare msgList: BattleMessages;
  private battle: BattleStage = new BattleStage(this, {
    comboSource: ui.TalentFight.Panel_TalentBattleUI,
    bannerSource: ui.Title.TitlePromotionItemUI,
    score: CommonEnum.EventKey_TalentUpdateScoreInfo,
    skill: CommonEnum.EventKey_TalentUpdateSkillInfo,
    buff: CommonEnum.EventKey_TalentUpdateBuffInfo,
    crowd: CommonEnum.EventKey_TalentShowEffect,
    bannerEnd: CommonEnum.EventKey_TalentShowSkillEffect,
  });

  override onInit() {
    this.closeBtn.on('click', this, this.onClose);
  }

  override onShow(start?: m_club_start_toc) {
    // Without a start message no sides are worked out, and the stage gets undefined.
    this.battle.show(start && clubs().sides(start));
  }

  override onHide() {
    this.battle.hide();
  }

  /**
   * Only the button sends the exit request; hiding the panel in another way just hides the stage.
   */
  private onClose() {
    this.close();
    getInstance(TalentFightModel).m_club_exit_tos();
    this.battle.leave();
  }
}
