import { config } from '../../Config/ConfigManager';

/** A skill that the own role uses by itself in the boss fight. */
export class AutoSkillData {
  readonly id: number;
  readonly cfg;
  /** Server time in seconds from which it is ready again. */
  skillTime: number;

  constructor(pSkill: { skill_id: number; cd: number }) {
    this.id = pSkill.skill_id;
    this.cfg = config().GetConfigByIdAync('skill', this.id);
    this.skillTime = pSkill.cd;
  }
}
