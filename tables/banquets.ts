import type { Rows } from '../src/Modules/Config/Tables';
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

const praises: Record<number, string> = {
  501: '粉色沙滩和水上小屋，正等着你呢！',
  502: '瀑布下的椰林酒吧，今晚有派对哦！',
  503: '月亮升起时，满城灯火只为贵宾点亮。',
  504: '泡着温泉看火山，大人物都爱来这儿。',
};

export const BanquetInfo: Rows<'BanquetInfo'> = banquets.map(([id, type, name, level_limit, vip_limit]) => ({
  ...pictured('BanquetInfo', { id }, 'sight'),
  bgRes: `res/Image/Boss/hall_${((id + 1) % 3) + 1}.jpg`,
  type,
  name,
  level_limit,
  vip_limit,
  sm_limit: 40 * level_limit,
  car_limit: [50 * level_limit, 450 * level_limit],
  boss_level: [level_limit, level_limit + 20],
  collectMax: 5,
  desc: praises[id],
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
  10: 0.1,
  11: 0.3,

  20: 20,
  23: 5000,
  24: 20,
  25: 30,
  26: 40,
  28: 2000,
  29: '[0,80][-116,62][116,62][-190,0][-150,-80][130,-80]',
};

export const BossSetting: Rows<'BossSetting'> = Object.entries(settings).map(([id, value]) => ({
  id: Number(id),
  value: String(value),
}));

export const BossIsland: Rows<'BossIsland'> = range(1, 6).map(id => ({
  ...pictured('BossIsland', { id }, 'res'),
  // Ships keep clear of the boss's card too.
  rect: [-300, -430, 600, 600],
}));
