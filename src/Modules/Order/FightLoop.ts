import { getInstance, tell } from '../../Common';
import { clock } from '../../engine';
import { Global } from '../Common/Global';
import { guide } from '../Guide/GuideManager';
import { EventArmActorAnim, EventOrderMonsterHpUpdate, EventProductBeAtkAnim, EventShowFloatTxt } from './events';
import { showStageFailure } from './messages';
import { OrderManager } from './OrderManager';
import { OrderModel } from './OrderModel';

/** The tutorial's trigger for a boss that wasn't beaten in time. */
const bossLesson = 1003;
/** Seconds after which a time-out is old news. */
const freshFor = 3;

/** The fight, a step for each frame. Times are milliseconds of the frame clock. */
export class FightLoop {
  curTime = clock.now;
  syncMonsterHpStartTime = clock.now;
  bossTimeOutTimes = 0;
  private compNextAtkTime: number;
  /** Attacks that are on their way. */
  private readonly hits: { time: number; damage: number }[] = [];

  constructor(private readonly orders: OrderManager) {
    this.planCompanyHit();
  }

  step() {
    const { records, limit } = this.orders;
    this.curTime = clock.now;
    if (clock.frame % 4 === 0) this.FourFrameLoopCB();
    records.endAnimations(this.curTime);
    const canHit = this.canEmployeesHit;
    if (this.orders.CanCardAtk) this.attack();
    this.landHits(canHit);
    records.monster?.CheckBossTimeOut();
    this.strike();
    limit.checkCountdown(this.curTime);
  }

  ToServerMonsterHpCB() {
    const monster = this.orders.MonsterData;
    if (monster) getInstance(OrderModel).PdOrderSyncTos(1, monster.Hp);
    this.syncMonsterHpStartTime = this.curTime;
  }

  MonsterBeAttack(val: number) {
    const { monster, isAnimating } = this.orders.records;
    if (!monster || isAnimating) return;
    monster.Attack(val);
    tell(EventOrderMonsterHpUpdate);
  }

  get canEmployeesHit() {
    const { monster, isAnimating } = this.orders.records;
    return !!monster && !isAnimating && this.orders.CanAutoAtk();
  }

  endBossFight(isTimeOut: boolean, expireTime: number) {
    this.syncMonsterHpStartTime = this.curTime;
    if (isTimeOut && Global.GetServerTime() - expireTime < freshFor) {
      this.bossTimeOutTimes++;
      if (this.bossTimeOutTimes === OrderManager.BOSS_TIME_OUT_TIMES) guide().onSpecial(bossLesson);
    }
    const monster = this.orders.MonsterData;
    if (isTimeOut && monster) showStageFailure(monster);
    this.orders.stopAutoStageUp();
  }

  private FourFrameLoopCB() {
    const start = this.syncMonsterHpStartTime;
    if (start > 0 && start + this.orders.settings.syncMonsterHpDeltaTime <= this.curTime) this.ToServerMonsterHpCB();
  }

  private attack() {
    const now = this.curTime;
    for (const attack of this.orders.cardAtkDatas) {
      if (!attack.CanNextAtk(now)) continue;
      const damage = Math.floor(attack.atkVal * this.orders.CardFinalAtkRate);
      tell(OrderManager.EventCardRoleAutoAtk, [damage, attack]);
      // She keeps her beat, and doesn't make up for attacks that she has missed.
      attack.preAtkTime += Math.floor((now - attack.preAtkTime) / attack.atkFreq) * attack.atkFreq;
      this.hits.push({ time: now + attack.atkToHpTime, damage });
    }
  }

  private landHits(canHit: boolean) {
    for (let i = this.hits.length - 1; i >= 0; i--) {
      const { time, damage } = this.hits[i];
      if (time > this.curTime) continue;
      this.hits.splice(i, 1);
      if (!canHit) continue;
      this.MonsterBeAttack(damage);
      tell(EventShowFloatTxt, [-damage]);
    }
  }

  private strike() {
    const { MonsterData, compPower, CanCompAtk, CompFinalAtkRate, settings } = this.orders;
    if (!MonsterData || this.compNextAtkTime > this.curTime || compPower <= 0 || !CanCompAtk) return;
    this.planCompanyHit();
    const damage = Math.floor((compPower * CompFinalAtkRate) / settings.comAtkShowTimes);
    this.MonsterBeAttack(damage);
    tell(EventShowFloatTxt, [`-${damage}`, 100, 0, 'BossCritFont', 0.8]);
    tell(EventArmActorAnim);
    tell(EventProductBeAtkAnim);
  }

  private planCompanyHit() {
    const { compAtkTime, comAtkShowTimes } = this.orders.settings;
    this.compNextAtkTime = Math.floor(this.curTime + compAtkTime / comAtkShowTimes);
  }
}
