import type { car as Car, Rows } from '../src/Modules/Config/Tables';
import { each, items, material, picture, pictured, range, tip } from './make';

const films = { ring: 281, glints: 282, flash: 283, stars: 284 };

export const Animation: Rows<'Animation'> = Object.entries(films).map(([flag, id]) => ({
  id,
  atlas: 'Car',
  flag,
  start: 1,
  end: 12,
  interval: id < films.flash ? 110 : 70,
}));

/** Places count from the corner of the car's picture, which is 600 × 320. */
const show = {
  loopEffect: [films.ring, films.glints],
  loopPos: [
    [-20, 236],
    [20, 90],
  ],
  showEffect: [films.flash, films.stars],
  showPos: [
    [-20, -10],
    [-20, -10],
  ],
  lightScale: [
    [1, 1],
    [1, 1],
  ],
} satisfies Partial<Car>;

/** Where each car has its front and its rear lamp. */
const lamps: Record<number, Car['lightPos']> = {
  1: [
    [112, 192],
    [494, 196],
  ],
  2: [
    [58, 200],
    [556, 190],
  ],
  3: [
    [60, 216],
    [566, 198],
  ],
  11: [
    [56, 196],
    [556, 186],
  ],
  12: [
    [52, 226],
    [566, 208],
  ],
  13: [
    [44, 180],
    [570, 214],
  ],
  14: [
    [66, 168],
    [522, 176],
  ],
  15: [
    [72, 194],
    [534, 204],
  ],
};

const looks: [name: string, level: number, quality: number][] = [
  ['小城代步', 1, 2],
  ['都市轿跑', 5, 3],
  ['银翼超跑', 10, 4],
];

/** With the `FuncLink` of the shop that sells its pieces. */
const skins: [id: number, name: string, quality: number, getway: string, link: number, desc: string][] = [
  [11, '樱花粉', 3, '绑钻商店', 50, '开过的地方，花瓣会追着跑。'],
  [12, '夜光黑', 4, '绑钻商店', 50, '关了灯，只看得见一道光。'],
  [13, '鎏金', 5, '寻宝积分商店', 32, '低调？它不认识这两个字。'],
  [14, '沙丘猎手', 4, '绑钻商店', 50, '路到了尽头，它才刚刚开始。'],
  [15, '巡演巴士', 3, '绑钻商店', 50, '停在哪里，哪里就是舞台。'],
];

const outside = (id: number) => ({ ...pictured('car', { id }, 'img', 'icon'), ...show, lightPos: lamps[id] });

export const car: Rows<'car'> = [
  ...looks.map(([name, level, quality], index): Car => {
    const lockTip = `豪车达到${level}级解锁`;
    const getway = '升级豪车获得';
    return { ...outside(index + 1), name, quality, unlockType: 1, unlock_lv: level, lockTip, getway, piece: [] };
  }),
  ...skins.map(([id, name, quality, getway]): Car => {
    const piece = [items(1060010 + id, 1)];
    return { ...outside(id), name, quality, unlockType: 2, unlock_lv: 1, lockTip: getway, getway, piece };
  }),
];

const highestLevel = 15;
const carEffects = [1, 2, 3];

export const car_lv: Rows<'car_lv'> = range(1, highestLevel).map(level => ({
  level,
  exp: level < highestLevel ? 100 * level : 0,
  attr: each(carEffects, 150 * level),
  componentLevel: [level, level, level, level],
}));

export const car_star: Rows<'car_star'> = skins.flatMap(([id, , quality]) =>
  range(0, 5).map(star => ({
    id,
    star,
    effect: each(carEffects, 100 * quality * (star + 1)),
    reqItem: [items(1060010 + id, star + 1)],
  })),
);

export const car_component: Rows<'car_component'> = ([1, 2, 3, 4] as const).map(id => ({
  id,
  item: [items(1060010 + id, 1)],
  effect: [[id, 60]],
}));

const skills: [id: number, name: string, des: string, effect: number, value: number][] = [
  [201, '拉风登场', '全员魅力提高<#ff7a1a>5%</>', 101, 5],
  [202, '日进斗金', '在线直播的金币收益提高<#ff7a1a>10%</>', 104, 10],
  [203, '见多识广', '在线直播的经验收益提高<#ff7a1a>10%</>', 106, 10],
];

export const card_skill: Rows<'card_skill'> = skills.map(([id, name, des, effect, value]) => ({
  id,
  name,
  des,
  skillIcon: picture('card_skill', 'skillIcon', id),
  effect: [[effect, value]],
}));

/** On the market, by the quality of the skin. */
const pieceWorth: Record<number, number> = { 3: 120, 4: 320, 5: 600 };

export const goods: Rows<'goods'> = skins.map(([id, name, quality, , link, desc]) =>
  material(1060010 + id, `车身碎片·${name}`, 4, desc, `[${link},26]`, {
    marketType: 21,
    marketPrice: pieceWorth[quality],
  }),
);

export const LangTxt: Rows<'LangTxt'> = [
  tip(1801, '豪车已经满级'),
  tip(1802, '改装等级已达上限'),
  tip(1803, '还没有这款外观'),
];
