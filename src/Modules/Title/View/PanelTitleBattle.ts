import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { type BattleMessages, BattleStage } from '../../Battle/View/BattleStage';
import { CommonEnum } from '../../Common/CommonEnum';
import type { m_prestige_start_toc } from '../../Net/Proto';
import { promotions } from '../TitleManager';
import { TitleModel } from '../TitleModel';

/** The promotion's own battle screen. Nothing opens it yet. */
export class PanelTitleBattle extends ui.Title.Panel_TitleBattleUI {
  declare msgList: BattleMessages;
  private battle: BattleStage = new BattleStage(this, {
    comboSource: ui.Title.Panel_TitleBattleUI,
    bannerSource: ui.Title.TitlePromotionItemUI,
    score: CommonEnum.EventKey_TitleUpdateScoreInfo,
    skill: CommonEnum.EventKey_TitleUpdateSkillInfo,
    buff: CommonEnum.EventKey_TitleUpdateBuffInfo,
    crowd: CommonEnum.EventKey_TitleShowEffect,
    bannerEnd: CommonEnum.EventKey_TitleShowSkillEffect,
    buffTip: CommonEnum.EventKey_TitleShowBuffTip,
  });

  override onInit() {
    this.closeBtn.on('click', this, this.onClose);
  }

  override onShow(start?: m_prestige_start_toc) {
    this.battle.show(start && promotions().sides(start));
  }

  override onHide() {
    this.battle.hide();
    this.msgList.array = [];
  }

  private onClose() {
    this.close();
    getInstance(TitleModel).m_prestige_exit_tos();
    this.battle.leave();
  }
}
