import { bus, tell } from '../../Common';
import { CommonEnum } from '../Common/CommonEnum';
import { bossIdBase, StageUpCode } from './enums';
import { EventOrderComeEnd, EventOrderMonsterInfoUpdate, EventStartStageUp } from './events';
import { MonsterInfo } from './MonsterInfo';
import { announceOrder, showStageSuccess } from './messages';
import type { OrderManager } from './OrderManager';
import type { m_pd_order_finish_toc, m_pd_order_get_toc } from './records';

/** Milliseconds. */
const entryTime = 510;
const deathTime = 1200;

/** Who comes and who falls. Each record starts an animation, during which the next ones wait. */
export class FightRecords {
  monster: MonsterInfo | null = null;
  orderQueueMidId = 0;
  hasShowLimitOrderCome = false;
  /** On the frame clock; 0 while that animation doesn't run. */
  orderShowAnimEndTime = 0;
  orderDieAnimEndTime = 0;
  /** The order that waits for the end of its announcement. */
  private announced: m_pd_order_get_toc | null = null;
  private readonly orderGetTocs: m_pd_order_get_toc[] = [];
  private readonly orderFinishTocs: m_pd_order_finish_toc[] = [];

  constructor(private readonly orders: OrderManager) {}

  get isAnimating() {
    return this.orderShowAnimEndTime > 0 || this.orderDieAnimEndTime > 0;
  }

  /** An order that is still announced goes first: taken later, it would replace what is newer. */
  takeFight(toc: m_pd_order_get_toc, mayAnnounce = true) {
    if (toc === this.announced) this.dropAnnounced();
    else this.takeAnnounced();
    if (this.isAnimating) this.orderGetTocs.push(toc);
    else if (toc.data.type > 0 && mayAnnounce && !this.hasShowLimitOrderCome) this.announce(toc);
    else this.enter(toc);
  }

  takeFinish(toc: m_pd_order_finish_toc) {
    if (this.isAnimating) return void this.orderFinishTocs.push(toc);
    tell(CommonEnum.EventKey_PdOrderFinish, [toc]);
    this.orderDieAnimEndTime = this.orders.loop.curTime + deathTime;
    const { type_id = 0 } = toc;
    if (type_id >= bossIdBase) showStageSuccess(type_id);
  }

  endAnimations(now: number) {
    if (this.orderShowAnimEndTime > 0 && this.orderShowAnimEndTime <= now) this.OrderGetTocOnceTimer();
    if (this.orderDieAnimEndTime > 0 && this.orderDieAnimEndTime <= now) this.OrderFinishTocOnceTimer();
  }

  dropAnnounced() {
    this.announced = null;
    bus().off(EventOrderComeEnd, this, this.takeAnnounced);
  }

  private announce(toc: m_pd_order_get_toc) {
    this.hasShowLimitOrderCome = true;
    announceOrder(toc);
    this.announced = toc;
    bus().on(EventOrderComeEnd, this, this.takeAnnounced);
  }

  private takeAnnounced() {
    const toc = this.announced;
    if (!toc) return;
    this.dropAnnounced();
    if (this.isAnimating) this.orderGetTocs.unshift(toc);
    else this.enter(toc);
  }

  private enter({ data }: m_pd_order_get_toc) {
    const isSwitch = !!this.monster;
    this.orderQueueMidId = data.idle_id;
    if (this.monster) this.monster.SetToMonster(data);
    else this.monster = new MonsterInfo(data);
    this.orders.updateInspireAdd(data.id);
    tell(CommonEnum.EventKey_PdOrderGet, [isSwitch]);
    this.orderShowAnimEndTime = this.orders.loop.curTime + entryTime;
    tell(EventOrderMonsterInfoUpdate);
    if (!this.monster.IsMonster) this.orders.CheckAndAutoInspire();
    else if (this.orders.autoStageUp && !this.monster.IsMonsterBoss) this.stageUp(this.monster.StageUpState());
  }

  private stageUp(codes: StageUpCode[]) {
    if (codes[0] === StageUpCode.Ready) tell(EventStartStageUp);
    else if (codes.some(code => code !== StageUpCode.FewKills)) this.orders.stopAutoStageUp();
  }

  private OrderGetTocOnceTimer() {
    this.orderShowAnimEndTime = 0;
    this.ExecOrderGetOrFinishToc(false);
  }

  private OrderFinishTocOnceTimer() {
    this.orderDieAnimEndTime = 0;
    this.ExecOrderGetOrFinishToc(true);
  }

  /** Releases one record: of the kind that is due, or else of the other. */
  private ExecOrderGetOrFinishToc(execGet: boolean) {
    if (this.announced) return;
    const fight = (execGet || !this.orderFinishTocs.length) && this.orderGetTocs.shift();
    if (fight) return this.takeFight(fight);
    const finish = this.orderFinishTocs.shift();
    if (finish) this.takeFinish(finish);
  }
}
