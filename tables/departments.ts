import type { Rows } from '../src/Modules/Config/Tables';
import { each, items, range, tip } from './make';

const departments = [
  {
    departType: 1,
    name: '内容部',
    contract: 1002411,
    effects: [1, 2],
    titles: ['剪辑师', '脚本编辑', '内容组长', '摄像师', '画面导演', '内容总监'],
  },
  {
    departType: 2,
    name: '公关部',
    contract: 1002412,
    effects: [4, 6],
    titles: ['场务', '商务助理', '活动组长', '媒介专员', '媒介组长', '公关总监'],
  },
  {
    departType: 3,
    name: '策划部',
    contract: 1002413,
    effects: [3, 5],
    titles: ['数据员', '选题策划', '选题组长', '运营专员', '运营组长', '策划总监'],
  },
] as const;

export const comp_unit: Rows<'comp_unit'> = departments.flatMap(({ departType, name, contract, effects }) =>
  range(0, 5).map(lv => ({
    departType,
    lv,
    departName: name,
    uplev_cost: [items(contract, 10 * (lv + 1)), items(1002414, 5 * (lv + 1))],
    attrs: lv ? each([...effects], 200 * lv) : [],
  })),
);

/** A department grows from its head down, which is also the order in which one tap fills its posts. */
const posts: [id: number, unitLevel: number, superiors: number[], manageLevel: number][] = [
  [6, 0, [], 0],
  [3, 1, [6], 0],
  [5, 2, [6], 0],
  [1, 2, [3], 1],
  [2, 3, [3], 2],
  [4, 4, [5], 3],
];

export const comp_career: Rows<'comp_career'> = departments.flatMap(({ departType, titles }) =>
  posts.map(([career_id, unit_lev, prev, mng_lv]) => ({
    unit_id: departType,
    career_id,
    name: titles[career_id - 1],
    unit_lev,
    prev,
    mng_lv,
  })),
);

export const LangTxt: Rows<'LangTxt'> = [
  '部门已经是最高等级了',
  '部门等级不足',
  '请先任职前置职位',
  '这位朋友不擅长这个部门的工作',
  '管理等级不足，先去培训中心学习吧',
].map((name, index) => tip(1271 + index, name));
