import { Dictionary, Pool } from '../../Common';
import { showSteps } from '../Boss/skill/showSteps';
import { PvpSkillData } from './PvpSkillData';
import type { PvpSkillExecutor } from './PvpSkillExecutor';
import { PvpSkillTemplate } from './PvpSkillTemplate';

function readSkills() {
  const skills = new Dictionary<PvpSkillData>();
  for (const { id, steps } of showSteps()) skills.set(id, new PvpSkillData(id, steps));
  return skills;
}

/** Starts the shows of the table `BossSkill` between two performers. It knows nothing of screens. */
export class PvpSkillManager {
  private static skills: Dictionary<PvpSkillData> | null = null;

  /** By rising id. */
  static get skillDic(): Dictionary<PvpSkillData> {
    PvpSkillManager.skills ??= readSkills();
    return PvpSkillManager.skills;
  }

  UseSkill<Performer extends PvpSkillExecutor>(from: Performer, to: Performer, skillId: number) {
    const skill = PvpSkillManager.skillDic.get(skillId);
    if (skill) PvpSkillTemplate.CreateFromPool().ShowSkill(from, to, skill);
  }

  /** Breaks off the shows that wait for their next step. */
  StopAllSkills() {
    for (const show of PvpSkillTemplate.inUseobjs) show.ToPool();
  }

  /** Shows that run go on. */
  ClearSkillPool() {
    Pool.clearBySign(PvpSkillTemplate.PoolName);
  }
}
