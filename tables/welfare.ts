import type { Award, Rows } from '../src/Modules/Config/Tables';
import { diamondsForADay } from '../src/Modules/Weal/enums';
import { items, letter, pictured, range, tip } from './make';

/** Five presents in turn; every seventh day brings a ticket, doubled for VIPs. */
const signPresents: Award[] = [[2, 5000], [1, 20], items(1001006, 1), items(1051001, 2), items(1002401, 2)];

export const signin: Rows<'signin'> = range(1, 31).map(day =>
  day % 7
    ? { id: day, items: signPresents[day % signPresents.length], vip: day % 3 ? 0 : 1, mul: 2 }
    : { id: day, items: items(1010001, 1), vip: 2, mul: 2 },
);

export const signin_total: Rows<'signin_total'> = [
  { id: 1, day: 3, items: items(1001006, 3) },
  { id: 2, day: 7, items: items(1010001, 3) },
  { id: 3, day: 14, items: items(1010013, 5) },
  { id: 4, day: 21, items: items(1010001, 5) },
  { id: 5, day: 28, items: items(1010013, 15) },
];

const sevenGifts: Award[][] = [
  [
    [15, 2003, 1],
    [2, 10000],
  ],
  [items(1010001, 3), [1, 50]],
  [items(1071001, 3), [2, 30000]],
  [items(1001006, 5), [1, 100]],
  [items(1060002, 10), [2, 50000]],
  [items(1002011, 1), [1, 150]],
  [items(1010013, 25), [1, 300]],
];

export const gift_seven: Rows<'gift_seven'> = sevenGifts.map((gifts, index) => ({
  ...pictured('gift_seven', { id: index + 1 }, 'img1', 'img2'),
  items_boy: gifts,
  items_girl: gifts,
}));

export const gift_level: Rows<'gift_level'> = range(1, 6).map(id => {
  const gifts: Award[] = [[1, 30 * id], [2, 10000 * id], items(1010001, id)];
  return {
    id,
    level: 10 * id,
    items_boy: [...gifts, items(1031001, 2 * id)],
    items_girl: [...gifts, items(1031003, 2 * id)],
  };
});

export const gift_notice: Rows<'gift_notice'> = [
  {
    id: 1,
    title: '给老板们的一封信',
    des: '感谢你点亮了这座城市的夜晚。本次更新：<#ff7a1a>屋顶终于不漏雨了</>，绿萝也长出了新叶子。祝你今晚好梦！',
    items: [[1, 50], items(1001006, 2)],
  },
];

export const pay_activity: Rows<'pay_activity'> = range(1, 12).map(pos => {
  const treats = [items(1001006, pos), items(1051001, pos), items(1071001, pos), items(1010013, pos)];
  const rewards: Award[] = [
    [1, 30 * pos],
    items(pos % 3 ? 1010001 : 1010015, Math.ceil(pos / 3)),
    [2, 20000 * pos],
    ...treats.slice(0, Math.ceil(pos / 3)),
    ...(pos % 3 ? [] : [items(1070002, 1)]),
  ];
  return { week: 0, pos, diamond: 100 * pos * pos, reward_boy: rewards, reward_girl: rewards };
});

/** `lev` 0 counts days with a recharge; the tiers of one day share another `lev`. */
export const Charge: Rows<'Charge'> = [
  ...[1, 2, 3].map(pos => ({
    lev: 0,
    pos,
    diamond: diamondsForADay,
    reward: [[1, 100 * pos], items(1010013, 5 * pos), items(1001006, 2 * pos), [2, 50000 * pos]] as Award[],
  })),
  ...[60, 300, 980, 1980].map((diamond, index) => ({
    lev: 1,
    pos: index + 1,
    diamond,
    reward: [[1, diamond / 2], items(1010001, 2 * (index + 1)), [2, 100 * diamond]] as Award[],
  })),
];

export const energyPerMeal = 50;

export const daily_energy: Rows<'daily_energy'> = [
  { id: 1, openTime: '12_00', activeTime: 120, diamond: 10, oepnLev: 5 },
  { id: 2, openTime: '17_00', activeTime: 120, diamond: 10, oepnLev: 5 },
  { id: 3, openTime: '21_00', activeTime: 120, diamond: 10, oepnLev: 5 },
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(2301, '今天已经签过到了'),
  tip(2302, '这份礼物已经领过了'),
  tip(2303, '登录天数还不够'),
  tip(2304, '七天登录已经结束了'),
  tip(2305, '来晚一步，礼包已经领完了'),
  tip(2306, '还没到开饭时间'),
  tip(2307, '用餐时间已过，可以补领'),
  tip(2308, '这一餐已经吃过了'),
  tip(2309, '兑换码无效'),
  tip(2310, '这个兑换码已经用过了'),
  ...letter(2321, '单日累充奖励', '今天的充值达到了{0}钻石，这是给你的谢礼，请收好！'),
  ...letter(2323, '多日累充奖励', '你已经有{0}天完成了充值目标，这是给你的谢礼，请收好！'),
  // Lies in older mailboxes.
  ...letter(2325, '七天登录·第{0}天', '这份登录礼你还没来得及领，我们替你收好了。欢迎回来！'),
];
