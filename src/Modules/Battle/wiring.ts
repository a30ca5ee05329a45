import type { EventKey, ViewUtil } from '../../Common';
import type { skill_buff } from '../Config/Tables';
import type { m_battle_buff_toc, m_battle_exit_toc, m_battle_score_toc, m_battle_skill_toc } from '../Net/Proto';
import type { CrowdLine } from './View/BattleLayer';
import type { BattleSkillEffect } from './View/BattleSkillEffect';

type Layout = Parameters<typeof ViewUtil.CloneViewComp>[0];

export type ScoreMove = Pick<m_battle_score_toc, 'id' | 'value'>;
export type SkillMove = Pick<m_battle_skill_toc, 'id' | 'skill' | 'value'>;
export type BuffMove = Pick<m_battle_buff_toc, 'id' | 'buff'>;

/** What tells the battle screens apart: the layouts that they copy from, and their events. */
export interface Wiring {
  comboSource: Layout;
  bannerSource: Layout;
  score: EventKey<[ScoreMove]>;
  skill: EventKey<[SkillMove]>;
  buff: EventKey<[BuffMove]>;
  exit?: EventKey<[m_battle_exit_toc]>;
  crowd: EventKey<[CrowdLine]>;
  bannerEnd: EventKey<[BattleSkillEffect]>;
  /** Without it the buffs don't answer a press. */
  buffTip?: EventKey<[skill_buff]>;
}
