import { EventDispatcher, getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { CommonEnum } from '../../Common/CommonEnum';
import { globalRow } from '../../Config/globalRow';
import type { skill_buff } from '../../Config/Tables';
import type * as proto from '../../Net/Proto';
import { TeamBarView } from '../../Team/View/TeamBarView';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { UIUpperPanelManager } from '../../UIUpPanel/UIUpperPanelManager';
import { battleLengthRow, Camp, EffectTarget, faceOffTime, heatBarWidth, Mood } from '../enums';
import { isOwn, nameOf, sidesOf } from '../sides';
import { BattleInfoItemRender } from './BattleInfoItemRender';
import { BattleLayer, type CrowdEvent } from './BattleLayer';
import { BattleSkillEffect } from './BattleSkillEffect';

const mostMessages = 7;
/** From here on a skeleton counts. */
const finalSeconds = 9;

const moodAt = (lead: number) => (lead > 0 ? Mood.leading : lead < 0 ? Mood.trailing : Mood.tied);

/**
 * Two live rooms side by side, and a heat bar between their scores. The player only watches; the result pop-up of the
 * feature that began the battle closes the screen.
 */
export class PanelBattle extends ui.Battle.Panel_BattleUI {
  declare msgList: ListOf<BattleInfoItemRender>;
  private own = { score: 0, layer: new BattleLayer(this.battleLayer1, Camp.own) };
  private enemy = { score: 0, layer: new BattleLayer(this.battleLayer2, Camp.enemy) };
  private secondsLeft = 0;
  private banner: BattleSkillEffect | null = null;
  private waitingSkills: proto.m_battle_skill_toc[] = [];

  override onInit(_toc?: proto.m_battle_enter_toc) {
    this.closeBtn.on('click', this, this.onClose);
    this.closeBuff.on('click', this, this.hideBuffTip);
    BaseItemRender.setListHandler(this.msgList, BattleInfoItemRender);
  }

  /** Without a message it comes back from beneath another screen. */
  override onShow(toc?: proto.m_battle_enter_toc) {
    hideHud();
    this.living.play(0, true);
    if (!toc) return;
    const { own, enemy } = sidesOf(toc);
    this.listen();
    this.dropBanners();
    this.hideBuffTip();
    this.msgList.array = [];
    this.hotName1.text = own.name;
    this.hotName2.text = nameOf(enemy);
    this.own.score = own.score;
    this.enemy.score = enemy.score;
    this.own.layer.start(own);
    this.enemy.layer.start(enemy);
    this.updateScoreBar();
    this.startCountdown();
  }

  /** The countdown goes on. */
  override onHide() {
    this.living.stop();
    this.hideFinalSeconds();
    this.stopSides();
    this.msgList.array = [];
  }

  /** The battle goes on at the server, and its result still comes. */
  private onClose() {
    this.close();
    this.dropBanners();
    getInstance(EventDispatcher).offCallers(new Set([this]));
  }

  private listen() {
    const bus = getInstance(EventDispatcher);
    bus.on(CommonEnum.EventKey_BattleUpdateScoreInfo, this, this.changeSocre);
    bus.on(CommonEnum.EventKey_BattleUpdateSkillInfo, this, this.updateSkillInfo);
    bus.on(CommonEnum.EventKey_BattleUpdateBuffInfo, this, this.updateBuffInfo);
    bus.on(CommonEnum.EventKey_BattleExit, this, this.exitBattle);
    bus.on(CommonEnum.EventKey_BattleShowEffect, this, this.showEffect);
    bus.on(CommonEnum.EventKey_BattleShowSkillEffect, this, this.showSkillEffect);
    bus.on(CommonEnum.EventKey_BattleShowBuffTip, this, this.showBuffTip);
  }

  private sideOf(toc: { id: number }) {
    return isOwn(toc) ? this.own : this.enemy;
  }

  // Scores

  private changeSocre(toc: { id: number; value: number }) {
    const side = this.sideOf(toc);
    side.score = Math.max(0, side.score + toc.value);
    this.updateScoreBar();
  }

  private updateScoreBar() {
    const { own, enemy, hotMask1, hotMask2 } = this;
    const total = own.score + enemy.score;
    this.myScore.text = own.score;
    this.enemyScore.text = enemy.score;
    hotMask1.width = heatBarWidth * (total ? own.score / total : 0.5);
    hotMask2.width = heatBarWidth - hotMask1.width;
    this.hotSpark.x = hotMask1.x + hotMask1.width;
    own.layer.nowEffectIndex = moodAt(own.score - enemy.score);
    enemy.layer.nowEffectIndex = moodAt(enemy.score - own.score);
  }

  // Time

  private startCountdown() {
    this.secondsLeft = ((globalRow(battleLengthRow)?.global_number ?? 0) - faceOffTime) / 1000;
    this.cdLabel.text = this.secondsLeft;
    this.cdLabel.visible = true;
    this.hideFinalSeconds();
    this.timer.every(1000, this, this.secondStep);
  }

  private secondStep() {
    this.cdLabel.text = --this.secondsLeft;
    if (this.secondsLeft === finalSeconds) {
      this.cdLabel.visible = false;
      this._cdSk.visible = true;
      this._cdSk.play(0, false);
    }
    if (this.secondsLeft <= 0) this.exitBattle();
  }

  private hideFinalSeconds() {
    this._cdSk.visible = false;
    this._cdSk.stop();
  }

  private exitBattle() {
    this.timer.stop(this, this.secondStep);
    this.stopSides();
  }

  private stopSides() {
    this.own.layer.clearAll();
    this.enemy.layer.clearAll();
  }

  // Skills: they score at once, and their banners take turns

  private updateSkillInfo(toc: proto.m_battle_skill_toc) {
    if (this.secondsLeft <= 0) return;
    this.waitingSkills.push(toc);
    if (!this.banner) this.showNextBanner();
    this.changeSocre(toc);
  }

  private showNextBanner() {
    const next = this.secondsLeft > 0 && this.waitingSkills.shift();
    this.banner = next ? new BattleSkillEffect(this.skillEffect, next) : null;
  }

  private showSkillEffect({ toc, row }: BattleSkillEffect) {
    this.showNextBanner();
    const [caster, other] = isOwn(toc) ? [this.own, this.enemy] : [this.enemy, this.own];
    if (row?.effect_target === EffectTarget.caster) caster.layer.showSkillEffect(row);
    else if (row?.effect_target === EffectTarget.other) other.layer.showSkillEffect(row);
  }

  private dropBanners() {
    this.banner?.destroy();
    this.banner = null;
    this.waitingSkills = [];
  }

  // Buffs and crowds

  private updateBuffInfo(toc: proto.m_battle_buff_toc) {
    this.sideOf(toc).layer.updateBuffInfo(toc);
  }

  private showBuffTip({ name, time, desc, icon }: skill_buff) {
    this.buffInfoLayer.visible = true;
    this.buffName.text = name;
    this.buffTime.text = `持续时间${time}秒`;
    this.buffContent.text = desc;
    getInstance(ImgLoader).SetImgSource(icon, this.buffIcon);
  }

  private hideBuffTip() {
    this.buffInfoLayer.visible = false;
  }

  private showEffect(event: CrowdEvent) {
    this.msgList.array = [...this.msgList.array, event].slice(-mostMessages);
  }
}

function hideHud() {
  const hud = getInstance(UIUpperPanelManager);
  ChatBarView.show(false);
  TeamBarView.show(false);
  hud.ShowBottomSystemBtnUI(false);
  hud.ShowUpSystemBtnsUI(false);
  hud.ShowUpMonneyUI(false, TopBarType.showBack);
}
