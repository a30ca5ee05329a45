import type { Rows } from '../src/Modules/Config/Tables';
import { each, good, material, pictured, range } from './make';

const ships: [name: string, grade: 1 | 2, ticket: number, ticketName: string, skills: number[]][] = [
  ['白鸥号', 1, 1090011, '近海船票', [401, 402, 403]],
  ['星海号', 2, 1090012, '远洋船票', [401, 404, 405]],
  ['飞鱼号', 1, 1090013, '竞速船票', [402, 403, 404]],
  ['锦帆号', 2, 1090014, '丝路船票', [403, 401, 405]],
  ['欢歌号', 1, 1090015, '游河船票', [404, 402, 401]],
  ['极光号', 2, 1090016, '极地船票', [405, 403, 402]],
];

const skillLevels = [1, 5, 10];

export const LuxuryShip: Rows<'LuxuryShip'> = ships.map(([name, grade, itemId, ticketName, skills], index) => ({
  ...pictured('LuxuryShip', { id: index + 1 }, 'icon', 'img'),
  name,
  grade,
  itemId,
  isShow: 1,
  lockTip: ticketName,
  getway: `使用「${ticketName}」即可启用`,
  skills: skills.map((skill, i) => [skillLevels[i], skill]),
  modelType: index + 1,
}));

const skills: [name: string, raises: string, percent: number][] = [
  ['乘风破浪', '游艇魅力', 10],
  ['一帆风顺', '游艇航速', 10],
  ['甲板派对', '游艇奢华', 10],
  ['海上明月', '全员才艺', 3],
  ['领航之星', '全员控场', 5],
];

export const card_skill: Rows<'card_skill'> = skills.map(([name, raises, percent], index) => ({
  ...pictured('card_skill', { id: 401 + index }, 'skillIcon'),
  name,
  des: `${raises}提高<#d9480f>${percent}%</>`,
}));

const staffEffects = [1, 2, 3];
const shipEffects = [2011, 2012, 2013];

export const LuxuryShipGrade: Rows<'LuxuryShipGrade'> = [1, 2].flatMap(id =>
  range(1, 10).map(level => ({
    id,
    level,
    exp: level < 10 ? 100 * level * id : 0,
    effect: [...each(staffEffects, 400 * level * id), ...each(shipEffects, 50 * level * id)],
  })),
);

export const LuxuryShipStar: Rows<'LuxuryShipStar'> = [1, 2].flatMap(id =>
  range(0, 5).map(star => ({ id, star, effect: each(staffEffects, 200 * (star + 1) * id) })),
);

const parts: [name: string, color: number, effect: number][] = [
  ['柚木舵轮', 3, 3],
  ['黄铜螺旋桨', 4, 2012],
  ['镀银船锚', 3, 1],
  ['星光罗盘', 4, 2013],
];
const firstPart = 1002611;

export const LuxuryShipComponet: Rows<'LuxuryShipComponet'> = parts.map(([, , effect], index) => ({
  id: index + 1,
  limit: 10,
  item: firstPart + index,
  effect: [[effect, 50]],
}));

/** 0 is the look of a player without a ship. */
export const LuxuryShipModel: Rows<'LuxuryShipModel'> = range(0, ships.length).map(id => ({
  id,
  dirAtlas: `ParadiseLand/ship_${id}`,
  waveEffect: [220, 221],
  wavePoint: [
    [-174, 146],
    [-174, 46],
  ],
}));

const tickets: Record<number, Partial<Rows<'goods'>[number]>> = {
  1090011: { powerNum: 12000 },
  1090012: { level_min: 60 },
};

export const goods: Rows<'goods'> = [
  ...ships.map(([name, grade, id, ticketName]) =>
    good(id, ticketName, grade + 3, `启用游艇「${name}」。`, tickets[id]),
  ),
  material(1002601, '游艇零件', 3, '游艇升级使用。', ''),
  material(1002602, '大修包', 4, '游艇升级使用，一包顶一箱零件。', ''),
  ...parts.map(([name, color], index) => material(firstPart + index, name, color, '游艇改装使用。', '')),
];
