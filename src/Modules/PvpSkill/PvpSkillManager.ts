import { Dictionary, Pool } from '../../Common';
import { rowsOf } from '../Config/rowsOf';
import { PvpSkillData } from './PvpSkillData';
import type { PvpSkillExecutor } from './PvpSkillExecutor';
import { PvpSkillTemplate } from './PvpSkillTemplate';

function readSkills() {
  const rows = rowsOf('BossSkill');
  const skills = new Dictionary<PvpSkillData>();
  for (const id of new Set(rows.map(row => row.id))) {
    const steps = rows.filter(row => row.id === id);
    skills.set(id, new PvpSkillData(id, steps));
  }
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
