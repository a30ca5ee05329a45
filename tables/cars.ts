import type { car as Car, Rows } from '../src/Modules/Config/Tables';
import { each, items, material, picture, pictured, range } from './make';

/** Glow and sparkle of a car, and where its headlights shine. */
const show = {
  loopEffect: [208, 209],
  loopPos: [
    [0, 0],
    [0, 0],
  ],
  showEffect: [91, 92],
  showPos: [
    [0, 0],
    [0, 0],
  ],
  lightScale: [1, 1],
  lightPos: [
    [-150, 40],
    [150, 40],
  ],
} satisfies Partial<Car>;

const looks: [name: string, level: number, quality: number][] = [
  ['小城代步', 1, 2],
  ['都市轿跑', 5, 3],
  ['银翼超跑', 10, 4],
];

const skins: [id: number, name: string, quality: number, getway: string, desc: string][] = [
  [11, '樱花粉', 3, '直播活动获得', '开过的地方，花瓣会追着跑。'],
  [12, '夜光黑', 4, '商城购买', '关了灯，只看得见一道光。'],
  [13, '鎏金', 5, '限时活动获得', '低调？它不认识这两个字。'],
];

export const car: Rows<'car'> = [
  ...looks.map(([name, level, quality], index): Car => {
    const pictures = pictured('car', { id: index + 1 }, 'img', 'icon');
    const lockTip = `豪车达到${level}级解锁`;
    return {
      ...pictures,
      ...show,
      name,
      quality,
      unlockType: 1,
      unlock_lv: level,
      lockTip,
      getway: '升级豪车获得',
      piece: [],
    };
  }),
  ...skins.map(([id, name, quality, getway]): Car => {
    const pictures = pictured('car', { id }, 'img', 'icon');
    const piece = [items(1060010 + id, 1)];
    return { ...pictures, ...show, name, quality, unlockType: 2, unlock_lv: 1, lockTip: getway, getway, piece };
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
  [202, '日进斗金', '金币收益提高<#ff7a1a>10%</>', 104, 10],
  [203, '见多识广', '经验收益提高<#ff7a1a>10%</>', 106, 10],
];

export const card_skill: Rows<'card_skill'> = skills.map(([id, name, des, effect, value]) => ({
  id,
  name,
  des,
  skillIcon: picture('card_skill', 'skillIcon', id),
  effect: [[effect, value]],
}));

export const goods: Rows<'goods'> = skins.map(([id, name, , , desc]) =>
  material(1060010 + id, `车身碎片·${name}`, 4, desc, '[8,50]', { marketType: 21, marketPrice: 50 }),
);
