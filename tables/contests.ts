import type { Award, match as Match, Rows } from '../src/Modules/Config/Tables';
import { items, letter, pictured, skeleton, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(4201, '没有这场赛事'),
  tip(4202, '正在比赛中'),
  tip(4203, '队友正在比赛中'),
  tip(4204, '赛事暂未开赛'),
  tip(4205, '等级不符合参赛要求'),
  tip(4206, '已完成该赛事'),
  tip(4207, '没有可领取的排名奖励'),
  ...letter(4208, '你的队伍赢下了{0}', '你离线以后，队友把热度一直守到了终点。你的那份奖励在附件里，请查收！'),
  tip(4210, '队友等级不符合参赛要求'),
  tip(4211, '队友已完成该赛事'),
  tip(4212, '队友次数已用完'),
  tip(4213, '队友VIP等级不足'),
  ...letter(4214, '这次没能赢下{0}', '你离线以后，比赛结束了，热度还差{1}。养足精神，下次再来！'),
  tip(4301, '邀请已发出'),
  tip(4302, '邀请已经过期了'),
  tip(4303, '你已经有队伍了'),
  tip(4304, '你还没有队伍'),
  tip(4305, '对方已经有队伍了'),
  tip(4306, '对方不在线'),
  tip(4307, '对方暂时不想组队'),
  tip(4308, '只有队长才可以发起'),
  tip(4309, '队友不在线'),
  tip(4310, '正在等待队员确认'),
  tip(4311, '组队确认已经结束'),
  tip(4312, '有队员还没准备好，本次已取消'),
  tip(4313, '确认超时，本次已取消'),
  tip(4314, '已经邀请过了，请等对方答复'),
  tip(4315, '对方正在考虑别人的邀请，请稍后再试'),
];

export const match_type: Rows<'match_type'> = [
  {
    id: 1,
    name: '常规赛',
    match_list: [
      ['·新秀', [101, 102, 104]],
      ['·争霸', [103, 105, 106, 107]],
      ['·巅峰', [108, 109]],
    ],
    rewards_num: 3,
    buy_item: [items(1002421, 1)],
  },
  { id: 2, name: '特别赛', match_list: [['·联播', [201, 202, 203]]], rewards_num: 0, buy_item: [] },
  {
    id: 3,
    name: '星路赛',
    match_list: [
      ['·挑战', [303, 301]],
      ['·精英', [302]],
    ],
    rewards_num: 3,
    buy_item: [],
  },
];

const allDay: Match['time_slot'] = [[0, 0, 23, 59]];
const mealtimes: Match['time_slot'] = [
  [11, 0, 14, 0],
  [17, 0, 20, 0],
];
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
  /** It costs no entry. */
  isFree?: true;
  /** Goods that only the first gets. */
  trophy?: number;
}

const contests: Contest[] = [
  { id: 101, type: 1, name: '早间新秀赛', needs: [20, 2000, 20_000], time: [[10, 0, 11, 0]] },
  { id: 102, type: 1, name: '全天练习赛', needs: [20, 1000, 10_000], isFree: true },
  {
    id: 103,
    type: 1,
    name: '黄金争霸赛',
    needs: [30, 5000, 100_000],
    time: [[21, 0, 21, 30]],
    vip: 4,
    trophy: 1070012,
  },
  { id: 104, type: 1, name: '下饭吃播赛', needs: [25, 3000, 40_000], time: mealtimes },
  { id: 105, type: 1, name: '红毯邀请赛', needs: [32, 6000, 110_000], time: [[9, 0, 23, 0]], vip: 4 },
  { id: 106, type: 1, name: '午夜歌会', needs: [35, 5000, 90_000], time: [[22, 0, 2, 0]] },
  { id: 107, type: 1, name: '全城热力赛', needs: [38, 6000, 80_000] },
  { id: 108, type: 1, name: '巅峰对决', needs: [50, 12_000, 320_000] },
  { id: 109, type: 1, name: '年度盛典', needs: [60, 20_000, 600_000], time: [[19, 0, 23, 0]], trophy: 1070005 },
  { id: 201, type: 2, name: '双人联播赛', needs: [28, 4000, 50_000] },
  { id: 202, type: 2, name: '默契大考验', needs: [34, 8000, 160_000], time: mealtimes },
  { id: 203, type: 2, name: '王牌搭档赛', needs: [40, 10_000, 240_000] },
  { id: 301, type: 3, name: '星路挑战', needs: [38, 3000, 80_000] },
  { id: 302, type: 3, name: '星路精英', needs: [50, 8000, 300_000] },
  { id: 303, type: 3, name: '星路启程', needs: [36, 2000, 50_000] },
];

export const match: Rows<'match'> = contests.map(
  ({ id, type, name, needs: [level, heat, power], time = allDay, vip = 0, isFree, trophy }) => {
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
      limit_time: 90,
      need_heat: heat,
      advise_power: power,
      unlimited: isFree ? 1 : 0,
      show_reward_boy: [...common, items(1031001, 1)],
      show_reward_girl: [...common, items(1031003, 1)],
      ranking,
      show_rank_reward: [trophy ? rankAward(5).with(-1, items(trophy, 1)) : rankAward(5), rankAward(3), rankAward(1)],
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
  { name: '云顶俱乐部', stage: 2005, level: 40, power: 200_000 },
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
    island: id,
  };
});
