/*
 * Wraps the record of the current opponent together with its config row and a local count of its
 * health. `SetToMonster` loads all three, `Attack` lowers the health, and `CheckBossTimeOut`
 * watches the deadline of a boss. Both can end the fight and share `hasEnded`, so the server hears
 * of one end only. The awards are worked out from the row on each read.
 */
import { getInstance } from '../../Common';
import { clock } from '../../engine';
import { GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import type { develop } from '../Config/Tables';
import { bossIdBase, isLimitOrder, StageUpCode } from './enums';
import { orders } from './OrderManager';
import { OrderModel } from './OrderModel';
import type { p_pd_order } from './records';
import { rewardOf, withBonus } from './rewards';

/** A row of `develop`, or of `order`, which has fewer fields. */
type FightRow = Pick<develop, 'id' | 'name' | 'monsterPath' | 'recommendExec'> &
  Partial<Omit<develop, 'rewards'>> & { rewards: number[][] };

/** The idle monster or the order that is being fought. */
export class MonsterInfo {
  pdOrder: p_pd_order;
  Cfg: FightRow | null;
  Hp: number;
  /** Its end is reported once, whether it falls or its time is up. */
  private hasEnded: boolean;

  constructor(record: p_pd_order) {
    this.SetToMonster(record);
  }

  SetToMonster(record: p_pd_order) {
    // The record goes first: `IsMonster` reads it to choose the table.
    this.pdOrder = record;
    this.Cfg = config().GetConfigByIdAync(this.IsMonster ? 'develop' : 'order', record.type_id);
    this.Hp = record.hp;
    this.hasEnded = false;
  }

  get MaxHp() {
    return this.pdOrder.hp_max || 1;
  }

  get IsMonster() {
    return this.pdOrder.type <= 0;
  }

  get MonsterID() {
    return this.pdOrder.type_id;
  }

  get IsMonsterBoss() {
    return this.IsMonster && this.MonsterID > bossIdBase;
  }

  get OrderImgPath() {
    return this.Cfg?.monsterPath ?? '';
  }

  /** How often the awards have grown. */
  get KillRate() {
    // With `nth` 5 and `up_nth` 3 the awards have grown twice: min(5, 3) - 1. An `nth` of 0 or a
    // missing row gives 0, not -1.
    return Math.max(0, Math.min(this.pdOrder.nth, this.Cfg?.up_nth ?? 0) - 1);
  }

  get AwardCoin() {
    return this.award(GoodsType.Gold);
  }

  get AwardExp() {
    return this.award(GoodsType.Exp);
  }

  Attack(val: number) {
    this.Hp = Math.max(0, this.Hp - val);
    if (this.Hp > 0 || this.hasEnded) return;
    this.hasEnded = true;
    getInstance(OrderModel).PdOrderSyncTos(1, 0);
    orders().SyncMonsterHpStartTime = clock.now;
  }

  CheckBossTimeOut(): boolean {
    const { expire } = this.pdOrder;
    if (!this.IsMonsterBoss || expire > Global.GetServerTime()) return false;
    // A boss that has already fallen is not reported as timed out, yet the answer is still true on
    // each call after the deadline.
    if (!this.hasEnded) {
      this.hasEnded = true;
      orders().SendMonsterBossTimeout(true, expire);
    }
    return true;
  }

  StageUpState(): StageUpCode[] {
    const { Ready, FewKills, LowLevel, LastStage } = StageUpCode;
    if (!this.Cfg) return [FewKills, LowLevel];
    const { upConds, up_nth = 0 } = this.Cfg;
    const codes: StageUpCode[] = [];
    if ((upConds?.roleLv ?? 0) > Global.level) codes.push(LowLevel);
    // The count must exceed `up_nth`: with 10 required, 10 is still too few and 11 is enough.
    if (this.pdOrder.nth <= up_nth) codes.push(FewKills);
    if (up_nth < 0) codes.push(LastStage);
    return codes.length ? codes : [Ready];
  }

  private award(goods: GoodsType) {
    // A missing or zero factor counts as 1. A reward of 100 with factor 1.5 and a `KillRate` of 2
    // makes 225 before the bonus, and rounding down comes last.
    const factor = (!isLimitOrder(this.pdOrder.id) && this.Cfg?.award_factor) || 1;
    return Math.floor(withBonus(goods, rewardOf(this.Cfg, goods) * factor ** this.KillRate));
  }
}
