import type { Rows } from '../src/Modules/Config/Tables';
import { talent_fight } from './contests';
import { pictured, range } from './make';

const banquets: [id: number, type: number, name: string, level: number, vip: number][] = [
  [101, 1, '巴黎之夜', 20, 0],
  [102, 1, '米兰酒会', 30, 0],
  [103, 1, '纽约盛典', 45, 0],
  [201, 2, '外滩晚宴', 30, 0],
  [202, 2, '山顶酒会', 35, 4],
  [301, 3, '公会庆功宴', 30, 0],
  [401, 4, '私人晚宴', 40, 0],
  [501, 5, '珊瑚岛', 20, 0],
  [502, 5, '椰风岛', 35, 0],
  [503, 5, '月光岛', 40, 3],
  [504, 5, '火山岛', 60, 0],
  [601, 6, '才艺沙龙', 24, 0],
];

export const BanquetInfo: Rows<'BanquetInfo'> = banquets.map(([id, type, name, level_limit, vip_limit]) => ({
  ...pictured('BanquetInfo', { id }, 'bgRes'),
  type,
  name,
  level_limit,
  vip_limit,
  sm_limit: 25 * level_limit,
  car_limit: [50 * level_limit, 450 * level_limit],
  boss_level: [level_limit, level_limit + 20],
  collectMax: 5,
}));

const settings: Record<number, string | number> = {
  // Chances a day and their prices
  1: 3,
  18: 2,
  21: 3,
  16: 50,
  19: 50,
  22: 50,
  17: 100,

  // Revival: currency, price, seconds to give up
  2: 1,
  3: 20,
  4: 30,

  // What the waiter says of the car, and the tips for it
  6: '好车！贵宾车位为您留着呢。',
  7: '欢迎光临，这边请。',
  8: '这……要不您把车停对面？',
  13: '座驾魅力出众，宾客好感提高',
  14: '座驾魅力合适',
  15: '座驾魅力不足，宾客好感降低',

  // Chances of speech
  9: 0.3,
  10: 0.3,
  11: 0.3,

  20: 20,
  23: 5000,
  24: 20,
  25: 30,
  26: 40,
  28: 2000,
  29: '[-60,40][60,40][0,80]',
};

export const BossSetting: Rows<'BossSetting'> = Object.entries(settings).map(([id, value]) => ({
  id: Number(id),
  value: String(value),
}));

/** The hosts of the clubs also come to banquets. */
export const boss: Rows<'boss'> = talent_fight.map(
  ({ id, name, level, power, headIcon, skRes, bgRes, dropTypeIds }) => ({
    id,
    name,
    level,
    level_limit: level,
    power,
    headIcon,
    skRes,
    bgRes,
    dropTypeIds,
  }),
);

const hostLines = [
  '第一杯算我的，第二杯算你唱得好。',
  '三局两胜，输的请喝汽水！',
  '麦克风在那儿，胆子在这儿。',
  '你的袜子……很有态度。',
  '这里的规矩是：先鼓掌，再说话。',
  '灯光暗下来以后，才看得见星星。',
];

const lines = (first: number, type: 1 | 2 | 3, texts: string[]) =>
  texts.map((value, index) => ({ id: first + index, type, value }));

export const BossSpeak: Rows<'BossSpeak'> = [
  ...lines(1, 1, hostLines),
  ...lines(101, 2, ['久仰大名！', '这道菜好吃，我再来一份。', '今晚的星星真亮。']),
  ...lines(201, 3, ['你也来啦？', '拼个桌？', '别抢，还有呢！']),
];

/** Places around the table; 0 is the host's. */
export const BossPos: Rows<'BossPos'> = [
  { id: 0, enterType: 2, faceTo: 1 },
  { id: 1, enterType: 1, faceTo: -1 },
  { id: 2, enterType: 1, faceTo: -1 },
  { id: 3, enterType: 3, faceTo: -1 },
  { id: 4, enterType: 2, faceTo: 1 },
  { id: 5, enterType: 2, faceTo: 1 },
];

export const BossIsland: Rows<'BossIsland'> = range(1, 3).map(id => ({
  ...pictured('BossIsland', { id }, 'res'),
  rect: [-120, -90, 240, 180],
}));

/** Short shows: a gesture, and what it does to the other side. */
export const BossSkill: Rows<'BossSkill'> = range(1, 10).flatMap(id => [
  { id, index: 1, type: id % 2 ? 1 : 2, Probability: 10, action: [1, 'attack'], target: 1, duration: 600 },
  id % 3
    ? { id, index: 2, type: id % 2 ? 1 : 2, Probability: 10, action: [2, 183], target: 3, duration: 500 }
    : { id, index: 2, type: id % 2 ? 1 : 2, Probability: 10, action: [4, 1 + (id % 2)], target: 3, duration: 600 },
]);

export const BossBullet: Rows<'BossBullet'> = [
  { id: 1, type: 2, from: 1, to: 3, duration: 500, res: 180 },
  { id: 2, type: 4, from: 1, to: 3, duration: 600, res: 'res/Particle/note.part' },
];

export const BossBuff: Rows<'BossBuff'> = [
  { ...pictured('BossBuff', { id: 1 }, 'icon'), name: '微醺', des: '攻击提高10%' },
  { ...pictured('BossBuff', { id: 2 }, 'icon'), name: '吃饱了', des: '体力上限提高10%' },
];

const props: [name: string, desc: string, quality: number, price: number, buff: number][] = [
  ['香蕉皮', '对手体力降低', 2, 10, 1],
  ['冷笑话', '对手攻击降低', 2, 10, 2],
  ['看门狗', '放出忠诚的大黄', 4, 30, 3],
  ['能量饮料', '自己体力提高', 3, 10, 101],
  ['战歌', '自己攻击提高', 3, 10, 102],
  ['护身符', '倒下后再次站起来', 5, 50, 103],
];

export const BusyComp_Items: Rows<'BusyComp_Items'> = props.map(([name, desc, color, price, buff], index) => ({
  ...pictured('BusyComp_Items', { id: index + 1 }, 'icon'),
  name,
  desc,
  color,
  cost: [27, price],
  buffType: [buff],
  condItem: 0,
}));
