import type { Award, match as Match, Rows } from '../src/Modules/Config/Tables';
import { items, pictured, skeleton } from './make';

export const match_type: Rows<'match_type'> = [
  {
    id: 1,
    name: '个人赛',
    match_list: [
      ['·新秀', [101]],
      ['·练习', [102]],
      ['·争霸', [103]],
    ],
    rewards_num: 3,
    buy_item: [items(1002421, 1)],
  },
  { id: 2, name: '双人赛', match_list: [['·联播', [201]]], rewards_num: 2, buy_item: [items(1002421, 1)] },
  {
    id: 3,
    name: '星路赛',
    match_list: [
      ['·挑战', [301]],
      ['·精英', [302]],
    ],
    rewards_num: 3,
    buy_item: [items(1002421, 1)],
  },
];

const allDay: Match['time_slot'] = [[0, 0, 23, 59]];
const ranking: Match['ranking'] = [
  [1, 1],
  [2, 3],
  [4, 10],
];

interface Contest {
  id: number;
  type: 1 | 2 | 3;
  name: string;
  /** Role level, heat to win, and fight points to bring along. */
  needs: [level: number, heat: number, power: number];
  time?: Match['time_slot'];
  vip?: number;
}

const contests: Contest[] = [
  { id: 101, type: 1, name: '早间新秀赛', needs: [20, 2000, 20_000], time: [[10, 0, 11, 0]] },
  { id: 102, type: 1, name: '全天练习赛', needs: [20, 1000, 10_000] },
  { id: 103, type: 1, name: '黄金争霸赛', needs: [30, 5000, 100_000], time: [[20, 0, 22, 0]], vip: 4 },
  { id: 201, type: 2, name: '双人联播赛', needs: [28, 4000, 50_000] },
  { id: 301, type: 3, name: '星路挑战', needs: [36, 3000, 80_000] },
  { id: 302, type: 3, name: '星路精英', needs: [50, 8000, 300_000] },
];

export const match: Rows<'match'> = contests.map(
  ({ id, type, name, needs: [level, heat, power], time = allDay, vip = 0 }) => {
    const common: Award[] = [items(1002424, 2), items(1002501, 5), [2, 100 * level]];
    const rankAward = (factor: number): Award[] => [[1, 20 * factor], items(1002503, factor), items(1002504, factor)];
    return {
      id,
      type,
      name,
      level: Math.floor(level / 10),
      time_slot: time,
      limit_level: level,
      level_max: 300,
      limit_vip: vip,
      buy_tickets: vip ? [items(1002422, 1)] : [],
      limit_time: 120,
      need_heat: heat,
      advise_power: power,
      unlimited: type === 3 ? 1 : 0,
      show_reward_boy: [...common, items(1031001, 1)],
      show_reward_girl: [...common, items(1031003, 1)],
      ranking,
      show_rank_reward: [rankAward(5), rankAward(3), rankAward(1)],
    };
  },
);

interface Club {
  name: string;
  stage: number;
  level: number;
  power: number;
}

const clubs: Club[] = [
  { name: '街角咖啡馆', stage: 1002, level: 24, power: 300 },
  { name: '电玩俱乐部', stage: 1005, level: 26, power: 5000 },
  { name: '音乐酒吧', stage: 2001, level: 28, power: 20_000 },
  { name: '时尚沙龙', stage: 2003, level: 32, power: 80_000 },
  { name: '云顶会所', stage: 2005, level: 40, power: 200_000 },
  { name: '星空剧院', stage: 3004, level: 50, power: 500_000 },
];

export const talent_fight: Rows<'talent_fight'> = clubs.map(({ name, stage, level, power }, index) => {
  const id = index + 1;
  return {
    ...pictured('talent_fight', { id }, 'bgRes', 'headIcon'),
    name,
    level,
    power,
    npc_id: 20 + id,
    awards: [[1, 20 * id], [2, 5000 * id], items(1071001, id)],
    conds: stage,
    cnt: [id % 3 ? 1 : 2, id % 3 ? 2 : 1],
    boss_hp: 10_000 * id,
    words: [id],
    skRes: skeleton('talent_fight', 'skRes', id),
    dropTypeIds: [items(1001006, 1), items(1002501, id)],
    island: ((id - 1) % 3) + 1,
  };
});
