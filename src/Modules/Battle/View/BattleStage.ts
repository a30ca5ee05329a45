import { bus, type EventKey } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { globalNumber } from '../../Config/globalRow';
import type { skill_buff } from '../../Config/Tables';
import { battleLengthRow, Camp, EffectTarget, heatBarWidth, Mood } from '../enums';
import { isOwn, nameOf, type Sides } from '../sides';
import type { BuffMove, ScoreMove, SkillMove, Wiring } from '../wiring';
import { BattleInfoItemRender } from './BattleInfoItemRender';
import { BattleLayer, type CrowdLine } from './BattleLayer';
import { BattleSkillEffect } from './BattleSkillEffect';
import { Commentary } from './Commentary';

const mostMessages = 7;
/** The last seconds, which an animation counts down in place of the label. */
const finalSeconds = 9;

const moodAt = (lead: number) => (lead > 0 ? Mood.leading : lead < 0 ? Mood.trailing : Mood.tied);

export type BattleMessages = ListOf<BattleInfoItemRender>;

/** A screen with the layout `BattlePage`. */
type Screen = ui.Battle.Panel_BattleUI & { msgList: BattleMessages };

interface Side {
  score: number;
  layer: BattleLayer;
}

/** Plays a battle on a screen: two live rooms side by side, and a heat bar between their scores. */
export class BattleStage {
  /** The server has ended it. */
  isOver = false;
  private own: Side;
  private enemy: Side;
  private secondsLeft = 0;
  private countdown: SecondsLeft;
  private commentary: Commentary;
  private banner: BattleSkillEffect | null = null;
  private waitingSkills: SkillMove[] = [];

  constructor(
    private view: Screen,
    private wiring: Wiring,
  ) {
    this.own = { score: 0, layer: new BattleLayer(view.battleLayer1, Camp.own, wiring) };
    this.enemy = { score: 0, layer: new BattleLayer(view.battleLayer2, Camp.enemy, wiring) };
    this.commentary = new Commentary(view);
    this.countdown = new SecondsLeft(
      view.timer,
      left => this.showTime(left),
      () => this.stopSides(),
    );
    view.closeBuff.on('click', this, this.hideBuffTip);
    BaseItemRender.setListHandler(view.msgList, BattleInfoItemRender);
  }

  /** Without `sides`, the same battle goes on after another screen has covered it. `timeGone` is in milliseconds. */
  show(sides?: Sides, timeGone = 0) {
    const { view } = this;
    view.living.play(0, true);
    if (!sides) return;
    const { own, enemy } = sides;
    this.isOver = false;
    this.leave();
    this.listen();
    this.hideBuffTip();
    view.msgList.array = [];
    view.hotName1.text = own.name;
    view.hotName2.text = nameOf(enemy);
    this.own.score = own.score;
    this.enemy.score = enemy.score;
    this.own.layer.start(own);
    this.enemy.layer.start(enemy);
    this.commentary.begin(own.name, nameOf(enemy));
    this.updateScoreBar();
    this.startCountdown(timeGone);
  }

  /** The countdown goes on. */
  hide() {
    this.view.living.stop();
    this.commentary.fallSilent();
    this.hideFinalSeconds();
    this.stopSides();
  }

  /** Stops listening to this battle. */
  leave() {
    this.dropBanners();
    bus().offCallers(new Set([this.view]));
  }

  private listen() {
    const { score, skill, buff, exit, crowd, bannerEnd, buffTip } = this.wiring;
    this.on(score, this.changeSocre);
    this.on(skill, this.updateSkillInfo);
    this.on(buff, this.updateBuffInfo);
    this.on(exit, this.exitBattle);
    this.on(crowd, this.showEffect);
    this.on(bannerEnd, this.showSkillEffect);
    this.on(buffTip, this.showBuffTip);
  }

  /** Listens in the name of the screen, so that it stops when the screen ends. */
  private on<T>(key: EventKey<[T]> | undefined, method: (data: T) => void) {
    if (key) bus().on(key, this.view, method.bind(this));
  }

  private sideOf(toc: { id: number }) {
    return isOwn(toc) ? this.own : this.enemy;
  }

  // Scores

  private changeSocre(toc: ScoreMove) {
    const side = this.sideOf(toc);
    side.score = Math.max(0, side.score + toc.value);
    this.updateScoreBar();
  }

  private updateScoreBar() {
    const { own, enemy } = this;
    const { hotMask1, hotMask2 } = this.view;
    const total = own.score + enemy.score;
    this.view.myScore.text = own.score;
    this.view.enemyScore.text = enemy.score;
    hotMask1.width = heatBarWidth * (total ? own.score / total : 0.5);
    hotMask2.width = heatBarWidth - hotMask1.width;
    this.view.hotSpark.x = hotMask1.x + hotMask1.width;
    this.commentary.follow(enemy.score - own.score);
    own.layer.nowEffectIndex = moodAt(own.score - enemy.score);
    enemy.layer.nowEffectIndex = moodAt(enemy.score - own.score);
  }

  // Time

  private startCountdown(timeGone: number) {
    this.view.cdLabel.visible = true;
    this.hideFinalSeconds();
    this.countdown.start((globalNumber(battleLengthRow) - timeGone) / 1000);
  }

  private showTime(secondsLeft: number) {
    const { cdLabel, _cdSk } = this.view;
    this.secondsLeft = secondsLeft;
    cdLabel.text = secondsLeft;
    if (secondsLeft !== finalSeconds) return;
    this.commentary.remark('最后时刻，全力冲刺！');
    cdLabel.visible = false;
    _cdSk.visible = true;
    _cdSk.play(0, false);
  }

  private hideFinalSeconds() {
    this.view._cdSk.visible = false;
    this.view._cdSk.stop();
  }

  private exitBattle() {
    this.isOver = true;
    this.countdown.stop();
    this.stopSides();
  }

  private stopSides() {
    this.own.layer.clearAll();
    this.enemy.layer.clearAll();
  }

  // Skills: they score at once, and their banners take turns

  private updateSkillInfo(toc: SkillMove) {
    if (this.secondsLeft <= 0) return;
    this.waitingSkills.push(toc);
    if (!this.banner) this.showNextBanner();
    this.changeSocre(toc);
  }

  private showNextBanner() {
    const next = this.secondsLeft > 0 && this.waitingSkills.shift();
    this.banner = next ? new BattleSkillEffect(this.view.skillEffect, next, this.wiring) : null;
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

  private updateBuffInfo(toc: BuffMove) {
    this.sideOf(toc).layer.updateBuffInfo(toc);
  }

  private showBuffTip({ name, time, desc, icon }: skill_buff) {
    this.view.buffInfoLayer.visible = true;
    this.view.buffName.text = name;
    this.view.buffTime.text = `持续时间${time}秒`;
    this.view.buffContent.text = desc;
    loadPicture(this.view.buffIcon, icon);
  }

  private hideBuffTip() {
    this.view.buffInfoLayer.visible = false;
  }

  private showEffect(event: CrowdLine) {
    this.view.msgList.array = [...this.view.msgList.array, event].slice(-mostMessages);
  }
}
