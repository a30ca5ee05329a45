import type { Award, Rows } from '../src/Modules/Config/Tables';
import { items, tip } from './make';

/** One price each: the player is shown only the first. */
const courses: [name: string, about: string, color: string, price: Award, minutes: number, exp: number][] = [
  ['自习', '看录播，找毛病', '#6a5c8c', [2, 2000], 10, 50],
  ['内训', '前辈手把手带教', '#1f6fc4', items(1002401, 1), 20, 150],
  ['名师班', '金牌讲师一对一', '#c2500a', items(1002402, 1), 30, 500],
];

export const train: Rows<'train'> = courses.map(([name, desc1, descColor, price, minutes, exp], index) => ({
  id: index + 1,
  name,
  desc1,
  desc2: `${minutes}分钟 ${exp}经验`,
  descColor,
  costItem: [price],
  exp,
}));

export const minutesOfCourse = (type: number) => courses[type - 1][4];

export const TrainSlot: Rows<'TrainSlot'> = [0, 0, 2, 3, 5, 7].map((vip, index) => ({ id: index + 1, vip, cost: 0 }));

export const LangTxt: Rows<'LangTxt'> = [
  '这个培训位还没有开放',
  '这个培训位已经有人了',
  '这位朋友正在培训',
  '该员工管理等级已满级',
  '没有进行中的培训',
].map((name, index) => tip(1251 + index, name));
