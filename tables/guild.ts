import type { Award, GuildJob, Rows } from '../src/Modules/Config/Tables';
import { each, items, pictured, range, tip } from './make';

/** The job itself, whom it may promote or remove, and what may happen to it. */
const job = (id: number, rights: (keyof GuildJob)[]): GuildJob => {
  const all = {
    ChangePresident: 0,
    RemoveLeader: 0,
    ChangeSecondLeader: 0,
    ChangeSenior: 0,
    ChangeJunior: 0,
    AcceptPresident: 0,
    AcceptRemove: 0,
    AcceptSecond: 0,
    AcceptSenior: 0,
    AcceptJunior: 0,
  } as const;
  return { id, ...all, ...Object.fromEntries(rights.map(right => [right, 1])) };
};

export const Guild: Rows<'Guild'> = [
  {
    id: 1,
    money: 200,
    moneyType: 1,
    iconUrl1: 'res/Image/Guild/icon_1.png',
    iconUrl2: 'res/Image/Guild/icon_2.png',
    iconUrl3: 'res/Image/Guild/icon_3.png',
  },
  job(15, ['ChangePresident', 'ChangeSecondLeader', 'ChangeSenior', 'ChangeJunior', 'AcceptRemove']),
  job(14, ['RemoveLeader', 'ChangeSenior', 'ChangeJunior', 'AcceptPresident', 'AcceptSenior', 'AcceptJunior']),
  job(13, ['AcceptPresident', 'AcceptSecond', 'AcceptJunior']),
  job(12, ['AcceptPresident', 'AcceptSecond', 'AcceptSenior']),
  job(11, ['AcceptJunior']),
];

const thresholds = [10, 20, 30, 45, 60];

const boxes = (level: number, leader: number) =>
  thresholds.map((progress, box): [number, Award] => [progress, [1, (box + 1) * (5 + level) * leader]]);

export const guild_lv: Rows<'guild_lv'> = range(1, 10).map(level => ({
  id: level,
  guild_exp: 1000 * level * (level - 1),
  member_limit: 20 + 5 * level,
  attribute: each([1, 2, 3, 4, 5, 6], 100 * level),
  refresh_consume: [[1, 10 + 2 * level]],
  progress_reward: boxes(level, 1),
  leader_progress_reward: boxes(level, 2),
}));

/** The first reward of each is the guild's experience. */
export const guild_sign: Rows<'guild_sign'> = [
  {
    id: 1,
    name: '普通签到',
    consume: [[2, 5000]],
    reward: [
      [9, 10],
      [1, 5],
    ],
  },
  {
    id: 2,
    name: '高级签到',
    consume: [[1, 20]],
    reward: [[9, 50], items(1001006, 1)],
  },
  {
    id: 3,
    name: '豪华签到',
    consume: [[3, 100]],
    reward: [[9, 200], items(1010001, 2)],
  },
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(3201, '你还没有加入公会'),
  tip(3202, '你已经加入了公会'),
  tip(3203, '公会不存在'),
  tip(3204, '公会成员已满'),
  tip(3205, '已经申请过了，请耐心等待'),
  tip(3206, '您的公会权限不足'),
  tip(3207, '对方不在公会中'),
  tip(3208, '这份申请已经失效'),
  tip(3209, '今天已经签到过了'),
  tip(3210, '公会名称不可用'),
  tip(3211, '内容为空或过长'),
  tip(3212, '副会长人数已满'),
  tip(3213, '会长近期在线，不能弹劾'),
  tip(3214, '已经有人发起了弹劾'),
  tip(3215, '你已被请出公会'),
];

export const guild_activity: Rows<'guild_activity'> = [
  {
    ...pictured('guild_activity', { id: 1 }, 'icon'),
    name: '公会红包',
    desc: '成员发的红包，见者有份，手慢无',
    time: [],
  },
  {
    ...pictured('guild_activity', { id: 2 }, 'icon'),
    name: '公会踢馆',
    desc: '挑战对手公会，一起赢取宝箱',
    time: [6, 0, 24, 0],
  },
];

export const redpacket: Rows<'redpacket'> = [
  { id: 1, itemId: 121, total_num: 10, total_val: 100 },
  { id: 2, itemId: 122, total_num: 20, total_val: 400 },
  { id: 3, itemId: 123, total_num: 30, total_val: 1200 },
];
