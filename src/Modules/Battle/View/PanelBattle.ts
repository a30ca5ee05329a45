import * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { CommonEnum } from '../../Common/CommonEnum';
import type * as proto from '../../Net/Proto';
import { TeamBarView } from '../../Team/View/TeamBarView';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { battle } from '../BattleManager';
import { faceOffTime } from '../enums';
import { sidesOf } from '../sides';
import { type BattleMessages, BattleStage } from './BattleStage';

/** The battle of any feature. The player only watches; the feature's result pop-up closes the screen. */
export class PanelBattle extends ui.Battle.Panel_BattleUI {
  declare msgList: BattleMessages;
  private battle: BattleStage = new BattleStage(this, {
    comboSource: ui.Battle.Panel_BattleUI,
    bannerSource: ui.Battle.Panel_BattleUI,
    score: CommonEnum.EventKey_BattleUpdateScoreInfo,
    skill: CommonEnum.EventKey_BattleUpdateSkillInfo,
    buff: CommonEnum.EventKey_BattleUpdateBuffInfo,
    exit: CommonEnum.EventKey_BattleExit,
    crowd: CommonEnum.EventKey_BattleShowEffect,
    bannerEnd: CommonEnum.EventKey_BattleShowSkillEffect,
    buffTip: CommonEnum.EventKey_BattleShowBuffTip,
  });

  override onInit(_toc?: proto.m_battle_enter_toc) {
    this.closeBtn.on('click', this, this.onClose);
  }

  override onShow(toc?: proto.m_battle_enter_toc) {
    // The battle ended while another screen lay above, and the pop-up with its result was closed with that screen.
    if (!toc && this.battle.isOver) return this.close();
    hideHud();
    this.battle.show(toc && sidesOf(toc), faceOffTime);
    if (toc) battle().catchUp();
  }

  override onHide() {
    this.battle.hide();
    this.msgList.array = [];
  }

  /** The battle goes on at the server, and its result still comes. */
  private onClose() {
    this.close();
    this.battle.leave();
  }
}

function hideHud() {
  const hud = upperPanel();
  ChatBarView.show(false);
  TeamBarView.show(false);
  hud.ShowBottomSystemBtnUI(false);
  hud.ShowUpSystemBtnsUI(false);
  hud.ShowUpMonneyUI(false, TopBarType.showBack);
}
