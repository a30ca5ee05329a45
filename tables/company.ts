import type { Award, Rows } from '../src/Modules/Config/Tables';
import { items, pictured, range } from './make';

/** How large the factories are at each level of the production line, from 0. */
const factorySizes = [1, 1, 2, 2, 3, 3];

export const pd_Factory: Rows<'pd_Factory'> = factorySizes.map((size, id) => ({
  id,
  aniNode: `AniNode${size}`,
  res: range(1, 4).map(kind => `factory_${size}_${kind}.png`),
}));

export const pd_FactoryLock: Rows<'pd_FactoryLock'> = [1, 1, 2, 4].map((unlockLevel, i) => ({
  id: i + 1,
  unlockLevel,
}));

export const pd_Production: Rows<'pd_Production'> = range(1, 3).map(id => ({ id, icon: `pro00${id}.png` }));

/** What the company has become at each level. */
const companyLevels = [
  '一间小屋，一盏补光灯，梦想从这里开播。',
  '楼上的房间也租下来了，朋友们有了自己的直播间。',
  '招牌亮了起来，整条街都知道我们的名字。',
  '大屏幕日夜不息，品牌方开始排队登门。',
  '玻璃幕墙映着晚霞，这里成了新人向往的地方。',
  '楼顶的星星，全城都看得见。',
];

/** The departments that take friends, with the ability that each needs. */
const departments: [departType: number, addType: 1 | 2 | 3 | 4, name: string][] = [
  [2, 4, '人力部'],
  [11, 1, '调研部'],
  [12, 2, '设计部'],
  [15, 4, '销售部'],
  [20, 3, '生产线'],
];

export const ComLevelUp_LevelData: Rows<'ComLevelUp_LevelData'> = [
  ...companyLevels.map((des, index) => ({
    departType: 1,
    level: index + 1,
    card_count: 0,
    analyseLocation: 0,
    addType: 4 as const,
    des,
    award: [[2, 10_000 * (index + 1)] as Award, [1, 20 * (index + 1)] as Award, items(1010001, index + 1)],
  })),
  ...departments.flatMap(([departType, addType, name]) =>
    range(1, 3).map(level => ({
      departType,
      level,
      card_count: level,
      analyseLocation: level,
      addType,
      des: `${name}升到<font color='#ff7a1a'>${level}级</font>，可安排${level}位朋友`,
      award: [[2, 10_000 * level] as Award],
    })),
  ),
];

export const ComLevelUp_SpeedUpItem: Rows<'ComLevelUp_SpeedUpItem'> = [
  { itemFlag: 1, speedUpTime: 600, resourceNum: 0, money: 2 },
  { itemFlag: 1, speedUpTime: 3600, resourceNum: 0, money: 10 },
  { itemFlag: 2, speedUpTime: 0, resourceNum: 1000, money: 1 },
  { itemFlag: 2, speedUpTime: 0, resourceNum: 10_000, money: 8 },
  { itemFlag: 4, speedUpTime: 0, resourceNum: 5000, money: 20 },
];

export const analyse_location: Rows<'analyse_location'> = range(1, 3).map(id => ({ id }));

export const CompanyName: Rows<'CompanyName'> = '星光 百分之二 龟背竹 屋檐下 三位观众 不打烊 还没睡 一千零一夜'
  .split(' ')
  .map(name => ({ name: `${name}直播` }));

/** "#" stands for what is needed; a link of 0 leads nowhere. */
type Goal = [desc: string, need: number, link: number];

/** Each with the attribute that it raises most. */
const strategies: [name: string, awards: string, effect: number, ...goals: Goal[]][] = [
  [
    '涨粉攻略',
    '魅力+5%',
    1,
    ['拥有#套时装', 3, 9],
    ['通关#个关卡', 30, 3],
    ['占领推荐位#次', 10, 28],
    ['完成#次晋升', 8, 33],
    ['粉丝达到#万', 100, 0],
  ],
  [
    '开播攻略',
    '才艺+5%',
    2,
    ['开播#次', 10, 22],
    ['拥有#件装扮', 5, 21],
    ['举办#场直播活动', 20, 23],
    ['完成#个日常任务', 50, 17],
  ],
  [
    '交友攻略',
    '交际+5%',
    4,
    ['拥有#位朋友', 8, 5],
    ['添加#位好友', 10, 16],
    ['培训朋友#次', 20, 19],
    ['安排#位朋友任职', 6, 20],
  ],
  [
    '设备攻略',
    '控场+5%',
    3,
    ['穿戴#件设备', 6, 10],
    ['保养设备#次', 30, 11],
    ['镶嵌#枚芯片', 8, 12],
    ['精炼设备#次', 20, 14],
  ],
  [
    '赛事攻略',
    '运营+5%',
    5,
    ['参加赛事#次', 10, 30],
    ['才艺交友获胜#次', 20, 29],
    ['在排行榜膜拜#次', 7, 61],
    ['向公会捐献#件设备', 15, 15],
  ],
  [
    '豪车攻略',
    '公关+5%',
    6,
    ['拥有#辆豪车', 3, 8],
    ['豪车达到#级', 20, 8],
    ['豪车升到#星', 3, 8],
    ['在交易所成交#笔', 5, 26],
  ],
  [
    '知己攻略',
    '全员魅力+5%',
    1,
    ['结识#位知己', 2, 7],
    ['送出#份礼物', 30, 7],
    ['和知己约会#次', 10, 7],
    ['在心愿商店兑换#次', 3, 25],
  ],
];

export const strategy: Rows<'strategy'> = strategies.map(([name, awards], index) => ({
  ...pictured('strategy', { id: index + 1 }, 'desc', 'icon'),
  name,
  awardsDesc: `激活后${awards}`,
}));

export const strategy_goal: Rows<'strategy_goal'> = strategies.flatMap(([, , effect, ...goals], index) =>
  goals.map(([desc, need, goto], step) => ({
    ...pictured('strategy_goal', { id: 100 * (index + 1) + step + 1 }, 'icon'),
    type: index + 1,
    desc: desc.replace('#', String(need)),
    need,
    goto,
    attrs: [
      [effect, 100 * (step + 1)],
      [((effect + step) % 6) + 1, 50 * (step + 1)],
    ],
  })),
);
