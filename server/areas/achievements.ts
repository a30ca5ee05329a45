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

const claimedOnce = [12, 13, 14, 15, 16, 21, 22, 23, 25, 26, 27, 28, 31, 32, 41, 42, 43, 44, 46];
const sampleClaims = { 11: 2, ...Object.fromEntries(claimedOnce.map(type => [type, 1])) };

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
