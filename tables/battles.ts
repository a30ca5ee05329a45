import type { Rows } from '../src/Modules/Config/Tables';
import { skill } from './liveRoom';
import { pictured, skeleton, tip } from './make';

/** Gift skills strike the other side; the levels of a skill share their pictures. */
export const skill_pk: Rows<'skill_pk'> = skill.map(({ id, type }) => ({
  ...pictured('skill_pk', { id: type }, 'image', 'talk_icon', 'name_icon'),
  id,
  effect_target: type % 10 === 2 ? 2 : 1,
  resource: [[skeleton('skill_pk', 'resource', type), 0]],
}));

export const skill_buff: Rows<'skill_buff'> = [
  { ...pictured('skill_buff', { id: 1 }, 'icon'), name: '全场应援', time: 10, desc: '人气增长加快' },
  { ...pictured('skill_buff', { id: 2 }, 'icon'), name: '礼物风暴', time: 10, desc: '礼物热度翻倍' },
  { ...pictured('skill_buff', { id: 3 }, 'icon'), name: '冷场', time: 8, desc: '人气增长变慢' },
];

export const LangTxt: Rows<'LangTxt'> = [tip(4801, '上一场比拼还没有结束')];
