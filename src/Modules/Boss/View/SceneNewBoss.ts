/*
 * Plays a fight from the frames kept by bossFrames(), with one figure per role in allRoleView.
 * Showing the view starts a per-frame update, which puts the current frame's moves, hurts, attacks
 * and revives on the figures, calls for the next frame, and then shifts the background to follow
 * the own figure. isInit marks a running scene: it blocks a second start and decides whether
 * disposal still has something to quit.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { growth } from '../../GrowSys/GrowSysManager';
import { sounds } from '../../Sound/SoundManager';
import { banquets } from '../BossManager';
import { BanquetState } from '../enums';
import { NewBossRoleView } from '../frameSync/NewBossRoleView';
import type { HurtRecord, SyncRole } from '../frameSync/records';
import { bossFrames } from '../NewBossManager';
import { NewBossModel } from '../NewBossModel';
import { BossFontType, DamageTxtPool } from '../pool/DamageTxtPool';
import { askToLeave } from './fightScene/askToLeave';
import { PanelBossSelectView } from './PanelBossSelectView';

/** How far the map is pushed aside so that a point lies in the middle of the screen. */
const offsetFor = (at: number, screen: number, map: number) =>
  at < screen / 2 ? 0 : Math.min(at - screen / 2, map - screen);

/** A fight in which the roles walk freely. It plays on while it is covered, or it would fall behind its frames. */
export class SceneNewBoss extends ui.Boss.Scene_NewBossUI {
  readonly damagePool = new DamageTxtPool(this.effectNode);
  isInit = false;
  /** In drawing order. */
  allRoleView: NewBossRoleView[] = [];
  /**
   * While this is null, update neither draws a frame nor asks for the next one.
   */
  mainRoleView: NewBossRoleView | null = null;

  override onInit() {
    this.btn_exit.on('click', this, this.onExitClick);
    this.clickNode.on('click', this, this.onAreaClick);
  }

  override onShow() {
    views().closeView2(PanelBossSelectView);
    this.initScene();
  }

  override onDispose() {
    if (this.isInit) this.quit();
    this.damagePool.destroy();
  }

  initScene() {
    if (this.isInit) return;
    console.log('init scene');
    this.isInit = true;
    this.timer.everyFrames(1, this, this.update);
    this.searchlights.play(0, true);
    for (const role of bossFrames().initRoles) bossFrames().createRole(role);
  }

  clearScene() {
    console.log('clear scene');
    // Without this, the next initScene would create the roles of this fight again.
    bossFrames().initRoles = [];
    this.isInit = false;
    this.mainRoleView = null;
    this.damagePool.clear();
    for (const node of [...this.allRoleView.splice(0), ...this.effectNode.children]) node.destroy();
    this.searchlights.stop();
    this.timer.stop(this, this.update);
  }

  createRole(role: SyncRole) {
    const { role_id, name, sex, fashion_id, hero_id, x, y } = role;
    const figure = this.playerNode.addChild(new NewBossRoleView(0.75));
    const head = growth().getHeadByHeroId(hero_id);
    // An older figure with this id is destroyed first, so an id never has two. If it was the own
    // figure, mainRoleView turns null here and is set again below.
    this.removeRole(role_id);
    figure.setData(role_id, name, head, sex, fashion_id, 0, 0, 0, String(role_id));
    figure.setAttrByRole(role);
    figure.setRolePos(x, y);
    if (role_id === Global.role_id) this.mainRoleView = figure;
    this.allRoleView.push(figure);
    this.sortByDepth();
    return this.allRoleView;
  }

  removeRole(id: number) {
    const index = this.allRoleView.findIndex(figure => figure.id === id);
    if (index >= 0) this.allRoleView.splice(index, 1)[0].destroy();
    if (this.mainRoleView?.destroyed) this.mainRoleView = null;
    return this.allRoleView;
  }

  exitBoss() {
    const banquet = banquets();
    if (!banquet.isInFight) return this.close();
    banquet.leaveState(BanquetState.fight);
    this.quit();
  }

  quit() {
    this.clearScene();
    bossFrames().CleanData();
  }

  private update() {
    // A view that is closed from beneath another hears nothing of it.
    if (!views().getView(SceneNewBoss)) return this.quit();
    const { mainRoleView: me, bgImg } = this;
    if (!me) return;
    this.rolePosUpdate();
    bossFrames().useAdvanceFrame();
    // On a map 1500 wide, x = 300 gives no shift, x = 800 gives 800 - 360 = 440, and x = 1400 is
    // held at 1500 - 720 = 780, where the map's edge meets the screen's.
    bgImg.x = -offsetFor(me.x, 720, bgImg.width);
    bgImg.y = -offsetFor(me.y, 1280, bgImg.height);
  }

  private rolePosUpdate() {
    const hurts = bossFrames().getCurFrameHurtData();
    const attacks = bossFrames().getCurFrameAttackData();
    const revives = bossFrames().getCurFrameReviveData();
    const moves = bossFrames().getCurFrameData();
    for (const figure of this.allRoleView) {
      const { id } = figure;
      const step = moves?.[id];
      if (step) figure.setRolePos(step.x, step.y);
      for (const hurt of hurts ?? []) {
        // A hurt that leaves its target at 0 hp also concerns the attacker, who goes back to idle.
        if (hurt.hurt_id === id) this.showHurt(figure, hurt);
        else if (hurt.hp === 0 && hurt.attack_id === id) figure.setRoleIdle();
      }
      for (const attack of attacks ?? []) if (attack.attack_id === id) figure.setAttackData(attack, this.effectNode);
      if (revives?.some(({ role_id }) => role_id === id)) figure.setReviveData();
      // Hurts, attacks or revives of any role in this frame keep a standing figure from being set
      // idle here, even if they do not concern it.
      if (!step && !hurts && !attacks && !revives) figure.setRoleIdle();
    }
    // Sorting waits for the end of the loop, since it reorders the very array being walked.
    if (moves) this.sortByDepth();
  }

  private showHurt(figure: NewBossRoleView, hurt: HurtRecord) {
    // The number shown is the difference in hp around setHurtData: 500 before and 380 after gives
    // -120, red for the own figure and gray for others. A gain is green, and no change shows
    // nothing.
    const before = figure.hp;
    figure.setHurtData(hurt, this.effectNode);
    const change = figure.hp - before;
    if ([hurt.hurt_id, hurt.attack_id].includes(Global.role_id)) {
      sounds().PlaySound(EnumSoundType.FightHit);
    }
    const loss = figure === this.mainRoleView ? BossFontType.red : BossFontType.gray;
    if (change)
      this.damagePool.showDamageTxt(change, change > 0 ? BossFontType.green : loss, figure.x - 40, figure.offsetY - 40);
  }

  private sortByDepth() {
    this.allRoleView.sort((a, b) => a.y - b.y);
    for (const [index, figure] of this.allRoleView.entries()) figure.zOrder = index;
  }

  private onExitClick() {
    // askToLeave does nothing without a fight controller, so in that case the exit has to be
    // called directly.
    if (banquets().getFightController()) askToLeave(() => this.exitBoss());
    else this.exitBoss();
  }

  private onAreaClick() {
    const { mouseX, mouseY } = this.clickNode;
    if (this.mainRoleView && this.mainRoleView.hp > 0) getInstance(NewBossModel).moveTarget(mouseX, mouseY);
  }
}
