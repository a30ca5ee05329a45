import type { Award, Cost, Rows } from '../src/Modules/Config/Tables';
import { series } from './goals/achievements';
import { days, targets } from './goals/sevenDays';
import { inWords, items, picture, range, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(2601, '活动已经结束了'),
  tip(2602, '奖励已经领取过了'),
  tip(4901, '未达到开放天数'),
];

export const target_seven: Rows<'target_seven'> = days.map(({ day, names, groups }) => {
  const [welfare_task, target_task_1, target_task_2] = groups.map(group => group.map(({ id }) => id));
  return {
    id: day,
    welfare_task,
    target_task_1,
    target_task_2,
    shop_id: range(2001 + 10 * day, 2003 + 10 * day),
    target_name_1: names[0],
    target_name_2: names[1],
    icon: picture('target_seven', 'icon', day),
  };
});

/** What each day is about, its targets bring. */
const goodsOfDay = [1001006, 1010001, 1071001, 1002401, 1060001, 1032007, 1010013];

/** The points reach the last box without any recharge. */
export const task_seven: Rows<'task_seven'> = targets.map(({ id, day, step, des, need, goTo }) => {
  const awards: Cost[] = [[7, 7, 20 + 10 * step], [1, 1, 10 + 5 * step], items(goodsOfDay[day - 1], 1 + step)];
  return { id, des, need, awards_boy: awards, awards_girl: awards, goTo };
});

export const SevenDay: Rows<'SevenDay'> = range(1, 5).map(step => ({
  typeId: 501,
  cfg_party_item: 50100 + step,
  score: 300 * step,
  awards: [[1, 50 * step]],
}));

const goodsOfTab = { 1: 1001006, 2: 1010001, 3: 1002401, 4: 1051001 };

export const goal: Rows<'goal'> = series.flatMap(({ tab, text, steps }) =>
  steps.map(({ id, name, need }, step) => {
    const awards: Award[] = [[1, 20 * (step + 1)], [2, 5000 * (step + 1)], items(goodsOfTab[tab], step + 1)];
    return { id, type: tab, name, desc: text.replace('#', `<#ffd86b>${inWords(need)}</>`), need, awards };
  }),
);
