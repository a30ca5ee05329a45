import type { p_mission } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { tables } from '../tables';

declare module '../Role' {
  interface Role {
    missions: (Data<p_mission> & { id: number; state: number })[];
  }
}

const running = 1;
const done = 2;

/** Missions, achievements, seven-day goals and activities. */
export default area({
  begin(role) {
    const main = role.sample ? 1005 : 1001;
    role.missions = tables.mission
      .filter(({ id, type, level }) => level <= role.base.level && (type === 4 ? id === main : type <= 2))
      .map(({ id, type }, i) => {
        const state = role.sample && i === 1 ? done : running;
        return { id, type, need: 1, cur: state === done ? 1 : 0, total_cnt: 1, state };
      });
  },
  m_mission_list_tos: role => ({ list: role.missions }),
  m_liveness_info_tos: role => ({ daily_cnt: role.sample ? 60 : 0 }),
  m_goal_list_tos: role => ({
    list: tables.goal
      .filter(({ id }) => id % 100 === 1)
      .map(({ id, need }) => {
        const count = role.sample && id === 101 ? need : 0;
        return { id, type: Math.floor(id / 100), count, state: count ? done : running };
      }),
  }),
  m_seven_target_query_tos: role => ({
    score: role.sample ? 20 : 0,
    target_list: tables.task_seven.map(({ id, need }, i) => {
      const count = role.sample && i < 2 ? need : 0;
      return { id, count, state: count ? done : running };
    }),
  }),
  m_party_list_tos: role => ({
    list: tables.CommonActivity.map(({ id, item_list }) => ({
      id,
      time: role.now,
      level: role.base.level,
      items: item_list.map((item, i) => ({ id: item, state: i ? running : done, cur: i ? 0 : 1, cnt: i ? 0 : 1 })),
    })),
  }),
  m_gift_info_tos: role => ({ open_day: role.sample ? 3 : 0, login_day: role.sample ? 3 : 1 }),
  m_gift_info_level_tos: () => ({ left: tables.gift_level.map(({ id }) => ({ key: id, value: -1 })) }),
});
