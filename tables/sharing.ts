import type { Rows } from '../src/Modules/Config/Tables';
import { items, pictured, range } from './make';

export const Share: Rows<'Share'> = [
  ['我的直播间只有三位观众，你来当第四位吗？', 'img_1'],
  ['停电了，但我们的直播没有停。', 'img_2'],
  ['老板，你的绿萝又长新叶子了！', 'img_3'],
].map(([title, img], index) => ({ id: index + 1, title, img: `res/Image/Share/${img}.jpg` }));

/** All off, as long as the server rewards no share. */
export const ShareSetting: Rows<'ShareSetting'> = [1, 4, 6, 7].map(id => ({ id, Value: 0 }));

export const ShareAward: Rows<'ShareAward'> = range(1, 7).flatMap(day =>
  [1, 2, 3, 5].map(num => ({ day, num, award: [[1, 5 * (day + num)], [2, 2000 * day * num], items(1051001, num)] })),
);

const groupShares: [id: number, itemNum: string, word: string][] = [
  [1, '', '到群，获得大量金币'],
  [4, '2', '到群，获得知己信物'],
  [6, '1', '到群，恢复约会体力'],
  [7, '20', '到群，恢复关卡体力'],
  [8, '', '给朋友，一起点亮星光'],
];

export const GroupShare: Rows<'GroupShare'> = groupShares.map(([id, itemNum, word]) => ({
  ...pictured('GroupShare', { id }, 'titleImg', 'img', 'itemImg'),
  itemNum,
  word,
  pType: id,
}));
