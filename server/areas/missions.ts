import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { mission as MissionRow } from '../../src/Modules/Config/Tables';
import type { p_mission } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    missions: (Data<p_mission> & { id: number; type: number; need: number; cur: number; state: number })[];
    /** What the day has brought so far, and a bit for each box that was opened, from bit 1. */
    liveness: number;
    openedBoxes: number;
  }
}

const running = 1;
const done = 2;
const claimed = 3;
const daily = 1;
const main = 4;

/** How much there is to do, the row tells in words: "挑战任意关卡5次。" */
const start = ({ id, type, des }: MissionRow) => {
  const need = Number(/(\d+)[次份]/.exec(des)?.[1] ?? 1);
  return { id, type, need, cur: 0, cnt: 0, total_cnt: 1, state: running };
};

/** The player has done something towards a mission. */
export function advance(role: Role, id: number, by = 1) {
  const mission = role.missions.find(one => one.id === id && one.state === running);
  if (!mission) return;
  mission.cur = Math.min(mission.cur + by, mission.need);
  if (mission.cur === mission.need) mission.state = done;
  role.push('m_mission_update_toc', { mission });
}

/** The line goes on with the next mission; the last one stays. */
function nextMain(role: Role, id: number) {
  const next = tables.mission.find(one => one.type === main && one.id > id);
  if (!next) return;
  const mission = start(next);
  role.missions = [...role.missions.filter(({ type }) => type !== main), mission];
  role.push('m_mission_update_toc', { mission });
}

const tellLiveness = (role: Role) =>
  role.push('m_liveness_info_toc', { daily_cnt: role.liveness, daily_state: role.openedBoxes });

/** Missions, achievements, seven-day goals and activities. */
export default area({
  begin(role) {
    const first = role.sample ? 1005 : 1001;
    role.missions = tables.mission
      .filter(({ id, type, level }) => level <= role.base.level && (type === main ? id === first : type <= 2))
      // The hours of a mission lie with the client, which wants all of them as missions of the day.
      .map(row => ({ ...start(row), type: row.type === main ? main : daily }));
    role.liveness = role.sample ? 60 : 0;
    role.openedBoxes = 0;
    if (role.sample) advance(role, first);
  },

  enter: role => advance(role, 1101),

  gains: {
    [GoodsType.Liveness](role, _id, count) {
      role.liveness += count;
      tellLiveness(role);
    },
  },

  m_mission_list_tos: role => ({ list: role.missions }),

  m_mission_commit_tos(role, { id }) {
    const mission = role.missions.find(one => one.id === id);
    if (mission?.state !== done) return refuse('条件未达成');
    mission.state = claimed;
    mission.cnt = 1;
    const { awards_boy, awards_girl } = row('mission', id)!;
    const awards = role.give(...(role.base.sex === Sex.man ? awards_boy : awards_girl));
    if (mission.type === main) nextMain(role, id);
    return { mission, awards };
  },

  m_liveness_info_tos: role => ({ daily_cnt: role.liveness, daily_state: role.openedBoxes }),

  m_liveness_get_tos(role, { id }) {
    const box = row('active', id);
    const bit = 1 << (tables.active.indexOf(box!) + 1);
    if (!box || role.liveness < box.value || role.openedBoxes & bit) return refuse('条件未达成');
    role.openedBoxes |= bit;
    return { new_state: role.openedBoxes, awards: role.give(...box.awards) };
  },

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
