import type { fashion as Fashion, Rows, Strengthen as StrengthenRow } from '../src/Modules/Config/Tables';
import { each, good, items, picture, pictured, range, skeleton } from './make';
import { castFashion, castLooks } from './player';

const clothes = (id: number, name: string, getway: string) => ({
  ...pictured('fashion', { id }, 'manIcon', 'girlIcon', 'res'),
  name,
  getway,
  manFigure: `boyBody_${id}`,
  girlFigure: `girlBody_${id}`,
  manSK: skeleton('fashion', 'manSK', id),
  girlSK: skeleton('fashion', 'girlSK', id),
});

const startingSkins = [
  [1001, '清爽日常'],
  [1002, '校园风'],
  [1003, '街头风'],
  [1004, '轻正装'],
] as const;

/** With the links to where its ticket can be had; players also sell them to each other. */
const wardrobe: [id: number, name: string, getway: string, links: string, desc: string][] = [
  [1, '星光礼服', '功能预告奖励', '[26]', '缝进了九百九十九颗亮片，弹幕说还差一颗。'],
  [2, '国风雅韵', '累计充值奖励', '[26]', '袖口的云纹，是老师傅一针一针绣的。'],
  [3, '赛博霓虹', '派对活动获得', '[26]', '会发光，会变色，洗衣机见了都害怕。'],
  [4, '夏日清凉', '商城购买', '[52,26]', '自带沙滩和海风，防晒霜请自备。'],
  [5, '舞台王者', '年度盛典冠军', '[30,26]', '穿上它，灯光会自己找到你。'],
  [12, '商战西装', '黄金争霸赛冠军', '[30,26]', '口袋里永远有一份刚刚签好的合同。'],
];

/** An unknown fashion falls back to 1001. */
export const fashion: Rows<'fashion'> = [
  ...startingSkins.map(([id, name]): Fashion => {
    return { ...clothes(id, name, '与生俱来'), id, isDisplay: 0, nums: [0, 0, 0, 0, 0], attr: [] };
  }),
  ...wardrobe.map(([id, name, getway], index): Fashion => {
    return {
      ...clothes(id, name, getway),
      id,
      isDisplay: 1,
      item: [items(1070000 + id, 1)],
      nums: [1, 2, 3, 4, 5],
      attr: each([1, 2, 3], 500 + 250 * index),
    };
  }),
  ...range(1, castLooks).map((look): Fashion => {
    const id = castFashion(look);
    const usualIcons = pictured('fashion', { id: 1001 }, 'manIcon', 'girlIcon', 'res');
    return { ...clothes(id, '私服', ''), ...usualIcons, id, isDisplay: -1, nums: [0, 0, 0, 0, 0], attr: [] };
  }),
];

export const goods: Rows<'goods'> = wardrobe.map(([id, name, , link, desc], index) =>
  good(1070000 + id, `衣橱券·${name}`, 4, desc, {
    kind: 7,
    menuType: 2,
    link,
    marketType: 22,
    marketPrice: 200 + 100 * index,
  }),
);

/** The bonus goes to each of the effects. What earns a title, `server/areas/looks.ts` says. */
const honours: [name: string, type: 0 | 1 | 2, effects: number[], bonus: number, getway: string][] = [
  ['尊贵会员', 0, [1], 500, 'VIP达到3级'],
  ['人气新星', 1, [1], 800, '人气达到十万'],
  ['通关达人', 1, [3], 500, '通关第二章全部关卡'],
  ['派对之星', 2, [2], 600, '举办一次火力全开'],
  ['周榜冠军', 2, [1], 1000, '获得一次礼物周榜第一名'],
  ['星光贵宾', 0, [1, 4], 800, 'VIP达到5级'],
  ['至尊星主', 0, [1, 4, 6], 1500, 'VIP达到7级'],
  ['初露锋芒', 1, [1, 2, 3], 100, '领取五份预告奖励'],
  ['慷慨之心', 1, [4, 6], 400, '送出100份礼物'],
  ['舞台常客', 2, [2, 5], 400, '完成20场直播活动'],
  ['荣耀之巅', 0, [1, 2, 3], 2000, 'VIP达到8级'],
  ['串门达人', 2, [4], 300, '串门30次'],
];

export const title: Rows<'title'> = honours.map(([name, type, effects, bonus, getway], index) => ({
  ...pictured('title', { id: index + 1 }, 'res'),
  name,
  type,
  attrs: each(effects, bonus),
  getway,
}));

const ranks = ['新人主播', '人气主播', '金牌主播'].flatMap(name =>
  ['一段', '二段', '三段'].map(stage => [name, stage]),
);
const rankPower = [0, 5000, 50_000, 100_000, 200_000, 400_000, 700_000, 1_000_000, 1_300_000, 1_650_000];

export const prestige: Rows<'prestige'> = [...ranks, ['传奇主播', '']].map(([name, stage], index) => {
  const level = index + 1;
  return {
    prestige: level,
    title: name,
    stage,
    need_power: rankPower[index],
    npc_id: level,
    goods_list: level < 10 ? [items(1000004 + Math.floor(index / 3), level)] : [],
    reward: [[1, 20 * level], [2, 5000 * level], items(1010001, level)],
    effects: each([1, 2, 3], 50 * level * level),
  };
});

/** Opponents of the rank tests (1 to 10), of the clubs (21 to 26) and of the billboards (from 31). */
const opponents: [first: number, names: string[], power: (index: number) => number][] = [
  [
    1,
    [
      '练习生小桃',
      '街舞少年阿哲',
      '翻唱姐姐可可',
      '萌宠博主团团',
      '脱口秀大壮',
      '电竞女王绯绯',
      '古风琴师云栖',
      '美食猎人老饕',
      '双人舞·双子',
      '传奇·初代星光',
    ],
    index => Math.round(rankPower[index] * 0.9),
  ],
  [
    21,
    ['咖啡师阿杰', '街机王老六', '贝斯手灰灰', '设计师Coco', '俱乐部经理程先生', '首席女高音'],
    index => [300, 5000, 20_000, 80_000, 200_000, 500_000][index],
  ],
  [
    31,
    [
      '头条守门人',
      '热门收割机',
      '橱窗新秀',
      '调音台幽灵',
      '手速怪',
      '户外大叔',
      '夜宵掌柜',
      '街坊小喇叭',
      '晚安主持人',
      '铲屎官阿喵',
      '隔壁新同学',
    ],
    index => 20_000 * (index + 1),
  ],
];

export const prestige_npc: Rows<'prestige_npc'> = opponents.flatMap(([first, names, power]) =>
  names.map((name, index) => ({
    ...pictured('prestige_npc', { id: first + index }, 'image'),
    name,
    animation: skeleton('prestige_npc', 'animation', first + index),
    scene: `res/Image/prestige_npc/scene_${first}.jpg`,
    power: power(index),
  })),
);

export const WorldLv: Rows<'WorldLv'> = [
  { deltaLv: 5, expAdd: 0.2, moneyAdd: 0.1 },
  { deltaLv: 10, expAdd: 0.5, moneyAdd: 0.2 },
  { deltaLv: 20, expAdd: 0.8, moneyAdd: 0.3 },
  { deltaLv: 30, expAdd: 1, moneyAdd: 0.5 },
];

/** A column for every five levels: powerNum0, powerNum5 … */
const byLevel = (value: (level: number) => number) =>
  Object.fromEntries(range(0, 60).map(step => [`powerNum${5 * step}`, Math.round(value(5 * step))])) as {
    [column: `powerNum${number}`]: number;
  };

const stageFor = (level: number) => (level < 10 ? 1005 : level < 20 ? 2003 : level < 40 ? 2005 : 3005);

const advice: [openLv: number, text: string, link: number, value: (level: number) => number][] = [
  [14, '知己总魅力达到{0}', 7, level => 60 * level],
  [18, '豪车总魅力达到{0}', 8, level => Math.max(450, 220 * (level - 15))],
  [1, '朋友总等级达到{0}', 5, level => 4 * level],
  [13, '晋升到{0}级', 33, level => Math.min(10, 1 + level / 12)],
  [1, '通关「{0}」', 3, stageFor],
  [16, '部门总等级达到{0}', 20, level => Math.min(15, level / 8)],
  [16, '部门激活{0}个羁绊', 20, level => Math.min(3, level / 20)],
  [22, '朋友总管理等级达到{0}', 19, level => level / 2],
  [8, '全身设备达到{0}阶', 10, level => Math.min(3, 1 + level / 30)],
  [10, '设备总保养等级达到{0}', 11, level => 5 * level],
  [25, '设备总精炼等级达到{0}', 14, level => Math.min(80, level)],
  [15, '芯片总等级达到{0}', 12, level => Math.min(150, level)],
];

/** Fight points of the grades S to C, then the advice. */
export const Strengthen: Rows<'Strengthen'> = [
  ...[5, 3, 2, 1].map((factor, index): StrengthenRow => {
    return {
      id: index + 1,
      isSystem: 0,
      openLv: 0,
      desStr: '',
      goto: 0,
      ...byLevel(level => 20 * factor * level * level),
    };
  }),
  ...advice.map(([openLv, desStr, goto, value], index): StrengthenRow => {
    return { id: index + 5, isSystem: 1, openLv, desStr, goto, ...byLevel(value) };
  }),
];

interface TalentPlan {
  name: string;
  place: [row: number, slot: number];
  needs: [id: number, level: number][];
  effect: (level: number) => string;
}

const talents: TalentPlan[] = [
  { name: '天生嗓门', place: [1, 1], needs: [], effect: level => `魅力提高${2 * level}%` },
  { name: '过目不忘', place: [1, 2], needs: [], effect: level => `才艺提高${2 * level}%` },
  { name: '临场应变', place: [2, 1], needs: [[1, 3]], effect: level => `控场提高${2 * level}%` },
  { name: '自来熟', place: [2, 2], needs: [[2, 3]], effect: level => `交际提高${2 * level}%` },
  { name: '生财有道', place: [3, 1], needs: [[3, 3]], effect: level => `金币收益提高${3 * level}%` },
  { name: '越战越勇', place: [3, 2], needs: [[4, 3]], effect: level => `赛事热度提高${3 * level}%` },
  {
    name: '星光体质',
    place: [4, 1],
    needs: [
      [5, 5],
      [6, 5],
    ],
    effect: level => `全部属性提高${level}%`,
  },
];

const talentLevels = 5;

export const Talent: Rows<'Talent'> = talents.map(({ name, place, needs }, index) => ({
  id: index + 1,
  name,
  img: picture('Talent', 'img', index + 1),
  max_lv: talentLevels,
  pos: place,
  limit_list: needs,
}));

export const TalentLevel: Rows<'TalentLevel'> = talents.flatMap(({ effect }, index) =>
  range(1, talentLevels).map(level => ({ id: index + 1, level, desc: effect(level) })),
);
