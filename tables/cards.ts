import { universalFragment } from '../src/Modules/Card/enums';
import type { card as Card, Cost, goods as Goods, Rows } from '../src/Modules/Config/Tables';
import { each, good, items, pictured, range, recyclable, tip } from './make';
import { shop } from './shops';
import { checkpoint } from './stages';

/** A streamer's name takes the colour of her stage. */
const stageColors = ['#ffffff', '#8ff0b8', '#8fd4ff', '#f0b0ff', '#ffd76a'];
const stages = range(1, stageColors.length);
const highestStar = 5;

/** By quality, from R to SP. */
const recruitPrice = { 2: 30, 3: 50, 4: 80, 5: 120 };
const aptitude = { 2: 80, 3: 100, 4: 125, 5: 150 };

/** Streamers who bring more when they work in one department. */
const bonds = (
  [
    ['雨夜电台', [2001, 2005], '魅力', 300, '林夏在雨夜的便利店听见小雨哼歌，当场把唯一的伞借给了她。'],
    ['全力出击', [2002, 2004], '控场', 300, '阿凯负责把场子点着，老猫负责把场子救回来，从没失过手。'],
    ['巅峰舞台', [2006, 2007, 2008], '才艺', 1000, '苏沐起舞，墨白落笔，安娜走过长台：那一晚，服务器撑了三分钟。'],
    ['深夜甜品', [2001, 2003], '才艺', 300, '小雨每唱完一首歌，糖糖的烤箱就「叮」的一声，分秒不差。'],
    ['黄金档', [2004, 2005, 2008], '交际', 600, '老猫暖场，林夏控时，安娜压轴。广告商排队排到了楼下。'],
  ] satisfies [string, number[], string, number, string][]
).map(([name, cards, attribute, bonus, story], index) => ({ id: index + 1, name, cards, attribute, bonus, story }));

export const bondsAmong = (staff: number[]) => bonds.filter(({ cards }) => cards.every(id => staff.includes(id)));

/** A tree: each job leads to two of the next layer. */
const jobs: [name: string, skill: string, effect: string][] = [
  ['新人主播', '暖场开麦', '开播时魅力提高5%'],
  ['才艺主播', '余音绕梁', '收到礼物时才艺提高10%'],
  ['聊天主播', '妙语连珠', '连麦时交际提高10%'],
  ['舞台偶像', '全场焦点', '赛事中魅力提高15%'],
  ['创作歌手', '即兴一曲', '赛事中才艺提高15%'],
  ['带货达人', '三二一上链接', '直播时运营提高15%'],
  ['金牌主持', '稳如泰山', '赛事中控场提高15%'],
];

function streamer(
  id: number,
  name: string,
  quality: Card['quality'],
  star: number,
  circle_id: number[],
  negotiationWord: string,
): Card {
  const own = bonds.filter(bond => bond.cards.includes(id));
  const frame = (field: string) => `res/Image/card/${field}_${quality}.png`;
  return {
    ...pictured('card', { id }, 'icon', 'atkBulletPath'),
    name,
    quality,
    star,
    grow: aptitude[quality],
    need_list: [items(fragmentOf(id), recruitPrice[quality])],
    circle_id,
    fetters: own.map(bond => bond.id),
    fetterDesc: own.map(bond => bond.story),
    jobs: range(1, jobs.length),
    avatar: `avatar_${id}`,
    bigImg: `bigImg_${id}`,
    name_icon: `name_icon_${id}`,
    desc_icon: `desc_icon_${id}`,
    imgQuality: frame('imgQuality'),
    imgQuality2: frame('imgQuality2'),
    cardItemBg: frame('cardItemBg'),
    overViewBg: `res/Image/card/overViewBg_${quality}.jpg`,
    headBg: frame('headBg'),
    imgHalo: `halo_0${quality - 1}`,
    negotiationWord,
    roleSkPath: `res/DragonBones/card/roleSkPath_${id}.sk`,
    orderAtkFreq: 2000 - 200 * quality,
    atkToBulletTime: 300,
    orderAtkHpTime: 600,
    atkFx: quality < 4 ? 1 : quality < 5 ? 2 : 3,
  };
}

function fragmentOf(card: number) {
  return 1010009 + card - 2001;
}

export const card: Rows<'card'> = [
  streamer(2001, '小雨', 2, 1, [1], '今天的歌单是……下雨天专用哦。'),
  streamer(2002, '阿凯', 2, 1, [2], '这波操作，兄弟们给个关注！'),
  streamer(2003, '糖糖', 3, 1, [1, 3], '甜度超标，小心蛀牙啦！'),
  streamer(2004, '老猫', 3, 1, [2], '姜还是老的辣，麦还是我来控。'),
  streamer(2005, '林夏', 4, 2, [1, 2], '灯光亮起来的那一刻，我就不紧张了。'),
  streamer(2006, '苏沐', 4, 2, [1, 3], '这支舞，我练了三千遍。'),
  streamer(2007, '墨白', 5, 3, [2, 3], '落笔之前，先听三秒安静。'),
  streamer(2008, '安娜', 5, 3, [1, 2, 3], '镜头转过来，今晚由我收尾。'),
];

const introductions: Record<number, string> = {
  2001: '便利店夜班店员，凌晨两点的电台主播。声音像雨点落在伞上。',
  2002: '网吧常驻嘉宾，游戏水平一般，解说水平一流。',
  2003: '甜品店老板的女儿，边做蛋糕边直播，粉丝越看越饿。',
  2004: '干了二十年婚礼司仪，没有他救不回来的场。',
  2005: '公司签下的第一位主播，嘴上说着随便播播，稿子却写了满满一本。',
  2006: '舞团首席，伤愈之后把舞台搬进了直播间。',
  2007: '书画世家的叛逆少爷，用毛笔画弹幕里的每一个愿望。',
  2008: '从国际秀场归来的超模，说普通话时总爱带上家乡话。',
};

/** Links to the stages that drop a streamer's fragments, and to the dust shop if it has them. */
function sourcesOf(card: number): string {
  const fragment = fragmentOf(card);
  const drops = checkpoint.filter(({ awardList }) => awardList.some(([, id]) => id === fragment)).map(({ id }) => id);
  const isSold = shop.some(({ shop_id, id_girl }) => shop_id === 11 && id_girl === fragment);
  return JSON.stringify(isSold ? [...drops, 24] : drops);
}

const cardGoods = card.map(({ id, name, icon, quality }): Goods => {
  const more = { type: 15, icon, filter: 1, link: sourcesOf(id) } as const;
  return good(id, name, quality, introductions[id], more);
});

const fragments = card.map(({ id, name, quality }): Goods => {
  const desc = `集齐${recruitPrice[quality]}个可招募「${name}」，也用于升星。`;
  const more = {
    ...recyclable(quality),
    menuType: 4,
    pieceAttch: id,
    link: sourcesOf(id),
  } as const;
  return good(fragmentOf(id), `${name}碎片`, quality, desc, more);
});

export const goods: Rows<'goods'> = [...cardGoods, ...fragments];

/** In the first month, a day's earnings buy at least one of the late levels: a daily task asks for it. */
const lateFee = (level: number) => 5000 * Math.max(0, level - 74) ** 2;

/** A level costs more gold for a rarer streamer. */
export const card_level: Rows<'card_level'> = range(1, 100).map(level => {
  const price = (perLevel: number) => perLevel * level + lateFee(level);
  return { level, need_exp: [0, price(50), price(75), price(100), price(150)] };
});

/** The three attributes in which each streamer grows. */
const talents: Record<number, number[]> = {
  2001: [1, 2, 4],
  2002: [3, 4, 5],
  2003: [1, 2, 5],
  2004: [3, 4, 6],
  2005: [1, 3, 5],
  2006: [1, 2, 3],
  2007: [2, 3, 6],
  2008: [1, 4, 6],
};

export const card_stage: Rows<'card_stage'> = card.flatMap(({ id, grow }) =>
  stages.map(stage => ({
    card_id: id,
    stage,
    need_lv: 20 * stage,
    need_list: stage < stages.length ? [items(1000003 + stage, 5 * stage)] : [],
    attr_list: each(talents[id], Math.round((grow * stage ** 3) / 2)),
    color: stageColors[stage - 1],
  })),
);

export const card_star: Rows<'card_star'> = card.flatMap(({ id, star: first, grow }) =>
  range(first, highestStar).map(star => {
    const price = (fragment: number): Cost[] => (star < highestStar ? [items(fragment, 10 * star)] : []);
    return {
      card_id: id,
      star,
      attribute: each(talents[id], grow * star ** 3),
      need_list: price(fragmentOf(id)),
      need_list_2: price(universalFragment),
    };
  }),
);

export const LangTxt: Rows<'LangTxt'> = [
  '还没有招募这位朋友',
  '这位朋友已经加入了',
  '碎片不足',
  '已达到当前阶级最高等级',
  '已经突破到最高阶了',
  '已经是最高星级了',
].map((name, index) => tip(1201 + index, name));

export const card_job: Rows<'card_job'> = jobs.map(([name], index) => {
  const id = index + 1;
  const depth = Math.floor(Math.log2(id));
  return {
    id,
    name,
    skillId: 100 + id,
    preJobId: Math.floor(id / 2),
    advanceLevel: depth + 1,
    layer: depth + 1,
    cost: [[2, 5000 * 4 ** depth]],
    cost2: [items(1002401, 10 * (depth + 1)), [2, 5000 * 4 ** depth]],
    switchCost: [[1, 50 * (depth + 1)]],
  };
});

export const card_skill: Rows<'card_skill'> = jobs.map(([, name, des], index) => ({
  id: 101 + index,
  name,
  des,
  skillIcon: `job_${index + 1}.png`,
}));

export const card_fetter: Rows<'card_fetter'> = bonds.map(({ id, name, cards, attribute, bonus }) => {
  const names = card.filter(one => cards.includes(one.id)).map(one => one.name);
  return { id, name, desc: `${names.join('、')}在同一部门任职：\n<#ffce6f${attribute}+${bonus}>` };
});

export const card_manage_level: Rows<'card_manage_level'> = range(0, 20).map(level => ({
  level,
  need_exp: 100 * level,
  total_exp: 50 * level * (level + 1),
  attribute: [[1, 20 * level]],
}));

export const CardTag: Rows<'CardTag'> = ['唱歌', '跳舞', '游戏', '美食', '国风', '时尚'].map((name, index) => ({
  id: index + 1,
  name,
  bg: `res/Image/CardTag/bg_${index + 1}.png`,
}));

export const Draw: Rows<'Draw'> = [
  { id: 11, goodsId: 1001001 },
  { id: 12, goodsId: 1001001 },
  { id: 13, goodsId: 1001002 },
  { id: 14, goodsId: 1001002 },
];

/** The pages of the collection book: who is on each, from which role level, and how to get them. */
const manual: [quality: 2 | 3 | 4 | 5 | 6, level: number, getWay: string, names: string][] = [
  [2, 10, '在街头偶遇', '街头歌手 便利店女孩 外卖诗人 晨跑教练 花店学徒 夜市摊主'],
  [3, 20, '专场招聘中获得', '电竞教练 甜品师 萌宠达人 手账画手 钓鱼大叔 美妆学姐'],
  [4, 30, '高级猎聘中获得', '独立乐队主唱 脱口秀新人 近景魔术师 旅行摄影师 配音演员 街舞队长'],
  [5, 38, '赛事中获得', '国风舞者 钢琴王子 星级主厨 赛车女王 戏曲名角 极地探险家'],
  [6, 60, '限时活动中获得', '退役冠军 传奇歌后 金像影帝 虚拟歌姬 幕后推手 初代网红'],
];

export const anchor_manual: Rows<'anchor_manual'> = manual.flatMap(([quality, level, getWay, names], page) =>
  names.split(' ').map((name, place) => ({
    id: 10 * page + place + 1,
    quality,
    name,
    reqLevel: level + place,
    getWay,
    attrs: each([1, 2, 3 + (place % 4)], 50 * quality),
    reqItem: items(universalFragment, 10),
  })),
);

export const anchor_manual_fetters: Rows<'anchor_manual_fetters'> = [
  { attrs: each([1, 2], 200), reqAnchor: [[1, 21, 42]] },
  { attrs: each([3, 4], 500), reqAnchor: [[11, 34, 41]] },
  { attrs: each([2, 5], 300), reqAnchor: [[6, 12, 33]] },
  { attrs: each([1, 6], 300), reqAnchor: [[26, 31]] },
];

export const anchor_manual_level: Rows<'anchor_manual_level'> = range(1, 5).map(level => ({
  level,
  attrs: each([1, 2, 3], 100 * level),
}));
