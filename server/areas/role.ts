import { set } from '../../src/engine';
import { skillFields } from '../../src/Modules/GrowSys/rules';
import { area, refuse } from '../area';
import { merged } from '../power';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** What developers have added to each skill. */
    extraSkill: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** An award that the client asks for, by its row of `client_award`. */
    awardClaimed: number;
  }
}

const claims = (role: Role) =>
  tables.client_award.map(({ id }) => ({ id, times: role.total(`awardClaimed:${id}`) })).filter(({ times }) => times);

/** What a level and all below it give. */
const byLevel = tables.level.map((_, i) => merged(tables.level.slice(0, i + 1).flatMap(({ attribute }) => attribute)));

/** Level and what else belongs to the role as a whole. */
export default area({
  begin(role) {
    role.extraSkill = 0;
    role.boughtTries = {};
  },

  enter: role => role.push('m_client_award_info_toc', { list: claims(role) }),

  attributes: role => [
    ...(byLevel[Math.min(role.base.level, byLevel.length) - 1] ?? []),
    ...skillFields.map((_, i) => [i + 1, role.extraSkill]),
  ],

  /** Nobody here reads it, but the player is thanked. */
  m_common_complaint_tos: (_role, { context }) => (context.trim() ? {} : refuse('写几句话再提交吧')),

  m_client_award_get_tos(role, { id }) {
    const award = row('client_award', id);
    if (!award || role.total(`awardClaimed:${id}`) >= award.max_times) return refuse('次数已用完');
    role.did(`awardClaimed:${id}`);
    role.give(...award.awards);
    return { list: claims(role) };
  },

  commands: {
    level(role, level: number) {
      if (!row('level', level, 'level')) return false;
      set(role.base, { level, exp: 0 });
      role.push('m_common_level_up_toc', { level });
      role.addExp(0);
      return true;
    },
    attr_streng(role, amount: number) {
      if (!Number.isInteger(amount)) return false;
      role.extraSkill += amount;
      return true;
    },
  },
});
