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
  11: { name: '开奖记录', value: '中奖金额', open: 0 },
  12: { name: '历史大奖', value: '中奖金额', open: 0 },
  13: { name: '星座榜', value: '奖金', open: 0 },
  15: { name: '集星榜', value: '贡献', open: 0 },
};

const compliments = [
  '前辈摸了摸你的头：加油，下一个就是你！',
  '榜首冲你眨了眨眼，塞给你一包零食。',
  '偶像记住了你的名字！',
];

export const rank: Rows<'rank'> = Object.entries(rankings).map(
  ([id, { name, value, open = 1, worship = 0 }], index) => ({
    id: Number(id),
    open,
    order: index + 1,
    name,
    valName: value,
    worship,
    showInfoRange: 10,
    words: worship ? compliments : [],
    worship_awards: worship ? [[2, 5000]] : [],
  }),
);

const race = (
  id: number,
  rankId: number,
  title: string,
  textData: string,
  steps: [demand: string, value: string][],
  link: number[],
) =>
  steps.map(([demand, value], index) => ({
    id: id + index,
    rankId,
    title,
    demand: [demand, value],
    award: [[1, 200 - 50 * index], items(1010001, 9 - 3 * index)] as Award[],
    textData,
    link,
  }));

export const RankActivity: Rows<'RankActivity'> = [
  ...race(
    101,
    1,
    '等级冲榜',
    '我的等级：',
    [
      ['等级榜排名', '第1名'],
      ['等级榜排名', '前3名'],
      ['等级榜排名', '前10名'],
    ],
    [1, 2],
  ),
  ...race(
    201,
    2,
    '人气冲榜',
    '我的人气：',
    [
      ['人气榜排名', '第1名'],
      ['人气榜排名', '前3名'],
      ['人气榜排名', '前10名'],
    ],
    [3, 4],
  ),
];

export const RankGo: Rows<'RankGo'> = [
  { id: 1, des: '挑战关卡获得经验', link: 3 },
  { id: 2, des: '完成每日任务', link: 17 },
  { id: 3, des: '升级你的朋友', link: 5 },
  { id: 4, des: '升级你的设备', link: 10 },
];
