import type { Rows } from '../src/Modules/Config/Tables';
import { pictured, tip } from './make';

/** The hundreds are the page. */
const boards: [id: number, name: string, power: number][] = [
  [101, '首页头条', 100_000],
  [102, '热门推荐', 60_000],
  [103, '新秀橱窗', 20_000],
  [201, '音乐频道', 150_000],
  [202, '游戏频道', 120_000],
  [203, '户外频道', 80_000],
  [204, '美食频道', 50_000],
  [301, '同城热播', 15_000],
  [302, '深夜陪伴', 10_000],
  [303, '萌宠乐园', 6000],
  [304, '新人角落', 3000],
];

export const billboard: Rows<'billboard'> = boards.map(([id, name, power]) => ({
  ...pictured('billboard', { id }, 'frame', 'bg_image'),
  page: Math.floor(id / 100),
  name,
  power,
  rewards: [
    [2, power / 100],
    [8, power / 500],
  ],
  cd: 60,
  rewards_limit: [
    [2, power],
    [8, power / 5],
  ],
  consume: 1,
}));

export const LangTxt: Rows<'LangTxt'> = [
  tip(4701, '推荐位不存在'),
  tip(4702, '你已经占领了这个推荐位'),
  tip(4703, '推荐位已易主，请重新查看'),
  tip(4704, '正在争夺中'),
  tip(4705, '正在保护时间内'),
  tip(4706, '推荐卡不足'),
  tip(4707, '推荐卡已达上限'),
  tip(4708, '争夺中不可领取'),
  tip(4709, '请稍后再来领取'),
  tip(4710, '当前没有奖励可领取'),
];
