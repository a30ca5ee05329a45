import { put } from '../../Common';
import { config } from '../Config/ConfigManager';
import { type m_live_skill_use_toc, p_live_skill_cd, p_live_skill_effect, p_live_skill_times } from '../Net/Proto';
import type { SkillType } from './enums';

/** How one type of skill stands. What has never happened is 0. */
export interface SkillInfo {
  /** The row of the table `skill` that took effect last. */
  skillId: number;
  skillTimes: p_live_skill_times;
  skillCD: p_live_skill_cd;
  skillEffect: p_live_skill_effect;
}

/** The player's skills: how often each was used today, when it is ready again, and when it took effect. */
export class RoomSkills {
  constructor(
    private liveSkillTimes: p_live_skill_times[] = [],
    private liveSkillCD: p_live_skill_cd[] = [],
    private liveSkillEffect: p_live_skill_effect[] = [],
  ) {}

  noteUse({ skill_cd, skill_times, skill_effect }: m_live_skill_use_toc) {
    put(this.liveSkillCD, skill_cd, 'type');
    put(this.liveSkillTimes, skill_times, 'type');
    put(this.liveSkillEffect, skill_effect, 'skill_id');
  }

  describe(type: SkillType): SkillInfo {
    const skillEffect = this.liveSkillEffect
      .filter(({ skill_id }) => config().GetConfigByIdAync('skill', skill_id)?.type === type)
      .reduce((latest, effect) => (effect.start_time > latest.start_time ? effect : latest), new p_live_skill_effect());
    return {
      skillId: skillEffect.skill_id,
      skillTimes: this.liveSkillTimes.find(times => times.type === type) ?? new p_live_skill_times(),
      skillCD: this.liveSkillCD.find(cd => cd.type === type) ?? new p_live_skill_cd(),
      skillEffect,
    };
  }
}
