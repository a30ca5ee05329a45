import { tell } from '../../../../Common';
import { clock, type Timers } from '../../../../engine';
import { EnumSoundType } from '../../../Common/enums';
import { Global } from '../../../Common/Global';
import { PvpSkillManager } from '../../../PvpSkill/PvpSkillManager';
import { sounds } from '../../../Sound/SoundManager';
import { contest } from '../../BusyCompetitionManager';
import { type Exchange, GetBizUnitRoleID, type p_biz_round } from '../../Data/records';
import { EventRoleItemUsed } from './events';
import type { Fighter, Fighters } from './Fighter';
import type { ItemShows } from './ItemShows';

/** Milliseconds until a skill without a bullet hits. */
const plainHit = 500;
/** When items beat somebody: the milliseconds until that shows, and until the round ends. */
const itemKill = { result: 2000, end: 3000 };
/** Milliseconds for which one cheers who has knocked the other down. */
const triumph = 2400;

/** Plays the report by the server's clock, from wherever that stands: items, an attack, and half a round later the other. */
export class Replay {
  /** On the game's clock; 0 while no round waits for its end. */
  private _curRoundEndTime = 0;

  constructor(
    private readonly fighters: Fighters,
    private readonly items: ItemShows,
    private readonly timer: Timers,
  ) {}

  /** Shows both as the last round has left them. False when the report doesn't tell. */
  showLastRound(): boolean {
    const endOf = (round: number) => contest().GetPkMsgByRound(round)?.pks?.at(-1);
    const end = endOf(contest().showPkMsgRound - 1) ?? endOf(0);
    if (end) this.showExchange(end);
    return !!end;
  }

  /** Starts the round that is due, or joins it. */
  StartFightRount() {
    const { pk_msg_toc: report, showPkMsgRound: number, _perRoundTime: length, IsAllRoundEnd } = contest();
    this.stop();
    if (!report || IsAllRoundEnd) return;
    const start = Global.ServerTimeToFrameTime(report.start) + (number - 1) * length;
    this._curRoundEndTime = start + length;
    this.timer.everyFrames(2, this, this.endRoundsWhenDue);
    const round = contest().GetPkMsgByRound();
    // A round that is over already isn't played: `endRoundsWhenDue` goes on to the next.
    if (!round || clock.now >= this._curRoundEndTime) return;
    this.showItems(round);
    const [afterItems, first, second] = round.pks ?? [];
    const untilSecond = start + length / 2 - clock.now;
    if (afterItems && Math.min(afterItems.atker.hp, afterItems.defer.hp) <= 0) {
      this._curRoundEndTime = 0;
      this.timer.after(itemKill.result, this, this.UseItemEndHpUpdate, [afterItems]);
      this.timer.after(itemKill.end, this, this.endRound);
    } else if (untilSecond > 0) {
      this.ShowAtk(first);
      this.timer.after(untilSecond, this, this.ShowAtk, [second]);
    } else {
      if (first) this.showExchange(first);
      this.ShowAtk(second);
    }
  }

  /** Ends the rounds that are due by then, also after the phone has slept. */
  endPhase() {
    this.endRoundsWhenDue();
    this.timer.stop(this, this.endRoundsWhenDue);
  }

  stop() {
    this._curRoundEndTime = 0;
    this.timer.stopAll(this);
  }

  private endRoundsWhenDue() {
    while (this._curRoundEndTime > 0 && clock.now >= this._curRoundEndTime) this.endRound();
  }

  /** Sets the bars to the end of the round, also when its hits were never shown. */
  private endRound() {
    const end = contest().GetPkMsgByRound()?.pks?.at(-1);
    if (end) this.showExchange(end);
    contest().RoundFightEnd();
    this.StartFightRount();
  }

  private showItems({ round, skills, pks }: p_biz_round) {
    // Whom an item has revived must be free to act.
    for (const unit of pks?.[0] ? [pks[0].atker, pks[0].defer] : []) {
      if (unit.hp > 0) this.fighters.of(GetBizUnitRoleID(unit)).figure.setBeaten(false);
    }
    if (!skills?.length) return;
    if (round === 1) return this.items.FightStartItemSkills(skills);
    if (round === 2 && this.items.HasCondItem(skills)) this.items.stop();
    tell(EventRoleItemUsed, [skills]);
  }

  private ShowAtk(pk?: Exchange) {
    if (!pk) return;
    const [attacker, defender] = this.sidesOf(pk);
    const skill = PvpSkillManager.skillDic.get(contest().view?.ShowSkill(attacker.figure, defender.figure));
    this.timer.another(skill?.GetBulletCfg()?.duration ?? plainHit, this, this.showHit, [pk, defender, pk.defer.hp]);
  }

  private UseItemEndHpUpdate(pk: Exchange) {
    const [attacker, defender] = this.sidesOf(pk);
    if (defender.hp > pk.defer.hp) this.showHit(pk, defender, pk.defer.hp);
    else this.showHit(pk, attacker, pk.atker.hp);
  }

  private showHit(pk: Exchange, victim: Fighter, hpLeft: number) {
    const { x, y } = victim.figure.GetRoleCenterGlobalPos();
    const loss = victim.hp - hpLeft;
    // An item may have given more than the hit takes.
    contest().view?.ShowAtkTxt(loss < 0 ? `+${-loss}` : `-${loss}`, x, y);
    sounds().PlaySound(EnumSoundType.FightHit);
    this.showExchange(pk);
    if (hpLeft <= 0) this.fighters.facing(victim).figure.react('win', triumph);
  }

  private showExchange(pk: Exchange) {
    const [attacker, defender] = this.sidesOf(pk);
    attacker.show(pk.atker);
    defender.show(pk.defer);
  }

  private sidesOf({ atker }: Exchange) {
    const attacker = this.fighters.of(GetBizUnitRoleID(atker));
    return [attacker, this.fighters.facing(attacker)];
  }
}
