/*
 * Plays the steps of a skill in order and passes animations, effects and bullets to the
 * performers. ShowSkill fills in the show and starts DoAction, which runs until a wait and is then
 * called again by the clock. A show is listed in `inUseobjs` from ShowSkill until Clear, and after
 * its last step it returns to the pool.
 */
import { Pool } from '../../Common';
import { clock, set } from '../../engine';
import { EnumActionType, type PvpSkillData } from './PvpSkillData';
import type { PvpSkillExecutor } from './PvpSkillExecutor';

/** Plays one show: all steps between two waits start in the same frame. */
export class PvpSkillTemplate {
  static readonly PoolName = 'PvpSkill.PvpSkillTemplate';
  static readonly inUseobjs = new Set<PvpSkillTemplate>();

  curIndex = 0;
  from: PvpSkillExecutor | null = null;
  to: PvpSkillExecutor | null = null;
  skillData: PvpSkillData | null = null;

  static CreateFromPool(): PvpSkillTemplate {
    return Pool.getItemByClass(PvpSkillTemplate.PoolName, PvpSkillTemplate);
  }

  ShowSkill(from: PvpSkillExecutor, to: PvpSkillExecutor, skillData: PvpSkillData) {
    set<PvpSkillTemplate>(this, { curIndex: 0, from, to, skillData });
    PvpSkillTemplate.inUseobjs.add(this);
    this.DoAction();
  }

  DoAction() {
    while (this.from && this.to) {
      // The index moves on before the step is played, so after a wait DoAction resumes with the
      // step behind it.
      const step = this.skillData?.GetDataByIndex(this.curIndex++);
      if (!step) return this.ToPool();
      const { action, target, duration, pivot, pos, scale } = step;
      // Targets 1 and 2 mean the one who uses the skill, 3 and above the other.
      const performer = target > 2 ? this.to : this.from;
      switch (action[0]) {
        case EnumActionType.skAni:
          performer.PlaySKAni(action[1], duration);
          break;
        case EnumActionType.effect:
          performer.AddEffect(action[1], duration, pivot, pos, scale);
          break;
        case EnumActionType.bullet:
          this.from.ShowBullet(action[1], this.to);
          break;
        case EnumActionType.delay:
          return clock.after(action[1], this, this.DoAction);
        default:
          return this.Clear();
      }
    }
  }

  Clear() {
    this.from = this.to = this.skillData = null;
    clock.stopAll(this);
    PvpSkillTemplate.inUseobjs.delete(this);
  }

  ToPool() {
    // Cleared first, so that the pool holds no performers and no waiting call can wake a pooled
    // show.
    this.Clear();
    Pool.recover(PvpSkillTemplate.PoolName, this);
  }
}
