import type { Award, invest as Invest, Rows } from '../src/Modules/Config/Tables';
import { expPerPoint, presentPrice } from '../src/Modules/Vip/cards';
import { items, letter, range, tip } from './make';

/** By level: the diamonds to be bought for it, and the best things in its pack. */
const levels: [diamonds: number, prizes: Award[]][] = [
  [0, []],
  [60, []],
  [300, [items(1000005, 10)]],
  [1000, [items(1002402, 2)]],
  [3000, [items(1010013, 10)]],
  [6000, [items(1071002, 10), items(1002402, 3)]],
  [10000, [items(1070003, 1), items(1002402, 5)]],
  [20000, [items(1070002, 1), items(1010013, 25)]],
  [50000, [items(1070005, 1), items(1010013, 50)]],
];

const limitsOf = (level: number) => ({
  rate: 20 - level,
  hp_add: 2 + level,
  doll_buy: 2 + level,
  match_buy: [[1, 2 + level] as [number, number], [3, 2 + level] as [number, number]],
  party_buy: [1, 4, 5].map((kind): [number, number] => [kind, 1 + level]),
  order_daily: range(1, 4).map((show): [number, number] => [show, 1 + level]),
});

const stress = (words: string | number) => `<#ffe079>${words}</>`;

/** What a level opens, for itself and all above it. */
const unlocks: [level: number, words: string][] = [
  [1, `部分签到奖励${stress('翻倍')}`],
  [2, `每周签到大奖${stress('翻倍')}`],
  [3, `可以${stress('跳过')}关卡战斗`],
  [3, `专属称号${stress('尊贵会员')}`],
  [4, `直接参加${stress('黄金争霸赛')}`],
  [4, `提前开放第${stress(5)}个芯片槽`],
  [5, `专属称号${stress('星光贵宾')}`],
  [6, `提前开放第${stress(6)}个芯片槽`],
  [7, `专属称号${stress('至尊星主')}`],
  [8, `专属称号${stress('荣耀之巅')}`],
];

/** What is new comes first. */
function rightsOf(level: number) {
  const { rate, hp_add, doll_buy, match_buy, order_daily } = limitsOf(level);
  const opened = (isMeant: (from: number) => boolean) =>
    unlocks.flatMap(([from, words]) => (isMeant(from) ? words : []));
  return [
    ...opened(from => from === level),
    `每日可购买体力${stress(hp_add)}次`,
    `每种直播活动每日可购买${stress(order_daily[0][1])}次`,
    `每类赛事每日可购买${stress(match_buy[0][1])}次`,
    `抓娃娃每日可购买${stress(doll_buy)}次`,
    `交易所税率降至${stress(`${rate}%`)}`,
    ...opened(from => from < level).reverse(),
  ];
}

const rights = [...new Set(levels.flatMap((_, level) => rightsOf(level)))];

export const VipRight: Rows<'VipRight'> = rights.map((des, index) => ({ id: index + 1, des }));

export const vip: Rows<'vip'> = levels.map(([diamonds, prizes], level) => {
  const pack: Award[] = [...prizes, [1, 50 * (level + 1)], items(1010001, level + 1), items(1001006, level + 1)];
  return {
    level,
    exp: diamonds * expPerPoint,
    right: rightsOf(level).map(words => rights.indexOf(words) + 1),
    buy_award_boy: [...pack.slice(0, 3), items(1031002, 1)],
    buy_award_girl: [...pack.slice(0, 3), items(1031004, 1)],
    buy_ori: 300 * (level + 1),
    // The first payment is enough for the first pack.
    buy_now: level > 1 ? 100 * (level + 1) : diamonds,
    ...limitsOf(level),
  };
});

export const vip_card: Rows<'vip_card'> = [
  { id: 3, name: '至尊VIP', price: presentPrice, open_lv: 1, typeId: items(1010013, 25), max_lv: 8 },
  { id: 4, name: 'VIP体验卡', price: 0, open_lv: 10, typeId: items(1001006, 3), max_lv: 1 },
  { id: 5, name: 'VIP卡', price: 0, open_lv: 999, typeId: items(1001006, 1), max_lv: 1 },
];

/** For who has given super VIP: summer clothes at once, and the price back after a week. */
const thanks: Award[] = [
  items(1070004, 1),
  items(1051002, 2),
  items(1001006, 3),
  items(1002401, 5),
  items(1010001, 3),
  items(1002402, 1),
  [3, presentPrice],
];

export const vip_give: Rows<'vip_give'> = thanks.map((prize, index) => ({
  id: index + 1,
  reward: [prize, [1, 25 + 5 * index]],
}));

const purchase = (id: number, diamond: number): Invest => ({
  id,
  key: 0,
  level: 0,
  diamond,
  des: '投资后立即返还等额绑钻',
});

const monthPlan = range(1, 30).map(
  (key): Invest => ({ id: 0, key, level: 0, diamond: 100, des: `累计返还${300 + 100 * key}绑钻` }),
);

/** Pays every ten levels. Plans come in threes, and each three begin where those before have ended. */
function levelPlan(price: number, index: number): Invest[] {
  const [id, from] = [index + 1, 70 * Math.floor(index / 3)];
  const steps = range(1, 7).map(key => ({
    id,
    key,
    level: from + 10 * key,
    diamond: (price / 5) * key,
    des: `返还投资额${20 * key}%的绑钻`,
  }));
  return [purchase(id, price), ...steps];
}

export const invest: Rows<'invest'> = [
  purchase(0, 300),
  ...monthPlan,
  ...[500, 1000, 2000, 1000, 2000, 3000].flatMap(levelPlan),
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(3051, '上一份投资还没有领完'),
  tip(3052, '这份收益已经领过了'),
  ...letter(3053, '{0}送你至尊VIP', '你的好友{0}为你点亮了至尊VIP！随卡的礼物在附件里，别忘了去道声谢。'),
  ...letter(3055, 'VIP体验卡已开通', '感谢支持！免费的VIP体验卡也为你开通了，VIP经验已经到账，随卡的体力瓶在附件里。'),
];
