import type { Cost, Rows } from '../src/Modules/Config/Tables';
import { pictured } from './make';

const coins = (count: number): Cost => [2, 2, count];
const experience = (count: number): Cost => [8, 8, count];

/** The main line, then the daily orders with the two limited-time ones, then the breakthroughs. */
const orders: [id: number, name: string, power: number, product: number, ...rewards: Cost[]][] = [
  [101, '粉丝礼盒', 2000, 1, coins(5000), experience(800)],
  [2001, '联名奶茶', 10_000, 1, coins(10_000), experience(1000)],
  [2002, '周年蛋糕', 20_000, 2, coins(18_000), experience(2400)],
  [2007, '经验宝典', 50_000, 2, experience(20_000)],
  [2008, '招财金猪', 50_000, 3, coins(50_000)],
  [3001, '拍立得相机', 5000, 1, coins(30_000), experience(5000)],
  [3002, '冲榜火箭', 15_000, 2, coins(80_000), experience(12_000)],
  [3003, '年度奖杯', 2_000_000, 3, coins(300_000), experience(50_000)],
];

export const order: Rows<'order'> = orders.map(([id, name, recommendExec, product, ...rewards]) => ({
  ...pictured('order', { id }, 'monsterPath'),
  name,
  recommendExec,
  need_prod: [[product, 10]],
  rewards,
}));

export const order_type: Rows<'order_type'> = [1, 2, 7, 8].map(id => ({ id, cost: id < 7 ? 20 : 50 }));

/** What the company makes for its fans when no order waits. */
const stages: [name: string, level: number, power: number][] = [
  ['签名马克杯', 1, 100],
  ['星星应援棒', 10, 2000],
  ['猫咪抱枕', 20, 8000],
  ['猫耳耳机', 30, 50_000],
  ['金嗓麦克风', 60, 200_000],
  ['机器人手办', 90, 1_000_000],
];

/** Ids above 1000 are the stage's boss. */
export const develop: Rows<'develop'> = stages.flatMap(([name, roleLv, recommendExec], index) =>
  [index + 1, 1001 + index].map(id => ({
    ...pictured('develop', { id }, 'monsterPath'),
    name: id > 1000 ? `典藏版${name}` : name,
    rewards: [
      [2, 100 * 3 ** index],
      [8, 20 * 3 ** index],
    ],
    award_factor: 1.05,
    up_nth: index < stages.length - 1 ? 20 : -1,
    upConds: { roleLv },
    time_limit: id > 1000 ? 30 : 0,
    recommendExec,
  })),
);
