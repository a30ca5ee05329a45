import { ItemState } from '../../src/Modules/Activity/enums';
import { series } from '../../tables/goals/achievements';
import { area, refuse } from '../area';
import { news, stateOf, type Told } from '../progress';
import type { Role } from '../Role';
import { row } from '../tables';

declare module '../Role' {
  interface Role {
    /** How many goals of each series are claimed. */
    achieved: Record<number, number>;
    toldAchievements: Told;
  }
}

/** The goal at which each of these series stands; a finished one has none. */
const current = (role: Role, which = series) =>
  which.flatMap(({ type, deed, steps }) => {
    const goal = steps[role.achieved[type] ?? 0];
    if (!goal) return [];
    const count = Math.min(goal.need, role.total(deed));
    return { id: goal.id, type, count, state: stateOf(count, goal.need) };
  });

const sampleClaims = {
  ...{ 11: 2, 12: 1, 13: 1, 14: 1, 15: 1, 16: 1 },
  ...{ 21: 1, 22: 1, 23: 1, 25: 1, 26: 1, 27: 1, 28: 1, 31: 1, 32: 1 },
  ...{ 41: 1, 42: 1, 43: 1, 44: 1, 46: 1 },
};

export default area({
  begin(role) {
    role.achieved = role.sample ? { ...sampleClaims } : {};
    role.toldAchievements = null;
  },

  enter(role) {
    role.toldAchievements = null;
  },

  onDeed(role, deed) {
    const moved = series.filter(one => one.deed === deed);
    for (const goal of news(role.toldAchievements, current(role, moved))) {
      role.push('m_goal_update_toc', { succ: true, goal });
    }
  },

  m_goal_list_tos(role) {
    role.toldAchievements = {};
    return { list: news(role.toldAchievements, current(role)) };
  },

  m_goal_commit_tos(role, { id }) {
    const goal = current(role).find(one => one.id === id);
    if (goal?.state !== ItemState.claimable) return refuse('条件未达成');
    const { type } = goal;
    role.achieved[type] = (role.achieved[type] ?? 0) + 1;
    const awards = role.give(...(row('goal', id)?.awards ?? []));
    return { type, awards, goal: current(role).find(next => next.type === type) };
  },
});
