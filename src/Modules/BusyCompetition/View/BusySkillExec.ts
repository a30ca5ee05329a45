import { Pool } from '../../../Common';
import { Point } from '../../../engine';
import { bulletRow } from '../../PvpSkill/PvpSkillData';
import type { Pair, PvpSkillExecutor } from '../../PvpSkill/PvpSkillExecutor';
import { contest } from '../BusyCompetitionManager';
import { BusySkillBullet } from './BusySkillBullet';
import { RoleItemView } from './RoleItemView';

const fall = 'lose5';

const screen = () => contest().view;

/** Makes an avatar take part in the animations of skills. Between pages it waits, hidden, on the contest's screen. */
export class BusySkillExec implements PvpSkillExecutor {
  static readonly PoolName = 'BusyCompetition.BusySkillExec';

  readonly roleView = new RoleItemView();
  private isReacting = false;

  static CreateFromPool(): BusySkillExec {
    return Pool.getItemByClass(BusySkillExec.PoolName, BusySkillExec);
  }

  /** The pool passes over one whose avatar has ended with a screen. */
  get destroyed() {
    return this.roleView.destroyed;
  }

  PlaySKAni(actionName: string, duration?: number | null, loop = false) {
    const { roleView } = this;
    if (roleView.isBeaten || this.isReacting) return;
    roleView.act(actionName, loop);
    if (duration && duration > 0) roleView.timer.another(duration, this, this.backToIdle);
    else this.interrupt();
  }

  /** Plays an action over and over, a fall only once. Meanwhile no skill moves it. */
  react(actionName: string, duration: number) {
    if (this.roleView.isBeaten) return;
    this.interrupt();
    this.PlaySKAni(actionName, duration, actionName !== fall);
    this.isReacting = true;
  }

  /** Who is beaten falls, and takes no part in animations until they stand up again. */
  setBeaten(isBeaten: boolean) {
    if (isBeaten === this.roleView.isBeaten) return;
    this.interrupt();
    if (isBeaten) this.PlaySKAni(fall);
    else this.backToIdle();
    this.roleView.isBeaten = isBeaten;
  }

  AddEffect(effectId: number, duration: number, pivot?: Pair, pos?: Pair, scale?: Pair) {
    if (this.destroyed) return;
    const { x, y } = this.GetRoleCenterGlobalPos(pos);
    screen()?.SkillEffectFxById(null, effectId, duration, pivot, [x, y], scale);
  }

  ShowBullet(typeId: number, to: BusySkillExec) {
    const row = bulletRow(typeId);
    if (!row || !screen() || this.destroyed || to.destroyed) return;
    const start = (row.from < 2 ? this : to).GetRoleCenterGlobalPos(row.from_offset);
    const end = (row.to > 2 ? to : this).GetRoleCenterGlobalPos(row.to_offset);
    const bullet = BusySkillBullet.CreateFromPool();
    bullet.SetCfgID(typeId, row);
    bullet.StartShow(start, end);
  }

  /** On the stage, moved by `offset`. */
  GetRoleCenterGlobalPos(offset?: Pair | null): Point {
    const { x, y } = this.roleView.toStage(new Point(0, -this.roleView.clickAreaWH.y / 2));
    return new Point(x + (offset?.[0] ?? 0), y + (offset?.[1] ?? 0));
  }

  /** Stops it where it stands. */
  rest() {
    this.interrupt();
    this.roleView.Clean();
  }

  Clean() {
    if (this.destroyed) return;
    this.rest();
    screen()?.addChild(this.roleView);
    this.roleView.visible = false;
  }

  ToPool() {
    this.Clean();
    Pool.recover(BusySkillExec.PoolName, this);
  }

  private interrupt() {
    this.roleView.timer.stop(this, this.backToIdle);
    this.isReacting = false;
  }

  private backToIdle() {
    this.isReacting = false;
    this.roleView.act('idle', true);
  }
}
