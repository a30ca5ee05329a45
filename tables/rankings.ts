import type { Award, Flag, Rows } from '../src/Modules/Config/Tables';
import { items, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [tip(2101, '今天已经膜拜过了'), tip(3101, '找不到这位玩家')];

interface Ranking {
  name: string;
  value: string;
  open?: Flag;
  worship?: Flag;
}

/** 7 hides its values; those from 10 on are shown elsewhere. */
const rankings: Record<number, Ranking> = {
  1: { name: '等级榜', value: '等级', worship: 1 },
  2: { name: '人气榜', value: '人气', worship: 1 },
  3: { name: '魅力榜', value: '魅力', worship: 1 },
  4: { name: '豪车榜', value: '豪车魅力' },
  5: { name: '关卡榜', value: '关卡' },
  7: { name: '财富榜', value: '财富' },
  10: { name: '答题榜', value: '得分', open: 0 },
  11: { name: '收益榜', value: '收益', open: 0 },
  12: { name: '亏损榜', value: '亏损', open: 0 },
  13: { name: '生肖榜', value: '奖金', open: 0 },
  15: { name: '集星榜', value: '贡献', open: 0 },
};

const compliments = [
  '加油，下一个站在这里的就是你！',
  '别客气，这个红包拿去买零食吧～',
  '你的名字我记住了，明天也要来哦！',
  '哪有什么秘诀，不过是每天多播一小时。',
];

export const rank: Rows<'rank'> = Object.entries(rankings).map(
  ([id, { name, value, open = 1, worship = 0 }], index) => ({
    id: Number(id),
    open,
    order: index + 1,
    name,
    valName: value,
    worship,
    showInfoRange: 1,
    words: worship ? compliments : [],
    worship_awards: worship ? [[2, 5000]] : [],
  }),
);

const prizes = ['第1名', '前3名', '前10名'];

const race = (rankId: number, textData: string, link: number[]) =>
  prizes.map((places, index) => ({
    id: 100 * rankId + 1 + index,
    rankId,
    title: `${rankings[rankId].value}冲榜`,
    demand: [`${rankings[rankId].name}排名 `, places],
    award: [
      [1, 200 - 50 * index],
      [2, 300_000 - 100_000 * index],
      items(1010001, 9 - 3 * index),
      items(1002501, 6 - 2 * index),
    ] as Award[],
    textData,
    link,
  }));

export const RankActivity: Rows<'RankActivity'> = [
  ...race(1, '比一比谁的等级更高', [1, 2]),
  ...race(2, '比一比谁的人气更旺', [3, 4]),
  ...race(5, '比一比谁闯过的关卡更多', [1, 3]),
];

export const RankGo: Rows<'RankGo'> = [
  { id: 1, des: '挑战关卡获得经验', link: 3 },
  { id: 2, des: '完成每日任务', link: 17 },
  { id: 3, des: '升级你的朋友', link: 5 },
  { id: 4, des: '升级你的设备', link: 10 },
];
